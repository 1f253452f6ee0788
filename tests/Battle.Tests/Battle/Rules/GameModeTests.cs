/*
 * Checks which mode BattleMode.Of makes of a scene name together with static flags and stored
 * values, and what follows from it for difficulty, teams and attacks. Choices are set before the
 * mode is asked for, because they take part in the decision. Further tests load whole scenes and
 * wait for enemies, or build a GameManager directly to check the best ship and the use of event
 * boosters.
 */
namespace Torvane;

public class GameModeTests
{
    /// <summary>
    /// The choices are delegates, so that they run inside the test's own game and not while this
    /// table is built. One scene name can stand for several modes: Level alone gives five, and a
    /// drone mission needs both flags.
    /// </summary>
    public static TheoryData<string, Action, Type> Ways => new()
    {
        { "Level", static () => { }, typeof(CampaignMode) },
        { "Level", static () => GameManager.levelScene = 0, typeof(TrialMode) },
        { "Level", static () => GameContext.Instance.isTutorial = true, typeof(FirstBattleMode) },
        { "Level", static () => ItemManager.isSpecialMode = true, typeof(MissionMode) },
        { "Level", static () => ItemManager.isSpecialMode = ItemManager.isSpecialDrone = true, typeof(DroneMissionMode) },
        { "4PlayerTeamGame", static () => { }, typeof(TeamMode) },
        { "EndLess", static () => { }, typeof(EndlessMode) },
        { "EndLess", static () => WKEncryptedData.SetInt("mileStoneWave", 3), typeof(LongEndlessMode) },
    };

    [Theory, MemberData(nameof(Ways))]
    public void The_scene_and_the_player_s_choice_make_the_mode(string scene, Action choose, Type mode)
    {
        using var game = new TestGame();
        choose();
        Assert.IsType(mode, BattleMode.Of(scene));
    }

    /// <summary>
    /// The chosen 2 survives only in Level; for the other scenes making the manager puts it back to
    /// 0.
    /// </summary>
    [Theory]
    [InlineData("Level", 2)]
    [InlineData("LevelDailyChalenge", 0)]
    [InlineData("MiniBossMode", 0)]
    [InlineData("LevelEvent", 0)]
    public void The_difficulty_of_a_level_stays_in_the_campaign(string scene, int difficulty)
    {
        using var game = new TestGame();
        GameManager.difficultLevelCampaign = 2;
        BattleMode.Of(scene).MakeManager();
        Assert.Equal(difficulty, GameManager.difficultLevelCampaign);
    }

    [Fact]
    public void Matches_of_all_sizes_are_one_kind()
    {
        // Of takes a kind as well as a scene name. The team scene still reports PVP as its kind
        // and differs from the duel in HasTeams.
        var (duel, teams) = (BattleMode.Of(GamePlayMode.PVP), BattleMode.Of("4PlayerTeamGame"));
        Assert.Equal((true, true, false), (duel.SendsAttacks, duel.IsEndless, duel.HasTeams));
        Assert.Equal((GamePlayMode.PVP, true, true, true), (teams.Kind, teams.SendsAttacks, teams.IsEndless, teams.HasTeams));
    }

    [Theory]
    [InlineData("Level", 4)]
    [InlineData("BossCampaign", 4)]
    [InlineData("BossRush", 1)]
    [InlineData("EndLess", 1)]
    [InlineData("GameTournament", 1)]
    [InlineData("LevelDailyChalenge", 1)]
    public void Every_kind_of_battle_brings_enemies(string scene, int level)
    {
        using var game = new TestGame();
        // Must be announced before the scene loads, since that is when a missing boss may be
        // reported.
        foreach (var boss in GameModeTests.MissingBosses(scene))
            game.Expect(boss);
        GameManager.levelScene = level;
        game.Load(scene);
        // Stones count as well as enemies, so a battle that opens with stones alone passes too.
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count + GameManager.aliveStones.Count > 0, 12), scene);
        Assert.Equal(scene, Scenes.Current);
        if (scene == "GameTournament")
            Tests.Kept.Check("Rules", "tournament", Tests.Rules.Of(GameManager.Instance.Mode));
    }

    [Fact]
    public void The_best_ship_has_dealt_the_most_and_the_first_wins_a_tie()
    {
        var battle = new GameManager();
        Assert.Equal(0, battle.bestShip);
        // Ships 3 and 7 are level at 50, so the lower index wins; with no damage at all the answer
        // is 0.
        battle.shipDamage[3] = battle.shipDamage[7] = 50;
        Assert.Equal(3, battle.bestShip);
    }

    [Theory]
    [InlineData(8, 1, 1, 0, 1)]   // the smaller booster goes first
    [InlineData(8, 0, 1, 0, 0)]   // the larger one serves low levels, too
    [InlineData(15, 1, 1, 1, 0)]
    [InlineData(25, 1, 1, 1, 1)]  // none reaches so far
    public void An_event_level_uses_up_the_booster_that_serves_it(int level, int small, int large, int smallLeft, int largeLeft)
    {
        using var game = new TestGame();
        GameManager.levelScene = level;
        // A booster needs both a count and its Using flag. Both flags are set even where the count
        // is 0, so that the count alone decides.
        foreach (var (key, count) in new[] { (GAMESTATE.EVENT_BOOSTER_10, small), (GAMESTATE.EVENT_BOOSTER_20, large) })
        {
            WKEncryptedData.SetInt(key, count);
            WKEncryptedData.SetBool("Using" + key, true);
        }
        var battle = new GameManager { Mode = BattleMode.Of(GamePlayMode.Event) };
        // Fewer boosters left than there were means that one was used: 1 and 1 against 0 and 1
        // gives 2 > 1.
        var isBoosted = small + large > smallLeft + largeLeft;
        Assert.Equal(isBoosted, battle.eventDamageMult > 1);
        // Asked a second time on purpose: reading the factor again must not use up another
        // booster, which the counts below would show.
        Assert.Equal(isBoosted, battle.eventDamageMult > 1);
        Assert.Equal((smallLeft, largeLeft), (WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_10), WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_20)));
    }

    /// <summary>Bosses that do not exist yet leave a gap in their run.</summary>
    static IEnumerable<string> MissingBosses(string scene) => (scene switch { "EndLess" => new[] { 8 }, "LevelDailyChalenge" => [8, 12], _ => [] })
        .Where(static boss => !Content.Exists($"DataBossCampaign/LevelBoss{boss}-1")).Select(static boss => $"LevelBoss{boss}-1");
}
