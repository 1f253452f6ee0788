/*
 * Builds the ordinary enemies as trees of scene objects, one per "Pools/..." name. A template
 * method passes its name, shape and setUp to Build, which makes the body, wings, shield, ice and
 * auras, hangs them under one wrapper, creates the enemy with references to them, gives it guns
 * and flight, and lets setUp have the last word. Busy goes through Build too, then adds a
 * component of the enemy's own and ties it to the flight. Child names such as "Wrapper", "Visual",
 * "Left" and "Right" are part of the contract, since clips and Find calls look the parts up by
 * them.
 */
namespace Torvane;

/// <summary>The enemies that waves take from the pool.</summary>
static class EnemyTemplates
{
    // Where the wings join the body, in units of the world; their pictures know the same point.
    public static readonly Vector2 wingRoot = new(0.13f, 0.04f);

    [Template("Pools/EnemyNew")]
    static SceneObject New() => Build("EnemyNew", setUp: static enemy => enemy.psPlayOnDesPrefabs = [Content.Load("Enemies/Bits")]);

    [Template("Pools/EnemySquid")]
    static SceneObject Squid() => Build("EnemySquid", "squid", setUp: enemy => enemy.squid = true);

    /// <summary>
    /// This can hand over eFly because Build creates the flight before it runs setUp.
    /// </summary>
    [Template("Pools/EnemyGun")]
    static SceneObject Gun() => Build("EnemyGun", "gunner", setUp: enemy => EnemyGuns.MountTeleporting(enemy.eFly, enemy.wrapper.Host));

    [Template("Pools/EnemyHero")]
    static SceneObject Hero() => Build("EnemyHero", withBar: true);

    [Template("Pools/EnemyBiotox")]
    static SceneObject Biotox() => Build("EnemyBiotox", withBar: true);

    [Template("Pools/EnemyHydron")]
    static SceneObject Hydron() => Build("EnemyHydron", withBar: true);

    [Template("Pools/EnemyVoid")]
    static SceneObject Void() => Build("EnemyVoid", withBar: true);

    [Template("Pools/EnemyHellion")]
    static SceneObject Hellion() => Build("EnemyHellion", withBar: true);

    /// <summary>Falls between the waves, and no wave waits for it.</summary>
    [Template("Pools/EnemyBomb")]
    static SceneObject Bomb()
    {
        var bomber = Build("EnemyBomb", "bomber", setUp: enemy => (enemy.isNotInWave, enemy.maxHpOnEnable, enemy.maxHp) = (true, true, 30));
        bomber.Add(new WKSimpleBullet { speed = -2.6f, topDestroyOffset = 3 });
        return bomber;
    }

    [Template("Pools/EnemyLucky")]
    static SceneObject Lucky() => Heard(Build("EnemyLucky", "lucky", setUp: enemy => enemy.isLucky = true));

    /// <summary>Rings when it comes into view, for nobody waits for it.</summary>
    internal static SceneObject Heard(SceneObject guest)
    {
        // With _triggerOnce off the sound is not spent on the first entry, which matters for a
        // guest that comes back from the pool.
        guest.Add(new ActionOnEnterScreen { _triggerOnce = false, _onEnterScreen = static () => SoundManager.instance.PlaySoundFx("Crystal", 0.7f) });
        return guest;
    }

    /// <param name="shape">Its one look; without it the kind in its record chooses.</param>
    public static SceneObject Build(string name, string shape = null, bool withBar = false, Action<Enemy> setUp = null) =>
        Build<Enemy>(name, shape, withBar, setUp);

