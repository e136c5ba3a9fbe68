namespace Quorin.UI;

/// <summary>Signs of the HUD, drawn on a square of 24.</summary>
static class HudIcons
{
    public static readonly Sprite Fire = new("M12 1.5C13 6 18.8 8.2 18.8 14.6A6.8 6.8 0 0 1 5.2 14.6C5.2 11.4 7 9.8 7.8 7.4 9.4 8.2 10 9.6 10.1 10.8 11.9 8.6 12.4 5 12 1.5ZM12 20A3 3 0 0 0 15 17C15 14.8 12.8 14 12.4 12 10.6 13.4 9 15 9 17A3 3 0 0 0 12 20Z");
    public static readonly Sprite SmallFire = new("M12 7C12.6 9.6 16.4 11 16.4 15A4.4 4.4 0 0 1 7.6 15C7.6 13 8.8 12 9.3 10.5 10.3 11 10.7 11.9 10.8 12.6 12 11.2 12.2 9.2 12 7Z");
    public static readonly Sprite BigFire = new("M10 .8C11.4 4.4 14 5.6 15 8.2 15.6 7.2 15.8 6.2 15.6 5 19 7.4 21 11 21 14.6A9 8.6 0 0 1 3 14.6C3 10.4 5.6 8.4 6.4 5 7.8 6 8.4 7.4 8.6 8.8 10 6.6 10.4 3.6 10 .8ZM12 20.5A3.8 3.8 0 0 0 15.8 16.7C15.8 14 13 13 12.4 10.4 10.2 12.4 8.2 14.2 8.2 16.7A3.8 3.8 0 0 0 12 20.5Z");
    public static readonly Sprite Shark = new("M2 18C6.5 17.2 9 15.4 10.4 12.6 11.8 9.6 12 6 16.8 2.6 16 7 17 12.4 22 18 19.4 18 18.6 17 17 17 15 17 14.6 18.4 12.4 18.4 10.2 18.4 9.6 17.2 7.6 17.2 5.6 17.2 4.6 18.4 2 18ZM3 20.4H21V22H3Z");
    public static readonly Sprite Boat = new("M11.2 2V14H3.6ZM12.8 4.4 20 14H12.8ZM2.4 15.6H21.6L18.6 21H5.6Z");
    public static readonly Sprite Shell = new("M12 21 9.4 18.6H6.6L7 16.2C3.8 14 2.2 11.2 2.4 8.2L6 13.4 4.8 5.4 9.2 13 9.4 3.4 12 12.8 14.6 3.4 14.8 13 19.2 5.4 18 13.4 21.6 8.2C21.8 11.2 20.2 14 17 16.2L17.4 18.6H14.6Z");
    public static readonly Sprite Hook = new("M10.6 2.2A2.4 2.4 0 1 1 13.4 6.1V15.6A3 3 0 0 0 19 14L17 14 20.4 9.2 23 14.4 21.4 14.2A5.6 5.6 0 0 1 12 17.4 5.6 5.6 0 0 1 2.6 14.2L1 14.4 3.6 9.2 7 14 5 14A3 3 0 0 0 10.6 15.6V6.1A2.4 2.4 0 0 1 10.6 2.2Z");
    public static readonly Sprite LampOff = new("M2 9H13L17 6H20V18H17L13 15H2Z");
    public static readonly Sprite LampOn = new("M1 9.5H9L12.5 7H15V17H12.5L9 14.5H1ZM17 11H23V13H17ZM16.8 7.8 21.6 4.6 22.7 6.2 17.9 9.4ZM17.9 14.6 22.7 17.8 21.6 19.4 16.8 16.2Z");
    public static readonly Sprite Jump = new("M12 2.5 20 11.2H15.2V21.5H8.8V11.2H4Z");
    public static readonly Sprite Pull = new("M12 21.5 4 12.8H8.8V2.5H15.2V12.8H20Z");
    public static readonly Sprite Arrow = new("M20.5 3.5 19 10.5 17 8.5 7.6 17.9 8.2 20.4 5.6 21.8 4.9 19.1 2.2 18.4 3.6 15.8 6.1 16.4 15.5 7 13.5 5Z");
    public static readonly Sprite PoisonArrow = new("M20.5 3.5 19 10.5 17 8.5 7.6 17.9 8.2 20.4 5.6 21.8 4.9 19.1 2.2 18.4 3.6 15.8 6.1 16.4 15.5 7 13.5 5ZM18 13C20 15.6 21 17 21 18.8A3 3 0 0 1 15 18.8C15 17 16 15.6 18 13Z");
}
