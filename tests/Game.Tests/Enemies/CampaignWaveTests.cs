/*
 * Plays levels 1 to 12 through with a protected, strongly armed ship and checks that enemies or
 * stones were alive in every wave from 0 to the last. Hunt steers at each poll of RunUntil, which
 * stops at 600 and then names the wave that hangs.
 */
namespace Torvane;

public class CampaignWaveTests
{
    const int Levels = 12, StrongGun = 15;

    public static TheoryData<int> EachLevel => [.. Enumerable.Range(1, Levels)];

    /// <summary>A ship that cannot die goes after what is lowest, until the level is won.</summary>
    [Theory, MemberData(nameof(EachLevel))]
    public void Every_wave_of_a_level_runs_to_its_end(int level)
    {
        using var game = new TestGame();
        GameManager.levelScene = level;
        var waves = LevelContent.Find("Level" + level).Sample.Get<LevelManager>().waveLength;
        // A fourth, eighth or twelfth level without its boss data is played with one wave less,
        // and the message about it is expected.
        if (level % 4 == 0 && !Content.Exists($"DataBossCampaign/LevelBoss{level}-1"))
        {
            game.Expect("is missing");
            waves--;
        }
        game.Load("Level");
        var seen = new HashSet<int>();
        Assert.True(game.RunUntil(() =>
        {
            Hunt();
            if (GameManager.aliveEnemies.Count + GameManager.aliveStones.Count > 0)
                seen.Add(LevelManager.GetWaveIndex());
            return GameManager.state == GameManager.State.WaitWin;
        }, atMost: 600), $"The level hangs in wave {LevelManager.GetWaveIndex() + 1}.");
        Assert.Equal(Enumerable.Range(0, waves), seen.Order());
    }

    static void Hunt()
    {
        if (PlayerController.Instance is not { } ship || GameManager.Instance.countMove != 2)
            return;
        const float Step = 0.12f, Side = 3.6f, Top = 6.4f;
        // Renewed at each poll, so that the protection does not run out.
        Player.Instance.SetInvul(1);
        ship.levelBull = ship.levelBulletSave = StrongGun;
        var at = ship.Transform.Position;
        // With no prey above the ship and within the bounds, its own place is the default, and the
        // step comes to 0.
        var prey = GameManager.aliveEnemies.Select(enemy => enemy.VisualTransform.Position)
            .Where(place => place.Y > at.Y && place.Y < Top && MathF.Abs(place.X) < Side).OrderBy(place => place.Y).FirstOrDefault(at);
        ship.Transform.Position = at with { X = at.X + Math.Clamp(prey.X - at.X, -Step, Step) };
    }
}
