namespace Quorin.Saves;

/// <summary>Players by key. A key without a record belongs to somebody whose file could not be read.</summary>
public sealed class PlayerDataDictionary : Dictionary<string, BSIPlayerData?>;
