/*
 * Checks how the health, death and phases of a boss follow from its parts. SmallBoss.Make takes a
 * starting health, a setup callback and one list of part names per phase; without lists the boss
 * has A, B and C in three successive phases. Hit or Kill then acts on a part, and the asserts
 * compare the part with the whole boss. Before IsDestroyed is read, a short run gives the boss
 * time to go.
 */
namespace Torvane;

public class BossPartTests
{
    /// <summary>
    /// Damage goes in as a negative amount of health, and death is checked by a separate call
    /// afterwards, so a test that needs the outcome of a hit must do both.
    /// </summary>
    static void Hit(WKBaseModule part, float damage)
    {
        part.AddHealth(-damage, DamageType.Pure);
        part.CheckDie();
    }

    [Fact]
    public void The_parts_share_the_health_and_every_hit_counts_for_the_whole()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(1000, null, ["A", "B"]);
        // The given 1000 is raised by a factor of 1.8 to 1800 and split evenly, 900 for each of
        // the two parts.
        Assert.Equal((1800, 1800), (boss.hp, boss.maxHp));
        Assert.Equal(900, boss.Part("A").hp);
        Hit(boss.Part("A"), 100);
        Assert.Equal((800, 1700), (boss.Part("A").hp, boss.hp));
        boss.canHeal = false;
        // With healing off, a gain of 100 shrinks to 1, for the part and the boss alike.
        boss.Part("A").health += 100;
        Assert.Equal((801, 1701), (boss.Part("A").hp, boss.hp));
    }

    [Fact]
    public void A_hit_deep_in_the_tree_reaches_the_boss_unless_that_is_switched_off()
    {
        using var game = new TestGame();
        var barrel = new WKBaseModule { boss = true, hp = 50 };
        var boss = SmallBoss.Make(1000, boss => boss.Part("A").childModules = [barrel], ["A"]);
        new SceneObject("Barrel", Layers.Enemy) { barrel, new CircleCollider(0.2f) }.Place(boss.Part("A").Transform);
        game.Step();
        Hit(barrel, 10);
        Assert.Equal((40, 1790, 1790), (barrel.hp, boss.Part("A").hp, boss.hp));
        // With the switch off, the hit still passes from the barrel to part A, 1790 to 1780, but
        // no longer from there to the boss.
        UpdateProfileBehaviour.config.ZP_HHC = false;
        Hit(barrel, 10);
        Assert.Equal((30, 1780, 1790), (barrel.hp, boss.Part("A").hp, boss.hp));
        // The config is reached through a static member and outlives this test, so the value is
        // put back for the tests that run later.
        UpdateProfileBehaviour.config.ZP_HHC = true;
    }

    [Fact]
    public void Each_phase_ends_with_its_last_part_and_the_last_one_ends_the_boss()
    {
        using var game = new TestGame();
        var told = 0;
        var boss = SmallBoss.Make(1000, boss => boss.Part("A").invokeOnDes = () => told++, ["A", "B"], ["C"]);
        boss.Part("A").Kill(false);
        // Killing a dead part again must not run invokeOnDes a second time, nor end the phase
        // while B is alive.
        boss.Part("A").Kill(false);
        Assert.Equal((1, 0), (told, boss.currentPhase));
        boss.Part("B").Kill(false);
        Assert.Equal((1, 1), (boss.currentPhase, boss.anim.Number("phase")));
        Assert.False(boss.Part("B").hitBox.On);
        // Kill(true) leaves the part with 1 health, while Kill(false) really ends it.
        boss.Part("C").Kill(true);
        Assert.Equal(1, boss.Part("C").hp);
        boss.Part("C").Kill(false);
        game.Run(0.1);
        Assert.True(boss.IsDestroyed);
        Assert.Empty(WKBossController.instances);
    }

    [Fact]
    public void A_part_of_a_later_phase_pulls_the_boss_on()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(900, boss => boss.Part("C").percToChangePhase = 0.5f);
        // The first hit leaves C at 0.6 of its health, above the threshold of 0.5, and the second
        // at 0.49, so phase 1 begins. The third leads to phase 2, to which C belongs, and the
        // fourth changes nothing more.
        foreach (var phase in new[] { 0, 1, 2, 2 })
        {
            Hit(boss.Part("C"), boss.Part("C").maxHp * (phase == 0 ? 0.4f : 0.11f));
            Assert.Equal(phase, boss.currentPhase);
        }
    }

    [Fact]
    public void A_critical_part_ends_its_phase_and_in_the_last_one_the_boss()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(900, boss => boss.Part("A").isCritical = boss.Part("C").isCritical = true, ["A", "B"], ["C", "D"]);
        boss.Part("A").Kill(false);
        Assert.True(boss.Part("B").isDead);
        Assert.Equal(1, boss.currentPhase);
        // D is still alive here, so the boss falls through the critical part alone.
        boss.Part("C").Kill(false);
        game.Run(0.1);
        Assert.True(boss.IsDestroyed);
    }

    [Fact]
    public void A_boss_whose_parts_cannot_die_falls_as_one()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(600, boss => boss.modulesCanDie = false, ["A", "B"]);
        // Where the parts can't die, the health stays as given, without the factor of 1.8.
        Assert.Equal(600, boss.hp);
        for (var i = 0; i < 6; i++)
        {
            // The check comes before each hit: after five hits on the same part 500 of 600 are
            // gone and the boss must still stand. The sixth empties it.
            Assert.False(boss.isBossDes);
            Hit(boss.Part("A"), 100);
        }
        game.Run(0.1);
        Assert.True(boss.IsDestroyed);
    }

    [Fact]
    public void A_timed_phase_ends_by_itself_and_leaves_the_next_one_alone()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(900, boss => boss.phaseDuration = [10, 30]);
        game.Run(10.2);
        Assert.Equal(1, boss.currentPhase);
        Assert.True(boss.Part("A").isDead);
        boss.Part("B").Kill(false);
        // Phase 1 was ended by hand before its 30 seconds were up. Running 40 seconds goes past
        // that time, and the old timer must not kill C, which has no duration of its own.
        game.Run(40);
        Assert.Equal(2, boss.currentPhase);
        Assert.False(boss.Part("C").isDead);
    }

    [Fact]
    public void It_flees_instead_of_entering_a_phase()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(900, boss =>
        {
            (boss.flyAwayPhase, boss.flyAwayPhases, boss.objFlyAway) = (1, [false, true], new WKBossFlyAway());
            boss.Part("A").Host.Add(boss.objFlyAway);
        });
        boss.Part("A").Kill(false);
        // A's death leads to phase 1 as usual. B's death would lead to phase 2, but the flight
        // takes its place and the counter stays at 1.
        boss.Part("B").Kill(false);
        Assert.Equal((1, "P1_FlyAway", true), (boss.currentPhase, boss.currentClipName, boss.fliedAway));
        Assert.False(boss.Part("C").enableDamage);
        Assert.Null(boss.anim.Transform.Parent.Parent);
        // A boss that has already fled refuses to flee again.
        Assert.False(boss.FlyAway(true));
    }

    [Fact]
    public void Health_from_outside_stays_when_the_boss_begins()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(1000, null, ["A", "B"]);
        boss.Multi_SetBossHP(10_000, [2000, 0]);
        Assert.Equal((2000, 2000), (boss.Part("A").hp, boss.hp));
        Assert.False(boss.Part("B").isDead);
        game.Step(2);
        // A part given 0 health is not dead at once; it dies within the first two frames.
        Assert.True(boss.Part("B").isDead);
        // Health set from outside is the new starting point and does not count as damage taken.
        Assert.Equal([0, 0], boss.Multi_GetDamageTaken());

        boss = SmallBoss.Make(1000, boss => (boss.Part("A").parentHealthShare, boss.Part("B").parentHealthShare) = (0.2f, 0.3f), ["A", "B"]);
        boss.SetHP_BossWorld(-1, 50_000);
        // The shares count relative to their sum of 0.5: 0.2 / 0.5 of 50,000 is 20,000, and 0.3 /
        // 0.5 is 30,000. The total is taken as given, whereas SetHp below applies the factor of
        // 1.8.
        Assert.Equal((20_000, 30_000, 50_000), (MathF.Round(boss.Part("A").hp), MathF.Round(boss.Part("B").hp), boss.hp));
        boss.SetHp(1000);
        Assert.Equal(1800, boss.hp);
    }

    [Fact]
    public void A_bomb_spreads_over_the_living_and_a_larva_suffers_for_its_parts()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(5000, boss => boss.noExtraHpMult = true, ["A", "B"]);
        boss.TakeDamageByBomb(10);
        // The bomb's 10 works as a percentage: 500 of 5000 go, 250 from each of the two parts.
        Assert.Equal((2250, 2250), (boss.Part("A").hp, boss.Part("B").hp));
        boss.SetLarva();
        Hit(boss.Part("A"), 10);
        // While the boss is a larva the hit of 10 costs it 100, from 4500 to 4400. When that state
        // ends, within 5.1 seconds, its health is full again.
        Assert.Equal(4400, boss.hp);
        game.Run(5.1);
        Assert.Equal((5000, false), (boss.hp, boss.isLarva));
        boss.canTakeDamage = false;
        boss.TakeDamageByBomb(10);
        Assert.Equal(5000, boss.hp);
    }

    [Fact]
    public void Nothing_breaks_off_the_clip_of_its_death()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(1000, static boss => boss.hasDieAnim = true, ["A"]);
        boss.BossDes();
        boss.SwitchShotType(1, "");
        game.Step();
        Assert.Equal("Die", boss.currentClipName);
    }

    [Fact]
    public void The_last_beaten_boss_takes_its_bullets_along()
    {
        using var game = new TestGame();
        game.Load("Level");
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", new Vector2(0, 3));
        WKBossController first = SmallBoss.Make(setUp: static boss => boss.hasDieAnim = true), second = SmallBoss.Make(setUp: static boss => boss.hasDieAnim = true);
        first.BossDes();
        // The second boss is still in the battle, so the bullet has to stay.
        Assert.True(shot.Host.Active);
        second.BossDes();
        game.Step(2);
        Assert.False(shot.Host.Active);
        Assert.DoesNotContain(second.Host.AllInChildren<Collider>(), static collider => collider.On);
    }
}
