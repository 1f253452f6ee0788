/*
 * Builds the cold attacks: the icicle, the frost it throws, the mark on the ground and the burst
 * at its end. Throwing makes a grid thrower that bosses can use too; for each throw it spawns a
 * FrostMark that lasts as long as the ball flies. The Frost prefab runs on its own clip, which
 * explodes at landing and later puts it away. Thrower, mark and clip all take their time from
 * Flight, and sizes come from Reach, so the parts stay in step.
 */
namespace Torvane;

/// <summary>Cold: it slows the ship's gun, and more of it freezes the ship. None of it kills.</summary>
static class WinterTemplates
{
    /// <summary>
    /// Reach is the blast radius and also sets the size of mark and field; Flight is the ball's
    /// time in the air.
    /// </summary>
    const float Reach = 1.25f, Flight = 1.4f;
    /// <summary>
    /// Marks and cold ground are drawn with the low order, the ball and its blast with the high
    /// one.
    /// </summary>
    const int Beneath = -9, Order = 31;

    static readonly Color pale = Color.Hex("#D8D0FF"), deep = Color.Hex("#8A7AE8");

    /// <summary>Throws frost at marked ground, and is cold even when it breaks.</summary>
    [Template("Pools/EnemyIcicle")]
    static SceneObject Icicle() => EnemyTemplates.Build("EnemyIcicle", "icicle", setUp: static enemy =>
    {
        var thrower = Throwing(1);
        // The Habit sits on the thrower's own object, which exists already because Throwing has
        // put the thrower into one.
        thrower.Host.Add(new Habit { enemy = enemy, act = thrower.ThrowObjects, every = 4.5f });
        enemy.wrapper.Host.Add(thrower.Host);
        (enemy.specialExplosionPrefab, enemy.specialExplosionAudio) = (Content.Load("Pools/IcicleBurst"), ["Run Glass"]);
    });

    /// <summary>For enemies and bosses: the frost comes down where the ship flies.</summary>
    public static WKGridThrower Throwing(int balls)
    {
        // The grid covers x from -3.2 to 3.2 and y from -5.75 to -0.25, the lower part of the
        // field, where the ship flies.
        var thrower = new WKGridThrower
        {
            objectPrefab = Content.Load("Pools/Frost"), numThrows = balls, throwGap = 0.2f, jumpPower = 2,
            jumpDuration = Flight, landingMethod = null, soundEffect = new() { clips = ["Enemy Shot 2"], volume = 0.5f },
            grid = new() { numCols = 5, numRows = 5, gridWidth = 6.4f, gridHeight = 5.5f, gridCenter = new(0, -3) },
        };
        // The mark is given back after the seconds passed in with the throw, so it needs no timer
        // of its own.
        thrower.onThrow = static (place, seconds) => PoolUtils.Despawn(PoolUtils.Spawn("FrostMark", place), seconds);
        // The object is not kept in a variable, but the thrower now has a Host, and callers reach
        // it through that.
        _ = new SceneObject("Frost") { thrower, thrower.grid };
        return thrower;
    }

    /// <summary>
    /// The ring closes from 1.3 to 0.95 of its size during the flight. It ends at 1.25 * 2.1 * 0.95
    /// = 2.49, close to twice Reach, and so shows the true edge of the blast at landing.
    /// </summary>
    [Template("Pools/FrostMark")]
    static SceneObject Mark() => new("FrostMark")
    {
        new SpriteRenderer("engine/ring") { Size = new(Reach * 2.1f), Color = pale.Fade(0.8f), Order = Beneath },
        new Animator { new Clip("Close", Flight).Scale("", (0, 1.3f), (Flight, 0.95f)) },
    };

    /// <summary>A ball of snow on its way, a blast, and a field that stays cold.</summary>
    [Template("Pools/Frost")]
    static SceneObject Frost()
    {
        // 4.8 in all: 1.4 of flight and 3.4 of cold ground.
        const float End = Flight + 3.4f;
        // Listed in disableOnExp, so the ball goes out when the blast comes.
        var ball = new SceneObject("Ball")
        {
            new SpriteRenderer("engine/glow") { Size = new(0.9f), Color = deep, Look = BossKit.Light, Order = Order },
            new SceneObject("Flake") { new SpriteRenderer("effects/frost") { Size = new(0.55f), Order = Order + 1 }, new WKSpin { speed = 260 } },
        };
        var blast = new Particles("engine/smoke")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(14)], From = Emitter.Circle(0.2f), Lifetime = (0.4f, 0.8f), Speed = (1, 2.6f),
            Drag = 3, Size = (0.4f, 0.9f), Angle = (0, 360), Colors = new Gradient(Color.White, deep).Fade((0, 0.8f), (1, 0)), Order = Order,
        };
        // The field has no size until 1.4, is full at 1.6, stays so until 4.4 and has shrunk to
        // nothing at 4.8. Explode comes at 1.4 and Deactivate at 4.8, so the ground is gone from
        // sight just as the object is put away.
        var anim = new Animator
        {
            new Clip("Attack", End)
                .Scale("Field", (0, 0), (Flight, 0), (Flight + 0.2f, 1), (End - 0.4f, 1), (End, 0)).Fade("Field", (0, 0), (Flight, 0), (Flight + 0.1f, 0.6f))
                .At(Flight, static (WKFreezingExplosion frost) => frost.Explode()).At(End, static (WKFreezingExplosion frost) => frost.Deactivate()),
        };
        return new("Frost")
        {
            anim,
            new WKFreezingExplosion
            {
                anim = anim, fxExp = blast, radius = Reach, expTemp = -16, tempPerSec = -12, acExp = "Shield Break", disableOnExp = [ball],
            },
            ball,
            new SceneObject("Field")
            {
                new SpriteRenderer("effects/frost") { Size = new(Reach * 1.7f), Color = deep, Order = Beneath },
                new SceneObject("Edge") { new SpriteRenderer("engine/ring") { Size = new(Reach * 2.1f), Color = deep.Fade(0.7f), Order = Beneath } },
            },
            new SceneObject("Blast") { blast },
        };
    }

    /// <summary>Who is near when it breaks is cooled, and its neighbours are wet: lightning likes that.</summary>
    [Template("Pools/IcicleBurst")]
    static SceneObject Shatter() => new("IcicleBurst")
    {
        new WKElementalAoeHit { tempPerHit = -10, radius = 1.6f },
        new WKElementalAoeHitEnemy { element = ElementalStatus.Wet, duration = 4, radius = 1.6f },
        new EffectRelease { time = 1 },
        new Particles("enemies/shard")
        {
            Loop = false, Duration = 0.1f, Bursts = [new(12)], From = Emitter.Circle(0.2f), Lifetime = (0.4f, 0.8f),
            Speed = (1.5f, 4), Drag = 2, Gravity = new(0, -2), Size = (0.12f, 0.3f), Angle = (0, 360),
            Spin = (-500, 500), Colors = new Gradient(Color.White, pale).Fade((0, 1), (1, 0)), Order = 22,
        },
        new SceneObject("Cold")
        {
            new Particles("engine/ring")
            {
                // A size of 3.2 is twice the 1.6 radius of the two hits above, so the ring shows
                // how far they reach.
                Loop = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.4f, Speed = 0, Size = 3.2f,
                Sizes = new() { { 0, 0.1f }, { 1, 1 } }, Look = BossKit.Light, Colors = new Gradient(Color.White, deep).Fade((0, 0.9f), (1, 0)), Order = 21,
            },
        },
    };
}
