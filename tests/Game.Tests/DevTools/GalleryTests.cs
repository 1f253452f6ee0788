namespace Torvane.Tests;

/// <summary>
/// Each page opens and runs, and those of the groups in Pages still say what stands there: which numbers, gifts and prices, and what can be pressed.
/// See <see cref="Kept"/>; an empty file adds a group.
/// </summary>
public class GalleryTests
{
    const string Folder = "Pages";
    const int Longest = 150;

    public static TheoryData<string> Groups => [.. Gallery.Pages.Select(GroupOf).Distinct()];

    [Theory, MemberData(nameof(Groups))]
    public void Every_page_opens_and_says_what_it_did(string group)
    {
        using var game = new TestGame();
        game.OpenGallery();
        List<string> said = [];
        foreach (var page in Gallery.Pages.Where(page => GroupOf(page) == group).ToArray())
        {
            game.ShowPage(page);
            game.Run(2);
            if (Scenes.Find<ArmRange>() == null) // what is measured there is chance
                said.Add($"{page[(group.Length + 1)..]}: {PageText.Now(Longest)}");
        }
        if (Kept.Names(Folder).Contains(group))
            Kept.Check(Folder, group, said);
    }

    static string GroupOf(string page) => page.Split('/')[0];
}
