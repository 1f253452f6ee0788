/*
 * Builds the summons page and carries a roll from its button to the result. Make reads pieces,
 * rolls left and prices once while it builds, so the texts and bars stay as they were until the
 * page is built again; trading pieces and closing the result both call Manager.Refresh for that. A
 * price button leads to ClickRoll, which checks the coins, covers the page with the waiting popup,
 * asks GachaManager for the prizes and hands the list to UIGachaResult. UIGachaHelper is a popup
 * of its own that sorts the reward ids into rarities and adds up their rates.
 */
namespace Torvane.Gacha.UI;

/// <summary>The page of the summons: the look that they may bring, how far the player is with each great prize, and when one is sure.</summary>
static class UIGacha
{
    /// <summary>The great prizes, and smaller ones that come in pieces, too.</summary>
    static readonly int[] banner = [16, 18, 19, 17], small = [12, 13, 14];

    /// <summary>A dot while coins for one are there.</summary>
    public static int Waiting() => ItemManager.GetEventCoin() >= GachaManager.CostOf(1) ? -1 : 0;

    /// <summary>
    /// Held at 1 or more, so a pilot at level 0 is still described as level 1.
    /// </summary>
    static int Level => Math.Max(1, PilotManager.GetPilotLevel(EventController.PilotSaling(1, 1)));

    public static Element Make()
    {
        // Runs whenever the page is made. The first time in a version it only leaves a mark, and
        // otherwise it waits 0.3 seconds and checks again that the summons are open, so building
        // can go on at once.
        UIEventTrader.Invite();
        var row = new Row(12);
        foreach (var id in banner)
            row.Add(Prize(id, 132));
        var below = new Column(6);
        foreach (var id in small)
            below.Add(new Row(6) { new Icon("gift", 38) { Picture = RewardLook.Of(GachaManager.GetRewardType(id)).Icon }, Pieces(id, 74) });
        row.Add(below);
        var ship = RewardName.Of(GachaManager.GetRewardType(GachaManager.Immortal));
        return new Sheet("Summons")
        {
            new Rays(760, Ink.Purple).At(0, 230),
            new HoloPad(380).At(0, 96),
            new ShipPicture(ship.Owner, ship.Item, 300).At(0, 262),
            new Label(ShipName(ship.Owner, ship.Item), 36, width: 520, height: 50) { Outline = 3, Capitals = true }.At(0, 446),
            Pieces(GachaManager.Immortal, 220).At(0, 56),
            new SmallButton(Text("btn_try_now"), UITideTrials.Show, 176).At(252, 110),
            new IconButton("help", UIGachaHelper.Show, 72).At(-306, 440),
            new IconButton("piece", TradePieces, 72) { icon = { Picture = ChronoShards.Icon } }.At(-306, 356).Hidden(!UIChronoTrader.IsThere),
            Chrono().At(-306, 272).Hidden(ItemManager.PlayerLevel < UIChronoShop.FromLevel),
            new IconButton("shop", UIEventTrader.Show, 72).At(306, 440).Hidden(!UIEventTrader.IsThere),
            row.At(0, -70),
            Sure(RARITY.LEGENDARY, Ink.Gold, GachaManager.CONFIG.LEGENDARY_ROLLS, "txt_until_legendary").At(0, -222),
            Sure(RARITY.IMMORTAL, Ink.Danger, GachaManager.CONFIG.IMMORTAL_ROLLS, "txt_until_immortal").At(0, -304),
            Bench.Buttons(Price(10, 384, "gold").OnEnter(), Price(1, 278, null)).At(0, -430),
        };
    }

    /// <summary>Pieces that nobody will complete become shards.</summary>
    static void TradePieces()
    {
        UIChronoTrader.Show();
        // The piece counts on this page were written when it was built, so closing the trader has
        // to refresh them.
        UIChronoTrader.Instance.actionOnClose = Manager.Refresh;
    }

    static ProgressBar Pieces(int id, float width)
    {
        // An owned prize counts as having all its pieces, whatever is stored. With 50 required, an
        // owned one shows "50 / 50" and a full bar, and one with 20 pieces shows "20 / 50" at 0.4.
        // The requirement must not be zero, since the bar divides by it.
        var (held, needed) = (GachaManager.IsOwned(id) ? GachaManager.GetRequired(id) : GachaManager.GetRewardPieceCount(id), GachaManager.GetRequired(id));
        return new(width, (float)held / needed, Ink.Gold, 26, $"{held} / {needed}");
    }

    /// <summary>The way to the chrono shop: what it has next, and how far the shards are with it.</summary>
    static IconButton Chrono()
    {
        var gear = ChronoShopConfig.instance.features[0];
        // Null when the gear has nothing further to offer. The button then borrows the picture of
        // the last listed item and shows the unlock title instead of shards and price, so that
        // list must not be empty.
        var next = UIChronoShop.Next(gear);
        var button = new IconButton("clock", UIChronoShop.Show, 72)
        {
            icon = { Picture = RewardLook.Of((next ?? gear.listFeaturedItems[^1]).typeReward).Icon },
        };
        button.Add(new Label(next == null ? Text(LocalizationKey.title_unlock) : $"{ItemManager.GetChronoShard()}/{next.price}", 20, Ink.Ice, 104, 28) { Outline = 2 }.At(0, -52));
        return button;
    }

