namespace Quorin.Saves;

/// <summary>A piece that comes in planks and in logs.</summary>
public abstract class LogVariantRecord : SavingBuildableItem
{
    public bool isFromLog;

    protected override bool IsVariant => isFromLog;
}
