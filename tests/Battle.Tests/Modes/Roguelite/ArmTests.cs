/*
 * Checks the arms of a run: their tables and cards, the number of their shots, their strength, and
 * that they end when stopped. Tests of a single arm use Take, which sets up a bare battle with a
 * ship and leaves the firing to the test. Tests that go through all arms use ArmRange, which
 * changes the arm and sums up the harm done. Both need a living TestGame, and ArmRange is built
 * after the launch level has been set to 11, which goes back to 0 at the end.
 */
namespace Torvane;

public class ArmTests
{
    /// <summary>They wait for shots or for company, and have a test of their own.</summary>
    static readonly string[] guards = ["ElectricBallProtection", "FeedbackField", "IceBallProtection", "SilentShockWave", "SummonBoomerang"];

    /// <summary>
    /// The field with its mode is placed before the arm is made, and the arm gets its ship before
    /// its level. The ship stands at (0, -5), so what is placed at a higher y is ahead of it.
    /// </summary>
    static RaduvizoZSkill Take(string name, int level)
    {
        new SceneObject("Battle") { new Field { Mode = BattleMode.Of(GamePlayMode.RaduvizoZ) } }.Place();
        var arm = Content.Load("Run/" + name).Make<RaduvizoZSkill>();
        arm.Initialize(new SceneObject("Ship", at: new(0, -5)).Place().Transform);
        arm.SkillLevel = level;
        return arm;
    }

    /// <summary>
    /// Searches anew each time it is gone through. An object that has both components comes twice,
    /// so whoever counts must put them into a set.
    /// </summary>
    static IEnumerable<SceneObject> Flying() =>
        Scenes.FindAll<BulletController>().Select(static bullet => bullet.Host).Concat(Scenes.FindAll<Collide2DModule>().Select(static shot => shot.Host));

    [Fact]
    public void Every_arm_has_its_figures()
    {
        using var game = new TestGame();
        // Goes one way only: an arm in the content must be in the list, but a listed name without
        // content passes here.
        Assert.Empty(Content.All("Run/").Select(static arm => arm.Name).Except(RaduvizoZSkillSO.Arms));
    }

    /// <summary>Where the card of a level promises more, the table has more.</summary>
    [Fact]
    public void A_card_promises_what_the_table_has()
    {
        using var game = new TestGame();
        // Maps the words on a card to the figures that must rise. Cooldowns are negated because
        // less is better there: from 5 to 4 seconds is from -5 to -4, a rise. Where two tables are
        // given, a rise in one of them is enough.
        Dictionary<string, Func<RaduvizoZSkillSO, float[][]>> promises = new()
        {
            ["Hits harder"] = static skill => [skill.Damages], ["Reaches further"] = static skill => [skill.AOERanges],
            ["Lasts longer"] = static skill => [skill.ExistTimes, skill.EffectTimes],
            ["Ready sooner"] = static skill => [[.. skill.CoolDowns.Select(static seconds => -seconds)]],
        };
        // Tables count from 0 and levels from 1, so values[level] belongs to level + 1. With level
        // at 1 the card of level 2 is held against values[1] and values[0]. An empty table keeps
        // no promise.
        var broken =
            from arm in Content.All("Run/")
            let skill = RaduvizoZSkillSO.Read(arm.Name, RaduvizoZSkill.TYPE.ACTIVE)
            where skill.CardData.WeaponName == default
            from level in Enumerable.Range(1, RaduvizoZSkill.MAX_LEVEL - 1)
            let card = skill.CardData.GetLocalizeStatDescriptions(level)
            from promise in promises
            where card.Contains(promise.Key, StringComparison.Ordinal)
                && !promise.Value(skill).Any(values => values.Length > 0 && values[level] > values[level - 1])
            select $"{arm.Name}, level {level + 1}: {card}";
        Assert.Empty(broken);
    }

    /// <summary>No run may stand still before a box that its gun cannot open.</summary>
    [Fact]
    public void Every_gun_opens_boxes()
    {
        // Each gun gets a game of its own, so that no shot of the one before can hit the box.
        // Names without content and arms that are no WeaponSkill are passed over.
        foreach (var name in RaduvizoZSkillSO.Arms.ToArray())
        {
            using var game = new TestGame();
            if (!Content.Exists("Run/" + name) || Take(name, 1) is not WeaponSkill gun)
                continue;
            var box = PoolUtils.Spawn<RaduvizoZSkillBox>("RaduvizoZSkillBox", new(0, 1));
            game.Run(2.6f);
            gun.SkillExecute();
            // One use has to bring the box down to 7 or less in time.
            Assert.True(game.RunUntil(() => box.CurrentHealth <= 7, 5), name);
        }
    }

