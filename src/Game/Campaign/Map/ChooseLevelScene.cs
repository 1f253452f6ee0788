/*
 * Builds the level-select screen in one pass, and fills the fields of a single UIChooseLevel on
 * the way, through out arguments and assignments. Build makes the map and the pages of the other
 * modes first, because the tabs at the foot are handed the page they belong to. Map lays sky,
 * road, one Cell per level, the ship's mark and the hand into a scroll view. Player level decides
 * here which tabs, prizes and side buttons are there at the start. Whoever moves a piece must keep
 * its field filled before something reads it.
 */
namespace Torvane;

/// <summary>The campaign screen, put together.</summary>
static class ChooseLevelScene
{
    const float Station = 120, Lair = 150, Foot = 126;

    [Scene("ChoseLevel")]
    static IEnumerable<SceneObject> Build()
    {
        // Made first, since every helper below writes into it, but added to an object at the very
        // end.
        var ui = new UIChooseLevel();
        var stars = new StarBackground { Brightness = 0.85f };
        yield return new("Space") { stars };
        yield return new("Back") { new EventBackButton { type = EventBackButton.LevelSelect } };

        // Shares its stars with the Space object above: the sky inside the map tilts them as it
        // scrolls.
        var map = Map(ui, stars);
        var endless = UIEndlessManager.Build(ui);
        SceneObject bosses = Page("Levels/Bosses"), heroes = Page("Levels/Heroes");
        var screen = new Canvas("ChoseLevel")
        {
            map,
            endless,
            bosses,
            heroes,
            // The road fades away before it comes to what stands on top.
            new Image(Picture.White, 720, 120, Ink.Deep.Fade(0.85f)).Pin(0.5f, 1),
            new Image(Picture.White, 720, 100, Ink.Deep.Fade(0.85f)) { Foot = Ink.Deep.Fade(0) }.Pin(0.5f, 1).At(0, -120),
            GoldInapp.Bar(),
            new Sheet("Head")
            {
                new CanvasGroup().Out(out ui.head),
                new IconButton("back", static () => EventBackButton.Instance.HandlerClick(), 72).Pin(0, 1).At(16, -92).Out(out ui.btnBack),
                new StarGate(ItemManager.GetAllCurrentStar()).Pin(0.5f, 1).At(0, -100).Out(out ui.gate).Out(out ui.ojStar),
                Sides(ui).Out(out ui.sides),
                new WeeklyQuestCard("chooseLevel", 196).Pin(1, 1).At(-16, -84).Out(out ui.questObject),
            },
            new Image(Picture.White, 720, Foot, Ink.Deep.Fade(0.92f)).Pin(0.5f, 0),
            new Image(Picture.White, 720, 60, Ink.Deep.Fade(0)) { Foot = Ink.Deep.Fade(0.92f) }.Pin(0.5f, 0).At(0, Foot),
            new Image("ui/well", FootBar.Width, FootBar.Height) { TakesPresses = true }.Pin(0.5f, 0).At(0, 6),
            Tabs(ui,
                (UIChooseLevel.Type.Campaign, "planet", "btn_campaign", 0, map.Host),
                (UIChooseLevel.Type.Endless, "map/endless", "btn_endless", UIChooseLevel.EndlessFrom, endless.Host),
                (UIChooseLevel.Type.Boss, "skull", "btn_boss", UIChooseLevel.BossFrom, bosses),
                (UIChooseLevel.Type.Hero, "medal", "txt_hero", UIChooseLevel.HeroFrom, heroes)),
            TutorialMode.Make(out ui.tutorialMode, Foot, TutorialMode.Boss, TutorialMode.Endless),
            // Last, so that each level knows where it stands before the map moves to one.
            new SceneObject("Screen") { ui },
        };
        ui.canvasLevel = screen.Transform;
        // Reads fields that Head and Sides fill while the canvas is put together, so it has to
        // come after that.
        ui.disableButtonList = [ui.btnBack, ui.btnPilot, ui.btnMainStage, ui.btnEvent7Day];
        yield return screen.Host;
    }

