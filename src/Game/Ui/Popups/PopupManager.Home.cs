namespace Torvane.ZELPlugins;

/// <summary>What popups mean for the home screen, and the profile that many screens open.</summary>
public partial class PopupManager
{
    bool isCanvasCamShown, everLoaded_Profile;

    /// <summary>True where a player's profile is open right under the top popup.</summary>
    public bool IsProfileAt2ndTop() => UIFriendLeaderboard.hasInstance && popupStacks.ElementAtOrDefault(1) == UIFriendLeaderboard.Instance;

    public void Show_Profile(User user, Picture avatar, bool isUser, string rankGlobal, string rankCountry)
    {
        Run(Open());

        IEnumerator<Wait> Open()
        {
            // The first time it takes a moment to put it together.
            if (!everLoaded_Profile)
            {
                everLoaded_Profile = true;
                WaitScene.ShowLoading();
                yield return Wait.Frame;
            }
            UIFriendLeaderboard.Instance?.Show(user, avatar, isUser, rankGlobal, rankCountry);
            WaitScene.HideLoading();
        }
    }

    /// <summary>The home screen has its ship and avatar back once nothing covers it.</summary>
    internal void CheckBackOnHome()
    {
        if (ItemManager.isHome && popupStacks.Count == 0 && !ItemManager.isVipShow && HomeController.instanceExists)
            HomeController.Instance.OnGoBackToHome();
    }

    /// <summary>Under a popup that covers it whole, the home screen need not be drawn.</summary>
    void RestHome()
    {
        var isShown = false;
        foreach (var popup in popupStacks)
            isShown |= popup != null && popup.requiresCanvasCam && popup.IsShowed && !popup.isAnimatingShow;
        if (isShown == isCanvasCamShown)
            return;
        isCanvasCamShown = isShown;
        if (HomeController.instanceExists && HomeController.Instance.canvas is { } home)
            (home.Get<CanvasGroup>() ?? home.Host.AddComponent<CanvasGroup>()).Alpha = isShown ? 0 : 1;
    }
}
