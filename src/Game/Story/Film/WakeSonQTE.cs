namespace Quorin.UI.Cutscene;

public sealed class WakeSonQTE : LookQTE
{
    public override void Begin()
    {
        base.Begin();
        Film.currentStage = CutsceneStage.AwaitWakeSon;
    }

    public override void End()
    {
        base.End();
        Film.currentStage = CutsceneStage.TakeBelt;
    }
}
