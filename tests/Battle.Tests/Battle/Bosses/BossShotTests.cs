/*
 * Checks how a boss chooses its next shot: from a randomly drawn bag, in fixed order, by force, or
 * after a number of main shots. SwitchShotType with -1 leaves the choice to the boss, and a number
 * from 0 up names the shot. The bag is filled by InitPhaseShotRandom and emptied by
 * GetNextShotIndex. Most tests call these directly and then read the boss's index, clip name or
 * counters.
 */
namespace Torvane;

public class BossShotTests
{
    /// <summary>
    /// Builds the table of a single phase, with the entry's place as the number of the shot. Row(0,
    /// 0, 0, 2) as a limit gives 2 to shot 3, which then appears in two fillings and no more.
    /// </summary>
    static WKArrayInt[] Row(params int[] shots) => [new() { array = shots }];

    /// <summary>What the first fillings of the bag hold; each is drawn empty.</summary>
    public static TheoryData<string, Action<WKBossController>, string> Bags => new()
    {
        { "nothing special", _ => { }, "123 123 123 123" },
        { "a shot comes twice", boss => boss.phaseShotLimit = Row(0, 0, 0, 2), "123 123 12 12" },
        { "a shot comes later", boss => boss.phaseShotDelay = Row(0, 0, 1, 0), "13 123 123 123" },
        { "a shot rests", boss => boss.phaseShotGap = Row(0, 2, 0, 0), "23 23 123 23" },
        { "a shot is switched off", boss => boss.tmpDisabledShots = [new() { array = [2] }], "13 13 13 13" },
        { "only a main shot", boss => boss.phaseShots = [1], "   " },
    };

    /// <summary>
    /// The expected text lists four fillings separated by spaces, so three spaces alone mean four
    /// empty ones. A gap of 2 for shot 1 keeps it out of two fillings, lets it into the third and
    /// keeps it out again.
    /// </summary>
    [Theory, MemberData(nameof(Bags))]
    public void The_bag_is_filled_by_its_tables(string boss, Action<WKBossController> setUp, string expected)
    {
        using var game = new TestGame();
        var made = SmallBoss.Make(100, setUp, ["A"]);
        var fillings = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            made.InitPhaseShotRandom();
            // The order of drawing is random, so the numbers are sorted before they are compared.
            // A shot drawn twice would show as a missing digit.
            var drawn = new SortedSet<int>();
            // Drawing from an empty bag would fill it again.
            for (var left = expected.Split(' ')[i].Length; left > 0; left--)
                drawn.Add(made.GetNextShotIndex());
            fillings.Add(string.Concat(drawn));
        }
        Assert.True(expected == string.Join(' ', fillings), $"{boss}: {string.Join(' ', fillings)}");
    }

    [Fact]
    public void Shots_come_in_order_or_with_a_forced_first_one()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(100, boss => (boss.useRandomShot, boss.mainShotCount) = (false, 1), ["A"]);
        var shots = new List<int>();
        for (var i = 0; i < 4; i++)
        {
            boss.SwitchShotType(-1, "");
            shots.Add(boss.currentShotTypeIndex);
        }
        // The order goes round from 3 back to 1 and leaves out shot 0.
        Assert.Equal([1, 2, 3, 1], shots);
        Assert.Equal("P0_S1", boss.currentClipName);
        boss.phaseForcedFirstShot[0] = 3;
        boss.mainShotCount = 0;
        boss.SwitchShotType(-1, "");
        Assert.Equal(3, boss.currentShotTypeIndex);
        // With actions disabled even a shot named outright is ignored, and 3 remains.
        boss.actionsEnabled = false;
        boss.SwitchShotType(1, "");
        Assert.Equal(3, boss.currentShotTypeIndex);
    }

    [Fact]
    public void A_boss_is_heard_when_it_comes_and_after_each_special_shot()
    {
        using var game = new TestGame();
        var heard = new HashSet<string>();
        // The listener is added before the level loads, so that sounds from the very start are
        // caught as well.
        Audio.Started += (sound, _, _) => heard.Add(sound.Name);
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (4, 1);
        game.Load("BossCampaign");
        game.Step();
        Player.Instance.canDie = false;
        Assert.True(game.RunUntil(() => heard.Contains("Boss Sigh"), 40));
        Assert.Contains("Boss Intro", heard);
    }

    [Fact]
    public void A_shot_goes_with_the_last_part_that_carries_it()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(100, boss =>
        {
            boss.Part("A").disableShotsOnDes = boss.Part("B").disableShotsOnDes = [2];
            boss.Part("B").autoDesAnim = true;
            boss.SwitchShotType(0, "");
        }, ["A", "B", "C"]);
        boss.Part("A").Kill(false);
        // B carries shot 2 too and is still alive, so the shot stays. C does not carry it, so it
        // goes with B.
        Assert.Contains(2, boss.listPhaseShots[0]);
        boss.Part("B").Kill(false);
        Assert.Equal([0, 1, 3], boss.listPhaseShots[0]);
    }

    [Fact]
    public void Every_third_change_uses_what_players_send_each_other()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(100, boss => (boss.pvpSkills, boss.pvpSkillAnim) = ([new() { array = [4] }, new() { array = [7] }], ""), ["A"]);
        boss.InitPvpSkills(false);
        var changes = new List<bool>();
        for (var i = 0; i < 6; i++)
        {
            var before = boss.pvpSkill_countdown;
            boss.SwitchShotType(-1, "");
            // A countdown that is higher than before has been restarted, which marks the change
            // that used such a skill.
            changes.Add(boss.pvpSkill_countdown > before);
        }
        Assert.Equal([false, false, true, false, false, true], changes);
    }

    /// <summary>After so many main shots, and with what chance, the boss goes on to another one.</summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void It_goes_on_after_one_or_two_main_shots(float chance, int shots)
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var boss = SmallBoss.Make(100, boss => (boss.switchShotChance, boss.Part("A").phaseMainShot) = (chance, 0), ["A"]);
        var hub = boss.animEvent;
        var count = 0;
        // The shot type's name stays empty while main shots go on. The limit of 5 keeps the loop
        // from running forever if the boss never changes.
        while (boss.currentShotTypeName == "" && count < 5)
        {
            hub.OnShotTypeEnd();
            count++;
        }
        Assert.Equal((shots, 0), (count, boss.mainShotCount));
    }

    [Fact]
    public void A_clip_of_an_earlier_phase_changes_nothing()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var boss = SmallBoss.Make();
        boss.Part("A").Kill(false);
        // No frame has passed since A died, so the clip is still the one of phase 0, though the
        // boss is in phase 1. Its end must neither count a main shot nor start another clip.
        boss.animEvent.OnShotTypeEnd();
        Assert.Equal((0, "P0_S0"), (boss.mainShotCount, boss.currentClipName));
    }
}
