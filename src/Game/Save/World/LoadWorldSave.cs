namespace Quorin.Saves;

/// <summary>A world as it was found in its file, or what takes its place.</summary>
public sealed record LoadWorldSave(LoadWorldSaveStatus loadingStatus, SavingData savingData);

public enum LoadWorldSaveStatus { None, LoadingSuccessfull, SaveDoesntExist_CreateNew, DamagableSave_CreateNew }
