/*
 * Kills the game at a random frame during a payment, starts it again and checks that price and
 * goods have both changed or both stayed. Kill goes through the deeds in turn: it prepares what
 * the deed needs, notes both counts, does the deed, runs some frames, restarts twice and compares
 * the counts with the steps allowed. Start brings the game back to a quiet home screen after each
 * restart, with the local world as server and rooms with bots. The random numbers have a fixed
 * seed, so the kills fall in the same order on each run.
 */
using Torvane.Gacha;
using static Torvane.TypeZarozedShip;

namespace Torvane.Tests;

/// <summary>Whoever pays gets what he has paid for, and nobody gets it twice or for nothing, whenever the program dies.</summary>
public sealed class KilledAnywhereTests : IDisposable
{
    /// <summary>
    /// The duel's stake, also used in the steps allowed for it, so both change together.
    /// </summary>
    const int Bet = 1000;

    static readonly DateTime day = new(2027, 4, 28, 10, 0, 0, DateTimeKind.Utc); // of a tide, and in a week of the lottery

    readonly TestGame game = new();
    readonly Random mind = new(5);
    int letters;

    public void Dispose() => game.Dispose();

    /// <param name="Counts">What goes, and what comes for it.</param>
    /// <param name="Steps">By how much both may have changed, but for nothing at all.</param>
    /// <param name="Longest">In frames, until the program is killed.</param>
    sealed record Deed(string Name, Action Do, Func<(int Paid, int Got)> Counts, (int, int)[] Steps, int Longest = 20)
    {
        /// <summary>It waits until it is done, and is never done twice.</summary>
        public bool IsOnce { get; init; }

        /// <summary>In seconds: what the world had not heard yet is told again after the next start.</summary>
        public int Patience { get; init; }
    }

    /// <summary>
    /// Built anew at each access, so the price of a talent is the one that holds before the deed. A
    /// pack joins two goods in one number: 10 crystals and 20,000 gold are 100,000 + 200. A duel
    /// takes 10 energy and either loses the stake or wins 900. A battle has no steps, so any change
    /// after its kill is a failure.
    /// </summary>
    Deed[] Deeds =>
    [
        new("a letter", ReadLetters, static () => (0, DecodeData.Get(GAMESTATE.CRYSTAl)), [(0, 7)], 60) { IsOnce = true },
        new("a summon", Summon, static () => (ItemManager.GetEventCoin(), DecodeData.Get(GAMESTATE.CRYSTAl)), [(-GachaManager.CostOf(1), 3)]),
        new("a golden chest", static () => GoldenCraft.OpenChests(), static () => (ZarozedManager.GetZarozedChest(GOLDEN), GoldenParts), [(-1, 1)], 1000) { Patience = 15 },
        new("a draw", DrawLot, static () => (Lottery.ticket, Lottery.listMapItem.Count(static cell => cell.claimed)), [(-1, 1)]),
        new("a chest", static () => Chests.Open(TypeChest.EpicChest), static () => (ItemManager.GetEpicChest(), ItemManager.GetEXPChest((int)TypeChest.EpicChest)), [(-1, 1)]),
        new("a gear chest", static () => Chests.OpenGear(static _ => { }),
            static () => (ItemManager.GetMilitaryChest(), ItemManager.GetEXPChest((int)TypeChest.MilitaryChest)), [(-1, 1), (-10, 10)]),
        new("a talent", static () => Talents.Learn(), static () => (DecodeData.Get(GAMESTATE.GOLD), Enum.GetValues<TalentID>().Sum(ItemManager.GetTalentLevel)),
            [(-Talents.Price, 1)]),
        new("a pack", Buy, static () => (InAppManager.Credit, 10_000 * DecodeData.Get(GAMESTATE.CRYSTAl) + DecodeData.Get(GAMESTATE.GOLD) / 100),
            [(-399, 100_200)], 60),
        new("a battle", static () => Missions.Begin(2, isDrone: false, 0), static () => (ItemManager.GetPVPEnergy(), ItemManager.GetPassLevelSpecial(2)), [], 1200),
        new("a duel", Duel, static () => (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPVPEnergy()), [(-Bet, -10), (900, -10)], 3000),
    ];