    /// <summary>
    /// The numbers after the name are the shots at level 1, 2 and so on: NoviceGun lets fly 3 at
    /// its first level and 9 at its fifth.
    /// </summary>
    [Theory]
    [InlineData("NoviceGun", 3, 4, 5, 7, 9)]
    [InlineData("TechMissile", 4, 6, 8, 10, 12)]
    [InlineData("TaserGun", 3, 4, 5, 6, 8)]
    [InlineData("BlastCannon", 1, 1, 2, 2, 3)]
    [InlineData("FrozenGun", 4, 6, 8, 10, 12)]
    [InlineData("ToxicCannon", 3, 4, 5, 6, 7)]
    [InlineData("WizardShotgun", 2, 3, 4, 5, 6)]
    [InlineData("BloodCannon", 3, 4, 5, 6, 8)]
    [InlineData("SlashGun", 2, 2, 4, 6, 8)]
    [InlineData("CriticalSword", 2, 3, 3, 3, 4)]
    [InlineData("TwinPiercer", 2, 2, 4, 4, 4)]
    [InlineData("TrackingMissile", 2, 2, 2, 2, 2)]
    public void A_use_lets_fly_what_its_level_has(string name, params int[] shots)
    {
        for (var level = 1; level <= shots.Length; level++)
        {
            using var game = new TestGame();
            var arm = Take(name, level);
            arm.OnActivationLevelUp();
            arm.IsCoolDownChange = false; // the clock stays still: one use only
            HashSet<SceneObject> seen = [];
            arm.SkillActivation();
            // Looks before each step, so that shots made by the activation itself are seen too.
            // The set counts a shot once however many frames it flies, and 72 frames leave time
            // for those that come late.
            for (var frame = 0; frame < 72; frame++)
            {
                seen.UnionWith(Flying());
                game.Step();
            }
            Assert.Equal((level, shots[level - 1]), (level, seen.Count));
        }
    }

    [Fact]
    public void Every_arm_hurts_and_ends_when_it_is_stopped()
    {
        using var game = new TestGame();
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        game.Step();
        for (var i = 0; i < ArmRange.Arms.Length; i++)
            foreach (var level in new[] { 1, RaduvizoZSkill.MAX_LEVEL })
            {
                // The guards may do nothing here, but they too must end. After the stop and a
                // pause, the harm must stay the same for two more seconds, and nothing may be in
                // flight except what carries EBull.
                var name = ArmRange.Arms[i].Name;
                range.Take(i, level, isBoss: false);
                game.Run(12);
                Assert.True(range.Dealt > 0.2 || guards.Contains(name), $"{name} at level {level} does {range.Dealt}");
                range.Arm.Stop();
                game.Run(6); // what burns goes out
                var before = range.Lost;
                game.Run(2);
                Assert.Equal((name, before), (name, range.Lost));
                Assert.Empty(Flying().Where(shot => shot.Get<EBull>() == null).Select(static shot => shot.Path));
            }
        LaunchOptions.Current.Level = 0;
    }

