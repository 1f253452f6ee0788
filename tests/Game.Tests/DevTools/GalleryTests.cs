namespace Torvane.Tests;

/// <summary>
/// Each page opens and runs, and those of the groups that have a file in Pages, beside this one, still say what stands there: which numbers, gifts and prices,
/// and what can be pressed. Where a change is meant, KEEP=1 ./test Every_page writes it there; what has changed is to be read before it goes in.
/// </summary>
public class GalleryTests
{
    const int Longest = 150;

    public static TheoryData<string> Groups => [.. Gallery.Pages.Select(GroupOf).Distinct()];

    [Theory, MemberData(nameof(Groups))]
    public void Every_page_opens_and_says_what_it_did(string group)
    {
        using var game = new TestGame();
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, static () => new(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc));
        MachineClock.Elapsed = static () => 0; // it stands still: no page depends on how many come before it
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        Input.Move(new(-10000)); // over nothing that has a tip
        game.Load("Gallery");
        game.Step();
        var gallery = Scenes.Find<Gallery>();
        List<string> said = [];
        foreach (var (index, page) in Gallery.Pages.ToArray().Index().Where(page => GroupOf(page.Item) == group))
        {
            Rand.Seed(1);
            gallery.Show(index);
            Assert.Equal(page, gallery.Title);
            game.Run(2);
            if (Scenes.Find<ArmRange>() == null) // what is measured there is chance
                said.Add($"{page[(group.Length + 1)..]}: {PageText.Now(Longest)}");
        }
        var file = Path.Combine(Content.Folder, "../tests/Game.Tests/DevTools/Pages", group + ".txt");
        if (!File.Exists(file))
            return;
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            File.WriteAllLines(file, said);
        var kept = File.ReadAllLines(file);
        foreach (var (before, now) in kept.Zip(said))
            Assert.Equal(before, now);
        Assert.Equal(kept.Length, said.Count);
    }

    static string GroupOf(string page) => page.Split('/')[0];
}
