namespace Quorin.Engine;

// For components of the selected object.
public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
public interface ISubmit { void OnSubmit(); }
public interface ICancel { void OnCancel(); }

/// <summary>Takes a direction for itself, as a slider does, by answering true.</summary>
public interface IMove { bool OnMove(MoveDirection direction); }

public interface ITyping
{
    void OnTyped(string text);
    void OnEdit(EditKey key, bool extend);
}
