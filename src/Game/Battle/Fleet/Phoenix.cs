/*
 * Gives ship 10 its numbers, pictures, moving parts, pooled shots and sound. Mount equips the gun:
 * it fills a Ship10Controller with the anchors from which PlayerController casts the damaging
 * rays, and adds the second beams. Dress builds what is seen on the skin, the ring of embers and
 * the two beams, and hands their parts to WKShipSkin10. The beams drawn there do no damage: the
 * nested Flare casts its own ray only to find where the picture ends. Mount measures in hundredths
 * of the unit that Dress uses.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 10, a bird of fire: feathers from a ball that bursts, a beam at each side, embers around it. It dies once more than others.</summary>
sealed class Phoenix : ShipModel
{
    /// <summary>
    /// Skin numbers, both ends included. CheckHitRaycast10 throws chains on the same skins 4 to 6.
    /// </summary>
    const int FirstClaws = 4, LastClaws = 6;
    /// <summary>
    /// In hundredths: Mount takes them as they are, while Beam divides by 100 and gets 0.62 and
    /// 0.3. Both read these constants, so the seen beam and the rays that hurt start at the same
    /// place.
    /// </summary>
    const float BeamX = 62, BeamY = 30;

    public Phoenix() : base(10)
    {
        Wing = new(24, 4);
        Engines = [new(0, -112)];
        Muzzles = [new(0, 156), new(2 * BeamX, 74)];
        // Has to stay the same as the name in the Sound attribute above Crackle.
        Sound = "Shot Feather";
        Strength = 1.05f;
        // Dress sets the wings of this skin on fire. It lies within the claw range too, so skin 6
        // gets both.
        BestSkin = 6;
    }

    /// <summary>
    /// Dress casts the skin to WKShipSkin10, so this must go on returning that type.
    /// </summary>
    public override WKShipSkin NewSkin(int number) => new WKShipSkin10 { isMerged = number == MergedSkin };

    public override void AddBullets(WKBulletConfig config)
    {
        // Main is the ball and Sub its feather. The second of each pair is shown while IsReborn
        // holds, the first otherwise.
        config.ship10_bullMain1_sprites = OfSkins("ship10");
        config.ship10_bullMain2_sprites = OfSkins("ship10-second");
        config.ship10_bullSub1_sprites = OfSkins("ship10-feather");
        config.ship10_bullSub2_sprites = OfSkins("ship10-ember");
        config.ship10_bullArrow_sprites = OfSkins("ship10-arrow");
        // Makes the array exactly Number long: earlier entries stay, and any beyond would be cut
        // off. A ship with a higher number therefore has to add its sizes after this one.
        Array.Resize(ref config.typeScale, Number);
        // Five sizes for the five types that Fire10_Main picks by level: type 0 gives 0.72 and
        // type 4 gives 1.14. A new step there needs a new entry here.
        config.typeScale[Number - 1] = new() { array = [0.72f, 0.82f, 0.92f, 1.02f, 1.14f] };
    }

    public override void Mount(PlayerController gun)
    {
        // Without a Player there is nowhere to keep the controller, so neither anchors, effects
        // nor second beams are made.
        if (gun.Host.Get<Player>() is not { } ship)
            return;
        // Both start inactive and are only handed to the controller here as fxRelife and fxReborn.
        SceneObject rise = Rise(), reborn = Reborn();
        ship.ship10Controller = new()
        {
            posStartLeft = Anchor(-BeamX, 0), posEndLeft = Anchor(-BeamX, 1), posStartRight = Anchor(BeamX, 0), posEndRight = Anchor(BeamX, 1),
            ballSprites1 = Embers("ember"), ballSprites2 = Embers("star"), fxRelife = rise, fxReborn = reborn,
        };
        ship.playerType[Number - 1].Add(ship.ship10Controller);
        ship.playerType[Number - 1].Add(reborn);
        ship.Host.Add(rise);
        // Made without a skin number, so the second beams have the light of skin 0 on every skin.
        SceneObject left = SecondBeam(-BeamX), right = SecondBeam(BeamX);
        // Transform[0] is the first child of each beam, its glowing mouth, and that is what
        // Growing gets. The mouth has to stay the first child in SecondBeam.
        EvolveForm.Add(gun, Number, new("Second beams") { new WKEvolve10_EMPBall(), left, right, EvolveForm.Growing(left.Transform[0], right.Transform[0]) });

        // A start lies at height 30 and its end at 130, straight above. Fire10_Laser takes only
        // the direction from the pair, so the distance of 100 does not set the reach. The anchors
        // hang on the gun and move with it.
        Transform Anchor(float x, float y)
        {
            var anchor = new SceneObject("Beam", at: new(x, BeamY + 100 * y));
            gun.Host.Add(anchor);
            return anchor.Transform;
        }
    }

    public override void Dress(ShipParts parts)
    {
        // Holds only because NewSkin made this skin.
        var own = ((WKShipSkin10)parts.Skin).parts;
        // Ring also adds each ember to own.ballShip10 while it builds, so that list must exist
        // before the call.
        own.skillShip10 = Ring(own.ballShip10, parts.Number);
        parts.Skin.Host.Add(own.skillShip10);
        parts.Skin.nonProfileObjs.Add(own.skillShip10);
        // Built inactive, left before right. The arrays below keep that order, so index 0 is the
        // left side in all of them.
        SceneObject left = Beam(-1, parts.Number), right = Beam(1, parts.Number);
        parts.Skin.Host.Add(left);
        parts.Skin.Host.Add(right);
        parts.Skin.laserContainers = [left, right];
        (own.lazeMainLeft10, own.lazeMainRight10) = (left.Get<LineRenderer>(), right.Get<LineRenderer>());
        // The Flare starts and stops these same particles, so the skin and the Flare share them.
        own.psLaserMuzzle10 = [left.Get<Flare>().muzzle, right.Get<Flare>().muzzle];
        own.psLaserImpact10 = [left.Get<Flare>().impact, right.Get<Flare>().impact];
        own.animShip10 = parts.Skin.anim;
        parts.Skin.anim.Add(Morph());
        if (parts.Number is >= FirstClaws and <= LastClaws)
            foreach (var side in new[] { -1, 1 })
            {
                // Stands at the same distance from the middle as a beam, 0.62, but higher up. The
                // left claw is the same picture flipped.
                var claw = parts.New("Claw", "claw", HullOrder + 1, new(side * 0.62f, 0.66f));
                claw.Get<SpriteRenderer>().FlipX = side < 0;
                parts.Body.Add(claw);
            }
        // Hung on the first child of each wing, so the flame follows that part when it moves. Each
        // wing needs its own Burning(), as BurningFeathers moves the particles it is given.
        if (parts.Number == BestSkin)
            foreach (var wing in new[] { parts.Left, parts.Right })
                wing.Transform[0].Host.Add(new SceneObject("Burning") { new BurningFeathers { side = wing == parts.Left ? -1 : 1, flame = Burning() } });
    }

    public override WKShipCostume NewCostume(ShipCostume costume, SceneObject own, SpriteRenderer hull)
    {
        // Other costumes are left to the base class.
        if (costume != ShipCostume.EASTER25)
            return base.NewCostume(costume, own, hull);
        // Does not play by itself. The costume component gets the same object as the one added to
        // the scene, and so can set it off.
        var shells = new Particles("engine/spark")
        {
            PlayOnEnable = false, From = Emitter.Circle(0.1f), Lifetime = (0.25f, 0.5f), Speed = (1, 3.4f),
            Gravity = new(0, -5), Size = (0.1f, 0.22f), Angle = (0, 360), Spin = (-300, 300), Order = HullOrder + 2,
            Colors = new Gradient(Color.White, SkinLights[4]).Fade((0, 1), (0.6f, 0.9f), (1, 0)),
        };
        own.Add(new SceneObject("[Shells]", at: new(0, 1.4f)) { shells });
        return new Ship10Costume12_Easter25 { shells = shells };
    }

    /// <summary>Its ball bursts among them, and the beams take who is beside.</summary>
    public override float Appeal(Enemy target) => 0.25f * Math.Min(5, Company(target, 1.2f, 1.5f));

    [GalleryPage("Weapons/Ship 10")]
    static SceneObject Range() => WeaponPages.Range(10);

    [GalleryPage("Weapons/Ship 10 at Easter")]
    static SceneObject Easter()
    {
        // Chosen before the range is built, so that the ship can come up in this costume. Nothing
        // here sets the former choice back.
        ItemManager.SetShipCostumeUsing(10, (int)ShipCostume.EASTER25);
        return WeaponPages.Range(10);
    }

    /// <summary>
    /// This and the five below differ only in name: each calls the overload that takes a string,
    /// and the name repeats the end of the template path. The arrow has no picture of its own, so
    /// whoever spawns it has to set one.
    /// </summary>
    [Template("Pools/BullPlayer_skill10")]
    static SceneObject Arrow() => Arrow("BullPlayer_skill10");

    [Template("Pools/BullPlayer_skill10_2")]
    static SceneObject Arrow2() => Arrow("BullPlayer_skill10_2");

    [Template("Pools/BullPlayer_skill10_3")]
    static SceneObject Arrow3() => Arrow("BullPlayer_skill10_3");

    [Template("Pools/BullPlayer_skill10_4")]
    static SceneObject Arrow4() => Arrow("BullPlayer_skill10_4");

    [Template("Pools/BullPlayer_skill10_5")]
    static SceneObject Arrow5() => Arrow("BullPlayer_skill10_5");

    [Template("Pools/BullPlayer_skill10_6")]
    static SceneObject Arrow6() => Arrow("BullPlayer_skill10_6");

    /// <summary>Burns behind an arrow.</summary>
    [Template("Pools/FxSkill10")]
    static SceneObject ArrowTail()
    {
        // Comes by distance flown, not by time: an arrow that flies 2 units leaves 18 feathers,
        // and one that stands still leaves none. Drawn one step below the bullets.
        var tail = new Particles("bullets/ship10-feather")
        {
            RateOverDistance = 9, From = Emitter.Circle(0.12f), Lifetime = (0.3f, 0.6f), Speed = (0, 0.5f),
            Gravity = new(0, -1), Size = (0.2f, 0.36f), Angle = (0, 360), Spin = (-200, 200),
            Look = Light, Order = BulletController.DEFAULT_SORTORDER - 1, Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0.8f), (1, 0)),
        };
        // The fade of 0.6 seconds is as long as the longest life of a feather in the tail.
        return new("FxSkill10") { tail, new WKOptimize_Particle(), new WKEffectAttacher { pss = [tail], fadeOutDur = 0.6f } };
    }

    [Template("Pools/BullPlayer_ElectricRabbit")]
    static SceneObject Rabbit()
    {
        // Neither a hit nor the edge of the screen ends it, so its end must come from elsewhere.
        // ElectricRabbit holds the bullet for that reason or any other it has to steer it.
        var bullet = new BulletController { destroyedOnHit = false, destroyOffScreen = false };
        return new("BullPlayer_ElectricRabbit", Layers.PlayerBullet, tag: "bull")
        {
            bullet, new ElectricRabbit { bullet = bullet },
            new SpriteRenderer("bullets/ship10-rabbit") { Look = Light, Order = BulletController.DEFAULT_SORTORDER }, new BoxCollider(0.5f, 0.5f), new Body(),
            new TrailRenderer("engine/trail", 0.3f) { Lifetime = 0.3f, Order = BulletController.DEFAULT_SORTORDER - 1 },
        };
    }

    /// <summary>Enemy shots break on it.</summary>
    static SceneObject Arrow(string name) => new(name, Layers.Breaker, tag: "bull")
    {
        new BulletController(), new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER + 1, Look = Light }, new BoxCollider(0.5f, 0.9f), new Body(),
    };

    /// <summary>
    /// The place in the array is the skin number. Skin 0 has the plain picture without a variant,
    /// skin 3 the variant "skin3".
    /// </summary>
    static Picture[] Embers(string picture) =>
        [.. Enumerable.Range(0, ShipSkinTemplates.Skins).Select(skin => Atlas.Load("ships/10/" + picture, skin == 0 ? null : "skin" + skin))];

    static SceneObject Ring(List<SceneObject> embers, int skin)
    {
        const float Radius = 0.98f, Size = 0.42f;
        var ring = new SceneObject("Ring");
        for (var i = 0; i < Ship10Controller.Count; i++)
        {
            // The first ember stands at the top, (0, 0.98), and the next ones follow
            // counter-clockwise: a quarter of the way round is (-0.98, 0). The same angle in
            // degrees turns the ember itself.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Ship10Controller.Count);
            var ember = new SceneObject("Ember", Layers.Breaker, new Vector2(-sin, cos) * Radius, i * 360f / Ship10Controller.Count, Size, "protect10")
            {
                new BallProtectShip10(), new CircleCollider(0.34f),
                new SpriteRenderer("ships/10/ember", skin == 0 ? null : "skin" + skin) { Order = HullOrder + 3 },
                new SceneObject("Shine")
                {
                    new SpriteRenderer("engine/glow") { Size = new(1.5f), Color = SkinLights[skin].Fade(0.5f), Look = Light, Order = HullOrder + 2 },
                },
            };
            // The list and the ring hold the same objects, and the order in the list is the order
            // around the ring.
            embers.Add(ember);
            ring.Add(ember);
        }
        return new("Embers")
        {
            new Animator
            {
                // Ends at turn 0, where "Turn" begins, so the ring does not jump between the
                // clips. "Turn" makes a full round in 5 seconds, 72 degrees a second, and its end
                // looks like its start. Both find their target by name, so the child must be
                // called "Ring".
                new Clip("SkillGun10Start", 0.6f).Scale("Ring", (0, 0.1f), (0.6f, 1)).With(Ease.OutBack).Turn("Ring", (0, 120), (0.6f, 0)).Next("Turn"),
                new Clip("Turn", 5, loop: true).Turn("Ring", (0, 0), (5, -360)).With(Ease.Linear),
            },
            ring,
        };
    }

    /// <summary>What is seen of the three rays at one side. The battle makes it thicker with each level.</summary>
    static SceneObject Beam(int side, int skin)
    {
        // Only the fade along the line is set here, clear at the mouth and full after 6% of the
        // length. The tint comes from Flare in each frame.
        var line = new LineRenderer("bullets/ship10-beam", 1.3f)
        {
            TextureLength = 1.9f, ScrollSpeed = 3, Order = -2, Look = Light, RoundEnds = false,
            Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.06f, 1), (1, 1)),
        };
        // The muzzle sparks have speed 0 and glow in place, while those of the impact fly off.
        Particles muzzle = Sparks("engine/glow", 24, 0, (0.22f, 0.34f)), impact = Sparks("bullets/ship10-feather", 26, 3, (0.12f, 0.2f));
        // Starts inactive. Flare starts the muzzle sparks whenever the beam is switched on.
        return new("Beam", at: new(side * BeamX / 100, BeamY / 100), active: false)
        {
            line, new Flare { line = line, muzzle = muzzle, impact = impact, color = Color.Lerp(SkinLights[skin], Color.White, 0.35f) },
            new SceneObject("Muzzle") { muzzle }, new SceneObject("Impact") { impact },
        };
    }

    /// <summary>
    /// Speeds spread from 30% to the full value, so 3 gives 0.9 to 3. Sparks that stand still begin
    /// at an opacity of 0.5 instead of 0.9. None play until told to.
    /// </summary>
    static Particles Sparks(string picture, float rate, float speed, Between size) => new(picture)
    {
        PlayOnEnable = false, Rate = rate, From = Emitter.Circle(0.05f), Lifetime = (0.14f, 0.35f),
        Speed = (speed * 0.3f, speed), Size = size, Angle = (0, 360), Look = Light, Order = 6,
        Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, speed > 0 ? 0.9f : 0.5f), (1, 0)),
    };

    /// <summary>It points down, and burns what has slipped past.</summary>
    static SceneObject SecondBeam(float x)
    {
        // The same line goes to LineLaser, which has the damage, and to the copying component, so
        // all of them work on one beam.
        var line = new LineRenderer("bullets/ship10-beam", 1.3f)
        {
            TextureLength = 1.9f, ScrollSpeed = 3, Color = SkinLights[0], Order = -2, Look = Light,
            RoundEnds = false, Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.06f, 1), (1, 1)),
        };
        // Placed in the hundredths of Mount, 30 below the middle, and turned by 180 to face down.
        return new("Beam", at: new(x, -BeamY), turn: 180)
        {
            new SceneObject("Mouth")
            {
                // Must remain the first child, since Mount reaches it as Transform[0].
                new SpriteRenderer("engine/glow") { Size = new(76), Color = SkinLights[0].Fade(0.8f), Look = Light, Order = HullOrder + 1 },
            },
            line, new LineLaser { line = line, damagePerSecond = 20, powerDamage = 8, width = 0.3f }, new WKEvolve10_CopyLaser { toLR = line },
        };
    }

    /// <summary>The wings close over it, and it bursts out of them.</summary>
    static Clip Morph() => new Clip("Morph", 1)
        .Turn("Body/Left/Panel", (0, 0), (0.3f, 74), (0.5f, 74), (0.7f, -16), (1, 0))
        .Turn("Body/Right/Panel", (0, 0), (0.3f, -74), (0.5f, -74), (0.7f, 16), (1, 0))
        .Scale("", (0, 0.5f), (0.4f, 0.34f), (0.65f, 0.62f), (1, 0.5f)).Next("Idle");

    /// <summary>White feathers, and a ring of light.</summary>
    static SceneObject Rise() => new("Rise", active: false)
    {
        new WKAutoDisable { lifeTime = 3 },
        new Particles("engine/ring")
        {
            Loop = false, Duration = 0.7f, Bursts = [new(0.4f, 1), new(0.55f, 1)], From = Emitter.Circle(),
            Speed = 0, Lifetime = 0.6f, Size = 560, Sizes = new() { { 0, 0.1f }, { 1, 1 } },
            InWorld = false, Look = Light, Order = 9, Colors = new Gradient(Color.White, SkinLights[1]).Fade((0, 1), (1, 0)),
        },
        new SceneObject("Feathers")
        {
            new Particles("bullets/ship10-feather")
            {
                // Fourteen feathers at once and 46 more at 0.42 seconds, just after the first ring
                // at 0.4. The last of them is gone by 2.42 seconds, before WKAutoDisable's 3 are
                // over.
                Loop = false, Duration = 0.7f, Bursts = [new(0, 14), new(0.42f, 46)], From = Emitter.Circle(30),
                Speed = (80, 520), Drag = 2.2f, Lifetime = (0.9f, 2), Size = (26, 58), Angle = (0, 360),
                Spin = (-160, 160), Gravity = new(0, -60), Look = Light, Order = 10,
                Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 1), (0.6f, 0.9f), (1, 0)),
            },
        },
    };

    /// <summary>White flames on its wings, from which feathers fall.</summary>
    static SceneObject Reborn()
    {
        // Starts inactive. Its lengths are in hundredths, like those of Mount.
        var reborn = new SceneObject("Reborn", active: false)
        {
            new Particles("bullets/ship10-feather")
            {
                Rate = 7, From = Emitter.Box(130, 30), Lifetime = (0.7f, 1.3f), Speed = (0, 20), Gravity = new(0, -70),
                Size = (12, 26), Angle = (0, 360), Spin = (-160, 160), Look = Light, Order = 1,
                Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0), (0.2f, 0.9f), (1, 0)),
            },
        };
        // Mirrored: the right flame stands at 42 and is turned by -42, the left one at -42 and
        // turned by 42.
        foreach (var side in new[] { -1, 1 })
            reborn.Add(new SceneObject("Flames", at: new(side * 42, 30), turn: side * -42)
            {
                new Particles("engine/glow")
                {
                    // InWorld is off, so the flames move along with the ship. At 34 a second and
                    // half a second of life at most, a side has about 17 at a time.
                    Rate = 34, From = Emitter.Box(16, 54), Lifetime = (0.25f, 0.5f), Speed = 0,
                    Gravity = new(0, 240), Size = (16, 34), InWorld = false, Look = Light, Order = HullOrder + 1,
                    Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0), (0.25f, 0.55f), (1, 0)),
                },
            });
        return reborn;
    }

    /// <summary>
    /// Has no rate of its own: BurningFeathers emits the sparks one by one.
    /// </summary>
    static Particles Burning() => new("engine/spark")
    {
        PlayOnEnable = false, From = Emitter.Circle(0.05f), Lifetime = (0.3f, 0.6f), Speed = (0.1f, 0.6f),
        Gravity = new(0, 1.6f), Size = (0.14f, 0.34f), Look = Light, Order = HullOrder + 1,
        Colors = new Gradient(Color.White, SkinLights[6]).Fade((0, 1), (1, 0)),
    };

    [Sound("Shot Feather", Loudness = -31, Vary = 0.05f)]
    static Synth Crackle() => new()
    {
        new Tone(Timbre.Crackle, 700, 160) { Decay = 0.16f, HighPass = 900, LowPass = 7000 },
        new Noise { Level = 0.55f, Attack = 0.01f, Decay = 0.14f, BandPass = 1100, BandPassTo = 3600, Resonance = 0.3f },
        new Tone(Timbre.Sine, 310, 120) { Level = 0.7f, Decay = 0.1f, Drive = 1 },
    };

    /// <summary>Draws a beam up to what it meets. It flares up with each volley.</summary>
    sealed class Flare : Component
    {
        /// <summary>
        /// Only the length of the picture. The rays that hurt have their own Reach in Fire10_Laser.
        /// </summary>
        const float Reach = 11;

        public LineRenderer line;
        public Particles muzzle, impact;
        public Color color;

        /// <summary>
        /// Needed because Sparks leaves PlayOnEnable off. It runs again each time the beam is
        /// switched on.
        /// </summary>
        protected override void OnEnabled() => muzzle.Play();

        protected override void OnFrame()
        {
            // The ray goes straight up in the world, whatever way the ship is turned, and looks
            // for enemies only.
            var from = Transform.Position;
            var isHit = Physics.Ray(from, new(0, 1), Reach, Layers.Mask(Layers.Enemy), out var hit);
            line.Set(from, isHit ? hit.Point : from + new Vector2(0, Reach));
            // Full at the start of the delay between shots, 0.825 half-way and 0.65 at its end.
            // Without a controller, or with a delay of zero, it stays full, which also avoids a
            // division by zero.
            line.Color = color.Fade(PlayerController.Instance is { shootDelay: > 0 } gun ? 1 - 0.35f * Math.Clamp(gun.sec / gun.shootDelay, 0, 1) : 1);
            // line[1] is the end just set, so this has to come after Set.
            impact.Transform.Position = line[1];
            // Acts only when the state changes, so the sparks are not started anew in each frame
            // of a long hit.
            if (isHit != impact.IsPlaying)
                (isHit ? (Action<bool>)impact.Play : impact.Stop)(true);
        }
    }

    /// <summary>A flame runs up one feather after another.</summary>
    sealed class BurningFeathers : Component
    {
        /// <summary>
        /// Seconds for one feather. The five take 1.7 seconds, then the flame begins again.
        /// </summary>
        const float Each = 0.34f;

        /// <summary>Tips, from the root of the wing.</summary>
        static readonly Vector2[] feathers = [new(0.96f, -0.04f), new(1.08f, 0.38f), new(1.12f, 0.8f), new(1.06f, 1.2f), new(0.88f, 1.52f)];

        /// <summary>
        /// -1 for the left wing, 1 for the right. It mirrors the tips, which are written for the
        /// right one.
        /// </summary>
        public int side;
        public Particles flame;

        protected override void OnBegin()
        {
            // The flame gets an object of its own, so that OnFrame can move it without moving the
            // wing. Position and scale are set after Place, which makes the tips count in the
            // wing's own measure.
            var host = new SceneObject("Flame") { flame };
            host.Place(Transform);
            host.Transform.LocalPosition = default;
            host.Transform.LocalScale = Vector2.One;
        }

        protected override void OnFrame()
        {
            // The whole part picks the feather, the rest tells how far along it the flame is. At
            // 1.19 seconds it is 3.5: half-way up feather 3. Both wings read the same clock and
            // burn in step.
            var turn = (float)(Time.Now / Each % feathers.Length);
            // Runs from 35% of the way to the tip up to the tip itself. Half-way the factor is
            // 0.675, so feather 3 gives about (0.72, 0.81), or -0.72 on the left.
            flame.Transform.LocalPosition = feathers[(int)turn] * new Vector2(side, 1) * (0.35f + 0.65f * (turn % 1));
            // One spark a frame, so the flame is denser at a higher frame rate.
            flame.Emit(1);
        }
    }
}
