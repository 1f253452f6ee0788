using System.Globalization;

namespace Torvane;

/// <summary>
/// What was paid for a battle that has brought no result yet. If the program dies before that, the player has it back: all that he took along at the next
/// start, and a turn of the day on the screen of its mode. Whoever leaves the battle has used it.
/// </summary>
static class BattleFare
{
    const string Key = "BattleFare", Turns = "TurnInPlay", Pilot = "p", Tide = "EVBO";

    /// <summary>The turn of the battle that is on its way or on.</summary>
    static string turn;

    /// <summary>Rises with all that is paid, so that a battle which ends leaves alone what the next one has cost.</summary>
    public static int Number { get; private set; }

    /// <param name="ship">The one whose pass was taken, or 0.</param>
    /// <param name="units">Of each booster, in the order of <see cref="Booster.All"/>.</param>
    public static void Pay(int energy, int ship = 0, IEnumerable<int> units = null)
    {
        Number++;
        var spent = Math.Min(energy, ItemManager.GetPVPEnergy());
        ItemManager.SetPVPEnergy(-energy);
        string[] paid = [$"{spent}", $"{ship}", .. (units ?? []).Select(static amount => $"{amount}")];
        WKEncryptedData.SetString(Key, string.Join(' ', paid.Concat(OfPilots(energy))));
    }

    /// <summary>For a battle that costs the energy of the pilots alone.</summary>
    public static void Lend(int energy)
    {
        Number++;
        ItemManager.LendPVPEnergy(energy);
        WKEncryptedData.SetString(Key, string.Join(' ', OfPilots(energy).Prepend("0")));
    }

    /// <summary>One of the tide's, which the battle takes when it begins.</summary>
    public static void PayBooster(string key)
    {
        ItemManager.AddEventBooster(key, -1);
        WKEncryptedData.SetString(Key, $"{WKEncryptedData.GetString(Key)} {key}");
    }

    /// <summary>For another ship, or another life. A run that ends with its last ship keeps what it has reached, and so its price.</summary>
    public static void PayRevive(TypeRewardAll kind, int amount)
    {
        if (BattleMode.Current is { IsEndless: false })
            WKEncryptedData.SetString(Key,
                string.Join(' ', [WKEncryptedData.GetString(Key), $"{kind}:{amount}", .. kind == TypeRewardAll.ENERGY ? OfPilots(amount) : []]));
    }

    /// <param name="taken">"planet 2": the mode, and what it needs to give the turn back.</param>
    public static void TakeTurn(string taken)
    {
        EndTurn();
        Number++;
        WriteTurns([.. ReadTurns(), turn = taken]);
    }

    /// <summary>The battle has brought its result, was left, or can be taken up again.</summary>
    public static void Use()
    {
        EndTurn();
        if (WKEncryptedData.GetString(Key) != "")
            WKEncryptedData.SetString(Key, "");
    }

    public static void GiveBack()
    {
        var paid = WKEncryptedData.GetString(Key).Split(' ');
        if (paid is [""])
            return;
        WKEncryptedData.SetString(Key, "");
        var energy = Read(paid[0]);
        ItemManager.SetPVPEnergy(energy);
        foreach (var seat in paid.Where(static part => part.StartsWith(Pilot, StringComparison.Ordinal)).Select(static part => part.Split(':')))
            if (Read(seat[0][Pilot.Length..]) is >= 1 and <= SyncDataUtil.MAX_PILOT and var pilot)
                PilotManager.SetPilotEnergy(pilot, seat.Length > 1 ? Read(seat[1]) : energy, 0); // which earlier versions wrote only once
        foreach (var key in paid.Where(static part => part.StartsWith(Tide, StringComparison.Ordinal)))
            ItemManager.AddEventBooster(key, 1);
        if (Read(paid.ElementAtOrDefault(1)) is > 0 and var ship)
            ItemManager.AddNumSpaceShip(ship, 1);
        foreach (var (booster, units) in Booster.All().Zip(paid.Skip(2)))
            booster.Return(Read(units));
        foreach (var part in paid)
            if (part.Split(':') is [var kind, var amount])
                GiveBack(kind, Math.Max(0, Read(amount)));
    }

    /// <summary>What those have paid who come along.</summary>
    static IEnumerable<string> OfPilots(int energy) => ItemManager.PilotsWhoPaid().Select(pilot => $"{Pilot}{pilot}:{energy}");

    internal static void GiveBack(string kind, int amount)
    {
        var token = WKUtils.NewId_FromRandomLong();
        switch (kind)
        {
            case nameof(TypeRewardAll.GOLD): GoldInapp.ShowGoldUp(amount); break;
            case nameof(TypeRewardAll.CRYSTAL): GoldInapp.UpdateCrystal(amount, CollectCrystal.SpecialMode, "", true, token, TransactionSource.Relife); break;
            case nameof(TypeRewardAll.GOLDEN_LIFE): ItemManager.SetGoldenLife(amount, TransactionSource.Relife, token); break;
            case nameof(TypeRewardAll.ENERGY): ItemManager.SetPVPEnergy(amount); break;
        }
    }

    /// <summary>What stands behind the name of a mode in its turns that were lost. They are the caller's to give back.</summary>
    public static int[] TurnsBack(string mode)
    {
        var lost = ReadTurns().ToLookup(taken => taken.StartsWith(mode + " ", StringComparison.Ordinal));
        if (lost[true].Any())
            WriteTurns(lost[false]);
        return [.. lost[true].Select(taken => Read(taken[mode.Length..]))];
    }

    static int Read(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    static void EndTurn()
    {
        var turns = ReadTurns();
        if (turn != null && turns.Remove(turn))
            WriteTurns(turns);
        turn = null;
    }

    static List<string> ReadTurns() => [.. WKEncryptedData.GetString(Turns).Split('\n', StringSplitOptions.RemoveEmptyEntries)];

    static void WriteTurns(IEnumerable<string> turns) => WKEncryptedData.SetString(Turns, string.Join('\n', turns));
}
