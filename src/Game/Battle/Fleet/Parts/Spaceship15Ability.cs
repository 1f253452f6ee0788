/*
 * Runs the black hole of ship 15 from ShowBlackhole to StopBlackhole, and the blast that may
 * follow it. ShowBlackhole switches on the pull, the bullet blocker and, in one costume, the
 * burning zone, and sets expireTime. While the hole is seen in a battle, OnFrame counts down to
 * that time and, with one skin in certain modes, lets it swallow enemies into enemiesInWormhole.
 * The hole ends either by FadeOutBlackhole, or by Explode, which leads through Gather to Blast;
 * both ways reach StopBlackhole, which hands on the swallowed and switches the parts off.
 */
namespace Torvane;

/// <summary>The black hole of ship 15, and the shock wave that ends its evolved form. It flies by itself, and goes with its ship.</summary>
public sealed class Spaceship15Ability : Component
{
    const float Growing = 0.5f, SoundFades = 0.3f, maxVolume = 0.33f, WaveScale = 15, WaveTime = 0.6f;

    public Spaceship15 owner;

    /// <summary>How much of the blast is felt, from its middle to its edge.</summary>
    public Curve damageFalloffCurve = Curve.EaseInOut(0, 1, 1, 0);

    /// <summary>All that is seen of the hole.</summary>
    public Transform fxBlackhole;
    public EnemyPuller puller;
    public CircleCollider bulletBlocker;

    /// <summary>Burns what comes near, in one costume.</summary>
    public PveDotZoneLite emeraldRazor;

    /// <summary>Enemy shots break on the wave.</summary>
    public Transform expCol;
    public Particles fxCharge, fxExplosion;
    public AudioSource asrcBlackhole;
    public float expRadius = 5, chargeDur = 1.5f;

    /// <summary>By wave, whom the hole has swallowed: the opponent gets them.</summary>
    public Dictionary<string, List<int>> enemiesInWormhole;

    /// <summary>
    /// Infinity means that no countdown is running, and OnFrame then leaves the HUD texts alone.
    /// </summary>
    double expireTime = double.PositiveInfinity;
    Routine corPlay;
    Tween fading, twnExpCol, twnFadeOutSound;

    public bool isShowingBlackhole => fxBlackhole.Host.Active;

    /// <summary>
    /// Covers both the gathering and the blast, as it goes by the particles and not by corPlay.
    /// </summary>
    public bool isExploding => fxCharge.IsPlaying || fxExplosion.IsPlaying;

    bool IsPreview => owner.shipSkin.isUI;

    static PlayerController Gun => PlayerController.Instance;

    /// <summary>
    /// The config is read once here, on waking. Only the burn damage and the duration are read
    /// again, at each ShowBlackhole.
    /// </summary>
    protected override void OnWake()
    {
        var config = ShipConfig.instance;
        bulletBlocker.Host.SetActive(config.s15BlBu > 0);
        bulletBlocker.Radius = config.s15BlBu;
        expRadius = config.s15ExpR;
        (puller.radius, puller.pullSpeed) = (config.s15PulR, config.s15PulS);
        (emeraldRazor.radius, emeraldRazor.damagePerTick, emeraldRazor.tickInterval) = (config.s15BhVDR, config.s15BhVDD, config.s15BhVDT);
        (emeraldRazor.lvlBullIncrMult, emeraldRazor.bossMult) = (0, config.s15BhVDBoM);
    }

    protected override void OnFrame()
    {
        if (!isShowingBlackhole || IsPreview)
            return;
        if (expireTime < double.PositiveInfinity)
            CountDown();
        if ((BattleMode.Current.SendsAttacks || ItemManager.isTryNow) && LevelManager.instanceExists
            && LevelManager.Instance.assignedWaveObj != null && ItemManager.GetSpaceshipSkinIndex(15) == Spaceship15.AbyssSkin)
            Swallow();
    }

