namespace Quorin.Desktop;

/// <summary>Something the player can understand and mend; shown as it stands, without a stack.</summary>
sealed class UserException(string message) : Exception(message);
