namespace Torvane;

static class TestBattle
{
    /// <summary>The first level, just loaded: the ship is flying in, no enemy is there yet.</summary>
    public static TestGame Load(Action before = null)
    {
        var game = new TestGame();
        GameManager.levelScene = 1;
        before?.Invoke();
        game.Load("Level");
        game.Step(2);
        return game;
    }
}
