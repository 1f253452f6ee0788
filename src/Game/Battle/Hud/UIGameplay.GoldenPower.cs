namespace Torvane;

/// <summary>The golden power of the zarozed: what feeds its bar, and when the bar is there.</summary>
public partial class UIGameplay
{
    const int BossExp = 10;

    public UIHexPower uiZarozedPower;
    public float perDmgGoldenShip;           // the share that the power adds to the damage
    public float perReduceEvolveGolden = 1;  // how much faster evolving recovers
    public bool wingActiveGolden;            // it was forced on; once in a battle
    public int activeBosses;

    bool HasPowerBar => uiZarozedPower != null && uiZarozedPower.Host.Active;

    /// <summary>A boss came into the fight.</summary>
    public void StartFightingBoss() => activeBosses++;

    public void EndFightingBoss() => activeBosses--;

    public void AddHexEXP(int exp)
    {
        if (HasPowerBar)
            uiZarozedPower.SetProgress(exp);
        AddBarrierExpOnKill();
    }

    /// <summary>Shows the bar for a ship that has a golden form and has not used it in this battle, and takes it away for any other.</summary>
    public void CheckZarozedPower()
    {
        if (uiZarozedPower == null || PlayerController.Instance == null)
            return;
        var ship = PlayerController.Instance.typeBull;
        var canTurnGolden = GameManager.Instance.Mode.May(ShipTrick.TurnGolden)
            && ship < SyncDataUtil.MAX_ZAROZED_SHIP && ZarozedManager.GetZarozedShipLv(ship, TypeZarozedShip.GOLDEN) > 0
            && uiZarozedPower.shipActivated[ship] == 0;
        if (!canTurnGolden)
            uiZarozedPower.RemoveGolden();
        uiZarozedPower.Host.SetActive(canTurnGolden);
        if (canTurnGolden)
            uiZarozedPower.ActivePower(ship);
    }

    public void ForceGoldenShip()
    {
        if (wingActiveGolden || uiZarozedPower == null || !GameManager.Instance.Mode.Brings(Belonging.GoldenShips))
            return;
        uiZarozedPower.Host.SetActive(true);
        Show(uiZarozedPower.progressObj, false);
        uiZarozedPower.ForceActiveGolden(1);
        wingActiveGolden = true;
        ShowPVPGoldenShip(true);
    }

    /// <summary>Tells the other players of a match.</summary>
    public void ShowPVPGoldenShip(bool isShow)
    {
        if (BattleMode.Current.SendsAttacks && PvPGameManager.localPlayerData is { } data)
            data.goldenShip = isShow ? 1 : 0;
    }

    public bool IsGoldenShip() => HasPowerBar && uiZarozedPower.levelPower > 0;

    /// <summary>A long fight with a boss feeds the power too. One that the opponent sent does not count alone.</summary>
    IEnumerator<Wait> FeedGoldenPowerFromBosses()
    {
        while (true)
        {
            yield return WaitForSecondCache.Get(1);
            var bosses = Enemy.bossInstances;
            if (Player.Instance != null && !Player.Instance.IsDeath && (bosses.Count > 1 || bosses.Count == 1 && !bosses[0].isSentFromOpp))
                AddHexEXP(BossExp);
        }
    }
}
