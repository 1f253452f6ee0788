/*
 * Runs the service panel and what its buttons do. Entries ties each button to a handler and to the
 * condition under which Build shows it. OnBegin puts the home screen's avatar away and keeps the
 * gift's badge up to date, and OnDestroyed undoes the former. A second path leads from ClickReview
 * over a hidden sheet to ClickOkReview and, with the right code, to OpenLevels.
 */
using System.Runtime.InteropServices;

namespace Torvane;

/// <summary>The service panel of the home screen: the player's id, settings, help, and the rest that no other button leads to.</summary>
public partial class UIService : SingletonPopup<UIService>
{
    const int ReviewLevel = 30;

    public SceneObject panelReview;
    public TextBox txtCode;
    public Badge notiGift;

    /// <summary>The sign of the day's gift, for who closed it before he took it.</summary>
    public static int GiftSign => TimeFromToGoogle.hasTimeGoogle && HomeController.IsDailyGiftWaiting ? 1 : 0;

    /// <summary>An entry is there when what it leads to is.</summary>
    (string Icon, string Key, Action Click, bool IsThere)[] Entries =>
    [
        ("settings", "title_settings", ClickSetting, true),
        ("mail", "btn_sign_in", HomeController.ClickFirstLoginFB, HomeController.MaySignIn),
        ("help", "btn_support", ClickAbout, true),
        ("gift", "btn_daily_gift", ClickDailyGift, true),
        ("ticket", "btn_gift_code", ClickGiftCode, true),
        ("friends", "btn_invite_fr", ClickInviteFacebook, InviteFriends.IsThere),
        ("chat", "btn_community", ClickSocial, PopupSocialNetwork.IsThere),
        ("mail", "btn_feedback", ClickFeedback, ServiceSettings.Instance.feedback != ""),
        ("star", "btn_rate", ClickRate, ServiceSettings.Instance.store != ""),
        ("video", "btn_videos", ClickYoutube, ServiceSettings.Instance.video != ""),
        ("world", "btn_news", ClickTwitter, ServiceSettings.Instance.shortMessages != ""),
        ("planet", "btn_more_games", ClickMore, CrossAdsManager.MoreGames.Length > 0),
        ("medal", "btn_social_vote", ClickSocialVote, ItemManager.PlayerLevel >= TZScript.UI.UIWatchNews.FromLevel),
        ("search", "btn_support_tools", OnClickSupport, GameManager.isInspector),
    ];

    public static void Show() => Instance.Open();

    protected override void OnBegin()
    {
        ShowAvatar(false);
        // The gift can be taken, or the time become known, while the panel is open, so the badge
        // is counted anew by a timer and not just when its tile is made.
        Every(1, 1, () => notiGift.Count = GiftSign);
    }

    protected override void OnDestroyed()
    {
        ItemManager.isHome = true;
        // While isVipShow is set the avatar stays away, even though the panel is gone.
        if (!ItemManager.isVipShow)
            ShowAvatar(true);
    }

    /// <summary>Back leaves the panel for a code first.</summary>
    public override void Hide()
    {
        // With the sheet open, one call closes only the sheet and a second one the panel. Code
        // that wants the panel gone has to put the sheet away first.
        if (panelReview.ActiveSelf)
            panelReview.SetActive(false);
        else
            base.Hide();
    }

    public void ClickSetting() => UISetting.Show();

    public void ClickAbout() => AboutUs.Show();

    public void ClickDailyGift()
    {
        ItemManager.isHome = true;
        UIDailyGiftNew.Show();
    }

    public void ClickGiftCode()
    {
        // Brings the avatar back at once and whatever isVipShow says, unlike OnDestroyed.
        ShowAvatar(true);
        // Show has two overloads; the one without a code fits here, so the dialog opens with an
        // empty box.
        Hide(UIDialogGiftCode.Show);
    }

    public void ClickInviteFacebook() => InviteFriends.Show(false, null);

    public void ClickSocial() => PopupSocialNetwork.Show();

    /// <summary>
    /// The text names the game's version, the processor's architecture and the system, so that a
    /// report tells what it was written on.
    /// </summary>
    public void ClickFeedback() => Links.Mail(ServiceSettings.Instance.feedback,
        $"Feedback for Kestrune (Desktop) version ({WKUtils.AppVersion}) - {RuntimeInformation.OSArchitecture} - {RuntimeInformation.OSDescription}");

    public void ClickRate() => Links.Open(ServiceSettings.Instance.store);

    public void ClickYoutube() => Links.Open(ServiceSettings.Instance.video);

    public void ClickTwitter() => Links.Open(ServiceSettings.Instance.shortMessages);

    public void ClickMore()
    {
        ItemManager.isHome = true;
        MoreAdsControllerPopup.Show();
    }

    /// <summary>
    /// The vote is passed as what to do after hiding, so it takes the panel's place. Settings, help
    /// and the communities open without hiding it.
    /// </summary>
    public void ClickSocialVote() => Hide(UISocialVote.Show);

    public void OnClickSupport() => Hide(UISupport.Show);

    /// <summary>Behind the version's number.</summary>
    public void ClickReview() => panelReview.SetActive(ServiceSettings.Instance.reviewCode != "");

    /// <summary>
    /// ClickReview opens the sheet only when a review code is set, so by that way an empty one is
    /// never compared.
    /// </summary>
    public void ClickOkReview()
    {
        // Closed for either outcome: a wrong code leaves the player on the panel and has to be
        // begun again from the version's number.
        panelReview.SetActive(false);
        // An exact comparison: case and spaces count, as nothing is trimmed.
        if (txtCode.Text != ServiceSettings.Instance.reviewCode)
        {
            txtCode.Text = "";
            ToastManager.Show(Text("txt_wrong_password"));
            return;
        }
        Hide(OpenLevels);
    }

    /// <summary>Whoever has come further stays there.</summary>
    static void OpenLevels()
    {
        // Level 12 becomes 30, while level 45 stays 45.
        var level = Math.Max(ReviewLevel, ItemManager.PlayerLevel);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // The level is stored by now; the label on the home screen only has to follow, and only if
        // both exist.
        if (HomeController.instanceExists && HomeController.Instance.txtLevelMax != null)
            HomeController.Instance.txtLevelMax.Text = Text("txt_level_short", level);
        ToastManager.Show(Text("txt_successful"));
    }

    static void ShowAvatar(bool isShown)
    {
        // Without a home screen nothing happens, so OnDestroyed may run after that has gone.
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(isShown);
    }
}
