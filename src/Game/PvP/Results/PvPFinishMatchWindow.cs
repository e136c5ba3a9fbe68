namespace Quorin.UI.Windows;

/// <summary>One word: how it ended.</summary>
public sealed class PvPFinishMatchWindow : WindowPopup
{
    SceneObject TitleVictory = null!, TitleDefeat = null!, TitleDraw = null!;
    Label Score = null!;

    public void Init(PvPFinishMatchStatus status, PvPMode mode)
    {
        (TitleVictory.Active, TitleDefeat.Active, TitleDraw.Active) = (status == PvPFinishMatchStatus.Victory, status == PvPFinishMatchStatus.Defeat, status == PvPFinishMatchStatus.Draw);
        Score.Text = PvPGameMode.Instance is { } match ? $"{match.GetMyTeamScore()} : {match.GetEnemyTeamScore()}" : "";
        OpenWindow();
    }

    protected override void Build(Element screen)
    {
        TitleVictory = Title("Victory", Theme.Accent);
        TitleDefeat = Title("Defeat", Theme.Bad);
        TitleDraw = Title("Draw", Theme.Sea);
        Score = screen.Text("", 72, "Score").Sized(600, 90).Pin(Spot.Centre, 0, 20);
        (Score.Align, Score.Weight, Score.HasShadow) = (TextAlign.Centre, FontWeight.Bold, true);

        SceneObject Title(string result, Colour colour)
        {
            var place = screen.Area(result).Sized(1200, 170).Pin(Spot.Centre, 0, 150);
            place.Banner($"PvP/Battle/FinishStatus/{result}", colour, 1200, 170);
            return place.Object;
        }
    }
}
