namespace Quorin;

/// <summary>Every item and recipe.</summary>
public partial class DatabaseItem : Singleton<DatabaseItem>;
