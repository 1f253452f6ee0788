/*
 * Describes the whale as a design for WorldBosses.Make and builds the city on its back. The
 * attacks in Phases fire from the body parts they name, while the guns in City are handed to a
 * BossWorldGunController. Finish runs the shared setup and adds the diving calves. Parts, attacks
 * and clips find each other by name, so a renamed part or object must be renamed in all of them.
 */
namespace Torvane;

/// <summary>
/// ZOZI DADEDEDUR, a whale that carries a city. At first only its lighthouse fires. After a minute the bastions rise, and after two and a half the dome of
/// the cathedral opens over its furnace. Its calves dive through the field, each with a flag that the city took.
/// </summary>
static class CityWhale
{
    /// <summary>
    /// Shared by the body pictures, the lamp and the bastions, so that they keep fitting together.
    /// </summary>
    const float Size = 0.88f;

    /// <summary>
    /// Must equal the folder and slot name that WorldBosses.Slot puts together, here
    /// "DataBossCampaign/" and "CityWhale".
    /// </summary>
    [Template("DataBossCampaign/CityWhale")]
    static SceneObject Slot() => WorldBosses.Make("CityWhale", new("CityWhale")
    {
        Light = "#FF8A6A",
        Size = new(3, 4),
        Way = [new(0, 3.2f), new(-0.55f, 3.4f), new(0.55f, 3.4f), new(0, 2.95f)],
        Pace = 2.2f,
        Parts =
        [
            new("Fluke", "zozi-fluke", 0, 1.95f, 0) { Size = Size, Sway = (9, 2.8f) },
            new("Fin", "zozi-fin", 1.16f, -0.35f, 1)
            {
                Twice = true, Size = Size, Area = new(0.75f, 0.5f, 0.5f), Phase = 0, Share = 0.15f, Muzzle = new(0.9f, 0.4f), Sway = (7, 3.2f),
            },
            new("Hull", "zozi-hull", 0, 0, 3) { Size = Size, Area = new(0, 0, 2.3f, 3.9f), Phase = 0, Share = 0.7f, Muzzle = new(0, -1.65f) },
            new("City", "zozi-city", 0, 0.42f, 6) { Size = Size, More = City },
        ],
        Phases = [[Song, Spout, BossAttacks.Chase("Fin"), BossAttacks.Tide("Fin"), BossAttacks.Gate("Hull")]],
        Finish = static (boss, body) =>
        {
            // The calves are hung two levels above the body, so its movement does not drag them
            // out of their lanes.
            WorldBosses.Share(boss);
            body.Transform.Parent.Parent.Host.Add(BossWorldCup.Calves());
        },
    });

    /// <summary>It sings, and the rings of it travel down the field.</summary>
    static BossAttack Song => BossAttacks.Swirl("Hull") with { Gesture = Gestures.Rear, Times = 2, Between = 1.2f };

    static BossAttack Spout => BossAttacks.Weave("Hull") with { Gesture = Gestures.Rear };

    /// <summary>What stands in the city. The guns are switched by the clock, and the animator shows it.</summary>
    static SceneObject City()
    {
        // The clips below reach these by their object names, such as "BastionL" and
        // "Dome/Furnace".
        SceneObject left = Bastion(-1), right = Bastion(1), dome = Dome();
        // Guns of a group share the pause of 4.2 and differ in their first wait, so they do not
        // fire together: the two broadsides of Gun2 start 1.3 seconds apart, the last two 2.1,
        // which is half the pause. Calm keeps the bastions at scale 0 and can go straight to Open,
        // so Open sets them to full size itself in case Armed was skipped.
        var guns = new BossWorldGunController
        {
            Gun1 = WorldBosses.Gun("Beacon",
                new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 3" },
                2.6f, new(0, 0.95f), wait: 6),
            Gun2 = [Broadside("Port", -1, 0.6f), Broadside("Starboard", 1, 1.9f)],
            Gun3 =
            [
                WorldBosses.Gun("Furnace",
                    new QorHoleCircleLockOnShot
                    {
                        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 26, _HoleSize = 56, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
                    },
                    4.2f, wait: 1.6f),
                Broadside("Last port", -1, 3.2f), Broadside("Last starboard", 1, 5.3f),
            ],
            anim = new()
            {
                new Clip("Calm", 1, loop: true).Scale("BastionL", (0, 0)).Scale("BastionR", (0, 0)).Scale("Dome/Furnace", (0, 0.7f))
                    .To("Armed", If.Is("State", 1)).To("Open", If.Is("State", 2)),
                new Clip("Armed", 1).Scale("BastionL", (0, 0), (0.5f, 1.15f), (0.7f, 1)).Scale("BastionR", (0, 0), (0.5f, 1.15f), (0.7f, 1))
                    .To("Open", If.Is("State", 2)),
                new Clip("Open", 1.4f).Scale("BastionL", (0, 1)).Scale("BastionR", (0, 1)).Move("Dome/HalfR", (0, 0, 0), (1.2f, 0.34f, 0))
                    .Move("Dome/HalfL", (0, 0, 0), (1.2f, -0.34f, 0)).Scale("Dome/Furnace", (0, 0.7f), (1.2f, 1.1f), (1.4f, 1)),
            },
        };
        // The bastions and the dome must be direct children of the object with the animator, since
        // the clip paths start there.
        var city = new SceneObject("Quarters")
        {
            guns, guns.anim, guns.Gun1, left, right, dome,
            new SceneObject("Lamp", at: new(0, 0.95f), scale: Size) { new SpriteRenderer("bosses/zozi-lamp") { Order = 8 } },
        };
        // Being listed in the controller does not put a gun into the scene, so each is added to
        // the city as well.
        foreach (var gun in guns.Gun2.Concat(guns.Gun3))
            city.Add(gun);
        return city;
    }

    /// <summary>
    /// Side is -1 or 1 and mirrors the muzzle to x = -0.86 or 0.86, in line with the bastion of
    /// that side and 0.3 below its centre.
    /// </summary>
    static SceneObject Broadside(string name, int side, float wait) => WorldBosses.Gun(name,
        new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 20, _BulletSpeed = 3, shotAudioClip = "Enemy Shot 1",
        },
        4.2f, new(0.86f * side, -0.75f), wait);

    /// <summary>
    /// The clips overwrite the scale of the outer object, from 0 to 1, so the fixed size has to sit
    /// on the inner one.
    /// </summary>
    static SceneObject Bastion(int side) => new(side < 0 ? "BastionL" : "BastionR", at: new(0.86f * side, -0.45f))
    {
        new SceneObject("Look", scale: Size) { new SpriteRenderer("bosses/zozi-battery") { Order = 9 } },
    };

    /// <summary>
    /// The halves are drawn above the furnace and hide it until Open slides each 0.34 aside. That
    /// is within the dome's scale of 0.72, so about 0.24 outside it.
    /// </summary>
    static SceneObject Dome() => new("Dome", at: new(0, -0.2f), scale: 0.72f)
    {
        new SceneObject("Furnace") { new SpriteRenderer("bosses/zozi-furnace") { Order = 9 } },
        new SceneObject("HalfR") { new SpriteRenderer("bosses/zozi-dome") { Order = 10 } },
        new SceneObject("HalfL") { new SpriteRenderer("bosses/zozi-dome") { Order = 10, FlipX = true } },
    };
}
