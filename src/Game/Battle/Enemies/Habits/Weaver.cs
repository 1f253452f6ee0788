namespace Torvane;

/// <summary>Hangs webs where the ship flies, each on a thread of its own, and shoots at what is caught.</summary>
public sealed class Weaver : Component
{
    public LineRenderer thread;

    Transform web;

    [Template("Pools/EnemyWeaver")]
    static SceneObject Build() => EnemyTemplates.Build("EnemyWeaver", "weaver", setUp: static enemy =>
    {
        var weaver = new Weaver { thread = new() { On = false, Width = 0.03f, Color = Color.Hex("#FFD8F0").Fade(0.7f), Order = -7 } };
        EnemyGuns.MountVolley(enemy, new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 1 });
        enemy.wrapper.Host.Add(new SceneObject("Reel", at: new(0, -0.25f))
        {
            weaver, weaver.thread, new Habit { enemy = enemy, act = weaver.Weave, after = 1.5f, every = 6 },
        });
    });

    /// <summary>Near the ship, and never right on it.</summary>
    public static Transform HangWeb()
    {
        var ship = PlayerController.Instance.Transform.Position;
        var place = ship + WKUtils.GetRandomPointOnCircle(default, 1.3f);
        return PoolUtils.Spawn("SpiderWeb", Vector2.Clamp(place, new(-2.9f, -5.2f), new(2.9f, -0.5f)));
    }

    public void Weave() => web = HangWeb();

    protected override void OnFrame()
    {
        thread.On = web is { Host.Active: true };
        if (thread.On)
            thread.Set(Transform.Position, web.Position);
    }

    protected override void OnDisabled() => web = null;
}
