namespace Torvane;

/// <summary>A battle that was started from the command line: its level, who plays it, and how it stands at the end.</summary>
public sealed class LaunchedBattle : Component
{
    static bool isLevelTaken;

    protected override void OnWake()
    {
        var options = LaunchOptions.Current;
        // The battles after the first choose their own levels.
        if (options.Level > 0 && !isLevelTaken)
        {
            isLevelTaken = true;
            GameManager.levelScene = options.Level;
            // Who has played nothing yet has come this far.
            if (DecodeData.Get(GAMESTATE.LEVEL) == 0)
                DecodeData.Set(GAMESTATE.LEVEL, options.Level);
        }
        if (options.Bot)
            WKPlayerAI.Switch(true);
    }

    protected override void OnQuit()
    {
        LaunchOptions.Current.Level = GameManager.levelScene;
        LaunchOptions.Current.State = GameManager.state.ToString();
    }
}
