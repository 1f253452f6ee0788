/*
 * Builds the caller, the moth it calls and the nurse, each under its own pool path. The caller
 * loads the moth by the path "Pools/EnemyCalled", so that text must match the moth's template.
 * Moth and nurse go through Newcomer, which gives them the Newborn that the caller does without.
 */
namespace Torvane;

/// <summary>Lanterns that call moths as long as they burn, and nurses that mend bosses.</summary>
static class CallerTemplates
{
    [Template("Pools/EnemyCaller")]
    static SceneObject Caller() => EnemyTemplates.Build("EnemyCaller", "caller", setUp: static enemy =>
    {
        var flash = Flash(order: 7);
        // One tween object has two holders: the spawner lists it, and the Visual bears it, so the
        // picture hops and not the whole enemy.
        var start = new WKTweenPosition { to = new(0, 0.2f), duration = 0.14f, isPingPong = true, ease = Ease.OutQuad };
        var spawner = new WKSpawner
        {
            spawnOnEnable = false, prefabShip = Content.Load("Pools/EnemyCalled"),
            spawnDelay = 1, gap = 3, maxShipCount = 3, deathPenalty = 3, acSpawn = "Warp In",
            spawnEffect = flash, spawnTweens = [start],
        };
        // With spawnOnEnable off, this subscription starts the calling, so no moth comes before
        // the flight has ended.
        enemy.eFly.OnEndMove += spawner.StartSpawning;
        enemy.wrapper.Find("Visual").Host.Add(start);
        enemy.wrapper.Host.Add(new SceneObject("Call") { spawner, flash });
    });

    [Template("Pools/EnemyCalled")]
    static SceneObject Called() => Newcomer(EnemyTemplates.Build<WKEnemy>("EnemyCalled", "moth"), "called", 1.2f);

    /// <summary>Only healing is green.</summary>
    [Template("Pools/EnemyNurse")]
    static SceneObject Nurse() => Newcomer(EnemyTemplates.Build<WKHealer>("EnemyNurse", "nurse", setUp: static healer =>
    {
        healer.healingTool = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 60, From = Emitter.Cone(0, 0.05f), Speed = 10, Size = (0.12f, 0.24f), Order = 20, Look = BossKit.Light,
            Colors = new Gradient { { 0, Color.Hex("#E8FFE0") }, { 1, Color.Hex("#4AE88A") } }.Fade((0, 0.9f), (1, 0.3f)),
        };
        // The beam keeps its turn of -90 degrees inside the tool, so whoever turns the container
        // turns the beam with it.
        var tool = new SceneObject("Tool") { new SceneObject("Beam", turn: -90) { healer.healingTool } };
        healer.healingToolContainer = tool.Transform;
        healer.wrapper.Host.Add(tool);
    }), "nurse", 1.8f);

    /// <summary>Where somebody comes who was called.</summary>
    internal static Particles Flash(int order) => new("engine/ring")
    {
        PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(),
        Lifetime = 0.45f, Speed = 0, Size = 1.8f, Sizes = new() { { 0, 0.2f }, { 1, 1 } },
        Colors = new Gradient(Color.White, Color.Hex("#FF7AB8")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = order,
    };

    static SceneObject Newcomer(SceneObject made, string kind, float leap)
    {
        // Added to the enemy's outermost object, not to its wrapper.
        made.Add(new Newborn { kind = kind, leap = leap, leapTime = 0.8f });
        return made;
    }
}
