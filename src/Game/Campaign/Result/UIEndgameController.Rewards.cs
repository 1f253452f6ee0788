/*
 * Settles what a battle gives besides gold and brings it on view in two steps. The Settle methods
 * and ShowCaught book or look up each reward and pass its cell to Present, which writes the amount
 * and adds the cell to the list gifts. ShowGifts later opens the rows of those cells, lets them
 * grow and empties the list. Celebrate calls it after a delay and Finish calls it on a tap, so
 * whichever comes second finds nothing left; what is owned does not depend on either.
 */
using System.Globalization;

namespace Torvane;

/// <summary>What a result gives besides its gold.</summary>
public partial class UIEndgameController
{
    /// <summary>The attribution service hears of these levels, once each.</summary>
    static readonly Dictionary<int, string> milestones = new()
    {
        [3] = "Level_Win3", [5] = "Pass_Level_5", [10] = "Pass_Level_10", [20] = "Pass_Level_20", [30] = "Pass_Level_30", [40] = "Pass_Level_40",
        [50] = "Pass_Level_50", [60] = "Pass_Level_60",
    };

    /// <summary>Who has won level 3 has the gold for his first upgrades.</summary>
    const int FirstUpgradeLevel = 4;

    public Label txtItem, txtOpened, txtCaught, txtOfEvents, txtGoldenLife;
    /// <summary>
    /// Filled by UIEndgameTemplate. After a loss rewardStage, rewardShip, rewardItem, goldenLife
    /// and opened are null, so they may be presented only for a win.
    /// </summary>
    public ItemCell rewardStage, rewardShip, rewardEvent, rewardBossMedal, rewardEventStone, rewardItem, goldenLife, opened;

    /// <summary>Crystals of its bosses, and stones.</summary>
    public ItemCell[] caught = [];

    /// <summary>Given, and still to be shown.</summary>
    readonly List<ItemCell> gifts = [];

    /// <summary>
    /// The whole division turns a boss level into the number of its boss: three times BossEvery
    /// gives 3. SettleWin gives the treasure by the same number.
    /// </summary>
    public void ClickItem() => UIItemInfo.Show(BossTreasure.Of(GameManager.levelScene / LevelManager.BossEvery));

    void SettleWin()
    {
        const int FirstLevelWithLife = 5, FirstShipLevel = 2;
        var (battle, level) = (GameManager.Instance, GameManager.levelScene);
        // Zero unless this is a boss level and the boss hunt is running, and then neither booked
        // nor shown.
        var medals = level % LevelManager.BossEvery == 0 && ItemManager.CheckMiniEvent(MiniEvent.BOSS_HUNTER)
            ? ItemManager.GetMedalByBoss(level / LevelManager.BossEvery, GameManager.difficultLevelCampaign) : 0;
        if (medals > 0)
        {
            ItemManager.SetBossMedal(medals);
            Present(rewardBossMedal, medals);
        }
        ItemManager.countLoseCampaign = 0;
        if (battle.firstWinLevelBoss && ItemManager.PlayerLevel >= FirstLevelWithLife)
        {
            ItemManager.SetGoldenLife(1, TransactionSource.BossReward, battle.BindingToken);
            txtGoldenLife.Text = Text(level == LevelManager.BossEvery ? "txt_golden_life_won" : "txt_golden_life"); // explained once
            Present(goldenLife, 1);
            // Give may return null, and then the treasure's row stays closed.
            if (BossTreasure.Give(level / LevelManager.BossEvery, BossTreasure.OfCampaign, battle.BindingToken) is { } item)
                Present(item);
            CrossAdsManager.HideFloatAds();
            btnShare.Host.SetActive(Share.IsAvailable);
        }
        if (!IsTutorial)
        {
            AchivermentManager.timesVictoryCampaign++;
            AchivermentManager.Instance.UpdateData();
        }
        GrantEventCoins(EventCoinSource.Campaign);
        // The key is written before the row is queued, so winning level 2 again does not show the
        // ship again. The amount of 0 leaves the cell without a number.
        if (level == FirstShipLevel && WKEncryptedData.GetInt("TrackLevelWin2") == 0)
        {
            WKEncryptedData.SetInt("TrackLevelWin2", 1);
            Present(rewardShip, 0);
        }
        if (ItemManager.isPassCampaign)
            TellWhatOpened();
        // The key is made from the level, so an entry for level 2 would share "TrackLevelWin2"
        // with the ship above.
        if (milestones.TryGetValue(level, out var milestone))
            Stored.Once("TrackLevelWin" + level, () => AnalysticManager.LogAttribution(milestone, "af_quantity", 1));
        AnalysticManager.UseSpaceshipWinCampaign(level, ShipFlown);
    }

