namespace Quorin.UI.Cutscene;

/// <summary>How far the player's own part in the film has come.</summary>
public enum CutsceneStage { None, EyeQTE, PreWakeSon, AwaitWakeSon, TakeBelt, OpenWindow, Faint, EndIntro }
