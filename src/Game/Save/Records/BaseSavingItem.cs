namespace Quorin.Saves;

public abstract class BaseSavingItem;
