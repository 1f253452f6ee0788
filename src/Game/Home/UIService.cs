/*
 * Runs the service popup of the home screen. Entries pairs each icon and text with a handler and
 * with whether its target is there, and the template makes tiles from it. Some handlers open the
 * next popup over this one, others hand it to Hide as a callback. The home screen's avatar is put
 * away in OnBegin and brought back in OnDestroyed. Behind the version number a code can be typed
 * that raises the player's level.
 */
using System.Runtime.InteropServices;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The service panel of the home screen: the player's id, settings, help, and the rest that no other button leads to.</summary>
public partial class UIService : SingletonPopup<UIService>
{
    /// <summary>
    /// The least level that a right code leads to.
    /// </summary>
    const int ReviewLevel = 30;

    public SceneObject panelReview;
    public TextBox txtCode;

    /// <summary>An entry is there when what it leads to is.</summary>
    (string Icon, string Key, Action Click, bool IsThere)[] Entries =>
    [
        ("settings", "title_settings", ClickSetting, true),
        ("help", "btn_support", ClickAbout, Has<AboutUs>()),
        ("gift", "btn_daily_gift", ClickDailyGift, Has<UIDailyGiftNew>()),
        ("ticket", "btn_gift_code", ClickGiftCode, Has<UIFirstOpenGiftCode>()),
        ("friends", "btn_invite_fr", ClickInviteFacebook, Has<UIInviteFriends>()),
        ("chat", "btn_community", ClickSocial, Has<PopupSocialNetwork>()),
        ("mail", "btn_feedback", ClickFeedback, ServiceSettings.Instance.feedback != ""),
        ("star", "btn_rate", ClickRate, ServiceSettings.Instance.store != ""),
        ("video", "btn_videos", ClickYoutube, ServiceSettings.Instance.video != ""),
        ("world", "btn_news", ClickTwitter, ServiceSettings.Instance.shortMessages != ""),
        ("planet", "btn_more_games", ClickMore, Has<MoreAdsControllerPopup>()),
        ("medal", "btn_social_vote", ClickSocialVote, Has<UISocialVote>()),
        ("search", "btn_support_tools", OnClickSupport, GameManager.isInspector && Has<UISupport>()),
    ];

    public static void Show() => Instance.Show(null, true, null, false);

    protected override void OnBegin() => ShowAvatar(false);

    protected override void OnDestroyed()
    {
        ItemManager.isHome = true;
        // While isVipShow is on, the avatar stays away even though this panel goes.
        if (!ItemManager.isVipShow)
            ShowAvatar(true);
    }

    public void ClickSetting()
    {
        SoundManager.PlayClick();
        UISetting.Show();
    }

    public void ClickAbout()
    {
        SoundManager.PlayClick();
        AboutUs.Show();
    }

    public void ClickDailyGift()
    {
        SoundManager.PlayClick();
        ItemManager.isHome = true;
        UIDailyGiftNew.Show(HomeController.dayReturn, true);
    }

    public void ClickGiftCode()
    {
        // Brings the avatar back before the next popup, without asking for isVipShow as
        // OnDestroyed does.
        ShowAvatar(true);
        SoundManager.PlayClick();
        Hide(UIFirstOpenGiftCode.Show);
    }

    public void ClickInviteFacebook()
    {
        SoundManager.PlayClick();
        UIInviteFriends.Show();
    }

    public void ClickSocial()
    {
        SoundManager.PlayClick();
        PopupSocialNetwork.Show();
    }

    public void ClickFeedback()
    {
        SoundManager.PlayClick();
        // Version, processor architecture and system go into the subject, so that a report tells
        // where it comes from.
        Links.Mail(ServiceSettings.Instance.feedback,
            $"Feedback for Kestrune (Desktop) version ({WKUtils.AppVersion}) - {RuntimeInformation.OSArchitecture} - {RuntimeInformation.OSDescription}");
    }

    public void ClickRate()
    {
        SoundManager.PlayClick();
        Links.Open(ServiceSettings.Instance.store);
    }

    public void ClickYoutube()
    {
        SoundManager.PlayClick();
        Links.Open(ServiceSettings.Instance.video);
    }

    public void ClickTwitter()
    {
        SoundManager.PlayClick();
        Links.Open(ServiceSettings.Instance.shortMessages);
    }

    public void ClickMore()
    {
        ItemManager.isHome = true;
        SoundManager.PlayClick();
        MoreAdsControllerPopup.Show();
    }

    public void ClickSocialVote()
    {
        SoundManager.PlayClick();
        Hide(UISocialVote.Show);
    }

    /// <summary>
    /// Its entry asks for isInspector as well as for the popup.
    /// </summary>
    public void OnClickSupport()
    {
        SoundManager.PlayClick();
        Hide(UISupport.Show);
    }

    /// <summary>Behind the version's number.</summary>
    public void ClickReview()
    {
        // Without a code in the settings the version number does nothing, not even click.
        if (ServiceSettings.Instance.reviewCode == "")
            return;
        SoundManager.PlayClick();
        panelReview.SetActive(true);
    }

    public void ClickOkReview()
    {
        SoundManager.PlayClick();
        panelReview.SetActive(false);
        // Compared letter by letter, so capitals and spaces count. After a wrong code the box is
        // emptied and the sheet is already hidden, so another try starts at the version number.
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
        // Raises but does not lower: level 12 becomes 30, level 45 stays 45.
        var level = Math.Max(ReviewLevel, DecodeData.Get(GAMESTATE.LEVEL));
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // The label on the home screen is written directly to match the new level, if that screen
        // and its label are there.
        if (HomeController.instanceExists && HomeController.Instance.txtLevelMax != null)
            HomeController.Instance.txtLevelMax.Text = Text("txt_lv_x", level);
        ToastManager.Show(Text("txt_successful"));
    }

    /// <summary>
    /// Asks for the content under the kind of path that the templates carry, "PopUps/" and then the
    /// name made from the type. Entries uses it to leave out what has no popup.
    /// </summary>
    internal static bool Has<T>() where T : BasePopup => Content.Exists("PopUps/" + Singletons.FullName(typeof(T)));

    /// <summary>
    /// Does nothing where there is no home screen; instanceExists is asked before Instance is
    /// touched.
    /// </summary>
    static void ShowAvatar(bool isShown)
    {
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(isShown);
    }
}
