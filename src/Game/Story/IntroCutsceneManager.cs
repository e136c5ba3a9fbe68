namespace Quorin;

/// <summary>The film before a new game.</summary>
public partial class IntroCutsceneManager : SimpleSingleton<IntroCutsceneManager>;
