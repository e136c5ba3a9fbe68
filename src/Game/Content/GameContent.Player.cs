namespace Quorin;

public static partial class GameContent
{
    static void DefinePlayer() => PlayerBody.Define();
}
