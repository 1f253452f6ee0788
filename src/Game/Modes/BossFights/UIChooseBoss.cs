/*
 * Builds the tab where bosses are fought again, and switches it between great bosses and
 * mini-bosses. Build creates UIChooseBoss and one OnlyBossTypeManager, then Great and Small lay
 * out the two views and hand their labels, buttons and cells to that manager's fields. The manager
 * does the work behind the clicks; this class only changes which view and which play button can be
 * seen. The fields have to be filled before the manager's OnBegin draws the first boss and stage.
 */
namespace Torvane;

/// <summary>The bosses' tab of the campaign screen: the great ones, and behind a switch the stages of the small ones.</summary>
public class UIChooseBoss : Component
{
    const int Big = 1, Mini = 2;

    public static UIChooseBoss instance;

    public OnlyBossTypeManager onlyBoss;
    public SceneObject viewBigBoss, viewMiniBoss;
    public SideButton btnChangeMode;
    /// <summary>
    /// Must agree with Build, which hides the mini view and its play button.
    /// </summary>
    public int currentMode = Big;

    /// <summary>Changes between the great bosses and the small ones.</summary>
    public void ClickChangeMode()
    {
        // The mode changes first, since the lines below read the new one.
        currentMode = currentMode == Big ? Mini : Big;
        viewBigBoss.SetActive(currentMode == Big);
        viewMiniBoss.SetActive(currentMode == Mini);
        onlyBoss.btnPlay.Host.SetActive(currentMode == Big);
        onlyBoss.btnPlayMini.Host.SetActive(currentMode == Mini);
        // The caption names the view that the next click leads to, not the one on show.
        btnChangeMode.caption.Text = Text(currentMode == Big ? "btn_mini_bosses" : "btn_big_bosses");
    }

    protected override void OnWake() => instance = this;

    /// <summary>
    /// Below this level the switch is hidden, and the tab stays with the great bosses.
    /// </summary>
    protected override void OnBegin() => btnChangeMode.Host.SetActive(ItemManager.PlayerLevel >= GAMESTATE.LEVEL_PVP_UNLOCK);

    [Template("Levels/Bosses")]
    static SceneObject Build()
    {
        // Both objects exist before the layout, because the buttons bind to their methods and Out
        // writes into their fields.
        var screen = new UIChooseBoss { onlyBoss = new() };
        return new Sheet("Bosses")
        {
            screen, screen.onlyBoss,
            Great(screen.onlyBoss).Out(out screen.viewBigBoss),
            Small(screen.onlyBoss).Hidden().Out(out screen.viewMiniBoss),
            new Row(14)
            {
                Play(screen.onlyBoss.ClickPlayNext, static () => ItemManager.costEnergyCampaign, RewardVideo.Sign).Out(out screen.onlyBoss.btnPlay),
                Play(screen.onlyBoss.ClickPlayMiniBoss, static () => OnlyBossTypeManager.EnergyOfMini).Hidden().Out(out screen.onlyBoss.btnPlayMini),
                new SideButton(Text("btn_mini_bosses"), screen.ClickChangeMode, 278, 108).Out(out screen.btnChangeMode),
            }.At(0, -444),
        }.Host;
    }

    static MainButton Play(Action clicked, Func<int> energy, string icon = null)
    {
        var (play, price) = (new MainButton(Text("btn_play"), clicked, 384, 108, icon), new PriceTag("energy", energy(), 30));
        // The price is asked for again through energy, since that of a mini-boss follows the
        // energy the player has left.
        price.amount.Live(() => $"{energy()}");
        play.row.Add(new Image("ui/well", 112, 58) { price });
        return play;
    }

    static Sheet Great(OnlyBossTypeManager bosses)
    {
        // One sign for each difficulty. The count has to match the manager's tiles and stars,
        // which have room for three, and BossMode.Strengths.
        string[] signs = ["map/medium", "map/hard", "map/crazy"];
        var tiles = new Row(14);
        var stars = new Row(10);
        for (var i = 0; i < signs.Length; i++)
        {
            // Each turn of the loop needs its own copy for the lambda. With i itself, every tile
            // would use its last value and call ClickPlay(4).
            var difficulty = i + 1;
            tiles.Add(bosses.tiles[i] = new(BossMode.Strengths[i], signs[i], () => bosses.ClickPlay(difficulty)));
            stars.Add(new Icon("star-empty", 52).Out(out bosses.stars[i]));
        }
        return new Sheet("Great")
        {
            new Rays(860, Ink.Danger).At(0, 190),
            new Label("", 46, width: 560, height: 60).At(0, 422).Out(out bosses.txtNameBoss),
            new Label("", 26, Ink.Ice, 400, 36).At(0, 376).Out(out bosses.txtLevelBoss),
            new Sheet("Boss").Sized(520, 330).At(0, 184).Out(out bosses.stage),
            new Icon("check", 64, Ink.Green).At(250, 340).Hidden().Out(out bosses.defeatedBoss),
            new IconButton("back", bosses.ClickBack, 76).At(-250, -16).Out(out bosses.back),
            new IconButton("next", bosses.ClickNext, 76).At(250, -16).Out(out bosses.next),
            new IconButton("help", UIHelpBoss.Show, 66).At(-308, 346),
            stars.At(0, -16),
            Reward(bosses.uiRewardBoss = new()),
            tiles.At(0, -268),
            new ItemCell("core", "", size: 108, clicked: bosses.ClickTreasure).At(286, 206).Out(out bosses.treasure),
            new IconButton("crystal", bosses.ClickShowInfoCrawl, 66).At(-308, 424),
            new IconButton("gift", bosses.ClickBossPack, 66).WithTip(Text("btn_boss_pack")).At(-308, 268).Hidden().Out(out bosses.btnBossPack),
        };
    }

