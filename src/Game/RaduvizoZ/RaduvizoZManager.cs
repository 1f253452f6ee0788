namespace Torvane;

/// <summary>The roguelite mode between its runs.</summary>
[StandIn]
public partial class RaduvizoZManager : Component
{
    public static RaduvizoZManager Instance;

    /// <summary>How the panels that are open are closed.</summary>
    public static readonly Stack<Action> CloseActions = new();

    public LevelPathSO curLevelPathSO = new();
    public List<string> WaveDataIds = [];

    public RaduvizoZ.CONSTANTS.GAMESTATE GameState_;

    /// <summary>The chapter that is played.</summary>
    public ChapterDataSO ChapterDataSO { get; } = new();

    public void StartWave(int wave) { }
    public void SetGameState(int state) { }

    protected override void OnWake() => Instance = this;

    public void EndGame(bool isWin) { }

    /// <summary>What a lethal hit takes in the present wave.</summary>
    public float WaveDamageEvaluate() => 1;

    public static void CheckingCurrentSeason() { }
    public void RandomizeEnemySkin(Enemy enemy, int type) { }
}
