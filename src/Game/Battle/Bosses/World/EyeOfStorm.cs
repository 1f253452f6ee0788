/*
 * Describes the storm as a design for WorldBosses.Make: layers that turn at their own speeds,
 * heads that ride on the Ring, and an eye in the middle. The attacks in Phases fire from the eye
 * and the first head. Weather builds a second set of guns, with beams and a glare, which Finish
 * places beside the boss and lets follow it. A BossWorldGunController1 holds those guns, and the
 * clips react to NextState.
 */
namespace Torvane;

/// <summary>
/// VADAZE VAZAV, a storm with an eye that never leaves the ship. After a minute the whole storm fires, and again and again the eye burns what it sees.
/// </summary>
static class EyeOfStorm
{
    /// <summary>
    /// Tied to the shares below: five heads of 0.08 and the eye's 0.6 make 1, so another count
    /// needs other shares.
    /// </summary>
    const int Heads = 5;
    const float Circle = 1.72f;

    [Template("DataBossCampaign/EyeOfStorm")]
    static SceneObject Slot() => WorldBosses.Make("EyeOfStorm", new("EyeOfStorm")
    {
        Light = "#FF7AAE",
        Size = new(3.2f, 3.2f),
        Way = [new(0, 3.1f), new(-0.8f, 3.4f), new(0.8f, 3.4f), new(0, 2.8f)],
        Pace = 2,
        Parts =
        [
            new("Arms", "vadaze-arms", 0, 0, 0) { Spins = -16, Size = 0.94f },
            new("Wall", "vadaze-wall", 0, 0, 2) { Spins = 28, Size = 0.9f },
            new("Ring", null, 0, 0, 0) { Spins = -24 },
            .. Enumerable.Range(0, Heads).Select(static i =>
            {
                // Sine for x and cosine for y start at the top and go clockwise. Head2 (i = 1, 72
                // degrees) lands at about (1.64, 0.53), and its turn of 180 - 72 = 108 points its
                // muzzle, which lies below its centre, away from the eye.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Heads);
                return new BossPart($"Head{i + 1}", "vadaze-head", Circle * sin, Circle * cos, 6)
                {
                    On = "Ring", Turn = 180 - i * 360f / Heads, Area = new(0, 0, 0.45f), Phase = 0, Share = 0.08f, Muzzle = new(0, -0.2f),
                };
            }),
            new("Eye", "vadaze-eye", 0, 0, 8) { Size = 0.95f, Area = new(0, 0, 0.85f), Phase = 0, Share = 0.6f, Muzzle = new(0, 0), More = Gaze },
        ],
        Phases =
        [
            [BossAttacks.Aim("Eye", ways: 5), BossAttacks.Storm("Eye"), BossAttacks.Needles("Head1"), BossAttacks.Whirl("Eye"), BossAttacks.Splinters("Eye")],
        ],
        Finish = static (boss, body) =>
        {
            WorldBosses.Share(boss);
            // It goes with the eye, but does not turn with it.
            var weather = Weather();
            BossKit.Follow(weather, boss.Host, 0);
            body.Transform.Parent.Parent.Host.Add(weather);
        },
    });

    static SceneObject Gaze()
    {
        var iris = new SceneObject("Iris", scale: 0.95f) { new SpriteRenderer("bosses/vadaze-iris") { Order = 10 } };
        return new("Socket") { iris, new WKTrackingEye { eye = iris.Transform, radius = 0.26f } };
    }

    /// <summary>What the whole storm does, by the clock. Light gathers in the eye as long as it burns.</summary>
    static SceneObject Weather()
    {
        // Stays inactive as a whole, so that switching this one object shows or hides all three
        // beams.
        var beams = new SceneObject("Beams", active: false);
        foreach (var turn in new[] { -34, 0, 34 })
        {
            var beam = Warnings.Beam(length: 14, warning: 1.3f);
            // Added to the rotation the beam already has, which fans the three out over 68 degrees
            // around its own direction.
            beam.Transform.LocalRotation += turn;
            // Active in itself, yet unseen until the parent is switched on.
            beam.SetActive(true);
            beams.Add(beam);
        }
        // Stare brightens the glare in 1.3 seconds, as long as the warning of the beams, so change
        // the two together. Watch holds it dark and waits for NextState 1; 2 leads back from
        // Stare.
        var guns = new BossWorldGunController1
        {
            Gun1 = WorldBosses.Gun("Drizzle",
                new QorRandomShot
                {
                    _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 5, _RandomRangeSize = 120, _RandomSpeedMin = 1.8f,
                    _RandomSpeedMax = 2.8f, _RandomDelayMin = 0.1f, _RandomDelayMax = 0.3f, shotAudioClip = "Enemy Shot 1",
                },
                3.4f, wait: 5),
            Gun2 =
            [
                WorldBosses.Gun("Hail",
                    new QorNwayShot
                    {
                        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 5, _WayNum = 5, _BetweenAngle = 26, _BulletSpeed = 2.1f, shotAudioClip = "Enemy Shot 2",
                    },
                    4.9f, wait: 7.6f),
                WorldBosses.Gun("Gusts",
                    new QorLinearLockOnShot
                    {
                        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _BetweenDelay = 0.14f, _BulletSpeed = 4, shotAudioClip = "Enemy Shot 1",
                    },
                    4.9f, wait: 2.6f),
            ],
            Lazer = beams,
            anim = new()
            {
                new Clip("Watch", 1, loop: true).Fade("Glare", (0, 0)).To("Stare", If.Is("NextState", 1)),
                new Clip("Stare", 1.3f).Fade("Glare", (0, 0), (1.3f, 1)).Scale("Glare", (0, 0.4f), (1.3f, 1.2f)).To("Watch", If.Is("NextState", 2)),
            },
        };
        // WorldBosses.Gun returns its gun inactive. Switching this one on lets it start with the
        // weather, after its own wait of 5 seconds.
        guns.Gun1.SetActive(true);
        // The guns of Gun2 are added one by one, so a third would have to be named here too. Glare
        // must stay a direct child, where the clips look for it.
        return new("Weather") { guns, guns.anim, guns.Gun1, guns.Gun2[0], guns.Gun2[1], beams, BossKit.Glow("Glare", default, 2.6f, 12, "#FF5A8A") };
    }
}
