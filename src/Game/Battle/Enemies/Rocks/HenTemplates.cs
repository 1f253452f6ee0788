/*
 * Builds the hens, the egg that hatches into one, and the feathers a dying hen sheds. Both hens
 * start from the same Build; the angry one then gets a gun and a red glow, and its Stone is told
 * about the gun. Pluck is no template: Stone calls it on a hen's death, and it puts loose feathers
 * straight into the scene.
 */
namespace Torvane;

/// <summary>Hens among the rocks: they hop when they are hit, leave gold, and some lay shots.</summary>
static class HenTemplates
{
    const int Order = 2, Feathers = 3;

    [Template("Enemies/Hen")]
    static SceneObject Hen() => Build("Hen");

    /// <summary>It lays three slow ones at a time.</summary>
    [Template("Enemies/AngryHen")]
    static SceneObject Angry()
    {
        var hen = Build("AngryHen");
        var shot = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 24,
            _BulletSpeed = 2, _InitialPooling = false, shotAudioClip = "Enemy Shot 2",
        };
        var gun = new QorShotCtrl { _StartOnEnable = true, _StartOnEnableDelay = 1.2f, _ShotList = [new(shot, 2.5f)] };
        var stone = hen.Get<Stone>();
        (stone.chickenFire, stone.fireSpecialEnemyStone) = (true, gun);
        // Inactive at first: the gun starts on enable, so switching this object on is what begins
        // its fire. It is added after the body and wings, because Stone.TakeDmg finds those as
        // children 0 and 1.
        hen.Add(new SceneObject("Gun", at: new(0, -0.4f), active: false) { gun, shot });
        hen.Add(new SceneObject("Sign")
        {
            new SpriteRenderer("engine/glow") { Size = new(1.5f), Color = Color.Hex("#FF3A5A").Fade(0.6f), Look = BossKit.Light, Order = Order - 1 },
        });
        return hen;
    }

    /// <summary>Who shoots it has a hen.</summary>
    [Template("Enemies/HenEgg")]
    static SceneObject Egg() => new("HenEgg", Layers.Enemy, tag: "Ebull")
    {
        new EggController { chicken = Content.Load("Enemies/Hen"), speed = 3, hp = 20, point = 20 }, new CircleCollider(0.3f),
        new SceneObject("Shell") { new SpriteRenderer("enemies/hen-egg") { Order = Order } },
        new Animator { new Clip("Rock", 1.4f, loop: true).Turn("Shell", (0, -9), (0.7f, 9), (1.4f, -9)) },
    };

    /// <summary>What flies off a hen, and sinks.</summary>
    public static void Pluck(Vector2 at)
    {
        // Three feathers sit a third of a circle apart, at 0, 120 and 240 degrees, and are turned
        // by 0, 50 and 100.
        for (var i = 0; i < Feathers; i++)
        {
            var feather = new SceneObject("Feather", at: at + WKUtils.PointOnArc(0.25f, i * 120), turn: i * 50)
            {
                new SpriteRenderer("enemies/feather") { Order = 20 }, new ChickenHair(),
            };
            feather.Place();
            feather.Get<SpriteRenderer>().FadeTo(0, 0.8f).Delay(1.6f);
            // Later than the end of the fade, which is 1.6 + 0.8 = 2.4 seconds.
            feather.Destroy(2.5f);
        }
    }

    /// <summary>
    /// The animator rests until Stone.StartAnim sets its state to 1; from Flap there is no way
    /// back.
    /// </summary>
    static SceneObject Build(string name)
    {
        SceneObject body = new("Body") { new SpriteRenderer("enemies/hen") { Order = Order } }, wings = new("Wings") { Wing(1), Wing(-1) };
        return new(name, Layers.Enemy, tag: "Ebull")
        {
            // The first two hop.
            body, wings, new Stone { chicken = true, hp = 30, speed = 1.6f, spriteRenderer = body.Get<SpriteRenderer>() }, new CircleCollider(0.34f),
            new Animator
            {
                new Clip("Rest", 1, loop: true).To("Flap", If.Is("state", 1)),
                new Clip("Flap", 0.36f, loop: true).Turn("Wings/Right", (0, -12), (0.18f, 34), (0.36f, -12))
                    .Turn("Wings/Left", (0, 12), (0.18f, -34), (0.36f, 12)),
            },
        };

        // Side 1 gives "Right" at x 0.24, side -1 gives "Left" at -0.24 with the picture mirrored.
        // The Flap clip finds the wings by these names.
        static SceneObject Wing(int side) => new(side > 0 ? "Right" : "Left", at: new(0.24f * side, 0.02f))
        {
            new SpriteRenderer("enemies/hen-wing") { FlipX = side < 0, Order = Order + 1 },
        };
    }
}
