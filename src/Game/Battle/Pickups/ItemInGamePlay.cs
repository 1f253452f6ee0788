namespace Torvane;

/// <summary>
/// The boosters that the player sets off in a battle: the bomb, the shield and the support. Each can be used once, and once more for each
/// that comes to it; what is lent or forced works without end. The bomb has a file of its own.
/// </summary>
public partial class ItemInGamePlay : Singleton<ItemInGamePlay>
{
    public const float shieldFadeOutTime = 2;

    const int ShieldPilot = 12, ShieldTime = 10;

    public WKBomb_DragonfireStone dragonfireBomb;

    /// <summary>Over the ship, and shown exactly while a shield is up.</summary>
    public SceneObject objShied;

    // Its looks, of which one is shown.
    public SceneObject objShieldBasic, objShieldElemental, objShieldLA;
    public List<SceneObject> shieldObjs = [];

    /// <summary>What is left of each in this battle.</summary>
    public int supportUseCount = 1, bombUseCount = 1, shieldUseCount = 1;

    /// <summary>How the LA shield goes, if it is one.</summary>
    public Action onFadeOutShield;

    Routine corDisableShield;

    static PlayerController Weapon => PlayerController.Instance;

    static bool IsShipAlive => Player.Instance != null && !Player.Instance.IsDeath;

    static bool AreBoostersInfinite => WKDebugHotkey.instance != null && WKDebugHotkey.instance.infiniteBoosters;

    protected override void OnWake()
    {
        _instance = this;
        if (GameManager.Instance is { Mode.SendsAttacks: true, _isInspector: true } && GameManager.pxc is { r: > 0 and var supports })
            supportUseCount = supports;
    }

    protected override void OnLateFrame()
    {
        if (objShied != null && objShied.Active && Player.Instance != null)
            objShied.Transform.Position = Player.Instance.Transform.Position;
    }

    protected override void OnDisabled() => ItemManager.isInvi = false;

    /// <summary>Raises a shield, unless one is up. Answers whether it did.</summary>
    public bool InviClick(bool forced)
    {
        if (!IsShipAlive || objShied.Active || !forced && shieldUseCount < 1 || !TakeMatchTurn(PvpConfig.instance.laShieldCd))
            return false;
        shieldUseCount--;
        if (IsSpent(shieldUseCount, ItemManager.shieldTryNow > 0))
            ItemManager.activeInvi = false;
        AchivermentManager.CountBoosterUse();
        objShied.SetActive(true);
        SelectShield();
        RefreshSafety();
        Halt(corDisableShield);
        corDisableShield = Run(LowerShield());
        if (Weapon.shieldType != ShieldType.Basic && WKElementalShield.instance != null)
            WKElementalShield.instance.Activate(true);
        RefreshDisplay();
        Report(BoosterType.Shield, ItemManager.typeActiveInvi);
        return true;
    }

    public void SupportClick(bool forced)
    {
        if (!IsShipAlive || !forced && supportUseCount < 1)
            return;
        supportUseCount--;
        if (IsSpent(supportUseCount, ItemManager.supportTryNow >= 0))
            ItemManager.activeSupport = false;
        UIRewardAll.Vibrate(1);
        AchivermentManager.CountBoosterUse();
        RefreshDisplay();
        if ((SupportType)ItemManager.typeActiveSupport == SupportType.CelestialBlessing)
            Bless(Player.Instance);
        Report(BoosterType.Support, ItemManager.typeActiveSupport);
    }

    /// <summary>The ship gets a booster in the midst of the battle, beside one that it still has. One that was used up works again.</summary>
    public void Give(BoosterType booster)
    {
        switch (booster)
        {
            case BoosterType.Bomb:
                bombUseCount = OneMore(ItemManager.activeBoom, bombUseCount);
                ItemManager.activeBoom = true;
                break;
            case BoosterType.Shield:
                shieldUseCount = OneMore(ItemManager.activeInvi, shieldUseCount);
                ItemManager.activeInvi = true;
                break;
            case BoosterType.Support:
                supportUseCount = OneMore(ItemManager.activeSupport, supportUseCount);
                ItemManager.activeSupport = true;
                break;
        }

        static int OneMore(bool isCarried, int uses) => isCarried ? Math.Max(0, uses) + 1 : 1;
    }

    /// <summary>Shows the look of the ship's kind of shield.</summary>
    public void SelectShield() => WKUtils.ActivateOnlyOne(Weapon.shieldType switch
    {
        ShieldType.Ice or ShieldType.Fire => objShieldElemental,
        ShieldType.LA => objShieldLA,
        _ => objShieldBasic,
    }, shieldObjs);

    public void ForceDeactivateShield()
    {
        Halt(corDisableShield);
        HideShield();
    }

    /// <summary>
    /// Bomb, shield and bubble make the ship safe by one flag, and the end of one leaves the others' safety alone. The LA shield only shows
    /// itself; what it does is its own.
    /// </summary>
    public void RefreshSafety() => ItemManager.isInvi =
        isSafeByBomb || objShied is { Active: true } && Weapon.shieldType != ShieldType.LA || Player.Instance is { isShieldBubbleActive: true };

    static void Bless(Player ship)
    {
        var duration = ship.hasCelestialSetBonus ? PvpConfig.instance.cbSuppDur2 : PvpConfig.instance.cbSuppDur1;
        Log.Info("ACTIVATE SUPER CELESTIAL BLESSING dur " + duration);
        ship.celestialBlessingEnd = (float)Time.Now + duration;
        ship.SuperPower(true, 0, duration);
        if (!ItemManager.GetSupportAugmented_CelestialBlessing() || !BattleMode.Current.SendsAttacks)
            return;
        var end = duration + (float)PvPPhotonEventHandler.NetworkTime;
        TrapManager.instance.reflectEndTime = end;
        PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnCBSuppActivate,
            end.ToString("F1", System.Globalization.CultureInfo.InvariantCulture));
    }

    IEnumerator<Wait> LowerShield()
    {
        var duration = Weapon.shieldType == ShieldType.LA ? GameplayConfig.Get(GameplayConfigId.LASdur) : ShieldTime;
        duration += GameManager.Instance.talentShieldValue + PilotManager.pilotIndex[ShieldPilot];
        if (InChildren<DownTimeShield>(inactive: true) is { } countdown)
            countdown.timeShield = duration;
        foreach (var shield in shieldObjs)
            LastBlinks.Before(duration, shield);
        yield return duration - shieldFadeOutTime;
        onFadeOutShield?.Invoke();
        yield return shieldFadeOutTime;
        HideShield();
    }

    void HideShield()
    {
        if (objShied != null)
            objShied.SetActive(false);
        RefreshSafety();
    }

    /// <summary>In matches bombs and shields share a cooldown. False while it lasts.</summary>
    static bool TakeMatchTurn(float cooldown)
    {
        if (!BattleMode.Current.SendsAttacks)
            return true;
        if (TrapManager.instance.pvpBoosterNextAvail > Time.Now)
            return false;
        TrapManager.instance.OnUsePvpBooster(cooldown);
        return true;
    }

    static bool IsSpent(int usesLeft, bool isLent) => usesLeft < 1 && !AreBoostersInfinite && !isLent;

    static void RefreshDisplay()
    {
        if (GameManager.Instance.hud != null)
            GameManager.Instance.hud.UpdateBoosters();
    }

    static void Report(BoosterType booster, int kind) => UIPvpMatchSummary.AddEvent(PvpSumEventType.Use_Booster, (int)booster, kind);
}
