namespace Quorin.UI;

public sealed partial class DamagableSaveRestorer
{
    public static DamagableSaveRestorer Add(Element window)
    {
        var place = window.Column(8, name: "Backups");
        var restorer = new DamagableSaveRestorer();
        restorer.Build(place);
        return place.Object.Add(restorer);
    }

    void Build(Element place)
    {
        var offer = place.Row(name: "Offer");
        countDamagableSave = offer.Text("").Growing();
        restoreButton = offer.Button("DamageRestoerPanel/Restore").Wide(240);
        panel = offer.Object;
        succesRestoreSaveWindow = Notice("DamageRestoerPanel/Success", Theme.Accent);
        errorRestoreSaveWindow = Notice("DamageRestoerPanel/Error", Theme.TextMuted);

        SceneObject Notice(string key, Colour colour)
        {
            var notice = place.Label(key, Theme.SmallSize);
            notice.Colour = colour;
            return notice.Object;
        }
    }
}
