using System.Collections;

namespace Quorin;

/// <summary>A button fetches a page of the web, and its first words appear.</summary>
public sealed class Example1 : Component
{
    const int ShownLetters = 50;

    public Button button = null!;
    public Label text = null!;

    protected override void OnCreated() => button.Clicked = () => Run(Fetch());

    IEnumerator Fetch()
    {
        text.Text = "Processing...";
        HttpAnswer? answer = null;
        Platform.Http.Send(new HttpRequest(Storage.Settings.ExamplePageAddress), received => answer = received);
        yield return Wait.Until(() => answer is not null);
        yield return Wait.RealSeconds(2);

        var page = answer!.IsSuccess ? answer.Text : answer.Error;
        text.Text = page[..Math.Min(ShownLetters, page.Length)];
    }
}
