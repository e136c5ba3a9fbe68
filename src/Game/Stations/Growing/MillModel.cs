namespace Quorin;

public sealed class MillModel
{
    public bool hasWheat, hasMeal;

    /// <summary>It is grinding.</summary>
    public bool isProgress;
    public float timer;

    public MillModel Copy() => (MillModel)MemberwiseClone();
}
