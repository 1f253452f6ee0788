/*
 * Flies a generated list of waves that depends on the player's CP range. Parts puts the generator
 * into the scene, LoadWaves fills its list, and ShowWave, Known and the boss HP all read that list
 * through Run. The run is opened in Begin and reported when the player leaves.
 */
namespace Torvane;

/// <summary>A run in which the same waves await everybody of one strength. Who has flown them all has won.</summary>
sealed class TournamentMode() : StreamMode(GamePlayMode.Tournament, "GameTournament", "LoadingGameTournament")
{
    const int Batch = 20, Waves = 1000;

    static TournamentLevelGenerator Run => TournamentLevelGenerator.Instance;

    public override IEnumerable<SceneObject> Parts() => [new("Tournament") { new TournamentLevelGenerator() }, LevelManager.Waves()];

    public override void AddResults(UIGameplay screen) => screen.dialogEndless = ShortResult.Add<DialogEndTour>(screen);

    /// <summary>What was flown counts: the run was paid for.</summary>
    public override Action WayOut => static () =>
    {
        // The result is sent before the scene changes.
        GameManager.Instance.SendEndGameTournament();
        WaitScene.LoadScene("Tournament");
    };

    public override void Begin(LevelManager waves, bool fromLastSave)
    {
        TournamentHandler.BeginRun();
        base.Begin(waves, fromLastSave);
    }

    public override int Known => Run.levels.Count;

    public override int ReviveGold => Torvane.ReviveGold.TourReviveGold(RoomManager.CalcCPRange());

    public override void LoadWaves(LevelManager waves)
    {
        // Init sets the range that GenerateLevel works with, and LoadBatch needs the finished
        // list. A wave with any bossHP is loaded as a boss.
        Run.Init(RoomManager.CalcCPRange());
        Run.GenerateLevel();
        waves.waveLength = Waves;
        waves.LoadBatch(Batch, Run.levels, static wave => (wave.levelName, wave.bossHP != 0));
    }

    public override void ShowWave(LevelManager waves)
    {
        var at = waves.waveIndex;
        // waveIndex counts from 0, so reaching the list's length means that every wave has been
        // flown: the battle waits for the win and nothing is assigned.
        if (at >= Run.levels.Count)
        {
            GameManager.state = GameManager.State.WaitWin;
            return;
        }
        waves.Assign();
        waves.coutWave = at + 1;
        if (Run.levels[at].bossHP != 0 && waves.assignedWaveObj != null)
            LevelManager.SetBossHP(waves.assignedWaveObj, Run.levels[at].bossHP, 0, splitHpMultiBoss: true);
    }
}
