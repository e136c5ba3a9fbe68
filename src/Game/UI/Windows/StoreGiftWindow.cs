namespace Quorin.UI.Windows;

/// <summary>Stands at the store's counter: this version takes no money, so what would be sold is a gift.</summary>
public sealed class StoreGiftWindow : PopupWindow
{
    Label gift = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Platform.Store is FreeStore store) store.Confirm = Offer;
    }

    protected override void OnDestroyed()
    {
        if (Platform.Store is FreeStore store && store.Confirm == Offer) store.Confirm = static (_, answer) => answer(false);
        base.OnDestroyed();
    }

    protected override void BuildBody(Element body)
    {
        base.BuildBody(body);
        var row = body.Row(12, 50);
        gift = row.Price(Currency.Pearls, "", 40);
    }

    void Offer(string product, Action<bool> answer)
    {
        gift.Text = $"{MoneyManager.Instance.PearlsIn(product)}";
        var game = GameManager.Instance;
        var before = game.GameState;
        game.GameState = GameState.DialogWindow;
        OpenWindow(() => Answer(true), () => Answer(false));

        void Answer(bool isTaken)
        {
            game.GameState = before;
            answer(isTaken);
        }
    }
}
