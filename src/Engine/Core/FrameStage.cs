namespace Quorin.Engine;

/// <summary>Places in a frame where the parts of the engine outside the core do their work, in this order.</summary>
public enum FrameStage
{
    Devices,
    InterfaceEvents,
    Messages,
    BeforeSteps,
    Simulation,
    AfterSteps,
    Tweens,
    Animators,
    Cameras,
    Streams,
    Layout,
    Drawing,
}
