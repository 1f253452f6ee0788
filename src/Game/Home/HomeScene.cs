using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>
/// The home screen as the player sees it: his ship in the part of space that he has reached, what to strive for next, one golden button into the next
/// level, and a few clear ways onward. What is not built has no card.
/// </summary>
static class HomeScene
{
    const float ShipHeight = 410, ShipY = 108, WorldSize = 520;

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
            new ShipStage(ShipHeight).At(0, ShipY).Out(out cards.shipContainer).Out(out home.motion.ship),
            new PressArea(ShipHeight * 0.8f, ShipHeight, cards.ClickFavouriteShip).At(0, ShipY),
            Player(home).Pin(0, 1).At(20, -100).Arriving(-260, 0, 0.1f),
            new IconButton("menu", home.ClickService, 80).WithBadge(0, out home.notiMenu).Pin(1, 1).At(-20, -100).Arriving(200, 0, 0.1f).Out(out home.btnMenu),
            Left(home, cards).Pin(0, 1).At(16, -220).Arriving(-200, 0, 0.16f),
            Right(home).Pin(1, 1).At(-16, -220).Arriving(200, 0, 0.16f),
            new Row(16) { new NextShipCard(home.ClickShip), new RoadCard(home.ClickSingleplayer) }.Pin(0.5f, 0).At(0, 212).Arriving(0, -340, 0.14f),
            new Row(16)
            {
                new HomeTile("ship", Text("btn_hangar"), home.ClickUpgrade).Out(out home.btnUpgrade).Out(out upgrades.notiUpgrade),
                Play(home, level),
                new HomeTile("trophy", Text("btn_awards"), home.ClickDailyTask, HomeController.FirstQuestLevel).Out(out home.btnDailyTask),
            }.Pin(0.5f, 0).At(0, 44).Arriving(0, -260, 0.06f),
            GoldInapp.Bar(),
            TutorialMode.Make(out home.tutorialMode, 0, TutorialMode.Multiplayer, TutorialMode.Clan, TutorialMode.CardAtHome),
            WKDebugHotkey.instance == null ? null : Tests(home),
        }.Out(out home.canvas).Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Home } };
        yield return new("Requests") { new PavoRequestBehaviour() };
    }

    static MainButton Play(HomeController home, int level)
    {
        var play = new MainButton(Text("btn_play"), home.ClickSingleplayer, 370, 150) { new Label(Text("txt_level_x", level), 30, Ink.OnGold).At(0, -28) };
        play.caption.Size = 60;
        play.row.At(0, 24);
        return home.btnSingleplayer = play;
    }

    /// <summary>Who plays, and how far he is.</summary>
    static Button Player(HomeController home)
    {
        var badge = new Tile(212, 84, home.ClickAvatar)
        {
            new Image("ui/cell", 68, 68, palette: "rare") { new Icon("user", 46).Out(out home.imgAvatar) }.Pin(0, 0.5f).At(8, 0),
            new Label("", 28, width: 112, height: 36, align: Align.Left).Pin(0, 1).At(90, -7).Out(out home.txtLevelMax),
            new Row(16, 0, 32, Align.Left)
            {
                new Row(6) { new Icon("star", 28), new Label("", 23, Ink.Gold).Out(out home.txtStars) },
                new Row(6) { new Icon("swords", 28), new Label("", 23, Ink.Ice).Out(out home.txtPvPPoint) },
            }.Pin(0, 0).At(88, 9),
        };
        badge.TakesPresses = Built.Part<UIFriendLeaderboard>();
        home.avatarFrame = badge.Host;
        return home.btnAvatar = badge;
    }

    static Column Left(HomeController home, CardStart cards) => new(22, vertical: VerticalAlign.Top)
    {
        cards.OfflineGoldCard(),
        Card(out home.btnLoginFB, "mail", "btn_sign_in", home.ClickFirstLoginFB, Built.Popup<DialogEmailRegister>()),
        Card(out home.btnFirsttime, "gift", "btn_offer", home.ClickStartpack, false),
        Card(out home.btnBestSale, "ticket", "btn_sale", home.ClickBestSale, false),
        Card(out home.btnVip, "vip", "btn_vip", home.ClickVip, Built.Screen("Vip")),
        Card(out home.btnShop, "shop", "btn_shop", home.ClickShop, Built.Popup<DialogInapp>()),
        Card(out _, "clock", "btn_chrono_shop", home.ClickChronoShop, Built.Popup<UIChronoShop>()),
        Card(out _, "crown", "btn_torvane_shop", home.ClickTorvaneShop, Built.Popup<UITorvaneShop>()),
        Card(out _, "heart", "btn_gratitude", home.ClickGrateful, Built.Popup<UIGrateful>()),
        Card(out _, "chat", "btn_emotes", home.ClickOpenEmotionCollection, Built.Popup<UIEmoteCollection>()),
        Card(out home.btnSpin, "wheel", "btn_spin", home.ClickSpin, Built.Popup<SpinController>()),
        Card(out home.btnCard, "card", "btn_cards", home.ClickCard, Built.Screen("Card")),
        Card(out home.btnLeader, "trophy", "btn_ranking", home.ClickLeaderboard, Built.Screen("NewLeaderBoard")),
    };

    static Column Right(HomeController home) => new(22, vertical: VerticalAlign.Top)
    {
        Card(out home.btnEvent7Day, "calendar", "btn_seven_days", home.ClickEvent7Day, Built.Popup<UINewbieEvent>()),
        Card(out home.btnBattlePass, "medal", "btn_battle_pass", home.ClickShowBattlePass, Built.Popup<UIBattlePass>()),
        Card(out home.btnWeeklyMission, "target", "btn_mission", home.ClickShowMission, Built.Popup<UIOnlineQuest>()),
        Card(out home.btnEvent, "planet", "btn_events", home.ClickEvent, Built.Popup<UIEventList>()),
        Card(out home.btnMultiplayer, "swords", "btn_multiplayer", home.ClickMultiplayer, Built.Screen("EndLessChose")),
        Card(out home.btnDailyChallenge, "skull", "btn_challenge", home.ClickDailyChallenge, Built.Screen("DailyChallenge")),
        Card(out home.btnClan, "clan", "btn_clan", home.ClickClan, Built.Screen("ClanHome")),
        Card(out _, "world", "btn_big_event", home.ClickGoBigEvent, Built.Screen("Event")),
        Card(out home.btnRaduvizoZ, "core", "btn_raduvizoz", home.ClickRaduvizoZ, Built.Screen("RaduvizoZHome")),
        Card(out home.btnGuardian, "shield", "btn_guardian", home.ClickGuardian, false),
    };

    static Sheet Tests(HomeController home)
    {
        var list = new ScrollView(520, 900);
        foreach (var (name, run) in home.Tests)
            list.Add(new SmallButton(name, run, 500));
        return new Sheet("Tests")
        {
            new SmallButton("TESTS", home.ClickOpenCheat, 120, "dark").Pin(0.5f, 1).At(0, -100),
            new Sheet("List", dark: 0.8f) { new TextBox(500, "N").At(0, 500).Out(out home.inputLevel), list, new CloseButton(home.ClickOpenCheat).At(310, 500) }.Hidden().Out(out home.testStone),
        };
    }

    /// <summary>Null for a way that leads nowhere yet.</summary>
    static SideCard Card(out SideCard card, string icon, string name, Action click, bool isBuilt) => card = isBuilt ? new(icon, Text(name), click) : null;

    /// <summary>Space goes by, and the world of this part of it hangs behind the ship.</summary>
    static SceneObject Sky(Region region, HomeMotion motion)
    {
        var world = new SceneObject("World", at: new(1.75f, 2.5f)) { new SpriteRenderer { Picture = region.sights[0].world.Picture(WorldSize), Order = -10 } };
        motion.world = world.Transform;
        return new("Space") { (motion.stars = new(region.light, region.otherLight, region.seed) { Speed = HomeMotion.Calm }), world, HomeMotion.Dust() };
    }
}
