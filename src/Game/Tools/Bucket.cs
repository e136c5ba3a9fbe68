namespace Quorin.Weapons;

/// <summary>Carries sea water, and now and then a fish that came along. Whoever fills or empties it changes the item in the slot.</summary>
public class Bucket : PlayerBaseWeapon
{
    /// <summary>The gesture has to tip it over first.</summary>
    public const float SecondsToPour = 0.5f;

    public Animator? animator;

    /// <summary>Where it would dip in, and where its owner looks meanwhile.</summary>
    public SceneObject waterChecker = null!, lockActionViewPoint = null!;
    public SceneObject? water;
    public Particles? stream;
    public BucketFishData[] BucketFishDatas = [];

    /// <summary>How it hangs in the fist.</summary>
    public Vector3 upright;

    WeightedRandomizer<BucketFishData>? fishChances;
    float tipped;

    Animator Mover => animator ?? PlayerOwner.armsAnimator.firstPersonAnimator;

    public void DrawWater() => Move("Backet_Draw");
    public void PourWater() => Pour("Backet_Pour");
    public void PourWater_WaterMaker() => Pour("Backet_Pour");
    public void PourWater_Watering() => Pour("Backet_Pour_Watering");

    public void ToggleWater(bool visible)
    {
        water?.Active = visible;
        if (!visible)
        {
            stream?.Stop();
            return;
        }
        HideAllFishBucket();
        if (PlayerOwner.IsLocal && fishChances?.TakeOne() is { fishType: not ItemType.None } catched) Catch(catched);
    }

    public void HideAllFishBucket()
    {
        foreach (var entry in BucketFishDatas) entry.fish?.Active = false;
    }

    protected override void OnCreated()
    {
        if (BucketFishDatas.Length > 0) fishChances = WeightedRandomizer.From(BucketFishDatas.ToDictionary(static entry => entry, static entry => entry.pValue));
    }

    protected override void OnEnabled() => tipped = 0;

    /// <summary>A wrist turns only so far; the rest the bucket swings round its handle.</summary>
    protected override void OnLateFrame()
    {
        const float steepest = 95, quickness = 9;
        tipped = float.Lerp(tipped, stream is { IsPlaying: true } ? steepest : 0, Ease.ThisFrame(quickness));
        Object.LocalAngles = upright + new Vector3(0, 0, tipped);
    }

    void Catch(BucketFishData catched)
    {
        catched.fish?.Active = true;
        PlayerOwner.Inventory.Receive(catched.fishType, 1, condition: 0, hotBarInclude: false);
    }

    void Pour(ParameterId gesture)
    {
        HideAllFishBucket();
        water?.Active = true;
        Move(gesture);
        After(SecondsToPour, () => stream?.Play());
    }

    void Move(ParameterId gesture)
    {
        ActiveObject();
        Mover.Fire(gesture);
    }
}

/// <param name="fishType">None for a bucket of mere water.</param>
/// <param name="fish">What is seen of it in the bucket.</param>
public sealed record BucketFishData(ItemType fishType, SceneObject? fish, int pValue);
