namespace Quorin;

public partial class GameManager
{
    public void Init() => ChangeState(GameState.MainMenu);
    public void PauseGame() => GamePauseChanged?.Invoke(true);
    public void ResumeGame() => GamePauseChanged?.Invoke(false);
}
