namespace Torvane;

/// <summary>
/// Fuses three evolve stones of a kind, from 1, into one of a higher kind. Luck
/// moves the chances to the best of the three results. What it costs and what
/// comes out are changed in one step; the dialog only shows it afterwards.
/// </summary>
public static class Fusion
{
    public const int Kinds = 9, Needed = 3, LastStone = 10;

    /// <summary>What helps: an item of the stone's ship, a drone ticket, a piece.</summary>
    public enum Luck { Ship, Ticket, Piece }

    /// <summary>In the order of <see cref="Luck"/>.</summary>
    static readonly int[] perLuckyBonus = [6, 12, 24];

    /// <summary>The VIP level from which the ship's item is not needed, by kind. The first kind never needs it.</summary>
    static readonly int[] freeFromVip = [0, 3, 3, 6, 7, 8, 9, 10, 11];

    static readonly int[] common = [50, 35, 15], lastButOne = [75, 25], last = [100];

    public static int Cost(int kind) => 1000 * (kind + 1);

    public static bool HasStones(int kind) => ItemManager.GetEvolveStone(kind) >= Needed;

    /// <summary>A single result needs no luck.</summary>
    public static bool TakesLuck(int kind) => kind < Kinds;

    public static bool CheckShipVip(int kind) => ItemManager.vip >= freeFromVip[kind - 1];

    public static int Owned(int kind, Luck luck) => luck switch
    {
        Luck.Ship => WKEncryptedData.GetInt(GAMESTATE.NUM_SPACESHIP + kind),
        Luck.Ticket => ItemManager.GetTicketMiniship(),
        _ => ItemManager.GetPiece(),
    };

    public static int Points(Luck luck) => perLuckyBonus[(int)luck];

    /// <summary>The weights of the next higher kinds, with the luck that was chosen.</summary>
    public static int[] Weights(int kind, IReadOnlyCollection<Luck> chosen)
    {
        int[] weights = [.. kind switch { Kinds => last, Kinds - 1 => lastButOne, _ => common }];
        if (weights.Length == 1)
            return weights;
        var luck = chosen.Sum(Points);
        var toMiddle = luck / 3;
        weights[^2] += toMiddle;
        weights[^1] += luck - toMiddle;
        return weights;
    }

    /// <summary>The chances in percent; together they are always 100.</summary>
    public static int[] Chances(int[] weights)
    {
        int[] chances = [.. weights.Select(weight => 100 * weight / weights.Sum())];
        chances[^1] = 100 - chances[..^1].Sum();
        return chances;
    }

    /// <summary>The kind of the new stone; 0 where something is missing.</summary>
    public static int Fuse(int kind, IReadOnlyCollection<Luck> chosen)
    {
        if (!HasStones(kind) || chosen.Any(luck => !IsFree(kind, luck) && Owned(kind, luck) < 1) || !GoldInapp.TryPayGold(Cost(kind), SpendGold.Fusion))
            return 0;
        var token = WKUtils.NewId_FromRandomLong();
        var result = kind + 1 + Draw(Weights(kind, chosen));
        ItemManager.SetEvolveStone(kind, -Needed, token, TransactionSource.Fusion);
        foreach (var luck in chosen)
            if (luck == Luck.Ticket)
                ItemManager.SetTicketMiniship(-1, false, token, TransactionSource.Fusion);
            else if (luck == Luck.Piece)
                ItemManager.AddPiece(-1, PieceSource.StoneFusion, token, TransactionSource.Fusion);
            else if (!IsFree(kind, luck))
                Stored.AddInt(GAMESTATE.NUM_SPACESHIP + kind, -1);
        ItemManager.SetEvolveStone(result, 1, token, TransactionSource.Fusion);
        UpdateProfileBehaviour.OnFusionStone(kind, token);
        AnalysticManager.Evolve_Fusion(kind);
        AnalysticManager.Collect_Stone(result, "Fusion");
        return result;
    }

    static bool IsFree(int kind, Luck luck) => luck == Luck.Ship && CheckShipVip(kind);

    static int Draw(int[] weights)
    {
        var (roll, place) = (Rand.Range(0, weights.Sum()), 0);
        while ((roll -= weights[place]) >= 0)
            place++;
        return place;
    }
}
