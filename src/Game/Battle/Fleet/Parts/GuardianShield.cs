/*
 * Builds the shield of ship 8 out of scene objects, clips and particles, and leaves the running of
 * it to the components it puts in. Doors gives the shield itself, switched off; when it is
 * switched off again after use, BurstsAtEnd spawns the pooled ShieldDoors that Burst describes.
 * AddFuse hangs the bar, texts and charge effect on a ship and stores them in the ship's own
 * fields, through which the player code reaches them. It also loads the blast that Blast
 * describes. Clips find their objects by name, so a renamed object needs its clips changed too.
 */
namespace Torvane;

/// <summary>
/// The shield of ship 8: two doors of light that close round it, and burst forward at the end. On some skins it has a fuse, which all damage feeds.
/// </summary>
static class GuardianShield
{
    const int Order = 8;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>
    /// Close brings the doors in from 95 units on either side, lets them overshoot the middle by 6
    /// at 0.22 s and settles them at 0.32 s. Hold then loops, dimming to 0.75 and back, until the
    /// object is switched off.
    /// </summary>
    public static SceneObject Doors() => new("Shield8", active: false)
    {
        Door("Left", -1), Door("Right", 1), ShipLooks.CountDown(), new BurstsAtEnd(), new LastBlinks(),
        new Animator
        {
            new Clip("Close", 0.32f)
                .Move("Left", (0, -95, 0), (0.22f, 6, 0), (0.32f, 0, 0)).Move("Right", (0, 95, 0), (0.22f, -6, 0), (0.32f, 0, 0))
                .Turn("Left", (0, 26), (0.22f, 0)).Turn("Right", (0, -26), (0.22f, 0)).Fade("Left", (0, 0), (0.15f, 1)).Fade("Right", (0, 0), (0.15f, 1))
                .Next("Hold"),
            new Clip("Hold", 1.2f, loop: true).Fade("Left", (0, 1), (0.6f, 0.75f), (1.2f, 1)).Fade("Right", (0, 1), (0.6f, 0.75f), (1.2f, 1)),
        },
    };

    /// <summary>The bar over the ship fills with what it deals. Full or not, it goes off when the doors open.</summary>
    public static void AddFuse(Player ship)
    {
        // Fill sits at the bar's left end, x = -48, and its light is moved 48 back to the right,
        // so scaling Fill stretches the light from the left end. At half scale it covers -48 to 0,
        // at full scale -48 to 48.
        const float Width = 96, Height = 7;
        var fill = new SceneObject("Fill", at: new(-Width / 2, 0))
        {
            new SceneObject("Light", at: new(Width / 2, 0)) { new SpriteRenderer(Width, Height, ShipModel.SkinLights[4]) { Order = 11 } },
        };
        var bar = new SceneObject("Bar", at: new(0, 112)) { new SpriteRenderer(Width + 4, Height + 4, Color.Hex("#060A1C").Fade(0.75f)) { Order = 10 }, fill };
        bar.Add(ship.ship8skin4_shieldChargeProg = new() { useScale = true, tFill = fill.Transform });
        // The negative speed draws the sparks inwards: one that starts 100 out covers 150 * 0.5 =
        // 75 before it ends, so it fades short of the centre. They move with the ship, as InWorld
        // is off.
        ship.ship8skin4_fxCharge = new("engine/spark")
        {
            Rate = 20, From = Emitter.Circle(100, 0.2f), Lifetime = 0.5f, Speed = -150, Size = (8, 14),
            Stretch = 0.1f, FaceWay = true, InWorld = false, Look = light, Order = 9,
            Colors = new Gradient(Color.White, ShipModel.SkinLights[4]).Fade((0, 0), (0.3f, 0.9f), (1, 0.3f)),
        };
        var texts = new SceneObject("Texts", at: new(0, 132))
        {
            (ship.ship8skin4_progCanvasGroup = new()), Line("Damage", out ship.ship8skin4_dmgText), Line("Super", out ship.ship8skin4_dmgTextOverDmg),
        };
        ship.ship8skin4_dmgTextOverDmg.Host.Transform.LocalPosition = new(0, 20);
        texts.Add(ship.ship8skin4_dmgTextAnim = new() { On = false });
        // Fades only the object that Line named Damage, so the Super text above it stays steady.
        // The animator starts switched off, and nothing blinks until it is turned on.
        ship.ship8skin4_dmgTextAnim.Add(new Clip("Blink", 0.4f, loop: true).Fade("Damage", (0, 1), (0.2f, 0.4f), (0.4f, 1)));
        ship.ship8skin4_centerExpMarker = new("Full", active: false)
        {
            new SpriteRenderer("engine/ring") { Size = new(300, 300), Color = ShipModel.SkinLights[4], Look = light, Order = Order },
        };
        // The path must match the template name on Blast below.
        ship.ship8skin4_shieldExplosionTemplate = Content.Load("Pools/FuseBlast");
        // Wait moves nothing; it only keeps the animator in a state between Open and Close. Close
        // takes its length from the ship's field at this moment, so that field has to be set
        // before AddFuse runs.
        ship.Host.Add(new SceneObject("Fuse", active: false)
        {
            (ship.ship8skin4_shieldAnim = new()
            {
                new Clip("Open", 0.2f).Scale("Bar", (0, 0), (0.2f, 1)).Next("Wait"),
                new Clip("Wait", 1, loop: true),
                new Clip("Close", ship.ship8skin4_shieldTransDur).Fade("Full", (0, 1), (0.2f, 0)),
            }),
            bar, texts, ship.ship8skin4_centerExpMarker, new SceneObject("Charge") { ship.ship8skin4_fxCharge },
        });
    }

