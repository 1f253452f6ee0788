/*
 * Shows the campaign map's popups, the endless mode, the daily planets and hunts, and the tutorial
 * hints. Most pages write a level or a record into the stored state and then build or open the
 * real screen, so the writing has to come first. The pages of planets and hunts build on one
 * another: OfHunts calls OfChallenge and then switches the screen to the hunts. The hints run as
 * an endless routine on the page itself.
 */
namespace Torvane;

/// <summary>The gallery's pages on the campaign map and on what teaches the game.</summary>
static class LevelPages
{
    [GalleryPage("Levels/Difficulty")]
    static SceneObject Difficulty()
    {
        GameManager.levelScene = 9;
        return Popup(ConfigDifficulCampaign.Show);
    }

    [GalleryPage("Levels/Who waits")]
    static SceneObject Foes()
    {
        var levels = new Column(6);
        // Stops at the first level without content, so a gap in the numbering would hide the
        // levels after it.
        for (var level = 1; LevelContent.HasCampaignLevel(level); level++)
        {
            var outlook = LevelOutlook.Of(level);
            var row = new Row(8) { new Label($"{level}", 30, width: 50, height: 54) };
            if (outlook.Boss != null)
                row.Add(Portrait.OfBoss(outlook.Boss, 92, 64));
            // Six at most, to keep the row narrow; a level with more kinds of foes shows the first
            // six.
            foreach (var kind in outlook.Foes.Take(6))
                row.Add(Portrait.OfEnemy(kind, 66, 56));
            levels.Add(row);
        }
        return new Canvas("Foes") { new PageBackground(), levels }.Host;
    }

    [GalleryPage("Levels/Star gates")]
    static SceneObject Gates() =>
        new Canvas("Gates") { new PageBackground(), new Column(30) { new StarGate(0), new StarGate(11), new StarGate(96), new StarGate(600) } }.Host;

    [GalleryPage("Levels/Endless")]
    static SceneObject Endless() => OfEndless(4, 17);

    [GalleryPage("Levels/Endless, the last stage")]
    static SceneObject LastOfEndless() => OfEndless(23, 0);

    [GalleryPage("Levels/The best of endless flights")]
    static SceneObject BestOfEndless() => PopupPages.Page(ControllerEndLess.Show);

    /// <summary>
    /// Both values are stored before Build, so that the screen can find them while it is being
    /// made. The built page is then switched on here, as no opener does it.
    /// </summary>
    static SceneObject OfEndless(int stage, int wave)
    {
        WKEncryptedData.SetInt("mileStoneWave", stage);
        WKEncryptedData.SetInt("highestEndlessWave", wave);
        var page = UIEndlessManager.Build(new());
        page.Host.SetActive(true);
        return new Canvas("Endless") { new PageBackground(), page }.Host;
    }

    [GalleryPage("Levels/Three planets")]
    static SceneObject Planets() => OfChallenge(20);

    [GalleryPage("Levels/Three planets, all flown")]
    static SceneObject FlownPlanets() => OfChallenge(200, static () =>
    {
        // Gives the three planets different records: planet 0 gets 5, 6 and 372, planet 1 gets 4,
        // 5 and 373, planet 2 gets 3, 4 and 374.
        for (var planet = 0; planet < 3; planet++)
        {
            NewbieEventManager.SetPlayTurnDC(planet, 1);
            UiEndGameDailyChalenge.TakeRecord(planet, 5 - planet, 6 - planet, 372 + planet);
        }
        NewbieEventManager.SetStarDC(106);
    });

