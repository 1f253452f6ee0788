/*
 * Builds the scene objects of the drones, their bombs, blasts and rockets in code. All makes one
 * drone per number through Build and hands their controllers to the MiniShipManager; Build picks a
 * recipe, and nearly everything shared comes from Drone: body, crest, motion, engines and life
 * bar. WithSkill hangs a skill on such a drone. The methods marked Template make what is thrown,
 * each under a "Pools/" name whose last part is the name its users spawn it by. Burst is the
 * common base of the effects, which callers adjust afterwards.
 */
namespace Torvane;

/// <summary>The drones of a battle, and what they throw.</summary>
static class DroneTemplates
{
    /// <summary>
    /// Size is the scale of the body picture, Ahead an offset handed to the controllers, and Below
    /// the height at which a drone is first placed.
    /// </summary>
    const float Size = 0.5f, Ahead = 0.3f, Below = -8;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>The damage of the drones that bring a skill, by power.</summary>
    static readonly float[] blows = [16, 18.4f, 20.8f, 23.2f, 25.6f, 28, 30.4f, 32.8f, 35.2f, 37.6f, 40],
        guards = [27, 29, 34.6f, 40, 44, 48.8f, 52.5f, 56.8f, 60.2f, 65, 70], stones = [34, 37, 41.6f, 47, 53, 59.8f, 67.5f, 73.8f, 79.2f, 85, 93];

    static Color Ice => Color.Hex("#E6FCFF");

    static Color Blue => Color.Hex("#2F9CFF");

    [Template("Battle/Drones")]
    static SceneObject All()
    {
        var manager = new MiniShipManager();
        var drones = new SceneObject("Drones") { manager };
        for (var number = 1; number <= Count; number++)
        {
            var drone = Build(number);
            // Drones are numbered from 1 and the array from 0, so drone 15 sits in slot 14; the
            // array must hold Count of them.
            manager.miniships[number - 1] = drone.Get<MiniShipController>();
            drones.Add(drone);
        }
        // The blades hang beside the drones, not under one, so they don't depend on any drone
        // being active.
        drones.Add((manager.blade13Left = CyberBlade.Blade(-1)).Host);
        drones.Add((manager.blade13Right = CyberBlade.Blade(1)).Host);
        return drones;
    }

    /// <summary>
    /// Raising this needs a new arm in Build: number 16 would fall into the last arm and come out
    /// as another sword drone.
    /// </summary>
    public const int Count = 15;

    /// <summary>
    /// For the skill drones the figures after the level are the cooldown, the last use and the
    /// damage table; drone 12, for example, gets 22, 18 and guards.
    /// </summary>
    public static SceneObject Build(int number) => number switch
    {
        1 => Drone(number, new Sparrow(), Ahead, (0, -0.3f)),
        2 => Drone(number, new Firefly(), 0, (0, -0.3f)),
        3 => Drone(number, new Sentry(), -Ahead, (-0.09f, -0.28f), (0.09f, -0.28f)),
        4 => Hornet(),
        5 => Magnet(),
        6 => Drone(number, new Frostbite(), 0),
        7 => Drone(number, new Medic(), -Ahead, (0, -0.33f)),
        8 => Trickster(),
        9 => Drone(number, new Powderkeg(), -Ahead, (0, -0.27f)),
        10 => Falcon(),
        11 => WithSkill(number, Miniship11Skill.Build(), 1, 15, 12, blows),
        12 => WithSkill(number, IceSpearsSkill.Build(new Miniship12Skill()), RaduvizoZSkill.MAX_LEVEL, 22, 18, guards),
        13 => WithSkill(number, ElectricBallProtectionSkill.Build(new Miniship13Skill()), RaduvizoZSkill.MAX_LEVEL, 15, 10, guards),
        14 => WithSkill(number, MeteorShowerSkill.Build(new Miniship14Skill()), RaduvizoZSkill.MAX_LEVEL, 20, 12, stones),
        _ => WithSkill(number, CriticalSwordWeapon.Build(new Miniship15Skill()), RaduvizoZSkill.MAX_LEVEL, 4, 3, blows),
    };

