using System.Globalization;

namespace Torvane;

/// <summary>
/// What was paid for a battle that has brought no result yet. If the program dies before that, the player has it back: all that he paid and took along at
/// the next start, and a turn of the day on the screen of its mode. Whoever leaves the battle has used it.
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
            WKEncryptedData.SetString(Key, $"{WKEncryptedData.GetString(Key)} {kind}:{amount}");
    }

    /// <param name="mode">By this name it asks for its <see cref="TurnsBack"/>.</param>
    /// <param name="number">What it needs to give the turn back, as which planet that was.</param>
    /// <param name="price">What the turn itself has cost.</param>
    public static void TakeTurn(string mode, int number = 1, TypeRewardAll money = TypeRewardAll.NONE, int price = 0)
    {
        EndTurn();
        Number++;
        WriteTurns([.. ReadTurns(), turn = $"{mode} {number}{(price > 0 ? $" {money}:{price}" : "")}"]);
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
        if (ReadTurns() is { Count: > 0 } turns)
            WriteTurns(turns.ConvertAll(PayBack));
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

    static void GiveBack(string kind, int amount)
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

    /// <summary>The turns of a mode that were lost. They are the caller's to give back; what they have cost, the player has again.</summary>
    public static (int Number, bool HadPrice)[] TurnsBack(string mode)
    {
        var lost = ReadTurns().ToLookup(taken => taken.StartsWith(mode + " ", StringComparison.Ordinal));
        if (lost[true].Any())
            WriteTurns(lost[false]);
        return [.. lost[true].Select(static taken => PayBack(taken).Split(' ')).Select(static parts => (Read(parts[1]), parts.Length > 2))];
    }

    /// <summary>"hunt 1 GOLD:3000" becomes "hunt 1 GOLD", and the player has his gold.</summary>
    static string PayBack(string taken)
    {
        if (taken.Split(':') is not [var rest, var price])
            return taken;
        GiveBack(rest.Split(' ')[^1], Read(price));
        return rest;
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
