namespace Quorin.UI;

public sealed partial class SaveSlotUI
{
    public const float Height = 204;

    const float PictureSize = Height - 24;

    static readonly BoxStyle frame = new(Colour.Hex("12303880"), 10) { FillTo = Colour.Hex("1D5A6680") };

    public static SaveSlotUI Add(Element list)
    {
        var button = list.Pressable(Theme.Card, name: "Slot").High(Height);
        var card = new SaveSlotUI { clickButton = button };
        card.Build(button.Element);
        return button.Object.Add(card);
    }

    void Build(Element whole)
    {
        var picture = whole.Box(frame, "Picture").Sized(PictureSize, PictureSize).Pin(Spot.Left, 12);
        picture.CatchesPointer = false;
        picture.Picture(MenuIcons.Raft, "Sea").Spread(52).Tint = Theme.Sea.WithAlpha(0.35f);
        preview = picture.Picture(null, "Preview").Spread();

        hasSaveContainer = Page("Saved", out var saved);
        title = saved.Text("", 32, "Title").Pin(Spot.TopLeft, 0, -16);
        title.Weight = FontWeight.Bold;
        descriptionLeft = Lines(saved, 0);
        descriptionRight = Lines(saved, 380);

        multiplayerButtonContainer = whole.Area("Friends").Sized(430, 52).Pin(Spot.TopRight, -14, -10).Stacked(true, 12).Object;
        var friends = multiplayerButtonContainer.Get<Element>()!;
        friends.Button("SelectSlotWindow/Friends", Button_PlayWithFriends).Growing();
        friends.IconButton(MenuIcons.Copy, Button_CopyRoomId);
        friends.IconButton(MenuIcons.Share, Button_Invite);

        newGameContainer = Page("Empty", out var empty);
        Hint(empty, "SelectSlotWindow/Empty", "SelectSlotWindow/EmptyHint");

        lockSlotContainer = Page("Locked", out var locked);
        Hint(locked, "SelectSlotWindow/Locked", "SelectSlotWindow/LockedHint");
        var unlock = locked.Pressable(Theme.Button, Button_BuySlot, "Unlock").Sized(250, 64).Pin(Spot.Right, -18);
        unlock.Element.Stacked(true, 12, new Edges(22, 8));
        unlock.Element.Label("SelectSlotWindow/Unlock").Growing().Wraps = false;
        unlock.Element.Picture(MenuIcons.Pearl).Wide(26).Tint = Theme.Cloth;
        priceUnlockSlotText = unlock.Element.Text("");
        (priceUnlockSlotText.Weight, priceUnlockSlotText.Wraps) = (FontWeight.Bold, false);

        SceneObject Page(string name, out Element page)
        {
            page = whole.Area(name).Spread(new Edges(Height + 12, 0, 0, 0));
            return page.Object;
        }
    }

    static Label Lines(Element page, float x)
    {
        var lines = page.Text("", Theme.SmallSize, "Lines").Pin(Spot.TopLeft, x, -66);
        (lines.Colour, lines.VerticalAlign) = (Theme.TextMuted, VerticalAlign.Top);
        return lines;
    }

    static void Hint(Element page, string titleKey, string textKey)
    {
        var name = page.Label(titleKey, 32).Pin(Spot.Left, 0, 22);
        (name.Weight, name.Wraps) = (FontWeight.Bold, false);
        var text = page.Label(textKey, Theme.SmallSize).Pin(Spot.Left, 0, -22);
        (text.Colour, text.Wraps) = (Theme.TextMuted, false);
    }
}
