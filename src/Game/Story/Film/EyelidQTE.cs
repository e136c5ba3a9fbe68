namespace Quorin.UI.Cutscene;

/// <summary>Heavy eyelids that open by pressing jump again and again, and sink back in between.</summary>
public abstract class EyelidQTE : BaseQTE
{
    const float totalForce = 1, speedDecreased = 0.05f, increamentPerClick = 0.2f;

    public required Eyelids eyes;
    public required Element forceSlider;
    public required Image forceFill;

    float currentForce;
    int frameOfControl;

    /// <summary>−1 is closed, 0 a slit: what the player starts from.</summary>
    protected float closedness = -1;
    protected bool isActiveInteractive;

    public override void Begin()
    {
        Object.Active = true;
        (closedness, currentForce, isActiveInteractive) = (-1, 0, false);
    }

    public override void Withdraw()
    {
        base.Withdraw();
        forceSlider.Object.Active = isActiveInteractive = false;
    }

    protected void GiveControl()
    {
        (closedness, isActiveInteractive, frameOfControl) = (0, true, Time.Frame);
        forceSlider.Object.Active = true;
    }

    /// <summary>After the timeline, which opens them for everybody else.</summary>
    protected override void OnLateFrame()
    {
        if (isActiveInteractive) Press();
        if (!Object.Active) return;

        forceFill.Fill = currentForce;
        eyes.Show(closedness < 0 ? closedness : currentForce);
    }

    void Press()
    {
        // A press that tore them open has done its work.
        if (Time.Frame != frameOfControl && InputController.Instance?.Input is { jumpDown: true }) currentForce += increamentPerClick;
        if (currentForce >= totalForce - 0.001f) End();
        else currentForce = MathF.Max(currentForce - speedDecreased * Time.Delta, 0);
    }
}
