namespace Quorin;

static class SlotData
{
    /// <summary>Null when the item carries nothing readable.</summary>
    public static T? Read<T>(string data) where T : class
    {
        try
        {
            return data == "" ? null : Json.Read<T>(data);
        }
        catch (Newtonsoft.Json.JsonException)
        {
            return null;
        }
    }
}
