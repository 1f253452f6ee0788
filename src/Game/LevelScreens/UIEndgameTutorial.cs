/*
 * Celebrates the end of the tutorial as soon as it is enabled, and on the button's click stores
 * the progress before it hands over to the battle screen.
 */
namespace Torvane;

/// <summary>The result of the tutorial level: its one way leads on.</summary>
public class UIEndgameTutorial : Component
{
    public void ClickNext()
    {
        // The result dialog reads its stars from this key, so level 1 counts one.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 1, 1);
        DecodeData.Set(GAMESTATE.LEVEL, 2);
        UIGameplay.instance.ClickHomeWin();
    }

    protected override void OnEnabled()
    {
        SoundManager.instance.PlayMusic(GAMESTATE.MUSIC_VICTORY2, false);
        AnalysticManager.LogEvent_TutorialComplete();
        UIRewardAll.ShowOnlyAnim(TypeRewardAll.GOLD);
        UIGameplay.instance.bgDark.SetActive(true);
    }
}