    /// <summary>Of those that the player has not reached only the next one is there, once it is near.</summary>
    static LayoutGroup Tabs(UIChooseLevel ui, params (UIChooseLevel.Type Mode, string Icon, string Name, int FromLevel, SceneObject Page)[] modes)
    {
        const int Near = 20;
        // The lowest opening level above the player's and at most 20 away, or 0 if there is none.
        // With modes that open at 15 and 25 and a player at 10, both are near, and 15 is taken.
        var next = modes.Where(static mode => mode.FromLevel > ItemManager.PlayerLevel && mode.FromLevel <= ItemManager.PlayerLevel + Near)
            .Select(static mode => mode.FromLevel).DefaultIfEmpty().Min();
        // With next at 0 the player's own level decides. Campaign opens at 0, so the list is never
        // empty and the width below never divides by nothing.
        var shown = modes.Where(mode => mode.FromLevel <= Math.Max(ItemManager.PlayerLevel, next)).ToList();
        // Hidden tabs are made as well, because the fields are filled by index: the caller must
        // pass campaign, endless, boss and hero in this order. The width is shared among the shown
        // ones alone, so two tabs take half the bar each.
        var tabs = modes.Select(mode => new ModeTab(mode.Mode, mode.Icon, Text(mode.Name), mode.FromLevel, mode.Page, FootBar.Width / shown.Count)
            .Hidden(!shown.Contains(mode))).ToArray();
        (ui.btnCampaign, ui.btnEndless, ui.btnBoss, ui.btnHero) = (tabs[0], tabs[1], tabs[2], tabs[3]);
        ui.gridMode = new Row(0);
        foreach (var tab in tabs)
            ui.gridMode.Add(tab);
        return ui.gridMode.Pin(0.5f, 0).At(0, 6);
    }

