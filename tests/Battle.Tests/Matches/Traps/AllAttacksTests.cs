/*
 * Sends every attack and every drone of other players into a level flown by the bot and checks
 * that the game still plays and nothing of them stays behind. The constructor sets the launch
 * options before the level loads and makes the ship invulnerable, so that it outlives them all.
 */
namespace Torvane.Tests;

/// <summary>Whatever another player can send, one after another into a running battle that a pilot flies.</summary>
public sealed class AllAttacksTests : IDisposable
{
    readonly TestGame game = new();

    public AllAttacksTests()
    {
        const int Level = 30;
        LaunchOptions.Current = new() { Bot = true, Scene = "Level", Level = Level };
        GameManager.levelScene = Level;
        game.Load("Level");
        game.Run(5);
        TrapManager.InitInstance();
        Player.Instance.SetInvul(1000);
    }

    public void Dispose()
    {
        // The options are static and would otherwise make later tests start with the bot.
        LaunchOptions.Current = new();
        game.Dispose();
    }

    /// <summary>
    /// Evaluated anew at each reading, so it tells what is on the field at that moment.
    /// </summary>
    static IEnumerable<string> Seen =>
        Scenes.FindAll<SpriteRenderer>().Where(static sprite => sprite.Running && sprite.Host.Active).Select(static sprite => sprite.Picture?.Path ?? "")
            .Where(static picture => picture.StartsWith("rivals/", StringComparison.Ordinal) || picture.StartsWith("traps/", StringComparison.Ordinal));

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(13)]
    public void Each_plays_to_its_end_and_leaves_nothing(int level)
    {
        const float Between = 2.5f, Longest = 45;
        foreach (var attack in PvpAttack.All)
        {
            attack.Strike(level);
            game.Run(Between);
        }
        // Without this the check for leftovers would pass even if no attack had ever appeared.
        Assert.NotEmpty(Seen);
        for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
        {
            // Odd drones come in look 4, even ones in look 2.
            Assert.True(TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin: drone % 2 * 2 + 2, level));
            game.Run(Between / 2);
        }
        game.Run(Longest);
        Assert.Equal(GameManager.State.Playing, GameManager.state);
        Assert.Equal([], Seen.Distinct());
        Assert.Empty(Scenes.FindAll<DronePVPSkill>());
    }
}
