namespace Quorin;

/// <summary>Marks components of which one is in use at a time.</summary>
public interface ISingleton;
