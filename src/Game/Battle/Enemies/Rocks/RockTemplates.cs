/*
 * Builds the three kinds of rock, the debris of a broken one and the laser rocket. The rocks share
 * Build, which fills a Stone with arrays that run from small to large and leaves their colliders
 * and embers off. The special and electric rocks add their differences before or after that call.
 * The laser rocket is driven by one clip, which blinks the mark, shows the beam, plays the sounds
 * and finally sends the rocket back to its pool.
 */
namespace Torvane;

/// <summary>Rocks, what is left of them, and the laser rocket.</summary>
static class RockTemplates
{
    static readonly Look light = new() { Additive = 1 };

    /// <summary>From small to large: how far it reaches, and the names of its two pictures.</summary>
    static readonly (float Radius, string Name)[] looks = [(0.26f, "small"), (0.4f, "medium"), (0.62f, "large")];

    [Template("Pools/Rock")]
    static SceneObject Rock() => Build("Rock");

    /// <summary>The special missions have but one size, and they burst.</summary>
    [Template("Pools/StoneSpecial")]
    static SceneObject Special()
    {
        var rock = Build("StoneSpecial");
        var stone = rock.Get<Stone>();
        // Index 1 is the medium collider, radius 0.4, which fits the medium picture that Build
        // gives the sprite at first. Build leaves the colliders off, so this one has to be
        // switched on here.
        stone.hasOneLook = stone.bCol2D[1].On = true;
        return rock;
    }

    [Template("Pools/ElectricRock")]
    static SceneObject Electric()
    {
        // The collider's radius. The ring is drawn 0.85 * 2.2 = 1.87 across, a little wider than
        // the 1.7 that hurts, and the bolts start within 0.68.
        const float Reach = 0.85f;
        var current = new SceneObject("Current", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new CircleCollider(Reach), new SpriteRenderer("engine/ring") { Size = new(Reach * 2.2f), Color = Color.Hex("#D8A8FF"), Order = 3, Look = light },
            new Particles("engine/bolt")
            {
                Rate = 22, From = Emitter.Circle(Reach * 0.8f), Lifetime = (0.08f, 0.18f), Speed = 0, Size = (0.5f, 0.9f), Angle = (0, 360),
                InWorld = false, Colors = new Gradient(Color.White, Color.Hex("#B88AFF")).Fade((0, 1), (1, 0)), Look = light, Order = 4,
            },
            new AudioSource { Clip = "Zap", PlayOnEnabled = true, Volume = 0.25f },
        };
        // The electric stone is made here and passed in, so that Build fills the same object that
        // holds the current. The current must also be added to the rock, as the field alone would
        // not make it a child.
        var rock = Build("ElectricRock", new StoneElectric { electronic = current });
        rock.Add(current);
        return rock;
    }

    /// <summary>
    /// Without a stone of its own the rock gets a plain one.
    /// </summary>
    static SceneObject Build(string name, Stone stone = null)
    {
        var sprite = new SpriteRenderer { Picture = Atlas.Load("rocks/medium-1"), Order = 1 };
        // ToArray matters: a lazy query would build new objects on each pass, and the stone would
        // then hold other embers than the ones added to the rock below.
        var embers = looks.Select(look => new SceneObject("Embers", active: false)
        {
            new Particles("engine/spark")
            {
                // The rate grows with the radius, from 9 for the small rock to about 13.8 for the
                // medium and 21.5 for the large.
                Rate = 9 * look.Radius / looks[0].Radius, From = Emitter.Circle(look.Radius * 0.8f), Lifetime = (0.4f, 0.8f), Speed = (0, 0.3f),
                Size = (0.06f, 0.13f), InWorld = true, Colors = new Gradient(Color.Hex("#FFC27A"), Color.Hex("#FF4A2A")).Fade((0, 0.9f), (1, 0)), Look = light,
            },
        }).ToArray();
        var iron = new SceneObject("Iron", active: false)
        {
            new SpriteRenderer("engine/ring") { Size = new(1.7f, 1.7f), Color = Color.Hex("#BFD8FF").Fade(0.8f), Order = 2 },
            new Animator { new Clip("Breathe", 1.1f, loop: true).Scale("", (0, 0.94f), (0.55f, 1.05f), (1.1f, 0.94f)) },
        };
        stone ??= new();
        stone.spriteRenderer = sprite;
        // A flat list of six, two to a size: small-1, small-2, medium-1, medium-2, large-1,
        // large-2. Size i has its pictures at 2i and 2i + 1, so the order of looks must stay as it
        // is.
        stone.sprites = [.. looks.SelectMany(look => new[] { 1, 2 }, (look, number) => Atlas.Load($"rocks/{look.Name}-{number}"))];
        // One collider to a size, at the same index as its embers. They start off, since together
        // they would overlap on one rock.
        stone.bCol2D = [.. looks.Select(look => new CircleCollider(look.Radius) { On = false })];
        (stone.effectSub, stone.fxIronStone) = (embers, iron);
        iron.Add(stone.ironSound = new() { ac = "Hit Metal", gap = 0.125f }); // it rings: shots are wasted on it
        (stone.sprIronStone, stone.sprIronExplose) = (Atlas.Load("rocks/iron"), Atlas.Load("rocks/exploding"));
        (stone.fireSpecial, stone.fireStoneExplose) = (EnemyGuns.Burst(EnemyBulls.Pearl, 6, 2.2f), EnemyGuns.Burst(EnemyBulls.Orb, 12, 2.6f));
        var rock = new SceneObject(name, Layers.Enemy, tag: "Ebull")
        {
            stone,
            // It rocks and never turns over: its upper side is the bright one.
            new Animator { new Clip("Rock", 5, loop: true).Turn("Body", (0, -24), (2.5f, 24), (5, -24)) },
            new SceneObject("Body") { sprite },
            iron,
            stone.fireSpecial.Host,
            stone.fireStoneExplose.Host,
        };
        // These are the same objects the stone holds in its arrays, so what it switches there
        // takes effect on the rock.
        foreach (var collider in stone.bCol2D)
            rock.Add(collider);
        foreach (var ember in embers)
            rock.Add(ember);
        return rock;
    }