    static BrisaEvent.Model.LuckLotteryDBModel Lottery => LuckLotteryManager.Instance.dbModel;

    static int GoldenParts => Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).Sum(static ship => ZarozedManager.Parts(ship, GOLDEN).Sum());

    /// <summary>
    /// Ten deeds in turn, so 20 kills reach each of them twice, and 300 thirty times.
    /// </summary>
    [Fact]
    public void What_is_paid_and_what_comes_for_it_outlive_a_kill_together() => Kill(20);

    [Fact, Trait("Category", "Long")]
    public void It_is_so_three_hundred_times() => Kill(300);

    void Kill(int times)
    {
        Credit.Have(50_000);
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        DecodeData.Set(GAMESTATE.GOLD, 20_000_000);
        DecodeData.Set(GAMESTATE.EXPERT_EXP_SHIP + 1, 1_000_000); // lets him learn talents
        DecodeData.Set(GAMESTATE.Energy_Time, 900);
        // The coins and chests below are given after the start, and then the game is restarted
        // without a kill, so that they are in the save before the first deed.
        Start();
        ItemManager.SetEventCoin(500_000, default, default, "");
        ItemManager.AddEpicChest(500, CollectChest.Buy, "", TransactionSource.Chest);
        ZarozedManager.SetZarozedChest(GOLDEN, 500, TransactionSource.Chest, "");
        ItemManager.AddMilitaryChest(500, CollectChest.Buy, "", TransactionSource.Chest);
        ReadLetters(); // of others
        game.Run(2);
        game.Restart();
        Start();
        var (done, seen) = (new Dictionary<string, int>(), new Dictionary<string, int>());
        for (var kill = 0; kill < times; kill++)
        {
            var deed = Deeds[kill % Deeds.Length];
            // Has to come before the counts are taken, since it changes tickets and cells, which
            // are among what is counted.
            Prepare(hasLetter: deed.IsOnce);
            var before = deed.Counts();
            deed.Do();
            // Half of the kills fall within the first frames, 0 to 3, where paying and giving are
            // likely to happen; the rest are spread over the whole length of the deed.
            game.Step(mind.Next(mind.Next(2) == 0 ? 4 : deed.Longest));
            game.Restart(isKilled: true);
            Start();
            // A second restart, killed or not, shows that what was made good after the first one
            // is kept and is not given again.
            game.Restart(isKilled: mind.Next(2) == 0);
            Start();
            game.Run(deed.Patience);
            // Settled before a deed may be repeated below, so the tally tells what the kill itself
            // let through.
            var isDone = Change() != (0, 0);
            seen[deed.Name] = seen.GetValueOrDefault(deed.Name) + 1;
            done[deed.Name] = done.GetValueOrDefault(deed.Name) + (isDone ? 1 : 0);
            // Tried again after the kill. If the letter was already paid out, this must add
            // nothing; if not, it must bring the 7 crystals now. Either way the sum is one letter.
            if (deed.IsOnce)
            {
                deed.Do();
                game.Run(2);
            }
            // Other deeds may have come to nothing, but if either count has moved, both must have
            // moved by an allowed step.
            if (isDone || deed.IsOnce)
                Assert.True(deed.Steps.Contains(Change()), $"Kill {kill}, {deed.Name}: {before} has become {deed.Counts()}.");

            (int, int) Change() => deed.Counts() is var (paid, got) ? (paid - before.Paid, got - before.Got) : default;
        }
        // Shows how many kills came after the deed had taken hold. A deed with none or with all of
        // them would test one side only.
        Console.WriteLine(string.Join(", ", seen.Select(deed => $"{deed.Key}: {done[deed.Key]} of {deed.Value}")));
    }

    /// <summary>Home, with all that comes up by itself put away.</summary>
    void Start()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, static () => day.AddSeconds(Time.Real), static () => Time.Real);
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        // Loading is followed by a wait of up to 30 seconds for home, and a start that never gets
        // there fails the test.
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        // Ends after half-second rounds in which nothing comes up. A popup or reward sets the
        // count to 0 and the loop makes it 1, so three more quiet rounds are needed.
        for (var quiet = 0; quiet < 4; quiet++)
        {
            game.Run(0.5);
            if (UIRewardAll.GoOn() || !ZELPlugins.PopupManager.IsScreenFree)
                quiet = 0;
            ZELPlugins.PopupManager.Instance.SequenceHidePopup();
        }
    }

    /// <summary>What the deeds need, long before the kill.</summary>
    void Prepare(bool hasLetter)
    {
        // The number makes each letter a new one, and its 7 crystals are the step allowed for that
        // deed.
        if (hasLetter)
            LocalWorld.SendPrize($"race {letters++}", "btn_ranking", 4, [new(TypeRewardAll.CRYSTAL, 7)]);
        // The world keeps the letter beyond the restarts, as a server would.
        LocalWorld.Save();
        if (ZarozedManager.GetZarozedKey() == 0)
            ZarozedManager.SetZarozedKey(1, TransactionSource.Chest, "");
        Lottery.ticket = 10;
        // All cells are free again, so the count of claimed ones starts at 0 and a draw makes it
        // 1.
        Lottery.listMapItem.ForEach(static cell => (cell.itemIndex, cell.claimed) = (2, false));
        LuckLotteryManager.Instance.Save();
        game.Step(2);
        game.CatchUp();
    }

    void ReadLetters()
    {
        PopupBoxInbox.Show();
        var box = PopupBoxInbox.Instance;
        box.tabs.Selected = (int)PopupBoxInbox.Tab.System;
        game.Settle();
        // The list comes from the server, so the button means something only when the waiting sign
        // is gone. Without letters it is not active and nothing is clicked.
        game.RunUntil(() => !box.waiting.Host.ActiveSelf);
        if (box.btnClaimAll.Host.Active)
            box.btnClaimAll.Click();
    }

    /// <summary>Of three crystals, and nothing else.</summary>
    static void Summon()
    {
        // Prize 2 gets the whole rate and the others none, so the outcome is certain and the step
        // can be fixed at 3 crystals. The high roll numbers keep a legendary or immortal prize
        // from coming in between.
        var odds = GachaConfig.instance;
        odds.REWARD_RATES = [.. odds.REWARD_RATES.Select(static (_, prize) => prize == 2 ? 100f : 0)];
        odds.LEGENDARY_ROLLS = odds.IMMORTAL_ROLLS = 1000;
        GachaManager.RequestReward(1);
    }

    void DrawLot()
    {
        PopupLuckLotteryControl.Show();
        game.Settle();
        // Clicks and returns without waiting, so that the kill can fall anywhere in the draw.
        Scenes.FindAll<PriceButton>()[0].Click();
    }

    /// <summary>Several goods for one price.</summary>
    static void Buy()
    {
        InAppManager.PurchaseProduct("bosspack5", 1, IapStatus.BossPack);
        // The purchase asks first, and without this click nothing would be paid.
        DialogConfirm.Instance.YesButton.Click();
    }

    void Duel()
    {
        // The mode is set before the search for a room begins. The search goes on by itself after
        // this returns, and the frames run by Kill carry the duel forward.
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
        var config = PvPGameConfig.CreateGameConfig(2, Bet, BetType.Gold, "", PVPType.PvP1vs1, 3);
        config.roomFilters = [69];
        PvPGameFlowHandler.Instance.QuickPlay(config);
    }
}
