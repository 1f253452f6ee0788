namespace Torvane.Tests;

/// <summary>
/// Each page opens and runs, and those of the groups in Pages still say what stands there: which numbers, gifts and prices, and what can be pressed.
/// Those in Signs tell what is seen there without words: how full a bar is, what is marked, and which prices are red.
/// See <see cref="Kept"/>; an empty file adds a group.
/// </summary>
public class GalleryTests
{
    const string Folder = "Pages", Signs = "Signs";
    const int Longest = 150, Moment = 20;

    public static TheoryData<string> Groups => [.. Gallery.Pages.Select(GroupOf).Distinct()];

    [Theory, MemberData(nameof(Groups))]
    public void Every_page_opens_and_says_what_it_did(string group)
    {
        using var game = new TestGame();
        game.OpenGallery();
        List<string> said = [], signs = [];
        foreach (var page in Gallery.Pages.Where(page => GroupOf(page) == group).ToArray())
        {
            game.ShowPage(page);
            game.Run(2);
            if (Scenes.Find<ArmRange>() == null) // what is measured there is chance
                said.Add($"{page[(group.Length + 1)..]}: {PageText.Now(Longest)}");
            var marks = PageText.Marks;
            game.Step(Moment);
            if (marks != "" && marks == PageText.Marks) // a bar that still fills says nothing
                signs.Add($"{page[(group.Length + 1)..]}: {marks}");
        }
        if (Kept.Names(Folder).Contains(group))
            Kept.Check(Folder, group, said);
        if (Kept.Names(Signs).Contains(group))
            Kept.Check(Signs, group, signs);
    }

    static string GroupOf(string page) => page.Split('/')[0];
}
