namespace Torvane;

/// <summary>The manager of a battle scene. Nothing of it exists outside battles.</summary>
[StandIn]
public partial class GameManager : Component
{
    public enum State
    {
        GameOver, Playing, StartGame, Pause, WaitWin, Win, WinMulti, LoseMulti, DontLoadMulti, Die, Lose4PvP, Win4Pvp, WinSurvival,
        LoseSurvival, DieSurvivalSquad,
    }

    public static int levelScene = 1;
    public static float oriFixedDeltaTime = 0.02f;
    public static float screenHalfWidth = 3.6f, screenHalfHeight = 6.4f;
    public static ExtraConfig.PXC pxc;

    static GameManager _instance;

    /// <summary>1 while the ship flies in, 2 while the player steers it, 3 to 5 in the leaving and special phases.</summary>
    public int countMove;

    public static GameManager Instance => _instance != null ? _instance : _instance = Scenes.Find<GameManager>();

    /// <summary>Neither searches nor makes one.</summary>
    public static bool hasInstance => _instance != null;

    public static State state { get; set; } = State.StartGame;

    public static bool isPlaying => false;

    public static bool isInspector => false;

    public static bool IsInsideScreen(Vector2 position, Vector2 offset) =>
        MathF.Abs(position.X + offset.X) <= screenHalfWidth && MathF.Abs(position.Y + offset.Y) <= screenHalfHeight;

    /// <summary>Fills pools step by step; the callback hears how many steps are left after its own.</summary>
    public void QueueProgPool(int count, Action<int> callback)
    {
        while (count > 0)
            callback(--count);
    }
}
