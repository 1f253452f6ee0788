/*
 * Builds ship 15 out of scene objects: its clips, scanners, armour sides, satellites, black hole,
 * effects and sounds. Dress does most of the work for each skin, creating one Spaceship15 and
 * handing it the pieces that Side, Satellite and Hole make, each of which points back to it as
 * owner. Animate only puts calls to that component into clips, so the timing of fire, doors and
 * satellites lies there. Act lets an automatic pilot press for the hole. The particle and sound
 * helpers at the end are fixed recipes without state.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// Ship 15, a disc in a ring of six plates: satellites join it, and become a black hole that the finger drags. Evolved, it gathers itself and bursts.
/// </summary>
sealed class Shockwave : ShipModel
{
    /// <summary>
    /// Numbers of skins. Trigger also serves as FirstPart and Abyss as BestSkin, so renumbering
    /// them shifts which skins count as having a part and which is the best.
    /// </summary>
    const int Trigger = 1, Pulse = 2, Abyss = 3;

    /// <summary>
    /// Resting places of the satellites on the right side, in scene units and not in the hundredths
    /// used for pictures. Each is mirrored, so the length of this array sets the number of
    /// satellites to twice its own, here six.
    /// </summary>
    static readonly Vector2[] places = [new(0.42f, 0.92f), new(0.98f, 0.52f), new(0.78f, -0.62f)];

    /// <summary>
    /// Loaded at first use and then kept: one picture for each skin, from which OfSkin picks when a
    /// dart is fired.
    /// </summary>
    static Picture[] Darts => field ??= OfSkins("ship15");

    public Shockwave() : base(15)
    {
        // The X of 1 is there for the mirroring: Twins gives a place at X 0 no twin. Wing, front
        // and rear each yield a left and a right picture this way, which makes the six plates.
        Wing = new(1, 0);
        // Front must stay before rear. With twins left first, Dress receives front left, front
        // right, rear left, rear right, and Side picks its plates by those indices.
        Extras = [new("front", new(1, 0), WingOrder), new("rear", new(1, 0), WingOrder)];
        Engines = [new(26, -52)];
        Spine = new(0, -36);
        Strength = 1.12f;
        FirstPart = Trigger;
        BestSkin = Abyss;
    }

    public override void Animate(Animator moves)
    {
        // The clip loops each second, so the satellites are told to fire once a second, 0.04 s
        // into each round.
        moves.Add(new Clip("Fire", 1, loop: true).At(0.04f, static (Spaceship15 one) => one.SatStartFiring()));
        // The ship rests at a scale of 0.5 and shrinks to 0.44 here. Charge and HoldCharge both
        // fall back to Fire as soon as IsCharging is off, and Release ends at 0.5 again, so Fire
        // starts without a jump.
        moves.Add(new Clip("Charge", 0.5f).Scale("", (0, 0.5f), (0.5f, 0.44f)).With(Ease.InQuad).To("Fire", If.Off("IsCharging")));
        moves.Add(new Clip("HoldCharge", 0.8f, loop: true).Scale("", (0, 0.56f), (0.4f, 0.53f), (0.8f, 0.56f)).To("Fire", If.Off("IsCharging")));
        moves.Add(new Clip("Release", 0.5f).Scale("", (0, 0.6f), (0.5f, 0.5f)).With(Ease.OutBack).Next("Fire"));
        // The events need not be listed in order of time: the doors open at 0.1 s, well before the
        // burst at 0.6 s, though they are named last.
        Find("Evolve").At(0, static (Spaceship15 one) => one.SpinCore(1)).At(0, static (Spaceship15 one) => one.OnEvolve())
            .At(0.6f, static (Spaceship15 one) => one.EvolveExplode())
            .At(0.1f, static (Spaceship15 one) => Array.ForEach(one.sides, static side => side.OpenAllArmorDoors(0)));
        Find("Evolve_Out").At(0, static (Spaceship15 one) => one.SpinCore(0))
            .At(0.1f, static (Spaceship15 one) => Array.ForEach(one.sides, static side => side.CloseAllArmorDoors(0)));
        // Two calls a second apart keep up the rhythm of the Fire clip while evolved.
        Find("Evolved").At(0.04f, static (Spaceship15 one) => one.SatStartFiring()).At(1.04f, static (Spaceship15 one) => one.SatStartFiring());
        Find("Evolve_Last").At(0.04f, static (Spaceship15 one) => one.SatStartFiring());
        // Waiting, it lets its satellites fall into the core now and then, and calls others.
        Find("Gesture2").At(0, static (Spaceship15 one) => one.UIStartCharging());
        Find("Idle").At(0, static (Spaceship15 one) => one.UIStopCharging());
        // One call for each satellite, at 0.3, 0.7, 1.1, 1.5, 1.9 and 2.3 s. More places mean
        // later calls, which the Idle clip must be long enough to reach.
        for (var i = 0; i < 2 * places.Length; i++)
            Find("Idle").At(0.3f + 0.4f * i, static (Spaceship15 one) => one.UICallInSat());

        // Gives null for a name that is not there, and the chained calls above would then throw.
        // The shared clips therefore have to be in the animator before Animate is called.
        Clip Find(string name) => moves.Clips.Find(clip => clip.Name == name);
    }

    public override void Dress(ShipParts parts)
    {
        // Twins arrive in pairs with the left one first, so an even index is a left plate.
        for (var i = 0; i < parts.Extras.Length; i++)
            parts.Extras[i].Host.Name = parts.Extras[i].Host.Name + (i % 2 == 0 ? "L" : "R");
        var light = SkinLights[parts.Number];
        var ship = new Spaceship15 { shipSkin = parts.Skin, satelliteContainer = new SceneObject("Satellites").Transform };
        parts.Look.Add(ship);
        // The satellites hang on the skin and not on Look, so the scaling of the clips does not
        // move them.
        parts.Skin.Host.Add(ship.satelliteContainer.Host);
        ship.coneScannerL = Cone("Wide", 70);
        ship.coneScannerS = Cone("Narrow", 24);
        // Who aims by himself sees where it looks.
        var seen = new LineRenderer
        {
            Color = light.Fade(0.13f), Colors = new Gradient(Color.White, Color.White).Fade((0, 1), (0.3f, 0.8f), (1, 0)), Look = Light, Order = -2,
        };
        // Only the narrow scanner gets a visible fan, shown while it scans. The line and its
        // renderer share one object, which hangs below the scanner and so turns with it.
        ship.coneScannerS.coneRenderer = new() { fan = seen, whileScanning = true };
        ship.coneScannerS.Host.Add(new SceneObject("Fan", scale: 2) { seen, ship.coneScannerS.coneRenderer });
        ship.coreAnim = new() { speed = -90 };
        parts.Body.Add(new SceneObject("[Core]")
        {
            ship.coreAnim, new SpriteRenderer("bullets/ship15-hole") { Size = new(0.62f), Color = light, Look = Light, Order = HullOrder + 1 },
        });
        ship.fxCoreElect = new("engine/bolt")
        {
            Rate = 5, From = Emitter.Circle(0.3f, 0.6f), Speed = 0, Lifetime = 0.08f, Size = (0.25f, 0.5f),
            Angle = (0, 360), InWorld = false, Look = Light, Order = HullOrder + 2, StartColor = light,
        };
        // Sparks start 1.4 out and move at -1.4 / 0.4 = -3.5. They live 0.95 * 0.4 = 0.38 s and so
        // cover 1.33, going out just before the middle.
        ship.fxCharge = Inwards(1.4f, 0.4f, 70, loops: true);
        ship.fxFullCharge = Ring(2.6f, 0.4f);
        ship.fxFullSat = Ring(3.4f, 0.5f);
        ship.asrcCharge = new() { Clip = "Engine", Loop = true, Volume = 0.5f, FadeOut = 0.2f };
        foreach (var effect in new[] { ship.fxCoreElect, ship.fxCharge, ship.fxFullCharge, ship.fxFullSat })
            parts.Body.Add(new SceneObject("[Effect]") { effect });
        parts.Body.Add(new SceneObject("Hum") { ship.asrcCharge });
        // Left one first, and both switched off until something turns them on.
        ship.superLasers = [.. new[] { -1, 1 }.Select(side =>
        {
            var line = new LineRenderer("engine/lightning", 0.34f) { Jitter = 0.12f, TextureLength = 2, Color = light, Look = Light, Order = -1, On = false };
            parts.Body.Add(new SceneObject("Tie", at: new(side * 0.5f, 0.5f)) { line });
            return line;
        })];
        // The index is the side: 0 is left and 1 is right, as Side reads it.
        ship.sides = [Side(parts, ship, 0), Side(parts, ship, 1)];
        ship.satellites = [.. Enumerable.Range(0, 2 * places.Length).Select(i => Satellite(parts, ship, i))];
        ship.ability = Hole(ship, light);
        // Like the satellites, the hole hangs on the skin's own object, outside what the clips
        // scale. Its host exists by now because Hole has already put the ability into an object.
        parts.Skin.Host.Add(ship.ability.Host);
        switch (parts.Number)
        {
            case Trigger:
                parts.AddGuns("belt", new(44, -30), 14, HullOrder + 1);
                break;
            case Pulse:
                // A gun at X 0 has no twin, so this skin gets a single one in the middle, with its
                // light right on it. The belt guns at 44 and -30 become a pair at 0.44 and -0.3,
                // since AddGuns divides by 100.
                parts.AddGuns("lens", new(0, 74), 0, HullOrder + 1);
                break;
            case Abyss:
                parts.Body.Add(new SceneObject("Second ring") { parts.New("Ring", "ring", WingOrder), new WKSpin { speed = 40 } });
                parts.Body.Add(new SceneObject("[Stars]") { Inwards(1.6f, 0.9f, 16, loops: true, shows: true) });
                break;
        }

        ConeObjectDetector2D Cone(string name, float angle)
        {
            var cone = new ConeObjectDetector2D { coneAngle = angle, coneLength = 12 };
            parts.Look.Add(new SceneObject(name) { cone });
            // The apex can be read only once the scanner hangs on an object, for it is that
            // object's transform.
            cone.coneApex = cone.Transform;
            return cone;
        }
    }

    /// <summary>Its hole wants a crowd.</summary>
    public override float Appeal(Enemy target) => 0.3f * Math.Min(5, Company(target, 2, 2));

    /// <summary>Taps twice and holds, once there is somebody to swallow.</summary>
    public override void Act(Enemy target)
    {
        const int Few = 3;
        // Nothing is pressed unless the satellites are full and the ability is idle; the pattern
        // also fails when there is no instance. A boss is worth it alone, otherwise at least three
        // enemies must be alive.
        if (Spaceship15.instance is { hasFullSats: true, isUsingAbility: false } ship && (target.boss || GameManager.aliveEnemies.Count >= Few))
            ship.OnBgPointerDown(default);
    }

    [GalleryPage("Weapons/Ship 15")]
    static SceneObject Range() => WeaponPages.Range(15);

    static Spaceship15Side Side(ShipParts parts, Spaceship15 ship, int index)
    {
        var sign = index == 0 ? -1 : 1;
        var wing = index == 0 ? parts.Left : parts.Right;
        // The three plates of a side are front, wing and rear. For the right side, index 1, that
        // is Extras[1], the first child of the right wing and Extras[3].
        var side = new Spaceship15Side
        {
            owner = ship, sideIndex = index, coreArmorParts = [parts.Extras[index], wing.Transform[0], parts.Extras[2 + index]],
            laserEmitter = new() { width = 0.16f, powerSize = 0.008f, color = SkinLights[parts.Number], impact = Sparks(SkinLights[parts.Number]) },
            coneScanner = new() { coneAngle = 50, coneLength = 12 },
        };
        side.coneScanner.coneApex = new SceneObject("Eye", at: new(sign * 0.3f, 0.2f)) { side.coneScanner }.Transform;
        parts.Skin.Host.Add(side.coneScanner.Host);
        parts.Skin.Host.Add(new SceneObject("Side") { side });
        // The mount starts inactive, and with it the laser, its impact sparks and the shine.
        // Activating this one object brings them all up together.
        parts.Skin.Host.Add(new SceneObject("Laser mount", at: new(sign * 0.3f, 0.26f), active: false)
        {
            new SceneObject("Laser") { side.laserEmitter, new SceneObject("Impact") { side.laserEmitter.impact } },
            new SceneObject("Shine")
            {
                new SpriteRenderer("engine/glow") { Size = new(0.5f), Color = SkinLights[parts.Number], Look = Light, Order = HullOrder + 2 },
            },
        });
        return side;
    }

    /// <summary>Even ones stand on the left.</summary>
    static Spaceship15Satellite Satellite(ShipParts parts, Spaceship15 ship, int index)
    {
        // Two neighbouring indices share a place and differ in side: 2 stands at (-0.98, 0.52) and
        // 3 at (0.98, 0.52).
        var place = places[index / 2];
        // The shot sends one homing dart at a time, straight up when there is no target. The
        // dart's template has only the plain picture, so onGetBullet puts on the one for the
        // present skin each time a bullet is fetched.
        var one = new Spaceship15Satellite
        {
            owner = ship, satIndex = index, oriPos = place with { X = index % 2 == 0 ? -place.X : place.X },
            lrTether = new("engine/beam", 0.1f) { Color = SkinLights[parts.Number], Look = Light, Order = 1, On = false },
            shot = new()
            {
                _BulletPrefab = Content.Load("Pools/ShockDart"), _BulletNum = 1, _BulletSpeed = ShipConfig.instance.s15SatBSpd,
                _HomingAngleSpeed = ShipConfig.instance.s15SatBHSp, useLocalAngle = true,
                _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false, seekKestrunes = true,
                enemyLayer = Layers.Mask(Layers.Enemy), flyUpIfNoTarget = true, _AutoReleaseTime = 2,
                shotAudioClip = "Shot Dart", shotAudioVolume = 0.6f,
                onGetBullet = static bullet => bullet.InChildren<SpriteRenderer>().Picture = BulletController.OfSkin(Darts, 15),
            },
        };
        var seen = parts.New("Seen", "satellite", HullOrder + 2);
        // Only the picture is scaled. The shot and the tether sit on the satellite itself, so
        // their sizes are unaffected.
        seen.Transform.LocalScale = new(0.56f);
        one.child = seen.Transform;
        // Satellites start inactive and show nothing until they are activated.
        ship.satelliteContainer.Host.Add(new SceneObject("Satellite", active: false) { one, one.shot, one.lrTether, seen });
        return one;
    }

    static Spaceship15Ability Hole(Spaceship15 ship, Color light)
    {
        // The gathering sparks run once, for 1.4 s, as loops is false. The collider that blocks
        // bullets has a radius of 2.5 and starts switched off, while its object is active from the
        // start.
        var ability = new Spaceship15Ability
        {
            owner = ship, puller = new() { isShip15 = true }, emeraldRazor = new(), bulletBlocker = new CircleCollider(2.5f) { On = false },
            fxCharge = Inwards(5, 0.5f, 130, loops: false), fxExplosion = Blast(light),
            asrcBlackhole = new() { Clip = "Black Hole", Loop = true },
        };
        // Drawn from back to front in orders 3 to 8. The dark disc at 6 has no additive look,
        // because added light could only brighten: it is what covers the glow and the arms behind
        // it. The inner arms turn more than twice as fast as the outer ones.
        var hole = new SceneObject("Seen", active: false)
        {
            Disc("Haze", "engine/glow", 6.4f, light.Fade(0.5f), 3, 0), Disc("Outer arms", "bullets/ship15-hole", 4.6f, light, 4, -110),
            Disc("Inner arms", "bullets/ship15-hole", 2.9f, Color.White.Fade(0.9f), 5, -240),
            new SceneObject("Dark") { new SpriteRenderer("engine/disc") { Size = new(1.24f), Color = Color.Hex("#02030A"), Order = 6 } },
            Disc("Edge", "engine/ring", 1.5f, Color.White, 7, 0),
            new SceneObject("Falling") { Inwards(3.1f, 0.7f, 60, loops: true, shows: true) },
        };
        // The blast's collider sits on an object of its own that starts inactive, unlike the
        // blocker, whose collider is off instead. Both are on the Breaker layer with the tag
        // "shield".
        var wave = new CircleCollider(0.5f);
        (ability.fxBlackhole, ability.expCol) = (hole.Transform,
            new SceneObject("blocker_noOffset", Layers.Breaker, tag: "shield", active: false) { wave }.Transform);
        // The object is not kept in a variable, since putting the ability into it is what gives
        // ability.Host its value. Dress takes the whole tree from there.
        _ = new SceneObject("Black hole")
        {
            ability, ability.asrcBlackhole, hole, new SceneObject("Pull", active: false) { ability.puller }, Razors(ability.emeraldRazor),
            new SceneObject("blocker_noOffset", Layers.Breaker, tag: "shield") { ability.bulletBlocker }, ability.expCol.Host,
            new SceneObject("Gathering") { ability.fxCharge }, new SceneObject("Blast") { ability.fxExplosion },
        };
        return ability;

        static SceneObject Disc(string name, string picture, float size, Color color, int order, float spin) =>
            new(name) { new SpriteRenderer(picture) { Size = new(size), Color = color, Look = Light, Order = order }, new WKSpin { speed = spin } };
    }

    /// <summary>Blades that one costume sets round the hole, as far out as they cut.</summary>
    static SceneObject Razors(PveDotZoneLite zone)
    {
        const int Blades = 5;
        const float Width = 1.5f;
        var ring = new SceneObject("Razors") { new WKSpin { speed = 320 } };
        for (var i = 0; i < Blades; i++)
        {
            // Five blades stand 360 / 5 = 72 degrees apart. Their centres lie 1.5 / 4 = 0.375
            // inside the configured radius, so they follow it when it changes.
            var turn = i * 360f / Blades;
            ring.Add(new SceneObject("Razor", at: WKUtils.PointOnArc(ShipConfig.instance.s15BhVDR - Width / 4, turn), turn: -turn)
                { new SpriteRenderer("bullets/ship6-razor") { Size = new(Width, Width / 2), Look = Light, Order = 8 } });
        }
        // The zone sits beside the spinning ring and not in it, so only the blades turn. The whole
        // comes back inactive, and whoever shows it has to activate it, as Cutting does.
        return new("Burn", active: false) { zone, ring };
    }

    [GalleryPage("Specials/Razors of a black hole")]
    static SceneObject Cutting()
    {
        var razors = Razors(new());
        razors.SetActive(true);
        return new("Page") { new StarBackground(), razors };
    }

    /// <summary>
    /// The path has to match the one that Satellite loads for its shot. The bullet leaves
    /// despawnOnDestroy off and deals homing damage.
    /// </summary>
    [Template("Pools/ShockDart")]
    static SceneObject Dart() => new("ShockDart", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, damageType = DamageType.Homing }, new QorBullet(),
        new SpriteRenderer("bullets/ship15") { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new BoxCollider(0.26f, 0.4f),
    };

    /// <summary>Light that falls to the middle.</summary>
    static Particles Inwards(float from, float seconds, float rate, bool loops, bool shows = false) => new("engine/spark")
    {
        PlayOnEnable = shows, Loop = loops, Duration = loops ? 1 : 1.4f, Rate = rate, From = Emitter.Circle(from, 0.2f),
        Speed = -from / seconds, Lifetime = seconds * 0.95f, Size = (0.12f, 0.26f), Stretch = 0.07f, FaceWay = true,
        InWorld = false, Look = Light, Order = 8, Sizes = new() { { 0, 1 }, { 1, 0.3f } },
        Colors = new Gradient(SkinLights[0], Color.White).Fade((0, 0), (0.3f, 1), (1, 0.8f)),
    };

    /// <summary>
    /// A burst of one picture that grows from a fifth to its full size during its life while it
    /// fades out. It does not play by itself.
    /// </summary>
    static Particles Ring(float size, float seconds) => new("engine/ring")
    {
        PlayOnEnable = false, Loop = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0,
        Lifetime = seconds, Size = size, Sizes = new() { { 0, 0.2f }, { 1, 1 } }, InWorld = false, Look = Light, Order = 8,
        Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 1), (1, 0)),
    };

    static Particles Blast(Color light)
    {
        // The flash is the root of the blast: the other parts are hung below its object, so moving
        // or removing that one takes them all along.
        var flash = Part(new("engine/glow")
        {
            Bursts = [new(1)], Lifetime = 0.45f, Size = 9, Sizes = new() { { 0, 0.3f }, { 0.3f, 1 }, { 1, 0.7f } }, StartColor = Color.White.Fade(0.6f),
        });
        foreach (var part in new[]
        {
            Part(new("engine/ring")
            {
                Bursts = [new(0, 1), new(0.14f, 1)], Lifetime = 0.6f, Size = 11.5f,
                Sizes = new() { { 0, 0.12f }, { 0.4f, 0.72f }, { 1, 1 } }, StartColor = Color.White.Fade(0.75f),
            }),
            Part(new("engine/flare") { Bursts = [new(2)], Lifetime = 0.3f, Size = (4, 7), Angle = (0, 360), StartColor = Color.White.Fade(0.5f) }),
            Part(new("engine/spark")
            {
                Bursts = [new(90)], From = Emitter.Circle(0.3f), Lifetime = (0.4f, 0.9f),
                Speed = (4, 15), Drag = 2.5f, Size = (0.15f, 0.4f), Stretch = 0.09f, FaceWay = true,
            }),
            Part(new("engine/bolt")
            {
                Bursts = [new(0, 7), new(0.08f, 7), new(0.16f, 5)], From = Emitter.Circle(2.4f), Lifetime = 0.09f, Size = (1.5f, 3), Angle = (0, 360),
            }),
        })
            flash.Host.Add(part.Host);
        return flash;

        Particles Part(Particles part)
        {
            (part.PlayOnEnable, part.Loop, part.Duration, part.Look, part.Order, part.InWorld) = (false, false, 0.25f, Light, 9, false);
            // Colours set by a caller would be overwritten here, which is why the parts above dim
            // themselves through StartColor.
            part.Colors = new Gradient(Color.White, light).Fade((0, 1), (0.4f, 0.8f), (1, 0));
            // A top speed of 1 is taken to mean that the caller set none. Glow, ring and flare
            // then stand still at the centre, and bolts stand still on their circle of 2.4. The
            // sparks reach 15 and keep their own speed and origin. A part that is really meant to
            // fly at 1 would be stopped.
            if (part.Speed.Max == 1)
                (part.Speed, part.From) = (0, part.Picture.Path == "engine/bolt" ? part.From : Emitter.Circle());
            // Each part needs an object of its own before Blast can use its Host to join them.
            _ = new SceneObject("Part") { part };
            return part;
        }
    }

    /// <summary>
    /// It does not play when its object is enabled, so showing the laser mount alone brings no
    /// sparks.
    /// </summary>
    static Particles Sparks(Color light) => new("engine/spark")
    {
        PlayOnEnable = false, Rate = 40, From = Emitter.Circle(0.06f), Lifetime = (0.12f, 0.25f),
        Speed = (1, 4), Size = (0.08f, 0.16f), Stretch = 0.1f, FaceWay = true, Look = Light, Order = 6,
        Colors = new Gradient(Color.White, light).Fade((0, 0.9f), (1, 0)),
    };

    /// <summary>
    /// The name is the key by which the satellites' shot asks for it in shotAudioClip; change both
    /// together.
    /// </summary>
    [Sound("Shot Dart", Loudness = -35, Vary = 0.05f)]
    static Synth Shot() => new()
    {
        new Tone(Timbre.Sine, 1400, 380) { Decay = 0.07f, Slide = 0.04f },
        new Noise { Level = 0.3f, Decay = 0.02f, HighPass = 3000 },
        new Tone(Timbre.Sine, 95, 52) { Level = 0.8f, Decay = 0.1f },
    };

    /// <summary>
    /// A click of noise comes first, and the two notes and the low thump follow 0.04 s later.
    /// </summary>
    [Sound("Satellite Joins", Loudness = -28, Vary = 0.04f)]
    static Synth Joins() => new()
    {
        new Noise(3000) { Level = 0.5f, Decay = 0.02f, BandPass = 2600 },
        new Tone(Timbre.Square) { Level = 0.3f, At = 0.04f, Notes = "e5 b5", Every = 0.06f, Decay = 0.08f, LowPass = 3200 },
        new Tone(Timbre.Sine, 140, 70) { Level = 0.7f, At = 0.04f, Decay = 0.14f },
    };

    /// <summary>
    /// Five notes climb 0.05 s apart, so the last begins at 0.2 s while the first, with a decay of
    /// 0.4 s, still rings.
    /// </summary>
    [Sound("Satellites Ready", Loudness = -24)]
    static Synth Ready() => new()
    {
        new Tone(Timbre.Triangle) { Level = 0.5f, Notes = "e4 b4 e5 g#5 b5", Every = 0.05f, Decay = 0.4f, Fm = 0.6f, FmRatio = 2, FmDecay = 0.2f },
        new Tone(Timbre.Sine, 82, 41) { Attack = 0.05f, Decay = 0.6f },
        new Reverb(1.4f, 0.25f),
    };

    /// <summary>
    /// Pitch and filter rise together with the volume: 60 to 480 is three octaves in 0.48 s, and
    /// the sound breaks off soon after its peak.
    /// </summary>
    [Sound("Gravity Charge", Loudness = -24)]
    static Synth Falling() => new()
    {
        new Tone(Timbre.Saw, 60, 480) { Level = 0.6f, Attack = 0.42f, Decay = 0.1f, Slide = 0.48f, LowPass = 400, LowPassTo = 4000, Voices = 5, Detune = 20 },
        new Noise { Level = 0.5f, Attack = 0.45f, Decay = 0.05f, BandPass = 400, BandPassTo = 4200, Resonance = 0.5f },
    };

    /// <summary>
    /// The reverse of the charge: pitch and filters fall while the sound dies away.
    /// </summary>
    [Sound("Gravity Open", Loudness = -20)]
    static Synth Open() => new()
    {
        new Tone(Timbre.Sine, 130, 30) { Decay = 1.3f, Slide = 0.5f, Drive = 2 },
        new Tone(Timbre.Saw, 220, 55) { Level = 0.5f, Decay = 0.9f, Slide = 0.6f, LowPass = 2400, LowPassTo = 200, Voices = 6, Detune = 30 },
        new Noise { Level = 0.4f, Decay = 0.7f, LowPass = 3000, LowPassTo = 200 },
        new Reverb(2, 0.35f),
    };

    /// <summary>
    /// Swells for 1.4 s, as long as the gathering sparks of the hole are emitted, and then stops
    /// within a few hundredths.
    /// </summary>
    [Sound("Shock Gathers", Loudness = -22)]
    static Synth Gathers() => new()
    {
        new Noise { Attack = 1.4f, Decay = 0.06f, BandPass = 200, BandPassTo = 5000, Resonance = 0.5f, Tremolo = 0.4f, TremoloRate = 18 },
        new Tone(Timbre.Saw, 40, 330) { Level = 0.7f, Attack = 1.4f, Decay = 0.06f, Slide = 1.45f, LowPass = 300, LowPassTo = 5000, Voices = 6, Detune = 24 },
    };

    /// <summary>
    /// The loudest sound of this ship at -15. The noise closes from 7000 down to 160, so the crack
    /// turns into a rumble.
    /// </summary>
    [Sound("Shock Blast", Loudness = -15)]
    static Synth Burst() => new()
    {
        new Tone(Timbre.Sine, 170, 24) { Decay = 1.8f, Slide = 0.35f, Drive = 2.5f },
        new Noise { Level = 0.9f, Decay = 1.1f, LowPass = 7000, LowPassTo = 160 },
        new Tone(Timbre.Saw, 110, 40) { Level = 0.6f, Decay = 1, Slide = 0.5f, LowPass = 3000, LowPassTo = 200, Voices = 6, Detune = 40, Drive = 1 },
        new Reverb(2.4f, 0.35f),
    };
}
