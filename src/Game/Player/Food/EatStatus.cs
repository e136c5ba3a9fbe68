namespace Quorin;

/// <summary>Whether an item can be eaten, drunk or applied just now.</summary>
public enum EatStatus { None, YesICanEat, ICantEat, ICantDrink, ICantHeal, YesICanHeal }
