/*
 * Lets the boss call up a dark copy of the ship that the player flies. Learn must come first,
 * since it fills boss.pvpSkills, whose length later sets the rate of fire. The clip from Conjure
 * calls Cast, which picks a shot by the ship's number, builds the body and the gun, and places
 * both under the boss. From then on the component runs itself: OnEnabled sets the first delay, and
 * OnFrame steers, fires and finally destroys it.
 */
namespace Torvane;

/// <summary>
/// The player's own ship, in the hands of the Unmaker: it flies as he does, mirrored, and fires what that ship is known for. Below it one is in its
/// aim, so the middle of the field is the worst place.
/// </summary>
sealed class ShadowShip : Component
{
    const float Height = 0.7f, Arriving = 0.8f, Lasting = 6.5f, Speed = 5, Edge = 2.7f, PictureUnit = 0.5f;

    /// <summary>Skills of a boss that does not know all.</summary>
    const int Few = 2;

    static readonly Look shadow = new() { Tint = Color.Hex("#5A2A7A"), Grey = 0.9f, Glow = 0.9f, GlowColor = Color.Hex("#FF6AE0"), GlowWidth = 8 };

    /// <summary>By ship: in short what it does, as an enemy would.</summary>
    static readonly Func<QorBaseShot>[] skills =
    [
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 5, _WayNum = 5, _BetweenAngle = 13, _BulletSpeed = 3.2f, shotAudioClip = "Shot Pulse",
        },
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 6, _WayNum = 6, _BetweenAngle = 18, _BulletSpeed = 3.2f, shotAudioClip = "Shot Twin",
        },
        static () => new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 5, _Angle = 180, _BetweenDelay = 0.08f, _BulletSpeed = 6, shotAudioClip = "Shot Needle",
        },
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Blade, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 26, _BulletSpeed = 3.4f, shotAudioClip = "Shot Wave",
        },
        static () => new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 9, _Angle = 180, _BetweenDelay = 0.05f, _BulletSpeed = 5.4f, shotAudioClip = "Shot Lance",
        },
        static () => new QorNwayShot { _BulletPrefab = EnemyBulls.Burr, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.6f, shotAudioClip = "Shot Needle" },
        static () => new QorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 6, _WayNum = 3, _BetweenAngle = 15,
            _BulletSpeed = 3.8f, _DiffSpeed = 0.7f, shotAudioClip = "Shot Lance",
        },
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 20, _BulletSpeed = 2.4f, shotAudioClip = "Shot Plasma",
        },
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Flake, _BulletNum = 5, _WayNum = 5, _BetweenAngle = 14, _BulletSpeed = 3, shotAudioClip = "Shot Ion",
        },
        static () => new QorSinWaveBulletNwayShot
        {
            _BulletPrefab = EnemyBulls.Star, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 20,
            _WaveRangeSize = 40, _WaveSpeed = 5, _BulletSpeed = 2.8f, shotAudioClip = "Shot Wave",
        },
        static () => new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Heat, _BulletNum = 4, _WayNum = 4, _BetweenAngle = 18, _BulletSpeed = 3, shotAudioClip = "Shot Plasma",
        },
        static () => new QorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 4, _WayNum = 2, _BetweenAngle = 18,
            _BulletSpeed = 2.6f, _DiffSpeed = 0.6f, shotAudioClip = "Shot Gatling",
        },
        static () => new QorOverTakeNwayShot
        {
            _BulletPrefab = EnemyBulls.Blade, _BulletNum = 4, _WayNum = 2, _BetweenAngle = 30,
            _BulletSpeed = 2.6f, _DiffSpeed = 0.8f, _NextLineDelay = 0.2f, shotAudioClip = "Shot Lance",
        },
        static () => new QorRandomShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 8, _RandomRangeSize = 60, _RandomSpeedMin = 2.6f,
            _RandomSpeedMax = 4, _RandomDelayMin = 0.02f, _RandomDelayMax = 0.06f, shotAudioClip = "Shot Gatling",
        },
        static () => new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 12, useRandomAngle = true, _BulletSpeed = 2.8f, shotAudioClip = "Shot Plasma",
        },
    ];

    /// <summary>
    /// Cast sets this and pause before the object is placed, because OnEnabled already reckons with
    /// pause and OnFrame fires the shot without asking whether there is one.
    /// </summary>
    public QorBaseShot shot;
    public float pause;                           // between two shots

    /// <summary>
    /// Seconds since it came, and seconds left until the next shot.
    /// </summary>
    float passed, untilShot;

    /// <summary>From now on the boss knows what the player's ship can do.</summary>
    /// <param name="all">Also the fastest, what its newest look fires.</param>
    public static void Learn(WKBossController boss, bool all)
    {
        var ship = new WKArrayInt { array = [Flown] };
        // Three entries or two, all for the same ship. Cast compares the length with Few, so a
        // change in these counts also changes how fast the shadow fires.
        boss.pvpSkills = all ? [ship, ship, ship] : [.. Enumerable.Repeat(ship, Few)];
        boss.InitPvpSkills(forced: true);
    }

    /// <summary>The hands close, and when they open it is there.</summary>
    public static Clip Conjure(int phase) => new Clip($"P{phase}_UsePvpSkill", 2.2f).Stay().Say(0.1f, "Charge")
        .Raise("Hand", (0, 0), (0.9f, -34), (1.1f, -38), (1.3f, 20), (2, 0)).Raise("Spike", (0, 0), (0.9f, -22), (1.3f, 14), (2, 0))
        .At(1.2f, static (WKAnimEvent hub) =>
        {
            Cast(hub.owner);
            // Once the phase is over the clip leads on to the next entrance. From phase 2 that is
            // P3_In, the false death in Rewinding; otherwise the boss goes back to its idle clip.
            hub.OnUsePvpSkill();
        }).To($"P{phase + 1}_In", If.Over("phase", phase)).Next($"P{phase}_S0").Blend(0.2f);

    /// <summary>
    /// Counts from 1, one more than typeBull. Without a player it is 1, so the callers have a valid
    /// number even then.
    /// </summary>
    static int Flown => PlayerController.Instance is { } ship ? ship.typeBull + 1 : 1;

    static void Cast(WKBossController boss)
    {
        // Ship 1 takes the first entry, and numbers beyond the table start over: with 15 entries,
        // ship 16 fires like ship 1. Each entry is a function, so every cast gets a shot of its
        // own to put into the scene.
        var shot = skills[(Flown - 1) % skills.Length]();
        shot.FireEnemy = boss;
        // Lasting leaves room for about seven shots at the short pause and about four at the long
        // one.
        var ship = new ShadowShip { shot = shot, pause = boss.pvpSkills.Length > Few ? 0.75f : 1.3f };
        var made = new SceneObject("Shadow", turn: 180) { Body(Flown, ItemManager.GetSkinActive(Flown), shadow, PictureUnit), ship };
        // The gun's half turn cancels that of the ship above it. Without it the angles in the
        // table, such as 180, would be turned round together with the picture.
        made.Add(new SceneObject("Gun", turn: 180) { shot });
        // As a child of the boss it is found by Rewinding, which destroys the shadows that are
        // left when the false death begins.
        made.Place(boss.Transform);
        made.Transform.Position = boss.Transform.Position;
    }

    /// <summary>A ship that is only seen.</summary>
    internal static SceneObject Body(int ship, int skin, Look look, float size)
    {
        const float InterfaceUnits = 100;
        var body = new SceneObject("Body", scale: size);
        // Rises by one with each part, so that later pictures lie over earlier ones.
        var order = 30;
        // A number without a model falls back to the first ship. Skin 0 asks for no special look,
        // while skin 2 asks for "skin2".
        foreach (var part in (ShipModel.Of(ship) ?? ShipModel.All[0]).Pictures(skin == 0 ? null : "skin" + skin))
            body.Add(new SceneObject("Part", at: part.At / InterfaceUnits, scale: part.Scale)
            {
                new SpriteRenderer(part.Path, part.Palette) { FlipX = part.FlipX, Look = look, Order = order++ },
            });
        return body;
    }

    protected override void OnEnabled()
    {
        SoundManager.instance.PlaySoundFx("Cloak");
        Transform.LocalScale = new(0.1f);
        Transform.ScaleTo(1.25f, Arriving).With(Ease.OutBack);
        // The first shot waits until it has grown to full size, and then for one pause more: 1.55
        // or 2.1 seconds in all.
        untilShot = Arriving + pause;
    }

    protected override void OnFrame()
    {
        passed += Time.Delta;
        // It also goes when there is no player left to mirror. The return keeps it from firing in
        // the frame in which it is destroyed.
        if (passed > Lasting || PlayerController.Instance is not { } ship)
        {
            Host.Destroy();
            return;
        }
        // Mirrored about the middle and held inside the edges: a player at 1.5 draws it to -1.5,
        // one at 3.5 only to -2.7. With the player at 0 it hangs straight above him.
        var goal = new Vector2(Math.Clamp(-ship.Transform.Position.X, -Edge, Edge), Height);
        // The step grows with the frame time, so it follows at 5 units a second whatever the frame
        // rate, and a quick player can leave it behind.
        Transform.Position = WKAttractMine.Toward(Transform.Position, goal, Speed * Time.Delta);
        if ((untilShot -= Time.Delta) > 0)
            return;
        // Set anew rather than added to, so a long frame brings one shot and not several at once.
        untilShot = pause;
        shot.Shot();
    }
}
