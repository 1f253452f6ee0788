namespace Torvane.ZELPlugins;

/// <summary>What popups mean for the home screen, and the profile that many screens open.</summary>
public partial class PopupManager
{
    /// <summary>The home screen has its ship and avatar back once nothing covers it.</summary>
    internal void CheckBackOnHome() { }

    /// <summary>It need not be drawn under a popup that covers it whole.</summary>
    void RestHome() { }

    public void Show_Profile(User user, Picture avatar, bool isUser, string rankGlobal, string rankCountry) { }
}
