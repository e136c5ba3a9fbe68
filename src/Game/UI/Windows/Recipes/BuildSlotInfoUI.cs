namespace Quorin;

/// <summary>A building recipe. Nothing is paid here: the player goes off to look for a place.</summary>
public sealed class BuildSlotInfoUI : RecipeSlotInfoUI
{
    public required BuildingReceipt buildingReceipt;
    public Button buildButton = null!;

    public bool CanBuild { get; private set; }
    protected override Receipt Recipe => buildingReceipt;

    public override void UpdateView()
    {
        var hasAll = ShowInputs();
        ShowLock();
        CanBuild = hasAll && _isUnlocked;
        ShowUsable(buildButton, CanBuild);
    }

    public void Button_Build()
    {
        var ui = BaseUIManager.Instance;
        ui.BuildingWindow.lastBuildItemId = buildingReceipt.output_buildItemId;
        // The list can be read with any tool in hand. Another one would do its own work at each press.
        if (!Player.Instance.Interactions.HasHammer)
        {
            ui.BuildingWindow.CloseWindow();
            GameManager.ExplainNoBuilding();
            return;
        }
        Player.Instance.Interactions.BuildOn(buildingReceipt.output_buildItemId);
        ui.BuildingWindow.CloseWindow();
        ui.canBuilding.Active = ui.canNotBuilding.Active = true;
    }

    protected override NeedItemUI NewRow() => new NeedItemBuildUI();

    protected override void BuildButtons(Element body)
    {
        buildButton = body.Button("Recipes/Build", OnBuildPressed, Theme.PrimaryButton).High(66);
        buildButton.IsSkippedByFocus = true;
    }

    void OnBuildPressed()
    {
        if (CanBuild) Button_Build();
        else Button_CantCraft();
    }
}
