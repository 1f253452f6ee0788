namespace Torvane;

/// <summary>Ship 2: rows of straight shots from all along its wings.</summary>
public partial class PlayerController
{
    /// <summary>How fast, and how wide, the fan of some skins sweeps open and shut.</summary>
    public float ship2_skin4_rotSpeed = Twinfang.FanPace, ship2_skin4_maxRot = 1;

    public void Fire2(int level)
    {
        const int LeastEvolved = 4;
        if (IsEvolved)
            level = Math.Max(level, LeastEvolved);
        if (level >= Twinfang.Volleys.Length)
            return;
        var wing = level == SUPER_LEVEL_BULL ? dmgSuperWing : 1;
        foreach (var shot in Twinfang.Volleys[level])
            Fire2_Main(mTransform.Position + new Vector2(shot.X, shot.Y), shot.Angle, shot.Weight * wing, shot.Big ? bullScaleSuper : 1);
    }

    public void Fire2_Main(Vector2 posFire, float rot, float dmg, float scale)
    {
        const int Box = 1;
        const float Speed = 14, EvolvedSpeed = 21;
        var level = GetLevelBull;
        // Evolved, the two sides cross in front of the ship.
        if (IsEvolved)
            rot *= EvolveLevel >= EvolvedLevel ? -0.5f : 0.2f;
        else if (ItemManager.GetSpaceshipSkinIndex(2) is 4 or 5 or 6)
            rot *= ship2_skin4_maxRot * MathF.Sin((float)Time.Now * ship2_skin4_rotSpeed);
        if (IsEvolved)
            dmg *= EvolveDamage(2, bull2evolve_dmgMult[EvolveLevel]);

        var bullet = PoolUtils.Spawn<BulletController>(Bullet, posFire, rot);
        Scale(bullet, level <= 1 ? 1.3f - 0.15f * level : super ? bullScaleSuper : scale);
        bullet.setBull(-1, Box, ShotDamage(2, dmg) * DMGMULT_2, IsEvolvedTwice ? EvolvedSpeed : Speed);
        bullet.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship2_bull_sprites, 2);
        if (IsEvolvedTwice)
            bullet.AttachEvolveBullet2();
    }
}
