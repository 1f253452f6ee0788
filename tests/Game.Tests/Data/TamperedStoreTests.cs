using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Torvane.Tests;

/// <summary>Nothing that somebody writes into his save may keep the game from starting.</summary>
public partial class TamperedStoreTests
{
    [GeneratedRegex("^-?\\d{15,}$")]
    private static partial Regex Moment();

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
        foreach (var (key, _) in data["ints"].AsObject().ToArray())
            data["ints"][key] = number;
        foreach (var (key, value) in data["strings"].AsObject().ToArray())
            if (Encoded().IsMatch((string)value))
                data["strings"][key] = DecodeData.EncodeValue(number);
            else if (Moment().IsMatch((string)value))
                data["strings"][key] = $"{moment}";
        Assert.True(WKEncryptedData.SetDataString(data.ToJsonString()));
        game.Restart();
        Visit(game);
    }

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
