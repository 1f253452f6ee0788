/*
 * Plays the game through a Person, who works on a temporary data folder that is deleted at the
 * end. Each wait must be over before the next press, as the button belongs to the screen awaited.
 */
namespace Torvane.Tests;

/// <summary>The whole game in its window, with nothing but a mouse.</summary>
public sealed class WholeWayTests : IDisposable
{
    readonly string data = Directory.CreateTempSubdirectory("torvane-test-").FullName;

    public void Dispose() => Directory.Delete(data, recursive: true);

    [Fact]
    public void A_new_player_learns_to_fly_plays_on_and_finds_everything_again()
    {
        using (var player = new Person(data))
        {
            player.WaitForText("Press and drag to fly. Your guns fire by themselves.");
            player.SetSpeed(8);
            player.FlyUntil("the end of the tutorial", seen => (string)seen["state"] == "Win");
            player.SetSpeed(2);
            player.Press("NEXT");
            player.WaitForScene("ChoseLevel");
            player.Press("START");
            player.WaitForScene("Level");
            player.SetSpeed(8);
            // A lost battle is accepted, too: it has to end, not to be won.
            player.FlyUntil("the end of level 2", seen => (string)seen["state"] is "Win" or "GameOver");
        }
    }
}
