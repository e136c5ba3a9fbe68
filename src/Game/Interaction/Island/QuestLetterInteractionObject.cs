using System.Collections;

namespace Quorin.Interaction;

/// <summary>A letter that somebody left behind.</summary>
public sealed class QuestLetterInteractionObject : InteractionObject
{
    [Wired] public MeshRenderer MeshFilter = null!;
    public MeshData meshType1 = null!, meshType2 = null!;
    public string letterLocalizedKey = "";

    /// <summary>For letters that tell how a lock opens.</summary>
    public string code = "";

    LetterType currentLetterType;

    public enum LetterType { Letter1, Letter2 }

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!instigator.IsLocal || !Offer(instigator, forceAction)) return;

        BeginAction(instigator);
        GameManager.Instance.GameState = GameState.DialogWindow;
        BaseUIManager.Instance.LetterWindow.OpenWindow(Texts.Get(letterLocalizedKey, code), currentLetterType, () => Run(CloseLetterCor()));
    }

    /// <summary>Whoever joins finds letters as they are.</summary>
    public override void UpdateRemoteInteractionObject() { }

    protected override void OnCreated()
    {
        currentLetterType = Random.Shared.Below(2) == 0 ? LetterType.Letter1 : LetterType.Letter2;
        MeshFilter.Mesh = currentLetterType == LetterType.Letter1 ? meshType1 : meshType2;
    }

    /// <summary>The press that closes the letter must not open it again.</summary>
    static IEnumerator CloseLetterCor()
    {
        yield return null;
        GameManager.Instance.GameState = GameState.InGame;
    }
}
