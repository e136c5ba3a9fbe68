namespace Quorin;

public static partial class GameContent
{
    static partial void DefinePlayer() => PlayerBody.Define();
}
