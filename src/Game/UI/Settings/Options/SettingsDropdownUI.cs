namespace Quorin.UI;

/// <summary>A setting chosen from a list whose entries follow the language.</summary>
public abstract class SettingsDropdownUI : Component
{
    public DropDown dropdown = null!;
    public string[] translation = [];
    public bool initialized;

    protected static SettingsGame Settings => SettingsGameManager.Instance.settingsGame;

    public virtual void SetValue(int index) { }
    public virtual void OnResetOption() { }
    public virtual bool IsShowOption() => true;

    public virtual void OnSettingsWindowOpened()
    {
        if (!initialized) Initialize();
    }

    public void Initialize()
    {
        initialized = true;
        FillingTranslationList();
        dropdown.Options = translation;
        dropdown.Changed = SetValue;
        OnAfterInitialize();
    }

    protected abstract void FillingTranslationList();
    protected virtual void OnAfterInitialize() { }

    protected override void OnCreated()
    {
        Texts.Changed += OnChangeLanguage;
        if (!initialized) Initialize();
    }

    protected override void OnDestroyed() => Texts.Changed -= OnChangeLanguage;

    void OnChangeLanguage()
    {
        FillingTranslationList();
        dropdown.Options = translation;
    }
}