    /// <param name="engines">Where it burns.</param>
    static SceneObject Drone(int number, MiniShipController drone, float ahead, params (float X, float Y)[] engines)
    {
        (drone.typeMiniShip, drone.ahead) = (number, ahead);
        drone.imgBody = new() { Order = 2 };
        // A sibling of the body, so it neither turns nor flutters with it, and drawn one order
        // above. It starts hidden, and sits lower on drone 5.
        drone.crest = new("Crest", at: new(0, number == 5 ? -0.21f : -0.02f), scale: 0.38f, active: false)
        {
            new SpriteRenderer("ships/drones/crest") { Order = 3 },
        };
        // Motion's clips find their target by the name "Body", so the animator has to stay beside
        // it in here. Falcon looks up "Look" by name as well.
        var look = new SceneObject("Look") { new SceneObject("Body", scale: Size) { drone.imgBody }, drone.crest, Motion(number), LifeBar(drone) };
        foreach (var (x, y) in engines)
            look.Add(new SceneObject("Engine", at: new(x, y)) { Flame() });
        // Built switched off, so nothing runs until the drone is activated.
        return new("Drone" + number, at: new(0, Below), active: false) { drone, look };
    }

    /// <summary>Each keeps still in a way of its own.</summary>
    static Animator Motion(int number) => number switch
    {
        2 => new() { new Clip("Flutter", 0.16f, loop: true).Stretch("Body", (0, Size, Size), (0.08f, Size * 0.9f, Size), (0.16f, Size, Size)) },
        6 => new() { new Clip("Turn", 6, loop: true).Turn("Body", (0, 0), (6, 360)).With(Ease.Linear) },
        8 => new() { new Clip("Rock", 1.2f, loop: true).Turn("Body", (0, -9), (0.6f, 9), (1.2f, -9)).With(Ease.InOutSine) },
        _ => new() { new Clip("Hover", 1.8f, loop: true).Move("Body", (0, 0, -0.02f), (0.9f, 0, 0.02f), (1.8f, 0, -0.02f)).With(Ease.InOutSine) },
    };

    static SceneObject Hornet()
    {
        var hornet = new Hornet();
        var drone = Drone(4, hornet, Ahead, (0, -0.36f));
        // One array serves both sides: the controller works the beams through it, and the loop
        // gives each a host that starts switched off at the drone's nose.
        hornet.beams = [Beam(), Beam()];
        foreach (var beam in hornet.beams)
            drone.Add(new SceneObject("Beam", at: new(0, 0.36f), active: false) { beam });
        return drone;
    }

    static LineLaser Beam()
    {
        // Burst makes a single puff; the next lines turn it into a steady spray of 40 a second for
        // as long as the beam plays it.
        var sparks = Burst("engine/spark", 0, 1, (0.12f, 0.26f));
        (sparks.Rate, sparks.Loop, sparks.Bursts, sparks.From) = (40, true, [], Emitter.Cone(180));
        (sparks.Speed, sparks.Stretch, sparks.FaceWay) = ((1, 3), 0.06f, true);
        // Gives the sparks a host of their own outside the drone's tree, so they aren't tied to
        // the beam's place. The variable isn't needed, since the laser reaches them through
        // impact.
        _ = new SceneObject("Sparks") { sparks };
        return new() { color = Color.Hex("#8FE4FF").Fade(0.8f), impact = sparks };
    }

    static SceneObject Magnet()
    {
        var magnet = new Magnet();
        var drone = Drone(5, magnet, 0, (0, -0.33f));
        // Empty objects that only mark two points on the drone; as its children they move along
        // with it.
        SceneObject left = new("Left", at: new(-0.23f, 0.25f)), right = new("Right", at: new(0.23f, 0.25f));
        (magnet.left, magnet.right) = (left.Transform, right.Transform);
        drone.Add(left);
        drone.Add(right);
        return drone;
    }

