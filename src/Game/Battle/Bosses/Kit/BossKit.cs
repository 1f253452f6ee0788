namespace Torvane;

/// <summary>
/// What the campaign's bosses are put together from. A boss stands below the root of its template, beside the places between which it moves;
/// below it is the body that its clips animate, and on that hang its parts.
/// </summary>
static class BossKit
{
    /// <summary>All that shines on a boss shares this look, all that is hit another: so they break no batch.</summary>
    public static readonly Look Light = new() { Additive = 1 };

    static readonly Look struck = new() { Flash = 1 };

    static readonly Look[] tempers =
    [
        new(), new() { Glow = 1, GlowColor = Color.Hex("#FF7A1F"), GlowWidth = 8 },
        new() { Tint = Color.Hex("#A88CA4"), Glow = 0.9f, GlowColor = Color.Hex("#FF1438"), GlowWidth = 10 },
    ];

    /// <summary>
    /// The look of its hull tells how hard a boss is: plain, with edges that glow, and dark with a burning rim. All share it, so who changes his takes a copy.
    /// </summary>
    public static Look Temper(int difficulty) => tempers[difficulty - 1];

    /// <summary>Gives that look to all of a boss that has none of its own. What warns of him looks the same on all.</summary>
    public static SceneObject Dress(SceneObject boss, int difficulty)
    {
        if (difficulty == 1)
            return boss;
        var look = Temper(difficulty);
        foreach (var sprite in boss.AllInChildren<SpriteRenderer>(inactive: true))
            if (sprite.Picture?.Path != null && sprite.Host.Tag != Warnings.Tag && (sprite.Look == null || tempers.Contains(sprite.Look)))
                sprite.Look = look;
        return boss;
    }

    /// <summary>A picture on the boss. The bosses' pictures show the right side of what they have twice.</summary>
    public static SceneObject Picture(string name, string picture, Vector2 at, int order, bool isLeft = false) =>
        new(name, at: at) { new SpriteRenderer("bosses/" + picture) { Order = order, FlipX = isLeft } };

    /// <summary>Keeps a bar above a part that moves about, and upright.</summary>
    public static void Follow(SceneObject bar, SceneObject part, float height, float aside = 0)
    {
        bar.Add(new WKAttachTransform { target = part.Transform, position = true, offsetPos = new(aside, height) });
        bar.Add(new WKKeepRotation());
    }

    /// <summary>A light that clips turn up before a shot.</summary>
    public static SceneObject Glow(string name, Vector2 at, float size, int order, string color = "#FF9A4A") => new(name, at: at)
    {
        new SpriteRenderer("engine/glow") { Size = new(size), Order = order, Color = Color.Hex(color).Fade(0), Look = Light },
    };

    /// <summary>A part that can be hit: its look flashes, and its bar, which hangs elsewhere so that it stays upright, shows its health.</summary>
    /// <param name="share">Of the boss's health.</param>
    public static WKBaseModule Part(SceneObject look, Collider hitBox, float share, SceneObject bar = null)
    {
        var sprite = look.Get<SpriteRenderer>();
        var flash = new SpriteRenderer
        {
            Picture = sprite.Picture, FlipX = sprite.FlipX, Order = sprite.Order + 1, Look = struck, Color = WKBaseModule.COLOR_FLASH_OFF,
        };
        look.Add(new SceneObject("Flash") { flash });
        return new()
        {
            boss = true,
            canShakeCamOnDead = false,
            timeDelayAnim = -1,
            parentHealthShare = share,
            hitBox = hitBox,
            hitFlash = flash,
            flashColor = new(1, 0.92f, 0.96f, 0.3f),
            healthBar = bar?.Get<WKProgressBar>(),
        };
    }