    public void ShowBlackhole()
    {
        // A fade-out still under way would call StopBlackhole at its end and shut the hole that
        // opens now.
        fading.Stop();
        fxBlackhole.Host.SetActive(true);
        fxBlackhole.LocalScale = new(0.1f);
        fading = fxBlackhole.ScaleTo(1, Growing).With(Ease.InQuad);
        emeraldRazor.Host.SetActive(owner.shipSkin.selectedCostume == (int)ShipCostume.VIP15);
        // Replaces the value from OnWake, because the damage of the gun can differ from one
        // showing to the next.
        emeraldRazor.damagePerTick = ShipConfig.instance.s15BhVDDM * Gun.GetDmg15(-1);
        // Otherwise the old sound fade would go on pulling the volume down to 0 after it is set
        // here.
        twnFadeOutSound.Stop();
        asrcBlackhole.Volume = maxVolume;
        asrcBlackhole.Play();
        puller.Host.SetActive(true);
        bulletBlocker.On = true;
        expireTime = Time.Now + ShipConfig.instance.s15BhDu;
        owner.FadeSuperLaserAlpha(1, 0.01f);
        enemiesInWormhole = null;
    }

    /// <summary>It shrinks away.</summary>
    public void FadeOutBlackhole(float dur)
    {
        // Cleared before the check, and needed during the fade too: the hole still counts as shown
        // while it shrinks, so CountDown would otherwise start the fade anew in each frame.
        expireTime = double.PositiveInfinity;
        if (!isShowingBlackhole)
            return;
        fading.Stop();
        fading = fxBlackhole.ScaleTo(0, dur).Then(StopBlackhole);
        twnFadeOutSound.Stop();
        twnFadeOutSound = Tweens.Drive(this, asrcBlackhole.Volume, 0, SoundFades, volume => asrcBlackhole.Volume = volume);
        owner.FadeSuperLaserAlpha(0, dur / 2);
    }

    /// <summary>
    /// Can be called again on a stopped hole: the list is null by then, so nobody is let out twice.
    /// </summary>
    public void StopBlackhole()
    {
        // The list goes out as JSON, wave id to places in the wave: enemies 0 and 2 of wave "7"
        // give {"7":[0,2]}. It must be written before the list is dropped below.
        if (enemiesInWormhole is { Count: > 0 } swallowed)
            LetOut(System.Text.Json.JsonSerializer.Serialize(swallowed));
        enemiesInWormhole = null;
        expireTime = double.PositiveInfinity;
        // When Blast cuts a fade short, this keeps the fade's own call to StopBlackhole from
        // coming later.
        fading.Stop();
        asrcBlackhole.Stop();
        fxBlackhole.Host.SetActive(false);
        puller.Host.SetActive(false);
        bulletBlocker.On = false;
        emeraldRazor.Host.SetActive(false);
        owner.DisableSuperLasers();
    }

    /// <summary>On trial there is no opponent: they come back to the player, who sees what the hole does.</summary>
    static void LetOut(string swallowed)
    {
        if (ItemManager.isTryNow)
            TrapManager.instance?.Trap<WKTrapPvpWormhole>().Activate(swallowed);
        else
            PvPGameManager.localPlayerData?.AddCustomEvent(PvPPlayerData.CustomEventId.OnS15K3Attack, swallowed);
    }

    /// <summary>
    /// The hole stays open, now without a time limit. CountDown no longer writes the text, so the
    /// last number has to be wiped here.
    /// </summary>
    public void ClearExpire()
    {
        expireTime = double.PositiveInfinity;
        TargetHUD.instance.txtLeft.Text = "";
    }

    /// <summary>It gathers for a while, and then goes off.</summary>
    public void Explode()
    {
        // A second call begins the gathering afresh, so that two calls do not end in two blasts.
        Halt(corPlay);
        corPlay = Run(Gather());
    }

