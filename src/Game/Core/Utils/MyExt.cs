namespace Quorin;

public static class MyExt
{
    public static bool InArray<T>(this T[] ar, T value) => Array.IndexOf(ar, value) >= 0;
}
