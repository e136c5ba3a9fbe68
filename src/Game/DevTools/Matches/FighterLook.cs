using Quorin.Saves;

namespace Quorin;

/// <summary>Gives each scripted fighter a body, a skin and clothes of his own, so that they can be told apart.</summary>
static class FighterLook
{
    static readonly Colour[] skins = [SkinTone.White, Colour.Hex("#E8B48C"), Colour.Hex("#A9714B"), SkinTone.Black];
    static readonly Colour[] dyes = [Colour.White, Colour.Hex("#D9534F"), Colour.Hex("#F0AD4E"), Colour.Hex("#5B8C5A"), Colour.Hex("#F2EBDC"), Colour.Hex("#6A5ACD")];

    public static void Choose(BSIPlayerCustomization record, string name)
    {
        var choice = new System.Random(name.Sum(static letter => letter));
        record.currentSexPlayerType = choice.Next(2) == 0 ? SexPlayerType.Male : SexPlayerType.Female;
        var look = record.GetDataCurrentSex(record.currentSexPlayerType)!;
        (look.playerName, look.skinColor) = (name, skins[choice.Next(skins.Length)]);
        look.skinModels = [.. WardrobeCatalogue.Of(record.currentSexPlayerType).Select(category => Dress(category, choice))];
    }

    static SkinModel[] Dress(CategoryData category, System.Random choice)
    {
        var things = WardrobeCatalogue.FirstStates(category);
        var free = Array.FindAll(things, static thing => !thing.isLock);
        if (category.isSkinSet || free.Length == 0) return things;

        foreach (var thing in things) thing.selectionState = SelectionState.None;
        var worn = free[choice.Next(free.Length)];
        worn.selectionState = SelectionState.Selected;
        if (worn.canChangeColor) worn.selectedColor = dyes[choice.Next(dyes.Length)];
        return things;
    }
}