    /// <summary>The reward of a stage that was won and the medals of its bosses are the player's already.</summary>
    void SettleStage()
    {
        if (isWin)
        {
            if (UpdateProfileBehaviour.ENABLED)
                UpdateProfileBehaviour.OnPlayEndless(StageFlown, GameManager.Instance.BindingToken);
            // Stages count from 1 and rewards from 0: stage 1 asks for reward 0. In the tile
            // below, the next stage is capped at the number of stages, so after the last one it
            // names that one again.
            var reward = EndlessLevelGenerator.GetRewardInfo(StageFlown - 1);
            var look = RewardLook.Of(reward.Kind);
            (rewardStage.icon.Picture, rewardStage.Tier) = (look.Icon, look.Tier);
            Present(rewardStage, reward.quality);
            nextStage.Add(new Row(18, 470, 0, Align.Left)
            {
                new Label(Text("txt_stage_x", Math.Min(StageFlown + 1, EndlessStage.All.Length)), 26, Ink.Ice), EndlessMode.Goal(),
            }.Pin(0, 0.5f).At(24, 0));
            nextStage.Host.SetActive(true);
            // The tile for the next stage clicks this button even while it is hidden, so it must
            // not be removed.
            UIGameplay.instance.btnReplayWin.Host.SetActive(StageFlown == EndlessStage.All.Length); // a stage that was won is over
        }
        if (GameManager.Instance.bossMedal > 0)
            Present(rewardBossMedal, GameManager.Instance.bossMedal);
        GrantEventCoins(EventCoinSource.Endless);
    }

