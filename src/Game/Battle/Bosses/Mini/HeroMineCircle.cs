/*
 * Flies a pooled mine to the top in a second, where it despawns unless something has burst it on
 * the way. Targets call Burst with the mine that touched them.
 */
namespace Torvane;

/// <summary>What the ship throws at targets: it flies straight up.</summary>
public class HeroMineCircle : Component
{
    public const string Tag = "HeroMine";

    const float Top = 8;

    public static void Burst(Transform mine, string effect)
    {
        if (GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion(effect, mine.Position, false, 1);
        PoolUtils.Despawn(mine, false);
    }

    protected override void OnEnabled() => Transform.MoveYTo(Top, 1).With(Ease.Linear).Then(() => PoolUtils.Despawn(Transform, false));

    /// <summary>
    /// Without this, the flight of a mine that burst early would run on and despawn it again.
    /// </summary>
    protected override void OnDisabled() => Tweens.Stop(Transform);

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag == "flore")
            Burst(Transform, "Explosion");
    }
}
