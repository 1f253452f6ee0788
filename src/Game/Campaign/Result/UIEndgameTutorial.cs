/*
 * Ends the tutorial level: enabling it marks the tutorial, plays the victory music, shows the gold
 * animation and darkens the battle screen. ClickNext, also reached by Enter while IsScreenFree
 * holds, hands on to UIGameplay.ClickHomeWin.
 */
namespace Torvane;

/// <summary>The result of the tutorial level: its one way leads on.</summary>
public class UIEndgameTutorial : Component
{
    public void ClickNext() => UIGameplay.instance.ClickHomeWin();

    protected override void OnEnabled()
    {
        Player.KeepFirstTutorial();
        SoundManager.instance.PlayMusic(GAMESTATE.MUSIC_VICTORY2, false);
        AnalysticManager.LogEvent_TutorialComplete();
        UIRewardAll.ShowOnlyAnim(TypeRewardAll.GOLD);
        UIGameplay.instance.bgDark.SetActive(true);
    }

    protected override void OnFrame()
    {
        if (ZELPlugins.PopupManager.IsScreenFree && Input.Down(Key.Enter))
            ClickNext();
    }
}
