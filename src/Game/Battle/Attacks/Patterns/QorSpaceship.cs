namespace Torvane;

/// <summary>The death explosion of an enemy's ship. A boss's is followed by two more.</summary>
public class QorSpaceship : QorMonoBehaviour
{
    public Template _ExplosionPrefab;
    public bool boss;

    public void Explosion()
    {
        if (_ExplosionPrefab == null)
            return;
        if (_ExplosionPrefab.Name == "Explosion" && GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion("Explosion", Transform.Position, false, 1);
        else
            CreateEff();
        if (!boss)
            return;
        After(1, CreateEff);
        After(2, CreateEff);
    }

    public void CreateEff() => PoolUtils.Spawn(_ExplosionPrefab, Transform.Position, Transform.Rotation);
}
