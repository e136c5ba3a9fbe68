using System.Collections;

namespace Quorin;

/// <summary>The account of the platform, its achievements and scores.</summary>
public class GameServicesManager : Singleton<GameServicesManager>
{
    public bool IsAuthenticated => Platform.GameServices.IsSignedIn;

    public IEnumerator Init()
    {
        var answered = false;
        Platform.GameServices.SignIn(_ => answered = true);
        yield return Wait.Until(() => answered);
    }

    public void UnlockAchievement(AchievementType type) => Platform.GameServices.Unlock(type.ToString());

    public void ShowAchievementsUI() => Platform.GameServices.ShowAchievements();
}
