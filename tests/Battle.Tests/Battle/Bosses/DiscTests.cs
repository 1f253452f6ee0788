/*
 * A disc carries one shot set on each of its four faces and turns the next living one to the front
 * when a set has completed. Make builds it round a small boss whose four parts, A to D, belong to
 * faces 0 to 3, so killing a part closes its face. The tests ask for the next face directly, let
 * the disc run through a full round, or set helpers beside it that hold a face back or repair
 * parts.
 */
namespace Torvane;

public class DiscTests
{
    const int Faces = 4;

    static WKBoss_Disc Make(Action<WKBoss_Disc> setUp = null)
    {
        var boss = SmallBoss.Make(1000, null, ["A", "B", "C", "D"]);
        var disc = new WKBoss_Disc { owner = boss, rotDuration = 1, restDuration = 0.2f };
        var rim = new SceneObject("Rim") { disc };
        disc.rotContainer = rim.Transform;
        foreach (var part in boss.phase0Objs)
        {
            var set = new WKBossShotSet
            {
                animNames = ["Fire"], modules = [part],
                anim = new() { new Clip("Fire", 0.4f).At(0.3f, static (WKBossShotSet set) => set.OnComplete()).Next("Rest"), new Clip("Rest", 1, loop: true) },
            };
            rim.Add(new SceneObject("Face") { set, set.anim });
            disc.mainShotSets.Add(set);
        }
        // Runs before placing, so components added by a test enter the scene together with the
        // disc.
        setUp?.Invoke(disc);
        rim.Place();
        return disc;
    }

    /// <summary>
    /// The search starts beside face 0 and wraps: backwards from 0 comes 3, and with B and C dead 3
    /// is also next forwards. With B, C and D dead it comes back to 0.
    /// </summary>
    [Theory]
    [InlineData("", false, 1)]
    [InlineData("", true, 3)]
    [InlineData("BC", false, 3)]
    [InlineData("BCD", false, 0)]
    public void The_next_face_is_one_that_lives(string dead, bool isBackwards, int next)
    {
        using var game = new TestGame();
        var disc = Make();
        foreach (var name in dead)
            disc.owner.Part(name.ToString()).Kill(false);
        Assert.Equal(next, disc.GetNextAlive(isBackwards));
    }

    [Fact]
    public void Each_face_fires_in_front_and_the_disc_turns_more_than_once_round_between()
    {
        using var game = new TestGame();
        var disc = Make();
        disc.PlayShotSet();
        for (var round = 1; round <= Faces; round++)
        {
            var before = disc.rotContainer.LocalRotation;
            Assert.True(game.RunUntil(() => disc.curRound == round % Faces, 4));
            // One whole turn is added to the way to the next face, so the change must be at least
            // 360.
            Assert.InRange(MathF.Abs(disc.curRotation - before), 360, 540.1f);
            game.Run(1.1);
            // Faces lie 90 degrees apart, so after round n the disc stands at -90 * n; ShortWay
            // drops the whole turns. The wait of 1.1 lets the turn of 1 second end.
            Assert.Equal(0, WKUtils.ShortWay(disc.rotContainer.LocalRotation + round * 90), 0.1f);
        }
    }

    [Fact]
    public void A_closed_face_waits_for_the_end_of_its_pair()
    {
        using var game = new TestGame();
        var disc = Make(disc =>
        {
            disc.mainShotSets[1].discSkip = true;
            disc.Host.Add(new WKBoss_Disc_P0 { pairedSet = disc.mainShotSets[0], skips = [disc.mainShotSets[1]] });
        });
        // A still lives, so this call must not open B, and the search passes over it to 2. Only
        // after A is dead does the same call let B in.
        disc.Get<WKBoss_Disc_P0>().OnSetDie();
        Assert.Equal(2, disc.GetNextAlive(false));
        disc.owner.Part("A").Kill(false);
        disc.Get<WKBoss_Disc_P0>().OnSetDie();
        Assert.Equal(1, disc.GetNextAlive(false));
    }

    [Fact]
    public void The_mechanic_mends_the_worst_part_that_does_not_fire_and_raises_no_dead()
    {
        using var game = new TestGame();
        var disc = Make();
        var robot = new Enemy { hp = 100, maxHp = 100, isNotInWave = true };
        var arm = new SceneObject("Arm");
        var bot = new WKUFOBot { disc = disc, boss = disc.owner, enemy = robot, container = arm.Transform, anim = new() { new Clip("Look", 1, loop: true) } };
        new SceneObject("Bot") { bot, bot.anim, arm, new SceneObject("Robot", Layers.Enemy) { robot, new CircleCollider(0.2f) } }.Place();
        game.Step();
        // A is worst off but is the face in front, and D is dead, so C with 50 is chosen before B
        // with 200.
        foreach (var (name, health) in new[] { ("A", 10f), ("B", 200f), ("C", 50f) })
            disc.owner.Part(name).hp = health;
        disc.owner.Part("D").Kill(false);
        bot.OnDoneIntro();
        game.Run(0.2);
        Assert.Equal("C", bot.currentModule.Host.Name);
        Assert.Equal(1, bot.anim.Number("Working"));
        bot.OnRepair();
        Assert.Equal(disc.owner.Part("C").maxHp, disc.owner.Part("C").hp);
        robot.hp = 0;
        // Self-repair must not bring back a robot whose health is already 0.
        bot.OnSelfRepair();
        Assert.Equal(0, robot.hp);
    }
}
