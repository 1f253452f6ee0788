namespace Torvane;

/// <summary>Damage to all that stands in a circle.</summary>
public partial class PlayerController
{
    const float LeftByModule = 0.15f;

    // Kept, so that a splash allocates nothing.
    readonly List<Hit> areaHits = [];
    readonly List<Enemy> splashedEnemies = [];
    readonly List<Stone> splashedStones = [];
    List<Hit> spareHits;

    /// <summary>The targets share it; a module of a boss leaves little to those after it.</summary>
    /// <param name="sharedDamage">The share of each, for one target, for two, and so on; none is all of it.</param>
    public void SplashDamage(Vector2 pos, float damage, float radius, DamageType dmgType, Collider exclude, float[] sharedDamage)
    {
        Physics.OverlapCircle(pos, radius, maskCheck, areaHits);
        splashedEnemies.Clear();
        splashedStones.Clear();
        foreach (var hit in areaHits)
            if (hit.Collider == exclude)
                continue;
            else if (hit.Collider.GetEnemy(true) is { } enemy)
                splashedEnemies.Add(enemy);
            else if (hit.Collider.Get<Stone>() is { } stone)
                splashedStones.Add(stone);
        var count = splashedEnemies.Count + splashedStones.Count;
        if (count == 0)
            return;

        var share = sharedDamage is not { Length: > 0 } ? 1 : sharedDamage[Math.Min(count, sharedDamage.Length) - 1];
        foreach (var enemy in splashedEnemies)
        {
            if (enemy.Get<WKBaseModule>() is not null)
                share *= LeftByModule;
            enemy.TakeDamageByLazer(share * damage, 0, dmgType, 1);
        }
        foreach (var stone in splashedStones)
            stone.TakeDamageByLaser(share * damage, dmgType);
    }

    /// <summary>Each collider in it is hurt in full.</summary>
    /// <param name="bossMultPerc">What a boss loses of its full health instead, in percent; 0 is the damage.</param>
    public void DealDamageInCircle(Vector2 center, float radius, float damage, float bossMultPerc, DamageType dmgType, float bossDmgMult)
    {
        // A blast may set off another one, which then takes a list of its own.
        var hits = spareHits ?? [];
        spareHits = null;
        Physics.OverlapCircle(center, radius, maskCheck, hits);
        foreach (var hit in hits)
            Harm.Do(hit.Collider, damage, dmgType, bossDmgMult, bossMultPerc);
        spareHits = hits;
    }
}
