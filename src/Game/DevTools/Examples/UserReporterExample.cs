namespace Quorin;

/// <summary>Sends a line as a bug report.</summary>
public sealed class UserReporterExample : Component
{
    public TextField message = null!;
    public Button sendBtn = null!;

    protected override void OnCreated() => sendBtn.Clicked = Send;
    protected override void OnEnabled() => sendBtn.Interactable = true;

    void Send()
    {
        sendBtn.Interactable = false;
        var reporter = z_UserReporter.Instance;
        reporter.Run(reporter.Send([new z_DataReport(message.Text, "message.txt")], "APP Language", outcome =>
        {
            if (!this.IsAlive()) return;

            if (outcome == ReportOutcome.Sent) message.SetSilently("");
            sendBtn.Interactable = true;
        }));
    }
}
