using System.Collections;

namespace Quorin;

public sealed partial class Player
{
    public SceneObject pointSpawnMale = null!, pointSpawnFemale = null!;
    public CustomizationPlayer? MaleCustomizationPlayer, FemaleCustomizationPlayer;
    public bool isLoadedCustomizationData;

    /// <summary>Both bodies wear what was saved.</summary>
    public static event Action? CustomizationLoaded;

    public SexPlayerType SexPlayerType { get; private set; }
    public CustomizationPlayer? CurrentCustomizationPlayer => GetCustomizationPlayer(SexPlayerType);

    bool HasBodies => MaleCustomizationPlayer.IsAlive() && FemaleCustomizationPlayer.IsAlive();

    public CustomizationPlayer? GetCustomizationPlayer(SexPlayerType type) => type switch
    {
        SexPlayerType.Male => MaleCustomizationPlayer,
        SexPlayerType.Female => FemaleCustomizationPlayer,
        _ => null,
    };

    public void SetSexPlayerType(SexPlayerType type) => Run(SwitchBody(type));
    public void LoadCustomizationFromData(BSIPlayerCustomization data) => Run(Dress(data));

    public BSIPlayerCustomization GetSaveCustomizationData() => new() { currentSexPlayerType = SexPlayerType };

    void LoadBodies()
    {
        Load("Bodies/Male", pointSpawnMale, SexPlayerType.Male, body => MaleCustomizationPlayer = body);
        Load("Bodies/Female", pointSpawnFemale, SexPlayerType.Female, body => FemaleCustomizationPlayer = body);
    }

    void Load(string reference, SceneObject place, SexPlayerType type, Action<CustomizationPlayer> keep) =>
        Content.Request<Template>(reference, (template, error) =>
        {
            if (!this.IsAlive()) return;
            if (template is null) Log.Error($"The body {reference} could not be made: {error}");

            var made = template is null ? new SceneObject(reference, place) : Scene.Create(template, place);
            var body = made.Get<CustomizationPlayer>() ?? made.Add<CustomizationPlayer>();
            (body.playerOwner, body.SexPlayerType) = (this, type);
            made.InChildren<ThirdPersonBoneSpineRotator>(inactive: true)?.SetPlayerOwner(this);
            if (Net.InRoom) ShowMovementsToOthers(made, place);
            made.Active = SexPlayerType == type;
            keep(body);
        });

    static void ShowMovementsToOthers(SceneObject body, SceneObject place)
    {
        if (body.InChildren<Animator>(inactive: true) is not { } animator || place.Get<NetView>() is not { } view) return;

        var movements = animator.Object.Add(new SimpleNetAnimatorView { Animator = animator, netView = view });
        movements.SetNetView(view);
        view.Observed = [movements];
    }

    IEnumerator Dress(BSIPlayerCustomization data)
    {
        yield return Wait.Until(() => HasBodies);
        if (data.currentSexPlayerType == SexPlayerType.None) data.currentSexPlayerType = SexPlayerType.Male;
        yield return SwitchBody(data.currentSexPlayerType);

        foreach (var body in (CustomizationPlayer[])[MaleCustomizationPlayer!, FemaleCustomizationPlayer!])
            if (data.GetDataCurrentSex(body.SexPlayerType) is { } saved) body.playerName = saved.playerName;
        isLoadedCustomizationData = true;
        CustomizationLoaded?.Invoke();
    }

    IEnumerator SwitchBody(SexPlayerType type)
    {
        yield return Wait.Until(() => HasBodies);
        if (type == SexPlayerType) yield break;

        if (IsLocal) ReparentToFirstPerson(SexPlayerType);
        SexPlayerType = type;
        hook.OnChangeSexPlayer(type);
        // Of others only the body is seen.
        FirstPersonArms.Show(armsAnimator.armBase, IsLocal ? type : SexPlayerType.None);
        MaleCustomizationPlayer!.Object.Active = type == SexPlayerType.Male;
        FemaleCustomizationPlayer!.Object.Active = type == SexPlayerType.Female;
        armsAnimator.ThirdPersonAnimator = CurrentCustomizationPlayer?.Object.InChildren<Animator>();
        if (!IsLocal || !cameraControll.IsFPSCamera()) ReparentToThirdPerson(type);
        Get<PlayerViewComponent>()?.UpdateView();
        if (IsOwn) Get<NetView>()?.Call("RPC_SetSexPlayerType", NetTarget.Others, type);
    }
}