    /// <summary>
    /// Takes squared distances and draws the root of their ratio, which gives the share of the way
    /// to the edge. With a radius of 5 and a distance of 2.5, 6.25 / 25 is 0.25, and the curve is
    /// read at 0.5. Places beyond the edge count as the edge. sqrMaxDistance must be above 0.
    /// </summary>
    public float CalculateExplosionDamage(float maxDamage, float sqrMaxDistance, float sqrDistanceFromCenter) =>
        damageFalloffCurve.At(MathF.Sqrt(Math.Clamp(sqrDistanceFromCenter, 0, sqrMaxDistance) / sqrMaxDistance)) * maxDamage;

    void CountDown()
    {
        var left = Math.Max(0, expireTime - Time.Now);
        TargetHUD.instance.txtLeft.Text = Decimal(left, "0.0") + "<size=20>s</size>";
        if (ItemManager.evolveLevel[PlayerController.Instance.typeBull] == 0)
            TargetHUD.instance.txtRight.Text = "";
        if (left > 0)
            return;
        // While the ability is in use its end belongs to the ship, so the hole is not faded from
        // here.
        if (owner.isUsingAbility)
            owner.ReleaseAbility();
        else
            FadeOutBlackhole(1.2f);
    }

    IEnumerator<Wait> Gather()
    {
        const float Edge = 0.5f;
        SoundManager.Instance.PlaySoundFx("Shock Gathers");
        fxCharge.Restart();
        for (var explodeTime = Time.Now + chargeDur; Time.Now < explodeTime;)
        {
            yield return Wait.Frame;
            if (IsPreview || !GameManager.hasInstance)
                continue;
            // The place is set anew in each frame, so the blast follows a moving target: the
            // locked one first, then, on full auto, the first living boss. With neither it stays
            // where it was last put.
            if (TargetHUD.Locked is { } locked)
                Transform.Position = GameManager.ClampInsideScreenOffset(locked, Edge, 0);
            else if (Spaceship15.autoMode == Spaceship15.FullAuto && GameManager.aliveBosses.Count > 0)
                Transform.Position = GameManager.ClampInsideScreenOffset(GameManager.aliveBosses[0].centerPos, Edge, 0);
        }
        Blast();
    }

    void Blast()
    {
        // The hole goes before the damage is dealt, so pull and burning have ended and the
        // swallowed are already on their way.
        StopBlackhole();
        fxCharge.Stop();
        fxCharge.Clear();
        if (!IsPreview)
            CameraFollow.Instance?.ShakeCamera(true, 1, 0.6f, 10, 90, false, true);
        SoundManager.Instance.PlaySoundFx("Shock Blast");
        fxExplosion.Restart();
        // A preview gets the sight and the sound, but hurts nobody.
        if (IsPreview || !GameManager.hasInstance || Gun == null)
            return;
        var total = HurtBosses() + HurtOthers();
        Log.Info($"S15 Explosion Damage: {total}");
        if (ShipConfig.instance.s15ShDN >= 1)
            WKCanvasHUD.ShowDamageNumberB(Transform.Position, (long)Math.Round(total));
        if (ShipConfig.instance.s15ExCB < 1)
            return;
        // The end of an earlier wave would switch the collider off in the middle of this one.
        twnExpCol.Stop();
        expCol.LocalScale = default;
        expCol.Host.SetActive(true);
        twnExpCol = expCol.ScaleTo(WaveScale, WaveTime).With(Ease.OutQuad).Then(() => expCol.Host.SetActive(false));
    }

    /// <summary>Above the second evolve level bosses feel it in full.</summary>
    float BossMult => ShipConfig.instance.s15ExpB * (ItemManager.evolveLevel[14] < 2 ? 0.5f : 1);

    float DamageAt(Vector2 place, float mult) =>
        CalculateExplosionDamage(Gun.GetDmg15_Exp(-1) * mult, expRadius * expRadius, Vector2.DistanceSquared(place, Transform.Position));