    /// <summary>It flashes green when its part has got much back at once.</summary>
    public static SceneObject Bar(string name, Vector2 at, float width = 0.9f)
    {
        const float Height = 0.07f, Flash = 0.6f;
        var ink = Color.Hex("#FF4D94");
        var light = new SpriteRenderer { Picture = Engine.Picture.White, Size = new(width, Height), Color = ink, Order = 30 }; // over all parts
        var fill = new SceneObject("Fill", at: new(-width / 2, 0)) { new SceneObject("Light", at: new(width / 2, 0)) { light } };
        return new(name, at: at)
        {
            new SpriteRenderer { Picture = Engine.Picture.White, Size = new(width + 0.05f, Height + 0.05f), Color = Color.Hex("#2C0A26"), Order = 29 },
            new WKProgressBarExt { useScale = true, tFill = fill.Transform, onSetHigherProg = Heal },
            fill,
        };

        void Heal()
        {
            light.Color = Ink.Green;
            light.ColorTo(ink, Flash);
        }
    }

    /// <summary>What all of them share: how they are stunned, laugh, die and burst.</summary>
    /// <param name="size">Of the body, as far as it burns.</param>
    public static WKBossController Boss(string id, SceneObject body, WKBossMove mover, Vector2 size)
    {
        var hub = body.Get<WKAnimEvent>();
        hub.baseShots = [.. body.AllInChildren<QorBaseShot>(inactive: true)];
        var stunned = BossEffects.Stunned(size);
        SceneObject laugh = Sound("Laugh", "Boss Laugh"), dazed = new("Dazed") { new AudioSource { Clip = "Stunned", Loop = true } };
        var wave = PhaseWave.Make();
        SceneObject charge = Sound("Charge", "Charge"), sigh = Sound("Sigh", "Boss Sigh"), halo = BossEffects.Immortal(size), rage = BossEffects.Rage(size);
        foreach (var thing in new[]
        {
            stunned, rage, laugh, dazed, wave, BossEffects.LastBlasts(size), charge, sigh, halo,
            Sound("Roar", "Boss Roar"), Sound("Break", "Big Explosion"), Sound("Slam", "Hit Metal"),
        })
            body.Add(thing);
        return new()
        {
            boss = true,
            timeDelayAnim = -1,
            bossId = id,
            anim = body.Get<Animator>(),
            animEvent = hub,
            wkBossMove = mover,
            switchShotChance = 0.6f,
            asShotSwitch = charge.Get<AudioSource>(),
            asShotSwitchBack = sigh.Get<AudioSource>(),
            immortalObjs = [halo],
            fxAngry = rage.Get<Particles>(),
            acAngry = ["Boss Roar"],
            changePhaseBlocker = wave,
            asPlayerDieLaugh = laugh.Get<AudioSource>(),
            psStunned = [stunned.Get<Particles>()],
            asStunned = dazed.Get<AudioSource>(),
            acStunStart = "Zap",
            hasDieAnim = true,
            prefabBurning = Content.Load("Bosses/Burning"),
            prefabDeadExplosion = Content.Load("Bosses/Blast"),
            expForce = 1.5f,
            expGrav = 0.25f,
        };
    }

