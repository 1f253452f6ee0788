/*
 * Puts at most one notice at a time below the bar: a reminder button or a panel about friends.
 * OnBegin calls BeginNotices, which registers the receivers with SocketManager and starts up to
 * two delayed attempts, one for a reminder and one for the friends who are online. Both kinds end
 * in Show, which replaces whatever the field notice holds. The times and counts of reminders are
 * kept in the store, while the friend's id and the action on acceptance live only in this bar.
 */
namespace Torvane;

// Small notices below the bar: one reminder of something free or finished, and news of friends.
public partial class GoldInapp
{
    const float TIME_DELAY_POPUP = 300, TIME_BETWEEN_POPUP = 60; // seconds between two showings of one reminder, and of any
    const float NewsStay = 5, ChallengeStay = 10; // by then nobody waits for an answer any more
    const int MostShowings = 3;

    public enum TypeFriendNoti { ONLINE, MESSAGE, CHALLENGE, FirstTimeOnline }

    /// <summary>What a reminder looks like, where it is counted, when it is due and where it leads.</summary>
    sealed record Reminder(int Number, string TimeKey, string Icon, Func<bool> IsDue, Action Open)
    {
        string CountKey => GAMESTATE.COUNT_NOTI_POPUP + Number;

        /// <summary>
        /// The remainder folds Number into the array, so two reminders whose numbers leave the same
        /// remainder would share one flag.
        /// </summary>
        bool IsTapped => ItemManager.clickNotiPopup[Number % ItemManager.clickNotiPopup.Length] != 0;

        /// <summary>Whether it may be shown now, which then counts as one showing.</summary>
        public bool TryShow()
        {
            var last = WKEncryptedData.GetFloat(TimeKey);
            // A time of 0 means never shown, or reset by a tap. With 100 stored and the clock at
            // 350, only 250 of the 300 seconds have passed, so it stays hidden.
            if (IsTapped || last != 0 && SecondsSince(last) < TIME_DELAY_POPUP || WKEncryptedData.GetInt(CountKey) >= MostShowings || !IsDue())
                return false;
            Stored.AddInt(CountKey, 1);
            WKEncryptedData.SetFloat(TimeKey, (float)Time.Real);
            return true;
        }

        /// <summary>
        /// Clears time and count, so three showings are open again, but the flag set here blocks
        /// TryShow for as long as it stands.
        /// </summary>
        public void Tap()
        {
            WKEncryptedData.SetFloat(TimeKey, 0);
            WKEncryptedData.SetInt(CountKey, 0);
            ItemManager.clickNotiPopup[Number % ItemManager.clickNotiPopup.Length] = 1;
            Instance.HideReminder();
            Open();
        }
    }

    /// <summary>
    /// The order is the priority: the search stops at the first one that may be shown, so the later
    /// ones are not charged a showing.
    /// </summary>
    static readonly Reminder[] reminders =
    [
        new(5, GAMESTATE.TIME_NOTI_FREE_TODAY, "gift", IsFreeTodayDue, UIVideoRecord.Show),
        new(2, GAMESTATE.TIME_NOTI_SPIN, "wheel", static () => LuckySpin.IsFree, GoSpin),
        new(4, GAMESTATE.TIME_NOTI_ACHIVEMENT, "trophy", static () => AchivermentManager.Waiting > 0, static () => WaitScene.LoadScene("Achivement")),
    ];

    /// <summary>The friend of the last notice, and the one who challenges.</summary>
    public string targetUser, oUserId;

    SceneObject notice;
    Action actionYesPvP;

    /// <summary>Tells of a friend, for a while, below the ways to other screens. A challenge can be taken up.</summary>
    public void ShowNotiFriend(TypeFriendNoti type, string friendName, string userId, int avatar, Action whenAccepted = null)
    {
        HideAllNoti();
        targetUser = userId;
        actionYesPvP = whenAccepted;
        // Kept apart from targetUser, which the next message overwrites; AcceptPvPInvite answers
        // this one.
        if (type == TypeFriendNoti.CHALLENGE)
            oUserId = userId;
        // Here friendName carries the number of friends as text, so it moves into the status line
        // and the title becomes a general one.
        var isMany = type == TypeFriendNoti.FirstTimeOnline;
        var status = type switch
        {
            TypeFriendNoti.ONLINE => Text("online"),
            TypeFriendNoti.MESSAGE => Text("send_mess"),
            TypeFriendNoti.FirstTimeOnline => $"<color=yellow>{friendName}</color> {Text("fr_online")}",
            _ => "",
        };
        var isChallenge = type == TypeFriendNoti.CHALLENGE;
        var shown = FriendNotice(isMany ? Text("tab_friends") : friendName, status, avatar > 0 ? Avatars.PictureOf(avatar) : null, isChallenge);
        Show(shown);
        // The timer destroys the panel it was started for, not whatever notice holds by then, so a
        // newer notice keeps its full time.
        Tweens.Wait(shown, isChallenge ? ChallengeStay : NewsStay).Unscaled().Then(shown.Host.DestroyNow);
    }

    public void HideAllNoti()
    {
        if (notice != null)
            notice.Destroy();
        notice = null;
    }

