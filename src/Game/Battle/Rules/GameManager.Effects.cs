namespace Torvane;

/// <summary>The effects that a battle plays at a place.</summary>
public partial class GameManager
{
    readonly Dictionary<string, WKOneShotExplosion> oneShotExplosions = [];
    WKEIPopUpFx fxEIPopUp;
    Animator animPowerSaver;

    // A target may be half outside; the signs at it stay in the field.

    public void PlayHeadshotEffect(Vector2 position) => PoolUtils.Spawn("FxHeadshot", ClampInsideScreen(position));

    public void PlayPierceEffect(Vector2 position) => PoolUtils.Spawn("FxShieldPierce", ClampInsideScreen(position));

    public void PlayEvadeEffect(Vector2 position) => PoolUtils.Spawn("FxEvade", ClampInsideScreen(position));

    public void PlayCritEffect(Vector2 position) => PoolUtils.Spawn("FxCrit", ClampInsideScreen(position));

    public void PlayRuptureEffect(Vector2 position) => PoolUtils.Spawn("FxRupture", position);

    /// <summary>What ship 7 has put into an enemy goes off.</summary>
    public void Bull6InjExplode(Vector2 position, float damage, float scale)
    {
        var blast = PoolUtils.Spawn<WKBombExplosion>("FxBull6InjExp", position);
        if (blast == null)
            return;
        blast.bulletCtrl.dmg = damage;
        blast.Transform.LocalScale = new(scale);
    }

    /// <summary>Shows an expert item where it has worked.</summary>
    public void PlayEIPopUpEffect(Vector2 position, ExpertItemId id, float scale = 1, Picture iconTex = null)
    {
        if (fxEIPopUp == null)
            fxEIPopUp = PoolUtils.Spawn<WKEIPopUpFx>("FxEIPopUp", position);
        if (fxEIPopUp == null)
            return;
        fxEIPopUp.Transform.Position = position;
        fxEIPopUp.Transform.LocalScale = new(scale);
        if (iconTex != null)
            fxEIPopUp.SetIcon(iconTex);
        else
            fxEIPopUp.SetIcon(id);
        fxEIPopUp.anim.Play("Show", 0);
    }

    /// <summary>The ship keeps the power that it would have lost.</summary>
    public void PlayPowerSaverEffect()
    {
        var at = Player.Instance.Transform.Position;
        if (animPowerSaver == null)
            animPowerSaver = PoolUtils.Spawn<Animator>("FxPowerSaver", at);
        animPowerSaver.Transform.Position = at;
        animPowerSaver.Play("PowerSaver", 0);
    }

    /// <param name="usePool">One from the pool, which goes back by itself; else the battle's own one of that name.</param>
    public Transform PlayOneShotExplosion(string id, Vector2 position, bool usePool = false, float scale = 1)
    {
        var explosion = usePool ? PoolUtils.Spawn<WKOneShotExplosion>(id, position) : OwnExplosion(id);
        if (explosion == null)
            return null;
        if (explosion.Transform.LocalScale.X != scale)
            explosion.Transform.LocalScale = new(scale);
        explosion.ExplodeAt(position);
        return explosion.Transform;
    }

    WKOneShotExplosion OwnExplosion(string id)
    {
        // One without a template is looked for just once.
        if (oneShotExplosions.TryGetValue(id, out var explosion) && (explosion is null || explosion != null))
            return explosion;
        explosion = Content.Load("OneShotExplosions/" + id)?.Make<WKOneShotExplosion>();
        if (explosion != null)
        {
            explosion.Host.Name = id;
            explosion.psExp?.Stop(); // it was made in the middle of the field, and is not asked for there
        }
        return oneShotExplosions[id] = explosion;
    }
}
