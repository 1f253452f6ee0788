/*
 * Follows the boss fights and the mini-boss stages from the tab where they are chosen to what a
 * victory or a defeat pays. Tab writes the save first and then opens the level scene on its boss
 * page, for tests that begin with a choice. Others set the level and difficulty themselves and
 * load the battle directly. End skips the fight by setting the outcome and showing its result. The
 * checks then read gold, stars, energy, rest times and pieces from the save.
 */
namespace Torvane;

/// <summary>Bosses that are fought again, and the stages of small ones, from their tab to their results.</summary>
public class BossModeTests
{
    static OnlyBossTypeManager Bosses => OnlyBossTypeManager.instance;

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    /// <summary>
    /// The stars go to the boss of the last level seen, and the boss energy welcome is marked as
    /// given. The save must be complete before the scene is loaded, since the page is built from
    /// it. With 50 energy a try never fails for want of it unless a test lowers it.
    /// </summary>
    static TestGame Tab(int seen, int stars = 0, int level = 30)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, seen);
        WKEncryptedData.SetInt("StarBoss" + seen, stars);
        WKEncryptedData.SetInt("FirstEnergyBoss", 1);
        ItemManager.SetPVPEnergy(50);
        NewQuestManager.isGoBoss = true;
        game.Load("ChoseLevel");
        game.Step(3);
        return game;
    }

    /// <summary>
    /// The state is set before the result is shown, as it would be at the end of a real fight, and
    /// three steps let the payment happen.
    /// </summary>
    static void End(TestGame game, bool isWon)
    {
        GameManager.state = isWon ? GameManager.State.Win : GameManager.State.GameOver;
        if (isWon)
            GameManager.Instance.ShowWin();
        else
            GameManager.Instance.ShowLose();
        game.Step(3);
    }

    /// <summary>Each difficulty asks for the star of the one before; what is closed costs nothing.</summary>
    [Theory]
    [InlineData(0, 1, true), InlineData(0, 2, false), InlineData(1, 2, true), InlineData(1, 3, false), InlineData(2, 3, true)]
    public void A_difficulty_opens_with_the_star_before_it(int stars, int difficulty, bool isOpen)
    {
        using var game = Tab(seen: 20, stars);
        var energy = ItemManager.GetPVPEnergy();
        // Difficulties count from 1 and tiles from 0, so difficulty 2 is tile 1.
        game.Press(Bosses.tiles[difficulty - 1].play);
        game.Run(1);
        Assert.Equal(isOpen ? ItemManager.costEnergyCampaign : 0, energy - ItemManager.GetPVPEnergy());
        // For a closed tile the pair must differ from the one asked for, which shows that no fight
        // was chosen.
        Assert.Equal(isOpen, (GameManager.levelScene, GameManager.difficultLevelBoss) == (20, difficulty));
    }

    /// <summary>The golden button takes the player on: to the next star, then to the hardest fight that needs no video.</summary>
    [Theory]
    [InlineData(0, false, 1), InlineData(1, false, 2), InlineData(3, false, 3), InlineData(3, true, 2)]
    public void Play_leads_to_the_next_difficulty(int stars, bool rests, int difficulty)
    {
        using var game = Tab(seen: 20, stars);
        // Level 20 is boss 5, as there is one every four levels. With three stars the button would
        // choose difficulty 3, but that one now rests for 20 minutes, so it falls back to 2.
        if (rests)
            ItemManager.WriteTimestamp(GAMESTATE.TIME_BOSS_PLAY_HARD + 5, ItemManager.Now.AddMinutes(20));
        game.Press(Bosses.btnPlay);
        game.Run(1);
        Assert.Equal((20, difficulty), (GameManager.levelScene, GameManager.difficultLevelBoss));
    }

    [Fact]
    public void A_boss_that_a_video_woke_is_awake_when_the_program_dies_in_the_fight()
    {
        using var game = Tab(seen: 20, stars: 3);
        ItemManager.WriteTimestamp(GAMESTATE.TIME_BOSS_PLAY_HARD + 5, ItemManager.Now.AddMinutes(20));
        game.Press(Bosses.tiles[2].play);
        game.Watch();
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        WKEncryptedData.Leave();
        game.Restart(isKilled: true);
        // Right after the restart the boss still rests. Only opening the level scene wakes him
        // again, which the last check shows, so the two must stay in this order.
        Assert.NotEqual(TimeSpan.Zero, DialogBossCampaign.ReadyIn(5, 3));
        NewQuestManager.isGoBoss = true;
        game.Load("ChoseLevel");
        game.Step(3);
        Assert.Equal(TimeSpan.Zero, DialogBossCampaign.ReadyIn(5, 3));
    }

    /// <summary>
    /// The first one from the tab, the next from its result. Whoever has less is offered energy. A mini-boss takes as much as an endless flight, but lets in
    /// whoever has enough for a level. The button tells what it takes.
    /// </summary>
    [Theory]
    [InlineData(false, 5), InlineData(true, 10)]
    public void Each_try_asks_for_its_energy(bool isMini, int again)
    {
        const int First = 5, DearEndless = 6;
        using var game = Tab(seen: 20);
        WKEncryptedData.SetInt("mileStoneWave", DearEndless);
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 41); // as many stars as the first stage asks for
        if (isMini)
            game.Press(UIChooseBoss.instance.btnChangeMode);
        Pay(isMini ? Bosses.btnPlayMini : Bosses.btnPlay, First);
        // The second try starts from the result, so the first has to be really played and lost.
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 20));
        End(game, isWon: false);
        game.Run(1.5);
        Pay(Scenes.FindAll<ShortResult>().Single(static result => result.Host.Active).btnOn, again);

        // One energy too few must bring the offer, and exactly enough must go down to zero. For a
        // price of 10 that is 9 and then 10. The wait in between lets the price on the button be
        // renewed before it is read.
        void Pay(Button play, int energy)
        {
            DecodeData.Set(GAMESTATE.Energy_Time, energy - 1);
            game.Press(play);
            Assert.True(PopupBonusEnergy.hasInstance);
            game.PressBack();
            game.Settle();
            DecodeData.Set(GAMESTATE.Energy_Time, energy);
            game.Run(1.1);
            Assert.Equal($"{energy}", play.Host.InChildren<PriceTag>().amount.Text);
            game.Press(play);
            Assert.Equal((0, energy, true), (ItemManager.GetPVPEnergy(), ItemManager.lastSpentPvpEnergy, WaitScene.IsLeaving));
        }
    }

    [Fact]
    public void A_boss_that_nobody_has_met_is_a_shadow_and_cannot_be_fought()
    {
        using var game = Tab(seen: 8);
        // Level 8 is the second boss, at index 1, so one step on leads to index 2, which has not
        // been met.
        game.Press(Bosses.next);
        game.Run(1);
        Assert.Equal((2, "???"), (Bosses.indexBossView, Bosses.txtNameBoss.Text));
        var energy = ItemManager.GetPVPEnergy();
        game.Press(Bosses.tiles[0].play);
        game.Run(1);
        Assert.Equal(energy, ItemManager.GetPVPEnergy());
    }

    /// <summary>The star goes up by one with the first victory at a difficulty, which pays in full.</summary>
    [Theory]
    [InlineData(0, 1, 1, 700), InlineData(1, 1, 1, 70), InlineData(1, 3, 2, 1050)]
    public void A_victory_pays_in_full_once_for_each_difficulty(int stars, int difficulty, int after, int gold)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (20, difficulty);
        WKEncryptedData.SetInt("StarBoss20", stars);
        game.Load("BossCampaign");
        game.Step(2);
        var before = Gold;
        End(game, isWon: true);
        // At one star, beating difficulty 1 again pays 70, a tenth of the first 700. Difficulty 3
        // pays its full 1,050, but the stars rise only from 1 to 2.
        Assert.Equal((gold, after), (Gold - before, OnlyBossTypeManager.StarsOf(20)));
        Assert.Equal(Math.Min(gold, DailyTaskManager.Most), DailyTaskManager.GetGoldMake(2)); // which a quest counts
        // The rest is half an hour from the victory, and a little of it has passed by now.
        Assert.InRange(DialogBossCampaign.ReadyIn(5, difficulty).TotalMinutes, 29, 30);
    }

    /// <summary>Pieces come until the item is mythical. The ship that carries it keeps it.</summary>
    [Theory]
    [InlineData(0, 1, -1), InlineData(1, 2, 0), InlineData(4, 5, 1), InlineData(14, 15, 3), InlineData(15, 15, 3)]
    public void A_victory_brings_a_piece_of_what_the_boss_carries(int before, int after, int rarity)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (24, 1);
        // Level 24 is boss 6, so the pieces given beforehand are his. In these cases one piece
        // gives no item yet (-1), the second gives rarity 0, the fifth 1 and the fifteenth 3,
        // after which the number stays at 15.
        for (var i = 0; i < before; i++)
            BossTreasure.Give(6, 1, "");
        game.Load("BossCampaign");
        game.Step(2);
        End(game, isWon: true);
        Assert.Equal((after, rarity), (MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, (int)ExpertItemId.GoldBag), Inventory.GetTypeItemOwned(ExpertItemId.GoldBag)));
    }

    [Fact]
    public void The_hangar_leads_to_the_boss_who_carries_an_item()
    {
        // With level 28 seen, the latest boss is the seventh. The item belongs to the sixth, at
        // index 5, so the page must have been led there by the item and not by the progress.
        using var game = Tab(seen: 28);
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Load("Upgrade");
        game.Run(0.3);
        BossTreasure.Give(6, 1, "");
        UIInventory.Show();
        game.Press(UIInventory.Instance.cells[0]); // the one that he has pieces of
        game.Press(UIInventory.Instance.main);
        Assert.True(game.RunUntil(static () => Bosses.Alive() && Bosses.treasure.Host.Active, 5));
        Assert.Equal((5, "1/2"), (Bosses.indexBossView, Bosses.treasure.amount.Text));
    }

    [Theory]
    [InlineData(8, 1, 8), InlineData(8, 3, 12), InlineData(20, 3, 20)]
    public void From_a_victory_the_way_leads_on_where_the_player_was(int level, int stars, int shown)
    {
        using var game = Tab(seen: 20);
        WKEncryptedData.SetInt("StarBoss" + level, stars);
        GameManager.levelScene = level;
        game.Load("BossCampaign");
        game.Step(3);
        UIGameplay.instance.ClickNextLevel();
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel" && Bosses != null, 20));
        game.Step(3);
        // Turns the index back into a level: index 2 gives (2 + 1) * 4 = 12. With three stars at
        // level 8 the way leads to 12, with one star it stays at 8, and at 20 it stays because no
        // later boss has been seen.
        Assert.Equal(shown, (Bosses.indexBossView + 1) * LevelManager.BossEvery);
    }

    [Fact]
    public void The_pause_calls_the_difficulty_as_it_was_chosen()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (20, 1);
        game.Load("BossCampaign");
        Assert.True(game.RunUntil(static () => UIPause.IsPossible, 10));
        UIPause.Instance.PauseActive();
        game.Step(2);
        Assert.Equal("Mode: EASY", UIPause.Instance.Host.InChildren<ModeCampaign>().Get<Label>().Text);
    }

    [Fact]
    public void A_defeat_pays_nothing_and_lets_the_boss_be_fought_at_once()
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (20, 1);
        game.Load("BossCampaign");
        game.Step(2);
        var before = Gold;
        End(game, isWon: false);
        Assert.Equal((before, 0), (Gold, OnlyBossTypeManager.StarsOf(20)));
        // Unlike a victory, a defeat starts no rest.
        Assert.Equal(TimeSpan.Zero, DialogBossCampaign.ReadyIn(5, 1));
    }

    [Fact]
    public void Three_stars_bring_a_prize_once()
    {
        using var game = Tab(seen: 8, stars: 3);
        var before = Gold;
        game.Press(Bosses.uiRewardBoss.btnClaimReward);
        game.Watch();
        Assert.Equal(4000, Gold - before);
        Assert.False(Bosses.uiRewardBoss.objReward.Active);
        // Called directly, since the reward is hidden by now: the claim itself has to refuse a
        // second time, whatever the screen shows.
        Bosses.uiRewardBoss.ClickClaimReward();
        game.Watch();
        Assert.Equal(4000, Gold - before);
    }

    /// <summary>The first victory of the next stage brings its prize; each other one, and a defeat, gold for the bosses beaten.</summary>
    [Theory]
    [InlineData(2, 3, true, 4000, 3), InlineData(2, 2, true, 200, 2), InlineData(2, 3, false, 100, 2)]
    public void A_stage_pays_its_prize_once(int passed, int stage, bool isWon, int gold, int after)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.MINI_BOSS_STAGE, passed);
        ItemManager.stageMiniSelect = stage;
        game.Load("MiniBossMode");
        game.Step(2);
        // Stands for the bosses beaten, and must be set before the result is worked out. Stage 2
        // won again pays 2 * 100, and a defeat at wave 1 pays 100. The first victory at stage 3
        // pays the 4,000 of the prize and nothing on top.
        LevelManager.Instance.waveIndex = isWon ? stage : 1;
        var before = Gold;
        End(game, isWon);
        Assert.Equal((gold, after), (Gold - before, ItemManager.GetMiniBossStage()));
    }
}
