namespace Quorin.Animations;

/// <summary>What a moment of a gesture does to the game.</summary>
public enum ActionAnimationType
{
    None, EatBegin, EatDrinkSound, EatEnd, Blocker, CanUse, UseEnd, UnBlocker, ToggleWater, SetHand, TakeFish, TakeFishEnd, CanTake,
    TakeEnd, SpearAttack,
}