    static SceneObject Trickster()
    {
        const float Reach = 13;
        var line = new LineRenderer("engine/beam", 0.4f)
        {
            InWorld = false, TextureLength = 2.2f, ScrollSpeed = 5, Color = Color.Hex("#A8C8FF").Fade(0.8f), Look = light, Order = -2,
        };
        // The line runs from 0 to 13 in the beam's own space, and the box, 13 high and centred at
        // 6.5, covers the same stretch. Change Reach and both follow.
        line.Set(default, new(0, Reach));
        var trickster = new Trickster
        {
            line = line, box = new(0.2f, Reach, new(0, Reach / 2)), beam = new(), trailFx = Burst("engine/glow", 0, 0.35f, (0.4f, 0.7f)),
        };
        (trickster.trailFx.Rate, trickster.trailFx.Loop, trickster.trailFx.Bursts, trickster.trailFx.InWorld) = (60, true, [], true);
        // The beam and the trail are separate children: the beam can be switched off while the
        // trail, whose particles stay in the world, goes on behind the drone.
        var drone = Drone(8, trickster, -Ahead, (0, -0.29f));
        drone.Add(new SceneObject("Beam", Layers.PlayerBullet, new(0, 0.2f), tag: "bullDrone8", active: false) { trickster.beam, trickster.box, line });
        drone.Add(new SceneObject("Trail") { trickster.trailFx });
        return drone;
    }

    static SceneObject Falcon()
    {
        var falcon = new Falcon { fxCallSupport = Burst("engine/ring", 2, 0.6f, 2.4f), fxAttack = Burst("engine/flare", 1, 0.25f, 1.3f) };
        var drone = Drone(10, falcon, Ahead, (0, -0.3f));
        // Only the "Look" child is handed over, so hiding it leaves the controller running and the
        // two effects below visible.
        falcon.look = drone.Transform.Find("Look").Host;
        drone.Add(new SceneObject("Call") { falcon.fxCallSupport });
        drone.Add(new SceneObject("Attack") { falcon.fxAttack });
        return drone;
    }

    static SceneObject WithSkill(int number, SceneObject skill, int level, float coolDown, float lastUse, float[] damages)
    {
        // The controller drives the skill through its TimedSkill, which must therefore sit on the
        // root of the object passed in.
        var drone = Drone(number, new SkillDrone(skill.Get<TimedSkill>(), level, coolDown, lastUse, damages), 0, (0, -0.33f));
        drone.Add(skill);
        return drone;
    }

    /// <summary>How long it will stay.</summary>
    static SceneObject LifeBar(MiniShipController drone)
    {
        const float Width = 0.46f, Height = 0.045f;
        // The pivot lies on the left edge and the light is shifted back by half the width, so
        // scaling the fill in x shortens it from the right. At a scale of 0.5 it reaches from
        // -0.23 to 0.
        var fill = new SceneObject("Fill", at: new(-Width / 2, 0))
        {
            new SceneObject("Light", at: new(Width / 2, 0)) { new SpriteRenderer(Width, Height, Color.Hex("#5FE0FF")) { Order = 5 } },
        };
        drone.imgTimeLife = fill.Transform;
        return new("Life", at: new(0, -0.52f)) { new SpriteRenderer(Width + 0.03f, Height + 0.03f, Color.Hex("#06122A").Fade(0.8f)) { Order = 4 }, fill };
    }

    /// <summary>
    /// The particles have no speed of their own; gravity alone pulls them into a flame, about 0.18
    /// long at the longest lifetime. They live in the drone's space, so the flame doesn't lag
    /// behind in flight.
    /// </summary>
    static Particles Flame() => new("engine/glow")
    {
        Rate = 45, From = Emitter.Circle(0.01f), Lifetime = (0.1f, 0.16f), Speed = 0,
        Gravity = new(0, -14), Size = (0.12f, 0.18f), InWorld = false, Order = 1, Look = light,
        Colors = new Gradient(Color.White, Blue).Fade((0, 0.9f), (1, 0)),
    };

    /// <summary>A bomb with a light that blinks.</summary>
    [Template("Pools/BombDrone9")]
    static SceneObject Bomb()
    {
        // The same renderer is given to the component and to the body, so the picture chosen in
        // OnEnabled is the one that turns.
        var picture = new SpriteRenderer { Order = 2 };
        return new("BombDrone9")
        {
            new BombDrone9 { imgBullet = picture },
            new SceneObject("Body") { picture },
            new SceneObject("Light") { new SpriteRenderer("engine/glow") { Size = new(0.5f), Color = Ice, Look = light, Order = 3 } },
            new Animator
            {
                new Clip("Blink", 0.3f, loop: true).Fade("Light", (0, 0), (0.15f, 1), (0.3f, 0)).Turn("Body", (0, 0), (0.3f, 36)).With(Ease.Linear),
            },
        };
    }

