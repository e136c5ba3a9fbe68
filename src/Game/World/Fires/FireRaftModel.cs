namespace Quorin;

public sealed class FireRaftModel
{
    public FireRaftStage stageFire;
    public float timerNextStage;
    public float hp;
}

public enum FireRaftStage { None, Small, Medium, Big }
