using static Quorin.AbstractDamagable;

namespace Quorin.UI.Windows;

/// <summary>Who has just defeated whom, newest first.</summary>
public sealed class PvPKillerVictimWindow : WindowPopup
{
    const int MostLines = 3;

    Element Group = null!;

    public void AddLine(string killerName, string victimName, DamageType damageType, Colour killer, Colour victim)
    {
        OpenWindow();
        if (Group.Object.Children.Count >= MostLines) DestroyNow(Group.Object.Children[^1]);
        PvPKillerVictimLine.Add(Group).Init(killerName, victimName, damageType, killer, victim);
    }

    protected override void Build(Element screen) => Group = screen.Column(8, name: "News").Wide(560).Pin(Spot.TopRight, -28, -132);
}
