namespace Torvane;

/// <summary>
/// The boss of level 76: the lock of the Shelf's ice gate, with its keys for arms. Its breath and its frost only cool the ship, but a slow gun and
/// stiff wings meet the rest of its shots. At the hardest its plates grow back.
/// </summary>
static class FrostWarden
{
    const string Crystal = """
           *
         * * *
       *   *   *
        *  *  *
         * * *
     * * * * * * *
         * * *
        *  *  *
       *   *   *
         * * *
           *
    """;

    [Boss(76)]
    static BossDesign Design(int difficulty) => new("FrostWarden")
    {
        Light = "#FFB0E0",
        Size = new(2.6f, 2.4f),
        Pace = 1.1f,
        Parts =
        [
            new("Foot", "warden-foot", 0.45f, -0.75f, 1) { Twice = true, Sway = (3, 2.4f) },
            new("Arm", "warden-arm", 0.95f, 0.35f, 3)
            {
                Twice = true, Area = new(0.5f, -0.95f, 0.8f, 1.8f), Phase = 0, Share = 0.16f, Muzzle = new(0.48f, -1.75f), Sway = (4, 2.7f),
            },
            new("Lock", "warden-lock", 0, 0.1f, 6)
            {
                Area = new(0, 0, 0.85f), Phase = 2, Share = 0.38f, Muzzle = new(0, 0.2f),
                Beat = (0.02f, 1.9f), More = () => WinterTemplates.Throwing(2 + difficulty).Host,
            },
            new("Plate", "warden-plate", 0.03f, 0.08f, 9)
            {
                Twice = true, Area = new(0.46f, 0.02f, 0.9f, 1.7f), Phase = 1, Share = 0.15f, Muzzle = new(0.44f, 0.08f),
            },
        ],
        Phases =
        [
            [BossAttacks.Aim("Arm"), Breath, Flakes("Arm")],
            [BossAttacks.Blades("Plate"), Blasts, BossAttacks.Fan("Plate", ways: 4)],
            [
                BossAttacks.Paint("Lock", Crystal), Blasts, BossAttacks.Ring("Lock"),
                difficulty == 3 ? Regrow with { Rounds = 2 } : BossAttacks.Status("Lock", EnemyBulls.Ice),
            ],
        ],
        Finish = static (boss, body) => body.Add(new SceneObject("Shutters", active: false)
        {
            new Shutters { plates = boss.phase1Objs, behind = boss.phase2Objs[0] },
        }),
    };

    static BossAttack Blasts => BossAttacks.Do("Lock", static hub => hub.owner.InChildren<WKGridThrower>().ThrowObjects()) with
    {
        Gesture = Gestures.Swell,
        Lasts = 1.6f,
        Rest = 2,
    };

    static BossAttack Regrow => BossAttacks.Do("Lock", static hub =>
    {
        var shutters = hub.owner.InChildren<Shutters>(inactive: true);
        shutters.Host.SetActive(true);
        shutters.Grow();
    }).Then(Flakes("Lock"));

    /// <summary>Large, slow and hollow: they cool who flies into them.</summary>
    static BossAttack Flakes(string from) => new(from, static () => new QorSinWaveBulletNwayShot
    {
        _BulletPrefab = EnemyBulls.Flake, _BulletNum = 8, _WayNum = 4, _BetweenAngle = 26, _WaveRangeSize = 24,
        _WaveSpeed = 3, _NextLineDelay = 0.8f, _BulletSpeed = 1.9f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Sway, Lasts = 1 };

    /// <summary>Out of the keyhole, and as wide as the field at the ship's height.</summary>
    static BossAttack Breath => new("Lock", null)
    {
        Gesture = Gestures.Rear, Warning = 0.9f, Lasts = 2.6f,
        Arm = static () => new("Breath", turn: 180)
        {
            new Particles("engine/smoke")
            {
                Delay = 0.9f, Duration = 2.2f, Loop = false, Rate = 34, From = Emitter.Cone(17), Lifetime = 2.1f, Speed = (3, 4.2f),
                Size = (0.5f, 0.9f), Sizes = new() { { 0, 0.4f }, { 1, 1.5f } }, Angle = (0, 360), Spin = (-60, 60),
                Colors = new Gradient(Color.White, Color.Hex("#A89AF0")).Fade((0, 0), (0.1f, 0.55f), (0.8f, 0.4f), (1, 0)), Order = 30,
            },
            new WKElementalParticle { tempPerHit = -1.6f },
            new AudioSource { Clip = "Engine", PlayOnEnabled = true, Loop = true },
        },
    };

    /// <summary>Its plates once more, with half their health. Nothing hurts what lies behind them before one of them is broken.</summary>
    sealed class Shutters : Component
    {
        const float Health = 0.5f;

        public WKBaseModule[] plates = [];
        public WKBaseModule behind;

        public void Grow()
        {
            SoundManager.instance.PlaySoundFx("Shield Down", 0.8f);
            foreach (var plate in plates)
            {
                plate.effectBurning?.Stop();
                var grown = plate.deactivateOnDes[0];
                grown.SetActive(true);
                grown.Transform.LocalScale = new(0.2f);
                grown.Transform.ScaleTo(1, 0.5f).With(Ease.OutBack);
            }
        }

        protected override void OnWake()
        {
            foreach (var plate in plates)
            {
                plate.hurtsParentOnTakeHit = false; // this time they guard it, and are no part of its health
                var grown = new SceneObject("Regrown", active: false)
                {
                    new SpriteRenderer("bosses/warden-plate") { Order = 12, FlipX = plate.Host.Name[^1] == 'L' },
                    new WKSetHealthOnEnable { module = plate, targetHealthPerc = Health, removeBurning = true },
                    new WKNormalDamageBlocker { targets = [behind] },
                };
                plate.deactivateOnDes = [grown];
                plate.Host.Add(grown);
                behind.deactivateOnDes = [.. behind.deactivateOnDes, grown];
            }
        }
    }
}