    /// <summary>
    /// T lets a caller have a subclass of Enemy on the same body. The setUp call comes after guns,
    /// flight and health bar, so it may read or replace them, but before the root object exists:
    /// whatever it adds to the scene must go through enemy.wrapper.Host.
    /// </summary>
    public static SceneObject Build<T>(string name, string shape = null, bool withBar = false, Action<T> setUp = null) where T : Enemy, new()
    {
        // The drawing orders form one stack: auras at -1 lie behind, then wings at 1, body at 2,
        // ice at 5, shield at 6, and the health bar at 7 and 8. A new part needs a number that
        // fits between them.
        var body = Part("Body", shape, "", 2);
        SceneObject left = Wing("Left", -1), right = Wing("Right", 1);
        body.Add(left);
        body.Add(right);
        body.Add(Flapping());
        var visual = new SceneObject("Visual") { body };

        // The shield, the ice and the three auras all start inactive. The enemy gets a reference
        // to each of them below, so that they can be shown later without a search.
        var shield = new SceneObject("Shield", Layers.Enemy, tag: "ShieldEnemy", active: false)
        {
            new SpriteRenderer("enemies/shield") { Order = 6 },
            new CircleCollider(0.56f),
            new Animator { new Clip("Breathe", 1.6f, loop: true).Scale("", (0, 0.96f), (0.8f, 1.04f), (1.6f, 0.96f)) },
        };
        var ice = new SceneObject("Ice", active: false) { new SpriteRenderer("enemies/ice-1") { Order = 5 } };
        var frost = Aura("Frost", Color.Hex("#BFE6FF"), 0.8f);
        var fire = Aura("Fire", Color.Hex("#FF7A2A"), 0.9f);
        var big = Aura("Big", Color.Hex("#FF3D8B"), 1.3f);
        var box = new BoxCollider(0.8f, 0.62f);
        var forwarder = new CollisionForwarderEnemy();
        var wrapper = new SceneObject("Wrapper", Layers.Enemy, tag: "Ebull") { box, forwarder, visual, shield, ice, frost, fire, big };

        var posReturn = new SceneObject("Return");
        var enemy = new T
        {
            wrapper = wrapper.Transform,
            boxCollider = box,
            hitBoxes = [box],
            posReturn = posReturn.Transform,
            sprBody = body.Get<SpriteRenderer>(),
            sprLeft = left.Get<SpriteRenderer>(),
            sprRight = right.Get<SpriteRenderer>(),
            sprBodyEnemyType = EnemyLooks.BodyTable(),
            sprWingEnemyType = EnemyLooks.WingTable(),
            objShield = shield,
            animatorShield = shield.Get<Animator>(),
            sprShield = shield.Get<SpriteRenderer>(),
            frozenObj = ice,
            frozenSpr = ice.Get<SpriteRenderer>(),
            sprFrozen = [Atlas.Load("enemies/ice-1"), Atlas.Load("enemies/ice-2"), Atlas.Load("enemies/ice-3")],
            fxFrozenAtt = frost,
            fxFire = fire,
            effectBigEnemy = big,
            posReFastAttack = new(0, 8),
            specialExplosionPrefab = Content.Load("Pools/EnemyBurst"),
        };
        // The forwarder goes into the wrapper before there is an enemy, and the enemy needs the
        // wrapper's transform, so this link can only be closed here.
        forwarder.enemy = enemy;
        EnemyGuns.Mount(enemy, wrapper);
        enemy.eFly = new() { enemy = enemy };
        if (withBar)
        {
            // The bar is written straight into the enemy's field through the out parameter;
            // enemies built without a bar keep that field as it was.
            wrapper.Add(HealthBar(out enemy.healthBar));
            enemy.autoTurnOnHPBar = true;
        }
        setUp?.Invoke(enemy);
        // The enemy and its flight sit on the root, with the wrapper beside posReturn. So
        // posReturn does not move along with the wrapper, Get<Enemy> works on the finished object,
        // and clips on the root reach the picture as "Wrapper/Visual".
        return new SceneObject(name, Layers.Enemy, tag: "Ebull") { enemy, enemy.eFly, wrapper, posReturn };

        SceneObject Wing(string side, int sign)
        {
            var wing = Part(side, shape, "-wing", 1);
            // The sign mirrors only X: the left wing sits at (-0.13, 0.04), the right one at
            // (0.13, 0.04). One picture serves both sides, flipped for the left.
            wing.Transform.LocalPosition = wingRoot with { X = wingRoot.X * sign };
            wing.Get<SpriteRenderer>().FlipX = sign < 0;
            return wing;
        }
    }

    /// <summary>Flies in with its wave, or appears on a mark, and has a habit of its own from then on.</summary>
    public static SceneObject Busy(string name, string shape, Func<Enemy, Component> habit) => Busy<Enemy>(name, shape, habit);

