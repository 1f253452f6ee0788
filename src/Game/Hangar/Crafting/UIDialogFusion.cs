/*
 * Lets the player pick a stone kind, add luck, fuse and watch the result. The selection lives in
 * typeFusion and chosen; SetUI and ClickBonus change it, and Refresh redraws the dialog from it
 * and from the player's stock. ClickFusion has Fusion.Fuse pay and book the new stone at once, and
 * Present then only plays the animation. Meanwhile ItemManager.isUsingFusion blocks selecting,
 * fusing, closing and redraws from outside.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Fuses evolve stones: three of a kind above, what may come of them below, and what luck can be added.</summary>
public class UIDialogFusion : SingletonPopup<UIDialogFusion>, IFollowsPlayer
{
    const float Inner = 600, Cell = 122, InputY = 372, ResultY = 142, LuckY = -62, StockY = -232;

    /// <summary>
    /// The stock cells are indexed by kind - 1 and run to kind 10, which can come out of a fusion
    /// but not go into one. Three result cells are enough for the longest table of weights.
    /// </summary>
    public ItemCell[] imgItemCanFusion = new ItemCell[Fusion.Needed], imgItemFusion = new ItemCell[3], imgCurrentStone = new ItemCell[Fusion.LastStone];
    public Label[] txtRate = new Label[3];
    public Tile[] imgBonusLucky = new Tile[3];
    public Row results, lucks;
    public PriceButton btnFusion;
    public Button btnBack, btnNext;
    public Image fxLightFusion;

    /// <summary>
    /// Holds each luck at most once, and also the ship's item when the VIP level makes it free.
    /// </summary>
    readonly List<Fusion.Luck> chosen = [];
    readonly Column[] chances = new Column[3];
    readonly Icon[] luckIcons = new Icon[3];
    readonly Label[] luckCounts = new Label[3];
    int typeFusion = 1;

    /// <param name="stone">The kind to begin with.</param>
    public static void Show(int stone)
    {
        var ui = Instance;
        ui.SetUI(stone);
        ui.Open();
    }

    public void ClickBack() => SetUI(typeFusion - 1);

    public void ClickNext() => SetUI(typeFusion + 1);

    /// <summary>Chooses what helps, or drops it. It is taken by the fusion, not before.</summary>
    public void ClickBonus(Fusion.Luck luck)
    {
        // A free ship's item stays chosen, so a click must not drop it.
        if (ItemManager.isUsingFusion || luck == Fusion.Luck.Ship && Fusion.CheckShipVip(typeFusion))
            return;
        // Remove is true if the luck was chosen, so this one call drops it or leads on to adding
        // it.
        if (!chosen.Remove(luck))
        {
            if (Fusion.Owned(typeFusion, luck) > 0)
                chosen.Add(luck);
            else if (luck == Fusion.Luck.Ship)
                ToastManager.Show(Text("txt_dont_have_item_ship"));
            else if (luck == Fusion.Luck.Ticket)
                UIDialogBuyItem.ShowEnough(TypeEnough.TICKET, 1, 0, DialogInapp.ShowItems, null);
            else
                UIDialogBuyItem.ShowNotEnoughPieces(1);
        }
        Refresh();
    }

    public void ClickFusion()
    {
        if (ItemManager.isUsingFusion)
            return;
        // These tests only pick the message, gold first. Fuse tests gold and stones again, and the
        // luck too, and returns 0 if anything is missing; then nothing is played.
        if (!GoldInapp.CheckGold(Fusion.Cost(typeFusion)))
            UIDialogBuyItem.CallShowGoldEnough(Fusion.Cost(typeFusion));
        else if (!Fusion.HasStones(typeFusion))
            ToastManager.Show(Text("txt_not_enough_fusion"));
        else if (Fusion.Fuse(typeFusion, chosen) is > 0 and var result)
            Run(Present(result));
    }

    public void ClickClose() => Hide();

    /// <summary>Nobody leaves before the new stone is there.</summary>
    public override void Hide()
    {
        if (!ItemManager.isUsingFusion)
            base.Hide();
    }

    protected override void OnDestroyed()
    {
        // The flag outlives the dialog. Left set by a dialog destroyed during Present, it would
        // block the next one.
        ItemManager.isUsingFusion = false;
        if (UIUpgradeShip.instance.OrNull() is { } hangar)
            hangar.SetInfoEvolveShip(IconPickUpgrade._index);
    }

    protected override Element Build()
    {
        var frame = new PopupFrame(Text("btn_fusion"), 680, 1080, ClickClose);
        // Starts fully transparent, halfway between the stones and the results at a height of 257;
        // Present brings it up.
        frame.Add(new Image("ui/glow", 560, 420, Ink.Purple.Fade(0)) { Look = new() { Additive = 1 } }.At(0, (InputY + ResultY) / 2).Out(out fxLightFusion));
        for (var i = 0; i < Fusion.Needed; i++)
            frame.Add(Stone(Cell).At((i - 1) * (Cell + 20), InputY).Out(out imgItemCanFusion[i]));
        frame.Add(new Button(84, 84, ClickBack) { new Icon("back", 70, Ink.Cyan) }.At(-268, InputY).Out(out btnBack));
        frame.Add(new Button(84, 84, ClickNext) { new Icon("next", 70, Ink.Cyan) }.At(268, InputY).Out(out btnNext));
        frame.Add(new Icon("down", 56, Ink.Cyan).At(0, (InputY + ResultY) / 2 + 6));
        results = new Row(30);
        for (var i = 0; i < imgItemFusion.Length; i++)
            results.Add(new Column(4)
            {
                Stone(Cell).Out(out imgItemFusion[i]), new Label("", 26, Ink.Gold, Cell, 34).Out(out txtRate[i]),
            }.Out(out chances[i]));
        frame.Add(results.At(0, ResultY));
        lucks = new Row(14);
        for (var i = 0; i < imgBonusLucky.Length; i++)
        {
            var luck = (Fusion.Luck)i;
            lucks.Add(new Tile(190, 100, () => ClickBonus(luck))
            {
                new Icon(luck switch { Fusion.Luck.Ship => "ship", Fusion.Luck.Ticket => "ticket", _ => "piece" }, 62).Pin(0, 0.5f).At(12, 0)
                    .Out(out luckIcons[i]),
                new Label(Text("txt_luck", Fusion.Points(luck)), 22, Ink.Green, 98, 30, Align.Left).Pin(0, 0.5f).At(80, 16),
                new Label("", 22, Ink.Ice, 104, 30, Align.Left).Pin(0, 0.5f).At(80, -16).Out(out luckCounts[i]),
            }.Out(out imgBonusLucky[i]));
        }
        frame.Add(lucks.At(0, LuckY));
        var stock = new Grid(new(88), 10, 5);
        for (var kind = 1; kind <= Fusion.LastStone; kind++)
        {
            // The handlers share the loop variable, which is 11 once the loop is over, so each
            // needs its own copy.
            var stone = kind;
            stock.Add(Stone(88, stone <= Fusion.Kinds ? () => SetUI(stone) : null).Out(out imgCurrentStone[kind - 1]));
        }
        frame.Add(new Well(Inner, 214) { stock }.At(0, StockY));
        frame.Add(new PriceButton(Text("btn_fuse"), ClickFusion, 420, 114, "gold").At(0, -426).Out(out btnFusion));
        return frame;
    }

    void SetUI(int stone)
    {
        if (ItemManager.isUsingFusion)
            return;
        typeFusion = Math.Clamp(stone, 1, Fusion.Kinds);
        // The ship's item belongs to one kind, so it is dropped on every change, and Refresh puts
        // it back where it is free. Tickets and pieces stay chosen, except at kind 9, which takes
        // no luck.
        chosen.RemoveAll(luck => luck == Fusion.Luck.Ship || !Fusion.TakesLuck(typeFusion));
        Refresh();
    }

    /// <summary>Money or luck may have come from the shop.</summary>
    void IFollowsPlayer.Refresh()
    {
        // During Present the stock has already changed, and a redraw would give the outcome away.
        if (!ItemManager.isUsingFusion)
            Refresh();
    }

    void Refresh()
    {
        var (kind, owned) = (typeFusion, ItemManager.GetEvolveStone(typeFusion));
        var isFree = Fusion.TakesLuck(kind) && Fusion.CheckShipVip(kind);
        // Has to come before the weights are worked out, or the free luck would be missing from
        // the rates.
        if (isFree && !chosen.Contains(Fusion.Luck.Ship))
            chosen.Add(Fusion.Luck.Ship);
        btnBack.Host.SetActive(kind > 1);
        btnNext.Host.SetActive(kind < Fusion.Kinds);
        for (var i = 0; i < Fusion.Needed; i++)
            ShowStone(imgItemCanFusion[i], kind, i < owned);
        // Kind 1 with only the ship's item has 6 points of luck: 2 go to the middle weight and 4
        // to the last, so 50, 35, 15 become 50, 37, 19. Of 106 in all, that shows as 47%, 34% and
        // 19%.
        var rates = Fusion.Chances(Fusion.Weights(kind, chosen));
        for (var i = 0; i < imgItemFusion.Length; i++)
        {
            // Kind 8 has two rates and kind 9 one. Columns beyond them are skipped, so no kind
            // above 10 is looked up.
            chances[i].Host.SetActive(i < rates.Length);
            if (i >= rates.Length)
                continue;
            ShowStone(imgItemFusion[i], kind + 1 + i, true);
            txtRate[i].Text = $"{rates[i]}%";
        }
        lucks.Host.SetActive(Fusion.TakesLuck(kind));
        for (var i = 0; i < imgBonusLucky.Length; i++)
        {
            var luck = (Fusion.Luck)i;
            var isChosen = chosen.Contains(luck);
            imgBonusLucky[i].Chosen = isChosen;
            // The chosen one is already subtracted, though Fuse has yet to take it: 3 owned show
            // as x2.
            luckCounts[i].Text = luck == Fusion.Luck.Ship && isFree
                ? Text("btn_free")
                : "x" + (Fusion.Owned(kind, luck) - (isChosen ? 1 : 0)).ToString(CultureInfo.InvariantCulture);
        }
        luckIcons[0].Picture = IconConfig.GetShipSkinSprite(kind, 0);
        for (var stone = 1; stone <= Fusion.LastStone; stone++)
        {
            var count = ItemManager.GetEvolveStone(stone);
            ShowStone(imgCurrentStone[stone - 1], stone, count > 0);
            imgCurrentStone[stone - 1].amount.Text = count > 0 ? Grouped(count) : "";
            imgCurrentStone[stone - 1].Chosen = stone == kind;
        }
        btnFusion.Set("gold", Fusion.Cost(kind), GoldInapp.CheckGold(Fusion.Cost(kind)));
        btnFusion.IsClosed = !Fusion.HasStones(kind);
    }

    /// <summary>Stones differ only in colour, so each also says which ship it is for.</summary>
    static ItemCell Stone(float size, Action clicked = null) =>
        new ItemCell("stone", "", size: size, clicked: clicked) { Interactable = clicked != null }.WithTip("");

    static void ShowStone(ItemCell cell, int kind, bool isThere)
    {
        // Relies on the ten stone rewards following one another in the enum, in the order of their
        // kinds.
        var stone = TypeRewardAll.EVOLVE_STONE_1 + (kind - 1);
        cell.icon.Picture = RewardLook.Of(stone).Icon;
        cell.Get<Tip>().text = RewardText.Write(RewardText.Of(stone).Name);
        cell.icon.Tint = Color.White.Fade(isThere ? 1 : 0.3f);
    }

    /// <summary>The three fly into one another, and the new one comes out of the light.</summary>
    IEnumerator<Wait> Present(int result)
    {
        const float Gather = 0.7f, Flash = 0.35f;
        ItemManager.isUsingFusion = true;
        btnFusion.Interactable = false;
        SoundManager.instance.PlaySoundUI("Charge");
        fxLightFusion.FadeTo(0.9f, Gather).Unscaled();
        foreach (var stone in imgItemCanFusion)
        {
            // Under the light, a local position of zero is its centre, where the three meet.
            stone.icon.Transform.SetParent(fxLightFusion.Transform);
            stone.icon.Transform.LocalMoveTo(default, Gather).With(Ease.InBack).Unscaled();
            stone.icon.Transform.SpinTo(300, Gather).Unscaled();
        }
        // Wait and tweens both run on unscaled time, so they stay in step when the game is slowed
        // or paused.
        yield return Wait.Real(Gather);
        foreach (var stone in imgItemCanFusion)
        {
            // The icons go back to their cells because Refresh uses them again. A tween still
            // running would pull them away from the place restored here.
            Tweens.Stop(stone.icon.Transform);
            stone.icon.Transform.SetParent(stone.Transform);
            (stone.icon.Transform.LocalRotation, stone.icon.Rect.AnchoredPosition) = (0, new(0, Cell * 0.05f));
        }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        fxLightFusion.Transform.PunchScale(0.5f, Flash, 4).Unscaled();
        fxLightFusion.FadeTo(0, Flash).Unscaled();
        // Waits for half the flash only, so the reward opens 0.875 seconds after the start, while
        // the light is still fading.
        yield return Wait.Real(Flash / 2);
        ItemManager.isUsingFusion = false;
        btnFusion.Interactable = true;
        // The luck is spent. Refresh chooses the ship's item again if it is free.
        chosen.Clear();
        Refresh();
        UIRewardAll.ShowItem(TypeRewardAll.EVOLVE_STONE_1 + (result - 1), 1);
    }
}
