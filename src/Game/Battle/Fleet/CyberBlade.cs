/*
 * Builds ship 13: its skins, its guns, the pooled bullets, and the free blades that fly beside it
 * in battle and in the hangar. Blade and Preview use the same pictures and the same Swing, so a
 * change there shows in both places. Most builders create a component first, then both place it in
 * the scene and hand it to the script that drives it; the two uses must remain the same object.
 * Lagging and Lash are small helpers that work each frame, for the afterimage and the whip.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// Ship 13, a dagger: heavy blades of light from the left, the right, the left, which break shields and burst sideways. Free blades fly beside it.
/// </summary>
sealed class CyberBlade : ShipModel
{
    /// <summary>
    /// Skin numbers. Whip equals the BestSkin set in the constructor, so that skin gets both the
    /// whip and the afterimage.
    /// </summary>
    const int SecondEdge = 1, Whip = 4;

    public CyberBlade() : base(13)
    {
        Wing = new(12, -50);
        Engines = [new(0, -146)];
        Muzzles = [new(86, -20)];
        Sound = "Shot Steel";
        Kick = 0.08f;
        Strength = 1.07f;
        BestSkin = 4;
    }

    public override void AddBullets(WKBulletConfig config)
    {
        Picture[] main = OfSkins("ship13"), slivers = OfSkins("ship13-sliver");
        // Interleaves the two sets: picture n of the blade lands at 2n, its sliver at 2n + 1. Zip
        // ends with the shorter set, so a skin that lacks one of the two would drop out.
        config.ship13_bullMain_sprites = [.. main.Zip(slivers).SelectMany(static both => new[] { both.First, both.Second })];
    }

    public override void Mount(PlayerController gun)
    {
        gun.posFireLeft13 = Gun(-30);
        gun.posFireRight13 = Gun(30);

        // Makes an empty child of the gun that serves only as a place to fire from.
        Transform Gun(float x)
        {
            var place = new SceneObject("Gun", at: new(x, 0));
            gun.Host.Add(place);
            return place.Transform;
        }
    }

    public override void Dress(ShipParts parts)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The second edge is for one skin only, while the hangar blades below are added for
            // all of them.
            if (parts.Number == SecondEdge)
            {
                var edge = parts.New("Edge", "edge", WingOrder, new(side * 0.3f, 0.56f));
                edge.Get<SpriteRenderer>().FlipX = side < 0;
                parts.Body.Add(edge);
            }
            parts.Skin.Host.Add(Preview(parts, side));
        }
        if (parts.Number == Whip)
            parts.Body.Add(new SceneObject("Whip", at: new(0, -1.44f))
            {
                new Lash { line = new("engine/lightning", 0.26f) { Color = SkinLights[4], Look = Light, Order = 1 } },
            });
        if (parts.Number == BestSkin)
            parts.Skin.Host.Add(Afterimage(parts));
    }

    public override WKShipCostume NewCostume(ShipCostume costume, SceneObject own, SpriteRenderer hull)
    {
        // Only this costume has flames of its own; the others are left to the base class.
        if (costume != ShipCostume.CELESTIAL)
            return base.NewCostume(costume, own, hull);
        // Spread into an array at once, so the flames added to the scene are the very ones the
        // costume holds. A lazy query would build a second pair.
        SceneObject[] flames = [.. new[] { -1, 1 }.Select(static side => new SceneObject("[Flame]", at: new(side * 0.22f, 0.5f))
        {
            new Particles("engine/glow")
            {
                Rate = 30, From = Emitter.Box(0.1f, 1.5f), Speed = 0, Gravity = new(0, -9),
                Lifetime = (0.3f, 0.6f), Size = (0.4f, 0.9f), InWorld = false, Look = Light, Order = HullOrder + 1,
                Colors = new Gradient(Color.Hex("#BFD4FF"), Color.Hex("#3C5CFF")).Fade((0, 0), (0.2f, 0.45f), (1, 0)),
            },
        })];
        foreach (var flame in flames)
            own.Add(flame);
        return new Ship13Costume5_Celestial { fire = flames, srHead = hull };
    }

    /// <summary>It changes its side again and again.</summary>
    public override float Appeal(Enemy target) =>
        target.centerPos.X > PlayerController.Instance.mTransform.Position.X == Time.Now % 4 < 2 ? 0.5f : 0;

    [GalleryPage("Weapons/Ship 13")]
    static SceneObject Range() => WeaponPages.Range(13);

    /// <summary>A blade that flies beside the ship.</summary>
    public static BladeShip13 Blade(int side)
    {
        var blade = new BladeShip13
        {
            isLeft = side < 0, bladeSkin = OfBlade("blade"), bladeAug = OfBlade("blade-bright"), bladeGolden = Atlas.Load("ships/13/blade", "golden"),
            costumes = OfCostumes(), sprBlade = new() { Order = HullOrder + 1, FlipX = side < 0 },
        };
        (blade.anim, blade.attackFx) = (Swing(side), Slash(side));
        // The object needs no variable, because the caller gets the blade that sits on it. It
        // starts inactive and must be switched on. Picture and slash both hang under "Pivot", the
        // name that Swing turns, so they move together.
        _ = new SceneObject("Blade13", active: false)
        {
            blade, blade.anim, new SceneObject("Pivot", scale: 0.5f) { blade.sprBlade, blade.attackFx },
        };
        return blade;
    }

    /// <summary>
    /// Left and right are built alike and differ only in the name.
    /// </summary>
    [Template("Pools/BulletMain13Left")]
    static SceneObject LeftMain() => Main("BulletMain13Left");

    [Template("Pools/BulletMain13Right")]
    static SceneObject RightMain() => Main("BulletMain13Right");

    /// <summary>
    /// Carries the same script as the main blade, but without isMainBull and with no slivers of its
    /// own.
    /// </summary>
    [Template("Pools/BulletSub13")]
    static SceneObject Sliver() => new("BulletSub13", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController(), new BulletShip13(),
        new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new BoxCollider(0.5f, 1.2f), new Body(),
    };

    /// <summary>The crescent of a free blade. Enemy shots break on it.</summary>
    [Template("Pools/BulletBlade13")]
    static SceneObject Crescent()
    {
        // Made first because it is needed twice: as a component of the bullet and as a reference
        // in its script. It starts disabled.
        var chain = new PveChainLightningBox { isEnabled = false };
        return new("BulletBlade13", Layers.Breaker, tag: "bull")
        {
            new BulletController { customImpactOneShot = false }, chain, new BulletBlade13 { chainLightningBox = chain },
            new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER + 1, Look = Light }, new BoxCollider(1.2f, 0.4f), new Body(),
            new TrailRenderer("engine/trail", 1.1f)
            {
                Lifetime = 0.12f, Colors = new Gradient(SkinLights[1], SkinLights[1]).Fade((0, 0.3f), (1, 0)), Order = BulletController.DEFAULT_SORTORDER,
            },
        };
    }

    /// <summary>What an augmented blade of the fourth skin leaves where it hits. The tidal wings make it wider and stronger.</summary>
    [Template("WK/BladeShip13AugSkill")]
    static SceneObject Storm()
    {
        const float Lifetime = 1.5f;
        var config = ShipConfig.instance;
        // Read once, while this object is built. Without a player the comparison is false, which
        // gives the weaker form.
        var isStronger = Player.Instance?.Wing == SuperWings.Tidal;
        var arcs = new Particles("engine/bolt")
        {
            Rate = 34, From = Emitter.Circle(0.7f), Speed = 0, Lifetime = 0.09f, Size = (0.5f, 1), Angle = (0, 360), Look = Light, Order = 5,
            Colors = new Gradient(Color.White, SkinLights[4]).Fade((0, 0.9f), (1, 0.2f)),
        };
        return new("BladeShip13AugSkill")
        {
            new PveDotZoneLite
            {
                // The damage is a rate times the tick interval, so a shorter interval means more
                // but smaller ticks: a rate of 10 at 0.2 seconds gives 2 each. The stronger form
                // multiplies that damage and scales the arcs; the radius set here is the same for
                // both.
                radius = config.s13k4ar, tickInterval = config.s13k4ati,
                damagePerTick = (isStronger ? config.s13k4adsm : 1) * config.s13k4adps * config.s13k4ati,
                lvlBullIncrMult = config.s13k4lbm, bossMult = config.s13k4bm,
            },
            new WKAutoDespawn { lifeTime = Lifetime },
            new SceneObject("C", scale: isStronger ? config.s13k4arSS : config.s13k4arNS) { arcs },
        };
    }

    static SceneObject Main(string name)
    {
        // Kept in a variable so that the loop below can enter the slivers in its list.
        var bullet = new BulletShip13 { isMainBull = true };
        var host = new SceneObject(name, Layers.PlayerBullet, tag: "bull")
        {
            new BulletController(), bullet, new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER, Look = Light },
            new BoxCollider(0.2f, 0.46f), new Body(),
        };
        // One sliver trails in the middle, and two sit further forward at the sides, turned 14
        // degrees in opposite directions.
        foreach (var (x, y, turn) in new[] { (0f, -0.6f, 0f), (-0.26f, -0.32f, 14f), (0.26f, -0.32f, -14f) })
        {
            bullet.bulletSub.Add(new("Sliver", at: new(x, y), turn: turn, scale: 0.36f)
            {
                new SpriteRenderer("bullets/ship13-sliver") { Order = BulletController.DEFAULT_SORTORDER - 1, Look = Light },
            });
            // The sliver just listed is also made a child of the bullet, so it flies along with
            // it.
            host.Add(bullet.bulletSub[^1]);
        }
        return host;
    }

    /// <summary>
    /// The index is the skin number. Skin 0 loads the picture without a palette, skin 3 with
    /// "skin3".
    /// </summary>
    static Picture[] OfBlade(string picture) =>
        [.. Enumerable.Range(0, ShipSkinTemplates.Skins).Select(skin => Atlas.Load("ships/13/" + picture, skin == 0 ? null : "skin" + skin))];

    /// <summary>
    /// The index is the costume number, up to and including the maximum. A costume without a look
    /// leaves null in its place, so that the later ones keep their index; readers must expect such
    /// gaps.
    /// </summary>
    static Picture[] OfCostumes() =>
        [
            .. Enumerable.Range(0, SyncDataUtil.MAX_COSTUME_SHIP + 1)
                .Select(static costume => CostumeLook.Of(13, costume) is { } look ? Atlas.Load("ships/13/blade", look.Palette) : null),
        ];

    /// <summary>In the hangar its blades fly beside it too.</summary>
    static SceneObject Preview(ShipParts parts, int side)
    {
        // Sprite and animator go both into the scene and into the hangar script, which would
        // otherwise drive something that is not shown.
        var sprite = new SpriteRenderer { Order = HullOrder + 1, FlipX = side < 0 };
        var swing = Swing(side);
        return new("Blade", at: new(side * 0.8f, 0.15f))
        {
            new UIBladeShip13
            {
                skin = parts.Skin, imgBlade = sprite, listBlade = OfBlade("blade"),
                listBladeAug = OfBlade("blade-bright"), costumes = OfCostumes(), anim = swing,
            },
            swing, new SceneObject("Pivot", scale: 0.5f) { sprite },
        };
    }

    /// <summary>
    /// For the right side the stroke goes from -6 degrees back to -60, through to 70 and home to
    /// -6. It ends where "Hover" begins, so the return shows no jump. "Attack" can break in from
    /// any state when its trigger is pulled.
    /// </summary>
    static Animator Swing(int side) => new()
    {
        new Clip("Hover", 2.2f, loop: true).Move("Pivot", (0, 0, 0), (1.1f, 0, 0.07f), (2.2f, 0, 0))
            .Turn("Pivot", (0, -side * 6), (1.1f, -side * 2), (2.2f, -side * 6)),
        new Clip("Attack", 0.34f).Turn("Pivot", (0, -side * 6), (0.06f, -side * 60), (0.16f, side * 70), (0.34f, -side * 6))
            .Move("Pivot", (0, 0, 0), (0.14f, -side * 0.16f, 0.3f), (0.34f, 0, 0)).Next("Hover"),
        new FromAny("Attack", If.Pulled("Attack")),
    };

    /// <summary>
    /// The lifetime of 0.3 seconds leaves room for the burst of 0.05 and the particle's 0.2, so the
    /// slash is not cut off.
    /// </summary>
    static SceneObject Slash(int side) => new("Slash", active: false)
    {
        new WKAutoDisable { lifeTime = 0.3f },
        new Particles("bullets/ship13-crescent")
        {
            Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.2f,
            Size = 2, Angle = side * 20, InWorld = false, Look = Light, Order = HullOrder + 2,
            Colors = new Gradient(Color.White, SkinLights[1]).Fade((0, 0.9f), (1, 0)),
        },
    };

    /// <summary>What it looked like a tenth of a second ago.</summary>
    static SceneObject Afterimage(ShipParts parts)
    {
        // Rebuilds the hull from the pictures of its model. Their places count in hundredths,
        // hence the division; the scale of 0.5 then halves them, so 100 ends up at 0.5.
        var copy = new SceneObject("Afterimage", scale: 0.5f);
        var look = new Look { Flash = 1, FlashColor = SkinLights[1], Additive = 1 };
        foreach (var picture in parts.Model.Pictures(null))
            copy.Add(new SceneObject("Part", at: picture.At / 100)
            {
                new SpriteRenderer(picture.Path) { FlipX = picture.FlipX, Order = 0, Look = look, Color = Color.White.Fade(0.42f) },
            });
        copy.Add(new Lagging());
        return copy;
    }

    /// <summary>
    /// Swept noise is the swish, and a falling low tone gives the weight. The uneven ratio of 2.76
    /// puts the overtones out of harmony, which sounds like metal.
    /// </summary>
    [Sound("Shot Steel", Loudness = -29, Vary = 0.05f)]
    static Synth Steel() => new()
    {
        new Noise { Attack = 0.008f, Decay = 0.08f, BandPass = 3800, BandPassTo = 1700, Resonance = 0.35f },
        new Tone(Timbre.Sine, 1480, 1390) { Level = 0.3f, Decay = 0.16f, Fm = 1.6f, FmRatio = 2.76f, FmDecay = 0.08f },
        new Tone(Timbre.Sine, 210, 90) { Level = 0.7f, Decay = 0.07f, Drive = 1 },
    };

    sealed class Lagging : Component
    {
        const float Behind = 0.1f;

        readonly Queue<(double At, Vector2 Place)> way = new();

        /// <summary>
        /// Without this, the image would start from places recorded before it was switched off.
        /// </summary>
        protected override void OnEnabled() => way.Clear();

        protected override void OnFrame()
        {
            // Recorded before anything is read, so the queue is never empty below.
            way.Enqueue((Time.Now, Transform.Parent.Position));
            // Drops what is older than a tenth of a second but keeps at least one place. At 60
            // frames a second about six remain; when a frame takes longer than the delay, only the
            // newest is left and the image does not lag.
            while (way.Count > 1 && way.Peek().At < Time.Now - Behind)
                way.Dequeue();
            // Set in world space, since as a child it would otherwise move with the ship at once.
            // The remainder by a full turn keeps the float small without a break in the sine.
            Transform.Position = way.Peek().Place + new Vector2(MathF.Sin((float)(Time.Now * 31 % MathF.Tau)) * 0.05f, -0.04f);
        }
    }

    /// <summary>A whip of lightning from the pommel.</summary>
    sealed class Lash : Component
    {
        const int Points = 9;
        const float Length = 0.7f;

        public LineRenderer line;

        /// <summary>
        /// The line must be set before this runs; Dress does so when it creates the whip.
        /// </summary>
        protected override void OnBegin() => Host.Add(line);

        protected override void OnFrame()
        {
            line.Count = Points;
            for (var i = 0; i < Points; i++)
            {
                var along = i / (Points - 1f);
                // Points are given in world space, so the host's position is added to each. The
                // root stays still, the tip swings by 0.16, and the lower points follow later,
                // which sends the wave down the whip.
                line[i] = Transform.Position + new Vector2(0.16f * along * MathF.Sin((float)(Time.Now * 7 % MathF.Tau) - along * 5), -Length * along);
            }
        }
    }
}
