namespace Quorin.UI.Windows;

/// <summary>Says which files could not be read. A damaged world has a notice of its own.</summary>
public sealed class DamagedFilesWindow : PopupWindow
{
    Label list = null!;

    public void TellNews()
    {
        if (!HasLook) return;

        var files = Storage.Files.TakeDamaged().Where(static file => Path.GetFileName(file) != SaveLoadManager.WorldFileName).ToArray();
        if (files.Length == 0) return;

        list.Text = string.Join('\n', files.Select(Describe));
        OpenWindow(null, null);
    }

    protected override void BuildBody(Element body)
    {
        base.BuildBody(body);
        list = body.Text("", name: "Files");
    }

    static string Describe(string file) =>
        Texts.Find($"DamagedFile/{Path.GetFileName(file)}") is { Length: > 0 } content ? $"{content} ({file})" : file;
}
