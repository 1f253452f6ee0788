/*
 * Lets the teams of a relay fire in the order of their legs. Enabled runners stand in one static
 * list, and a sleeper searches it each frame for a living runner of a lower leg. When it finds
 * none it wakes, and stays awake until it is enabled anew; Show switches damage, collider, lid and
 * lamp together.
 */
namespace Torvane;

/// <summary>
/// One of a relay. While an earlier team lives it sleeps behind its lid and shots fly past it, to whoever is awake behind it; then it wakes, and fires.
/// </summary>
public sealed class Runner : Component
{
    const float Yawn = 0.5f;

    static readonly List<Runner> running = [];

    public Enemy enemy;
    public SceneObject lid, lamp;
    public int leg = 1;

    bool isAwake;

    [Template("Pools/EnemyRunner1")]
    static SceneObject First() => Build(1);

    [Template("Pools/EnemyRunner2")]
    static SceneObject Second() => Build(2);

    [Template("Pools/EnemyRunner3")]
    static SceneObject Third() => Build(3);

    static SceneObject Build(int leg)
    {
        var runner = new Runner { leg = leg };
        var made = EnemyTemplates.Build("EnemyRunner" + leg, "runner", setUp: enemy =>
        {
            // The set-up fills in the runner made above, which is added to the object only
            // afterwards.
            runner.enemy = enemy;
            enemy.eFly.goesOwnWay = true;
            runner.lid = new("Lid", at: new(0, -0.02f)) { new SpriteRenderer("enemies/runner-lid-" + leg) { Order = 4 } };
            runner.lamp = new("Lamp", at: new(0, -0.02f), active: false)
            {
                new SpriteRenderer("engine/glow") { Size = new(1.1f), Color = Color.Hex("#FF5AA8"), Look = new() { Additive = 1 }, Order = 3 },
                new Animator { new Clip("Beat", 0.8f, loop: true).Scale("", (0, 0.85f), (0.4f, 1.15f), (0.8f, 0.85f)) },
            };
            var body = enemy.wrapper.Find("Visual").Host;
            body.Add(runner.lid);
            body.Add(runner.lamp);
            EnemyGuns.MountVolley(enemy, new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1 });
        });
        made.Add(runner);
        return made;
    }

    protected override void OnEnabled()
    {
        running.Add(this);
        Show(false);
    }

    protected override void OnDisabled()
    {
        // Out of the list it holds up nobody. CancelAll drops a yawn still pending, which would
        // else start the guns of a runner that is gone.
        running.Remove(this);
        CancelAll();
        enemy.enableDamage = enemy.col.On = true;
    }

    protected override void OnFrame()
    {
        if (isAwake)
            return;
        // Set again in each sleeping frame, so that nothing else can switch them on for long.
        enemy.isFire = enemy.col.On = false;
        // Leg 3 waits for a living 1 or 2, leg 1 for nobody, and equal legs do not wait for each
        // other.
        foreach (var runner in running)
            if (runner.leg < leg && runner.enemy.hp > 0)
                return;
        Show(true);
        // isFire stays false through the yawn, for once awake the frames return before they touch
        // it.
        After(Yawn, () =>
        {
            enemy.isFire = true;
            enemy.ActiveFire(false);
        });
    }

    void Show(bool awake)
    {
        isAwake = enemy.enableDamage = enemy.col.On = awake;
        lid.SetActive(!awake);
        lamp.SetActive(awake);
    }
}
