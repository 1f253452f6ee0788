namespace Torvane;

/// <summary>Hurts what a beam, a zone or a blast has found, whichever side it is on.</summary>
public static class Harm
{
    /// <param name="bossPercent">What a boss loses of its full health instead, in percent; 0 is the damage.</param>
    /// <param name="source">Names the killer of a ship.</param>
    /// <returns>False where nothing can be hurt.</returns>
    public static bool Do(Collider found, float damage, DamageType kind, float bossMult = 1, float bossPercent = 0, string source = null)
    {
        if (found.GetEnemy(true) is { } enemy)
            enemy.TakeDamageByLazer(damage, bossPercent, kind, bossMult);
        else if (found.Get<Stone>() is { } stone)
            stone.TakeDamageByLaser(damage, kind);
        else if (found.Get<EggController>() is { } egg)
            egg.Hurt(damage);
        else if (found.Get<Player>() is { } ship)
            ship.TakeHit(null, Player.LargeHit, source);
        else
            return false;
        return true;
    }
}
