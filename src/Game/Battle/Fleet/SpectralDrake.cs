/*
 * Builds ship 14: its clips, its weapons for each skin, its bullet and ghost prefabs, and its
 * sounds. Dress makes one Spaceship14 and, through Side, two Spaceship14Side wings that point back
 * to it; the clips from Animate then call that Spaceship14 at set moments. Mount adds what hangs
 * on the player's gun instead of on a skin: the breath and the evolved heads. Much is joined by
 * strings: guns load the templates by their "Pools/" paths, clips find parts by child name, and
 * sounds are played by the name in their attribute, so a rename must be made at both ends.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 14, a dragon: its wings swallow shots until it breathes them back out. Evolved, it calls the ghosts of others.</summary>
sealed class SpectralDrake : ShipModel
{
    /// <summary>
    /// Skin numbers, compared with parts.Number in Dress and Side. Skin 0 has no name here and
    /// falls through each of those checks, so it gets the common weapons and none of the extras.
    /// </summary>
    const int Scale = 1, Pyre = 2, Dread = 3, Tempest = 4;
    const string LeftWing = "Body/Left/Panel", RightWing = "Body/Right/Panel", Head = "Body/Head";

    /// <summary>
    /// Loaded at first use and then kept, so Paint can ask for the set on each shot without loading
    /// it again.
    /// </summary>
    static Picture[] Fangs => field ??= OfSkins("ship14");
    static Picture[] Wisps => field ??= OfSkins("ship14-wisp");

    public SpectralDrake() : base(14)
    {
        // Offsets here are hundredths of the units used in the scene. The head's 104 is the 1.04
        // from which Fire2 moves it, and Dragon repeats the wing, tail, tip and head as 0.22 and
        // 0.4, -0.62, -1.08 and 1.04. Move one here and those must follow.
        Wing = new(22, 40);
        // The order counts: Dress names these by index and hangs the second on the first.
        Extras = [new("tail", new(0, -62), 1), new("tip", new(0, -108), 1), new("head", new(0, 104), HullOrder + 1)];
        Engines = [new(34, -34)];
        Spine = new(0, -44);
        Strength = 1.39f;
        FirstPart = Scale;
        BestSkin = Tempest;
    }

    public override void Animate(Animator moves)
    {
        // These add up to a breath that starts at 0.5 s, ends at 2.9 s and leaves the clip 3.2 s
        // long. Keys and events below are built from them, so a new Breath moves the wings, the
        // gun and the shield together.
        const float Inhale = 0.5f, Breath = 2.4f, End = Inhale + Breath, Rest = End + 0.3f;
        // Both wings get the same keys with the sign turned, and the last key equals the first, so
        // the loop closes without a jump. The wing beat sounds at 0.3 s, when the wings reach
        // their first extreme.
        moves.Add(Armed(new Clip("Fire", 1, loop: true)
            .Turn(LeftWing, (0, 0), (0.3f, 13), (0.6f, -7), (1, 0)).Turn(RightWing, (0, 0), (0.3f, -13), (0.6f, 7), (1, 0)), 0)
            .At(0.3f, static (Spaceship14 _) => SoundManager.Instance.PlaySoundFx("Wing Beat", 0.7f)));
        // It rears its head, breathes, and lets its wings sink.
        moves.Add(new Clip("Fire2", Rest)
            .Turn(LeftWing, (0, 0), (Inhale, -24), (Inhale + 0.12f, 16), (End, 12), (Rest, 0))
            .Turn(RightWing, (0, 0), (Inhale, 24), (Inhale + 0.12f, -16), (End, -12), (Rest, 0))
            .Move(Head, (0, 0, 1.04f), (Inhale, 0, 0.78f), (Inhale + 0.08f, 0, 1.2f), (End, 0, 1.1f), (Rest, 0, 1.04f))
            .Scale("", (0, 0.5f), (Inhale, 0.46f), (Inhale + 0.1f, 0.58f), (End, 0.55f), (Rest, 0.5f))
            .At(0, static (Spaceship14 one) => one.DisableShield()).At(0.02f, static (Spaceship14 _) => SoundManager.Instance.PlaySoundFx("Drake Inhale"))
            .At(Inhale, static (Spaceship14 one) => one.MainGunStartDamage(Breath + 0.5f))
            .At(Inhale + 0.02f, static (Spaceship14 one) => one.LaunchMissiles(0)).At(Inhale + 0.04f, static (Spaceship14 one) => one.LaunchMissiles(1))
            .At(End, static (Spaceship14 one) => one.MainGunStopDamage()).At(End + 0.01f, static (Spaceship14 one) => one.EmptyCharge())
            .At(Rest, static (Spaceship14 one) => one.EnableShield()).Next("Fire"));
        // Both evolved clips must be in the animator before this runs, as the result of Find is
        // used at once. Armed is laid on twice, from 0 and from 1, so the lesser weapons go on
        // through two seconds; its last shot falls at 1.8 s. The two dragons are called one second
        // apart.
        Armed(Armed(moves.Clips.Find(static clip => clip.Name == "Evolved"), 0), 1)
            .At(0.1f, static (Spaceship14 one) => one.SetElectStormDamage())
            .At(0.2f, static (Spaceship14 one) => one.SummonDragonRight()).At(1.2f, static (Spaceship14 one) => one.SummonDragonLeft());
        // One round of Armed is enough here, with events from 0.05 s to 0.8 s.
        Armed(moves.Clips.Find(static clip => clip.Name == "Evolve_Last"), 0);
    }

    /// <summary>One second of its lesser weapons.</summary>
    static Clip Armed(Clip clip, float from) => clip
        .At(from + 0.05f, static (Spaceship14 one) => one.FireSideGun(0)).At(from + 0.1f, static (Spaceship14 one) => one.LaunchMissiles(0))
        .At(from + 0.3f, static (Spaceship14 one) => one.FireSideGun(1)).At(from + 0.4f, static (Spaceship14 one) => one.FireBeak())
        .At(from + 0.55f, static (Spaceship14 one) => one.FireSideGun(0)).At(from + 0.6f, static (Spaceship14 one) => one.LaunchMissiles(1))
        .At(from + 0.8f, static (Spaceship14 one) => one.FireSideGun(1));

    public override void Mount(PlayerController gun)
    {
        // The gun keeps the breath in a field as well as in its tree, so other code can reach it
        // without a search.
        gun.breath14 = DrakeBreath.Make();
        gun.Host.Add(gun.breath14.Host);
        EvolveForm.Add(gun, 14, Heads());
    }

    public override void Dress(ShipParts parts)
    {
        // Same order as Extras in the constructor. "Head" is also part of the path that Fire2
        // moves, so that clip finds nothing to rear under another name.
        string[] names = ["Tail", "Tip", "Head"];
        for (var i = 0; i < names.Length; i++)
            parts.Extras[i].Host.Name = names[i];
        // As a child of the tail the tip takes on the tail's turn, and Swimming adds the tip's own
        // on top of it.
        parts.Extras[1].SetParent(parts.Extras[0]);
        parts.Look.Add(new Swimming { tail = parts.Extras[0], tip = parts.Extras[1], reach = parts.Number == BestSkin ? 3 : 1 });
        // Made before the wings and the beak, because their callbacks hold on to it and read its
        // crits and targets when a shot is fired.
        var drake = new Spaceship14 { shipSkin = parts.Skin };
        parts.Look.Add(drake);
        drake.coneScanner = new() { coneAngle = 70, coneLength = 12, coneApex = parts.Look.Transform };
        drake.beakShot = new()
        {
            _BulletPrefab = Content.Load("Pools/Wisp"), _BulletSpeed = 9, _CenterAngle = 0, _HomingAngleSpeed = 45,
            _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false,
            seekKestrunes = true, homingCenterRandomRange = 1, enemyLayer = Layers.Mask(Layers.Enemy),
            flyUpIfNoTarget = true, _AutoReleaseTime = 4, onGetBullet = Paint(Wisps),
        };
        // With _SetTargetFromTag off, the target comes from here. It is asked for anew before each
        // shot, so the beak follows a change of target from one shot to the next.
        drake.beakShot.onPreShot = _ => drake.beakShot._TargetTransform = drake.GetMissileTarget(1);
        parts.Look.Add(drake.coneScanner);
        parts.Skin.Host.Add(new SceneObject("Beak", at: new(0, 0.7f)) { drake.beakShot });
        // Left comes first, then right, as side -1 gives the negative x. The plates below keep the
        // same order, so index 0 is the left wing in both arrays.
        drake.sides = [Side(parts, drake, -1), Side(parts, drake, 1)];
        var plates = new[] { parts.Left, parts.Right }.Select((wing, side) => Plates(wing, side == 0, parts.Number)).ToArray();
        drake.progCharge = new ChargeOfWings { left = plates[0], right = plates[1] };
        parts.Body.Add(new SceneObject("Charge") { drake.progCharge });
        // Extras that belong to the hull. Those that belong to a wing, the scales of Scale and the
        // claws and doors of Tempest, are added in Side.
        switch (parts.Number)
        {
            case Pyre:
                foreach (var side in new[] { -1, 1 })
                    parts.Body.Add(new SceneObject("[Heat]", at: new(side * 0.2f, -0.3f)) { Heat() });
                break;
            case Dread:
                parts.AddGuns("eye", new(70, 36), 0, HullOrder + 1);
                break;
            case Tempest:
                // AddGuns gives back the horns it made; the side of each is read from the sign of
                // its x, so the pair is turned as a mirror image, 14 on the left and -14 on the
                // right.
                foreach (var horn in parts.AddGuns("horn", new(26, 52), 46, HullOrder + 1))
                    horn.Transform.LocalRotation = horn.Transform.LocalPosition.X < 0 ? 14 : -14;
                // Storm comes back inactive, and the field lets Spaceship14 get at it later.
                parts.Skin.Host.Add(drake.electStorm = Storm());
                break;
        }
    }

    /// <summary>It flies where shots are: its wings want them.</summary>
    public override float Appeal(Enemy target) => 0.3f * Math.Min(4, Company(target, 1.4f, 1.4f));

    [GalleryPage("Weapons/Ship 14")]
    static SceneObject Range()
    {
        // Longer than the 3.2 s of the Fire2 clip, so a breath can run to its end before the
        // charge is set to 1 again. Filling it by hand shows the breath on a page without waiting
        // for the wings to swallow shots.
        const float Breath = 4;
        var page = WeaponPages.Range(14);
        page.Transform[0].Host.Get<PlayerController>().Every(1, Breath, static () => Spaceship14.instance.charge = 1);
        return page;
    }

    /// <summary>
    /// Gives back a callback for onGetBullet. The prefabs are the same for each skin, so the
    /// picture has to be put on the bullet whenever a gun gets one.
    /// </summary>
    static Action<QorBullet> Paint(Picture[] pictures) => bullet => bullet.InChildren<SpriteRenderer>().Picture = BulletController.OfSkin(pictures, 14);

    /// <summary>
    /// Builds one wing with all it carries. The side is -1 for left or 1 for right and is
    /// multiplied into x offsets and turns, so both wings come from the same numbers. The component
    /// is made first because the guns, hatch and colliders below are stored in it or call its
    /// methods; the host that ties them together comes near the end.
    /// </summary>
    static Spaceship14Side Side(ShipParts parts, Spaceship14 drake, int side)
    {
        var wing = new Spaceship14Side { owner = drake };
        wing.gun = new QorLinearShot
        {
            _BulletPrefab = Content.Load("Pools/Fang"), _BulletNum = 1, _BulletSpeed = 17, useLocalAngle = true,
            localAngleOffset = 0, _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false,
            _AutoReleaseTime = 2, shotAudioClip = "Shot Spectral", shotAudioVolume = 0.8f,
            onGetBullet = bullet =>
            {
                // Paint only makes the callback, so it is called here by hand: this gun needs its
                // own callback to set the crits too.
                Paint(Fangs)(bullet);
                // Read from the ship for each shot, so a changed crit chance or damage counts from
                // the next fang on.
                var fang = bullet.Get<BulletController>();
                (fang.critChance, fang.critDmgMult) = (drake.railgunCritChance, drake.railgunCritDamage);
            },
        };
        wing.launcher = new()
        {
            _BulletPrefab = Content.Load("Pools/Wisp"), _BulletNum = 1, _BulletSpeed = 7, _HomingAngleSpeed = 260,
            useLocalAngle = true, _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false,
            seekKestrunes = true, enemyLayer = Layers.Mask(Layers.Enemy), flyUpIfNoTarget = true, _AutoReleaseTime = 4, onGetBullet = Paint(Wisps),
        };
        wing.launcher.onPreShot = _ => wing.launcher._TargetTransform = drake.GetMissileTarget(0);
        // Three launch points going outward, downward and turning further each time. On the right
        // wing they are (0.34, -0.1) turned -50, (0.44, -0.18) turned -72 and (0.54, -0.26) turned
        // -94; the left mirrors x and turn.
        SceneObject[] points = [.. Enumerable.Range(0, 3).Select(i => new SceneObject("Point",
            at: new(side * (0.34f + 0.1f * i), -0.1f - 0.08f * i), turn: -side * (50 + 22 * i)))];
        wing.launcherGroup = new()
        {
            shot = wing.launcher, shotPoints = [.. points.Select(static point => point.Transform)],
            useLocalAngle = true, isShuffled = false, onFinishBarrage = wing.OnFinishLaunchMissiles,
        };
        var hatch = parts.New("Hatch", "vent", HullOrder, new(side * 0.3f, -0.2f));
        parts.Body.Add(hatch);
        // The closed place repeats the offset the hatch was made with, so change both together.
        // Open lies 0.14 further out and 0.14 lower.
        wing.launcherDoor = hatch.Transform;
        (wing.launcherClosePos, wing.launcherOpenPos) = (new(side * 0.3f, -0.2f), new(side * 0.44f, -0.34f));
        // Starts off, while the slightly smaller Senses circle of 1.5 is made without that flag.
        // Bullets in Senses are reported to OnShieldTriggered, bullets that touch this one to
        // OnShieldHit.
        wing.shield = new CircleCollider(1.6f) { On = false };
        wing.fxShieldAbsorb = Swallowed(parts.Number);
        wing.wingCdFx = new("engine/spark")
        {
            PlayOnEnable = false, Rate = 12, From = Emitter.Circle(0.3f), Lifetime = (0.2f, 0.4f),
            Speed = (0.1f, 0.5f), Size = (0.05f, 0.1f), Look = Light, Order = 6,
            Colors = new Gradient(Color.White, SkinLights[parts.Number]).Fade((0, 0.8f), (1, 0)),
        };
        // Senses and Shield are objects of their own so that each dispatcher hears just the
        // collider beside it. Senses sends both enter and stay to one handler, so a bullet that is
        // already inside is still reported.
        var host = new SceneObject("Side", at: new(side * 0.42f, 0.2f))
        {
            wing,
            new SceneObject("Gun", at: new(side * 0.12f, 0.2f)) { wing.gun },
            new SceneObject("Launcher") { wing.launcher, wing.launcherGroup },
            points,
            new SceneObject("Senses", Layers.Breaker)
            {
                new CircleCollider(1.5f),
                new CollisionEventDispatcher2D
                {
                    requiredLayer = Layers.Mask(Layers.EnemyBullet), onTriggerEnterEvent = wing.OnShieldTriggered, onTriggerStayEvent = wing.OnShieldTriggered,
                },
            },
            new SceneObject("Shield", Layers.Breaker, tag: "shield")
            {
                wing.shield, new CollisionEventDispatcher2D { requiredLayer = Layers.Mask(Layers.EnemyBullet), onTriggerEnterEvent = wing.OnShieldHit },
            },
            new SceneObject("Swallowed") { wing.fxShieldAbsorb },
            new SceneObject("Cooling") { wing.wingCdFx },
        };
        // Other skins leave spinSlashShot unset. The throw angle is mirrored, 24 on the left and
        // -24 on the right, and each scale is told which wing threw it.
        if (parts.Number == Scale)
        {
            wing.spinSlashShot = new QorLinearShot
            {
                _BulletPrefab = Content.Load("Pools/DrakeScale"), _BulletNum = 1, _BulletSpeed = 7,
                _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false, _AutoReleaseTime = 3,
                _Angle = -side * 24, shotAudioClip = "Razor",
                onGetBullet = bullet => bullet.Get<Spaceship14SpinSlash>().Throw(wing),
            };
            host.Add(new SceneObject("Scales") { wing.spinSlashShot });
        }
        if (parts.Number == Tempest)
        {
            // Lightning plays about the claw, and once more when the chain has left it.
            var play = new Particles("engine/bolt")
            {
                Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(4)], From = Emitter.Circle(0.2f),
                Speed = 0, Lifetime = (0.06f, 0.14f), Size = (0.4f, 0.7f), Angle = (0, 360),
                InWorld = false, Look = Light, Order = 7, Colors = new Gradient(Color.White, SkinLights[parts.Number]).Fade((0, 1), (1, 0)),
            };
            // The sparks live at most 0.14 s, so the second burst starts just as the last of the
            // first go out.
            var action = new WKDelayedActionGroup { playOnEnable = false, delayedActions = [new(0, () => play.Restart()), new(0.14f, () => play.Restart())] };
            // The lightning starts from the wing's own host, which is why this part waits until
            // the host exists.
            wing.clawZapper = new() { muzzle = host.Transform, fireAction = action };
            // Made inactive and listed in the skin's augments, which holds the claws of both
            // wings.
            var claw = new SceneObject("Claw", active: false) { wing.clawZapper, action, play };
            host.Add(claw);
            parts.Skin.augments.Add(claw);
            wing.animWingDoors = Doors(parts, side);
        }
        parts.Skin.Host.Add(host);
        return wing;
    }

    /// <summary>The skin between its fingers, from the tip to the root: it lights up as the breath grows.</summary>
    static SpriteRenderer[] Plates(SceneObject wing, bool isLeft, int skin)
    {
        var plates = new SpriteRenderer[4];
        for (var i = 0; i < plates.Length; i++)
        {
            // Skin 0 uses the pictures without a skin folder, the others "skin1" and up. Alpha 0
            // keeps a plate dark until ChargeOfWings lights it.
            plates[i] = new($"ships/14/lit-{i + 1}", skin == 0 ? null : "skin" + skin) { FlipX = isLeft, Order = HullOrder, Look = Light, Alpha = 0 };
            // Hung on the wing's first child, so the plates move with it when it turns.
            wing.Transform[0].Host.Add(new SceneObject("[Plate]") { plates[i] });
        }
        return plates;
    }

    static Animator Doors(ShipParts parts, int side)
    {
        // Faded to 0 from the start, since the Shut clip has no key for the light and would leave
        // it as it is.
        var light = new SpriteRenderer("engine/glow") { Size = new(1.3f, 1.3f), Color = SkinLights[Tempest].Fade(0), Look = Light, Order = HullOrder + 2 };
        // Shut and Open loop until one of the ringDoors clips is played, and those lead on to the
        // other state by themselves through Next. Opening ends at 0.9, where the pulse of Open
        // begins, so the light does not jump.
        var doors = new Animator
        {
            new Clip("Shut", 1, loop: true),
            new Clip("ringDoors_Open", 0.2f).Fade("[Light]", (0, 0), (0.2f, 0.9f)).Next("Open"),
            new Clip("Open", 1, loop: true).Fade("[Light]", (0, 0.9f), (0.5f, 0.6f), (1, 0.9f)),
            new Clip("ringDoors_Close", 0.3f).Fade("[Light]", (0, 0.9f), (0.3f, 0)).Next("Shut"),
        };
        parts.Body.Add(new SceneObject("Doors", at: new(side * 0.8f, 0.3f)) { doors, new SceneObject("[Light]") { light } });
        return doors;
    }

    /// <summary>
    /// The negative speed draws the sparks inward: 5.6 times 0.26 s is about 1.46, so one born on
    /// the circle of 1.5 goes out just short of the middle. Change radius, speed and lifetime
    /// together. Being out of world space, the sparks stay with the wing.
    /// </summary>
    static Particles Swallowed(int skin) => new("engine/glow")
    {
        PlayOnEnable = false, Loop = false, Duration = 0.15f, Rate = 60, From = Emitter.Circle(1.5f, 0.2f),
        Speed = -5.6f, Lifetime = 0.26f, Size = (0.18f, 0.4f), InWorld = false, Look = Light, Order = 7,
        Colors = new Gradient(Color.White, SkinLights[skin]).Fade((0, 0), (0.3f, 0.9f), (1, 0.5f)),
    };

    /// <summary>
    /// The embers start at rest and only gravity moves them, so they sink away from the hull.
    /// </summary>
    static Particles Heat() => new("engine/glow")
    {
        Rate = 16, From = Emitter.Box(0.12f, 0.3f), Speed = 0, Gravity = new(0, -3),
        Lifetime = (0.3f, 0.5f), Size = (0.16f, 0.32f), Look = Light, Order = HullOrder + 1,
        Colors = new Gradient(Color.White, SkinLights[Pyre]).Fade((0, 0.7f), (1, 0)),
    };

    /// <summary>Two heads of light that fire beside it while it is evolved.</summary>
    static SceneObject Heads()
    {
        var heads = new SceneObject("Heads");
        foreach (var side in new[] { -1, 1 })
        {
            var head = new Spaceship14EvoTurret
            {
                shot = new QorLinearShot
                {
                    _BulletPrefab = Content.Load("Pools/Fang"), _BulletNum = 1, _BulletSpeed = 15, useLocalAngle = true,
                    localAngleOffset = 0, _InitialPooling = false, _SetTargetFromTag = false, canShootWhileDisabled = false,
                    _AutoReleaseTime = 2, onGetBullet = Paint(Fangs),
                },
            };
            // The two heads take turns: the attack falls at 0.04 s on the left and 0.28 s on the
            // right, about half of the 0.5 s loop apart. The clip moves the child named "Head", so
            // the gun, which sits on the parent, does not jerk with the bite.
            heads.Add(new SceneObject("Spirit", at: new(side * 108, -30), turn: side * 6)
            {
                head, head.shot,
                new Animator
                {
                    new Clip("Bite", 0.5f, loop: true).Move("Head", (0, 0, 0), (0.08f, 0, 14), (0.5f, 0, 0))
                        .At(0.04f + (side + 1) * 0.12f, static (Spaceship14EvoTurret one) => one.Attack()),
                },
                new SceneObject("Head", scale: 60) { new SpriteRenderer("ships/14/head", "skin7") { Order = 5, Look = Ghost } },
                new SceneObject("Shine") { new SpriteRenderer("engine/glow") { Size = new(90), Color = SkinLights[0].Fade(0.4f), Look = Light, Order = 4 } },
            });
        }
        // Must follow the loop, as it takes the two spirits as children 0 and 1.
        heads.Add(EvolveForm.Growing(heads.Transform[0], heads.Transform[1]));
        return heads;
    }

    /// <summary>
    /// One look shared by the evolved heads and the dragon, so a change here tints both.
    /// </summary>
    static Look Ghost { get; } = new() { Additive = 0.6f, Tint = new(0.75f, 0.92f, 1, 0.7f) };

    /// <summary>Two beams from its horns, between which lightning leaps.</summary>
    static SceneObject Storm()
    {
        var storm = new SceneObject("Storm", active: false);
        foreach (var side in new[] { -1, 1 })
        {
            // The same laser goes to the object and to WKEvolve5, which also holds the arc; the
            // arc sits on a child of its own.
            var beam = new LineLaser { width = 0.22f, color = SkinLights[Tempest] };
            var arc = new LineRenderer("engine/lightning", 0.5f) { Jitter = 0.2f, TextureLength = 2, Color = SkinLights[Tempest], Look = Light, Order = -1 };
            storm.Add(new SceneObject("Horn", at: new(side * 0.24f, 0.5f), turn: -side * 7)
            {
                beam, new WKEvolve5 { laser = beam, lightning = arc, autoPulseInterval = [0.5f, 1] }, new SceneObject("Arc") { arc },
            });
        }
        return storm;
    }

    /// <summary>
    /// Used by the side guns and by the evolved heads. Speed, lifetime and picture come from the
    /// gun that fires it, so only shape and motion are set here.
    /// </summary>
    [Template("Pools/Fang")]
    static SceneObject Fang()
    {
        var fang = Shot("Fang", "ship14", new(0.34f, 0.7f));
        fang.Add(new ProjectileShift { shiftAmount = 0.06f, random = false });
        return fang;
    }

    [Template("Pools/Wisp")]
    static SceneObject Wisp()
    {
        var wisp = Shot("Wisp", "ship14-wisp", new(0.26f, 0.34f), DamageType.Homing);
        // Sorted one below the bullet, so the trail is drawn beneath the wisp.
        wisp.Add(new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.25f, Order = BulletController.DEFAULT_SORTORDER - 1 });
        return wisp;
    }

    /// <summary>Goes through everything, and hurts each enemy once.</summary>
    [Template("Pools/DrakeScale")]
    static SceneObject ThrownScale() => new("DrakeScale", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, destroyedOnHit = false, reHitSameTarget = false, dmg = 20 },
        new QorBullet(), new Spaceship14SpinSlash(), new BoxCollider(0.6f, 0.6f),
        new SceneObject("Scale")
        {
            new SpriteRenderer("bullets/ship14-scale") { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new WKSpin { speed = 720 },
        },
    };

    /// <summary>The ghost that flies over the field: the ship's own pictures, as light.</summary>
    [Template("Pools/SpectralDragon")]
    static SceneObject Dragon()
    {
        // Scales only the body: the breath, the shine and the sparks are siblings of Look and keep
        // their full size.
        const float Size = 0.8f;
        var look = new SceneObject("Look", scale: Size);
        foreach (var (picture, at, order) in new[]
        {
            ("tail", new Vector2(0, -0.62f), 0), ("tip", new(0, -1.08f), 0), ("hull", default, 2), ("head", new(0, 1.04f), 3),
        })
            look.Add(Ghostly(picture, at, order));
        // Both wings use one picture, and the left is flipped. The names are needed because the
        // Fly clip turns "Left" and "Right".
        SceneObject left = Ghostly("wing", new(-0.22f, 0.4f), 1), right = Ghostly("wing", new(0.22f, 0.4f), 1);
        (left.Name, right.Name) = ("Left", "Right");
        left.Get<SpriteRenderer>().FlipX = true;
        look.Add(left);
        look.Add(right);
        look.Add(new Animator
        {
            new Clip("Fly", 0.7f, loop: true).Turn("Left", (0, 16), (0.35f, -20), (0.7f, 16)).Turn("Right", (0, -16), (0.35f, 20), (0.7f, -16)),
        });
        var breath = new LineRenderer("bullets/ship14-breath", 0.9f)
        {
            InWorld = false, TextureLength = 3, ScrollSpeed = 4, Color = SkinLights[0], Look = Light, Order = 4, RoundEnds = false,
            Widths = new() { { 0, 0.25f }, { 0.2f, 1 }, { 1, 1.3f } }, Colors = new Gradient(Color.White, Color.White).Fade((0, 0.9f), (0.6f, 0.5f), (1, 0)),
        };
        // The scaled head sits at 1.04 times 0.8, about 0.83, so the beam starts a little ahead of
        // it and runs 6.9 units on. It is kept out of world space to travel with the dragon.
        breath.Set(new(0, 1.1f), new(0, 8));
        return new("SpectralDragon")
        {
            new Spaceship14EvoDragon(), look, breath,
            new SceneObject("Shine")
            {
                new SpriteRenderer("engine/glow") { Size = new(4.4f, 4.4f), Color = SkinLights[0].Fade(0.35f), Look = Light, Order = -1 },
            },
            new SceneObject("Sparks")
            {
                new Particles("engine/flare")
                {
                    // Counted by distance and not by time: nine sparks for each unit flown, and
                    // none while it hangs still.
                    RateOverDistance = 9, From = Emitter.Circle(0.8f), Speed = (0, 0.6f),
                    Lifetime = (0.4f, 0.8f), Size = (0.12f, 0.34f), Look = Light, Order = 0,
                    Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0.9f), (1, 0)),
                },
            },
        };

        static SceneObject Ghostly(string picture, Vector2 at, int order) => new(picture, at: at)
        {
            new SpriteRenderer("ships/14/" + picture, "skin7") { Order = order, Look = Ghost },
        };
    }

    [Template("Pools/SpectralBomb")]
    static SceneObject Bomb()
    {
        var blast = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(1)],
            From = Emitter.Circle(), Speed = 0, Lifetime = 0.35f, Size = 4.6f, Look = Light, Order = 5,
            Sizes = new() { { 0, 0.4f }, { 1, 1 } }, Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0.9f), (1, 0)),
        };
        return new("SpectralBomb")
        {
            new WKSimpleBombPlayer { fxExplosion = blast, seExplosion = new() { clips = ["Small Explosion 2"] } }, blast,
            Part(new("engine/ring") { Bursts = [new(1)], Lifetime = 0.45f, Size = 5, Sizes = new() { { 0, 0.1f }, { 1, 1 } } }),
            Part(new("bullets/ship14-wisp") { Bursts = [new(12)], Lifetime = (0.35f, 0.6f), Speed = (3, 6), Drag = 3, Size = (0.25f, 0.45f), FaceWay = true }),
        };

        // Sets these values after the caller's own, so a Loop, Duration, From, Look, Order or
        // Colors given in the call is overwritten.
        static SceneObject Part(Particles part)
        {
            (part.Loop, part.PlayOnEnable, part.Duration, part.From, part.Look, part.Order) = (false, false, 0.1f, Emitter.Circle(0.1f), Light, 6);
            part.Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 1), (1, 0));
            // A top speed of 1 is read as none given. The ring names no speed and is held still,
            // while the wisps keep their 3 to 6; a part that wants exactly 1 cannot have it
            // through here.
            if (part.Speed.Max == 1)
                part.Speed = 0;
            return new("Part") { part };
        }
    }

    /// <summary>
    /// The common body of Fang and Wisp. The picture sits on the bullet itself, unlike ThrownScale,
    /// which has it on a child so that it can spin without turning the box.
    /// </summary>
    static SceneObject Shot(string name, string picture, Vector2 box, DamageType kind = DamageType._NONE) => new(name, Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, damageType = kind }, new QorBullet(),
        new SpriteRenderer("bullets/" + picture) { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new BoxCollider(box.X, box.Y),
    };

    /// <summary>The tail goes where the ship has been.</summary>
    sealed class Swimming : Component
    {
        /// <summary>
        /// Pull is the share of the gap closed per second, Most the largest bend in degrees, and
        /// Wave the sway in degrees before reach, so 12 on the best skin, where reach is 3.
        /// </summary>
        const float Pull = 5, Most = 26, Wave = 4;

        public Transform tail, tip;
        public float reach;

        float last, bend, end;

        /// <summary>
        /// Starts from the present x, so that being moved while disabled does not count as speed.
        /// </summary>
        protected override void OnEnabled() => (last, bend, end) = (Transform.Position.X, 0, 0);

        protected override void OnFrame()
        {
            // The pace below divides by this step, so a frozen clock must leave here.
            if (Time.Delta <= 0)
                return;
            var x = Transform.Position.X;
            // More than 2 units in one frame is taken as a jump to a new place and not as flight,
            // so the tail does not whip round.
            var pace = Math.Abs(x - last) > 2 ? 0 : (x - last) / Time.Delta;
            last = x;
            // Wrapped to one turn before it is cast to float, so the sine stays smooth however
            // long the clock has run.
            var wave = (float)(Time.Now * 3 % MathF.Tau);
            // With reach 1 and a pace of 5 the goal is 10; a step of 0.02 s closes a tenth of the
            // gap, so the bend goes from 0 to 1. With reach 3 the goal would be 30 and is held at
            // 26. Math.Min keeps a step longer than 0.2 s from shooting past the goal.
            bend += (Math.Clamp(pace * 2 * reach, -Most, Most) - bend) * Math.Min(1, Pull * Time.Delta);
            // The tip chases the tail's bend and not the pace, so it comes round later. Its sway
            // also runs 1.2 radians behind.
            end += (bend - end) * Math.Min(1, Pull * Time.Delta);
            tail.LocalRotation = -bend + Wave * reach * MathF.Sin(wave);
            tip.LocalRotation = -end + Wave * reach * MathF.Sin(wave - 1.2f);
        }
    }

    /// <summary>The charge is seen on both wings.</summary>
    sealed class ChargeOfWings : WKProgressBar
    {
        /// <summary>
        /// Both are indexed by the length of left, so right must be at least as long; Plates gives
        /// four to each.
        /// </summary>
        public SpriteRenderer[] left, right;

        public override void OnSetProgress(float value)
        {
            // Fills the plates one after another. At 0.6 the four share 2.4, so the first two are
            // full, the third is at 0.4 and the last stays dark.
            for (var i = 0; i < left.Length; i++)
                left[i].Alpha = right[i].Alpha = Math.Clamp(value * left.Length - i, 0, 1);
        }
    }

    [Sound("Shot Spectral", Loudness = -31, Vary = 0.06f)]
    static Synth Bite() => new()
    {
        new Noise { Level = 0.6f, Attack = 0.004f, Decay = 0.09f, BandPass = 3200, BandPassTo = 900, Resonance = 0.4f },
        new Tone(Timbre.Triangle, 740, 210) { Level = 0.6f, Decay = 0.14f, Slide = 0.08f, Fm = 1.4f, FmRatio = 1.5f, FmDecay = 0.06f },
        new Reverb(0.7f, 0.16f),
    };

    [Sound("Wing Beat", Loudness = -36, Vary = 0.05f)]
    static Synth Beat() => new()
    {
        new Noise { Attack = 0.07f, Decay = 0.2f, LowPass = 700, LowPassTo = 180 },
        new Tone(Timbre.Sine, 90, 50) { Level = 0.6f, Attack = 0.03f, Decay = 0.14f },
    };

    /// <summary>
    /// The two chime notes start at 0.13 s, just after the rush of air has peaked at 0.12 s.
    /// </summary>
    [Sound("Swallow", Loudness = -28, Vary = 0.05f)]
    static Synth Swallow() => new()
    {
        new Noise { Level = 0.5f, Attack = 0.12f, Decay = 0.04f, BandPass = 600, BandPassTo = 3600, Resonance = 0.5f },
        new Tone(Timbre.Sine, 240, 720) { Attack = 0.1f, Decay = 0.09f, Slide = 0.16f },
        new Tone(Timbre.Sine) { Level = 0.3f, At = 0.13f, Notes = "e5 b5", Every = 0.04f, Decay = 0.3f, Fm = 0.8f, FmRatio = 2, FmDecay = 0.1f },
        new Reverb(0.8f, 0.2f),
    };

    /// <summary>
    /// Fire2 plays this at 0.02 s, so the noise, which swells for 0.48 s, peaks at 0.5 s, the
    /// moment the breath starts. Change Inhale in Animate and this attack should change with it.
    /// </summary>
    [Sound("Drake Inhale", Loudness = -24)]
    static Synth Inhale() => new()
    {
        new Noise { Attack = 0.48f, Decay = 0.06f, BandPass = 300, BandPassTo = 3000, Resonance = 0.45f },
        new Tone(Timbre.Saw, 55, 165) { Level = 0.6f, Attack = 0.45f, Decay = 0.08f, Slide = 0.5f, LowPass = 300, LowPassTo = 2600, Voices = 4, Detune = 16 },
    };

    [Sound("Drake Breath", Loudness = -19)]
    static Synth Roar() => new()
    {
        new Tone(Timbre.Saw, 190, 74)
        {
            Attack = 0.03f, Decay = 1.3f, Slide = 0.7f, LowPass = 3400, LowPassTo = 500,
            Resonance = 0.35f, Voices = 5, Detune = 34, Drive = 2, Wobble = 0.5f, WobbleRate = 21,
        },
        new Tone(Timbre.Sine, 120, 40) { Level = 0.9f, Decay = 0.9f, Slide = 0.3f, Drive = 1 },
        new Noise { Level = 0.6f, Attack = 0.04f, Decay = 1.2f, BandPass = 1600, BandPassTo = 500 },
        new Reverb(1.8f, 0.28f),
    };

    /// <summary>
    /// In each layer Attack and Hold make up the two seconds of the loop, 0.05 and 1.95. Keep that
    /// sum equal to the loop length, or the roar dips or overlaps where it repeats.
    /// </summary>
    [Sound("Drake Fire", Loudness = -27)]
    static Synth Fire() => new(loop: 2)
    {
        new Noise { Attack = 0.05f, Hold = 1.95f, Decay = 0.08f, LowPass = 1800, Tremolo = 0.4f, TremoloRate = 13 },
        new Tone(Timbre.Saw, 82)
        {
            Level = 0.7f, Attack = 0.05f, Hold = 1.95f, Decay = 0.08f, LowPass = 900, Voices = 5, Detune = 22, Drive = 1, Tremolo = 0.3f, TremoloRate = 9,
        },
        new Tone(Timbre.Sine, 41) { Level = 0.8f, Attack = 0.05f, Hold = 1.95f, Decay = 0.08f },
    };

    [Sound("Drake Cry", Loudness = -24, Vary = 0.04f)]
    static Synth Cry() => new()
    {
        new Tone(Timbre.Saw, 520, 260)
        {
            Attack = 0.06f, Decay = 0.7f, Slide = 0.5f, BandPass = 1500, BandPassTo = 700, Voices = 3, Detune = 20, Wobble = 0.6f, WobbleRate = 14,
        },
        new Noise { Level = 0.4f, Attack = 0.1f, Decay = 0.6f, BandPass = 2400, BandPassTo = 900 },
        new Reverb(2, 0.4f),
    };
}
