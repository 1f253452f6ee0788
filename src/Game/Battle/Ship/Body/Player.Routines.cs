namespace Torvane;

/// <summary>What the ship does over time. Who starts one keeps it, and ends the one before; hiding the ship ends them all.</summary>
public partial class Player
{
    const float VibrationGap = 0.05f, FrozenMove = 1.5f, ChronoRest = 1.35f;
    const int ChampionTime = 5;

    public float waitBigBoy = 30, waitHideEffWings = 8, glitchRefreshInterval = 0.1f;

    // The shields of ships 8 and 12 rest before they come again.

    public IEnumerator<Wait> ReCheckShieldShip8()
    {
        yield return cooldownShield8;
        checkActive = false;
    }

    public IEnumerator<Wait> ReCheckShieldShip12()
    {
        yield return cooldownShield12;
        checkActive = false;
    }

    public IEnumerator<Wait> CorDeactiveShield(float delay)
    {
        yield return delay;
        _DeactiveShield();
    }

    public IEnumerator<Wait> CorEndEvade(float duration)
    {
        yield return duration;
        TweenStopEvade(0.5f);
    }

    /// <summary>The barrier's bar appears once the wave can hurt it.</summary>
    public IEnumerator<Wait> CorShowBarrier()
    {
        while (!LevelManager.instanceExists || GameManager.Instance.waveDamage <= 0)
            yield return Wait.Frame;
        if (UIGameplay.instance != null && UIGameplay.instance.barrier != null && barrierMaxHp > 0)
            UIGameplay.instance.barrier.PlayShowAnim();
    }

    /// <summary>One ship evolves as soon as its look has flown in.</summary>
    public IEnumerator<Wait> ActivateEvolveDelay()
    {
        do
            yield return Wait.Frame;
        while (WKShipSkin.instance != null && WKShipSkin.instance.isPlayingIntro);
        yield return Wait.Frame;
        ActivateEvolve(true);
    }

    /// <summary>Ship 15 may not be ready; the next try starts this again.</summary>
    public IEnumerator<Wait> CorWaitActivateEvolve(bool forced)
    {
        yield return Wait.Frame;
        isEvolveWaitingS15 = false;
        ActivateEvolve(forced);
    }

    public IEnumerator<Wait> Cor1FrameAfterSuper()
    {
        yield return Wait.Frame;
        if (Spaceship15.instance != null && Spaceship15.instance.Host.Active)
            Spaceship15.instance.OnSuper();
    }

    /// <summary>After a death that the chronosphere undid: safety, and one of the used boosters back.</summary>
    public IEnumerator<Wait> PostReleaseChrono()
    {
        yield return ChronoRest;
        ActiveSafeZone(0);
        if (GameManager.Instance.hud is { resettableBoosters: { Count: > 0 } used })
        {
            var booster = used[Rand.Range(0, used.Count)];
            used.Remove(booster);
            ItemInGamePlay.Instance.Give(booster);
            GameManager.Instance.PlayEIPopUpEffect(Transform.Position + new Vector2(0, 1.5f), ExpertItemId.Chronoshpere, 0.8f);
        }
        isReleasingChrono = false;
    }

    /// <summary>Two bursts of a second. It must run on something that stays when the ship goes.</summary>
    public static IEnumerator<Wait> IVibrate()
    {
        const int Pulses = 20;
        for (var burst = 0; burst < 2; burst++)
        {
            for (var i = 0; i < Pulses; i++)
            {
                UIRewardAll.Vibrate(0);
                yield return VibrationGap;
            }
            if (burst == 0)
                yield return 0.4f;
        }
    }

    /// <summary>Counts the seconds of a glitch down, if there is one.</summary>
    public IEnumerator<Wait> GlitchCoroutine()
    {
        if (txtGlitchTime == null)
            yield break;
        txtGlitchTime.Host.SetActive(true);
        while (glitchEndTime > Time.Now)
        {
            yield return glitchRefreshInterval;
            txtGlitchTime.Text = Decimal(Math.Max(0, glitchEndTime - Time.Now), "0.0");
        }
        txtGlitchTime.Text = "";
        txtGlitchTime.Host.SetActive(false);
    }

    void StartSquadBigBoy()
    {
        if (UIGameplay.Squad == PilotSquad.BigBoy)
            Restart(ref corSquadBigBoy, WaitActiveSquadBigBoy());
    }

    public IEnumerator<Wait> WaitActiveSquadBigBoy()
    {
        while (true)
        {
            yield return waitBigBoy;
            if (playerCtrl.fxMerge != null)
                playerCtrl.fxMerge.SetActive(true);
        }
    }

    /// <summary>A squad of champions may bring a super power along with a new ship.</summary>
    public IEnumerator<Wait> WaitExpertItemChampionSquad()
    {
        yield return 2;
        var chance = Inventory.GetValueNewExpertItem(ExpertItemId.ChampionSquad);
        var drawn = Rand.Range(0, 100f);
        WKDebug.Log(DevId.Quessa, "-----ChampionSquad Value:" + chance);
        WKDebug.Log(DevId.Quessa, "-----randomCheck:" + drawn);
        if (drawn < chance)
            SuperPower(true, ChampionTime, 0);
    }

    public IEnumerator<Wait> WaitHideEffWings()
    {
        const float Shield = 8;
        Show(goldenWingsEff, true);
        SetShield(Shield);
        Show(cooldownGolden, true);
        LastBlinks.Before(waitHideEffWings, goldenWingsEff);
        yield return waitHideEffWings;
        Show(cooldownGolden, false);
        Show(goldenWingsEff, false);
    }

    /// <summary>The bubble goes, unless a revive still protects the ship.</summary>
    public IEnumerator<Wait> WaitHideSafe(float dur)
    {
        yield return dur == 0 ? safeZoneDur : dur;
        ShowSafeZone(fade);
        Log.Info("DeActive");
    }

    public IEnumerator<Wait> WaitRefreshMove()
    {
        playerCtrl.FreezeWeapon(FrozenMove);
        playerCtrl.ShowScreenEffect(ScreenEffect.Frozen, FrozenMove);
        Show(frozenSpr, true);
        playerCtrl.canMove = false;
        yield return FrozenMove;
        playerCtrl.canMove = true;
        Show(frozenSpr, false);
    }

    public IEnumerator<Wait> WaitShieldBubble(float dur)
    {
        yield return dur;
        ActivateShieldBubble(false, 0, false);
        WaitShieldBubbleCoroutine = null;
    }

    public IEnumerator<Wait> _ActivatePointDefence(float dur)
    {
        pointDefence.Activate(true);
        yield return dur;
        pointDefence.Activate(false);
    }

    /// <summary>Long enough for the others to hear of it.</summary>
    public IEnumerator<Wait> ResetForceSendPVPSkill()
    {
        yield return 0.5f;
        PvPGameManager.localPlayerData.forceSkill = false;
        PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, PvPGameManager.localPlayerData);
    }

    static void Show(SceneObject thing, bool shown)
    {
        if (thing != null)
            thing.SetActive(shown);
    }
}
