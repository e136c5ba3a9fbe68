namespace Quorin.Engine;

/// <summary>Signs on buttons, drawn on a square of 24.</summary>
public static class Icons
{
    public static readonly Sprite Close = new("M5.6 4.2 12 10.6 18.4 4.2 19.8 5.6 13.4 12 19.8 18.4 18.4 19.8 12 13.4 5.6 19.8 4.2 18.4 10.6 12 4.2 5.6Z");
    public static readonly Sprite Tick = new("M3.5 12.8 6 10.2 10 14.2 18.5 5.4 21 8 10 19.2Z");
    public static readonly Sprite Down = new("M4 8.5 6 6.5 12 12.5 18 6.5 20 8.5 12 16.5Z");
    public static readonly Sprite Up = new("M4 15.5 6 17.5 12 11.5 18 17.5 20 15.5 12 7.5Z");
    public static readonly Sprite Left = new("M15.5 4 17.5 6 11.5 12 17.5 18 15.5 20 7.5 12Z");
    public static readonly Sprite Right = new("M8.5 4 6.5 6 12.5 12 6.5 18 8.5 20 16.5 12Z");
    public static readonly Sprite Plus = new("M10.5 4H13.5V10.5H20V13.5H13.5V20H10.5V13.5H4V10.5H10.5Z");
    public static readonly Sprite Minus = new("M4 10.5H20V13.5H4Z");
    public static readonly Sprite Heart = new("M12 20.5C4 14.5 2 11.5 2 8.3A5 5 0 0 1 7 3.5C9.2 3.5 11 4.6 12 6.4 13 4.6 14.8 3.5 17 3.5A5 5 0 0 1 22 8.3C22 11.5 20 14.5 12 20.5Z");
    public static readonly Sprite Drop = new("M12 2C16.5 7.5 19 11 19 14.6A7 7 0 0 1 5 14.6C5 11 7.5 7.5 12 2Z");
    public static readonly Sprite Bolt = new("M13.5 2 4.5 13.8H10.8L9.5 22 19.5 9.6H12.8Z");
    public static readonly Sprite Meat = new("M14.5 2.5A7 7 0 0 1 21.5 9.5C21.5 13.6 17.6 16.3 12.6 16.2L8.6 19.6A2.6 2.6 0 1 1 5.6 21.2 2.6 2.6 0 1 1 4.2 17.4 2.6 2.6 0 0 1 5 15.9L7.8 11.6C7.5 6.4 10.4 2.5 14.5 2.5Z");
    public static readonly Sprite Lock = new("M7 10V7.5A5 5 0 0 1 17 7.5V10H19V21H5V10ZM9.4 10H14.6V7.5A2.6 2.6 0 0 0 9.4 7.5Z");
    public static readonly Sprite Star = new("M12 2 15 8.6 22 9.4 16.8 14.2 18.2 21.4 12 17.8 5.8 21.4 7.2 14.2 2 9.4 9 8.6Z");
    public static readonly Sprite Hammer = new("M13.6 2.6 21.4 10.4 18.6 13.2 16.4 11 6 21.4 2.6 18 13 7.6 10.8 5.4Z");
    public static readonly Sprite Bag = new("M8 7V6A4 4 0 0 1 16 6V7H18.5L20.5 21H3.5L5.5 7ZM10 7H14V6A2 2 0 0 0 10 6Z");
    public static readonly Sprite Gear = new("M10.2 2H13.8L14.4 4.9 16.7 5.9 19.2 4.3 21.7 6.8 20.1 9.3 21.1 11.6 22 12 22 13.8 19.1 14.4 18.1 16.7 19.7 19.2 17.2 21.7 14.7 20.1 12.4 21.1 12 22 10.2 22 9.6 19.1 7.3 18.1 4.8 19.7 2.3 17.2 3.9 14.7 2.9 12.4 2 12 2 10.2 4.9 9.6 5.9 7.3 4.3 4.8 6.8 2.3 9.3 3.9 9.6 4.9ZM12 8.4A3.6 3.6 0 1 0 12 15.6 3.6 3.6 0 1 0 12 8.4Z");
}