    static ItemCell Prize(int id, float size)
    {
        var look = RewardLook.Of(GachaManager.GetRewardType(id));
        // Chosen marks the prize as owned here; a press only opens its description.
        var cell = new ItemCell("gift", "", Tier.Legend, size, () => ShowInfo(id)) { Chosen = GachaManager.IsOwned(id) };
        cell.icon.Picture = look.Icon;
        cell.Add(Pieces(id, size - 24).Pin(0.5f, 0).At(0, 10));
        return cell;
    }

    static void ShowInfo(int id)
    {
        // The pilot has a popup of its own that needs a level; other prizes are described by their
        // reward type.
        if (id == GachaManager.Pilot)
            UIPilotInfo.Show(EventController.PilotSaling(1, 1), true, Level);
        else
            UIItemInfo.Show(GachaManager.GetRewardType(id));
    }

    /// <summary>How near it is that the next great prize is sure. Who has them all would only get shards.</summary>
    static Sheet Sure(RARITY rarity, Color tint, int all, string text)
    {
        // The bar fills as the count runs down: with 20 of 80 rolls left it stands at 1 - 20/80 =
        // 0.75. For the legendary rarity the line hides only when the whole banner is owned, for
        // the other one as soon as the immortal prize is.
        var left = GachaManager.GetRemainingRolls(rarity);
        return new Sheet("Sure")
        {
            new Label(Text(text, left), 23, width: 640, height: 32) { Outline = 2 }.At(0, 20),
            new ProgressBar(560, 1 - (float)left / all, tint, 22).At(0, -12),
        }.Sized(680, 76).Hidden((rarity == RARITY.LEGENDARY ? banner : [GachaManager.Immortal]).All(GachaManager.IsOwned));
    }

    static PriceButton Price(int rolls, float width, string palette)
    {
        var button = new PriceButton(Text(() => $"{Text("btn_summon")} {rolls}"), () => ClickRoll(rolls), width, 118, palette);
        // Whether the coins suffice is worked out once here for the look of the button; ClickRoll
        // reads them again at the press.
        button.Set(RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon, GachaManager.CostOf(rolls), ItemManager.GetEventCoin() >= GachaManager.CostOf(rolls));
        return button;
    }

    static void ClickRoll(int rolls)
    {
        // Without enough coins nothing is requested; the player gets the message and then the
        // popup for coins.
        if (ItemManager.GetEventCoin() < GachaManager.CostOf(rolls))
        {
            ToastManager.Show(Text("msg_no_event_coin"));
            UIEventCoins.Show();
            return;
        }
        // Raised before the request, so both ways out of the callback must hide it again.
        UIWating.Show();
        GachaManager.RequestReward(rolls, static won =>
        {
            // An empty list stands for a failed request. Otherwise the result opens from the
            // callback of Hide, after the waiting popup.
            if (won.Count == 0)
                UIWating.Hide(Text("txt_msg_server_error"));
            else
                UIWating.Hide(() => UIGachaResult.Show(won));
        });
    }
}

/// <summary>How likely each prize is.</summary>
sealed class UIGachaHelper : SingletonPopup<UIGachaHelper>
{
    /// <summary>The last prize of each rarity.</summary>
    static readonly int[] RARITY_COUNT = [3, 8, 11, 15, 19, 20];

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var rows = new Column(10);
        // The id is not set back between groups, so each goes on where the last one ended: 0 to 3,
        // 4 to 8, 9 to 11, 12 to 15, 16 to 19, and 20 alone. The bounds are inclusive and must
        // rise.
        for (int group = 0, id = 0; group < RARITY_COUNT.Length; group++)
        {
            var (cells, rate) = (new Row(6), 0f);
            for (; id <= RARITY_COUNT[group]; id++)
            {
                var look = RewardLook.Of(GachaManager.GetRewardType(id));
                var cell = new ItemCell("gift", "", look.Tier, 86);
                cell.icon.Picture = look.Icon;
                cells.Add(cell);
                // Rates are percentages already, since the sum is printed with a % and no factor:
                // 1.5 and 2 would give "3.5%". There must be a rate for each id up to the last
                // bound.
                rate += GachaManager.CONFIG.REWARD_RATES[id];
            }
            rows.Add(new Well(620, 112)
            {
                cells.Pin(0, 0.5f).At(12, 0), new Label($"{Decimal(rate, "0.##")}%", 30, Ink.Gold, 130, 42, Align.Right).Pin(1, 0.5f).At(-18, 0),
            });
        }
        return new PopupFrame(Text("tab_summon"), 680, 880, Hide) { rows.At(0, -24) };
    }
}
