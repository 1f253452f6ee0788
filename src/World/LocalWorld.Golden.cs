using System.Globalization;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

// The parts of golden ships: what chests hold, and what comes of two parts.
static partial class LocalWorld
{
    /// <summary>Chests that are opened in one go, and the draws after which the wanted ship has one of its missing parts.</summary>
    public const int MostGoldenChests = 20, SureGoldenPart = 10;

    /// <summary>The draws since the last part that the wanted ship lacked, and what was won and spent.</summary>
    sealed class GoldenDraws
    {
        public const int Most = 60;

        public int failed;
        public List<GoldenEvent> events = [];
    }

    sealed record GoldenEvent(UpdateProfileMessageId Message, long At, Dictionary<string, int> Change);

    [Answers(OpenChestSS)]
    static object OpenGoldenChests(UpdateProfileMessage message)
    {
        var ships = Bits(message.Number("ow"), Game.GoldenShips);
        var missing = Bits(message.Number("mi"), 32);
        var won = new Dictionary<string, int>();
        for (var chest = 0; chest < Math.Clamp(message.Number("am"), 1, MostGoldenChests); chest++)
            Add(won, DrawPart(message, missing, ships.Count > 0 ? ships[Rand.Range(0, ships.Count)] : 0, rate: 0.2f), 1);
        return Note(message, won, []);
    }

    /// <summary>Half of the time it is a part that the player lacks, and never one of the two.</summary>
    [Answers(ZarozedMergePart)]
    static object MergeParts(UpdateProfileMessage message)
    {
        var ship = message.Number("tg") is > 0 and var target && target <= Game.GoldenShips ? target - 1 : message.Number("st");
        int[] spent = [message.Number("p1"), message.Number("p2")];
        var won = new Dictionary<string, int>();
        Add(won, DrawPart(message, Bits(message.Number("mi"), 32), ship, rate: 0.5f, spent), 1);
        return Note(message, won, spent);
    }

    [Answers(ZarozedCraftKey)]
    static object CraftKeys(UpdateProfileMessage message) => new Dictionary<string, int> { [Name(TypeRewardAll.ZAROZED_KEY)] = message.Number("am") };

    [Answers(ZarozedCraftShip)]
    static object CraftGoldenShip(UpdateProfileMessage message)
    {
        var ship = message.Number("st");
        return ship < 0 || ship >= Game.GoldenShips ? null
            : Note(message, [], Enumerable.Range(0, Game.GoldenParts(ship)).Select(part => (int)Game.GoldenPart(ship, part)));
    }

    [Answers("hh")]
    static ZarozedGetHistoryResponse GetGoldenHistory(ZarozedGetHistoryRequest request) => new()
    {
        d = [.. Keep<GoldenDraws>().events.Where(past => past.Message == request.m).Reverse()
            .Select(static past => new ZarozedHistoryEntry { t = past.At, r = past.Change })],
    };

    /// <summary>Whoever wants a certain ship has one of its missing parts after some draws at the latest.</summary>
    /// <param name="missing">The parts that it lacks. What is drawn is no longer among them.</param>
    /// <param name="spent">Chance does not bring these.</param>
    static TypeRewardAll DrawPart(UpdateProfileMessage message, List<int> missing, int otherShip, float rate, params int[] spent)
    {
        int[] others = [.. Enumerable.Range(0, Game.GoldenParts(otherShip)).Where(part => !spent.Contains((int)Game.GoldenPart(otherShip, part)))];
        var (draws, target) = (Keep<GoldenDraws>(), message.Number("tg") - 1);
        draws.failed++;
        var isWanted = target >= 0 && target < Game.GoldenShips && missing.Count > 0 && (draws.failed >= SureGoldenPart || Rand.Value < rate);
        var (ship, part) = isWanted ? (target, missing[Rand.Range(0, missing.Count)]) : (otherShip, others[Rand.Range(0, others.Length)]);
        if (ship == target && missing.Remove(part)) // chance may bring one of them as well
            draws.failed = 0;
        return Game.GoldenPart(ship, Math.Min(part, Game.GoldenParts(ship) - 1));
    }

    static Dictionary<string, int> Note(UpdateProfileMessage message, Dictionary<string, int> won, IEnumerable<int> spent)
    {
        var (draws, change) = (Keep<GoldenDraws>(), new Dictionary<string, int>(won));
        foreach (var kind in spent)
            Add(change, (TypeRewardAll)kind, -1);
        draws.events.Add(new(message.m, Stamp(Now), change));
        if (draws.events.Count > GoldenDraws.Most)
            draws.events.RemoveAt(0);
        return new(won) { ["fc"] = draws.failed };
    }

    static void Add(Dictionary<string, int> counts, TypeRewardAll kind, int amount) => counts[Name(kind)] = counts.GetValueOrDefault(Name(kind)) + amount;

    static string Name(TypeRewardAll kind) => ((int)kind).ToString(CultureInfo.InvariantCulture);

    static List<int> Bits(int mask, int count) => [.. Enumerable.Range(0, Math.Min(count, 31)).Where(place => (mask >> place & 1) != 0)];
}