    /// <summary>All levels on their way through space.</summary>
    static Sheet Map(UIChooseLevel ui, StarBackground stars)
    {
        // Children go in from back to front: sky, road, levels, mark, hand.
        var ground = new Sheet("Map") { new CampaignSky(stars), new CampaignRoad(ItemManager.PlayerLevel).Out(out ui.road) }.Sized(720, CampaignMap.Height);
        var prizes = LevelPrize.All();
        // Levels without a prize pass null on, which Cell expects.
        for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level++)
            ground.Add(Cell(level, prizes.GetValueOrDefault(level), ui));
        ui.fxSelectLV = Mark();
        ground.Add(ui.fxSelectLV.Host);
        // The hand waits hidden at level 1.
        var first = CampaignMap.PlaceOf(1);
        ground.Add(new PointingHand().At(first.X, first.Y).Hidden().Out(out ui.hand));
        var map = new Sheet("Campaign") { new ScrollView(720, 1280, gap: 0) { ground }.Out(out ui.scrollRect) };
        // Set before Moved is assigned, so this first placing does not call ListenerMethod while
        // the screen is still being built.
        ui.scrollRect.Place = default;
        ui.scrollRect.Moved = at => ui.ListenerMethod(at.X, at.Y);
        return map;
    }

    static Button Cell(int level, LevelPrize prize, UIChooseLevel ui)
    {
        // The last level of each region is the boss's lair, with a larger button and pictures of
        // its own.
        var isLair = level % LevelManager.BossEvery == 0;
        var (size, picture) = isLair ? (Lair, "map/lair") : (Station, "map/station");
        // One picture name serves three states: plain, locked and complete. Stars and friend are
        // handed over as loaded content and not built here.
        var item = new LevelItem
        {
            level = level, activeSprite = Atlas.Load(picture), deActive = Atlas.Load(picture, "locked"), completeSprite = Atlas.Load(picture, "complete"),
            star = Content.Load("Levels/Stars"), obMove = Content.Load("Levels/Friend"),
        };
        // Map calls this in rising order, so the list is sorted by level.
        ui.listLevel.Add(item);
        var place = CampaignMap.PlaceOf(level);
        var cell = new Button(size, size)
        {
            item,
            new Image(picture, size, size).Out(out item.img),
            new Label("", isLair ? 46 : 38) { Outline = 2.5f }.At(0, 5).Out(out item.mesh),
            new Icon("lock", 36, Color.Hex("#9DB4E8")).Out(out item.padlock),
        }.At(place.X, place.Y).Out(out item.btnLevel);
        // A prize shows from the player's own level upwards: at level 12, level 11 has none any
        // more and item.prize stays unset, while level 12 still has its own.
        if (prize == null || level < ItemManager.PlayerLevel)
            return cell;
        // Stations right of the middle carry the prize on their left, so one at x 205 has it at
        // 147 and not out at the edge. Lairs have it on the right on either side of the map.
        cell.Add(new Image("map/prize", 72, 80) { new Icon("gift", 42) { Picture = prize.Icon }.At(0, 4) }.At(place.X > 0 && !isLair ? -58 : 58, 58).Out(out item.prize));
        return cell.WithTip($"<color=yellow>{Text("msg_require_level", level)}</color>\n{prize.About}");
    }

    /// <summary>The player's ship over rings that run outwards.</summary>
    static Transform Mark()
    {
        // Bobs between 12 and 24 above the mark's centre, while the rings lie below it at -76.
        var ship = ShipPicture.OfPlayer(90).At(0, 12);
        ship.Transform.LocalMoveYTo(24, 0.9f).With(Ease.InOutSine).BackAndForth();
        return new SceneObject("Mark", transform: new RectTransform()) { Ring(0), Ring(0.9f), ship }.Transform;

        // The second ring starts 0.9 later, half of a ring's 1.8, so the two take turns.
        static Image Ring(float delay)
        {
            var ring = new Image("engine/ring", 110, 110, Ink.Cyan.Fade(0.8f)) { Look = new() { Additive = 1 } }.At(0, -76);
            // Growth and fading below share length and delay, so a ring has vanished just as it is
            // largest, 209 wide. Change both together, or it jumps back while still visible.
            ring.Transform.ScaleTo(1.9f, 1.8f).With(Ease.OutQuad).Delay(delay).Loop();
            ring.FadeTo(0, 1.8f).With(Ease.InQuad).Delay(delay).Loop();
            return ring;
        }
    }

    /// <summary>What the player has not reached has no button.</summary>
    static Column Sides(UIChooseLevel ui)
    {
        // Picture, level and energy are left blank here; the labels and the bar go to the ui's
        // fields to be filled.
        var pilot = new Button(92, 122)
        {
            new Image("ui/glass", 92, 122),
            new Image("ui/icons/pilot", 60, 60) { KeepAspect = true }.At(0, 23).Out(out ui.imgPilot),
            new Label("", 16).At(0, -14).Out(out ui.txtPilotLevel),
            new Image(Picture.White, 72, 18, Ink.Green).Pin(0, 0).At(10, 14).Out(out ui.rectPilotEnergy),
            new Label("", 16) { Outline = 2 }.Pin(0.5f, 0).At(0, 12).Out(out ui.txtEnergy),
        };
        pilot.Clicked = ui.ClickPilot;
        ui.btnPilot = pilot;
        // This button and the calendar start hidden but are kept in fields, so the ui can show
        // them later.
        ui.btnMainStage = new IconButton("gift", ui.ClickMainStage, 84).WithTip(Text("title_level_gifts"));
        ui.btnEvent7Day = new IconButton("calendar", ui.ClickEvent7Day, 84)
        {
            new Label("", 16, width: 86, height: 22) { Outline = 2.5f }.Pin(0.5f, 0).At(0, 2).Out(out ui.txtTimeEvent7Day),
        };
        // Tournament and daily buttons are not kept in a field: whether they show is settled here,
        // when the column is built. The tournament appears from the level after TournamentAfter.
        return new Column(16)
        {
            pilot.WithBadge(-1, out ui.notiPilot),
            ui.btnMainStage.WithBadge(-1, out ui.notiMainStage).Hidden(),
            ui.btnEvent7Day.WithBadge(-1, out ui.notiEvent7Day).Hidden(),
            new IconButton("crown", ui.ClickTournament, 84).WithTip(Text("title_tournament"))
                .Hidden(ItemManager.PlayerLevel <= UIChooseLevel.TournamentAfter),
            new IconButton("target", ui.ClickDaily, 84).WithTip(Text("btn_challenge")).Hidden(!UIDailyChallenge.IsReached(0)),
        }.Pin(1, 1).At(-16, -170);
    }

    /// <summary>A friend's picture, which points at the level that he has reached.</summary>
    [Template("Levels/Friend")]
    static SceneObject Friend() => new Face(1, 72) { new Image("ui/bubble-tip").Pin(0.5f, 0).At(0, -12) }.Host;

    /// <summary>
    /// Comes back switched off, before it joins the canvas; its tab holds on to the object.
    /// </summary>
    static SceneObject Page(string path)
    {
        var page = Content.Load(path).Build();
        page.SetActive(false);
        return page;
    }
}
