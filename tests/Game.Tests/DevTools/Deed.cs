using System.Text.RegularExpressions;

namespace Torvane.Tests;

/// <summary>What a press changes in the save.</summary>
static partial class Deed
{
    /// <summary>What is only noted of a visit, or counted once more.</summary>
    static readonly string[] unnoticed =
    [
        "UserCountVideo", "CountClickRewarded", "CountOpenRewarded", "EVENT_BOSS_PILOT", "EVENT_DRONE_PILOT", "EVENT_PVP_PILOT", "EVENT_STONE_PILOT",
        "PILOT_EVENT", "PILOT_SALING", "GoldEarnedTodayNew", "CrystalEarnedTodayNew", "StoneEarnedToday", "CurrentWeekyQuestNew", "TECH_UPGRADE",
        "Music", "Sound",
    ];

    /// <summary>What results have said that he was given.</summary>
    public static readonly List<string> Shown = [];

    /// <summary>To what he has agreed.</summary>
    public static readonly List<string> Asked = [];

    /// <summary>What a deed changes in the save, without what is only noted, or chance.</summary>
    /// <param name="but">See <see cref="Ledger"/>.</param>
    public static string Change(Action deed, params string[] but) => OfChance().Replace(Ledger.Of(deed, [.. unnoticed, .. but]), "$1");

    /// <param name="patience">Seconds until a question or another screen has come.</param>
    public static string Take(this TestGame game, Element button, double patience = 1) => Change(() => game.Do(button, patience));

    /// <summary>The player presses it and agrees, too, sees a video to its end, and takes what comes, until he is on his way elsewhere.</summary>
    public static void Do(this TestGame game, Element button, double patience)
    {
        game.Press(button);
        if (game.RunUntil(static () => WaitScene.IsLeaving || IsAsked, patience) && !WaitScene.IsLeaving)
        {
            Asked.Add(DialogConfirm.Instance.textContent.Text.Replace('\n', ' '));
            game.Press(DialogConfirm.Instance.YesButton);
            game.RunUntil(static () => WaitScene.IsLeaving, patience);
        }
        if (UIVideoCard.hasInstance && !WaitScene.IsLeaving)
            game.Watch();
        game.TakeAll(most: 6);
    }

    /// <summary>What results show is taken, one after the other.</summary>
    public static void TakeAll(this TestGame game, int most)
    {
        for (var (tries, last) = (0, default(ItemRewardAll)); tries < most && UIRewardAll.IsShowing(); tries++)
        {
            var rewards = UIRewardAll.Instance.itemReward;
            if (rewards.Count > 0 && rewards[0] != last)
                Shown.Add(string.Join(", ", rewards.Select(Tell)));
            last = rewards.FirstOrDefault();
            UIRewardAll.GoOn();
            game.Run(1.2); // until all has flown into its purse
        }
    }

    /// <summary>What a result says of one thing: how much of it, and whether it is only a piece, or a present besides.</summary>
    public static string Tell(ItemRewardAll prize) =>
        (RewardName.Of(prize.Kind).Family is not RewardFamily.Other and var family ? $"{family}" : $"{prize.Kind} {prize.Amount}")
        + (prize.piece.ActiveSelf ? " piece" : "") + (prize.bonusText.ActiveSelf ? " bonus" : "");

    static bool IsAsked => DialogConfirm.hasInstance && DialogConfirm.Instance.YesButton.Host.Active;

    /// <summary>Which pilot, stone or piece comes, though there is one for certain, and what lies where on a new board. What is paid is no chance.</summary>
    [GeneratedRegex(@"(PILOT_UNLOCK|EVOLVE_STONE|MATRIX_VALUE_ITEM|SKIN_DRONE|MSTONE_COLLECT\w+_1)\d+(?!\d*-)|(?<1>listMapItem)\S+( \S+listMapItem\S+)*")]
    private static partial Regex OfChance();
}
