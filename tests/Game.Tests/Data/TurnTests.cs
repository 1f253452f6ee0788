using System.Globalization;

namespace Torvane.Tests;

/// <summary>
/// What a day, a week and a month give back or clear, and nothing else: each number that they know of is raised before. The files in Turns have those of a day,
/// and what a week and a month add. See <see cref="Kept"/>.
/// </summary>
public sealed class TurnTests
{
    const string Folder = "Turns", OfDay = "day";
    const int Much = 7, LeastTime = 1000;

    /// <summary>Drawn anew.</summary>
    static readonly string[] unnoticed =
    [
        "BOSS_RAID_ITEM_SHOP0", "BOSS_RAID_ITEM_SHOP1", "BOSS_RAID_ITEM_SHOP2", "CurrentSaleItem", "ItemSale", "EVOLVE_STONE", "StoneEarned",
        "QUEST_SKIN_MATRIX", "SKIN_MATRIX_SALING",
    ];

    [Theory, InlineData(OfDay, "2027-01-13"), InlineData("week", "2027-01-16"), InlineData("month", "2027-01-31")]
    public void A_turn_renews_what_it_did(string turn, string lastDay)
    {
        using var game = new TestGame();
        var now = DateTime.Parse(lastDay, CultureInfo.InvariantCulture).AddHours(10);
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
        var data = WKEncryptedData.encData;
        foreach (var (key, value) in data.ints.ToArray())
            if (value < LeastTime)
                WKEncryptedData.SetInt(key, Much);
        foreach (var (key, value) in data.strings.ToArray())
            if (key != GAMESTATE.LEVEL && value.Length > 2 && value.All(static digit => digit is '0' or '1'))
                DecodeData.Set(key, Much);
        var changes = Ledger.Of(() =>
        {
            now = now.AddDays(1);
            game.Run(2);
        }, unnoticed).Split(' ');
        Kept.Check(Folder, turn, [.. turn == OfDay ? changes : changes.Except(Kept.Read(Folder, OfDay))]);
    }
}
