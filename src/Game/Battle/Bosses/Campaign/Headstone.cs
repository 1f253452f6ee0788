/*
 * Lets a seed, which is a bomb, burst into a gravestone that wears down under fire. Contacts and
 * the search in OnFrame both lower one counter, and the stone breaks when that is used up, when
 * its time is over or when no boss is left. Break leaves the flying pieces, lets a haunted stone
 * fire once more and gives the stone back to the pool. As stones are used again, OnEnabled must
 * set up counter and timer anew.
 */
namespace Torvane;

/// <summary>A gravestone in the field. It stops the shots of both sides until it breaks: who hides behind it cannot be hit, and hits nobody.</summary>
sealed class Headstone : Component
{
    /// <summary>
    /// The circle for enemy bullets is nearly as large as the box collider of 0.76 by 0.9: it
    /// reaches 0.04 past the sides and ends 0.03 short of top and bottom.
    /// </summary>
    const float Reach = 0.42f, Stays = 12;
    const int Shots = 16;

    /// <summary>
    /// The order matters: place 0 belongs to the picture grave-piece-1, and so on. Another place
    /// needs another picture.
    /// </summary>
    static readonly Vector2[] places = [new(-0.12f, 0.26f), new(0.14f, 0.22f), new(0.03f, -0.24f)];

    public WKShotTrigger ghost;                   // what it leaves, if it is haunted

    /// <summary>
    /// Kept from frame to frame, so that the search in OnFrame needs no new list.
    /// </summary>
    readonly List<Hit> hits = [];
    int left;

    [Template("Pools/GraveSeed")]
    static SceneObject Seed() => Seed("Headstone");

    [Template("Pools/HauntedSeed")]
    static SceneObject HauntedSeed() => Seed("HauntedStone");

    /// <summary>
    /// The name must be that of a template under "Pools/", as the bomb loads its explosion from
    /// there.
    /// </summary>
    static SceneObject Seed(string stone) => new("Seed")
    {
        new SpriteRenderer("enemies/seed") { Order = 32 }, new WKBomb { prefabExplosion = Content.Load("Pools/" + stone) },
    };

    [Template("Pools/Headstone")]
    static SceneObject Stone() => new("Headstone", Layers.Enemy)
    {
        new Headstone(), new BoxCollider(0.76f, 0.9f), new WKObstructor(),
        new SceneObject("Look") { new SpriteRenderer("bosses/grave-stone") { Order = 28 } },
        new Animator { new Clip("Rise", 0.5f).Scale("Look", (0, 0.1f), (0.3f, 1.15f), (0.5f, 1)) },
    };

    [Template("Pools/HauntedStone")]
    static SceneObject Haunted()
    {
        var stone = Stone();
        var light = new SceneObject("Light")
        {
            new SpriteRenderer("engine/glow") { Size = new(3), Color = Color.Hex("#FF5A9A").Fade(0.9f), Look = BossKit.Light, Order = 27 },
        };
        var shot = new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 8, _BulletSpeed = 1.7f, useRandomAngle = true, shotAudioClip = "Enemy Shot 2",
        };
        // The trigger goes into the field and onto the stone in one step. Break fires it through
        // the field, which stays null on a plain stone.
        stone.Add(stone.Get<Headstone>().ghost = new() { shot = shot, disableOnFire = [light] });
        stone.Add(light);
        stone.Add(new SceneObject("Ghost") { shot });
        return stone;
    }

    [Template("Bosses/GravePieces")]
    static SceneObject Broken()
    {
        SceneObject[] pieces = [.. places.Select(static (place, i) => new SceneObject($"Piece{i + 1}", at: place)
        {
            new SpriteRenderer($"bosses/grave-piece-{i + 1}") { Order = 28 },
        })];
        var dust = new Particles("engine/smoke")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(9)], From = Emitter.Circle(0.3f), Lifetime = (0.4f, 0.9f), Speed = (0.3f, 1),
            Size = (0.4f, 0.8f), Spin = (-60, 60), Colors = new Gradient(Color.Hex("#A89AC0"), Color.Hex("#2A2040")).Fade((0, 0.6f), (1, 0)), Order = 27,
        };
        var broken = new SceneObject("GravePieces") { new SceneObject("Dust") { dust } };
        // Both the dust and the pieces hang below the object that is destroyed after 1 s; the dust
        // lives 0.9 s at most, so it is not cut off.
        broken.Add(new WKRingBlowPhysic
        {
            isBlownOnEnable = true, isNonCircle = true, pieces = pieces, expForce = 1.8f, expGrav = 0.5f,
            psBlow = dust, acBlow = "Small Explosion 2", destroyObj = broken, destroyDelay = 1,
        });
        foreach (var piece in pieces)
            broken.Add(piece);
        return broken;
    }

    protected override void OnEnabled()
    {
        left = Shots;
        After(Stays, Break);
    }

    protected override void OnContactEnter(Collider other)
    {
        // This just counts. The stone breaks in the next OnFrame, so several hits at once cannot
        // break it twice.
        if (other.Host.Tag == "bull")
            Wear();
    }

    protected override void OnFrame()
    {
        Physics.OverlapCircle(Transform.Position, Reach, Layers.Mask(Layers.EnemyBullet), hits);
        // Objects without an EBull are passed over, and so are bullets that ignore destroyers:
        // those fly on and do not wear the stone.
        foreach (var hit in hits)
            if (hit.Object.Get<EBull>() is { canIgnoreDestroyers: false } bullet)
            {
                bullet.DestroyByDestroyer();
                Wear();
            }
        // Several bullets in one frame can take the counter below 0, hence the test for less as
        // well.
        if (left <= 0 || WKBossController.instances.Count == 0)
            Break();
    }

    void Wear() => left--;

    void Break()
    {
        // Without this the timer from OnEnabled would run on in the pool: a stone broken after 5 s
        // and used again at 8 would break at 12, after 4 s of its new life.
        CancelAll();
        // When the last boss is gone the stone still falls to pieces, but its ghost does not
        // shoot.
        if (WKBossController.instances.Count > 0)
            ghost?.Fire();
        Content.Load("Bosses/GravePieces").Make().Transform.Position = Transform.Position;
        PoolUtils.Despawn(Transform, false);
    }
}
