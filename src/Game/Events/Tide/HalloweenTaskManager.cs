/*
 * Keeps the tide's six daily tasks as a table, while ItemManager holds the progress and the claim
 * mark of each under its index there. Make builds the page with a row for each open task, and the
 * rows share one handler: ClaimRewards pays whatever CanClaim lets through by way of Take, then
 * has Manager redraw if Present.Show returned true. Waiting counts by the same test, so the sign
 * on the tab and the payment agree.
 */
namespace Torvane;

/// <summary>What there is to do in the tide each day, for its coins.</summary>
static class HalloweenTaskManager
{
    /// <summary>
    /// FirstFought and LastFought are places in taskDatas, from battles to bosses, so a row put in
    /// before them shifts what IsOpen hides.
    /// </summary>
    const int ClanScore = 50, FirstFought = 1, LastFought = 3;

    /// <summary>By their numbers, under which battles and pages count them.</summary>
    static readonly (string Icon, string Task, int Target, int Coins)[] taskDatas =
    [
        ("planet", "txt_tide_visit", 1, 50), ("play", "txt_tide_battles", 1, 100), ("target", "txt_tide_kills", 60, 100),
        ("skull", "txt_tide_bosses", 1, 100), ("matrix", "txt_tide_rolls", 5, 150), ("letter", "txt_tide_letters", 2, 100),
    ];

    /// <summary>When the tide is out nobody fights there any more. What was done before can still be claimed.</summary>
    static bool IsOpen(int task) =>
        !TimeEvent.IsTideOver || task is < FirstFought or > LastFought || ItemManager.GetProgressTaskHalloween(task) >= taskDatas[task].Target;

    /// <summary>
    /// Worked out when shown or claimed, not when the task was done: 150 coins become 300 once the
    /// pass has its bonus.
    /// </summary>
    static int RewardOf(int task) => taskDatas[task].Coins * (HalloweenPassManager.HasBonus ? 2 : 1);

    static bool CanClaim(int task) => !ItemManager.GetClaimTaskHalloween(task) && ItemManager.GetProgressTaskHalloween(task) >= taskDatas[task].Target;

    public static int Waiting() => Enumerable.Range(0, taskDatas.Length).Count(CanClaim);

    /// <summary>All that wait, in one result.</summary>
    static void ClaimRewards()
    {
        if (Present.Show([.. Enumerable.Range(0, taskDatas.Length).Where(CanClaim).Select(Take)]))
            Manager.Refresh();
    }

    static Present Take(int task)
    {
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        // Marked before anything is given: from here on CanClaim is false for this task, so it
        // isn't paid twice.
        ItemManager.SetClaimTaskHalloween(task, true);
        UpdateProfileBehaviour.OnHalloweenTaskRewardClaim(task, present.Token);
        present.Give(TypeRewardAll.COIN_EVENT, RewardOf(task));
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventTask, ClanConfig.instance.etcp);
        ScoreClanBigEvent.Request(ClanScore);
        return present;
    }

    /// <summary>For developers: all as far, and nothing claimed.</summary>
    public static void SetAll(int progress)
    {
        for (var task = 0; task < taskDatas.Length; task++)
        {
            ItemManager.SetProgressTaskHalloween(task, progress);
            ItemManager.SetClaimTaskHalloween(task, false);
        }
    }

    public static Element Make()
    {
        const float Gap = 12;
        // High enough for all six rows, though IsOpen may leave some out.
        var rows = new Column(Gap, QuestRow.Width, taskDatas.Length * (QuestRow.High + Gap), VerticalAlign.Top);
        foreach (var task in Enumerable.Range(0, taskDatas.Length).Where(IsOpen))
        {
            var (icon, text, target, _) = taskDatas[task];
            var row = new QuestRow(icon, Text(text, target), "gold", $"+{RewardOf(task)}", ClaimRewards);
            row.reward.icon.Picture = RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon;
            row.Show(ItemManager.GetProgressTaskHalloween(task), target, ItemManager.GetClaimTaskHalloween(task));
            rows.Add(row);
        }
        return new Sheet("Tasks")
        {
            new CountdownPill("", 190) { Left = static () => Calendar.LeftToday }.At(0, 430),
            rows.At(0, 60),
        };
    }
}
