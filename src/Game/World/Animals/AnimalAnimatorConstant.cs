namespace Quorin.AI;

public static class AnimalAnimatorConstant
{
    public static readonly ParameterId
        Angry = "Angry", DirMoveX = "DirMoveX", DirMoveY = "DirMoveY", MoveSpeed = "MoveSpeed", IdleType = "IdleType",
        PrimaryAttack = "Primary_Attack", PrimaryAttackType = "Primary_Attack_Type",
        SecondaryAttackPrepare = "Secondary_Attack_Prepare", SecondaryAttackRun = "Secondary_Attack_Run",
        DeathType = "DeathType", Dead = "Dead";
}
