using System.Text.RegularExpressions;
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// What is taken, given and counted by a press, and what the page shows for it. The files in Presses name pages of the gallery and what the button there bears;
/// below that stand the save's changes, the page's, and those of a second press. See <see cref="Kept"/>; a deed is added without them.
/// </summary>
public sealed partial class PressTests
{
    const string Folder = "Presses";
    const int Told = 10, Credits = 99_900;

    /// <summary>What is only noted of a visit, or counted once more.</summary>
    static readonly string[] unnoticed =
    [
        "UserCountVideo", "CountClickRewarded", "CountOpenRewarded", "EVENT_BOSS_PILOT", "EVENT_DRONE_PILOT", "EVENT_PVP_PILOT", "EVENT_STONE_PILOT",
        "PILOT_EVENT", "PILOT_SALING", "GoldEarnedTodayNew", "CrystalEarnedTodayNew", "StoneEarnedToday", "CurrentWeekyQuestNew", "TECH_UPGRADE",
        "Music", "Sound",
    ];

    static readonly BoardManager[] boards =
        [LuckLotteryManager.Instance, LuckyDrawManager.Instance, MysticalDiamondManager.Instance, DragonNestManager.Instance];

    public static TheoryData<string> Groups => [.. Kept.Names(Folder)];

    [Theory, MemberData(nameof(Groups))]
    public void Each_press_takes_gives_and_counts_what_it_did(string group)
    {
        List<string> found = [];
        var game = Begin();
        try
        {
            foreach (var deed in Kept.Read(Folder, group).Where(static line => !line.StartsWith(' ')))
            {
                if (WaitScene.IsLeaving || Scenes.Find<Gallery>() == null || InAppManager.Credit < Credits)
                {
                    game.Dispose();
                    game = Begin();
                }
                found.Add(deed);
                found.AddRange(Do(game, group, deed.Split(" > ")));
            }
        }
        finally
        {
            game.Dispose();
        }
        Kept.Check(Folder, group, found);
    }

    static TestGame Begin()
    {
        var game = new TestGame();
        ItemManager.SetPVPEnergy(-20);
        Credit.Have(Credits);
        game.OpenGallery();
        InAppManager.Visit();
        game.Step(3);
        return game;
    }

    static IEnumerable<string> Do(TestGame game, string group, string[] deed)
    {
        game.ShowPage($"{group}/{deed[0]}");
        game.Run(1);
        if (group == "Boards")
            Array.ForEach(boards, static board => board.Save()); // as it lies there
        var (page, before) = (PopupManager.Instance.Top, PageText.Now().Split(" · "));
        yield return "    " + Press(game, deed[1]);
        if (PopupManager.Instance.Top != page || WaitScene.IsLeaving)
            yield break;
        var now = PageText.Now().Split(" · ");
        yield return $"    {string.Join(" · ", before.Except(now).Take(Told))} → {string.Join(" · ", now.Except(before).Take(Told))}";
        yield return "    again: " + Press(game, deed[1]);
    }

    /// <summary>And agrees, and takes what comes, until he is on his way elsewhere.</summary>
    static string Press(TestGame game, string words) => PageText.Find(words) is not { } button ? "no such button" : OfChance().Replace(Ledger.Of(() =>
    {
        game.Press(button);
        if (game.RunUntil(static () => WaitScene.IsLeaving || IsAsked, 1) && !WaitScene.IsLeaving)
        {
            game.Press(DialogConfirm.Instance.YesButton);
            game.RunUntil(static () => WaitScene.IsLeaving, 1);
        }
        for (var tries = 0; tries < 6 && UIRewardAll.IsShowing(); tries++)
        {
            UIRewardAll.GoOn();
            game.Run(1.2); // until all has flown into its purse
        }
    }, unnoticed), "$1");

    static bool IsAsked => DialogConfirm.hasInstance && DialogConfirm.Instance.YesButton.Host.Active;

    /// <summary>Which pilot, stone or piece it is, though there is one for certain.</summary>
    [GeneratedRegex(@"(PILOT_UNLOCK|EVOLVE_STONE|MATRIX_VALUE_ITEM|SKIN_DRONE|MSTONE_COLLECT\w+_1)\d+")]
    private static partial Regex OfChance();
}
