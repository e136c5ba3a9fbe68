namespace Quorin;

/// <summary>A whole body with its wardrobe, as others see it.</summary>
public partial class CustomizationPlayer : Component
{
    public Player? playerOwner;
    public string playerName = "";
    public SexPlayerType SexPlayerType;

    /// <summary>Counts the changes, and travels with them.</summary>
    public int version;

    /// <summary>White as long as nobody has chosen one.</summary>
    public Colour selectedSkinColor = Colour.White;

    public HumanCategoryView[] categoryViews => field ??= MakeViews();

    public Player? PlayerOwner => playerOwner ??= Object.InParents<Player>();

    public IEnumerable<string> OwnedIds => Things.Where(static thing => !thing.Skin.isLock && !thing.Item.isNone).Select(static thing => thing.Item.id);

    /// <summary>The look of the hook that is worn or tried.</summary>
    public CustomizationItem? ShownHook => Things
        .Where(static thing => thing.Item.canChangeHandView && thing.Skin.selectionState != SelectionState.None)
        .MinBy(static thing => thing.Skin.selectionState == SelectionState.Preview ? 0 : 1).Item;

    IEnumerable<(HumanCategoryView View, CustomizationItem Item, SkinModel Skin)> Things =>
        categoryViews.SelectMany(static view => view.categoryData.items.Select((item, i) => (view, item, view.skins[i])));

    public void UpdatePlayerModel_new(string name, Colour skinColour, IReadOnlyList<SkinModel[]>? skins, IReadOnlyList<ColorSkinModel[]>? colours = null)
    {
        if (PlayerOwner.OrNull() is { IsOwn: true } owner)
        {
            version++;
            if (owner.CurrentCustomizationPlayer == this) FriendListController.SetNickName(name);
        }
        (playerName, selectedSkinColor) = (name, skinColour);
        for (var i = 0; i < categoryViews.Length && i < (skins?.Count ?? 0); i++)
            if (skins![i] is { } states) categoryViews[i].Adopt(states);
        UpdatePlayerModelView();
    }

    public void SelectColorSkin(Colour colour)
    {
        selectedSkinColor = colour;
        UpdatePlayerModelView();
    }

    public BSIPlayerSexCustomization GetSaveData() => new()
    {
        playerName = playerName, skinColor = selectedSkinColor, skinModels = [.. categoryViews.Select(static view => view.skins)], skinColorModels = null,
    };

    public (Colour Skin, List<SkinModel[]> Skins, List<ColorSkinModel[]> Colours) GetSelectedIndexes() =>
        (selectedSkinColor, [.. categoryViews.Select(static view => view.skins)], [.. categoryViews.Select(static view => view.colors.data)]);

    public bool IsBoughtCustomization(string itemId) => Things.Any(thing => thing.Item.id == itemId && !thing.Skin.isLock);

    public void OnBuyCustomization(string itemId)
    {
        foreach (var (_, item, skin) in Things)
            if (item.id == itemId) skin.isLock = false;
    }

    public List<CustomizationItem> GetAllPreviewStateItems() =>
        [.. Things.Where(static thing => thing.Skin is { selectionState: SelectionState.Preview, isLock: true }).Select(static thing => thing.Item)];

    /// <summary>Puts on for good what was tried and is owned by now.</summary>
    public void WearTrials()
    {
        foreach (var view in categoryViews)
            for (var i = 0; i < view.skins.Length; i++)
                if (view.skins[i] is { selectionState: SelectionState.Preview, isLock: false }) SetState(view, i, SelectionState.Selected);
    }

    public void ResetAllPreviewState()
    {
        foreach (var view in categoryViews) view.ResetAllPreviewState();
        UpdatePlayerModelView();
    }

    protected override void OnEnabled() => UpdatePlayerModelView();

    HumanCategoryView[] MakeViews() =>
    [
        .. WardrobeCatalogue.Of(SexPlayerType).Select(category => new HumanCategoryView
        {
            Player = this, categoryData = category, colors = WardrobeCatalogue.ColoursFor(category.type), skins = WardrobeCatalogue.FirstStates(category),
        }),
    ];
}