    /// <summary>
    /// One second outlasts the slowest part, the dust with at most 0.9, so nothing is cut off when
    /// the object despawns.
    /// </summary>
    [Template("Pools/ExStone")]
    static SceneObject Broken() => new("ExStone")
    {
        new WKAutoDespawn { lifeTime = 1 },
        new Particles("rocks/small-1")
        {
            Loop = false, Bursts = [new(0, 6, 9)], From = Emitter.Circle(0.2f), Lifetime = (0.45f, 0.85f), Speed = (1.2f, 3.2f), Drag = 2,
            Gravity = new(0, -2), Order = 20, Size = (0.12f, 0.3f), Angle = (0, 360), Spin = (-400, 400),
            Colors = new Gradient(Color.White, Color.Hex("#A07A90")).Fade((0, 1), (0.6f, 1), (1, 0)),
        },
        new SceneObject("Dust")
        {
            new Particles("engine/smoke")
            {
                Loop = false, Bursts = [new(5)], From = Emitter.Circle(0.2f), Lifetime = (0.5f, 0.9f), Speed = (0.3f, 0.9f), Size = (0.6f, 1.1f),
                Spin = (-50, 50), Order = 18, Colors = new Gradient(Color.Hex("#C79AA6"), Color.Hex("#5A3F58")).Fade((0, 0.5f), (1, 0)),
            },
        },
        new SceneObject("Flash")
        {
            new Particles("engine/glow")
            {
                Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.22f, Speed = 0, Size = 1.9f, Order = 19, Look = light,
                Colors = new Gradient(Color.Hex("#FFD9A0"), Color.Hex("#FF5A2A")).Fade((0, 0.9f), (1, 0)),
            },
        },
    };

    /// <summary>Its column blinks, as wide as the beam that stands there for half a second then.</summary>
    [Template("Pools/BombLaser")]
    static SceneObject LaserRocket()
    {
        // The mark lasts 1.3 seconds and the strike 0.5, so the clip ends at 1.8. Mark and beam
        // share Width and Height, so the lane shows just where the collider will stand.
        const float Height = 14, Width = 0.42f, Mark = 1.3f, Strike = 0.5f, End = Mark + Strike;
        var mark = new SceneObject("Mark", active: false)
        {
            new SpriteRenderer(0.05f, Height, Color.Hex("#FF4A5C").Fade(0.8f)) { Order = 14 },
            new SceneObject("Lane") { new SpriteRenderer(Width, Height, Color.Hex("#FF4A5C").Fade(0.22f)) { Order = 13 } },
        };
        // It can hurt only while it is active, which the clip allows from 1.3 to 1.78 seconds.
        // Core and glow are turned by 90 degrees, so their long side of 14 * 1.1 = 15.4 stands
        // upright.
        var beam = new SceneObject("Beam", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new BoxCollider(Width, Height),
            new SceneObject("Core", turn: 90) { new SpriteRenderer("engine/beam") { Size = new(Height * 1.1f, 0.7f), Order = 17 } },
            new SceneObject("Glow", turn: 90)
            {
                new SpriteRenderer("engine/beam") { Size = new(Height * 1.1f, 1.9f), Color = Color.Hex("#FF3D6A"), Look = light, Order = 15 },
            },
        };
        // The ticks fall on the moments when the mark comes on: 0, 0.35, 0.7 and 0.95. At 1.3 the
        // beam replaces the mark, swells to 1.15 of its width by 1.38, settles by 1.6 and then
        // thins out. It is hidden just before the end, where DisableOj despawns the rocket.
        var animator = new Animator
        {
            new Clip("Strike", End)
                .Show("Trail/Mark", (0, true), (0.2f, false), (0.35f, true), (0.55f, false), (0.7f, true), (0.85f, false), (0.95f, true), (Mark, false))
                .Show("Trail/Beam", (0, false), (Mark, true), (End - 0.02f, false))
                .Stretch("Trail/Beam", (0, 0.2f, 1), (Mark, 0.2f, 1), (Mark + 0.08f, 1.15f, 1), (Mark + 0.3f, 1, 1), (End, 0.05f, 1))
                .At<BombLaser>(0, Tick).At<BombLaser>(0.35f, Tick).At<BombLaser>(0.7f, Tick).At<BombLaser>(0.95f, Tick)
                .At(Mark, static (BombLaser _) => SoundManager.instance.PlaySoundFx("Beam Start"))
                .At(End, (BombLaser rocket) => rocket.DisableOj()),
        };
        // Off until StartBomb has waited out its delay; otherwise the clip would start with the
        // rocket. DisableOj switches it off again for the next use.
        animator.On = false;
        // The clip reaches both parts through this name, as "Trail/Mark" and "Trail/Beam".
        var trail = new SceneObject("Trail") { mark, beam };
        return new("BombLaser") { new BombLaser { anim = animator, ojTrail = trail }, animator, trail };

        static void Tick(BombLaser rocket) => SoundManager.instance.PlaySoundFx("Warning Tick");
    }
}