    void SettleLoss()
    {
        const int FirstWaveWithCoins = 5;
        // Reads whether the upgrade button is active, so HideForBeginners has to run first, or a
        // beginner's tips are chosen as if he could upgrade.
        help.Fill(canUpgrade: btnUpgrade.ActiveSelf);
        AnalysticManager.UseSpaceshipLoseCampaign(GameManager.levelScene, ShipFlown);
        PavoRequestBehaviour.RequestTutorial();
        // Reported only as long as the level has no pass on record.
        if (DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + GameManager.levelScene) == 0)
            AnalysticManager.CampaignLose(GameManager.levelScene, WaveReached);
        if (WaveReached >= FirstWaveWithCoins)
            GrantEventCoins(EventCoinSource.Campaign);
    }

    void ShowCaught()
    {
        // Zip stops at the shorter list, so cells without a thing stay hidden.
        foreach (var (thing, cell) in GameManager.Instance.Caught.Zip(caught))
        {
            var look = RewardLook.Of(thing.Kind);
            (cell.icon.Picture, cell.Tier) = (look.Icon, look.Tier);
            Present(cell, thing.Amount);
        }
        if (GameManager.Instance.eventStones is > 0 and var stones)
            Present(rewardEventStone, stones);
        // Each ship is named once: stones of ships 3, 3 and 5 give two names. Without stones the
        // line speaks of crystals.
        int[] ships = [.. GameManager.Instance.stonesTaken.Distinct()];
        txtCaught.Text = ships.Length == 0 ? Text("txt_crystal") : Text(() => Text("txt_stone_of", Listed(ships.Select(static ship => ShipName(ship)))));
    }

    static int ShipFlown => PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1;

    /// <summary>Their one way is on. A win has raised their level, a loss has not.</summary>
    void HideForBeginners()
    {
        // Winning level 2 for the first time makes the player level 3, still below 4, and hides
        // the buttons; losing at level 3 shows them, as the bound is then 3.
        var isBeginner = ItemManager.PlayerLevel < (isWin ? FirstUpgradeLevel : 3);
        btnHome.SetActive(!isBeginner);
        btnUpgrade.SetActive(!isBeginner);
    }

    void GrantEventCoins(EventCoinSource mode)
    {
        if (EarnEventCoins(mode) is > 0 and var coins)
            Present(rewardEvent, coins);
    }

    /// <summary>Coins of the big event, up to a limit for each day; 0 where there are none.</summary>
    internal static int EarnEventCoins(EventCoinSource mode)
    {
        const int Most = 20;
        // A day's count of 299 still earns in the campaign, 300 does not.
        var (share, mostToday) = mode == EventCoinSource.Campaign ? (5, 299) : (1, 99);
        // The day's count for Pvp is stored as "PvP". The enum's own name would start a second
        // count.
        var today = mode == EventCoinSource.Pvp ? "PvP" : mode.ToString();
        var percent = GameManager.Instance.eventCoinPercent;
        // With 100 percent the campaign draws 50 to 150 and a fifth of it is 10 to 30. The cast
        // drops the fraction, so a small percentage can end at 0 and give nothing.
        var coins = (int)(Rand.Range(0.5f * percent, 1.5f * percent) / share);
        if (!ItemManager.isCurrentEvent || coins < 1 || ItemManager.GetEcoinModeToday(today) > mostToday || ItemManager.PlayerLevel < SyncDataUtil.LEVEL_EVENT)
            return 0;
        // Capped before doubling, so a sub-event can bring 40.
        coins = Math.Min(coins, Most);
        if (ItemManager.GetSubEvent() == 1)
            coins *= 2;
        ItemManager.SetEcoinModeToday(today, coins);
        ItemManager.SetEventCoin(coins, mode, mode == EventCoinSource.Endless ? TransactionSource.Endless : TransactionSource.Event,
            GameManager.Instance.BindingToken);
        return coins;
    }

    /// <summary>
    /// An amount of 0 leaves the text alone, for gifts that are not counted. 999 reads "x999",
    /// while 1000 is grouped and has no x. The cell becomes active now but is seen only when
    /// ShowGifts opens its row.
    /// </summary>
    void Present(ItemCell gift, int amount)
    {
        if (amount > 0)
            gift.amount.Text = amount > 999 ? Grouped(amount) : "x" + amount.ToString(CultureInfo.InvariantCulture);
        gift.Host.SetActive(true);
        gifts.Add(gift);
    }

    /// <summary>So that nothing new at home comes as a surprise. What the player has found himself needs no word.</summary>
    void TellWhatOpened()
    {
        var entries = Array.FindAll(Entry.OpenedBy(ItemManager.PlayerLevel), static entry => entry.IsNew || !entry.IsKnown);
        // At this level the word about upgrades takes the place of any entries, in picture and
        // text.
        var isUpgradeNew = ItemManager.PlayerLevel == FirstUpgradeLevel;
        if (entries.Length == 0 && !isUpgradeNew)
            return;
        opened.icon.Picture = Atlas.Load("ui/icons/" + (isUpgradeNew ? "up" : entries[0].Icon));
        txtOpened.Text = isUpgradeNew ? Text("msg_help_upgrade", Grouped(DecodeData.Get(GAMESTATE.GOLD)))
            : Text(() => Text(entries[0].IsNew ? "txt_now_open" : "msg_lets_try_play",
                Listed(entries.Select(static entry => Capitals((entry.Place == null ? "" : Text(entry.Place) + "\u00A0·\u00A0") + Text(entry.Name))))));
        Present(opened, 0);
    }

    /// <summary>
    /// Does not go through the other Present, as the number is the item's own text for its pieces.
    /// </summary>
    void Present(ExpertItemInfo item)
    {
        item.ShowIn(rewardItem);
        rewardItem.amount.Text = item.Pieces;
        // A rarity below 0 is described as the lowest one.
        txtItem.Text = Text(() => Text(item.itemNameLoc) + "\n" + item.GetDescription((ExpertItemRarity)Math.Max(0, Inventory.GetTypeItemOwned(item.itemId))));
        gifts.Add(rewardItem);
    }

    /// <summary>They have their moment after the stars and the gold.</summary>
    void ShowGifts()
    {
        // Names only the cells that Present has made active, so it has to be put together here,
        // after all rewards are settled.
        txtOfEvents.Text = Text(() => Listed(new[] { (rewardBossMedal, "txt_boss_medal"), (rewardEventStone, "title_event_infinity_stone"), (rewardEvent, "msg_event_coin") }
            .Where(static gift => gift.Item1.Host.ActiveSelf).Select(static gift => Text(gift.Item2))));
        // Gifts that share a line have the same parent, so each row is opened and rebuilt once.
        foreach (var line in gifts.Select(static gift => gift.Transform.Parent.Host).Distinct())
        {
            line.SetActive(true);
            line.Get<Row>().Rebuild(); // while all of its gifts have their full size
        }
        foreach (var gift in gifts)
        {
            gift.Transform.LocalScale = new(0.2f);
            gift.Transform.ScaleTo(1, 0.4f).With(Ease.OutBackBy(2.4f)).Unscaled();
        }
        if (gifts.Count > 0)
            SoundManager.instance.PlaySoundUI("Reward", false, true);
        // Keeps the timer and a tap from running the entrance twice.
        gifts.Clear();
    }
}
