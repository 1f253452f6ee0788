/*
 * Draws one trade as a tile that passes presses on to the trade, together with the caller's
 * refresh. The constructor reads the trade once and picks one form for the well at the bottom:
 * sold, still collecting, locked, waiting, free for a video, or priced. Of these only the waiting
 * form changes by itself: OnFrame counts it down and then puts the free tag in its place.
 */
namespace Torvane;

/// <summary>Shows an <see cref="EventTrade"/>: what it gives, how often still, and its price; what is still closed tells what opens it.</summary>
sealed class TradeCard : Tile
{
    public const float Width = 220, High = 300;
    const float Picture = 148;

    readonly EventTrade trade;
    readonly Well well;
    /// <summary>
    /// Set only when the card is built while the trade waits; null tells OnFrame that there is
    /// nothing to count.
    /// </summary>
    PriceTag wait;

    /// <param name="collected">The sign of what opens it.</param>
    public TradeCard(EventTrade trade, string collected, Action refresh) : base(Width, High, () => trade.Click(refresh))
    {
        this.trade = trade;
        // The first gift gives the large picture: a matrix piece if a rank is drawn for it, and
        // otherwise the icon of its kind. A second gift gets only a small icon with its amount.
        var picture = trade.Gives[0].Drawn is { } rank ? MatrixPieces.PictureOf(rank) : RewardLook.Of(trade.Gives[0].Kind).Icon;
        Add(new Image("ui/glow", Width * 0.95f, High * 0.8f, (trade.Shown.Amount == 0 ? Ink.Gold : Ink.Purple).Fade(0.25f)) { Look = new() { Additive = 1 } }.At(0, 44));
        Add(new Icon("gift", Picture) { Picture = picture, Tint = trade.IsLocked ? new(0.5f, 0.55f, 0.7f) : Color.White }.At(0, 44));
        if (trade.Gives.Length > 1)
            Add(new Row(4)
            {
                new Icon("gift", 40) { Picture = RewardLook.Of(trade.Gives[1].Kind).Icon },
                new Label($"+{trade.Gives[1].Amount}", 22) { Outline = 2 },
            }.Pin(1, 0.5f).At(-10, -14));
        Add(new Label(Text(() => trade.Name), 20, width: Width - 20, height: 54, wrap: true) { Outline = 2 }.At(0, -58));
        Add(new IconButton("info", () => UIItemInfo.Show(trade.Gives[0].Kind), 48).Pin(0, 1).At(6, -6).Hidden(RewardText.Of(trade.Gives[0].Kind) == null));
        // A trade with a limit of 1 shows no counter. With a limit of 3 and one trade done it
        // reads 2/3, and a count above the limit still reads 0/3.
        if (trade.Limit > 1)
            Add(new Label($"{Math.Max(0, trade.Limit - trade.Count())}/{trade.Limit}", 20, Ink.Ice, 90, 28, Align.Right) { Outline = 2 }.Pin(1, 1)
                .At(-14, -10));
        Add(new Well(Width - 26, 46).Pin(0.5f, 0).At(0, 12).Out(out well));
        // The first case that fits wins, so a sold trade shows neither lock nor price, and a wait
        // is shown only once enough is collected and the lock is gone.
        if (trade.IsSold)
        {
            well.Add(trade.IsOwned ? new Label(Text("txt_owned"), 23, Ink.Green, Width - 40, 34) : new Icon("check", 34, Ink.Green));
            face.Tint = Color.White.Fade(0.6f);
        }
        else if (trade.Collected() < trade.Need) // also where the ship for it is missing: nobody gets that only to find another lock
        {
            well.Add(new Row(8) { new Icon("lock", 26, Ink.Ice), new PriceTag(collected, $"{Grouped(trade.Collected())}/{Grouped(trade.Need)}", 23,
                Ink.Gold) });
            Add(Price().Pin(1, 0.5f).At(-10, -14)); // so that nobody collects for what he cannot pay
        }
        else if (trade.IsLocked)
            well.Add(new Row(8) { new Icon("lock", 26, Ink.Ice), Price() });
        else if (trade.Wait > TimeSpan.Zero)
            well.Add(new PriceTag("clock", "", 23, Ink.Dim).Out(out wait));
        else if (trade.Video != null)
            well.Add(Free());
        else
            well.Add(Price());
        // A trade for a video is not marked as chosen, even when it is ready.
        Chosen = trade.IsReady && trade.Video == null;
    }

    protected override void OnFrame()
    {
        if (wait == null)
            return;
        wait.amount.Text = trade.Wait.ToShortText();
        if (trade.Wait > TimeSpan.Zero)
            return;
        wait.Hidden();
        // Forgetting the tag ends the countdown; otherwise every later frame would add another
        // free tag to the well.
        wait = null;
        well.Add(Free());
    }

    static PriceTag Free() => new(RewardVideo.Sign, Text("btn_free"), 23, Ink.Green);

    Row Price() => trade.PriceTags(23);
}
