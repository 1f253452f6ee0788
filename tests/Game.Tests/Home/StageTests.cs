/*
 * Takes one player through rising levels in a single game and opens the same pages at each level.
 * For each page it notes only the text that has come or gone since the level before, and hands
 * these notes to Kept.Check at the end. The array of last texts carries one stage over to the
 * next, so the levels must stay in rising order and a page must be closed before the next one
 * opens.
 */
namespace Torvane.Tests;

/// <summary>
/// What a player finds at home, in the shop and on the shelves of each place, and what is new there or gone, from stage to stage of his way. The file in Stages
/// has it. See <see cref="Kept"/>.
/// </summary>
public sealed class StageTests
{
    const string Folder = "Stages";
    const int Told = 16, Ships = 10, Levels = 10, GoldEach = 700;

    /// <summary>
    /// Home has to stay first: it opens nothing, and its text is taken away from that of the pages
    /// after it.
    /// </summary>
    static readonly (string Name, Action Open)[] pages =
    [
        ("home", static () => { }), ("solo", static () => CardPage.Show(Shelf.Solo)), ("events", static () => CardPage.Show(Shelf.Events)),
        ("offers", static () => CardPage.Show(Shelf.Offers)), ("packs", DialogInapp.ShowPacks), ("items", DialogInapp.ShowItems),
        ("ships for a battle", static () => UIChooseSpaceship.Show(UIChooseSpaceship.ForLevel)),
    ];

    [Theory, InlineData("way")]
    public void Each_stage_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        var last = Array.ConvertAll(pages, static _ => "");
        List<string> found = [];
        foreach (var level in new[] { 1, 2, 4, 6, 8, 9, 10, 12, 15, 18, 21, 25, 30, 40, 50, 64, 90, 150, SyncDataUtil.MAX_LEVEL })
        {
            DecodeData.Set(GAMESTATE.LEVEL, level);
            DecodeData.Set(GAMESTATE.GOLD, GoldEach * level);
            DecodeData.Set(GAMESTATE.CRYSTAl, level);
            if (level == SyncDataUtil.MAX_LEVEL)
                DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 1); // nothing is left but stars
            // Whole division: level 9 gives VIP 0 and one ship, level 25 gives VIP 2 and ships 1
            // to 3. From level 90 on the ships stay at ten, while VIP goes on rising.
            ItemManager.vip = level / Levels;
            DecodeData.Set(GAMESTATE.VIP, ItemManager.vip);
            for (var ship = 1; ship <= Math.Min(Ships, 1 + level / Levels); ship++)
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            // The same seed before each load, so that a random pick does not change merely because
            // earlier stages have drawn more numbers.
            Rand.Seed(1);
            game.Load("Home");
            game.Run(2);
            game.CloseAll();
            game.Run(1);
            for (var i = 0; i < pages.Length; i++)
            {
                pages[i].Open();
                game.Run(0.5);
                // By now last[0] holds home's text of this same stage, as page 0 has been through
                // the loop, so only what the opened page adds is left.
                var now = i == 0 ? PageText.Seen() : PageText.Without(PageText.Seen(), last[0]);
                var (come, gone) = (PageText.Without(now, last[i], Told), PageText.Without(last[i], now, Told));
                // A page that reads as it did a stage ago leaves no line.
                if (come != "" || gone != "")
                    found.Add($"{level} {pages[i].Name}: {come}{(gone == "" ? "" : $" – {gone}")}");
                last[i] = now;
                game.CloseAll();
                CardPage.Close();
            }
        }
        Kept.Check(Folder, file, found);
    }
}