    public static SceneObject Busy<T>(string name, string shape, Func<Enemy, Component> habit) where T : Enemy, new()
    {
        Component behaviour = null;
        EnemyFly flight = null;
        // The habit needs the enemy, which exists only inside Build, while its component belongs
        // on the root, which exists only afterwards. Both locals carry it across, and they are
        // filled by the time Build returns because setUp runs within that call.
        var made = Build<T>(name, shape, setUp: enemy => (behaviour, flight) = (habit(enemy), enemy.eFly));
        flight.goesOwnWay = true;
        made.Add(behaviour);
        made.Add(new BeginsAfterFlight { flight = flight, behaviour = behaviour });
        made.Add(new HeroModeEnemyFly { flight = flight });
        return made;
    }

    /// <summary>
    /// A given shape fixes the picture, so "squid" with "-wing" loads "enemies/squid-wing". With
    /// null the part starts on the picture of kind 0 and gets an ImageChange that holds the
    /// pictures of the kinds, bodies for an empty suffix and wings for another.
    /// </summary>
    static SceneObject Part(string name, string shape, string suffix, int order)
    {
        var part = new SceneObject(name) { new SpriteRenderer("enemies/" + (shape ?? EnemyLooks.Name(0)) + suffix) { Order = order } };
        if (shape == null)
            part.Add(new ImageChange { listSprite = suffix == "" ? EnemyLooks.Bodies() : EnemyLooks.Wings() });
        return part;
    }

    /// <summary>Rests until its number "state" is 1, then flaps; a teleport folds it up and unfolds it again.</summary>
    static Animator Flapping() => new()
    {
        new Clip("Rest", 1, loop: true).To("Flap", If.Is("state", 1)).Blend(0.2f),
        new Clip("Flap", 0.7f, loop: true)
            .Turn("Left", (0, -7), (0.35f, 13), (0.7f, -7))
            .Turn("Right", (0, 7), (0.35f, -13), (0.7f, 7))
            .Move("", (0, 0, -0.02f), (0.35f, 0, 0.03f), (0.7f, 0, -0.02f)),
        new Clip("Hide", 0.5f).Stretch("", (0, 1, 1), (0.2f, 1.25f, 0.8f), (0.5f, 0, 0)),
        new Clip("Show", 0.5f).Stretch("", (0, 0, 0), (0.3f, 0.85f, 1.2f), (0.5f, 1, 1)).Next("Flap", If.Is("state", 1)),
        new FromAny("Show", If.On("isShow")),
        new FromAny("Hide", If.On("isHide"), If.Off("isShow")),
    };

    /// <summary>
    /// The glow is drawn 1.6 times as wide as the size asked for, and breathes by a tenth either
    /// way: Frost with 0.8 is 1.28 wide and swings between about 1.15 and 1.41.
    /// </summary>
    static SceneObject Aura(string name, Color color, float size) => new(name, active: false)
    {
        new SpriteRenderer("engine/glow") { Order = -1, Color = color, Size = new(size * 1.6f, size * 1.6f) },
        new Animator { new Clip("Breathe", 0.9f, loop: true).Scale("", (0, 0.9f), (0.45f, 1.1f), (0.9f, 0.9f)) },
    };

    static SceneObject HealthBar(out WKProgressBar bar)
    {
        const float Width = 0.8f, Height = 0.07f;
        // Fill has its origin at the bar's left end, and Light is pushed back by half the width,
        // so scaling Fill in X shrinks the light towards the left. At half scale the light is 0.4
        // wide and reaches from -0.4 to 0.
        var fill = new SceneObject("Fill", at: new(-Width / 2, 0))
        {
            new SceneObject("Light", at: new(Width / 2, 0)) { new SpriteRenderer(Width, Height, Color.Hex("#FF4D94")) { Order = 8 } },
        };
        return new("Health", at: new(0, 0.62f), active: false)
        {
            new SpriteRenderer(Width + 0.04f, Height + 0.04f, Color.Hex("#2C0A26")) { Order = 7 },
            (bar = new WKProgressBar { useScale = true, tFill = fill.Transform }),
            fill,
        };
    }
}
