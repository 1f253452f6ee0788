namespace Torvane;

/// <summary>
/// Each thing that is bought, collected or chosen changes a battle as its sentence says: it is flown with the thing and without.
/// A row is all that one takes. <c>REPORT=/tmp/promises.txt ./test Promise --long</c> writes down what was measured.
/// </summary>
public static partial class PromiseTests
{
    enum Battle { Campaign, Endless, Hero, Tide, Run, Duel, Survival }

    /// <param name="Thing">Its name, which no other row has.</param>
    /// <param name="Where">The battle that is flown twice.</param>
    /// <param name="Take">Has it and puts it on, as the game stores that.</param>
    /// <param name="Measure">A figure of the battle.</param>
    /// <param name="Times">What the thing makes of it: 1.2 is a fifth more. Where there is nothing without it, the figure itself.</param>
    /// <param name="Ship">Who flies, by its number; 0 is who begins.</param>
    sealed record Promise(string Thing, Battle Where, Action Take, Func<Flown, double> Measure, double Times, int Ship = 0);

    static IEnumerable<Promise> All => [.. Doors, .. Ships, .. Company, .. Duels, .. Modes];

    /// <summary>One for each kind of battle.</summary>
    static IEnumerable<Promise> Doors => Enum.GetValues<Battle>().Select(static battle =>
        new Promise($"Weapon of level 20, {battle}", battle, static () => WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", 0, BattleGearType.DMG), 20),
            static flown => flown.Damage(), 1.4));

    public static TheoryData<string> Things => [.. All.Select(static promise => promise.Thing)];

    [Theory, Trait("Category", "Long"), MemberData(nameof(Things))]
    public static void It_does_what_it_says(string thing)
    {
        const double Near = 0.3; // of the change
        var promise = All.Single(promise => promise.Thing == thing);
        var (without, with) = (Fly(null), Fly(promise.Take));
        var times = without == 0 ? with : with / without;
        if (Environment.GetEnvironmentVariable("REPORT") is { Length: > 0 } path)
            File.AppendAllText(path, $"{thing}: {without:0.##} -> {with:0.##}, {times:0.00} times ({promise.Times:0.00})\n");
        Assert.True(with != without && Math.Abs(times - promise.Times) <= Math.Max(0.02, Near * Math.Abs(promise.Times - 1)),
            $"{thing}: {with:0.##} in place of {without:0.##}, {times:0.00} times; {promise.Times:0.00} were promised");

        double Fly(Action take)
        {
            using var flown = new Flown(promise.Where, promise.Ship, take);
            return promise.Measure(flown);
        }
    }
}
