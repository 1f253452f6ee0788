/*
 * Gives the shared boss preparation what is particular to the clan's boss; Show hands over to the
 * base's Prepare. The price is worked out anew at each reading, so it drops to 0 while
 * ClanBossHome has free turns.
 */
namespace Torvane;

/// <summary>Prepares a fight against the clan's boss.</summary>
public sealed class UiCustomClanBoss : PrepareSharedBoss<UiCustomClanBoss>
{
    protected override string Boss => ClanBosses.Name;

    protected override string Slot => ClanBosses.Slot;

    protected override GamePlayMode Mode => GamePlayMode.ClanBoss;

    protected override (string Currency, int Amount) Turn => ("crystal", ClanBossHome.FreeTurns > 0 ? 0 : ClanBossHome.Price);

    protected override int Caller => UIChooseSpaceship.ForClanBoss;

    public static void Show() => Instance.Prepare();

    /// <summary>
    /// True stops the player, and only after the dialog has named the price he lacks.
    /// </summary>
    protected override bool LacksFare()
    {
        if (GoldInapp.CheckCrystal(Turn.Amount))
            return false;
        UIDialogBuyItem.ShowNotEnoughCrystal(Turn.Amount);
        return true;
    }

    protected override bool TryPay() => ClanBossHome.TryTakeTurn();
}
