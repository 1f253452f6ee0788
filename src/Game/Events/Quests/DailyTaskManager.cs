namespace Torvane;

/// <summary>The gold that battles bring in a day. Each mode counts up to a thousand, and each thousand of the sum has its gift.</summary>
public static class DailyTaskManager
{
    public const int Most = 1000;

    const int FirstVipWithTwice = 10;

    static readonly string[] modes = ["DTCampaign", "DTEndless", "DTBoss", "DTPVP"], claims = ["ClickOne", "ClickTwo", "ClickThree", "ClickFour"];
    static readonly int[] gold = [500, 1000, 2000, 3000];

    public static int Tasks => claims.Length;

    public static int Modes => modes.Length;

    public static int Waiting => Enumerable.Range(0, Tasks).Count(static task => GetState(task) == UIChest.State.Close);

    public static void UpdateData(int campaign, int endless, int boss, int pvp)
    {
        foreach (var (mode, amount) in modes.Zip([campaign, endless, boss, pvp]))
            if (amount > 0)
                WKEncryptedData.SetInt(mode, Math.Min(Most, Stored.Sum(WKEncryptedData.GetInt(mode), amount)));
    }

    /// <summary>By mode: the campaign, endless flights, bosses, matches.</summary>
    public static int GetGoldMake(int mode) => WKEncryptedData.GetInt(modes[mode]);

    public static int GetAllGoldMake() => Enumerable.Range(0, Modes).Sum(GetGoldMake);

    public static UIChest.State GetState(int task) =>
        WKEncryptedData.GetInt(claims[task]) != 0 ? UIChest.State.Open : GetAllGoldMake() >= (task + 1) * Most ? UIChest.State.Close : UIChest.State.Disable;

    /// <summary>What a task gives this player; the last one has a crystal besides.</summary>
    public static PackItem[] GiftOf(int task)
    {
        var times = DecodeData.Get(GAMESTATE.VIP) >= FirstVipWithTwice ? 2 : 1;
        PackItem coins = new(TypeRewardAll.GOLD, times * gold[task]);
        return task == Tasks - 1 ? [coins, new(TypeRewardAll.CRYSTAL, times)] : [coins];
    }

    /// <summary>Takes the gifts of all tasks that are reached.</summary>
    public static IEnumerable<Present> TakeAll() => Enumerable.Range(0, Tasks).Where(IsReached).Select(Take);

    static bool IsReached(int task) => GetState(task) == UIChest.State.Close;

    static Present Take(int task)
    {
        WKEncryptedData.SetInt(claims[task], 1);
        var present = new Present(TransactionSource.DailyQuest, DetailSource.DailyQuest);
        UpdateProfileBehaviour.OnClaimDailyTask(task + 1, present.Token);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        present.Give(GiftOf(task));
        AnalysticManager.DailyTaskDone(task + 1);
        return present;
    }

    [Each(Turn.Day, 82)]
    static void StartNew()
    {
        foreach (var key in modes.Concat(claims))
            WKEncryptedData.SetInt(key, 0);
    }
}
