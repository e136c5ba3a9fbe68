namespace Quorin;

// How each kind of thing is carried.
static partial class HandMotions
{
    static readonly HandPlace
        hook = new(0.23f, -0.23f, 0.42f, -20, -16, 4, 20),
        coil = new(0.25f, -0.29f, 0.42f, -18, -20, 10),
        spear = new(0.25f, -0.19f, 0.36f, -12, -12, -8, 10),
        rod = new(0.2f, -0.23f, 0.42f, -14, -16, 0, 16),
        rodBelow = new(0, -0.3f, 0.34f, -16, -44, -10, 16),
        cup = new(0.21f, -0.22f, 0.42f, -14, -20, 0, 14),
        pail = new(0.24f, -0.1f, 0.54f, -16, -10, 84),
        bow = new(0.2f, -0.2f, 0.46f, -8, -12, -14, 10),
        nock = new(0.06f, -0.26f, 0.3f, -18, -40, 30),
        pistol = new(0.17f, -0.17f, 0.46f, -8, -10, 0, 8),
        flat = new(0.13f, -0.22f, 0.4f, -24, -26, -76),
        blade = new(0.22f, -0.23f, 0.42f, -14, -22, -14, 30),
        heavy = new(0.25f, -0.25f, 0.42f, -26, -16, -4, 26),
        fist = new(0.2f, -0.2f, 0.42f, -34, -22, 40),
        bottle = new(0.2f, -0.2f, 0.4f, -14, -18, 0, 10);

    static IEnumerable<HandMotion> Holds()
    {
        yield return Carry("Hold", bottle, Fingers.RightRound);
        yield return Carry("HoldTool", tool);
        yield return Carry("HoldHook", hook).Left((0, coil)).At(0, Fingers.LeftFist);
        yield return Carry("HoldSpear", spear);
        yield return Carry("HoldRod", rod).Left((0, rodBelow)).At(0, Fingers.LeftFist);
        yield return Carry("HoldCup", cup, Fingers.RightRound);
        yield return Carry("HoldPail", pail);
        yield return Carry("HoldBow", bow).Left((0, nock)).At(0, Fingers.LeftFist);
        yield return Carry("HoldPistol", pistol, Fingers.RightTrigger);
        yield return Carry("HoldCrossbow", pistol.By(-0.03f, -0.02f, -0.04f), Fingers.RightTrigger).Left((0, new(0.05f, -0.22f, 0.5f, -16, -32, -60))).At(0, Fingers.LeftRound);
        yield return Carry("HoldFlat", flat, Fingers.RightRound);
        yield return Carry("HoldBottle", bottle, Fingers.RightRound);
        yield return Carry("HoldFists", fist).Left((0, fist.By(-0.02f, 0.01f, 0.04f))).At(0, Fingers.LeftFist);
        yield return Carry("HoldHeavy", heavy);
        yield return Carry("HoldBlade", blade);
    }

    /// <summary>Breathes with what it holds.</summary>
    static HandMotion Carry(string name, HandPlace place, Pose? fingers = null) => HandMotion.AtEase(name, 3.2f)
        .Right((0, place), (1.6f, place.By(0, -0.004f, 0).Turned(1.2f))).At(0, fingers ?? Fingers.RightFist);
}
