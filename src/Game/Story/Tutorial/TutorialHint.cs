namespace Quorin;

/// <summary>What the tutorial says, in the order of its stages.</summary>
public enum TutorialHint
{
    Welcome, ThrowHook, CraftHammer, GatherForFloor, TwistRope, TakeHammer, DragHammer, ChooseHammer, BuildFloor, LargerRaft,
    GatherForWaterMaker, BuildWaterMaker, GatherForCupAndBucket, CraftCupAndBucket, FillWaterMaker, PourWater, Drink,
    BuildFire, CraftRod, TakeRod, CatchFish, FryFish, LookForShark, MeetShark, FightShark,
}
