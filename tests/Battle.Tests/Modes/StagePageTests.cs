/*
 * Reads the text of many pages and checks that none of them depends on the page opened before it.
 * The table in pages gives each mode its list of names and actions; the test runs an action, lets
 * the game go on for a moment and reads what is shown. It does so forwards and backwards, and both
 * must agree before Kept.Check compares the text with the file in Stages. The helpers below write
 * the static state that a page reads and only then show it. A page that is no popup goes through
 * Place, which hands it to the reader in the shared field placed.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// What a page of the modes says of each stage, world, difficulty and league, whichever of them was opened before. The files in Stages have a line for each.
/// See <see cref="Kept"/>.
/// </summary>
public class StagePageTests
{
    /// <summary>
    /// The two ways to renew the shop, as SetRemainRenewRushShop numbers them.
    /// </summary>
    const int Crystals = 0, Videos = 1;

    /// <summary>
    /// Must stay above pages: static fields are set in the order of the text, and the table goes
    /// through this list while it is being built.
    /// </summary>
    static readonly int[] ships = [2, 4, 6, 7];

    /// <summary>
    /// Built with the class, before a test has its game. Only the actions wait, so whatever needs a
    /// running game belongs inside a lambda and not in the lists around it.
    /// </summary>
    static readonly Dictionary<string, (string Name, Action Open)[]> pages = new()
    {
        ["heroes"] =
        [
            .. from world in Enumerable.Range(1, HeroWorld.Count)
               from level in new[] { 1, 4, HeroWorld.Levels }
               select Page($"{world}-{level}", () => Hero(world, level)),
            .. ships.Select(static ship => Page($"led by {ship}", () => Lead(ship))),
            .. Enumerable.Range(1, HeroWorld.Count).Select(static world => Page($"inferno {world}", () => Hero(world, world, isInferno: true))),
        ],
        ["endless"] = [.. Enumerable.Range(1, 8).Select(static stage => Page($"stage {stage}", () => Endless(stage)))],
        ["bosses"] = [.. new[] { 1, 2, 20, 50 }.Select(static boss => Page($"boss {boss}", () => Boss(boss)))],
        ["planets"] =
        [
            .. Enumerable.Range(0, ChallengePlanet.OfDay.Length).Select(static planet => Page($"planet {planet}", () => UIChallengePlanet.Show(planet))),
            .. new[] { TypeChallenge.Stone, TypeChallenge.Piece }.Select(static kind => Page($"hunt for {kind}", () => Hunt(kind, 0))),
            .. from kind in new[] { TypeChallenge.Crystal, TypeChallenge.Ticket, TypeChallenge.Gold }
               from difficulty in new[] { 0, 1, 2 }
               select Page($"hunt for {kind}, {difficulty}", () => Hunt(kind, difficulty)),
        ],
        ["missions"] =
        [
            .. Missions.Numbers.Select(static ship => Page($"ship {ship}", () => UILevelSpecial.Show(ship, isSkin: ship % 2 == 1))),
            .. Missions.Numbers.Select(static drone => Page($"drone {drone}", () => UIPopupSpecialDrone.Show(drone - 1, drone % Missions.DroneModes))),
        ],
        ["boss rush"] =
        [
            .. new[] { 1, 10, 60 }.Select(static level => Page($"coins of {level}", () => UIRushCoinInfo.Show(level))),
            .. from league in Enumerable.Range(1, 5)
               from place in new[] { 1, 3 }
               select Page($"league {league}, place {place}", () => League(league, place)),
            Page("shop", static () => RaidShop(videos: 0, crystals: 0)), Page("shop, no videos left", static () => RaidShop(videos: 9, crystals: 0)),
            Page("shop, renewed for crystals", static () => RaidShop(videos: 0, crystals: 9)),
        ],
        ["letters"] = [.. Enumerable.Range(0, 4).Select(static most => Page($"up to {most}", () => Letters(most)))],
    };

    /// <summary>What lies in no popup.</summary>
    static Element placed;

    /// <summary>
    /// One run of the test, and one kept file, for each key of the table.
    /// </summary>
    public static TheoryData<string> Modes => [.. pages.Keys];

    [Theory, MemberData(nameof(Modes))]
    public void Each_stage_has_a_page_of_its_own(string mode)
    {
        using var game = new TestGame();
        game.OpenGallery();
        // Progress, gold and ships are set high enough at the start, since the pages themselves
        // are to be compared and not what is locked.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels * HeroWorld.Count);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, 80);
        GoldInapp.ShowGoldUp(100_000);
        foreach (var ship in ships)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        NewbieEventManager.RenewBRShop();
        // The list must be complete before the way back begins; a lazy query would be read later,
        // in the middle of other pages.
        var said = pages[mode].Select(Read).ToList();
        // Three pages are read as A, B, C and then as C, B, A. The outer Reverse puts the second
        // reading in the first order again, so each text meets its own twin, read after another
        // neighbour.
        Assert.Equal(said, pages[mode].Reverse().Select(Read).Reverse());
        Kept.Check("Stages", mode, said);

        // The order matters: old popups go before the page opens. A placed page is read by itself,
        // then destroyed with its canvas and forgotten, or the next popup would be taken for a
        // placed one.
        string Read((string Name, Action Open) page)
        {
            PopupPages.CloseAll();
            page.Open();
            game.Run(0.6);
            var text = $"{page.Name}: {(placed == null ? PageText.Now() : PageText.Of(placed))}";
            placed?.InParents<Canvas>().Host.DestroyNow();
            placed = null;
            return text;
        }
    }

    static (string, Action) Page(string name, Action open) => (name, open);

    /// <summary>
    /// The page gets a canvas of its own, which Read later finds among its parents and destroys.
    /// </summary>
    static void Place(Element page)
    {
        new Canvas("Page") { page }.Host.Place();
        page.Host.SetActive(true);
        placed = page;
    }

    static void Hero(int world, int level, bool isInferno = false)
    {
        (ItemManager.planetHero, GameManager.levelScene) = (world, level);
        UICustomHero.Show(isInferno);
    }

    /// <summary>
    /// The stage is the same for all ships, so the pages differ by the leader alone. The click
    /// counts from 0: ship 7 is 6.
    /// </summary>
    static void Lead(int ship)
    {
        Hero(2, 4);
        UICustomHero.Instance.ClickSelectShip(ship - 1);
    }

    static void Endless(int stage)
    {
        WKEncryptedData.SetInt("mileStoneWave", stage);
        WKEncryptedData.SetInt("highestEndlessWave", stage);
        Place(UIEndlessManager.Build(new()));
    }

    /// <summary>
    /// The stars are the remainder by 3, so boss 1 has one star and 2, 20 and 50 have two. They are
    /// stored under the level of the boss, not under its number.
    /// </summary>
    static void Boss(int boss)
    {
        ItemManager.levelBossQuest = boss;
        WKEncryptedData.SetInt("StarBoss" + boss * LevelManager.BossEvery, boss % 3);
        Place(Content.Load("Levels/Bosses").Build().Get<Sheet>());
    }

    /// <summary>
    /// The page may still stand at the difficulty chosen last. Three steps back are more than the
    /// highest one used here, 2, so the count starts from the lowest; difficulty 2 is then reached
    /// with two steps.
    /// </summary>
    static void Hunt(TypeChallenge kind, int difficulty)
    {
        UiCustomDailyChallegen.Show(kind, TypeMonney.Gold, 1000 * difficulty);
        UiCustomDailyChallegen.Instance.ClickNext(-3);
        for (var step = 0; step < difficulty; step++)
            UiCustomDailyChallegen.Instance.ClickNext(1);
    }

    /// <summary>
    /// A whole new object replaces the last one, so no figure of another league remains. The level
    /// follows the league: league 3 has 30.
    /// </summary>
    static void League(int league, int place)
    {
        GAMESTATE.raidLeague = new() { season = 13, league = league, lvBoss = 10 * league, seasonReward = new() { ss = 12, lg = league, r = place, p = 840 } };
        UIBossRushLeagueInfo.Show(isClaim: true);
    }

    /// <summary>
    /// Both counts are cleared with 0 before they are raised one by one, as an earlier page may
    /// have left nine renewals behind.
    /// </summary>
    static void RaidShop(int videos, int crystals)
    {
        foreach (var (way, times) in new[] { (Videos, videos), (Crystals, crystals) })
        {
            NewbieEventManager.SetRemainRenewRushShop(way, 0);
            for (var time = 0; time < times; time++)
                NewbieEventManager.SetRemainRenewRushShop(way, 1);
        }
        UIBossRushShop.Show();
    }

    /// <summary>
    /// The number owned goes round with the letter. For a most of 2 the letters 0, 1, 2, 3 are
    /// owned 0, 1, 2 and 0 times; for a most of 0 all are cleared. The first call for each letter
    /// passes 0, so the loop starts clean.
    /// </summary>
    static void Letters(int most)
    {
        for (var letter = 0; letter < UILetterManager.Letters; letter++)
            for (var owned = 0; owned <= letter % (most + 1); owned++)
                NewbieEventManager.SetLetterNum(letter, Math.Min(owned, 1)); // 0 clears it
        UILetterManager.Show();
    }
}
