/*
 * Builds ship 12, its bolts, its overload blast and its two sounds. Dress names the loose parts
 * and hangs the fists under the wings, because the clips from Robot and Pose find them by those
 * paths; it depends on the order of Extras in the constructor. The switch isRobot drives the round
 * Ship, Unfold, Robot, Fold: the two half-second clips lead on only at their end, so a change that
 * comes midway waits until the move is complete. Grip opens and closes the fists on a beat of its
 * own.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 12, a giant with both fists raised. While its shield lasts it is a robot, and fires to its sides too.</summary>
sealed class Tyrant : ShipModel
{
    /// <summary>
    /// Numbers of the skins with extra gear on the shoulders. The constructor sets BestSkin to 5 as
    /// well, so skin 5 gets both the launchers and the opening hands.
    /// </summary>
    const int Coils = 4, Launchers = 5;

    /// <summary>Pairs of bolts: how far to the right and to the left of the middle.</summary>
    public static readonly (float Speed, (float Right, float Left)[] Pairs)[] Volleys =
    [
        (20, Even(0.25f)), (25, Even(0.25f)), (30, Even(0.25f)), (30, Even(0.25f, 0.5f)), (32, Even(0.25f, 0.5f)), (34, [(0.25f, 0.3f), (0.5f, 0.5f)]),
        (34, Even(0.25f, 0.5f, 0.7f)), (36, Even(0.25f, 0.5f, 0.7f)), (38, Even(0.25f, 0.5f, 0.7f)),
        .. Enumerable.Repeat((40f, Even(0.25f, 0.5f, 0.7f)), 5),
        (42, Even(0.25f, 0.5f, 0.7f)), (45, Even(0.25f, 0.5f, 0.7f)), (55, Even(0.25f, 0.5f, 0.7f, 0.9f)),
    ];

    public Tyrant() : base(12)
    {
        Wing = new(46, 12);
        // Dress counts on five parts from these entries: two legs, the head and two fists, left
        // before right. Pose repeats the places of legs and head divided by 100, (20, -66) as 0.2
        // and -0.66, so a change here must be made there too, or the parts shift when a clip runs.
        Extras = [new("leg", new(20, -66), 1), new("head", new(0, 34), 1), new("fist", new(82, 44), WingOrder)];
        Engines = [new(20, -142)];
        Muzzles = [new(84, 156)];
        Sound = "Shot Iron";
        Kick = 0.07f;
        Strength = 0.675f;
        BestSkin = 5;
    }

    public override void AddBullets(WKBulletConfig config)
    {
        var rivets = OfSkins("ship12-side");
        // Rivets a, b become a, a, b, b: the pair of skin n, counted from 0, is at 2n and 2n + 1.
        config.ship12_bullMain_sprites = [.. rivets.SelectMany(static rivet => new[] { rivet, rivet })]; // the left one, then the right one
    }

    public override void Dress(ShipParts parts)
    {
        string[] names = ["LegL", "LegR", "Head", "FistL", "FistR"];
        for (var i = 0; i < names.Length; i++)
            parts.Extras[i].Host.Name = names[i];
        // Pose looks for the fists at Left/Panel/FistL and Right/Panel/FistR, so each must hang
        // under the first child of its wing to be turned.
        parts.Extras[3].SetParent(parts.Left.Transform[0]);
        parts.Extras[4].SetParent(parts.Right.Transform[0]);
        for (var leg = 0; leg < 2; leg++)
            parts.Skin.fxThrusters[leg].Transform.SetParent(parts.Extras[leg]);
        var robot = new Ship12Controller { animShip = Robot() };
        parts.Body.Add(robot);
        parts.Body.Add(robot.animShip);
        if (parts.Number == Coils)
            AddToShoulders("coil", new(0.24f, 0.1f));
        if (parts.Number == Launchers)
        {
            AddToShoulders("launcher", new(0.26f, 0.06f));
            parts.Skin.Host.Add(Spaceship12Skin5.Launchers());
        }
        if (parts.Number == BestSkin)
            parts.Body.Add(new Grip
            {
                fists = [.. parts.Extras[3..].Select(static fist => fist.Host.Get<SpriteRenderer>())], open = Atlas.Load("ships/12/hand", parts.Palette),
            });

        void AddToShoulders(string picture, Vector2 at)
        {
            foreach (var side in new[] { -1, 1 })
                (side < 0 ? parts.Left : parts.Right).Transform[0].Host.Add(parts.New("Shoulder", picture, HullOrder, at with { X = side * at.X }));
        }
    }

    /// <summary>It is slow to turn, and takes who comes to it.</summary>
    public override float Appeal(Enemy target) => -0.5f * Math.Abs(target.centerPos.X - PlayerController.Instance.mTransform.Position.X);

    [GalleryPage("Weapons/Ship 12")]
    static SceneObject Range() => WeaponPages.Range(12);

    [Template("Pools/BulletMain12Left")]
    static SceneObject LeftBolt() => Bolt("BulletMain12Left", true);

    [Template("Pools/BulletMain12Right")]
    static SceneObject RightBolt() => Bolt("BulletMain12Right", false);

    [Template("Pools/OverloadExplosionShip12Skin4")]
    static SceneObject Overload()
    {
        // One radius sets both the reach of the damage and the ring's full size of 2, so the blast
        // that is seen matches the one that hits.
        const float Radius = 1;
        var arcs = new Particles("engine/bolt")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.2f, Bursts = [new(0, 5), new(0.08f, 4)],
            From = Emitter.Circle(0.3f), Speed = 0, Lifetime = 0.09f, Size = (0.7f, 1.4f), Angle = (0, 360),
            Look = Light, Order = 6, Colors = new Gradient(Color.White, SkinLights[4]).Fade((0, 1), (1, 0.3f)),
        };
        var ring = new Particles("engine/ring")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(),
            Speed = 0, Lifetime = 0.3f, Size = 2 * Radius, Look = Light, Order = 5,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(Color.White, SkinLights[4]).Fade((0, 0.8f), (1, 0)),
        };
        // Neither the damage nor the particles start by themselves: autoTrigger and PlayOnEnable
        // are off. The 0.5 of existTime outlasts the ring's 0.3 and the last arcs, which are gone
        // at 0.08 + 0.09.
        return new("OverloadExplosionShip12Skin4")
        {
            new AOEDamage { AOERange = Radius, existTime = 0.5f, autoTrigger = false, autoPushToPool = true, particleSystems = [arcs, ring] },
            new SceneObject("Arcs") { arcs }, new SceneObject("Ring") { ring },
        };
    }

    /// <summary>
    /// Even(0.25f, 0.5f) gives (0.25, 0.25) and (0.5, 0.5). A row whose sides differ has to be
    /// written out as pairs.
    /// </summary>
    static (float, float)[] Even(params float[] offsets) => Array.ConvertAll(offsets, static x => (x, x));

    static SceneObject Bolt(string name, bool isLeft)
    {
        var sprite = new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER, FlipX = isLeft, Look = Light };
        var sparks = new Particles("engine/bolt")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Circle(0.1f), Speed = 0,
            Lifetime = 0.06f, Size = (0.3f, 0.6f), Angle = (0, 360), Look = Light, InWorld = false,
            Order = BulletController.DEFAULT_SORTORDER + 1, Colors = new Gradient(Color.White, SkinLights[4]).Fade((0, 1), (1, 0.4f)),
        };
        // The same sprite and sparks go into BulletShip12 and into the object below, so that what
        // it holds is what is drawn.
        var bolt = new BulletShip12 { sprBullet = sprite, listSprBullet = OfSkins("ship12"), electricParticle = sparks };
        return new(name, Layers.PlayerBullet, tag: "bull")
        {
            new BulletController { BulletShip12 = bolt }, bolt, sprite, new BoxCollider(0.18f, 0.46f), new Body(), new SceneObject("Sparks") { sparks },
        };
    }

    /// <summary>The arms fold out, the legs come down and the head rises: half a second, two clanks. And back again, the same way.</summary>
    static Animator Robot() => new()
    {
        Pose(new("Ship", 1, loop: true), (0, 0)).To("Unfold", If.On("isRobot")),
        Pose(new("Unfold", 0.5f), (0, 0), (0.2f, 0.55f), (0.3f, 0.55f), (0.44f, 1.12f), (0.5f, 1))
            .At(0, static (Ship12Controller one) => one.PlayTransformStart()).At(0.18f, static (Ship12Controller one) => one.Clank())
            .At(0.42f, static (Ship12Controller one) => one.Clank()).Next("Robot"),
        Pose(new("Robot", 1.6f, loop: true), (0, 1), (0.8f, 0.9f), (1.6f, 1)).To("Fold", If.Off("isRobot")),
        Pose(new("Fold", 0.5f), (0, 1), (0.2f, 0.45f), (0.3f, 0.45f), (0.5f, 0)).Next("Ship"),
    };

    /// <param name="keys">0 is the ship, 1 the robot.</param>
    static Clip Pose(Clip clip, params (float At, float Robot)[] keys)
    {
        // At 0 a leg is 0.2 out and 0.66 down and the fists are straight; at 1 it is 0.3 out and
        // 0.86 down, with the left fist at 34 degrees and the right at -34. Unfold overshoots to
        // 1.12, about 38 degrees, before it settles. Each clip starts at the value where the one
        // before it ended, so nothing jumps.
        foreach (var (letter, wing, side) in new[] { ("L", "Left", -1), ("R", "Right", 1) })
            clip.Move("Leg" + letter, [.. keys.Select(key => (key.At, side * (0.2f + 0.1f * key.Robot), -0.66f - 0.2f * key.Robot))])
                .Turn($"{wing}/Panel/Fist{letter}", [.. keys.Select(key => (key.At, side * -34 * key.Robot))]);
        return clip.Move("Head", [.. keys.Select(static key => (key.At, 0f, 0.34f + 0.44f * key.Robot))]);
    }

    /// <summary>
    /// The name ties this sound to Sound in the constructor. The modulation ratio of 1.41 is not a
    /// whole number, which makes the tone ring like metal.
    /// </summary>
    [Sound("Shot Iron", Loudness = -30, Vary = 0.04f)]
    static Synth Step() => new()
    {
        new Tone(Timbre.Sine, 290, 135) { Level = 0.6f, Decay = 0.09f, Slide = 0.05f, Drive = 1 },
        new Tone(Timbre.Square, 520, 500) { Level = 0.35f, Decay = 0.06f, LowPass = 2600, Fm = 1.4f, FmRatio = 1.41f, FmDecay = 0.04f },
        new Noise { Level = 0.4f, Decay = 0.025f, BandPass = 2800 },
    };

    [Sound("Clank", Loudness = -25, Vary = 0.05f)]
    static Synth Clank() => new()
    {
        new Tone(Timbre.Sine, 330, 320) { Decay = 0.28f, Fm = 2.6f, FmRatio = 2.41f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 120, 60) { Decay = 0.14f, Drive = 1 },
        new Noise { Level = 0.6f, Decay = 0.03f, HighPass = 1500 },
        new Reverb(0.6f, 0.14f),
    };

    /// <summary>Opens its hands and closes them again.</summary>
    sealed class Grip : Component
    {
        const float Each = 1.1f;

        public SpriteRenderer[] fists;
        public Picture open;

        Picture closed;

        protected override void OnBegin()
        {
            // Read once at the start, so the fists must wear their closed picture by then.
            closed = fists[0].Picture;
            Every(Each, Each, Switch);
        }

        void Switch()
        {
            // The first fist decides for both, which keeps them in step; open and closed together
            // take 2.2 seconds.
            var next = fists[0].Picture == open ? closed : open;
            foreach (var fist in fists)
                fist.Picture = next;
        }
    }
}
