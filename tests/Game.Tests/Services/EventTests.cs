/*
 * Listens to the log, keeps the lines that begin with "Event " and compares them with what a deed
 * should write. The constructor subscribes and switches the event log on before a test acts;
 * Dispose unsubscribes before the game goes. Each case runs on a new instance, so events starts
 * empty.
 */
namespace Torvane.Tests;

/// <summary>Which deed writes which line of the event log.</summary>
public sealed class EventTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> events = [];

    public EventTests()
    {
        Log.Written += Hear;
        EventLog.IsOn = true;
    }

    /// <summary>
    /// Rows hold the deeds as delegates, which run only inside the test, when the game stands and
    /// the purse is filled. Spent crystals are noted as a negative value, spent gold as a positive
    /// one.
    /// </summary>
    public static TheoryData<string, Action, string> Deeds => new()
    {
        { "gold comes in", static () => GoldInapp.UpdateGold(200, CollectGold.Spin, PVPType.PvP1vs1), "Earn_Gold Chanel=Spin Value=200 type=PvP1vs1" },
        { "gold is spent", static () => GoldInapp.TryPayGold(50, SpendGold.Fusion), "Spend_Gold Chanel=Fusion Value=50" },
        { "crystals are spent", static () => GoldInapp.TryPayCrystal(50, SpendCrystal.BuyChest, "t", TransactionSource.Chest), "Spend_Crystal Chanel=BuyChest Value=-50" },
        { "a chest comes", static () => ItemManager.AddEpicChest(1, CollectChest.Xin, "t", TransactionSource.Chest), "Chest_Epic_Collect Where=Xin" },
        { "a chest is opened", static () => Chests.OpenFree(TypeChest.NormalChest), "Chest_Normal_Open level=1" },
        { "a stone is fused", Fuse, "EvolveFusion Stone=1" },
        { "energy comes in", static () => ItemManager.SetPVPEnergy(3, CollectEnergy.Spin), "Earn_Energy Where=Spin Value=3" },
        { "a sum of 7 videos", Watch, "new_video_done_7 af_quantity=1" },
        { "level 15 is won", static () => AnalysticManager.SendUserValues(15), "user_iap_values15 af_quantity=0" },
        { "a pack is bought", static () => AnalysticManager.IAP("spaceship5", 499, isFirst: true), "NEW_IAP_spaceship5 af_quantity=1" },
    };

    public void Dispose()
    {
        Log.Written -= Hear;
        game.Dispose();
    }

    [Theory]
    [MemberData(nameof(Deeds))]
    public void A_deed_is_noted(string name, Action deed, string line)
    {
        // Enough of both, so that the deeds that pay are not refused.
        DecodeData.Set(GAMESTATE.GOLD, 1_000_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 1000);
        deed();
        Assert.True(events.Contains(line), $"{name}:\n{string.Join("\n", events)}");
    }

    [Fact]
    public void Nothing_is_noted_unless_somebody_wants_it()
    {
        // Undoes what the constructor switched on; the same seven videos that write a line above
        // must now write none.
        EventLog.IsOn = false;
        Watch();
        Assert.Empty(events);
    }

    [Fact]
    public void A_milestone_is_told_once()
    {
        // Six starts go well past the third, and its line must still be there exactly once.
        for (var run = 0; run < 6; run++)
            AnalysticManager.SessionStart();
        Assert.Single(events, "new_session_start3 af_quantity=1");
    }

    /// <summary>
    /// Below zero counts as 0 and 9 stays 9, while 57 becomes 50 and 4321 becomes 4000: the first
    /// digit is kept. 25000 falls into the band of 10000.
    /// </summary>
    [Theory]
    [InlineData(-5, 0), InlineData(9, 9), InlineData(57, 50), InlineData(4321, 4000), InlineData(25_000, 10_000)]
    public void Wallets_are_told_in_bands(int amount, int band) => Assert.Equal(band, AnalysticManager.Band(amount));

    static void Fuse()
    {
        // Stones of level 1 are counted under the key with 1 appended; a result of 0 would mean
        // that nothing was fused, so the helper fails there and not later at the log.
        DecodeData.Set(GAMESTATE.EVOLVE_STONE + 1, 50);
        Assert.NotEqual(0, Fusion.Fuse(1, []));
    }

    static void Watch()
    {
        for (var video = 0; video < 7; video++)
            AnalysticManager.VideoWatched(PlacementName.X2Reward);
    }

    void Hear(LogLine line)
    {
        const string Begin = "Event ";
        if (line.Text.StartsWith(Begin, StringComparison.Ordinal))
            events.Add(line.Text[Begin.Length..]);
    }
}
