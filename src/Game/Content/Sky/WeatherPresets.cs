namespace Quorin;

public static class WeatherPresets
{
    public static readonly WeatherPreset DayNightCycle = new(
        Pack("Night", "#0D1F45", "#274370", "#A9C0F4", 0.32f, "#4A6494", 0.7f),
        Pack("Dawn", "#35508A", "#E8A084", "#FF9C6C", 0.45f, "#6E7190", 0.6f),
        Pack("Morning", "#4480C0", "#FFB684", "#FFC98E", 0.85f, "#93A5B8", 0.85f),
        Pack("Day", "#2478CC", "#A9DAF2", "#FFEBC8", 0.54f, "#93AEC6", 0.95f),
        Pack("Sunset", "#3F78BC", "#FF9C5E", "#FFB46E", 0.95f, "#96A0B4", 0.9f),
        Pack("Dusk", "#33487F", "#D08C80", "#E0A49C", 0.34f, "#7876A0", 0.6f));

    public static readonly WeatherPreset OnlyDayCycle = All(DayNightCycle.Colors[3]);
    public static readonly WeatherPreset OnlyNightCycle = All(DayNightCycle.Colors[0]);

    public static readonly WeatherPreset ThunderCycle = new(
        Pack("Night", "#27364F", "#40536E", "#A9BCE4", 0.18f, "#64799C", 0.4f),
        Pack("Dawn", "#39475C", "#737C8C", "#C4B0A2", 0.22f, "#5A6676", 0.4f),
        Pack("Morning", "#4B5B6E", "#97A1AC", "#DCCFBE", 0.36f, "#748290", 0.4f),
        Pack("Day", "#536476", "#A5B2BC", "#E4E2DA", 0.42f, "#8090A0", 0.4f),
        Pack("Sunset", "#4A5568", "#A08F88", "#E4C09E", 0.36f, "#728094", 0.4f),
        Pack("Dusk", "#2C3650", "#5E5C72", "#B49CA8", 0.2f, "#505C78", 0.4f));

    static ColorsPack Pack(string name, string high, string low, string sun, float strength, string ambient, float shadow) =>
        new(name, Colour.Hex(high), Colour.Hex(low), Colour.Hex(sun).WithAlpha(strength), Colour.Hex(ambient), shadow);

    static WeatherPreset All(ColorsPack pack) => new([.. Enumerable.Repeat(pack, 6)]);
}
