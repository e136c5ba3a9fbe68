namespace Quorin.UI.Cutscene;

public sealed class BeltQTE : LookQTE
{
    public override void End()
    {
        base.End();
        Film.currentStage = CutsceneStage.OpenWindow;
    }
}
