namespace Torvane;

/// <summary>Ship 14: what each of its weapons carries, and its breath. Its skin decides when they fire.</summary>
public partial class PlayerController
{
    public float ship14laserWidthBase = 0.3f, ship14laserWidthMult = 0.03f;

    /// <summary>How wide the last breath reaches.</summary>
    public float ship14laserRayRadius;

    internal DrakeBreath breath14;

    readonly List<Hit> ship14laserHits = [];

    /// <param name="level">Below 0 is the weapon's present level, 16 while the super power lasts.</param>
    public float GetDmg14(int level) => SkinWeaponDamage(14, level, bullet14MainDamage, ShipConfig.instance.s14evo);

    public float GetDmg14_Main(int level) => GetDmg14(level) * ShipConfig.instance.s14main;

    public float GetDmg14_Side(int level) => GetDmg14(level) * ShipConfig.instance.s14side;

    public float GetDmg14_Missile(int level) => GetDmg14(level) * ShipConfig.instance.s14mssl;

    /// <summary>One moment of the breath. It goes through everything, as strong behind each target as before it.</summary>
    /// <param name="muzzle">Who breathes; null is the ship.</param>
    public void Fire14_Main(int level, Transform muzzle)
    {
        const float Reach = 14, Swept = 0.5f;
        level = level < 0 ? GetLevelBull : level;
        var damage = WithTalent(GetDmg14_Main(level));
        ship14laserRayRadius = ship14laserWidthBase + ship14laserWidthMult * level;
        if (IsEvolvedTwice)
            SetDestroyEbullByRaycast(Swept, ship14laserRayRadius + Swept);
        if (muzzle == null)
            breath14?.Blow(ShipModel.SkinLights[ItemManager.GetSpaceshipSkinIndex(14)], 2 * ship14laserRayRadius);
        var from = muzzle ?? mTransform;
        Physics.CastCircle(from.Position, ship14laserRayRadius, from.Up, Reach, maskCheck, ship14laserHits);
        foreach (var hit in ship14laserHits)
            if (hit.Collider.GetEnemy(true) is { } enemy)
                enemy.TakeDamageByLazer(damage * (enemy.boss || enemy.enemyOld ? ShipConfig.instance.s14mainB : 1), 0, DamageType.Beam, 1);
            else if (hit.Collider.Get<Stone>() is { } stone)
                stone.TakeDamageByLaser(damage, DamageType.Beam);
    }

    float SkinWeaponDamage(int ship, int level, float[] weights, float evolved)
    {
        level = level < 0 ? GetLevelBull : level;
        return ShotDamage(ship, weights[level], level) * (super ? dmgSuperWing : 1) * (IsEvolved ? EvolveDamage(ship, evolved) : 1);
    }
}
