namespace Torvane;

/// <summary>What is different in the first battle of all: it waits for the player's first touch.</summary>
public partial class PlayerController
{
    const float ForgetHintAfter = 10, FirstWaveAfter = 1.5f;
    const float HasFlown = 2; // a hand that only trembles has not tried to fly

    /// <summary>The ship has flown in.</summary>
    public bool enableTouchTutorial;

    bool isTutorial;

    public void ShowWaveTutorial() => LevelManager.Instance.ShowAllCampainWave();

    bool RunTutorial()
    {
        if (!enableTouchTutorial)
            return false;
        var context = GameContext.Instance;
        if (context.isPause && Time.Real - context.pauseTime > ForgetHintAfter && tutorialManager != null)
            tutorialManager.HideTutorial();
        return true;
    }

    bool WaitsForFirstTouch()
    {
        if (tutorialManager == null || !tutorialManager.checkFirstTouch)
            return false;
        if (!isDragging && !checkPoint && flown < HasFlown && !WKPlayerAI.isEnabled)
            return true;
        tutorialManager.checkFirstTouch = false;
        tutorialManager.HideTutorial();
        After(FirstWaveAfter, ShowWaveTutorial);
        return false;
    }
}
