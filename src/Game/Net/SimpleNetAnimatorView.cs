namespace Quorin;

/// <summary>Shows the others how a body moves.</summary>
public partial class SimpleNetAnimatorView : Component
{
    /// <summary>Off while a bed or seat poses the body.</summary>
    public bool ChangeApplyRootMotion = true;

    public NetView? View { get; private set; }

    public void SetNetView(NetView view) => View = view;
}