    /// <summary>Whoever tunes an arm writes its new strength here: damage a second at its first level and at its last, in units of the ship's attack.</summary>
    [Fact]
    public void Each_arm_is_as_strong_as_it_was_tuned_at_each_use_and_leaves_what_its_card_names()
    {
        Dictionary<string, (double Weak, double Strong)> tuned = new()
        {
            ["BlastCannon"] = (3.3, 16), ["BloodCannon"] = (11, 30), ["BouncyGun"] = (5.9, 41), ["CriticalSword"] = (14, 20), ["DefendSquad"] = (3.5, 40),
            ["ElectricBallProtection"] = (2.8, 108), ["ElectricStorm"] = (3.6, 42), ["EnergyBall"] = (3.3, 33), ["EnergyBola"] = (0.5, 22),
            ["FireSpirit"] = (0, 40), ["FrozenGun"] = (9.1, 17), ["IceSpears"] = (5.3, 47), ["LaserCorp"] = (2.4, 36), ["LightGun"] = (6.1, 18),
            ["MachineGun"] = (5.3, 39), ["MassGenocide"] = (4.3, 48), ["MeteorShower"] = (3.4, 44), ["MiniReinforcement"] = (2.1, 30),
            ["NoviceGun"] = (9.7, 24), ["SlashGun"] = (9.2, 23), ["SoulReaper"] = (1.0, 34), ["SpaceDagger"] = (3.1, 34), ["SpreadThunder"] = (4.5, 40),
            ["SummonBoomerang"] = (16, 200), ["SummonSuicideSquad"] = (2.2, 36), ["SuperLaser"] = (1.4, 9), ["TaserGun"] = (7.5, 23),
            ["TechMissile"] = (4.1, 8), ["ToxicCannon"] = (9.2, 22), ["TrackingMissile"] = (2.8, 15), ["TurretConstuction"] = (5.1, 36),
            ["TwinPiercer"] = (2.9, 43), ["WizardShotgun"] = (13, 22),
        };
        // The strength at the last level may be off by a quarter: 16 passes from 12 to 20. The
        // first level may be half or double, so 3.3 passes from 1.65 to 6.6; a known 0 is not
        // compared, since nothing can be divided by it.
        const double Luck = 0.25;
        using var game = new TestGame();
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        game.Step();
        List<string> wrong = [];
        for (var i = 0; i < ArmRange.Arms.Length; i++)
        {
            var name = ArmRange.Arms[i].Name;
            // Guards do their work only in company, so the enemies are put around the ship for
            // them.
            range.isAmid = guards.Contains(name);
            HashSet<AOEDamage.EFFECT> left = [];
            Take(1);
            var weak = Use();
            Take(RaduvizoZSkill.MAX_LEVEL);
            // Two uses in a row show an arm that fades: 20 and then 11 is wrong, because 11 is
            // below 0.6 of 20. Arms that are not in the table are checked only for the effects
            // they leave.
            double first = Use(), second = Use(), strong = (first + second) / 2;
            if (tuned.TryGetValue(name, out var known)
                && (Math.Abs(strong / known.Strong - 1) > Luck || known.Weak > 0 && Math.Abs(Math.Log2(weak / known.Weak)) > 1 || second < 0.6 * first))
                wrong.Add($"{name}: ({weak:0.0}, {strong:0.0}), not {known}; the last level did {first:0.0}, then {second:0.0}");
            foreach (var status in range.Arm.Data.Effects.Except(left))
                wrong.Add($"{name} leaves no {status}");

            // Hides the Take of the class within this test. Stopping and waiting come first, so
            // that shots of the level before do not count for the next.
            void Take(int level)
            {
                range.Arm.Stop();
                game.Run(1); // what is in the air
                range.Take(i, level, isBoss: false);
            }

            // What it does in one cooldown, or in a few short ones.
            double Use()
            {
                const int Least = 6;
                var (pause, before) = (range.Arm.Data.CoolDown, range.Lost);
                // Takes whole cooldowns that last six seconds or more together, so that no use is
                // cut in half: a pause of 4 gives 8 seconds, a pause of 9 gives 9. The pause must
                // be above 0.
                var seconds = pause * Math.Ceiling(Least / pause);
                for (var frame = 0; frame < seconds * 60; frame++)
                {
                    game.Step();
                    // An effect is known by the place of its icon, so effectIcons must keep the
                    // order of the enum.
                    foreach (var sign in Scenes.FindAll<UIEffectIndicator>())
                        left.Add((AOEDamage.EFFECT)Array.IndexOf(sign.effectIcons, sign.iconRender.Picture));
                }
                return (range.Lost - before) / seconds / ShipStatsManager.Instance.TotalATK;
            }
        }
        // Set back before the assertion, so that a wrong figure does not leave the level to later
        // tests.
        LaunchOptions.Current.Level = 0;
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>An enemy comes close to the ship and fires at it.</summary>
    [Theory]
    [InlineData("ElectricBallProtection", true, false)]
    [InlineData("FeedbackField", true, false)]
    [InlineData("SummonBoomerang", true, false)]
    [InlineData("IceBallProtection", false, true)]
    [InlineData("SilentShockWave", false, true)]
    public void Guards_hurt_or_hinder_who_comes_near(string name, bool hurts, bool hinders)
    {
        using var game = new TestGame();
        var arm = Take(name, RaduvizoZSkill.MAX_LEVEL);
        // Stands 2.5 ahead of the ship, with health enough to outlast the test, so that any loss
        // shows as hurt.
        var enemy = EnemyPages.Bring("EnemyNew", 0, new(0, -2.5f), null, 100_000);
        enemy.isFire = false;
        arm.SkillExecute();
        arm.SkillActivation();
        var hindered = false;
        for (var frame = 0; frame < 480; frame++)
        {
            // Three shots a second start from the enemy and name it as their owner, so that an arm
            // which answers fire has somebody to answer.
            if (frame % 20 == 0)
                PoolUtils.Spawn<EBull>("UniXEBullNormal", enemy.Transform.Position).fireEnemy = enemy;
            game.Step();
            // Kept once seen, since the enemy may have thawed by the last frame. Both answers must
            // fit exactly: a guard that should only hurt may not hinder.
            hindered |= enemy.checkFrozen || enemy.isStopFire;
        }
        Assert.Equal((hurts, hinders), (enemy.hp < 100_000, hindered));
    }
}