    /// <summary>The part that is nearest takes the most, the others share the rest.</summary>
    double HurtBosses()
    {
        const float OfNearest = 0.6f;
        var total = 0.0;
        // Grouped by boss, so that one with many parts in reach is not hurt in full once for each
        // of them.
        foreach (var boss in Victims().OfType<WKBaseModule>().Where(static part => part.parentBossController != null)
            .GroupBy(static part => part.parentBossController))
        {
            WKBaseModule[] parts = [.. boss.OrderBy(part => Vector2.DistanceSquared(part.centerPos, Transform.Position))];
            // Distance is measured to the nearest part alone, and its damage is then shared out.
            // Of 1000 over three parts, the nearest takes 600 and the other two 200 each. A lone
            // part never reaches the branch that divides by parts.Length - 1.
            var damage = DamageAt(parts[0].centerPos, BossMult);
            total += damage;
            foreach (var part in parts)
                part.TakeDamageByLazer(part == parts[0] ? damage * OfNearest : damage * (1 - OfNearest) / (parts.Length - 1), 0, DamageType.Explosion, 1);
        }
        return total;
    }

    double HurtOthers()
    {
        var total = 0.0;
        // Boss modules are left out, since HurtBosses deals with them.
        foreach (var enemy in Victims().Where(static enemy => enemy is not WKBaseModule))
            total += Hurt(enemy.centerPos, enemy.boss || enemy.enemyOld ? BossMult : 1, damage => enemy.TakeDamageByLazer(damage, 0, DamageType.Explosion, 1));
        foreach (var stone in GameManager.Instance.GetStonesInRadius(Transform.Position, expRadius))
            if (stone.hp > 0)
                total += Hurt(stone.Transform.Position, 1, damage => stone.TakeDamageByLaser(damage, DamageType.Explosion));
        return total;

        double Hurt(Vector2 place, float mult, Action<float> take)
        {
            // The search can return an enemy whose middle lies outside the radius; such a one
            // takes nothing and adds nothing to the total.
            if (Vector2.DistanceSquared(place, Transform.Position) >= expRadius * expRadius)
                return 0;
            var damage = DamageAt(place, mult);
            take(damage);
            return damage;
        }
    }

    /// <summary>
    /// Asked anew by each caller, so HurtOthers sees who is still alive after the bosses were hit.
    /// </summary>
    List<Enemy> Victims() => GameManager.Instance.GetAliveEnemiesInCircleByRaycast(Transform.Position, expRadius, true);

    /// <summary>What falls in comes out elsewhere.</summary>
    void Swallow()
    {
        var reach = PvpConfig.instance.s15k3wr;
        TrapManager.InitInstance();
        // Works on a copy, so that the loop holds even if a death changes the puller's list.
        foreach (var enemy in puller.enemies.ToArray())
        {
            // Finds the wave to book the enemy under, or null if it can't be swallowed. A boss
            // needs the smaller debuff and must not come from the opponent; it goes under the
            // current wave. Others need a spawner that is neither an additional wave nor a trap,
            // and go under that spawner's wave.
            var wave = enemy.boss ? enemy.IsHasSmallerDebuff && !enemy.isSentFromOpp ? SpawnEnemy.IdOf(LevelManager.Instance.assignedWaveObj) : null
                : enemy.spawnEnemy is SpawnEnemy { isAdditionalWave: false, isTrap: false } spawner ? spawner.waveId : null;
            if (wave == null || Vector2.DistanceSquared(enemy.centerPos, Transform.Position) > reach * reach)
                continue;
            enemiesInWormhole ??= [];
            if (!enemiesInWormhole.TryGetValue(wave, out var indexes))
                enemiesInWormhole[wave] = indexes = [];
            if (!indexes.Contains(enemy.indexInWave))
                indexes.Add(enemy.indexInWave);
            // Must come before Die: a swallowed boss goes without shaking the camera, while others
            // keep their setting.
            enemy.canShakeCamOnDead &= !enemy.boss;
            enemy.Die();
        }
    }
}