    public void HideReminder()
    {
        // A reminder is itself an IconButton and a friend's notice is a Panel, so news of friends
        // stays.
        if (notice?.Get<IconButton>() != null)
            HideAllNoti();
    }

    public void ReceiveNotiMess(string userId, string friendName, int avatar) => ReceiveNotice(TypeFriendNoti.MESSAGE, userId, friendName, avatar);

    public void ReceiveNotiStatus(string userId, string friendName, int avatar) => ReceiveNotice(TypeFriendNoti.ONLINE, userId, friendName, avatar);

    public void ReceiveInvitePvP(string userId, string friendName, int avatar)
    {
        if (ItemManager.isReceiptNoti && !isHeld && WKEncryptedData.GetInt("ReceiveNotiSocketPvP") == 0)
            ShowNotiFriend(TypeFriendNoti.CHALLENGE, friendName, userId, avatar, AcceptPvPInvite);
    }

    public void AcceptPvPInvite()
    {
        // Asked again, because the state may have changed while the challenge was on the screen.
        if (SocketManager.isCanPlay && ItemManager.isReceiptNoti)
            ZELPlugins.PopupManager.Instance.HideAllPopup(() => SocketManager.AcceptPvPReq(oUserId));
    }

    public void ClickFriendYes()
    {
        HideAllNoti();
        SocketManager.turnIgnoreNoti = 1;
        // Hiding leaves the action in place, so it can still run here; it is cleared afterwards so
        // that a second press does nothing.
        actionYesPvP?.Invoke();
        actionYesPvP = null;
    }

    public void ClickFriendNo() => HideAllNoti();

    public void ClickViewUserOnline()
    {
        HideAllNoti();
        SocketManager.turnIgnoreNoti = 1;
        PopupChatSocket.Show(targetUser);
    }

    void BeginNotices()
    {
        SocketManager.Listen(this, ReceiveNotiMess, ReceiveNotiStatus, ReceiveInvitePvP);
        // The gap between any two reminders is checked here, once for each bar, and not again
        // after the delay. A random value of 0.5 makes the delay 2 seconds.
        if (ItemManager.PlayerLevel >= FirstLevelWithShop && SecondsSince(WKEncryptedData.GetFloat(GAMESTATE.TIME_NOTI_SHOWED)) >= TIME_BETWEEN_POPUP)
            After(1 + 2 * Rand.Looks.Value, ShowNotiPopup);
        if (!GAMESTATE.notiUserOnline && WKEncryptedData.GetInt("ReceiveNotiSocket") == 0)
            After(3, TellFriendsOnline);
    }

    /// <summary>Pages have things of their own at the right edge.</summary>
    static bool HasRoom => HomeController.instanceExists || UIChooseLevel.instance.OrNull() is { btnCampaign.IsOpen: true };

    void ShowNotiPopup()
    {
        if (!HasRoom || ZELPlugins.PopupManager.Instance.popupStacks.Count > 0 || CardPage.IsOpen || UINewQuest.instanceExists || ItemManager.isTutorial)
            return;
        // TryShow counts a showing as soon as it agrees, so the checks of the screen must come
        // before it.
        if (Array.Find(reminders, reminder => reminder.TryShow()) is not { } due)
            return;
        WKEncryptedData.SetFloat(GAMESTATE.TIME_NOTI_SHOWED, (float)Time.Real);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_MINI_FLY);
        Show(ReminderNotice(due));
    }

    /// <summary>Below something else nobody would see it: then the next screen tells it.</summary>
    void TellFriendsOnline()
    {
        // Leaving here keeps notiUserOnline false, which is what lets the next bar try again.
        if (DataStorage.listUserOnline.Count == 0 || !ZELPlugins.PopupManager.IsScreenFree || CardPage.IsOpen || ItemManager.isTutorial)
            return;
        ShowNotiFriend(TypeFriendNoti.FirstTimeOnline, DataStorage.listUserOnline.Count.ToString(), "", 0);
        GAMESTATE.notiUserOnline = true;
    }

    void ReceiveNotice(TypeFriendNoti type, string userId, string friendName, int avatar)
    {
        if (WKEncryptedData.GetInt("ReceiveNotiSocket") != 0 || PopupChatSocket.IsShown && ItemManager.isReceiptNoti)
            return;
        ShowNotiFriend(type, friendName, userId, avatar);
        SocketManager.turnIgnoreNoti++;
    }

    void Show(Element part)
    {
        HideAllNoti();
        notice = part.Host;
        Host.Add(part);
        part.Transform.LocalScale = new(0.6f);
        part.Transform.ScaleTo(1, 0.35f).With(Ease.OutBack).Unscaled();
    }

    /// <summary>The times are seconds of a run, so one from an earlier run lies far back.</summary>
    static float SecondsSince(float time) => time == 0 || time > Time.Real ? float.MaxValue : (float)Time.Real - time;

    static bool IsFreeTodayDue()
    {
        // Read once, so that ReadTimestamp and the comparison work with the same moment.
        var now = ItemManager.Now;
        return ItemManager.GetDayTotalPlay() > 1 && ItemManager.ReadTimestamp("CountDownFreeToday", now) <= now;
    }

    static void GoSpin()
    {
        NewQuestManager.isGoSpin = true;
        WayBack.GoHome();
    }
}
