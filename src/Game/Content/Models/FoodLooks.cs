using static Quorin.ItemType;

namespace Quorin;

/// <summary>Food on a fire, raw and cooked.</summary>
public static class FoodLooks
{
    static readonly Dictionary<ItemType, MeshData> built = [];

    static readonly Colour flesh = Colour.Hex("#C9595A"), fried = Colour.Hex("#7B4423"), crust = Colour.Hex("#C58A45"), dough = Colour.Hex("#EBDDBB");

    public static MeshData Get(ItemType food)
    {
        if (built.TryGetValue(food, out var mesh)) return mesh;

        var kit = new MeshKit((int)food);
        Shape(kit, food);
        return built[food] = kit.Build(food.ToString());
    }

    static void Shape(MeshKit kit, ItemType food)
    {
        switch (food)
        {
            case RawFish: Fish(kit, 1, Colour.Hex("#7E9CB0")); break;
            case RawFishSmall_2: Fish(kit, 0.85f, Colour.Hex("#C9A04F")); break;
            case RawFishSmall_3: Fish(kit, 0.8f, Colour.Hex("#C26B4A")); break;
            case RawFishBig_1: Fish(kit, 1.25f, Colour.Hex("#56788C")); break;
            case RawBeautifulFish: Fish(kit, 0.95f, Colour.Hex("#3FA7B5")); break;
            case RawPoisonFish: Fish(kit, 0.9f, Colour.Hex("#7D9A45")); break;
            case CookedFish or CookedFishSmall_2 or CookedFishSmall_3 or CookedBeautifulFish or CookedPoisonFish: Fish(kit, 0.95f, fried); break;
            case CookedFishBig_1: Fish(kit, 1.25f, fried); break;
            case RawPotato: Potatoes(kit, Colour.Hex("#B08A55")); break;
            case CookedPotato: Potatoes(kit, crust); break;
            case Dough: Loaf(kit, dough, 0.07f); break;
            case ItemType.Bread: Loaf(kit, crust, 0.12f); break;
            case CookedShark or CoockedCabanMeat or CoockedDeerMeat: Steak(kit, fried); break;
            default: Steak(kit, flesh); break;
        }
    }

    /// <summary>On its side, with a tail that sticks up a little.</summary>
    static void Fish(MeshKit kit, float size, Colour skin)
    {
        var belly = Colour.Mix(skin, Palette.Bone, 0.45f);
        kit.Like(gloss: 0.5f).At(0, 0.035f, 0, roll: 90).Hull(6, skin, belly,
            (0.17f * size, 0.008f, 0.012f, -0.012f), (0.1f * size, 0.028f, 0.045f, -0.04f), (0, 0.034f, 0.058f, -0.056f),
            (-0.1f * size, 0.022f, 0.035f, -0.035f), (-0.17f * size, 0.008f, 0.012f, -0.012f));
        foreach (var side in (Span<int>)[-1, 1])
            kit.At(0.035f * side, 0.04f, -0.195f * size, yaw: 32 * side).Box(0.045f, 0.014f, 0.09f * size, skin, 0.004f);
        kit.At(0.012f, 0.068f, 0.13f * size).Ball(0.011f, Palette.DarkIron, 5);
        kit.Like();
    }

    static void Steak(MeshKit kit, Colour meat)
    {
        kit.Like(gloss: 0.35f).At(0, 0.035f, 0).Rock(0.24f, 0.07f, 0.17f, meat, 0.08f);
        kit.Like().At(0.09f, 0.045f, 0.02f, roll: 12).Box(0.05f, 0.035f, 0.035f, Palette.Bone, 0.01f);
    }

    static void Potatoes(MeshKit kit, Colour skin)
    {
        foreach (var (x, z) in (Span<(float, float)>)[(-0.06f, 0.02f), (0.06f, 0.04f), (0.01f, -0.07f)])
            kit.At(x, 0.035f, z, yaw: x * 900).Rock(0.11f, 0.075f, 0.08f, skin, 0.06f);
    }

    static void Loaf(MeshKit kit, Colour colour, float height)
    {
        kit.At(0, height / 2, 0).Box(0.26f, height, 0.15f, colour, height * 0.4f);
        for (var i = -1; i < 2; i++) kit.At(i * 0.07f, height, 0, yaw: 25).Box(0.015f, 0.008f, 0.11f, dough, 0);
    }
}
