/*
 * Sells talent cards: a grid to pick from, a panel on what the next level brings, and a price
 * button. The field chosen ties them together; whatever changes it calls Refresh, which redraws
 * every card and the panel from Cards. Enter leaves a wanted card in ItemManager.cardRecommend,
 * and OnEnabled takes it up when the sheet opens. ClickBuy checks the level and the stars before
 * it orders or buys, and a purchase made here ends in CardBought.
 */
namespace Torvane;

/// <summary>The cards: twelve to choose from, what the next level of one brings, and its price.</summary>
public sealed class CardManager : Sheet, IFollowsPlayer
{
    const float Wide = 156, High = 184, GridY = 168;

    public static CardManager instance;

    /// <summary>The first card is free. A guide shows it once, and lifts its button onto this.</summary>
    public TutorialMode tutorialMode;
    public Canvas canvasCard;

    public Tile[] listCard = new Tile[Cards.Count];
    public PriceButton main;
    public Label txtName, txtDetail, txtNow, txtNext, txtRequire;
    public Icon picture;
    public Row stars;

    /// <summary>
    /// These arrays run beside listCard: the same index is the same card in all of them.
    /// </summary>
    readonly Image[] faces = new Image[Cards.Count];
    readonly StarRow[] levels = new StarRow[Cards.Count];
    readonly Badge[] arrows = new Badge[Cards.Count];
    /// <summary>
    /// An index into the cards. It outlasts closing the sheet, so the last pick is there again
    /// unless a recommendation or the gift replaces it.
    /// </summary>
    int chosen;

    public CardManager() : base("Cards")
    {
        instance = this;
        Add(new PlaceHead(Text("btn_cards"), new IconButton("vip", ClickGoVip, 72).WithTip("VIP")));
        var grid = new Grid(new(Wide, High), 12, 4);
        for (var i = 0; i < Cards.Count; i++)
        {
            // The click handler needs a copy of its own; the loop's variable would have reached
            // Cards.Count by then.
            var card = i;
            var look = TalentLook.Of(Cards.TalentOf(card));
            grid.Add(listCard[i] = new Tile(Wide, High, () => OnLickCard(card))
            {
                new Image("ui/cell", Wide - 8, High - 8).Out(out faces[i]),
                new Icon(look.Icon, 84).At(0, 22),
                look.Mark(38).At(46, 58),
                new StarRow(0, Cards.Top, 28).Pin(0.5f, 0).At(0, 20).Out(out levels[i]),
            }.WithArrow(out arrows[i]));
        }
        grid.Rebuild();
        Add(grid.At(0, GridY));
        Add(Bench.Panel(
            new Icon("card", 100).At(-268, 30).Out(out picture),
            new Label("", 30, Ink.White, 310, 40, Align.Left).At(-52, 66).Out(out txtName),
            new Label("", 22, Ink.Dim, 310, 62, Align.Left, wrap: true).At(-52, 14).Out(out txtDetail),
            new Row(10)
            {
                new Label("", 28, Ink.Ice, 96, 40, Align.Right).Out(out txtNow),
                new Icon("next", 30, Ink.Cyan),
                new Label("", 30, Ink.Green, 96, 40, Align.Left).Out(out txtNext),
            }.At(202, 40),
            new Row(10) { new Icon("star", 38), new Label("", 25, Ink.Danger).Out(out txtRequire) }.At(0, -74).Out(out stars)));
        Add(new PriceButton(Text("btn_buy"), ClickBuy, 420, 118, "gold").At(0, -452).Out(out main));
        Add(new IconButton("gift", ClickForDetail, 84).WithTip(Text("tab_packs")).At(-278, -452));
        Add(new IconButton("clan", ClickGoClan, 84).WithTip(Text("btn_clan")).At(278, -452));
    }

    /// <summary>Opens the cards again for who comes back to the talents; null where they are not open.</summary>
    internal static Action Again => instance.OrNull() is { Host.Active: true } ? static () => TalentManager.instance.ClickShowCard() : null;

    /// <summary>On one of the cards, from wherever the player is.</summary>
    public static void Enter(int card)
    {
        // In play, or without a way to the tab, nothing is noted, so no stale wish waits for a
        // later opening.
        if (UIGameplay.instance != null || QuestWay.Tab(Place.Hangar, TalentManager.TabName) is not { } way)
            return;
        // Noted before the press, because OnEnabled reads it as the sheet opens.
        ItemManager.cardRecommend = card;
        way.Press();
    }

