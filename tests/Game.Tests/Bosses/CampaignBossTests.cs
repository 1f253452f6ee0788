/*
 * Fights the bosses of levels 4, 8 and 12 at three difficulties, to show that each can be beaten.
 * The ship cannot die, and Follow keeps it under a living part of the boss while the game runs,
 * until WaitWin or the time limit. The phases and clips seen on the way are collected and checked
 * at the end.
 */
namespace Torvane;

/// <summary>The bosses of the campaign, fought by a ship that shoots but cannot die.</summary>
public class CampaignBossTests
{
    const double LongestFight = 300;

    [Theory]
    [InlineData(4, 1), InlineData(4, 2), InlineData(4, 3)]
    [InlineData(8, 1), InlineData(8, 2), InlineData(8, 3)]
    [InlineData(12, 1), InlineData(12, 2), InlineData(12, 3)]
    public void It_can_be_beaten_through_all_its_phases(int level, int difficulty)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (level, difficulty);
        game.Load("BossCampaign");
        game.Step(2);
        Player.Instance.canDie = false;
        var boss = Assert.Single(WKBossController.instances);
        HashSet<int> phases = [];
        HashSet<string> clips = [];
        var beaten = game.RunUntil(() =>
        {
            // Runs inside the condition, so the ship is moved and the phase noted as often as the
            // game asks whether it is over.
            Follow(boss);
            phases.Add(boss.currentPhase);
            clips.Add(boss.currentClipName);
            return GameManager.state == GameManager.State.WaitWin;
        }, LongestFight);
        Console.WriteLine($"{level}-{difficulty}: {Time.SinceLoad:0} s, {string.Join(' ', clips)}, hp {boss.hp}, power {PlayerController.Instance.levelBull}");
        Assert.True(beaten, $"After {LongestFight} s it is in phase {boss.currentPhase} with {boss.hp} health left.");
        // A skipped phase would leave fewer different numbers than there are sets of shots.
        Assert.Equal(boss.phaseShots.Length, phases.Count);
        Assert.Contains("Die", clips);
    }

    /// <summary>Stays below the first part that can be hurt.</summary>
    static void Follow(WKBossController boss)
    {
        // Between phases no part may have health left; the ship then stays where it is.
        if (boss == null || Array.Find(boss.phaseObjects[boss.currentPhase], static part => part.hp > 0) is not { } target)
            return;
        var ship = PlayerController.Instance.Transform;
        ship.Position = ship.Position with { X = target.hitBox.Bounds.Center.X };
    }
}
