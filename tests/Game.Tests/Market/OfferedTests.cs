namespace Torvane.Tests;

/// <summary>
/// What a player who comes each day finds on the page of offers, and what that day's sale is. The files in Offered are named after how he goes on. See
/// <see cref="Kept"/>.
/// </summary>
public sealed class OfferedTests
{
    const string Folder = "Offered";
    const int Days = 70, SecondsOfADay = 86_400;

    static readonly Dictionary<string, (int Levels, int Points)> players = new() { ["newcomer"] = (3, 0), ["customer"] = (6, 20) };

    public static TheoryData<string> Players => [.. players.Keys];

    [Theory, MemberData(nameof(Players))]
    public void Each_day_offers_what_it_did(string player)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        Credit.Have(5000);
        var (levels, points) = players[player];
        var (start, passed) = (new DateTime(2027, 1, 13, 10, 0, 0, DateTimeKind.Utc), 0.0);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => start.AddSeconds(passed), () => passed);
        DecodeData.Set(GAMESTATE.LEVEL, 1);
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
        List<string> found = [];
        for (var day = 1; day <= Days; day++)
        {
            InAppManager.Visit();
            Rentmanager.Visit();
            game.Run(0.2);
            found.Add($"day {day}: {string.Join(" · ", CardAttribute.Of(Shelf.Offers).Select(Tell))} · sale {DailySale.Pack}, best {ItemManager.packBestSaling}"
                + $", skin {ItemManager.GetSkinMatrixSaling()}, subscription {ClientSubscriptionManager.showSubscription}");
            passed += SecondsOfADay;
            DecodeData.Set(GAMESTATE.LEVEL, Math.Min(200, 1 + levels * day));
            Stored.AddCode(GAMESTATE.VIP_POINT, points);
            InAppManager.ReCalcVip();
            Rand.Seed(day);
            game.Run(1.2);
        }
        Kept.Check(Folder, player, found);
    }

    static string Tell(PlaceCard card) => string.Join(' ', new[]
    {
        GameText.Text(card.Name), card.Line?.Invoke(), card.Ribbon, card.Left?.Invoke() is { } left ? $"{left.TotalHours:0} h" : null, card.Sign() == 0 ? null : $"({card.Sign()})",
    }.Where(static part => !string.IsNullOrEmpty(part)));
}
