using static Quorin.AbstractDamagable;

namespace Quorin.UI;

/// <summary>Tells who defeated whom. The line stays for three seconds and then fades.</summary>
public sealed class PvPKillerVictimLine : Component
{
    const float ShownFor = 3, FadesFor = 2;

    Label KillerNameText = null!, VictimNameText = null!;
    Image Icon = null!;

    public static PvPKillerVictimLine Add(Element list)
    {
        var row = list.Area("Line").High(46);
        row.Object.SiblingIndex = 0;
        row.Object.Add(new FadeGroup { CatchesPointer = false });
        var plate = row.Box(Theme.Hud, "Plate").Fitting().Pin(Spot.Right);
        plate.Centred(14, new Edges(16, 7));
        return row.Object.Add(new PvPKillerVictimLine { KillerNameText = Name(plate), Icon = plate.Picture(null).Sized(34, 34), VictimNameText = Name(plate) });
    }

    static Label Name(Element line)
    {
        var name = line.Text("", 24);
        (name.Plain, name.Wraps, name.Weight) = (true, false, FontWeight.Bold);
        return name;
    }

    public void Init(string killerName, string victimName, DamageType damageType, Colour killer, Colour victim)
    {
        (KillerNameText.Text, VictimNameText.Text) = (killerName, victimName);
        (KillerNameText.Colour, VictimNameText.Colour) = (killer, victim);
        KillerNameText.Object.Active = killerName.Length > 0;
        Icon.Sprite = GetIcon(damageType);
        Icon.Object.Active = Icon.Sprite is not null;
        Tween.Sequence(this).Wait(ShownFor).Append(Tween.Fade(Get<FadeGroup>()!, 0, FadesFor)).Append(() => Destroy(Object));
    }

    static Sprite? GetIcon(DamageType damageType) => DamageTypeIcon.All.FirstOrDefault(row => row.damageType == damageType)?.Icon;
}
