namespace Torvane;

/// <summary>A battle without enemies, and the ship in it.</summary>
public sealed class ShipGame : IDisposable
{
    readonly TestGame game = new();
    readonly bool noBarrier = UpdateProfileBehaviour.config.disBarr2;
    readonly int barrier = UpdateProfileBehaviour.config.barrVer;

    public ShipGame(string scene = "Level", int ship = 1, Action before = null)
    {
        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        ItemManager.startShip = ship - 1;
        before?.Invoke();
        game.Load(scene);
        Assert.True(game.RunUntil(() => Battle.countMove == 2, 5));
    }

    public GameManager Battle => GameManager.Instance;

    public Player Ship => Player.Instance;

    public PlayerController Gun => PlayerController.Instance;

    public TestGame Game => game;

    public void Run(double seconds) => game.Run(seconds);

    public void Step() => game.Step();

    /// <summary>Something larger than can be evaded hits the ship.</summary>
    public void Hit(EBull bullet = null) => Ship.TakeHit(bullet, 5, "test");

    public void Dispose()
    {
        // The record outlives the scene, and no test may find it changed.
        (UpdateProfileBehaviour.config.disBarr2, UpdateProfileBehaviour.config.barrVer) = (noBarrier, barrier);
        game.Dispose();
    }
}
