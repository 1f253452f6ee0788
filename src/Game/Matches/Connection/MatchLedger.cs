using System.Text.Json;

namespace Torvane;

/// <summary>How a match ended for the player. Void is one that never was; an abandoned one is lost without a result on the screen.</summary>
public enum MatchEnd { Won, Lost, Void, Abandoned }

/// <summary>Takes or gives back one kind of thing that matches cost; the method gets the change and answers what has really changed.</summary>
sealed class MovesAttribute(string what) : MarkAttribute
{
    public string What => what;
}

/// <summary>
/// Hears once how each match ended: <c>static void F(MatchLedger.Row row, MatchEnd end)</c>. Also of one that the program did not live to see the end of.
/// </summary>
sealed class BooksAttribute : MarkAttribute;

/// <summary>
/// What matches cost the player. All of it is taken in one step and, if the match never
/// was, given back in one; the row is saved with it. So no second claim, refund or
/// restart moves anything again. What has begun and is still open when the player comes home is lost.
/// </summary>
public static class MatchLedger
{
    public sealed class Row
    {
        public int number;
        public PVPType type;
        public Dictionary<string, int> taken = [];

        /// <summary>Those who have paid energy, with him or alone.</summary>
        public int[] pilots = [];

        /// <summary>Before that a match never was, if the program dies.</summary>
        public bool hasBegun;

        internal int EnergyOfPilots => taken.GetValueOrDefault("energy") + taken.GetValueOrDefault("pilots");
    }

    const string Key = "MatchLedger", LastNumber = "MatchLedgerNumber";

    /// <summary>Takes what a match costs and answers with its number here. Ask first whether there is enough.</summary>
    /// <param name="costs">Each kind by the name of what moves it: ("gold", 1000), ("energy", 10).</param>
    public static int Stake(PVPType type, params (string What, int Amount)[] costs)
    {
        var row = new Row { number = WKEncryptedData.GetInt(LastNumber) + 1, type = type };
        foreach (var (what, amount) in costs)
            row.taken[what] = -Move(what, -amount);
        if (row.EnergyOfPilots > 0)
            row.pilots = [.. ItemManager.PilotsWhoPaid()];
        WKEncryptedData.SetInt(LastNumber, row.number);
        Write([.. Read(), row]);
        return row.number;
    }

    /// <summary>All are there and fly.</summary>
    public static void Begin(int number)
    {
        var rows = Read();
        if (rows.Find(row => row.number == number) is not { hasBegun: false } row)
            return;
        row.hasBegun = true;
        Write(rows);
    }

    /// <summary>True the first time for each match; what follows from the result belongs behind that.</summary>
    public static bool Settle(int number, MatchEnd end)
    {
        var rows = Read();
        if (rows.Find(row => row.number == number) is not { } row)
            return false;
        rows.Remove(row);
        foreach (var (what, amount) in row.taken)
            if (end == MatchEnd.Void || end == MatchEnd.Won && what is "points" or "heart")
                Move(what, amount);
        if (end == MatchEnd.Void)
            ItemManager.BackUpPilotEnergyPVP(row.EnergyOfPilots, row.pilots);
        Write(rows);
        foreach (var (_, book) in Marked.Methods<BooksAttribute>())
            book.Invoke(null, [row, end]);
        return true;
    }

    /// <summary>Books matches that were left open as lost, and tells whether there was any. What had not begun costs nothing.</summary>
    public static bool LoseOpen() => Read().Count(static row => Settle(row.number, row.hasBegun ? MatchEnd.Abandoned : MatchEnd.Void) && row.hasBegun) > 0;

    /// <summary>Changes something that matches cost or bring, and answers what has really changed.</summary>
    internal static int Move(string what, int change) =>
        change == 0 ? 0 : (int)Marked.Methods<MovesAttribute>().First(found => found.Mark.What == what).Method.Invoke(null, [change]);

    static List<Row> Read() => Stored.Read<List<Row>>(Key)?.FindAll(static row => row != null) ?? [];

    static void Write(List<Row> rows)
    {
        WKEncryptedData.SetString(Key, JsonSerializer.Serialize(rows, WKExtensionMethods.WithFields), save: false);
        WKEncryptedData.Save(canSaveDuringGameplay: true);
    }

    /// <summary>The clan's duels have a name of their own in the accounts.</summary>
    static bool IsOfClan => PvPGameFlowHandler.hasInstance && PvPGameFlowHandler.Instance.Config?.pvpType == PVPType.PvP1vs1Clan;

    [Moves("gold")]
    static int MoveGold(int change)
    {
        var before = GoldInapp.ReadGold();
        if (change < 0)
            GoldInapp.UpdateGold(change, IsOfClan ? SpendGold.PvPClan : SpendGold.PvP);
        else
            GoldInapp.ShowGoldUp(change);
        return GoldInapp.ReadGold() - before;
    }

    [Moves("crystal")]
    static int MoveCrystal(int change)
    {
        var before = GoldInapp.ReadCrystal();
        if (change < 0)
            GoldInapp.UpdateCrystal(change, IsOfClan ? SpendCrystal.PvPClan : SpendCrystal.PvP, "Bet", true, "", TransactionSource.PvPBet);
        else
            GoldInapp.UpdateCrystal(change, IsOfClan ? CollectCrystal.PvPClan : CollectCrystal.PvP, "Bet", true, "", TransactionSource.PvPBet);
        return GoldInapp.ReadCrystal() - before;
    }

    /// <summary>The pilots pay with him.</summary>
    [Moves("energy")]
    static int MoveEnergy(int change)
    {
        change = Math.Max(change, -ItemManager.GetPVPEnergy());
        ItemManager.SetPVPEnergy(change);
        return change;
    }

    /// <summary>He pays alone where they stay at home.</summary>
    [Moves("own energy")]
    static int MoveOwnEnergy(int change)
    {
        change = Math.Max(change, -ItemManager.GetPVPEnergy());
        ItemManager.ChangeEnergyAlone(change);
        return change;
    }

    /// <summary>They pay alone where the player pays no energy. <see cref="Settle"/> gives it back to them.</summary>
    [Moves("pilots")]
    static int MovePilots(int change)
    {
        if (change < 0)
            ItemManager.BringPilots(-change);
        return change;
    }

    [Moves("points")]
    static int MovePoints(int change)
    {
        var before = DecodeData.Get(GAMESTATE.PVP_POINT);
        RoomManager.rankpoint = Math.Max(0, before + change);
        DecodeData.Set(GAMESTATE.PVP_POINT, RoomManager.rankpoint);
        WKEncryptedData.SetInt("pvpPointTemp3", RoomManager.rankpoint);
        return RoomManager.rankpoint - before;
    }
}
