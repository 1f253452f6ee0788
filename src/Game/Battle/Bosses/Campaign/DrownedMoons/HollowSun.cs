/*
 * Describes a boss whose plates ride on a spinning ring, and the two attacks that are its own.
 * Pull builds an undertow that an animator switches on and off. Strike goes through the Swarm that
 * Finish puts on the body, so Finish must have found the plates before it fires. Swarm then sends
 * some of them to places marked round the ship and back to their slots on the ring.
 */
namespace Torvane;

/// <summary>
/// The boss of level 56: a ring of fire round nothing. Its hole pulls until its fuel is gone, and at last the plates that circle it strike out.
/// </summary>
static class HollowSun
{
    /// <summary>
    /// Both the parts and the lookup in Finish count by this, the parts from 0 and their names from
    /// 1. They stand 60 degrees apart at radius 1.5: Plate2 is at about (1.3, 0.75), turned by -60.
    /// </summary>
    const int Plates = 6;
    const float Fuel = 40;

    /// <summary>
    /// The shares add up to one, with both flares counted: 2 × 0.15 + 0.3 + 0.4.
    /// </summary>
    [Boss(56)]
    static BossDesign Design(int difficulty) => new("HollowSun")
    {
        Light = "#FFB070",
        Size = new(2.8f, 2.6f),
        Parts =
        [
            new("Flare", "hollow-flare", 0.85f, 0, 2)
            {
                Twice = true, Area = new(0.55f, 0, 0.62f), Phase = 0, Share = 0.15f, Muzzle = new(0.44f, -0.02f), Sway = (7, 2.3f),
            },
            new("Heart", "hollow-core", 0, 0, 5)
            {
                Size = 1.2f, Area = new(0, 0, 0.74f), Phase = 2, Share = 0.4f, Muzzle = new(0, 0), Beat = (0.03f, 1.7f), More = Glow,
            },
            new("Iris", "hollow-iris", 0, 0, 7) { Size = 1.2f, Area = new(0, 0, 0.82f), Phase = 1, Share = 0.3f, Muzzle = new(0, 0) },
            new("Ring", null, 0, 0, 0) { Spins = -38 },
            .. Enumerable.Range(0, Plates)
            .Select(static i => new BossPart($"Plate{i + 1}", "hollow-plate",
            1.5f * MathF.Sin(i * MathF.Tau / Plates), 1.5f * MathF.Cos(i * MathF.Tau / Plates), 9)
            {
                On = "Ring", Turn = -i * 360f / Plates, More = static () => new("Edge", Layers.EnemyBullet, tag: "Ebull") { new CircleCollider(0.3f) },
            }),
        ],
        Phases =
        [
            [BossAttacks.Whirl("Heart"), BossAttacks.Aim("Flare"), BossAttacks.Blades("Flare")],
            [BossAttacks.Fan("Iris", ways: 5), Pull(difficulty).First(), BossAttacks.Gate("Iris")],
            [BossAttacks.Burst("Heart", bullets: 14), Strike, BossAttacks.Storm("Heart")],
        ],
        Finish = (boss, body) =>
        {
            body.Add(new Swarm
            {
                thrown = difficulty == 1 ? 2 : 3, plates = [.. Enumerable.Range(1, Plates).Select(number => body.Transform.Find($"Ring/Plate{number}"))],
            });
            PhaseClock.Set(boss, Fuel);
        },
    };

    /// <summary>
    /// The clip ends at the scale it began with, 0.92, so the loop has no jump.
    /// </summary>
    static SceneObject Glow() => new("Corona")
    {
        new SpriteRenderer("engine/glow") { Size = new(6.4f), Color = Color.Hex("#FF6A1A").Fade(0.6f), Look = new() { Additive = 1 }, Order = 1 },
        new Animator { new Clip("Breathe", 2.6f, loop: true).Scale("", (0, 0.92f), (1.3f, 1.08f), (2.6f, 0.92f)) },
    };

    /// <summary>On Crazy it comes in beats.</summary>
    static BossAttack Pull(int difficulty) => new("Iris", null)
    {
        Gesture = Gestures.Spin, Warning = 1, Lasts = 4.5f, Rest = 1,
        Arm = () =>
        {
            var arm = new SceneObject("Pull") { Sun.Undertow(6, new() { speed = difficulty == 3 ? 3 : 1.7f }) };
            // The beat is off for 0.65 seconds and on for 0.65, so a speed of 3 averages 1.5, near
            // the steady 1.7. The other clip waits 0.8 seconds and, at 9 seconds, outlasts the
            // attack.
            arm.Add(difficulty == 3
                ? new Animator { new Clip("Beat", 1.3f, loop: true).Show("Undertow", (0, false), (0.65f, true)) }
                : new Animator { new Clip("Flow", 9).Show("Undertow", (0, false), (0.8f, true)) });
            return arm;
        },
    };

    static BossAttack Strike => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Swarm>().Strike()) with { Gesture = Gestures.Swell, Rest = 3 };

    /// <summary>Its plates. Some of them fly at marked places round the ship, and come back.</summary>
    sealed class Swarm : Component
    {
        const float Sign = 0.8f, Away = 1.3f, Back = 1.2f, Between = 1.7f, Edge = 3;

        public Transform[] plates;
        /// <summary>
        /// Must not exceed the number of plates, since Strike indexes them by it.
        /// </summary>
        public int thrown = 3;

        public void Strike()
        {
            if (PlayerController.Instance is not { } ship)
                return;
            // Shuffled in place so that other plates fly each time; nothing here relies on their
            // order.
            plates.Shuffle();
            // The first goes left of the ship, the second at it, the third right. With the ship at
            // x = 2 they aim at 0.3, 2 and 3, the last held back from 3.7 by Edge. With two
            // thrown, the right one is missing.
            for (var i = 0; i < thrown; i++)
                Run(Fly(plates[i], new(Math.Clamp(ship.Transform.Position.X + (i - 1) * Between, -Edge, Edge), ship.Transform.Position.Y)));
        }

        IEnumerator<Wait> Fly(Transform plate, Vector2 to)
        {
            // The mark lasts through the warning and the flight, 2.1 seconds, and so goes as the
            // plate arrives.
            PoolUtils.Despawn(PoolUtils.Spawn("GroundMark", to), Sign + Away);
            yield return Sign;
            SoundManager.instance.PlaySoundFx("Dash", 1, 0.1f);
            // Whatever local position the plate has now becomes its home, so it must be resting in
            // its slot when this runs.
            var home = plate.LocalPosition;
            // Flies out in world space, so the spinning ring doesn't bend its way, but returns in
            // the ring's own space, because the slot has moved on meanwhile.
            plate.MoveTo(to, Away).With(Ease.Linear).Then(() => plate.LocalMoveTo(home, Back).With(Ease.InOutQuad));
        }
    }
}
