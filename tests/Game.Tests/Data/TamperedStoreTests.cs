/*
 * Fills a save with extreme values and checks that the game still starts and its pages still open.
 * One test plays until the store has its keys, overwrites numbers and dates in the exported JSON,
 * loads it back and visits the same scenes again. The other gives more of each item than an int
 * can hold and then presses the entries of the home screen one after another.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

/// <summary>Nothing that somebody writes into his save may keep the game from starting.</summary>
public partial class TamperedStoreTests
{
    /// <summary>
    /// Fifteen digits or more, with an optional minus, so that long.MinValue would match as well.
    /// </summary>
    [GeneratedRegex("^-?\\d{15,}$")]
    private static partial Regex Moment();

    /// <summary>
    /// An encoded number ends in the digits of 5, which is 101. Long ones also match Moment, so
    /// this has to be asked first.
    /// </summary>
    [GeneratedRegex("^[01]*101$")]
    private static partial Regex Encoded();

    [Theory]
    [InlineData(int.MaxValue, long.MaxValue), InlineData(1_000_000_000, 1), InlineData(-5, long.MinValue), InlineData(0, -1)]
    public void Any_number_and_any_date_leads_home(int number, long moment)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        Visit(game);

        var data = JsonNode.Parse(WKEncryptedData.GetDataString());
        // ToArray takes a copy, because the object is changed while its entries are walked
        // through.
        foreach (var (key, _) in data["ints"].AsObject().ToArray())
            data["ints"][key] = number;
        foreach (var (key, value) in data["strings"].AsObject().ToArray())
            if (Encoded().IsMatch((string)value))
                data["strings"][key] = DecodeData.EncodeValue(number);
            else if (Moment().IsMatch((string)value))
                data["strings"][key] = $"{moment}";
        Assert.True(WKEncryptedData.SetDataString(data.ToJsonString()));
        // The altered data is met by a fresh start, as it would be with a save from disk.
        game.Restart();
        Visit(game);
    }

    /// <summary>Who owns more than a number can tell sees each page, and is described to the services.</summary>
    [Fact]
    public void Sums_end_at_the_largest_number()
    {
        using var game = new TestGame();
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 120);
        TypeRewardAll[] countless =
        [
            GOLD, CRYSTAL, PIECE, TICKET_MINISHIP, TICKET_MATRIX, CHRONO_SHARD, GOLDEN_LIFE, BOSS_MEDAL,
            PILOT_ITEM_RECHARGE, NORMAL_CHEST, EPIC_CHEST, MYTHICAL_CHEST, MILITARY_CHEST,
            ITEM_POWER, ITEM_SUPER, ITEM_SHIELD, ITEM_LIFE, ITEM_BOMB, COIN_EVENT, ZAROZED_CHEST, ZAROZED_KEY, ZAROZED_KEY_PIECE, OVERLOAD_BALL, BOSS_RUSH_COIN,
            CUSTOM_PART_CHRONO_I, CUSTOM_PART_CHRONO_II, .. Enumerable.Range((int)EVOLVE_STONE_1, 10).Select(static kind => (TypeRewardAll)kind),
        ];
        // Each kind is given int.MaxValue twice, so that the second gift has to be added to a full
        // balance.
        foreach (var kind in countless.Concat(countless))
            RewardAllManager.UpdateRewardData(kind, int.MaxValue, "a", TransactionSource.GiftCode, DetailSource.Event);
        Assert.Equal(int.MaxValue, UserFootprint.CreateNewInstance().st);
        foreach (var way in Enum.GetValues<Place>().SelectMany(TabAttribute.Of).Concat<Entry>(Enum.GetValues<Shelf>().SelectMany(CardAttribute.Of)).ToArray())
        {
            // Home is loaded anew for each entry, so that a page left by the one before cannot
            // hide a failure.
            game.Load("Home");
            game.Run(0.5);
            way.Press();
            game.Run(1.5);
            ZELPlugins.PopupManager.Instance.HideAllPopup(null);
            game.Settle();
        }
    }

    /// <summary>
    /// The assertion also catches a scene that loads but sends the player elsewhere within two
    /// seconds.
    /// </summary>
    static void Visit(TestGame game)
    {
        game.Load("Start");
        game.Run(20);
        foreach (var scene in new[] { "Home", "ChoseLevel", "Upgrade" })
        {
            game.Load(scene);
            game.Run(2);
            Assert.Equal(scene, Scenes.Current);
        }
    }
}
