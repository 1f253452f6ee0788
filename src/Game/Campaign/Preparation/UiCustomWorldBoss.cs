namespace Torvane;

/// <summary>Prepares a fight against the world boss.</summary>
public sealed class UiCustomWorldBoss : PrepareSharedBoss<UiCustomWorldBoss>
{
    /// <summary>The player had a turn when he came; else he pays gold for one, unless one has come back by now.</summary>
    public bool value;

    bool HasTurn => value || BossTurns.Left > 0;

    protected override string Boss => WorldBosses.Name;

    protected override string Slot => WorldBosses.Slot;

    protected override GamePlayMode Mode => GamePlayMode.BossWorld;

    protected override string About => Text("txt_bossworld_time");

    protected override (string Currency, int Amount) Turn => ("gold", HasTurn ? 0 : BossTurns.Price);

    protected override int Caller => UIChooseSpaceship.ForWorldBoss;

    public static void Show(bool value)
    {
        Instance.value = value;
        Instance.Prepare();
    }

    protected override bool LacksFare()
    {
        if (GoldInapp.CheckGold(Turn.Amount))
            return false;
        UIDialogBuyItem.CallShowGoldEnough(Turn.Amount);
        return true;
    }

    protected override bool TryPay()
    {
        if (!HasTurn)
            return BossTurns.TryBuy();
        BossTurns.Take();
        return true;
    }
}
