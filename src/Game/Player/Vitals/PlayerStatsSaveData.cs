namespace Quorin;

/// <summary>Shares of a full bar per second, and the least stamina with which a player can run.</summary>
public sealed class PlayerStatsSaveData
{
    public float deathSpeed;
    public float hungerSpeed = 0.005f;
    public float thirstSpeed = 0.0125f;
    public float staminaDecreasedSpeed = 0.05f;
    public float staminaIncreasedSpeed = 0.025f;
    public float CanRunStaminaValue = 0.1f;

    internal bool IsSound =>
        float.IsFinite(deathSpeed + hungerSpeed + thirstSpeed + staminaDecreasedSpeed + staminaIncreasedSpeed + CanRunStaminaValue)
        && deathSpeed >= 0 && hungerSpeed >= 0 && thirstSpeed >= 0 && staminaDecreasedSpeed >= 0 && staminaIncreasedSpeed >= 0 && CanRunStaminaValue >= 0;
}
