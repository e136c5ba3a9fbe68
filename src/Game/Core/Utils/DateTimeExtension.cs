namespace Quorin;

public static class DateTimeExtension
{
    public static int UnixTimestamp => (int)MyUtils.UnixTime;
}
