/*
 * Plays campaign levels to the win with a steered ship, and checks in the level data where
 * formations end up. The playing tests go through Play, which sets level and difficulty in the
 * game's statics, loads the scene and then polls the game. At each poll Hunt moves the ship and
 * Play notes which wave is on. The formation test flies nothing and only reads wave records.
 */
namespace Torvane;

public class CampaignWaveTests
{
    const int StrongGun = 15;

    public static TheoryData<int> EachLevel => [.. Chapter.All.SelectMany(static chapter => chapter.WrittenLevels)];

    /// <summary>One of the first, and those that are new.</summary>
    public static TheoryData<int> SomeLevels => [1, 7, .. Chapter.All[^1].LevelNumbers];

    [Theory, MemberData(nameof(SomeLevels))]
    public void Every_wave_of_a_level_runs_to_its_end(int level) => Play(level, LevelCaimpaign.Medium);

    [Theory, MemberData(nameof(EachLevel)), Trait("Category", "Long")]
    public void So_it_does_in_all_levels_and_difficulties(int level)
    {
        Play(level, LevelCaimpaign.Medium);
        Play(level, LevelCaimpaign.Hard);
        Play(level, LevelCaimpaign.Crazy);
    }

    /// <summary>Whoever stays in a formation can be shot from where the ship can go, and is seen.</summary>
    [Theory, MemberData(nameof(EachLevel))]
    public void No_enemy_hides_beside_the_field(int level)
    {
        // The sideways limit shrinks with the sway: a sway of 0.5 leaves 3.6 - 0.5 = 3.1, while
        // one of 0.2 leaves the limit at 3.3.
        const float Reach = 3.3f, Edge = 3.6f, Top = 5.4f;
        using var game = new TestGame();
        var file = LevelFile.Find("Level" + level);
        for (var number = 1; number <= file.Waves.Count; number++)
        {
            if (!file.Waves[number - 1].ContainsKey("groups"))
                continue;
            var sway = (file.Waves[number - 1]["sway"] ?? file.Waves[number - 1]["corners"])?[0].GetValue<float>() ?? 0;
            // Of totalPaths only the last point is checked, so the way there may lead outside the
            // limits; of totalPathsV2 all points are.
            foreach (var record in WaveRows.Write(file.Data, number).Select(row => new WaveRecord(row)).Where(record => !record.Flag("loopPath")))
                Assert.All([record.Points("totalPaths", "x", "y")[^1], .. record.Has("totalPathsV2") ? record.Points("totalPathsV2", "xV2", "yV2") : []],
                    place => Assert.True(MathF.Abs(place.X) <= Math.Min(Reach, Edge - sway) && place.Y is > 0 and <= Top, $"{level}-{number}: {place}"));
        }
    }

    /// <summary>A ship that cannot die goes after what is lowest, until the level is won.</summary>
    static void Play(int level, LevelCaimpaign difficulty)
    {
        using var game = new TestGame();
        PilotShips.Equip(level);
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, (int)difficulty);
        var waves = LevelContent.Find("Level" + level).Sample.Get<LevelManager>().waveLength;
        game.Load("Level");
        var seen = new HashSet<int>();
        Assert.True(game.RunUntil(() =>
        {
            Hunt();
            // A wave counts only while an enemy, a stone or a HeroCircle is there, so one that
            // passes empty stays missing from the set.
            if (LevelManager.GetWaveIndex() < waves
                && (GameManager.aliveEnemies.Count + GameManager.aliveStones.Count > 0 || Scenes.Find<HeroCircle>() != null))
                seen.Add(LevelManager.GetWaveIndex());
            return GameManager.state == GameManager.State.WaitWin;
        }, atMost: 600), $"The level hangs in wave {LevelManager.GetWaveIndex() + 1}.");
        // Winning is not enough: three waves must have left exactly 0, 1 and 2.
        Assert.Equal(Enumerable.Range(0, waves), seen.Order());
    }

    static void Hunt()
    {
        if (PlayerController.Instance is not { } ship || GameManager.Instance.countMove != 2)
            return;
        const float Step = 0.12f, Side = 3.6f, Top = 6.4f, Home = -4;
        Player.Instance.SetInvul(1);
        ship.levelBull = ship.levelBulletSave = StrongGun;
        var at = ship.Transform.Position;
        at.Y = Math.Min(at.Y, Home); // some enemies pull it up
        // With nothing to hunt, prey is the ship's own position, so the step below becomes zero.
        var prey = GameManager.aliveEnemies.Where(static enemy => enemy.enableDamage).Select(static enemy => enemy.VisualTransform.Position)
            .Where(place => place.Y > at.Y && place.Y < Top && MathF.Abs(place.X) < Side).OrderBy(place => place.Y).FirstOrDefault(at);
        // Prey 1.0 to the right moves the ship 0.12, prey 0.05 away only 0.05, so it does not
        // overshoot.
        ship.Transform.Position = at with { X = at.X + Math.Clamp(prey.X - at.X, -Step, Step) };
    }
}
