/*
 * Fires arms in a test scene and checks how many shots one use releases at each level, and that
 * arms deal damage while in use but stop doing so after Stop. Take builds a small battle by hand
 * for the counting test, while the second test lets ArmRange set up each arm and measure its
 * damage. Both rely on Flying, which joins the hosts of bullet controllers and of collide modules,
 * to see what is in the air.
 */
namespace Torvane;

public class ArmTests
{
    /// <summary>Why an arm hurts nobody on a range where nobody shoots.</summary>
    static readonly string[] harmless = [];

    /// <summary>
    /// A TestGame has to exist before this is called. SkillLevel is set after Initialize, and the
    /// caller still calls OnActivationLevelUp before the arm is used.
    /// </summary>
    static RaduvizoZSkill Take(string name, int level)
    {
        new SceneObject("Battle") { new Field { isRaduvizoZ = true } }.Place();
        new SceneObject("Statuses") { new EffectManager() }.Place();
        var arm = Content.Load("Run/" + name).Make<RaduvizoZSkill>();
        arm.Initialize(new SceneObject("Ship", at: new(0, -5)).Place().Transform);
        arm.SkillLevel = level;
        return arm;
    }

    static IEnumerable<SceneObject> Flying() => Scenes.FindAll<BulletController>().Select(static bullet => bullet.Host).Concat(Scenes.FindAll<Collide2DModule>().Select(static shot => shot.Host));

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
        // Levels count from 1 and the array from 0, so NoviceGun at level 3 is held against
        // shots[2], which is 5.
        for (var level = 1; level <= shots.Length; level++)
        {
            using var game = new TestGame();
            var arm = Take(name, level);
            arm.OnActivationLevelUp();
            arm.IsCoolDownChange = false; // the clock stays still: one use only
            HashSet<SceneObject> seen = [];
            arm.SkillActivation();
            for (var frame = 0; frame < 72; frame++)
            {
                // Collected before each step, so shots that SkillActivation releases at once are
                // seen too. The set counts a host once however many frames it flies, and shots
                // that leave later in a burst still add up.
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
                var name = ArmRange.Arms[i].Name;
                range.Take(i, level, isBoss: false);
                game.Run(10);
                Assert.True(range.Dealt > 0.5 || harmless.Contains(name), $"{name} at level {level} does {range.Dealt}");
                range.Arm.Stop();
                game.Run(6); // what burns goes out
                // Lost is read twice, 2 seconds apart. Equal values mean that nothing hurts any
                // more, and the name in the tuple tells which arm failed.
                var before = range.Lost;
                game.Run(2);
                Assert.Equal((name, before), (name, range.Lost));
                Assert.Empty(Flying().Where(shot => shot.Get<EBull>() == null).Select(static shot => shot.Path));
            }
        LaunchOptions.Current.Level = 0;
    }
}
