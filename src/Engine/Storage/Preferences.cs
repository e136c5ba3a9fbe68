namespace Quorin.Engine;

/// <summary>A few plain numbers and texts of this installation. They reach the disk at <see cref="Flush"/> and at quit.</summary>
public sealed class Preferences(FileStore files)
{
    const string Key = "preferences.json";

    readonly Dictionary<string, object> values = Load(files);
    bool changed;

    public int GetInt(string name, int otherwise = 0) =>
        values.GetValueOrDefault(name) is long number ? int.CreateSaturating(number) : otherwise;

    public float GetFloat(string name, float otherwise = 0) =>
        values.GetValueOrDefault(name) is double number ? (float)number : otherwise;

    public string GetText(string name, string otherwise = "") => values.GetValueOrDefault(name) as string ?? otherwise;

    public void SetInt(string name, int value) => Set(name, (long)value);
    public void SetFloat(string name, float value) => Set(name, (double)value);
    public void SetText(string name, string value) => Set(name, value);

    public bool Has(string name) => values.ContainsKey(name);

    public void Delete(string name) => changed |= values.Remove(name);

    public void Flush()
    {
        if (!changed) return;
        files.Save(Key, values);
        changed = false;
    }

    void Set(string name, object value)
    {
        values[name] = value;
        changed = true;
    }

    static Dictionary<string, object> Load(FileStore files)
    {
        if (!files.Exists(Key)) return [];
        try
        {
            return files.Load<Dictionary<string, object>>(Key);
        }
        catch (InvalidDataException e)
        {
            Log.Exception(e);
            return [];
        }
    }
}