    // Packs, VIP levels and the clan bring cards, too.

    static void ClickForDetail() => DialogInapp.ShowPacks();

    static void ClickGoVip() => WaitScene.LoadScene("Vip");

    static void ClickGoClan() => HomeController.EnterClan();

    protected override void OnEnabled()
    {
        // Zero means no wish, so the first card cannot be asked for this way. A number out of
        // range leaves the earlier pick.
        if (ItemManager.cardRecommend is > 0 and < Cards.Count and var card)
            chosen = card;
        // Used up here, or each later opening would jump to the same card.
        ItemManager.cardRecommend = 0;
        // A waiting gift goes before any recommendation.
        if (Cards.HasGift)
            chosen = Cards.Free;
        Refresh();
        // The guide comes after Refresh, when the button already shows the free card.
        if (Cards.HasGift)
            Stored.Once("FirstPlayCard", () => tutorialMode.ShowTutorial(TutorialMode.Card));
    }

    public void OnLickCard(int card)
    {
        chosen = card;
        Refresh();
    }

    public void ClickBuy()
    {
        // A card at the top has no next level, so this goes before the price is asked for.
        if (Cards.Level(chosen) >= Cards.Top)
            return;
        var price = Cards.Price(chosen);
        // The guide goes at the first press, whether or not the purchase succeeds.
        if (ItemManager.isTutorial)
            tutorialMode.HideTutorial();
        // Missing stars are told first, since no currency makes up for them. A credit price only
        // places an order. If Buy refuses, it is taken as too little money: gold has its own
        // dialog, and any other currency gets the crystal one.
        if (!Cards.HasStars(price))
            ToastManager.Show(Text("msg_require", price.Stars));
        else if (price.IsCredit)
            Cards.Order(chosen);
        else if (Cards.Buy(chosen))
            CardBought();
        else if (price.Currency == "gold")
            UIDialogBuyItem.CallShowGoldEnough(price.Amount);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(price.Amount);
    }

    void CardBought()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UNLOCK);
        // Redrawn first, so that the parts that bounce already show the new level.
        Refresh();
        listCard[chosen].Transform.PunchScale(0.2f, 0.5f, 5).Unscaled();
        levels[chosen].Transform.PunchScale(0.4f, 0.5f, 5).Unscaled();
        txtNow.Transform.PunchScale(0.35f, 0.45f, 5).Unscaled();
    }

    public void Refresh()
    {
        for (var i = 0; i < Cards.Count; i++)
        {
            var owned = Cards.Level(i);
            // The card's level serves as the tier number, so the frame changes its palette with
            // each level.
            faces[i].Picture = Atlas.Load("ui/cell", ((Tier)owned).Palette());
            (levels[i].Count, arrows[i].Count, listCard[i].Chosen) = (owned, Cards.CanBuy(i) ? -1 : 0, i == chosen);
        }
        var (talent, level) = (Cards.TalentOf(chosen), Cards.Level(chosen));
        // Two levels are in use: the talent's own gives the present worth, the card's decides
        // whether there is more to buy.
        var (look, now, isTop) = (TalentLook.Of(talent), ItemManager.GetTalentLevel(talent), level >= Cards.Top);
        picture.Set(look.Icon);
        txtName.Text = Text(look.Name);
        // A talent still at 0 is described by the level that the card would bring it to.
        txtDetail.Text = look.Tell(now > 0 ? now : Cards.TalentLevelAfter(chosen));
        txtNow.Text = look.Worth(now);
        txtNext.Text = isTop ? Text("title_max") : look.Worth(Cards.TalentLevelAfter(chosen));
        main.Interactable = !isTop;
        // At the top an empty price is used, and Cards.Price is not asked for a level that does
        // not exist.
        var price = isTop ? default : Cards.Price(chosen);
        stars.Host.SetActive(!Cards.HasStars(price));
        main.IsClosed = !Cards.HasStars(price);
        txtRequire.Text = Text("msg_require", price.Stars);
        // The top must be tested first: its empty price has amount 0 and would otherwise read as
        // free. A credit price with amount 0 is not free either, and goes on to PriceText.
        if (isTop)
            main.ShowNoPrice(Text("title_max"));
        else if (price.Amount == 0 && !price.IsCredit)
            main.ShowNoPrice(Text("btn_free"));
        else
        {
            main.Set(price.Currency, price.Amount, Cards.CanPay(price));
            // Written after Set, so that this text is the one that stays.
            main.amount.Text = Cards.PriceText(price);
        }
    }
}
