namespace Torvane;

/// <summary>Prepares a fight against the clan's boss.</summary>
public sealed class UiCustomClanBoss : PrepareSharedBoss<UiCustomClanBoss>
{
    protected override string Boss => ClanBosses.Name;

    protected override string Slot => ClanBosses.Slot;

    protected override GamePlayMode Mode => GamePlayMode.ClanBoss;

    protected override int Caller => UIChooseSpaceship.ForClanBoss;

    public static void Show() => Instance.Prepare();

    protected override bool LacksFare()
    {
        if (ClanBossHome.FreeTurns > 0 || GoldInapp.CheckCrystal(ClanBossHome.Price))
            return false;
        UIDialogBuyItem.ShowNotEnoughCrystal(ClanBossHome.Price);
        return true;
    }

    protected override bool TryPay() => ClanBossHome.TryTakeTurn();
}
