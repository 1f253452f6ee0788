namespace Torvane;

/// <summary>
/// What a drone costs, or one more level of it or of one of its skins. Drones themselves may also be paid with card pieces alone, one for each ticket.
/// The signs, the price on a button and the payment all ask here.
/// </summary>
public readonly record struct DronePrice(int Tickets, int Gold, int Crystals = 0)
{
    const int GoldPerTicket = 2000, LastForGold = 10;

    // By drone; those above the last one cost the same.
    static readonly int[] unlockGold = [10000, 15000, 20000, 25000, 30000, 40000, 50000, 70000, 100000, 150000];

    static readonly int[][] power =
    [
        [1, 1, 2, 2, 2, 3, 3, 3, 3, 3, 4, 4, 4, 4, 4],
        [2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 5],
        [3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 6, 6, 6, 6, 6],
        [4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 7, 7, 7, 7, 7],
        [4, 5, 5, 5, 6, 6, 7, 7, 7, 8, 8, 9, 9, 9, 9],
        [5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 10, 10, 10],
        [5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
        [6, 7, 9, 10, 12, 13, 15, 16, 18, 19, 20, 21, 22, 23, 24],
        [6, 8, 10, 12, 14, 16, 18, 20, 22, 24, 25, 26, 27, 28, 29],
        [7, 9, 12, 14, 17, 19, 22, 24, 27, 29, 30, 32, 34, 36, 38],
        [8, 10, 13, 16, 19, 22, 25, 28, 32, 36, 40, 45, 50, 55, 60],
    ];

    static readonly int[][] skin =
    [
        [2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 5, 5, 5],
        [3, 3, 3, 4, 4, 4, 5, 5, 5, 6, 6, 6, 6],
        [4, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 8, 9],
        [5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 10, 11],
        [6, 7, 8, 8, 9, 10, 11, 11, 12, 13, 13, 13, 13],
        [7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 16, 17, 17],
        [8, 10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 28, 28],
        [9, 12, 15, 18, 21, 24, 27, 30, 33, 36, 38, 38, 38],
        [10, 14, 18, 22, 26, 30, 34, 38, 42, 46, 50, 50, 50],
        [11, 16, 21, 26, 31, 36, 41, 46, 51, 56, 60, 60, 60],
    ];

    public bool HasTickets => ItemManager.GetTicketMiniship() >= Tickets;

    public bool HasMoney => Crystals > 0 ? GoldInapp.CheckCrystal(Crystals) : GoldInapp.CheckGold(Gold);

    public bool HasPieces => ItemManager.GetPiece() >= Tickets;

    public bool IsAffordable => HasTickets && HasMoney;

    public static DronePrice OfUnlock(int drone) =>
        drone > LastForGold ? new(150, 0, Crystals: 500) : new(drone * 10, unlockGold[drone - 1]);

    /// <summary>From this level of power to the next.</summary>
    public static DronePrice OfPower(int drone, int level) => Step(power, drone, level);

    /// <summary>From this level of any of its skins to the next.</summary>
    public static DronePrice OfSkin(int drone, int level) => Step(skin, drone, level);

    public void Pay(SpendGold gold, TransactionSource source, string bindingToken)
    {
        if (Crystals > 0)
            GoldInapp.UpdateCrystal(-Crystals, SpendCrystal.UnlockMiniShip, "", true, bindingToken, source);
        else
            GoldInapp.UpdateGold(-Gold, gold);
        ItemManager.SetTicketMiniship(-Tickets, false, bindingToken, source);
    }

    public void PayPieces(PieceSource why, string bindingToken) => ItemManager.AddPiece(-Tickets, why, bindingToken, TransactionSource.Drone);

    public void Show(PriceButton button)
    {
        if (Crystals > 0)
            button.Set("crystal", Crystals, HasMoney);
        else
            button.Set("gold", Gold, HasMoney);
        button.stone.Set("ticket");
        button.SetStones(Tickets, HasTickets);
    }

    public void ShowPieces(PriceButton button) => button.Set("piece", Tickets, HasPieces);

    /// <summary>Tells the player what is missing, tickets first, and how to get it.</summary>
    public void ShowMissing()
    {
        if (!HasTickets)
            UIDialogBuyItem.ShowEnough(TypeEnough.TICKET, Tickets - ItemManager.GetTicketMiniship(), 0, DialogInapp.ShowItems, null);
        else if (Crystals > 0)
            UIDialogBuyItem.ShowNotEnoughCrystal(Crystals);
        else
            UIDialogBuyItem.CallShowGoldEnough(Gold);
    }

    public void ShowMissingPieces() => UIDialogBuyItem.ShowNotEnoughPieces(Tickets - ItemManager.GetPiece());

    static DronePrice Step(int[][] steps, int drone, int level)
    {
        var tickets = steps[Math.Min(drone, steps.Length) - 1][level];
        return new(tickets, tickets * GoldPerTicket);
    }
}
