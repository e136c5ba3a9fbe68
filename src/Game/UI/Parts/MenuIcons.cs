namespace Quorin.UI;

/// <summary>Signs of the menus, on a square of 24.</summary>
static class MenuIcons
{
    public static readonly Sprite Play = new("M6 3.5 20.5 12 6 20.5Z");
    public static readonly Sprite Pause = new("M5 4H10V20H5ZM14 4H19V20H14Z");
    public static readonly Sprite Raft = new("M11 2H13V4L19.5 14H13V16H22L19.5 21H4.5L2 16H11V14H5.5L11 5Z");
    public static readonly Sprite Friends = new("M8.5 4A3.6 3.6 0 1 1 8.5 11.2 3.6 3.6 0 1 1 8.5 4ZM1.5 20C1.5 15.6 4.5 13 8.5 13S15.5 15.6 15.5 20ZM16.5 5.5A3 3 0 1 1 16.5 11.5 3 3 0 0 1 15.2 11.2 5.4 5.4 0 0 0 14.6 6.1 3 3 0 0 1 16.5 5.5ZM17.5 20C17.5 17 16.6 14.8 15 13.2 19.6 12.6 22.5 15.4 22.5 20Z");
    public static readonly Sprite Swords = new("M3 3H6.5L13 9.5 10.5 12 3 5.5ZM21 3V5.5L9 17 11 19 9.5 20.5 7 18 4 21 3 20 6 17 3.5 14.5 5 13 7 15 17.5 3ZM13 14.5 15.5 12 18 14.5 19 13 20.5 14.5 18 17 21 20 20 21 17 18 14.5 20.5 13 19 14.5 17.5Z");
    public static readonly Sprite Shirt = new("M8 3C8.6 5 10 6 12 6S15.4 5 16 3L22 6.5 19.8 11 17.5 10V21H6.5V10L4.2 11 2 6.5Z");
    public static readonly Sprite Save = new("M4 3H17L21 7V21H3V4ZM7 5V10H16V5ZM6.5 13V19H17.5V13Z");
    public static readonly Sprite Report = new("M12 2.5 22.5 21H1.5ZM10.9 9V15H13.1V9ZM10.9 16.6V18.8H13.1V16.6Z");
    public static readonly Sprite Help = new("M12 1.5A10.5 10.5 0 1 1 12 22.5 10.5 10.5 0 1 1 12 1.5ZM8 9.2H10.5C10.5 7.6 13.6 7.6 13.6 9.4 13.6 11 10.8 11.3 10.8 14.2H13.2C13.2 12.4 16.2 11.9 16.2 9.2 16.2 4.4 8 4.4 8 9.2ZM10.7 15.8V18.2H13.3V15.8Z");
    public static readonly Sprite Exit = new("M3 3H13V7H11V5H5V19H11V17H13V21H3ZM16 7.5 21 12 16 16.5V13.2H8.5V10.8H16Z");
    public static readonly Sprite Home = new("M12 2.5 22.5 12H19.5V21H14.5V15H9.5V21H4.5V12H1.5Z");
    public static readonly Sprite Copy = new("M8 2H20V16H16V22H4V8H8ZM10 4V8H16V14H18V4ZM6 10V20H14V10Z");
    public static readonly Sprite Share = new("M17.5 2A3.5 3.5 0 1 1 15.3 8.2L9.4 11.4A3.5 3.5 0 0 1 9.4 12.7L15.3 15.9A3.5 3.5 0 1 1 14.3 17.7L8.4 14.5A3.5 3.5 0 1 1 8.4 9.6L14.3 6.4A3.5 3.5 0 0 1 17.5 2Z");
    public static readonly Sprite Trophy = new("M6 2H18V4H22V8C22 11 20 12.6 17.4 12.8 16.5 14.6 15 15.6 13.3 16V18.5H17V21H7V18.5H10.7V16C9 15.6 7.5 14.6 6.6 12.8 4 12.6 2 11 2 8V4H6ZM4 6V8C4 9.5 4.8 10.4 6 10.7V6ZM18 6V10.7C19.2 10.4 20 9.5 20 8V6Z");
    public static readonly Sprite Pearl = new("M12 2A10 10 0 1 1 12 22 10 10 0 1 1 12 2ZM8.5 5.8A3 2.2 0 1 0 8.6 10 3 2.2 0 1 0 8.5 5.8Z");
}
