namespace Quorin;

/// <summary>Leads a new player through the first day.</summary>
public partial class TutorialManager : SimpleSingleton<TutorialManager>;
