namespace Quorin;

// What may be worn together, and what is seen of it.
public partial class CustomizationPlayer
{
    HashSet<CustomizationItem> shown = [];

    /// <summary>What is worn can be hidden by what is tried on.</summary>
    public bool IsShown(CustomizationItem item) => shown.Contains(item);

    /// <summary>
    /// Puts a thing on, tries it on or takes it off. Putting on takes off what there is no room for; trying on only ends other trials.
    /// </summary>
    public void SetState(HumanCategoryView view, int index, SelectionState state)
    {
        view.skins[index].selectionState = state;
        foreach (var (_, item, skin) in Things)
            if (skin.selectionState > SelectionState.None && skin.selectionState <= state && view.categoryData.items[index].excludeItems.Contains(item))
                skin.selectionState = SelectionState.None;
        FillEmptyPlaces();
        UpdatePlayerModelView();
    }

    /// <summary>Shows what is worn. What is tried on hides what it has no room for.</summary>
    public void UpdatePlayerModelView()
    {
        if (Object.Child("Wardrobe") is not { } wardrobe) return;

        var tried = Things.Where(static thing => thing.Skin.selectionState == SelectionState.Preview).ToArray();
        var visible = Things
            .Where(thing => thing.Skin.selectionState == SelectionState.Selected && !tried.Any(other => other.Item.excludeItems.Contains(thing.Item)))
            .Concat(tried).ToArray();
        shown = [.. visible.Select(static thing => thing.Item)];
        var clothes = visible.Where(static thing => thing.Item.garment is not null).ToDictionary(static thing => thing.Item.garment!, static thing => thing.Skin);
        var skin = SkinTone.Of(selectedSkinColor);
        var hasHat = clothes.Keys.Any(static garment => garment.Slot == nameof(CategoryTypeUI.Hats));
        foreach (var hanger in wardrobe.AllInChildren<Hanger>(inactive: true))
        {
            var state = clothes.GetValueOrDefault(hanger.Garment);
            hanger.Dye(state is null || state.selectedColor == Colour.White ? null : state.selectedColor, hasHat && hanger.Garment.Slot == nameof(CategoryTypeUI.HairStyle), skin);
            hanger.Object.Active = state is not null || hanger.Garment.Slot == nameof(CategoryTypeUI.SkinColor) || IsNeededUnderneath(hanger.Garment, clothes.Keys);
        }
        PlayerOwner.OrNull()?.WearOnHands(this, shown);
    }

    internal Colour ColourOf(Garment? garment)
    {
        if (garment is null) return Colour.White;

        var dye = Things.First(thing => thing.Item.garment == garment).Skin.selectedColor;
        return dye == Colour.White ? garment.Colour : dye;
    }

    static bool IsNeededUnderneath(Garment garment, IEnumerable<Garment> clothes)
    {
        if (garment.Slot != "Underwear") return false;

        var place = garment.Name == "Bandeau" ? nameof(CategoryTypeUI.Tops) : nameof(CategoryTypeUI.Bottoms);
        return !clothes.Any(worn => !worn.IsOpenBelow && (worn.Slot == place || worn.Covers.Contains(place)));
    }

    /// <summary>Whoever takes off a coat stands there in a shirt.</summary>
    void FillEmptyPlaces()
    {
        foreach (var view in categoryViews)
        {
            if (view.categoryData.isSkinSet || view.skins.Any(static skin => skin.selectionState == SelectionState.Selected)) continue;

            var first = Math.Max(view.GetNoneItemIndex(), 0);
            var plain = view.categoryData.items[first];
            var isCovered = Things.Any(thing => thing.Skin.selectionState == SelectionState.Selected && thing.Item.excludeItems.Contains(plain));
            if (!isCovered && !view.skins[first].isLock) view.skins[first].selectionState = SelectionState.Selected;
        }
    }
}
