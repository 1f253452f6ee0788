/*
 * Shows a blast for 0.8 seconds whenever it is enabled, then returns to the pool. The hit is
 * separate from the show: the spawner sets ExplodeRadius and then calls CheckTarget, which
 * searches once with the enemy's own detector, around that enemy's visual.
 */
namespace Torvane;

/// <summary>The end of a bomber that has reached the ship.</summary>
public class TerroristExplosion : Component
{
    const float ShowTime = 0.8f;

    public float ExplodeRadius = 3.5f;
    public SceneObject explosion;

    readonly List<Player> targets = [];

    public void CheckTarget(V2Enemy main)
    {
        if (main == null)
            return;
        main.playerDetection.CheckTargets(main.VisualTransform.Position, ExplodeRadius, targets);
        if (targets.Count > 0)
            targets[0].TakeHit(null, Player.LargeHit, "TerroristExplosion " + Host.Name);
    }

    protected override void OnEnabled() => Run(Show());

    IEnumerator<Wait> Show()
    {
        explosion.SetActive(true);
        yield return ShowTime;
        explosion.SetActive(false);
        PoolUtils.Despawn(Transform, false);
    }
}
