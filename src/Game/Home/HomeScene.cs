namespace Torvane;

/// <summary>
/// The home screen as the player sees it, a cockpit: his ship in the part of space that he has reached, one golden button into the next level, and round it
/// the doors to all places. They never move.
/// </summary>
static class HomeScene
{
    const float ShipHeight = 440, ShipY = 70, WorldSize = 520;
    const float Gap = 16, UpperRow = 208, LowerRow = 44, UpperHigh = Road.High, LowerHigh = 136, Middle = 370;

    /// <summary>The width of the player's badge, which grows with his points; they begin that far from its left.</summary>
    internal const float PlayerWidth = 212, PlayerFigures = 88;

    [Scene("Home")]
    static IEnumerable<SceneObject> Build()
    {
        var home = new HomeController { uiHomeBtn = new() };
        var cards = new CardStart();
        var upgrades = new CheckNotiUpgrade();
        var level = ItemManager.PlayerLevel;
        yield return Sky(Region.OfLevel(level), home.motion = new());
        yield return new Canvas("Home")
        {
            home,
            home.uiHomeBtn,
            cards,
            upgrades,
            home.motion,
            new Image("ui/glow", 760, 900, Ink.Cyan.Fade(0.22f)) { Look = new() { Additive = 1 } }.At(0, ShipY),
            new WKCanvasSpaceship(ShipHeight)
            {
                new EventClickButton { OnClickButton = cards.ClickFavouriteShip },
                new Sheet("Reach") { TakesPresses = true }.Sized(ShipHeight * 0.8f, ShipHeight),
            }.At(0, ShipY).Out(out cards.shipContainer).Out(out home.motion.ship),
            Player(home).Pin(0, 1).At(20, -100).Arriving(-260, 0, 0.1f),
            new Row(12)
            {
                Small(home, Place.Shop, "shop").Out(out home.btnShop),
                Small(home, Place.People, "friends").Out(out home.btnPeople),
                new IconButton("menu", home.ClickService, 80).WithBadge(0, out home.notiMenu).Out(out home.btnMenu),
            }.Pin(1, 1).At(-20, -100).Arriving(300, 0, 0.1f),
            new SkyEvent().Pin(0, 1).At(24, -290).Arriving(-220, 0, 0.16f),
            new OfferCard().Pin(1, 1).At(-28, -340).Arriving(200, 0, 0.16f).Out(out cards.offers),
            UpperDoors(home).Pin(0.5f, 0).At(0, UpperRow).Arriving(0, -340, 0.14f),
            new Row(Gap)
            {
                new DoorTile(Place.Hangar, "ship", "btn_hangar", LowerHigh, home.ClickUpgrade).Out(out home.btnUpgrade).Out(out upgrades.notiUpgrade),
                Play(home, level),
                new DoorTile(Place.Rewards, "gift", "btn_rewards", LowerHigh, home.ClickDailyTask).Out(out home.btnDailyTask),
            }.Pin(0.5f, 0).At(0, LowerRow).Arriving(0, -260, 0.06f),
            GoldInapp.Bar(),
            TutorialMode.Make(out home.tutorialMode, UpperRow + UpperHigh + Gap, TutorialMode.Multiplayer, TutorialMode.Clan, TutorialMode.CardAtHome),
            TestList.Of(home.Tests, out home.testStone, out home.inputLevel),
        }.Out(out home.canvas).Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Home } };
        yield return new("Requests") { new PavoRequestBehaviour(), new MailHome() };
    }

    /// <summary>The road between its doors. It takes the room of those that are not there yet.</summary>
    static Row UpperDoors(HomeController home)
    {
        DoorTile chests = new(Place.Chests, "chest", "btn_chests", UpperHigh), modes = new(Place.Modes, "modes", "btn_modes", UpperHigh);
        (home.btnChests, home.btnModes) = (chests, modes);
        chests.Add(new Ribbon(Text("txt_event")).Pin(0, 1).At(-6, 48).Hidden().Out(out home.spinEvent));
        modes.Add(new Ribbon("").Pin(1, 1).At(6, 48).Hidden().Out(out home.openMatch));
        var width = Middle;
        foreach (var tile in new[] { chests, modes })
        {
            tile.Clicked = () => home.Enter(tile.door);
            if (tile.door.IsEmpty)
                width += DoorTile.Width + Gap;
        }
        return new(Gap) { chests, new Road(width, home.ClickSingleplayer, home.ClickShip), modes };
    }

    /// <summary>
    /// It has no word that could tell a level, so that it is there only once the player has heard of it. His own page has its door beside it.
    /// </summary>
    static IconButton Small(HomeController home, Place place, string icon)
    {
        var button = new IconButton(icon, size: 80).WithBadge(0, out var badge);
        var door = new PlaceDoor(place, badge);
        button.Host.Add(door);
        button.Clicked = () => home.Enter(door);
        return button.Hidden(door.IsEmpty || door.IsLocked || !Entry.IsTold(place) || place == Place.People && door.tabs.Skip(1)
            .All(static tab => tab.IsLocked));
    }

    static MainButton Play(HomeController home, int level)
    {
        var play = new MainButton(Text("btn_play"), home.ClickPlay, Middle, 150) { Goal(level).At(0, -28) };
        play.caption.Size = 60;
        play.row.At(0, 24);
        return home.btnSingleplayer = play;
    }

    /// <summary>The next level; after the last one, the stars that are left in the campaign.</summary>
    static Element Goal(int level) => ItemManager.IsCampaignWon
        ? new Row(8) { new Icon("star", 34), new Label($"{ItemManager.CampaignStars()}/{SyncDataUtil.MAX_LEVEL * CampaignDifficulty.Count}", 30, Ink.OnGold) }
        : new Label(Text("txt_level_x", level), 30, Ink.OnGold);

    /// <summary>Who plays, and how far he is.</summary>
    static Button Player(HomeController home)
    {
        var badge = new Tile(PlayerWidth, 84, home.ClickAvatar)
        {
            new Image("ui/cell", 68, 68, palette: "rare") { new Icon("user", 46).Out(out home.imgAvatar) }.Pin(0, 0.5f).At(8, 0),
            new Label("", 28, width: 112, height: 36, align: Align.Left).Pin(0, 1).At(90, -7).Out(out home.txtLevelMax),
            new Row(16, 0, 32, Align.Left)
            {
                new Row(6) { new Icon("star", 28), new Label("", 23, Ink.Gold).Out(out home.txtStars) },
                new Row(6) { new Icon("swords", 28), new Label("", 23, Ink.Ice).Out(out home.txtPvPPoint) },
            }.Pin(0, 0).At(PlayerFigures, 9).Out(out home.figures),
        };
        home.avatarFrame = badge.Host;
        return home.btnAvatar = badge;
    }

    /// <summary>Space goes by, and the world of this part of it hangs behind the ship.</summary>
    static SceneObject Sky(Region region, HomeMotion motion)
    {
        var world = new SceneObject("World", at: new(1.75f, 2.5f)) { new SpriteRenderer { Picture = region.sights[0].world.Picture(WorldSize), Order = -10 } };
        motion.world = world.Transform;
        return new("Space")
        {
            (motion.stars = new(region.light, region.otherLight, region.seed, region.ground) { Speed = HomeMotion.Calm }),
            world, StarFxHome.Build(), HomeMotion.Dust(), new SceneObject("Figure") { new SkyFigure() },
        };
    }
}
