namespace Torvane;

/// <summary>
/// The back key, and nobody else listens to it. Each scene has one of these, whose type says which screen it is and so where back leads.
/// One press does one thing: it closes what lies on top, or it leaves the screen.
/// </summary>
public partial class EventBackButton : Singleton<EventBackButton>
{
    const double Hasty = 0.5; // seconds between two presses

    /// <summary>A result is on the screen, and the key leaves it.</summary>
    public static bool endGameSuccess;

    /// <summary>One of the screens below. Without one the key only closes popups.</summary>
    public int type = Nowhere;

    public SceneObject popupDragonNestGameplay;

    static double pressedAt = double.MinValue;
    static bool isHasty;

    static PopupManager Popups => PopupManager.Instance;

    protected override void OnWake() => endGameSuccess = false;

    protected override void OnFrame()
    {
        if (!Input.Up(Key.Escape))
            return;
        Input.Use(Key.Escape);
        if (!WaitScene.IsLeaving)
            HandlerClick();
    }

    public void HandlerClick()
    {
        SoundManager.PlayClick();
        (isHasty, pressedAt) = (Time.Real - pressedAt < Hasty, Time.Real);
        if (IsShown(popupDragonNestGameplay))
            popupDragonNestGameplay.SetActive(false);
        else if (!TutorialMode.SendAway() && !IsHeld() && !CloseOverlay())
            GoBack();
    }

    /// <summary>There are moments that the player must not leave.</summary>
    static bool IsHeld() =>
        GAMESTATE.isWaitting || GameContext.Instance.isTutorial || GameContext.Instance.isRestrickBackSurvival || ItemManager.isBigEventMatrix
        || ItemManager.isTutorial && PopupManager.IsScreenFree || ItemManager.isUsingFusion || Popups.Top is { IsUnseen: true };

    /// <summary>What lies over all popups. The daily gift comes by itself, and nothing else until it has gone.</summary>
    static bool CloseOverlay()
    {
        if (UIItemInfo.isShow)
            UIItemInfo.ClickClose();
        else if (UIRewardAll.GoOn() || UIRewardAll.HasJustGone)
            return true;
        else if (!ItemManager.isShowDailyGift)
            return false;
        else if (UIDailyGiftNew.hasInstance)
            UIDailyGiftNew.Instance.Hide();
        return true;
    }

    static bool IsShown(SceneObject part) => part != null && part.Active;
}
