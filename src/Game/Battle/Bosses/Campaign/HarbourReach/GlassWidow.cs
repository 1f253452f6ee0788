/*
 * Builds the boss design of level 20 and the eggs that its belly throws. Design sets the parts and
 * three phases of attacks; its Finish callback then gives the body what needs the boss itself: the
 * filter for pods and, above difficulty 1, a WidowHeir. Lay launches the WKEggSlotGroup that Eggs
 * hangs on the belly, whose slots load the template made by Egg, and such an egg turns into an
 * EnemyLaidPod. Pods, filter and WidowHeir are tied together by the id in Brood.
 */
namespace Torvane;

/// <summary>
/// The boss of level 20: a spider of glass that one sees her eggs through. Without her blades she lays them, and each hatches unless it is shot
/// in time; when the glass is gone she lets herself down on her thread, and swings over the field.
/// </summary>
static class GlassWidow
{
    /// <summary>
    /// Three places must agree on this id: the filter with its limit, the WKEgg that spawns a pod,
    /// and WidowHeir, which marks its own egg with it.
    /// </summary>
    public const string Brood = "pod";

    const int MostPods = 6;
    /// <summary>
    /// Seconds on the thread, for the gesture and for Lasts alike. The shot has to fit in: 20
    /// bullets with 0.24 between them take 19 * 0.24 = 4.56.
    /// </summary>
    const float Swinging = 5;

    /// <summary>
    /// Phase on a part is an index into Phases, from 0, and the shares add up to the whole health:
    /// two blades of 0.15, the head 0.3 and the belly 0.4 make 1. A part may attack outside its own
    /// phase, as the belly does when it lays in phase 1.
    /// </summary>
    [Boss(20)]
    static BossDesign Design(int difficulty) => new("GlassWidow")
    {
        Light = "#FF8AD8",
        Speaks = (2, "widow-head"),
        Size = new(2.2f, 2.4f),
        Parts =
        [
            .. BodyPlans.Spinner("widow-leg", new(0.3f, -0.1f), turns: [40, 14, -14]),
            new("Belly", "widow-belly", 0, 0.85f, 6)
            {
                Area = new(0, 0, 0.82f), Phase = 2, Share = 0.4f, Muzzle = new(0, 0), Beat = (0.04f, 1.6f), More = Eggs,
            },
            new("Glass", "widow-glass", 0, 0, 9) { On = "Belly", BurstsAt = 2 },
            new("Blade", "widow-blade", 0.42f, -0.3f, 10)
            {
                Twice = true, Area = new(0.4f, -0.55f, 0.6f, 1.5f, -8), Phase = 0, Share = 0.15f, Muzzle = new(0.24f, -1.05f), Sway = (3, 2.6f),
            },
            new("Head", "widow-head", 0, -0.3f, 12) { Area = new(0, -0.25f, 0.66f), Phase = 1, Share = 0.3f, Muzzle = new(0, -0.85f), Sway = (2, 3.4f) },
        ],
        Phases =
        [
            [BossAttacks.Needles("Blade"), BossAttacks.Curtain("Blade"), BossAttacks.Splinters("Head")],
            [BossAttacks.Fan("Head", ways: 5), Lay(difficulty).First() with { Rounds = 3 }, BossAttacks.Tide("Head")],
            [BossAttacks.Burst("Belly"), Swing, BossAttacks.Ring("Belly").Then(BossAttacks.Splinters("Head"))],
        ],
        Finish = (boss, body) =>
        {
            // Phase 1, skill 1 is Phases[1][1], the laying, as both count from 0. Whoever moves
            // that attack in the list must change these numbers too, or the limit falls on another
            // attack.
            var filter = new WKBossSkillFilter_Egg { boss = boss, phase = 1, skill = 1, maxUnits = MostPods, spawnId = Brood };
            body.Add(filter);
            boss.onFilterPhaseShots += filter.FilterPhaseShots;
            if (difficulty > 1)
                body.Add(new WidowHeir { mother = boss });
        },
    };

    /// <summary>
    /// The launch looks for the slot group among the children of the hub's owner, so Eggs must hang
    /// below it. On difficulty 1 there is no WidowHeir to find, and End does nothing.
    /// </summary>
    static BossAttack Lay(int difficulty) => BossAttacks.Do("Belly", static hub => hub.owner.InChildren<WKEggSlotGroup>().Launch())
        with
    { Gesture = Gestures.Swell, Times = difficulty == 3 ? 6 : 4, Between = 0.5f, Rest = 2.5f, End = static hub => hub.Get<WidowHeir>()?.Lay() };