    /// <summary>
    /// The level is set before prepare runs, so prepare may rely on it or overrule it, and both
    /// come before Build. Only the first object that Build returns becomes the page. Without
    /// prepare the level is the sole change.
    /// </summary>
    static SceneObject OfChallenge(int level, Action prepare = null)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        prepare?.Invoke();
        return UIDailyChallenge.Build().First();
    }

    [GalleryPage("Levels/A planet")]
    static SceneObject Planet() => PopupPages.Page(static () =>
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        UIChallengePlanet.Show(1);
    });

    [GalleryPage("Levels/Hunts")]
    static SceneObject Hunts() => OfHunts(60, static () => GoldInapp.UpdateGold(50_000, CollectGold.DeepLink, PVPType.PvP1vs1));

    [GalleryPage("Levels/Hunts, all flown but one")]
    static SceneObject FlownHunts() => OfHunts(60, static () =>
    {
        DailyChallengeManager.TakeTurn(DailyChallengeManager.Open[0]);
        // Open is read anew for each turn, so this line and the next each take whichever hunt
        // stands last at that moment.
        DailyChallengeManager.TakeTurn(DailyChallengeManager.Open[^1]);
        DailyChallengeManager.TakeTurn(DailyChallengeManager.Open[^1]);
        BattleFare.Use();
    });

    [GalleryPage("Levels/The first hunt")]
    static SceneObject FirstHunt() => OfHunts(30, static () => WKEncryptedData.SetInt("DayTotalPlay", 3));

    /// <summary>
    /// The screen is built as for the planets, then ShowHunts is scheduled on its component instead
    /// of being called here. The search includes inactive objects, so it finds the component even
    /// when its host is switched off.
    /// </summary>
    static SceneObject OfHunts(int level, Action prepare)
    {
        var page = OfChallenge(level, prepare);
        page.InChildren<UIDailyChallenge>(inactive: true).After(0, UIDailyChallenge.ShowHunts);
        return page;
    }

    [GalleryPage("Levels/A hunt for gold")]
    static SceneObject GoldHunt() => OfHunt(TypeChallenge.Gold, TypeMonney.Crystal, 2);

    [GalleryPage("Levels/A hunt for stones")]
    static SceneObject StoneHunt() => OfHunt(TypeChallenge.Stone, TypeMonney.Crystal, 0);

    static SceneObject OfHunt(TypeChallenge hunt, TypeMonney money, int price) => PopupPages.Page(() =>
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        UiCustomDailyChallegen.Show(hunt, money, price);
        // A price above zero presses next with 1, otherwise with 0: the hunt for gold at price 2
        // passes 1, the hunt for stones at price 0 passes 0. It needs the instance, so it follows
        // Show.
        UiCustomDailyChallegen.Instance.ClickNext(price > 0 ? 1 : 0);
    });

    [GalleryPage("Levels/Not enough stars")]
    static SceneObject Stars() => Popup(static () => UINotEnoughStar.Show(24, 40));

    [GalleryPage("Levels/Introduction of a mode")]
    static SceneObject Introduction()
    {
        var screen = new Canvas("Introduction") { new PageBackground(), TutorialMode.Make(out var mode, 0, TutorialMode.Multiplayer) };
        // Switches the parts on by hand, since only the pieces of the introduction are wanted and
        // not its usual course.
        foreach (var part in new[] { mode.tutorialObj, mode.talkMulti, mode.fxMulti, mode.handMulti })
            part.SetActive(true);
        // The same place as the card made below, so that the effect lies where the card is.
        mode.fxMulti.Transform.LocalPosition = new(200, 100);
        var card = new SideCard("swords", Text("btn_multiplayer"), null).At(200, 100);
        // With keepWorld false the hand keeps its local position, now counted from the card, and
        // so sits relative to it.
        mode.handMulti.Transform.SetParent(card.Transform, keepWorld: false);
        screen.Add(card);
        return screen.Host;
    }

    [GalleryPage("Levels/Hints of the first battle")]
    static SceneObject Hints()
    {
        var page = new SceneObject("Hints") { new StarBackground(), Content.Load("Battle/Tutorial").Build() };
        var hints = page.InChildren<TutorialManager>(inactive: true);
        // The routine is started through After on the hints themselves, once the page has been put
        // together.
        hints.After(0, () => hints.Run(ShowAll(hints)));
        return page;
    }

    /// <summary>
    /// Shows the first hint for four seconds, then goes on without end, with one pickup and its
    /// hint at a time. The loop has no exit of its own, so it lasts as long as the component keeps
    /// running it.
    /// </summary>
    static IEnumerator<Wait> ShowAll(TutorialManager hints)
    {
        const float Each = 4;
        hints.ShowFirstTutorial();
        yield return Wait.Real(Each);
        for (var i = 0; ; i++)
        {
            // The place steps through five columns: i from 0 to 4 gives -2, 0, 2, -1 and 1, times
            // 1.4. The three types turn at their own pace, so a pair of column and type comes back
            // only after 15 pickups.
            var pickup = Content.Load("Pools/Bonus").Make<BonusController>(new((i * 2 % 5 - 2) * 1.4f, 0), parent: hints.Transform.Parent);
            pickup.SetType(new[] { BonusController.BULLET_ITEM_INDEX, BonusController.SUPER_ITEM_INDEX, BonusController.SHIP_7_INDEX }[i % 3], false, -1);
            TutorialManager.CheckShowTutorialWithItem(pickup);
            yield return Wait.Real(Each);
            // The hint is hidden and the pickup destroyed before the next round, so they do not
            // pile up.
            hints.HideTutorial();
            pickup.Host.Destroy();
        }
    }

    /// <summary>
    /// Calls show at once, before the canvas exists, unlike the pages that hand their opener to
    /// PopupPages.Page. The order of -1 puts the background behind the popup.
    /// </summary>
    static SceneObject Popup(Action show)
    {
        show();
        return new Canvas("Popup", order: -1) { new PageBackground() }.Host;
    }
}
