namespace Torvane;

/// <summary>Enemies of the Cinder Deep. Each takes something from the ship: its gun, its sight, its time.</summary>
static class CinderTemplates
{
    /// <summary>Its fear reaches farther the longer it lives.</summary>
    [Template("Pools/EnemyHorror")]
    static SceneObject Horror()
    {
        const float Reach = 1.9f;
        var made = V2Templates.Enemy("EnemyHorror", "horror");
        var horror = made.Get<V2Enemy>();
        horror.fearSO = new() { AttackRadius = Reach, MaxGrow = 3, AttackInterval = 3 };
        horror.fearExplosion.Size = 2 * Reach;
        return made;
    }
}
