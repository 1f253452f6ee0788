namespace Torvane;

/// <summary>An evolve stone for nothing, every third day. Chance picks its kind; strong players get those of the later ships.</summary>
static class FreeStone
{
    const string NextKey = "FreeStoneNext";
    const int Days = 3, StrongPower = 200_000;

    /// <summary>The chances of the first five ships, or of the next five, in percent.</summary>
    static readonly int[] chances = [30, 20, 20, 15, 15];

    public static bool IsReady => Left <= TimeSpan.Zero;

    static TimeSpan Left => ItemManager.PauseLeft(NextKey, Days * 24 * 3600);

    public static ShopCard Card()
    {
        var card = new ShopCard(new Icon("stone", 104), "x1", ClaimStone);
        if (IsReady)
        {
            card.Costs("gift", Text("btn_free")).WithRibbon(Text("btn_free"), "green");
            card.price.amount.Tint = Ink.Green;
        }
        else
        {
            card.Waits(Left.ToShortText());
            card.Interactable = false;
        }
        return card;
    }

    static void ClaimStone()
    {
        if (!IsReady)
            return;
        ItemManager.WriteTimestamp(NextKey, ItemManager.Now.AddDays(Days));
        var (draw, ship) = (Rand.Range(0, 100), 1);
        foreach (var chance in chances)
            if ((draw -= chance) >= 0)
                ship++;
        if (ItemManager.combatPower > StrongPower)
            ship += chances.Length;
        ItemManager.SetEvolveStone(ship, 1, null, TransactionSource.None);
        AnalysticManager.Collect_Stone(ship, "FreeToday");
        UIRewardAll.ShowItem([(int)TypeRewardAll.EVOLVE_STONE_1 + ship - 1], [1]);
        DialogInapp.Refresh();
    }
}