    /// <summary>To and fro, and what she drops on her way falls in a wave.</summary>
    static BossAttack Swing => new("Belly", static () => new QorLinearShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 20, _Angle = 180, _BetweenDelay = 0.24f, _BulletSpeed = 2.1f, shotAudioClip = "Enemy Shot 2",
    })
    {
        Gesture = static (posture, _, start, shot) =>
        {
            // Keys 0.1 s apart trace two full swings. A quarter swing, at 0.625 s, gives x = 2.1,
            // y = 0.1 * 4.41 - 1.5 = -1.06 and a tilt of atan(2.1 / 7), nearly 17 degrees; in the
            // middle she hangs lowest, at -1.5.
            const float Thread = 7, Width = 2.1f, Depth = 1.5f, Turns = 2, Key = 0.1f;
            posture.Move("", (start, 0, 0));
            posture.Turn("", (start, 0));
            for (var at = 0f; at <= Swinging; at += Key)
            {
                var x = Width * MathF.Sin(at / Swinging * Turns * MathF.Tau);
                posture.Move("", (shot + at, x, 0.1f * x * x - Depth));
                posture.Turn("", (shot + at, float.RadiansToDegrees(MathF.Atan(x / Thread))));
            }
            // The swing ends at x = 0, so she just rises by Depth here. The 0.9 s for it fit into
            // the Rest of 1.6.
            posture.Move("", (shot + Swinging + 0.9f, 0, 0));
            posture.Turn("", (shot + Swinging + 0.9f, 0));
        },
        Warning = 1.2f, Lasts = Swinging, Rest = 1.6f,
        Arm = static () =>
        {
            // The points are local, from the middle to 12 above it, so the thread moves and tilts
            // with its object and needs no keys.
            var thread = new LineRenderer("engine/beam", 0.12f) { InWorld = false, Color = Color.Hex("#FFD0F0"), Order = 4 };
            thread.Set(default, new(0, 12));
            return new("Thread") { thread };
        },
    };

    /// <summary>Six of them, in a ring. What she drops hangs in the field as a pod.</summary>
    static SceneObject Eggs()
    {
        // Slot i sits at i * 60 + 30 degrees: 30, 90, 150 and so on up to 330.
        const int Slots = 6;
        var group = new WKEggSlotGroup();
        var eggs = new SceneObject("Eggs") { group };
        for (var i = 0; i < Slots; i++)
            eggs.Add(new SceneObject("Slot", at: WKUtils.PointOnArc(0.55f, i * 360f / Slots + 30))
            {
                new WKEggSlot { eggPrefabs = [Content.Load("Bosses/WidowEgg")], loadTime = 1.5f, group = group },
            });
        return eggs;
    }

    [Template("Bosses/WidowEgg")]
    static SceneObject Egg()
    {
        var look = new SceneObject("Look") { new SpriteRenderer("bosses/widow-egg") { Order = 8 } };
        // The clips find the picture by the name "Look", so a new name for that object must be
        // given here too.
        var anim = new Animator
        {
            new Clip("Ready", 1.4f, loop: true).Scale("Look", (0, 0.9f), (0.7f, 1), (1.4f, 0.9f)),
            new Clip("Drop", 1).Turn("Look", (0, 0), (1, 300)).Scale("Look", (0, 1), (1, 1.3f)),
        };
        var shards = new Particles("enemies/shard")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(8)], From = Emitter.Circle(0.1f), Lifetime = (0.3f, 0.6f),
            Speed = (1, 2.6f), Gravity = new(0, -3), Size = (0.1f, 0.22f), Angle = (0, 360), Spin = (-400, 400),
            Colors = new Gradient(Color.White, Color.Hex("#E05AC0")).Fade((0, 1), (1, 0)), Order = 30,
        };
        return new("WidowEgg")
        {
            look, anim, new SceneObject("Shards") { shards },
            new WKEgg
            {
                anim = anim, psSpawn = shards, visualContainer = look, speed = 2.4f, spawnTime = [0.7f, 1.3f],
                unitPrefab = Content.Load("Pools/EnemyLaidPod"), spawnId = Brood,
            },
        };
    }
}
