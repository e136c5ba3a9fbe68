namespace Quorin;

/// <summary>The one component of a kind that is in use. Forgotten with its object, so that it does not keep a scene alive that was left.</summary>
static class Known<T> where T : Component
{
    public static T? One
    {
        get;
        set
        {
            field = value;
            value?.Object.Gone += _ =>
            {
                if (ReferenceEquals(field, value)) field = null;
            };
        }
    }
}
