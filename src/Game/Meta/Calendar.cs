using System.Globalization;

namespace Quorin;

/// <summary>The day that gifts and holidays go by.</summary>
public static class Calendar
{
    static TimeSpan ahead;
    static bool isChosen;

    public static DateTime Now => DateTime.Now + ahead;

    /// <summary>Tests and scripts live on a working day without gifts until they name one.</summary>
    public static bool IsKept => isChosen || GameProgram.Options.Story;

    public static bool IsChristmas => IsKept && Now is ({ Month: 12, Day: >= 15 } or { Month: 1, Day: <= 10 });
    public static bool IsHalloween => IsKept && Now is ({ Month: 10, Day: >= 20 } or { Month: 11, Day: <= 3 });

    public static void GoTo(DateTime moment) => (ahead, isChosen) = (moment - DateTime.Now, true);
    public static void Reset() => (ahead, isChosen) = (default, false);

    /// <summary>The same moment seen from the chosen day.</summary>
    public static DateTime Shift(DateTime moment) => moment == DateTime.MinValue ? moment : moment + ahead;

    /// <summary>Every device reads this alike, whatever its language is by then.</summary>
    public static string Write(DateTime moment) => moment.ToString("s", CultureInfo.InvariantCulture);

    /// <summary>Older dates were stored as the device wrote them.</summary>
    public static DateTime Read(string? text, DateTime otherwise) =>
        DateTime.TryParse(text, out var date) || DateTime.TryParse(text, CultureInfo.InvariantCulture, out date) ? date : otherwise;
}
