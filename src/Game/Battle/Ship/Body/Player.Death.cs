namespace Torvane;

/// <summary>A lethal hit: what absorbs it, in a fixed order, and the death where nothing does.</summary>
public partial class Player
{
    const float AfterBarrier = 1, AfterLife = 2, HitFlash = 0.35f;

    /// <summary>What takes a lethal hit, beside the names that the log knows: nothing does, or it has never happened.</summary>
    const string Nothing = "", Undone = "undone";

    /// <summary>The death explosion is shown.</summary>
    public static readonly bool canExplode = true;

    /// <summary>By ship index: how much an enemy that resists strong ships resists this one.</summary>
    public static readonly float[] relativeDpsSingle =
        [0, 0.1f, 0.3f, 0.4f, 0.6f, 0.7f, 0.8f, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f, 2.4f, 2.4f, 2.4f, 2.4f, 2.4f];

    public int timesDied;                       // in this battle
    public int pvpMinDownBull;                  // a match leaves the weapon at least this level
    public Template explo;
    public SceneObject objExp;

    /// <summary>A hit that kills, unless something takes it.</summary>
    /// <param name="forced">Nothing that developers have switched off saves the ship.</param>
    public void Die(bool forced = false, string killSource = null, string weaponPath = null)
    {
        if (WKDebug.publicLogExtra)
            Log.Info($"Player Die {forced} {killSource} {weaponPath}");
        if (IsSpared(killSource))
            return;
        if (!forced && (!canDie || !WKBufferLite.canDie))
        {
            PlayDeadExplosion(false, killSource);
            WKDebugHotkey.instance?.CountDeath();
            LogDie(killSource, "canDie", weaponPath);
            return;
        }
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Die, killSource?[..Math.Min(killSource.Length, 20)]);
        UIPvpMatchSummary.UpdateLocalPlayer();
        Battle.Mode.TakeHit(this);
        temperature = TEMPERATURE_DEFAULT;
        playerCtrl.RemoveAllDebuffs();
        if (contactAt is { } at)
            HitMark.Show(at, _ebull);
        var saviour = Absorb(forced, killSource);
        if (saviour == Undone)
            return;
        if (saviour == Nothing)
            ReallyDie(killSource);
        else if (playerCtrl.currentWKShipSkin != null)
            playerCtrl.currentWKShipSkin.Flash(-HitFlash);
        LogDie(killSource, saviour, weaponPath);
        if (saviour == Nothing)
            Log.Info("Player Die End ");
    }

    /// <summary>Half the weapon's power is gone.</summary>
    public void HalvePower()
    {
        var level = playerCtrl.levelBull;
        var half = Math.Max(0, (level + 1) / 2 - 1);
        if (half < pvpMinDownBull && pvpMinDownBull < level)
            half = pvpMinDownBull;
        LosePower(half);
        Log.Info("Halve Power");
    }

    /// <param name="rewind">Time runs backwards afterwards, and the ship is whole again.</param>
    public void PlayDeadExplosion(bool rewind, string killSource)
    {
        if (!canExplode || WKDebugHotkey.instance != null && !canDie && killSource == "Temperature Max"
            || !rewind && WKPlayerAI.instance is { On: true })
            return;
        if (objExp == null && explo != null)
            objExp = explo.Make();
        if (objExp != null)
        {
            objExp.Transform.Position = Transform.Position;
            objExp.Get<Particles>()?.Clear();
            objExp.Get<Particles>()?.Play();
        }
        SoundManager.Instance.PlaySoundFx("Grenade_explosion");
        WKSkin_Die(rewind);
    }

    /// <summary>A life of an endless run is lost, without anything that could save it.</summary>
    public void DieInEndless()
    {
        if (GameContext.Instance.isTutorial)
        {
            DieOnTutorial();
            return;
        }
        var run = Battle.Mode;
        if (!run.IsEndless)
            return;
        ActiveSafeZone(0);
        run.LoseLife(Battle);
        PlayDeadExplosion(false, "Endless");
        LosePower(Math.Max(0, (playerCtrl.levelBull + 1) / 2 - 1));
        EndLife();
        if (run.LivesOf(Battle) >= 1)
            return;
        isDie = true;
        Hide();
    }

    /// <summary>A battle that is won stays won, a match that is over stays as it was, and a release of the chronosphere undoes every death.</summary>
    bool IsSpared(string killSource) =>
        GameManager.IsWon || GameManager.IsMatchOver
        || isDie || isReleasingChrono
        || WKDebugHotkey.instance != null && !canDie && killSource != null
            && (killSource == "Goo" || killSource.StartsWith("ForceKillExplosion", StringComparison.Ordinal))
        || GameManager.isInspector && GameManager.pxc is { g: 1 };

    /// <summary>Ship 10 has not used it yet.</summary>
    internal bool HasSecondLife => playerCtrl.typeBull == Ship10 && ship10Controller is { isRelife: false };

    internal static bool IsGolden => UIGameplay.instance != null && UIGameplay.instance.IsGoldenShip();

    static bool IsLent => GameContext.Instance.isTutorial || ItemManager.shipTryNow > 0 && ShipConfig.instance.tryDie == 0;

    /// <summary>Asks all protections in their order. <see cref="Undone"/> is not even logged.</summary>
    string Absorb(bool forced, string killSource)
    {
        if (BarrierTakeHit())
        {
            SetInvul(AfterBarrier);
            return "barrier";
        }
        if (ItemManager.life)
            return UseExtraLife(killSource);
        if (IsGolden)
        {
            PlayDeadExplosion(false, killSource);
            EndLife();
            UIGameplay.instance.uiZarozedPower.RemoveGolden();
            return "GoldenShip";
        }
        if (isChronoProtected && ReleaseChrono())
            return Undone;
        if (Battle.Mode.Absorb(this, forced, killSource) is { } saviour)
            return saviour;
        return (Battle.Mode.IsEndless ? LoseOneLife(killSource) : UseShip10()) ?? LoseShip();
    }

    string UseExtraLife(string killSource)
    {
        if (GameContext.Instance.isTutorial)
        {
            DieOnTutorial();
            return "tutorial";
        }
        PlayDeadExplosion(false, killSource);
        Sortie.Now.lives--;
        ShowSafeZone(false);
        EndLife();
        return "life";
    }

    /// <summary>Ship 10 lives twice.</summary>
    string UseShip10()
    {
        if (playerCtrl.typeBull != Ship10 || ship10Controller == null)
            return null;
        ship10Controller.DisableSkill();
        if (ship10Controller.isRelife)
            return null;
        if (Battle.Mode.KeepsRun)
            WKEncryptedData.SetInt("StateGun10Endless", 2);
        ship10Controller.ChangeLife();
        ActiveSafeZone(0);
        return "ship10";
    }

    /// <summary>Endless runs and matches count lives. Null: none is left.</summary>
    string LoseOneLife(string killSource)
    {
        var run = Battle.Mode;
        if (run.LivesOf(Battle) < 1)
            return null;
        if (UseShip10() is { } second)
            return second;
        if (playerCtrl.typeBull == Ship10 && ship10Controller != null)
        {
            ship10Controller.StopSkill();
            ship10Controller.ReStartSkill();
        }
        if (FallApart())
        {
            if (run.SendsAttacks)
                SendShip();
            return "shipMerge";
        }
        if (GameContext.Instance.isTutorial)
        {
            DieOnTutorial();
            return "tutorial";
        }
        ActiveSafeZone(0);
        run.LoseLife(Battle);
        PlayDeadExplosion(false, killSource);
        if (Battle.mod_NoPowerLossChance.Check())
        {
            Battle.PlayEIPopUpEffect(Transform.Position, ExpertItemId.PowerSaver);
            Battle.PlayPowerSaverEffect();
        }
        else if (run.LivesCostPower)
            HalvePower();
        EndLife();
        UpdatePowerText();
        return run.LivesOf(Battle) < 1 ? null : run.SendsAttacks ? "pvp" : "endless";
    }

    /// <summary>The last ship: a lent one comes back, a merged one becomes one of its parts.</summary>
    string LoseShip()
    {
        if (IsLent)
        {
            DieOnTutorial();
            return "tutorial";
        }
        return FallApart() ? "shipMerge" : Nothing;
    }

    void ReallyDie(string killSource)
    {
        Log.Info("Player Really Die ");
        ClearInvulStatus();
        if (IsMatch && TrapManager.instance != null)
            TrapManager.instance.DeactivatePvpSkill(0);
        playerCtrl.StopAllScreenEffects();
        playerCtrl.StopDestroyEbullByRaycast();
        Evolve3DespawnDrone(true);
        Evolve11DespawnDrone(true);
        CameraFollow.Instance.StopShakeContainer();
        DisableEvolveObjects();
        evolve_currentActiveTime = -1;
        TellBosses(isDead: true);
        if (WKPongGame.instance is { isGameStarted: true } pong)
            pong.StopGame();
        playerCtrl.isFireShieldStart = false;
        PlayDeadExplosion(false, killSource);
        CameraFollow.Instance.ShakeCamera(invulnerable: false, duration: 0.6f, strength: 0.4f);
        isDie = true;
        Hide();
        Battle.Mode.LoseShip(Battle);
        timesDied++;
        Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnDie);
        WKEncryptedData.Save();
    }

    /// <summary>Its routines end with that, so what they would have put back is put back here.</summary>
    void Hide()
    {
        if (targetShieldDeactivateTime > 0)
            _DeactiveShield();
        checkActive = false;
        StopEvade();
        ActivateShieldBubble(false, 0);
        Show(goldenWingsEff, false);
        Show(cooldownGolden, false);
        Show(frozenSpr, false);
        pointDefence?.Activate(false);
        playerCtrl.canMove = true;
        playerCtrl.damageMult = 1;
        playerCtrl.stunDur = 0;
        playerCtrl.BreakFrozen();
        ResetTemperature();
        Host.SetActive(false);
    }

    static void TellBosses(bool isDead)
    {
        foreach (var boss in WKBossController.instances.ToArray())
        {
            boss.anim?.Set("isPlayerDead", isDead);
            if (!isDead)
                continue;
            if (boss.asPlayerDieLaugh is { Running: true } laugh)
                laugh.Play();
            boss.PlayShotOutAnim();
            boss.StopAllShotCtrls();
        }
    }

    void LosePower(int level)
    {
        playerCtrl.DownBull(level);
        if (playerCtrl.typeBull == Ship10 && ship10Controller is { isRelife: true })
            SetLevelLaze10(false);
        UpdatePowerText();
    }

    static void UpdatePowerText()
    {
        if (PowerController.Instance != null)
            PowerController.Instance.UpdateText();
    }

    /// <summary>The other players hear of the ship that is left of a merged one.</summary>
    void SendShip()
    {
        var data = PvPGameManager.localPlayerData;
        data.TakeShip(Ship + 1);
        PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, data);
    }
}