    [Template("Pools/FuseBlast")]
    static SceneObject Blast()
    {
        // The ring is sized to the diameter of the outer area, 2 * 2.4 = 4.8, so what is seen
        // matches what is hit. Changing Radius alters both.
        const float Radius = 2.4f, Centre = 1;
        var (area, bullet, circle) = Area("Area", Radius);
        var (middle, centre, core) = Area("Centre", Centre);
        // Area returns its collider switched off. The explosion is given the outer one as col, but
        // for the centre only the bullet, so the inner collider is turned on here.
        core.On = true;
        var ring = Flash("engine/ring", 2 * Radius, ShipModel.SkinLights[4]);
        var flash = Flash("engine/glow", 3 * Centre, Color.White);
        return new("FuseBlast")
        {
            ring, new SceneObject("Flash") { flash }, area, middle,
            new WKBombExplosion
            {
                explodeOnEnable = false, col = circle, bulletCtrl = bullet, bulletCtrlCenter = centre,
                centerDmgMult = 2, psExplosion = ring, psExpCenter = flash,
                colLifeTime = 0.25f, colExpandTime = 0.15f, lifeTime = 0.9f, acExp = "Explosion 1",
            },
        };
    }

    /// <summary>The doors fly off ahead.</summary>
    [Template("Pools/ShieldDoors")]
    static SceneObject Burst() => new("ShieldDoors")
    {
        Flying(-1), Flying(1),
        new SceneObject("Splinters")
        {
            new Particles("ships/shard-1")
            {
                // A splinter lives 0.6 s at most and a flying door 0.4 s, so the despawn after 0.7
                // s cuts neither short. Raise lifeTime along with these.
                Loop = false, Duration = 0.1f, Bursts = [new(12)], From = Emitter.Cone(70), Speed = (2, 6),
                Drag = 3, Lifetime = (0.3f, 0.6f), Size = (0.1f, 0.24f), Angle = (0, 360),
                Spin = (-300, 300), Look = light, Order = Order, Colors = new Gradient(Color.White, ShipModel.SkinLights[1]).Fade((0, 1), (1, 0)),
            },
        },
        new WKAutoDespawn { lifeTime = 0.7f },
    };

    static SceneObject Door(string name, int side) => new(name)
    {
        new SpriteRenderer("ships/shield-door") { Size = new(103, 200), FlipX = side < 0, Look = light, Order = Order },
    };

    static SceneObject Flying(int side) => new("Door") { new Particles("ships/shield-door")
    {
        // The side gives the two doors opposite tilt and spin: 12 and 60 for the left, -12 and -60
        // for the right.
        Loop = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Cone(1), Speed = 7, Drag = 2,
        Lifetime = 0.4f, Size = 2, Angle = side * -12, Spin = side * -60, Look = light, Order = Order,
        Colors = new Gradient(Color.White, ShipModel.SkinLights[1]).Fade((0, 0.8f), (1, 0)),
    } };

    static SceneObject Line(string name, out Label label)
    {
        label = new("", 20, Color.Hex("#DDFBFF")) { Outline = 2, Order = ShipModel.TextOrder };
        // The object's name is what the Blink clip looks for.
        label.Host.Name = name;
        return label.Host;
    }

    static (SceneObject, BulletController, CircleCollider) Area(string name, float radius)
    {
        // An area stays for the whole blast: neither a hit nor the edge of the screen destroys it,
        // and one target is not hit again by the same controller.
        var bullet = new BulletController
        {
            hasSpriteRenderer = false, destroyedOnHit = false, destroyOffScreen = false, reHitSameTarget = false, damageType = DamageType.Explosion,
        };
        var circle = new CircleCollider(radius) { On = false };
        return (new(name, Layers.Breaker, tag: "bull") { bullet, circle }, bullet, circle);
    }

    /// <summary>
    /// A single still particle that grows and fades, waiting to be played because PlayOnEnable is
    /// off. The ring, of size 4.8, starts at 0.96, has 4.32 by half its life and ends at 4.8.
    /// </summary>
    static Particles Flash(string picture, float size, Color color) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(),
        Speed = 0, Lifetime = 0.45f, Size = size, Look = light, Order = Order,
        Sizes = new() { { 0, 0.2f }, { 0.5f, 0.9f }, { 1, 1 } }, Colors = new Gradient(Color.White, color).Fade((0, 1), (1, 0)),
    };

    sealed class BurstsAtEnd : Component
    {
        protected override void OnDisabled()
        {
            // Being switched off can also mean that the battle has ended or the ship is gone, so
            // the burst needs a running game and a living player.
            if (GameManager.isPlaying && Player.Instance is { IsDeath: false })
                PoolUtils.Spawn("ShieldDoors", Transform.Position);
        }
    }
}
