/*
 * Holds back the first battle until the ship has flown in and the player has touched the screen,
 * then starts the waves after a short delay. RunTutorial tells whether the tutorial can go on and
 * hides a hint that has stood too long in a pause. WaitsForFirstTouch gives true until the touch
 * comes.
 */
namespace Torvane;

/// <summary>What is different in the first battle of all: it waits for the player's first touch.</summary>
public partial class PlayerController
{
    const float ForgetHintAfter = 10, FirstWaveAfter = 1.5f;

    /// <summary>The ship has flown in.</summary>
    public bool enableTouchTutorial;

    bool isTutorial;
    /// <summary>
    /// Any negative value means that no pause is being timed.
    /// </summary>
    double pausedAt = -1;

    public void ShowWaveTutorial() => LevelManager.Instance.ShowAllCampainWave();

    bool RunTutorial()
    {
        if (GameContext.Instance.showReInstallPopup)
        {
            Host.SetActive(false);
            return false;
        }
        if (!enableTouchTutorial)
            return false;
        if (!ItemManager.isPause)
            pausedAt = -1;
        else if (pausedAt < 0)
            pausedAt = Time.Real;
        else if (tutorialManager != null && Time.Real - pausedAt > ForgetHintAfter)
            tutorialManager.HideTutorial();
        return true;
    }

    bool WaitsForFirstTouch()
    {
        if (tutorialManager == null || !tutorialManager.checkFirstTouch)
            return false;
        if (!isDragging && !checkPoint)
            return true;
        // Cleared first, so the waves are started once.
        tutorialManager.checkFirstTouch = false;
        tutorialManager.HideTutorial();
        After(FirstWaveAfter, ShowWaveTutorial);
        return false;
    }
}
