/*
 * Lays out the boss-rush screen and writes the current state into it. Build creates the scene, and
 * League, Ladder, Fleet and Buttons put their elements into the fields through Out, so they must
 * have run before a SetInfo method does. The content stays hidden until Join has an answer, and
 * then Fill calls the SetInfo methods. SetInfoBoss ends with SetInfoTurn, because prices and locks
 * depend on the level that is shown.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

public sealed partial class UIBossRush
{
    const float Width = 688;

    static readonly Color[] colors = [Color.Hex("#D88A5A"), Color.Hex("#DCE6F5"), Ink.Gold, Ink.Purple, Ink.Cyan];
    /// <summary>
    /// In the order of the leagues, like colors and strLeague, so the three arrays must change
    /// together. League 3 passes null, so its medal gets no named palette.
    /// </summary>
    static readonly string[] metals = ["bronze", "silver", null, "crystal", "diamond"];
    /// <summary>
    /// Worn by the portrait of a boss whose level lies above lvBossCurrent.
    /// </summary>
    static readonly Look shape = new() { Flash = 0.92f, FlashColor = Color.Hex("#0A1232") };

    public SceneObject content, nobody;
    public WaitSign wait;
    public Icon imgLeague;
    public Label txtLeague, txtPoint, txtRushCoin, txtLevel, txtBossName, txtCoinReward, txtPointReward, txtTime, txtAbout, txtOrbs, txtTurns;
    public StarRow stars;
    public Sheet bossArea;
    public IconButton btnNext, btnBack;
    public PriceButton btnPlay;
    public SideButton btnVideo;
    public PriceTag videoCost;
    public CheckBox toggleInstant;
    public Tile tileShip;
    public Tile[] tileDrones = new Tile[2];

    /// <summary>
    /// Leagues count from 1 and the array from 0. A league outside the range takes the nearest end:
    /// 0 gives the first colour, 7 the fifth.
    /// </summary>
    public static Color ColorOf(int league) => colors[Math.Clamp(league, 1, colors.Length) - 1];

    internal static Icon MedalOf(int league, float size) => new("medal", size, metals[Math.Clamp(league, 1, metals.Length) - 1]);

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new UIBossRush();
        yield return new Canvas("BossRush")
        {
            ui,
            new PageBackground(),
            new Sheet("Content") { ui.League(), ui.Ladder(), ui.Fleet(), ui.Buttons() }.Hidden().Out(out ui.content),
            new Sheet("Nobody")
            {
                new EmptyState("world", Text("msg_check_internet")).At(0, 60),
                new SideButton(Text("btn_try_again"), ui.Join, 320, icon: "refresh").At(0, -120),
            }.Hidden().Out(out ui.nobody),
            new WaitSign().Hidden().Out(out ui.wait),
            new PlaceHead(Text("title_boss_rush"), new IconButton("info", UIBossRushHelp.Show, 72)),
            GoldInapp.Bar(),
            TestList.Of(ui.Tests),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.SecondaryScreen } };
    }

    /// <summary>The badge leads to the ranking, the coins to the shop.</summary>
    Row League() => new Row(12)
    {
        new Tile(430, 116, ClickLeagueRank)
        {
            new Icon("medal", 88).Pin(0, 0.5f).At(12, 0).Out(out imgLeague),
            new Label("", 32, width: 190, height: 42, align: Align.Left).Pin(0, 0.5f).At(112, 24).Out(out txtLeague),
            new Row(8, 150, 36, Align.Left) { new Icon("star", 30), new Label("", 25, Ink.Gold).Out(out txtPoint) }.Pin(0, 0.5f).At(112, -22),
            new CountdownPill("", 174) { Left = static () => GAMESTATE.raidLeague.Left }.Pin(1, 0.5f).At(-10, -20),
            new Icon("next", 28, Ink.Cyan).Pin(1, 0.5f).At(-14, 28),
        },
        new Tile(246, 116, UIBossRushShop.Show)
        {
            new Icon("shop", 66).Pin(0, 0.5f).At(16, 0),
            new Row(6, 140, 40, Align.Left)
            {
                new Icon("gold", 34) { Picture = RewardLook.Of(TypeRewardAll.BOSS_RUSH_COIN).Icon }, new Label("", 27).Out(out txtRushCoin),
            }.Pin(0, 0.5f).At(94, 22),
            new Row(6, 140, 40, Align.Left) { new Icon("orb", 34), new Label("", 27).Out(out txtOrbs) }.Pin(0, 0.5f).At(94, -22),
        },
    }.At(0, 400);

    Sheet Ladder() => new Sheet("Ladder")
    {
        new Rays(720, Ink.Purple).At(0, 130),
        new Label("", 40, width: 500, height: 52) { Outline = 3 }.At(0, 304).Out(out txtBossName),
        new Row(14) { new Label("", 28, Ink.Ice).Out(out txtLevel), new StarRow(1, BossRushSO.Strengths, 34).Out(out stars) }.At(0, 258),
        new Sheet("Boss").Sized(460, 330).At(0, 72).Out(out bossArea),
        new IconButton("back", ClickBack, 84).At(-300, 72).Out(out btnBack),
        new IconButton("next", ClickNext, 84).At(300, 72).Out(out btnNext),
        new Row(34)
        {
            new Row(8) { new Icon("gold", 40) { Picture = RewardLook.Of(TypeRewardAll.BOSS_RUSH_COIN).Icon }, new Label("", 28).Out(out txtCoinReward) },
            new Row(8) { new Icon("star", 40), new Label("", 28).Out(out txtPointReward) },
            new Row(8) { new Icon("clock", 38), new Label("", 28).Out(out txtTime) },
            new IconButton("info", () => UIRushCoinInfo.Show(Level), 52),
        }.At(0, -126),
    };

    /// <summary>
    /// The place of a drone tile in tileDrones is also the slot that ClickDrone and
    /// GetBossRushDrone take, so the order here matters.
    /// </summary>
    Row Fleet() => new Row(16)
    {
        new Tile(236, 150, ClickShip).Out(out tileShip),
        new Tile(210, 150, () => ClickDrone(0)).Out(out tileDrones[0]),
        new Tile(210, 150, () => ClickDrone(1)).Out(out tileDrones[1]),
    }.At(0, -248);

    /// <summary>
    /// The check box and the line about the clock lie at the same height; SetInfoTurn shows one and
    /// hides the other.
    /// </summary>
    Sheet Buttons() => new Sheet("Buttons")
    {
        new CheckBox(Text("btn_instant"), false, OnToggleInstant, 420).At(-80, -364).Out(out toggleInstant),
        new Label(Text("txt_rush_clock"), 25, Ink.Ice, Width, 40).At(0, -364).Out(out txtAbout),
        new Row(16)
        {
            new PriceButton(Text("btn_play"), ClickPlayCrystal, 400, 124, "gold").OnEnter().Out(out btnPlay),
            new SideButton("", ClickPlayVideo, 250, 124, RewardVideo.Sign).Out(out btnVideo),
        }.At(0, -470),
        new Row(16)
        {
            new Label("", 24, Ink.Ice).Out(out txtTurns),
            new CountdownPill("") { Left = static () => Calendar.LeftToday },
        }.At(0, -574),
    };

    public void SetInfoLeague()
    {
        var league = GAMESTATE.raidLeague;
        // Only the picture of this medal is used, so its size may be 0; the icon on the screen
        // keeps its own.
        imgLeague.Picture = MedalOf(league.league, 0).Picture;
        txtLeague.Text = Text(strLeague[Math.Clamp(league.league, 1, strLeague.Length) - 1]);
        txtPoint.CountTo(league.point);
        UpdateTxtCoin();
    }

    public void UpdateTxtCoin()
    {
        txtRushCoin.CountTo(GetBossRushCoin());
        txtOrbs.CountTo(GetOverloadBall());
    }

    public void SetInfoBoss()
    {
        btnBack.Host.SetActive(indexSelect > 0);
        // The index counts from 0, so the last level has the index MAX_BOSS_RAID_LV - 1, the same
        // limit that Browse keeps.
        btnNext.Host.SetActive(indexSelect < SyncDataUtil.MAX_BOSS_RAID_LV - 1);
        // Takes away the first child until none is left. This ends only because DestroyNow removes
        // the child at once; with a delayed removal the count would never fall.
        while (bossArea.Transform.Count > 0)
            bossArea.Transform[0].Host.DestroyNow();
        var isOpen = Level <= lvBossCurrent;
        var boss = Portrait.OfBoss(Boss.Path, 460, 330);
        boss.look = isOpen ? null : shape;
        bossArea.Add(boss);
        if (!isOpen)
            bossArea.Add(new Icon("lock", 96, Ink.Ice));
        txtBossName.Text = Boss.Name;
        txtLevel.Text = Text("txt_level_x", Level);
        // Level 8 has the index 7, and 7 % 5 + 1 makes 3 stars.
        stars.Count = indexSelect % BossRushSO.Strengths + 1;
        txtCoinReward.Text = Grouped(GetRaidCoinByLeague(GAMESTATE.raidLeague.league, Level));
        txtPointReward.Text = Grouped(GetRaidPointByBossLv(Level));
        txtTime.Text = BossRushGameManager.TimeOf(Level).ToStringMMSS();
        SetInfoTurn();
    }

    public void SetInfoTurn()
    {
        // Kept for FollowDays, which compares it each second and draws the turns again only when
        // they differ.
        shownTurns = Turns;
        // Free turns are used up first, so crystal turns are counted only when no free one is
        // left.
        var left = Turns.Free > 0 ? Turns.Free : Turns.Crystal;
        toggleInstant.Host.SetActive(MayUseInstant);
        txtAbout.Host.SetActive(!MayUseInstant);
        // The stored choice outlasts levels where it may not be used: IsInstant is false there,
        // and on a beaten level the box shows the choice again.
        toggleInstant.SetQuietly(IsInstant);
        var isLocked = Level > lvBossCurrent;
        btnPlay.IsClosed = isLocked || left <= 0;
        btnVideo.IsClosed = isLocked;
        // With no free turn, 8 crystal turns left and instant off, the button shows the price 12
        // and the line below tells the 8 turns. With a free turn and instant off the price is 0,
        // so the button itself tells the number and the line below speaks of the reset.
        if (Price > 0 && left > 0)
            btnPlay.Set("crystal", Price, GoldInapp.CheckCrystal(Price));
        else
            btnPlay.ShowNoPrice(Text("txt_remain_today", left));
        txtTurns.Text = Text(Price > 0 && left > 0 ? "txt_remain_today" : "txt_reset_in", left);
        btnVideo.caption.Text = $"{Turns.Video}";
        videoCost.Set("crystal", InstantCost);
        // The parent is the dark well that OnBegin puts around the tag, so the well vanishes with
        // the price. OnBegin must therefore have run before this.
        videoCost.Transform.Parent.Host.SetActive(InstantCost > 0);
        btnVideo.Interactable = Turns.Video > 0;
    }

    public void SetInfoShipDrone()
    {
        // Ships and drones count from 1, and 0 stands for an empty place, which gets a faint icon
        // with a plus. The skins of the drones lie in an array from 0, hence drone - 1 below.
        Fill(tileShip, GetBossRushShip() is > 0 and var ship ? new ShipPicture(ship, ItemManager.GetSkinActive(ship), 96) : null, "ship");
        for (var slot = 0; slot < tileDrones.Length; slot++)
            Fill(tileDrones[slot],
                GetBossRushDrone(slot) is > 0 and var drone ? new DronePicture(104, drone, ItemManager.indexSkinDrone[drone - 1]) : null, "drone");

        // The new picture gets the name by which the next call finds and removes it; without the
        // name, pictures would pile up on the tile.
        static void Fill(Tile tile, Element picture, string icon)
        {
            const string Name = "Picture";
            tile.Transform.Find(Name)?.Host.DestroyNow();
            tile.Add((picture?.At(0, 12) ?? new Icon(icon, 84, Ink.Faint) { new Icon("plus", 44, Ink.Cyan).At(44, -26) }).Named(Name));
        }
    }
}
