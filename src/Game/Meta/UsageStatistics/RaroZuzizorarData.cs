namespace Quorin;

public sealed class RaroZuzizorarData
{
    public bool isNewUser = true;
    public bool isFirstStartApp = true;
    public bool isFirstPaid = true;
    public bool isFirstStartNewGame = true;
    public int totalGainedPeals;
    public string dateFirstRun = Calendar.Write(DateTime.Now);
    public string dateLastPvPMatchEnded = "01.01.2000 0:00:00";
    public string dateStartGame = Calendar.Write(DateTime.Now);
}
