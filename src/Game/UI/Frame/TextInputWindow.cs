using System.Collections;

namespace Quorin.UI.Windows;

/// <summary>Asks for one line of text: names of chests and signs, and of the player.</summary>
public class TextInputWindow : PopupWindow
{
    public Label titleText = null!;
    public TextField newChestNameInput = null!;
    public Label renameButtonText = null!;
    public Button renameButton = null!;

    Action<string>? renameAction;

    public TextInputWindow SetTitle(string text)
    {
        titleText.Text = text;
        return this;
    }

    public TextInputWindow SetButtonText(string text)
    {
        renameButtonText.Text = text;
        return this;
    }

    public TextInputWindow SetCharacterLimit(int limit)
    {
        newChestNameInput.Limit = limit;
        return this;
    }

    public void OpenWindow(string currentName, Action<string>? rename, Action? cancel)
    {
        Run(FocusInput());
        newChestNameInput.SetSilently(currentName);
        OnEditInput(newChestNameInput.Text);
        renameAction = rename;
        OpenWindow(null, cancel);
    }

    public void OnEditInput(string? newString) => renameButton.Interactable = !string.IsNullOrEmpty(newString);

    public override void Button_Yes()
    {
        if (!renameButton.Interactable) return;

        renameAction?.Invoke(newChestNameInput.Text);
        CloseWindow();
    }

    protected override void OnClose()
    {
        renameAction = null;
        base.OnClose();
    }

    protected override void Build(Element screen)
    {
        var body = screen.Dialog("TextInputWindow/Title", 760);
        titleText = body.Object.InChildren<Label>(inactive: true)!;
        titleText.Key = null;
        newChestNameInput = body.TextField(changed: OnEditInput);
        newChestNameInput.Submitted = _ => Button_Yes();
        var buttons = body.Row(name: "Buttons");
        buttons.Button("Buttons/Cancel", Button_No).Growing();
        renameButton = buttons.PlainButton("", Button_Yes, Theme.PrimaryButton).Growing();
        renameButtonText = renameButton.Object.InChildren<Label>(inactive: true)!;
    }

    IEnumerator FocusInput()
    {
        yield return Wait.EndOfFrame;
        if (!newChestNameInput.IsEditing) newChestNameInput.Activate();
    }
}
