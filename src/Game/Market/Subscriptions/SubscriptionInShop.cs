/*
 * Builds the shop tile with one button for each entry of SubscriptionKeys.All, and one hidden
 * bubble that the buttons share. Way fills in a button's label once, while a click reads IsActive
 * anew and either fills the bubble from ClientSubscriptionManager.Daily or opens UiSubscription.
 * The caller's changed action is handed to that popup as its whenClosed, which is the caller's
 * chance to build the tile again.
 */
using static Torvane.SubscriptionState;

namespace Torvane;

/// <summary>The four subscriptions among the packs of the shop. One that runs tells what it brings each day.</summary>
public sealed class SubscriptionInShop : Tile
{
    const float High = 190, Cell = 158;

    /// <summary>By kind.</summary>
    public Button[] buttons = [];

    UIRewardSub reward;

    SubscriptionInShop() { }

    public SubscriptionInShop(Action changed) : base(PackCard.Width, High)
    {
        Add(new Label(Text("btn_subscriptions"), 28, Ink.Gold, 600, 38, Align.Left) { LetterSpacing = 2, Capitals = true }.Pin(0, 1).At(24, -12));
        buttons = [.. SubscriptionKeys.All.Select(keys => Way(keys, changed))];
        var row = new Row(8);
        foreach (var button in buttons)
            row.Add(button);
        Add(row.Pin(0.5f, 0).At(0, 16));
        Add(new UIRewardSub().Hidden().Out(out reward));
    }

    public static void ClickSubscription(SubscriptionState kind, Action whenClosed)
    {
        SoundManager.PlayClick();
        UiSubscription.Show(kind, whenClosed);
    }

    protected override void OnFrame()
    {
        if (Input.PointerDown)
            reward.Hide();
    }

    Button Way(SubscriptionKeys keys, Action changed)
    {
        var (kind, product) = (keys.State, UiSubscription.ProductOf(keys.State));
        var button = new Button(Cell, 118);
        button.Clicked = () =>
        {
            // The battle subscription opens the popup even while it runs; the other three show the
            // bubble then.
            if (keys.IsActive && kind != BattleSubscription)
                reward.Show(kind, button.Transform.Position);
            else
                ClickSubscription(kind, changed);
        };
        button.Add(new Icon(UiSubscription.IconOf(kind), 74).At(0, 18));
        // DaysLeft cuts to whole days: 2 days and 23 hours read as 2, and the last 23 hours as 0.
        // The text stays as built, even if the subscription starts or ends meanwhile.
        button.Add(keys.IsActive ? new Label(Text("txt_days_left", keys.DaysLeft), 20, Ink.Green, Cell, 30).Pin(0.5f, 0)
            : new PriceTag("credit", InAppManager.GetPrice(product), 26, InAppManager.CanPay(product) ? Color.White : Ink.Danger).Pin(0.5f, 0));
        return button;
    }
}

/// <summary>A bubble with what a subscription brings on each day.</summary>
public sealed class UIRewardSub : UIRewardInfo
{
    const int Most = 3;

    public UIRewardSub() : base(Most) { }

    public void Show(SubscriptionState kind, Vector2 position)
    {
        SetActive(true);
        // The items are set anew on each call, because one bubble serves several kinds.
        SetData([.. ClientSubscriptionManager.Daily(kind).Select(static item => new UIItemData(item.Kind, item.Amount))]);
        SetPosition(position);
    }

    public void Hide() => SetActive(false);
}
