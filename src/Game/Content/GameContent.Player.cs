namespace Quorin;

public static partial class GameContent
{
    static partial void DefinePlayer()
    {
        Content.Add("Bodies/Male", PlayerBody.Male);
        Content.Add("Bodies/Female", PlayerBody.Female);
    }
}
