namespace Torvane;

/// <summary>A crew of bones. Whoever has fallen rises again when it is called, and they are as strong as the others of the present wave.</summary>
public sealed class Crypt : Component
{
    public int crew = 4;
    public int calls = int.MaxValue;              // that it heeds
    public WKEnemyReEnabler raiser;

    /// <param name="rest">Seconds that they stay down when the last one has fallen.</param>
    public static Crypt Of(int crew, float rest)
    {
        var crypt = new Crypt { crew = crew, raiser = new() { allDeadDelay = rest } };
        _ = new SceneObject("Crypt") { crypt.raiser, crypt };
        return crypt;
    }

    /// <summary>They come from these places in turn.</summary>
    public void Raise(params ReadOnlySpan<Vector2> from)
    {
        if (calls-- <= 0)
            return;
        for (var i = 0; i < raiser.enemies.Length; i++)
            if (raiser.enemies[i] is { Host.Active: false } fallen)
                fallen.Transform.Position = from[i % from.Length];
        raiser.RespawnAll();
    }

    public void Bury()
    {
        foreach (var riser in raiser.enemies)
            if (riser is { Host.Active: true })
                riser.Kill();
    }

    protected override void OnWake()
    {
        raiser.enemies = new Enemy[crew];
        for (var i = 0; i < crew; i++)
        {
            var riser = Content.Load("Pools/EnemyRiser").Build();
            riser.SetActive(false);
            raiser.enemies[i] = riser.Place().Get<Enemy>();
        }
    }

    /// <summary>It stays where it falls, and waits to be called.</summary>
    [Template("Pools/EnemyRiser")]
    static SceneObject Riser()
    {
        var made = EnemyTemplates.Build("EnemyRiser", "riser", setUp: static enemy =>
        {
            (enemy.despawnOnDes, enemy.destOnDes, enemy.disableOnly) = (false, true, true);
            enemy.hp = enemy.maxHp = 10;
            enemy.fxFullHeal = new("engine/spark")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(16)], From = Emitter.Circle(0.35f), Lifetime = (0.4f, 0.9f), Speed = (0.4f, 1.6f),
                Size = (0.1f, 0.26f), Colors = new Gradient(Color.White, Color.Hex("#7CFFB0")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 7,
            };
            enemy.seFullHeal = new() { clips = ["Heal"], volume = 0.5f, dupDelay = 0.3f };
            enemy.wrapper.Host.Add(new SceneObject("Rise") { enemy.fxFullHeal });
            var bone = new QorNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.8f, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
            };
            enemy.wrapper.Host.Add(new SceneObject("Bone") { bone, new Habit { enemy = enemy, act = bone.Shot, after = 1.2f, every = 4.2f } });
        });
        made.Add(new Newborn { kind = "riser", leap = 1.7f, leapTime = 0.9f });
        return made;
    }
}
