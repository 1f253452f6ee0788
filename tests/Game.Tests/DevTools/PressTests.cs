using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// What is taken, given and counted by a press, and what the page shows for it. The files in Presses name pages of the gallery and what the button there bears;
/// below that stand the save's changes, the page's, and those of a second press. See <see cref="Kept"/>; a deed is added without them.
/// </summary>
public sealed class PressTests
{
    const string Folder = "Presses";
    const int Told = 10, Opened = 60, Credits = 99_900;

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
        var (page, before) = (PopupManager.Instance.Top, PageText.Now());
        yield return "    " + Press(game, deed[1]);
        if (WaitScene.IsLeaving)
            yield break;
        if (PopupManager.Instance.Top != page)
        {
            yield return "    opens: " + PageText.Now(Opened);
            yield break;
        }
        var now = PageText.Now();
        yield return $"    {PageText.Without(before, now, Told)} → {PageText.Without(now, before, Told)}";
        yield return "    again: " + Press(game, deed[1]);
    }

    static string Press(TestGame game, string words) => PageText.Find(words) is { } button ? game.Take(button) : "no such button";
}
