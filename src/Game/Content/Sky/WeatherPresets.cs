namespace Quorin;

public static class WeatherPresets
{
    public static readonly WeatherPreset DayNightCycle = new(
        Pack("Night", "#0A1836", "#1E3558", "#9FB8F0", 0.16f, "#31466B", 0.7f),
        Pack("Dawn", "#35508A", "#E8A084", "#FF9C6C", 0.45f, "#6E7190", 0.6f),
        Pack("Morning", "#4480C0", "#FFB684", "#FFC98E", 0.85f, "#93A5B8", 0.85f),
        Pack("Day", "#2C7FD0", "#CFE9F2", "#FFF0D6", 0.58f, "#9FB4C8", 0.95f),
        Pack("Sunset", "#3F78BC", "#FF9C5E", "#FFB46E", 0.95f, "#96A0B4", 0.9f),
        Pack("Dusk", "#2B3A70", "#C97B80", "#E08A80", 0.3f, "#5A5C80", 0.6f));

    public static readonly WeatherPreset OnlyDayCycle = All(DayNightCycle.Colors[3]);
    public static readonly WeatherPreset OnlyNightCycle = All(DayNightCycle.Colors[0]);

    public static readonly WeatherPreset ThunderCycle = new(
        Pack("Night", "#080D18", "#141E2C", "#8FA2C4", 0.08f, "#222E40", 0.4f),
        Pack("Dawn", "#2A3442", "#5C6470", "#B8A89C", 0.2f, "#4C5662", 0.4f),
        Pack("Morning", "#3E4A58", "#86909A", "#D8CCBC", 0.35f, "#68747F", 0.4f),
        Pack("Day", "#465462", "#98A4AC", "#E4E2DA", 0.42f, "#76838E", 0.4f),
        Pack("Sunset", "#3C4656", "#8C8684", "#DCC0A4", 0.35f, "#667080", 0.4f),
        Pack("Dusk", "#1E2634", "#4C4C58", "#A8949C", 0.15f, "#3C4454", 0.4f));

    static ColorsPack Pack(string name, string high, string low, string sun, float strength, string ambient, float shadow) =>
        new(name, Colour.Hex(high), Colour.Hex(low), Colour.Hex(sun).WithAlpha(strength), Colour.Hex(ambient), shadow);

    static WeatherPreset All(ColorsPack pack) => new([.. Enumerable.Repeat(pack, 6)]);
}