    /// <summary>
    /// BombDrone9 picks between this and the duel's blast by name, so both names must stay as they
    /// are there.
    /// </summary>
    [Template("Pools/BombDrone9Explose")]
    static SceneObject Blast() => Blast("BombDrone9Explose", 0.95f);

    [Template("Pools/BombDrone9PVPExplose")]
    static SceneObject DuelBlast() => Blast("BombDrone9PVPExplose", 1.3f);

    static SceneObject Blast(string name, float radius)
    {
        // The component switches this collider off after 0.15, while the release time of 0.7
        // outlasts the longest effect, 0.4. Both blasts carry the same tag, whatever their name,
        // and the effects scale with the radius: 0.95 gives a ring 2.09 wide.
        var area = new CircleCollider(radius);
        return new(name, Layers.PlayerBullet, tag: "BombDrone9Explose")
        {
            new BombDrone9Explose { area = area },
            area,
            new EffectRelease { time = 0.7f },
            Shown(Burst("engine/ring", 1, 0.35f, radius * 2.2f)),
            Shown(Burst("engine/glow", 1, 0.3f, radius * 2)),
            Shown(Burst("engine/spark", 14, 0.4f, (0.1f, 0.2f), speed: 4)),
        };
    }

    [Template("Pools/BulletDrone10")]
    static SceneObject Boomerang()
    {
        var picture = new SpriteRenderer { Order = 2 };
        // Hangs on a child of its own, so the whirl of the body doesn't swing it around.
        var trail = new TrailRenderer("engine/trail", 0.5f)
        {
            Lifetime = 0.25f, Order = 1, Colors = new Gradient(Color.White, Color.White).Fade((0, 0.7f), (1, 0)),
        };
        return new("BulletDrone10", Layers.PlayerBullet, tag: "BulletDrone10")
        {
            new BulletDrone10 { picture = picture, trail = trail },
            new CircleCollider(0.6f),
            new SceneObject("Body", scale: Size) { picture },
            new Animator { new Clip("Whirl", 0.28f, loop: true).Turn("Body", (0, 0), (0.28f, -360)).With(Ease.Linear) },
            new SceneObject("Trail") { trail },
        };
    }

    /// <summary>The one that drones fire.</summary>
    [Template("Pools/RocketMiniShip")]
    static SceneObject Rocket() => new("RocketMiniShip", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { destroyDelay = 0.4f },
        new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER },
        new BoxCollider(0.2f, 0.4f),
        new Body(),
        new SceneObject("Smoke", at: new(0, -0.2f))
        {
            new Particles("engine/smoke")
            {
                // Smoke is laid by distance, a puff about every 0.14, so a fast rocket leaves as
                // dense a trail as a slow one. It is drawn one order below the rocket.
                RateOverDistance = 7, From = Emitter.Circle(0.02f), Lifetime = (0.2f, 0.4f),
                Speed = 0, Size = (0.1f, 0.2f), Order = BulletController.DEFAULT_SORTORDER - 1,
                Colors = new Gradient(Color.Hex("#BFF3FF"), Color.Hex("#3C6F98")).Fade((0, 0.4f), (1, 0)),
            },
            new WKOptimize_Particle(),
        },
    };

    static SceneObject Shown(Particles effect)
    {
        // Burst leaves this off; a blast has no one to call Play, so its parts must start whenever
        // it is enabled.
        effect.PlayOnEnable = true;
        return new("Part") { effect };
    }

    /// <summary>
    /// Speed decides the kind. At 0 the picture stays put and grows from a quarter to its full
    /// size, as for rings and glows; above 0 the particles fly out, slowed by drag, and keep their
    /// size, as for sparks. Nothing plays until it is told to.
    /// </summary>
    static Particles Burst(string picture, int count, float life, Between size, float speed = 0) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(count)],
        From = Emitter.Circle(0.02f), Lifetime = life, Speed = speed, Drag = speed > 0 ? 3 : 0,
        Size = size, InWorld = false, Order = 12, Look = light,
        Sizes = speed > 0 ? null : new() { { 0, 0.25f }, { 1, 1 } }, Colors = new Gradient(Ice, Blue).Fade((0, 0.9f), (1, 0)),
    };
}