    /// <summary>A bubble that it raises and lowers. Nothing gets through; without the parts that feed it, it bursts.</summary>
    /// <param name="size">1 covers most of a body.</param>
    public static void GiveShield(WKBossController boss, SceneObject body, Vector2 at, float size = 1)
    {
        var place = new SceneObject("Shield", Layers.Enemy, at: at, scale: size, tag: "ShieldEnemy");
        body.Add(place);
        (boss.shieldPrefab, boss.shieldContainer) = (Content.Load("Bosses/Bubble"), place.Transform);
        var shards = new Particles("enemies/shard")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(36)], From = Emitter.Circle(1.2f * size), Lifetime = (0.6f, 1.1f),
            Speed = (2, 6), Drag = 2, Gravity = new(0, -4), Size = (0.16f, 0.42f), Angle = (0, 360), Spin = (-500, 500),
            Colors = new Gradient(Color.White, Color.Hex("#E8A0FF")).Fade((0, 0.9f), (0.6f, 0.7f), (1, 0)), Look = Light, Order = 24,
        };
        body.Add(new SceneObject("Shards", at: at) { shards });
        boss.onShieldDown = () =>
        {
            boss.shield.psShield.Clear();
            shards.Play();
            SoundManager.instance.PlaySoundFx("Shield Break");
        };
    }

    [Template("Bosses/Bubble")]
    static SceneObject Bubble()
    {
        var area = new CircleCollider(1.35f) { On = false };
        var skin = new Particles("enemies/shield")
        {
            PlayOnEnable = false, Rate = 2.5f, From = Emitter.Circle(), Lifetime = 1.2f, Speed = 0, Size = 3.1f, Sizes = new() { { 0, 0.94f }, { 1, 1.04f } },
            InWorld = false, Colors = new Gradient(Color.White, Color.Hex("#E8A0FF")).Fade((0, 0), (0.4f, 0.8f), (1, 0)), Order = 14,
        };
        var touch = Touch("#E8A0FF");
        return new("Bubble") { area, skin, new WKShield { col = area, psShield = skin, psImpact = touch }, new SceneObject("Touch") { touch } };
    }

    /// <summary>What flashes where a shield is touched.</summary>
    public static Particles Touch(string color) => new("engine/flare")
    {
        PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.3f,
        Size = 0.9f, Colors = new Gradient(Color.White, Color.Hex(color)).Fade((0, 1), (1, 0)), Look = Light, Order = 15,
    };

    /// <summary>Lets the parts of a phase be hurt. What is still closed rings dull.</summary>
    public static void Open(WKBossController boss, int phase)
    {
        foreach (var part in boss.phaseObjects[phase])
        {
            part.enableDamage = true;
            part.ShowHitBox(true);
        }
    }

    /// <summary>The boss waits beyond the upper edge, beside the places that it will fly to.</summary>
    public static SceneObject Whole(WKBossController boss, SceneObject body, SceneObject way)
    {
        // Nobody is hurt before he can fight: the clip of its entry opens them.
        foreach (var part in boss.phase0Objs)
            part.enableDamage = false;
        return new(boss.bossId) { new SceneObject("Boss", Layers.Enemy, at: new(0, 9)) { boss, boss.wkBossMove, boss.wkBossMove.miniMove, body }, way };
    }

    /// <summary>A sound that clips play by the name of its object.</summary>
    public static SceneObject Sound(string name, Sound sound, float volume = 1) => new(name) { new AudioSource { Clip = sound, Volume = volume } };

    /// <summary>Adds a gun to those at a muzzle. One flash serves all of them.</summary>
    public static void Arm(SceneObject guns, string name, QorBaseShot shot, string light)
    {
        shot.muzzleFlash = guns.Transform.Find("Flash")?.Host.Get<Particles>();
        if (shot.muzzleFlash == null)
        {
            shot.muzzleFlash = new("engine/flare")
            {
                PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.12f,
                Speed = 0, Size = 1, Angle = (0, 90), Sizes = new() { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0.6f } },
                Colors = new Gradient(Color.White, Color.Hex(light)).Fade((0, 1), (1, 0)), InWorld = false, Look = Light, Order = 24,
            };
            guns.Add(new SceneObject("Flash") { shot.muzzleFlash });
        }
        guns.Add(Gun(name, shot));
    }

    public static SceneObject Gun(string name, QorBaseShot shot, Vector2 at = default)
    {
        shot.shotAudioVolume = 0.7f;
        return new(name, at: at) { shot };
    }

    /// <summary>The places between which a boss moves; it flies to the first from beyond the upper edge.</summary>
    public static SceneObject Way(params Vector2[] places)
    {
        var way = new SceneObject("Way");
        for (var i = 0; i < places.Length; i++)
            way.Add(new SceneObject("Place " + i, at: places[i]));
        return way;
    }

    public static WKBossMove Mover(SceneObject way, float pace = 1) => new()
    {
        NewBossMove = true,
        startPoint = way.Transform[0],
        oriPoint = way.Transform[0],
        listtranform = [.. way.Transform.GetChildren()],
        speed = 2.4f,
        moveMult = pace,
    };

    /// <summary>Tears a part off when it dies, roughly that way.</summary>
    public static Action TearOff(WKAnimEvent hub, string path, float x, float y) =>
        () => hub.OnBlowAway(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{path}|{x}|{y}"));
}
