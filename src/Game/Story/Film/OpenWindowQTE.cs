namespace Quorin.UI.Cutscene;

public sealed class OpenWindowQTE : LookQTE
{
    public override void End()
    {
        base.End();
        Film.CameraFreeLook.Return().OnComplete(static () =>
        {
            Film.currentStage = CutsceneStage.Faint;
            Timeline.Play();
        });
    }
}
