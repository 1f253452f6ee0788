namespace Torvane;

/// <summary>Back in a battle closes popups, pauses and goes on, and leaves a result.</summary>
public partial class EventBackButton
{
    void GoBackInBattle()
    {
        var screen = UIGameplay.instance;
        if (ItemManager.isSpiningEndless)
        {
            if (Popups.popupStacks.TryPeek(out var top) && top is UISpinEndless wheel)
                wheel.ClickSkip();
            return;
        }
        if (ItemManager.isNewChest || ItemManager.isFrozenChest || CloseTopPopup())
            return;
        var isPlaying = GameManager.state == GameManager.State.Playing;
        var shared = Scenes.Find<EndSharedBoss>(); // who gives the battle up reads it while the boss flies on
        if (type == WorldBossBattle && (!isPlaying || shared != null))
            shared?.ClickHome(); // until then the battle's damage is not counted yet
        else if (endGameSuccess && !isPlaying)
            LeaveResult(screen);
        else if (screen != null)
        {
            if (isPlaying)
                GameManager.Instance.SaveEndless();
            screen.GoBack();
        }
    }

    /// <summary>The pause is closed by the battle's screen, which sets the clock going again.</summary>
    static bool CloseTopPopup()
    {
        var stack = Popups.popupStacks;
        if (!stack.TryPeek(out var top) || top is UIPause { IsShowed: true })
            return false;
        if (top is DialogPauseAds { IsShowed: true } ready)
            ready.ClickResume();
        else
            Popups.SequenceHidePopup();
        return true;
    }

    void LeaveResult(UIGameplay screen)
    {
        if (screen != null && screen.uiDoubleGold != null)
            screen.uiDoubleGold.isShowSpinEndgame = false;
        if (type == EventBattle)
        {
            CrossAdsManager.HideFloatAds();
            WaitScene.LoadScene("Event");
        }
        else if (screen != null && screen.InChildren<ShortResult>() is { } result)
            result.ClickHome();
        else if (screen != null)
            screen.ClickHome();
    }
}
