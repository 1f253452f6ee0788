namespace Torvane;

/// <summary>The gift of each day, on a way of 28 days. It comes once a day by the trusted clock, and not at all while nobody can hand it out.</summary>
public partial class HomeController
{
    const int GiftDays = 28, MostLooks = 4;
    const float BetweenLooks = 3;
    const string DaysOfGifts = "DaysOfGifts", GiftLeft = "GiftLeft";

    /// <summary>The day of the gift, 1 to 28; 0 before the first.</summary>
    public static int dayReturn;

    /// <summary>The day whose gift has come up in this run. Who has sent it away finds it behind its sign.</summary>
    static DateTime giftShown;

    /// <summary>It will come up, before all else.</summary>
    static bool IsGiftDue => UIService.GiftSign != 0 && giftShown != ItemManager.Now.Date;

    /// <summary>Runs from midnight until the player is there again.</summary>
    static Routine untilBack;

    public Routine corDailyGift;
    public int countCheckDailyGift;

    /// <summary>A gift needs the real date, which may come a moment later.</summary>
    IEnumerator<Wait> WaitCheckDailyGift()
    {
        for (; ; countCheckDailyGift++)
        {
            Log.Info("WaitCheckDailyGift " + countCheckDailyGift);
            if (TimeFromToGoogle.hasTimeGoogle)
            {
                yield return Wait.Until(static () => IsFree);
                CheckDailyGift();
                yield return AtRest;
                yield return Wait.Until(static () => IsFree);
                if (!hasComeUp && IsGiftDue)
                    ComeUp(ShowDailyGift);
                yield break;
            }
            if (countCheckDailyGift >= MostLooks)
                yield break;
            yield return countCheckDailyGift == 0 ? AtRest : BetweenLooks;
        }
    }

    /// <summary>
    /// Who has left the game open over midnight is given what the new day brings, too, wherever he is. After a start home does so. A clock that was ahead may
    /// have begun this day already, and then nobody was there.
    /// </summary>
    [Each(Turn.Day, 88)]
    [Each(Turn.Back, 88)]
    static void GoOnWithNewDay()
    {
        cameUpAfter = -1; // that was yesterday: the gift comes up also for who was elsewhere
        Calendar.Instance.Halt(untilBack); // nobody has come since the last midnight
        if (ItemManager.countGoHome > 0)
            untilBack = Calendar.Instance.Run(GiveToWhoIsBack());
    }

    /// <summary>At night nobody would see it: such rewards leave by themselves. Nor do they cut in on what he buys, opens, waits for or is shown.</summary>
    static IEnumerator<Wait> GiveToWhoIsBack()
    {
        yield return Wait.Until(static () => Input.Any);
        AskServices(); // credit is for days on which he comes
        yield return Wait.Until(static () => ZELPlugins.PopupManager.IsScreenFree && WayBack.IsScreen && !ItemManager.isTutorial);
        if (TimeFromToGoogle.hasTimeGoogle)
            CheckDailyGift(); // also over a page of cards, to which all battles may lead back until midnight
        if (instanceExists)
        {
            Instance.hasComeUp = false; // that was yesterday
            Instance.Halt(Instance.corDailyGift);
            Instance.corDailyGift = Instance.Run(Instance.WaitCheckDailyGift());
        }
    }

    /// <summary>Its button in the menu has a sign while it waits.</summary>
    internal static void CheckDailyGift()
    {
        FollowGiftDay();
        // They do not wait for the gift, and look for themselves whether they gave something today.
        MonthlySubscriptionManager.ClaimDailyReward(WKUtils.NewId_FromRandomLong());
        UIRewardAll.isAllowShowSub = true;
        UIRewardAll.ShowRewardSubscription();
    }

    /// <summary>As the game begins nobody hurries on from a battle: the gift comes whatever he presses, or who is always quick would never have it.</summary>
    void HoldPresses()
    {
        const float Until = AtRest + 0.2f;
        var look = canvas.Get<CanvasGroup>() ?? canvas.Host.AddComponent<CanvasGroup>();
        look.TakesPresses = false;
        After(Until, () => look.TakesPresses = true);
        foreach (var key in new[] { Key.Enter, Key.Tab, Key.Escape })
            Input.Rest(key, Until);
    }

    static void ShowDailyGift()
    {
        giftShown = ItemManager.Now.Date;
        UIDailyGiftNew.Show();
    }

    /// <summary>The way goes on by one with each date on which a gift was taken, also while home stays open over midnight.</summary>
    internal static void FollowGiftDay()
    {
        var now = ItemManager.Now;
        var today = now.DayOfYear;
        dayReturn = WKEncryptedData.GetInt("DayReturn");
        if (WKEncryptedData.GetInt(GAMESTATE.YEAR_GAME_NEW) != now.Year)
        {
            WKEncryptedData.SetInt(GAMESTATE.DAY_GAME_NEW, today - 1);
            DecodeData.Set(GAMESTATE.CLAIMED_DAILY_GIFT, 0); // the same day of another year
            WKEncryptedData.SetInt(GAMESTATE.YEAR_GAME_NEW, now.Year);
        }
        if (IsGiftDayOver)
            BeginGiftDay(today, SyncUtils.GetDayGameNew());
    }

    internal static bool IsGiftDayOver => dayReturn == 0 || ItemManager.Now.DayOfYear != SyncUtils.GetDayGameNew();

    public static bool IsDailyGiftWaiting => DecodeData.Get(GAMESTATE.CLAIMED_DAILY_GIFT) != ItemManager.Now.DayOfYear && !Stored.IsDayNoted(DaysOfGifts);

    /// <summary>
    /// The popup hands the gift out where this is true: once a day. Until then it comes up with every start, so that nobody loses a gift that he has only seen.
    /// </summary>
    public static bool TakeDailyGift()
    {
        var isFirst = IsDailyGiftWaiting;
        DecodeData.Set(GAMESTATE.CLAIMED_DAILY_GIFT, ItemManager.Now.DayOfYear);
        Stored.NoteDay(DaysOfGifts);
        WKEncryptedData.SetInt(GiftLeft, 0);
        return isFirst;
    }

    internal static void SetGiftDay(int day) => WKEncryptedData.SetInt("DayReturn", dayReturn = day);

    static void BeginGiftDay(int today, int last)
    {
        // A clock that was ahead may have moved on already, and today has had its gift.
        if (Stored.IsDayNoted(DaysOfGifts) || UpdateProfileBehaviour.ENABLED && UpdateProfileBehaviour.config.sOWDGift)
            dayReturn = Math.Max(1, dayReturn);
        else
        {
            dayReturn = WKEncryptedData.GetInt(GiftLeft) is > 0 and var left ? left : dayReturn % GiftDays + 1;
            WKEncryptedData.SetInt(GiftLeft, dayReturn);
        }
        WKEncryptedData.SetInt(GAMESTATE.DAY_GAME_NEW, today);
        SetGiftDay(dayReturn);
        Stored.AddInt("ActiveDay", 1);
        var streak = today == last + 1 ? WKEncryptedData.GetInt("AllDayReturn") + 1 : 0;
        WKEncryptedData.SetInt("AllDayReturn", streak);
        foreach (var name in new[] { "AllDayReturn", "DayReturn", "ActiveDay" })
            EventLog.Add(name, ("value", WKEncryptedData.GetInt(name)));
    }
}
