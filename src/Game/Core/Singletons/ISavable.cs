namespace Quorin;

/// <summary>Marks services that keep a file of their own.</summary>
public interface ISavable;
