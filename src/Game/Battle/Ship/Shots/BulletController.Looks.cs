namespace Torvane;

/// <summary>What a shot looks like beyond its picture: size, fading, and the glow of what it carries.</summary>
public partial class BulletController
{
    public const string FX_BULLET_GLOW = "FxBulletGlow";

    public bool canAttachGlow = true;

    /// <summary>The glow that follows it.</summary>
    public WKEffectAttacher fxAttach;

    /// <summary>What a launcher hung on it.</summary>
    public SceneObject Trail;

    static WKBulletConfig Config => WKBulletConfig.instance;

    public void AttachGlow(Color color)
    {
        if (!canAttachGlow || InvisibleBullet)
            return;
        if (fxAttach != null && fxAttach.Host.Active && fxAttach.target == mTransform)
        {
            fxAttach.SetFxColor(color);
            return;
        }
        fxAttach = PoolUtils.Spawn<WKEffectAttacher>(FX_BULLET_GLOW, mTransform.Position);
        Follow(fxAttach);
        fxAttach.SetFxColor(color, true);
    }

    /// <summary>Under an elemental shield the shot takes the ship's heat or cold along.</summary>
    public void AttachElementalBullet(ref float damage)
    {
        AttachExpertItemFx();
        var player = Player.Instance;
        if (player == null || !player.isElementalShieldOn || !resetTempStateOnDes)
            return;
        tempState = player.tempState;
        if (tempState == TemperatureState.burned)
        {
            damage *= Player.TEMP_BURNED_DMGMULT;
            AttachGlow(Config.colorBurned);
        }
        else if (tempState == TemperatureState.chilled)
            AttachGlow(Config.colorChilled);
    }

    /// <summary>Shows that an expert item makes it stronger.</summary>
    public void AttachExpertItemFx()
    {
        if (!GameManager.hasInstance)
            return;
        var battle = GameManager.Instance;
        if (battle.mod_Damage.total > 0 || battle.mod_DamageHoming.total > 0 && damageType == DamageType.Homing)
            AttachGlow(Config.colorBurned);
        else if (battle.mod_DamageMultWave.total > 0)
            AttachGlow(Config.colorBurned.Fade(Math.Clamp((LevelManager.GetWaveIndex() + 1) * 0.1f, 0, 1)));
    }

    /// <summary>The shot plants an explosion in what it hits.</summary>
    public void AttachInjExpBullet(int level)
    {
        bull6_injExp = true;
        AttachGlow(Config.colorToxic);
    }

    public void AttachEvolveBullet1() => AttachGlow(Config.colorEvolveS1);

    public void AttachEvolveBullet2() => AttachGlow(Config.colorEvolveS2);

    public void AttachShip1SkinFx(int id)
    {
        if (id == 4)
            AttachGlow(Config.colorShip1Skin4);
    }

    /// <summary>Hangs an effect of the pool on it.</summary>
    public void AttachObject(Template template) => Follow(PoolUtils.Spawn<WKEffectAttacher>(template, mTransform.Position));

    /// <param name="scale">Of the size that the template has.</param>
    public void SetScaleFade(float alpha, float scale)
    {
        if (mSpriteRenderer == null)
            return;
        if (mSpriteRenderer.Alpha != alpha)
        {
            Tweens.Stop(mSpriteRenderer);
            mSpriteRenderer.Alpha = alpha;
        }
        var looks = mSpriteRenderer.Transform;
        if (looks.LocalScale == oriScale * scale)
            return;
        Tweens.Stop(looks);
        looks.LocalScale = oriScale * scale;
    }

    public void PlayScaleFade(float duration, float fromAlpha, float toAlpha, float fromScale, float toScale)
    {
        SetScaleFade(fromAlpha, fromScale);
        if (mSpriteRenderer == null)
            return;
        mSpriteRenderer.FadeTo(toAlpha, duration);
        mSpriteRenderer.Transform.ScaleTo(oriScale * toScale, duration);
    }

    void Follow(WKEffectAttacher effect)
    {
        if (effect != null)
            effect.target = mTransform;
    }
}
