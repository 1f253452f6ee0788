/*
 * Drives the weekly collecting chain (WeekyQuestManager, with counters in ItemManager) and the
 * mission's steps, pass and gifts (OnlineQuestManager), mostly by static calls and sometimes
 * through the pages. xUnit builds a new instance for each test, so the constructor starts a
 * TestGame, ties the game's clock to the field now and opens the week and the season. A test moves
 * time by assigning now. The start of a new week is then asked for with UpdateTimeWeekyQuest or
 * UpdateSeason. Many asserts compare tuples of calls that change state, and these rely on C#
 * evaluating the elements from left to right.
 */
using static Torvane.TypeBattleQuest;
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

/// <summary>The week's chain of things to collect, and the torvane mission that it feeds.</summary>
public sealed class MissionTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The clock's lambda reads this field at each call, so assigning it is enough to move the
    /// game's time.
    /// </summary>
    DateTime now = new(2026, 3, 4, 12, 0, 0);

    public MissionTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        // Both updates come after the clock is set, so that the week and the season are counted
        // from the fixed date and not from the machine's.
        ItemManager.UpdateTimeWeekyQuest();
        OnlineQuestManager.UpdateSeason();
    }

    public void Dispose() => game.Dispose();

    static int Tickets => DecodeData.Get(GAMESTATE.TICKET);
    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    static bool Finish()
    {
        // The amount is added to what was collected, and 100 is more than the quests used here
        // ask. The result is false when the quest still has to wait or the chain rests.
        ItemManager.SetItemWeekyQuest(100);
        return WeekyQuestManager.Claim("test");
    }

    [Fact]
    public void A_quest_of_the_chain_pays_once_and_the_next_one_takes_its_time()
    {
        // Amounts add up: 9 leaves the quest open and 1 more completes its ten.
        ItemManager.SetItemWeekyQuest(9);
        Assert.False(WeekyQuestManager.Claim("test"));
        ItemManager.SetItemWeekyQuest(1);
        Assert.Equal((true, false), (WeekyQuestManager.Claim("test"), WeekyQuestManager.Claim("test")));
        Assert.Equal((1, 1000, 2), (Tickets, Gold, WeekyQuestManager.CurrentQuest));

        Assert.True(Finish()); // the first one takes no time
        // The third quest has to wait ten minutes, so the claim is refused although 100 items were
        // just added.
        Assert.False(Finish());
        Assert.Equal(10, Math.Round(WeekyQuestManager.Wait.TotalMinutes));
    }

    [Fact]
    public void What_a_quest_of_the_chain_pays_may_come_once_more_for_a_video()
    {
        ItemManager.rate_Weeky_X2Reward = 100;
        // The offer of a video depends on chance even at this rate, so seeds are tried until the
        // button is active. Each turn resets the chain to its first quest and moves on a day so
        // that Finish can pay again; the limit of 20 keeps the loop finite.
        for (var seed = 1; !UIRewardAll.IsShowing() || UIRewardAll.Instance.btnVideoX2 is not { Host.Active: true }; seed++)
        {
            Assert.True(seed < 20);
            ItemManager.SetCurrentWeekyQuest(isReset: true);
            Rand.Seed(seed);
            now = now.AddDays(1);
            Finish();
            game.Run(3);
        }
        // Read only now, because the turns of the loop have paid too. The video must add just the
        // first quest's ticket and 1000 gold.
        var (tickets, gold) = (Tickets, Gold);
        game.Press(UIRewardAll.Instance.btnVideoX2);
        game.Watch();
        game.Run(1);
        Assert.Equal((tickets + 1, gold + 1000), (Tickets, Gold));
    }

    [Theory]
    [InlineData(0, 10, 10), InlineData(0, -60, 0), InlineData(12, 10, 0)]
    public void Who_is_quick_waits_for_the_rest_of_the_time(int vip, int minutesAhead, int wait)
    {
        ItemManager.vip = vip;
        // Two steps forward lead from quest 1 to quest 3, so the claim below ends at quest 4.
        ItemManager.SetCurrentWeekyQuest(false);
        ItemManager.SetCurrentWeekyQuest(false);
        // A countdown that still runs does not stop the claim; what is left of it becomes the wait
        // for the next quest. With 10 minutes ahead the wait is 10, with an end an hour ago it is
        // 0, and at vip 12 it is 0 in spite of the countdown.
        ItemManager.WriteTimestamp(GAMESTATE.COUNTDOWN_WEEKLYQUEST, now.AddMinutes(minutesAhead));
        Assert.True(Finish());
        Assert.Equal((4, wait), (WeekyQuestManager.CurrentQuest, Math.Max(0, (int)Math.Round(WeekyQuestManager.Wait.TotalMinutes))));
        // Collecting begins exactly when the wait is over, with no update call in between.
        now = now.AddMinutes(wait);
        Assert.True(WeekyQuestManager.IsCollecting);
    }

    /// <summary>In the drone event enemies drop on, and the next quest begins with that. The map tells what the battle does.</summary>
    [Fact]
    public void What_falls_before_a_quest_begins_is_shown_as_well()
    {
        Assert.True(Finish() && Finish());
        // Added while quest 3 still waits. The bar must begin with 8, so items dropped early are
        // kept, while the surplus of the two finished quests is not carried over.
        ItemManager.SetItemWeekyQuest(8);
        Assert.True(WeekyQuestManager.Wait > TimeSpan.Zero);
        Assert.StartsWith("8 /", new WeeklyQuestCard("", 196).bar.text.Text);
    }

    [Fact]
    public void The_last_quest_gives_a_piece_of_a_skin_and_the_chain_rests_until_the_next_week()
    {
        // Eleven steps lead from quest 1 to quest 12, the last. They pay nothing, so the five
        // tickets below are those of the last quest alone.
        for (var quest = 1; quest < 12; quest++)
            ItemManager.SetCurrentWeekyQuest(false);
        Assert.True(Finish());
        var (rank, item) = Inventory.FindMatrixItem(ItemManager.GetMatrixSkin(OnlineQuestManager.GetSkinCanClaim()));
        Assert.Equal((5, 1, 1), (Tickets, ItemManager.GetValueItem(rank, item), WeekyQuestManager.CurrentQuest));
        // The chain already stands at quest 1 again, but nothing can be claimed before
        // UpdateTimeWeekyQuest has seen the seven days pass.
        Assert.False(Finish());
        now = now.AddDays(7).AddSeconds(1);
        ItemManager.UpdateTimeWeekyQuest();
        Assert.True(Finish());
    }

    [Fact]
    public void A_step_pays_once_and_the_pass_pays_for_past_ones_too()
    {
        // Two finished quests of the chain are enough for the first step of the campaign line.
        // They also bring the 1000 and 1500 gold in the sum below; the step itself pays 4000.
        Finish();
        Finish();
        Assert.Equal((true, false), (OnlineQuestManager.Claim(CAMPAIGN_QUEST, 0), OnlineQuestManager.Claim(CAMPAIGN_QUEST, 0)));
        Assert.Equal(1000 + 1500 + 4000, Gold);
        OnlineQuestManager.Count(CAMPAIGN_QUEST, 20);
        OnlineQuestManager.Count(CAMPAIGN_QUEST);
        // Step 2 is asked for before step 1 and refused. Further down it pays without another
        // Count, once step 1 is taken: steps go in order.
        Assert.Equal((false, true), (OnlineQuestManager.Claim(CAMPAIGN_QUEST, 2), OnlineQuestManager.Claim(CAMPAIGN_QUEST, 1)));
        Assert.Equal((2, 1), (ItemManager.GetEvolveStone(3), MatrixBoard.FreeRuns));

        InAppManager.Fulfil(new() { id = "1", product = "battlepass9993", family = IapStatus.TorvanePass, pack = 1 });
        // With the pass, a step that was already claimed can be claimed once more for the pass's
        // part, which here is 8000 gold for step 0 and 4 stones for step 1.
        Assert.Equal((true, true, false),
            (OnlineQuestManager.Claim(CAMPAIGN_QUEST, 0), OnlineQuestManager.Claim(CAMPAIGN_QUEST, 1), OnlineQuestManager.Claim(CAMPAIGN_QUEST, 1)));
        Assert.Equal((6500 + 8000, 6, 2), (Gold, ItemManager.GetEvolveStone(3), MatrixBoard.FreeRuns));
        Assert.True(OnlineQuestManager.Claim(CAMPAIGN_QUEST, 2)); // both at once
        Assert.Equal((3, true), (OnlineQuestManager.GetCurrentQuest(CAMPAIGN_QUEST), OnlineQuestManager.IsPassClaimed(CAMPAIGN_QUEST, 2)));
    }

    [Fact]
    public void Half_of_the_steps_and_all_of_them_open_the_big_gifts_until_the_week_ends()
    {
        // Without any step done, even a gift that needs no pass is refused.
        Assert.False(OnlineQuestManager.ClaimGift(5));
        foreach (var line in OnlineQuestManager.Lines)
            OnlineQuestManager.Count(line, 500);
        Assert.Equal((true, false, OnlineQuestManager.AllSteps), (OnlineQuestManager.ClaimAll(), OnlineQuestManager.ClaimAll(), OnlineQuestManager.Complete));
        var epic = ItemManager.GetEpicChest();
        // Gifts 1 and 5 are free and come once. Gift 3 is refused until the pass is bought, though
        // all steps are complete.
        Assert.Equal((true, false, false, true),
            (OnlineQuestManager.ClaimGift(1), OnlineQuestManager.ClaimGift(1), OnlineQuestManager.ClaimGift(3), OnlineQuestManager.ClaimGift(5)));
        Assert.Equal(epic + 1, ItemManager.GetEpicChest());
        OnlineQuestManager.SetBattlePassBuyed(1);
        Assert.True(OnlineQuestManager.ClaimGift(3) && OnlineQuestManager.ClaimGift(4) && OnlineQuestManager.ClaimGift(6));

        // Six days later the season still stands; a second past the seventh day, UpdateSeason
        // clears steps, gifts and the pass together.
        now = now.AddDays(6);
        OnlineQuestManager.UpdateSeason();
        Assert.Equal(OnlineQuestManager.AllSteps, OnlineQuestManager.Complete);
        now = now.AddDays(1).AddSeconds(1);
        OnlineQuestManager.UpdateSeason();
        Assert.Equal((0, false, false, 0),
            (OnlineQuestManager.Complete, OnlineQuestManager.HasPass, OnlineQuestManager.IsGiftClaimed(1), OnlineQuestManager.Waiting));
    }

    [Fact]
    public void The_mission_leads_to_the_matrix_and_back()
    {
        game.Load("Home");
        game.Settle();
        UIOnlineQuest.Show();
        game.Settle();
        game.Press(UIOnlineQuest.Instance.btnMatrix);
        game.Settle();
        Assert.True(MatrixController.hasInstance);
        // Going back must close the matrix and bring up the mission page again, from which it was
        // opened.
        game.PressBack();
        game.Settle();
        Assert.Equal((false, true), (MatrixController.hasInstance, UIOnlineQuest.hasInstance));
    }

    [Fact]
    public void An_open_page_shows_the_skin_of_the_new_week()
    {
        var skin = OnlineQuestManager.GiftOf(2).Kind;
        UIOnlineQuest.Show();
        ItemManager.ResetNowDayMatrix();
        // Eight days go past the season's seven, so the update changes the skin while the page is
        // open. Two frames then let the page draw it.
        now = now.AddDays(8);
        OnlineQuestManager.UpdateSeason();
        game.Step(2);
        Assert.NotEqual(skin, OnlineQuestManager.GiftOf(2).Kind);
        // Gifts are numbered from 1 and the page's list from 0, so gift 2 is at index 1.
        Assert.Same(RewardLook.Of(OnlineQuestManager.GiftOf(2).Kind).Icon, UIOnlineQuest.Instance.listGift[1].icon.Picture);
    }

    [Fact]
    public void A_boss_counts_once_a_week()
    {
        // Bosses 1, 2 and 45 count once each and 0 does not count, which makes 3. After ResetAll,
        // boss 45 counts anew.
        foreach (var boss in new[] { 1, 1, 2, 45, 45, 0 })
            OnlineQuestManager.CountBoss(boss);
        Assert.Equal((3, 3), (OnlineQuestManager.GetProgress(BOSS_QUEST), OnlineQuestManager.GetBossCanPlay()));
        OnlineQuestManager.ResetAll();
        OnlineQuestManager.CountBoss(45);
        Assert.Equal((1, 1), (OnlineQuestManager.GetProgress(BOSS_QUEST), OnlineQuestManager.GetBossCanPlay()));
    }

    /// <summary>
    /// The last step asks for the most bosses. The upper limit is the number of bosses in the
    /// levels below FromLevel, by whole division.
    /// </summary>
    [Fact]
    public void Who_sees_the_mission_for_the_first_time_has_met_all_bosses_that_it_asks_for() =>
        Assert.InRange(OnlineQuestManager.StepOf(BOSS_QUEST, OnlineQuestManager.Steps - 1).require, 1, (OnlineQuestManager.FromLevel - 1) / LevelManager.BossEvery);

    [Fact]
    public void Each_reward_of_the_mission_can_be_given()
    {
        foreach (var type in Enum.GetValues<TypeBattleQuest>())
            for (var step = 0; step < OnlineQuestManager.Steps; step++)
                Assert.True(RewardAllManager.CanGrant(OnlineQuestManager.StepOf(type, step).reward.Kind) && RewardAllManager.CanGrant(OnlineQuestManager.RewardOfPass(type, step).Kind));
        // Gifts run from 1 to Gifts, and none may be empty.
        Assert.DoesNotContain(NONE, Enumerable.Range(1, OnlineQuestManager.Gifts).Select(static gift => OnlineQuestManager.GiftOf(gift).Kind));
    }

    [Fact]
    public void More_players_are_beaten_with_each_wave()
    {
        var before = 0f;
        // The pairs are in rising order, and each rate must exceed the one before by at least 0.05
        // without passing 100. With 2 as the second argument the rate may not be lower than with
        // 0.
        foreach (var (level, wave) in new[] { (1, 1), (1, 3), (2, 3), (5, 10), (60, 4), (60, 10), (200, 10) })
        {
            var rate = LoadDataJson.GetCampaignBeat(level, 0, wave);
            Assert.InRange(rate, before + 0.05f, 100);
            Assert.InRange(LoadDataJson.GetCampaignBeat(level, 2, wave), rate, 100);
            before = rate;
        }
        // The largest int checks that an extreme value still gives a higher rate and does not
        // overflow into a lower one.
        Assert.True(LoadDataJson.GetEndlessBeat(1, 5) < LoadDataJson.GetEndlessBeat(1, int.MaxValue) && LoadDataJson.GetEndlessBeat(30, 5) <= 100);
    }
}
