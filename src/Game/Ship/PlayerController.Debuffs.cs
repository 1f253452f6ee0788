namespace Torvane;

/// <summary>What enemies do to the ship for a while: it moves, steers or fires worse, or not at all.</summary>
public partial class PlayerController
{
    public static float defaultDebuffDur = 9;

    public Sound acStun;
    public Vector2 velocity;                    // the way of the last physics step
    public float velocityX;
    public Dictionary<ScreenEffect, SceneObject> screenEffects = [];
    public string screenEffectPath = "WK/ScreenEffect/", debuffEffectPath = "WK/Debuffs/";
    public Dictionary<PlayerDebuff, bool> debuffStatus = [];
    public Dictionary<PlayerDebuff, float> debuffDuration = [];
    public Dictionary<PlayerDebuff, Particles> debuffEffects = [];
    public SceneObject fxBeFrozen;
    public bool isFrozen, isSlow;
    public float stunDur, curWeaponFrozenDur = -1, slowMult = 0.2f;
    public float destroyEbullDur, destroyEbullRadius;
    public int maskEbull = Layers.Mask(Layers.EnemyBullet);
    public Vector2 fearMoveDirection;

    readonly List<Hit> destroyEbullHits = [];

    /// <summary>Blocks the weapon; a shorter time than is left changes nothing.</summary>
    public void FreezeWeapon(float dur)
    {
        if (Battle != null && Battle.GetGameMode() == GamePlayMode.RaduvizoZ || dur <= curWeaponFrozenDur)
            return;
        if (curWeaponFrozenDur <= 0)
            SoundManager.Instance.PlaySoundFx("BrokenGun");
        curWeaponFrozenDur = dur;
        if (fxBeFrozen != null)
            fxBeFrozen.SetActive(true);
        isFrozen = true;
        if (player != null)
            player.RefreshFrozenStatus();
    }

    /// <summary>Destroys the enemy bullets above the ship for a while.</summary>
    public void SetDestroyEbullByRaycast(float dur, float radius) => (destroyEbullDur, destroyEbullRadius) = (dur, radius);

    public void StopDestroyEbullByRaycast() => destroyEbullDur = 0;

    public void DestroyEbullByRaycast()
    {
        const float Reach = 14;
        Physics.CastCircle(mTransform.Position, destroyEbullRadius, Vector2.UnitY, Reach, maskEbull, destroyEbullHits);
        foreach (var hit in destroyEbullHits)
            if (hit.Collider.Get<EBull>() is { canIgnoreDestroyers: false } bullet)
                bullet.DestroyByDestroyer();
    }

    public void BreakFrozen()
    {
        if (!isFrozen)
            return;
        curWeaponFrozenDur = -1;
        isFrozen = false;
        if (player != null)
            player.RefreshFrozenStatus();
        if (fxBeFrozen != null)
            fxBeFrozen.SetActive(false);
    }

    [StandIn]
    public void ApplyDebuff(PlayerDebuff type, float duration, Template customCharFx = null, bool canStack = false) { }

    [StandIn]
    public void RemoveDebuff(PlayerDebuff type) { }

    [StandIn]
    public void RemoveAllDebuffs() { }

    [StandIn]
    public bool HasDebuff(PlayerDebuff id) => false;

    [StandIn]
    public float GetDebuffDur(PlayerDebuff id) => 0;

    [StandIn]
    public void ApplyStun(float dur) { }

    [StandIn]
    public void TryApplyMiniStun() { }

    [StandIn]
    public void ShowScreenEffect(ScreenEffect type, float duration) { }

    [StandIn]
    public void HideScreenEffect(ScreenEffect type) { }

    [StandIn]
    public void StopAllScreenEffects() { }

    [StandIn]
    public void StartRandomizeFearDirection() { }

    [StandIn]
    public void RandomizeFearDirection() { }

    [StandIn]
    public void ApplyForcedMovement() { }

    [StandIn]
    public void OnShake(float power) { }

    /// <summary>No kind is active when the battle begins.</summary>
    [StandIn]
    void ClearDebuffs() { }

    /// <summary>Once a frame: counts all of them down.</summary>
    [StandIn]
    void StepDebuffs()
    {
        if (curWeaponFrozenDur > 0)
            curWeaponFrozenDur -= Time.Delta;
        else if (curWeaponFrozenDur > -1)
            BreakFrozen();
        if (destroyEbullDur <= 0)
            return;
        destroyEbullDur -= Time.Delta;
        DestroyEbullByRaycast();
    }

    /// <summary>While the ship is afraid it drifts another way every now and then.</summary>
    IEnumerator<Wait> CorRandomizeFearDirection()
    {
        while (GetDebuffDur(PlayerDebuff.Fear) > 0)
        {
            RandomizeFearDirection();
            yield return ShipConfig.instance.s14k3int;
        }
    }

    /// <summary>Runs on the battle's manager, which outlives the ship.</summary>
    static IEnumerator<Wait> HideScreenEffect(float dur, Particles ps)
    {
        yield return dur;
        if (ps != null)
            ps.Stop();
    }
}