    /// <summary>
    /// The manager's Refresh passes the boss and its stars to this reward, so its fields are filled
    /// here together with the layout. The claim button starts hidden.
    /// </summary>
    static Well Reward(UIRewardBoss reward) => new Well(640, 96)
    {
        reward,
        new ItemCell("gift", "", size: 84).Pin(0, 0.5f).At(12, 0).Out(out reward.reward),
        new Label(Text("txt_boss_three_stars"), 24, Ink.Ice, 500, 70, Align.Left, wrap: true).Pin(0, 0.5f).At(114, 0).Out(out reward.textClaim),
        new SideButton(Text("btn_claim"), reward.ClickClaimReward, 280, 72, RewardVideo.Sign).Pin(1, 0.5f).At(-14, 0).Hidden().Out(out reward.btnClaimReward),
    }.At(0, -104).Out(out reward.objReward);

    static Sheet Small(OnlyBossTypeManager bosses)
    {
        // The road is 142 high, 30 more than a cell.
        const float Cell = 112, Height = Cell + 30;
        // A cell's number stands out over its corner.
        var road = new ScrollView(680, Height, horizontal: true, layout: new Row(14, 0, Height, Align.Left) { Padding = new(8, 0, 8, 0) });
        bosses.rectRewardMini = road;
        // A cell's place is its stage from 0. ChangeMiniBossView marks and scrolls to cells by
        // indexMiniBossView, so there must be a prize for each stage that can be chosen.
        bosses.rewardMiniBoss = [.. DialogEndMiniBoss.prizes.Select((prize, stage) =>
        {
            var look = RewardLook.Of(prize.Kind);
            // With two stages won, MiniBossStage is 3: cells 0 and 1 are done, cell 2 is current
            // and the rest are locked. Once all are won, none is current. This is worked out once,
            // while the screen is built.
            var state = stage < ItemManager.GetMiniBossStage()
                ? UIItemRewardMiniBoss.Done
                : stage < OnlyBossTypeManager.MiniBossStage ? UIItemRewardMiniBoss.Current
                : UIItemRewardMiniBoss.Locked;
            var cell = new ItemCell("gift", ItemRewardAll.ValueText(prize.Kind, prize.Amount), look.Tier, Cell) { Locked = state == UIItemRewardMiniBoss.Locked };
            cell.icon.Picture = look.Icon;
            // The mark counts stages from 1, unlike the index.
            UIItemRewardMiniBoss.Mark(cell, stage + 1, state);
            return cell;
        })];
        foreach (var cell in bosses.rewardMiniBoss)
            road.Add(cell);
        return new Sheet("Small")
        {
            new Rays(860, Ink.Purple).At(0, 190),
            new Label("", 46, width: 560, height: 60).At(0, 422).Out(out bosses.txtNameMini),
            new Label("", 28, Ink.Ice, 400, 36).At(0, 376).Out(out bosses.txtStage),
            new Sheet("Boss").Sized(420, 300).At(0, 190).Out(out bosses.stageMini),
            new IconButton("back", bosses.ClickBackMiniBoss, 76).At(-300, -18).Out(out bosses.btnBackMini),
            new IconButton("next", bosses.ClickNextMiniBoss, 76).At(300, -18).Out(out bosses.btnNextMini),
            new Label("", 26, Ink.Ice, 480, 36).At(0, -18).Out(out bosses.txtStageCompleted),
            road.At(0, -124),
            new Label("", 23, Ink.Ice, 660, 34).At(0, -250).Out(out bosses.txtAboutMini),
            new PriceTag("star", 0, 34, Ink.Danger).At(0, -326).Out(out bosses.starRequire),
        };
    }
}
