namespace Torvane;

/// <summary>The packs of a month. One of them brings the month's pilot along.</summary>
static class MonthlyPacks
{
    [Grants(IapStatus.MonthlySale)]
    static void Grant(Purchase purchase)
    {
        const int WithPilot = 6;
        purchase.GivePack();
        UIMonthlySale.SetLimitMonthlyPack(purchase.Pack, 1);
        if (purchase.Pack != WithPilot)
            return;
        if (UIMonthlySale.Pilot is not 0 and var pilot)
            purchase.GivePilot(pilot);
        else if (!PilotManager.HasAll)
            UISelectPilotIAP.AddOwed(); // he chooses among his pilots
    }
}
