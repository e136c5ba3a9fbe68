namespace Quorin.UI;

/// <summary>Signs around the middle of the screen while players fight.</summary>
static class FightMarks
{
    public static readonly Sprite
        Aim = new("M11 0H13V6H11ZM11 18H13V24H11ZM0 11H6V13H0ZM18 11H24V13H18Z"),
        TooFar = new("M12 6A6 6 0 1 1 12 18 6 6 0 1 1 12 6ZM12 8A4 4 0 1 0 12 16 4 4 0 1 0 12 8Z"),
        Hit = new("M3 4.4 4.4 3 9 7.6 7.6 9ZM21 4.4 19.6 3 15 7.6 16.4 9ZM3 19.6 4.4 21 9 16.4 7.6 15ZM21 19.6 19.6 21 15 16.4 16.4 15Z"),
        Ring = new("M12 1A11 11 0 1 1 12 23 11 11 0 1 1 12 1ZM12 3.4A8.6 8.6 0 1 0 12 20.6 8.6 8.6 0 1 0 12 3.4Z"),
        Wedge = new("M12 1 21.5 20 12 15.6 2.5 20Z");
}
