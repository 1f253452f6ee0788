/*
 * Builds the element trees for the end of a battle: a win, a loss, the first tutorial and the
 * offer of more gold. Won and Lost create a UIEndgameController, put it in the sheet and fill its
 * fields through Out while the tree is built, so a field can be read only after the expression
 * that sets it. Rows for gifts start hidden, and the controller opens them through the parent of a
 * cell, so a cell has to stay a direct child of its row. The sheet of DoubleGold stands alone
 * until Celebrate hangs it in the slot made by Offers.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The results of a battle. What they say stands in a frame, the ways on lie below it where the thumb is.</summary>
static class UIEndgameTemplate
{
    /// <summary>
    /// Inner leaves 30 on each side of Width. Top is part of the Margins of 104 that OnFrame adds
    /// to the height of the body, which leaves 38 below it, so a larger Top needs larger Margins.
    /// OnHeight and AsideHeight lie under the controller's WaysTop of -366, the line above which
    /// the frame comes to rest.
    /// </summary>
    const float Width = 620, Inner = 560, Gap = 13, Top = 66, OnHeight = -432, AsideHeight = -546, GiftSize = 92;

    /// <summary>
    /// Stars and trophy share the space over the frame, and Celebrate shows the stars in the
    /// campaign and the trophy elsewhere. The button for a gift lies where btnOn will be; ClickGift
    /// hides it before the ways on come up.
    /// </summary>
    public static Sheet Won(UIGameplay ui)
    {
        // The controller branches on isWin when it settles rewards, picks a follow-up and hides
        // buttons from beginners. Lost leaves it false.
        var result = new UIEndgameController { isWin = true };
        var sheet = new Sheet("Won")
        {
            result,
            new Background { result = result },
            new PopupFrame(Text("popup_victory"), Width, 400)
            {
                new StarCrown().Pin(0.5f, 1).At(0, 236).Out(out result.stars),
                new Icon("trophy", 200).Pin(0.5f, 1).At(0, 230).Hidden().Out(out result.trophy),
                new Column(Gap, Inner)
                {
                    Heading(result),
                    new Row(20) { new ItemCell("gold", "", size: 124).Out(out result.rewardStage), new Label(Text("title_reward"), 34, Ink.Gold) }.Hidden(),
                    Gold(result),
                    Offers().Out(out result.offers),
                    Gift(NUM_SPACE3, Tier.Legend, Text("txt_new_ship"), out result.rewardShip),
                    new Row(20) { new ItemCell("gift", "", Tier.Epic, GiftSize).Out(out result.opened), GiftText("").Out(out result.txtOpened) }.Hidden(),
                    Gift(GOLDEN_LIFE, Tier.Legend, "", out result.goldenLife, out result.txtGoldenLife),
                    Caught(result),
                    Treasure(result),
                    OfEvents(result),
                    Figures(result),
                    PlayerLevel(),
                    NextStar(result),
                    NextStage(ui).Out(out result.nextStage),
                    Beaten(result),
                }.Pin(0.5f, 1).At(0, -Top).Out(out result.body),
                new IconButton("share", result.ShareAction, 66).Pin(1, 1).At(-20, -20).Hidden().Out(out result.btnShare),
            }.Hung(result.frameTop = 244).Out(out result.frame),
            new Confetti().At(0, 290),
            new Sheet("Ways on")
            {
                new MainButton(Text("btn_next"), width: 480).At(0, OnHeight).Out(out ui.btnNext).Out(out result.btnOn),
                new Row(16)
                {
                    new SideButton(Text("btn_again"), width: 196, height: 84, icon: "refresh").Out(out ui.btnReplayWin),
                    ToHangar(196, out ui.btnUpgradeWin).Out(out result.btnUpgrade),
                    new SideButton(Text("btn_home"), width: 196, height: 84, icon: "home").Out(out ui.btnHomeWin).Out(out result.btnHome),
                }.At(0, AsideHeight),
            }.Hidden().Out(out result.ui),
            new MainButton(Text("btn_open_gift"), result.ClickGift, 480, icon: "gift") { TakesHaste = true }.Breathing().At(0, OnHeight).Hidden().Out(out result.btnGift),
            UINewChest.Build().Hidden().Out(out result.newChest),
            UINewBooster.Build().Hidden().Out(out result.newBooster),
            UIFrozenGift.Build().Hidden().Out(out result.newFrozenGift),
            UIShipRecommend.Build().Hidden().Out(out result.shipRecommend),
        };
        // Has to wait for the whole tree: the crown is built inside the frame, and result.frame
        // gets its value only after the frame's children exist.
        result.stars.shaken = result.frame;
        return sheet;
    }

    /// <summary>
    /// Leaves the fields for stars, trophy, gift button and follow-up panels null. The controller
    /// reads them with a null check or behind isWin, so new code there must do the same. In turn,
    /// waves and help are set only here, and Celebrate takes waves being set as the sign to show
    /// them.
    /// </summary>
    public static Sheet Lost(UIGameplay ui)
    {
        var result = new UIEndgameController();
        var sheet = new Sheet("Lost")
        {
            result,
            new Background { result = result },
            new PopupFrame(Text("popup_defeat"), Width, 400)
            {
                new Column(Gap, Inner)
                {
                    // The wave label and its bar have a column of their own, because ShowWaves
                    // hides both through the label's parent when no LevelManager exists.
                    Heading(result),
                    new Column(8, Inner)
                    {
                        new Label("", 34).Out(out result.txtWave),
                        new Row(12) { new ProgressBar(440, 0, Ink.Danger, 34).Out(out result.waves), new Icon("trophy", 52) },
                    },
                    Gold(result, 0.8f),
                    Offers().Out(out result.offers),
                    Caught(result),
                    OfEvents(result),
                    Figures(result),
                    PlayerLevel(),
                    Beaten(result),
                    Help(ui, result),
                }.Pin(0.5f, 1).At(0, -Top).Out(out result.body),
                new IconButton("share", result.ShareAction, 66).Pin(1, 1).At(-20, -20).Hidden().Out(out result.btnShare),
                new IconButton("help", size: 66).Pin(0, 1).At(20, -20).Hidden(string.IsNullOrEmpty(ui.HelpPage)).Out(out ui.btnHelp),
            }.Hung(result.frameTop = 400).Out(out result.frame),
            new Sheet("Ways on")
            {
                new MainButton(Text("btn_try_again"), width: 480, icon: "refresh").At(0, OnHeight).Out(out ui.btnReplayLose).Out(out result.btnOn),
                new Row(16)
                {
                    ToHangar(232, out ui.btnUpgrade).Out(out result.btnUpgrade),
                    new SideButton(Text("btn_home"), width: 232, height: 84, icon: "home").Out(out ui.btnHomeLose).Out(out result.btnHome),
                }.At(0, AsideHeight),
            }.Hidden().Out(out result.ui),
        };
        // The controller keeps only the RectTransform, so the PopupFrame is fetched from its host.
        // The picture behind the title is found as the title's direct parent; another element
        // between them would break the next line.
        var title = result.frame.Host.Get<PopupFrame>().title;
        title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", "defeat");
        title.OutlineColor = Color.Hex("#65072A");
        return sheet;
    }

    /// <summary>After the first tutorial.</summary>
    public static Sheet Learned()
    {
        // The tutorial has its own controller, so nothing of UIEndgameController runs here: the
        // gold is a fixed number, written once and not counted up.
        var result = new UIEndgameTutorial();
        return new Sheet("Learned")
        {
            result,
            new PopupFrame(Text("popup_victory"), 560, 460)
            {
                new Label(Text("msg_tutorial_done"), 30, Ink.Ice, 460, 90, wrap: true).At(0, 105),
                new Row(16) { new Icon("gold", 86), GoldNumber(Grouped(GameManager.TutorialGold)) }.At(0, 0),
                new MainButton(Text("btn_next"), result.ClickNext).At(0, -125),
            }.At(0, 20),
            new Confetti().At(0, 250),
        };
    }

    /// <summary>The offer for more gold, which each result takes in as it comes.</summary>
    public static Sheet DoubleGold(UIGameplay ui)
    {
        var offer = new UIDoubleGold();
        // The result finds the offer under this name: Celebrate moves it into the result's slot,
        // WaitShowUI shows it, and OnFrame asks it each frame whether there is an offer.
        ui.uiDoubleGold = offer;
        // All parts start hidden. Two of them are kept under two names: btnBonus is also objGold,
        // and txtRemain is also videoGift, so switching one name switches the other. While
        // videoGift is active, OnFrame makes the slot 108 high instead of 76, which gives the
        // count its room.
        return new Sheet("Double gold")
        {
            offer,
            new PushButton("x2", null, 320, 72, "purple", RewardVideo.Sign).Hidden().Out(out offer.btnDouble),
            new PushButton("", null, 320, 72, "purple", RewardVideo.Sign).Hidden().Out(out offer.btnBonus).Out(out offer.objGold),
            new PushButton("+1", offer.ClickBonusCrystal, 320, 72, "purple", RewardVideo.Sign).Hidden().Out(out offer.btnCrystal),
            new Label("", 18, Ink.Dim).At(0, -48).Hidden().Out(out offer.txtRemain).Out(out offer.videoGift),
            new Ribbon(Text("btn_free"), "green").At(140, 34).Hidden().Out(out offer.objFree),
        }.Sized(560, 100).Wired(offer);
    }

    /// <summary>Captions and signs of the offers' buttons.</summary>
    static Sheet Wired(this Sheet sheet, UIDoubleGold offer)
    {
        // Runs last in the chain, when the Out calls have filled the buttons. The casts hold as
        // long as DoubleGold builds these as PushButton; another kind of button would throw here.
        var (twice, bonus) = ((PushButton)offer.btnDouble, (PushButton)offer.btnBonus);
        (offer.txtDoubleGold, offer.txtBonusGold) = (twice.caption, bonus.caption);
        (offer.objVideoDouble, offer.objVideoBonus) = (twice.icon.Host, bonus.icon.Host);
        twice.row.Add(new Icon("gold", 38));
        bonus.row.Add(new Icon("gold", 38));
        ((PushButton)offer.btnCrystal).row.Add(new Icon("crystal", 38));
        return sheet;
    }

    /// <summary>By its upper edge.</summary>
    static PopupFrame Hung(this PopupFrame frame, float top)
    {
        // With the pivot on the upper edge, a change of height moves only the lower one. A won
        // frame hung at 244 ends at -156 with its first height of 400, and at 610 it reaches -366,
        // where the ways on begin.
        frame.Rect.Pivot = new(0.5f, 1);
        return frame.At(0, top);
    }

    /// <summary>"LEVEL 8 · HARD".</summary>
    static Row Heading(UIEndgameController result) => new(14)
    {
        new Label("", 34, Ink.Ice) { LetterSpacing = 2 }.Out(out result.txtLevel),
        new Image("ui/pill", 150, 42) { new Label("", 22, Ink.Ice, 130, 30).At(0, 1).Out(out result.txtMode) },
    };

    /// <summary>
    /// The view is a component of the row itself, so when Celebrate hides gold.Host for a battle
    /// without gold, icon and number go with it. The number is one label under two names, txtGold
    /// for the view and txtTotalGold for the result.
    /// </summary>
    static Row Gold(UIEndgameController result, float scale = 1)
    {
        var gold = new GoldDoubleView();
        result.gold = gold;
        var row = new Row(16)
        {
            gold,
            new Icon("gold", 86).Out(out gold.coin),
            GoldNumber("0").Out(out gold.txtGold).Out(out result.txtTotalGold),
            new Image("ui/glow", 520, 240, Ink.Gold) { Look = new() { Additive = 1 } }.Floating().Hidden().Out(out gold.effX2Gold),
        };
        return row.Scaled(scale);
    }

    static Label GoldNumber(string text) =>
        new(text, 78, Color.Hex("#FFF0A8"), align: Align.Left) { Foot = Color.Hex("#FFB52E"), Outline = 4, OutlineColor = Color.Hex("#5A2600") };

    /// <summary>
    /// An empty slot. OnFrame shows it only while there is an offer and sets its height anew each
    /// frame, so 76 is just the start.
    /// </summary>
    static Sheet Offers() => new Sheet("Offers").Sized(Inner, 76).Hidden();

    static Column Figures(UIEndgameController result)
    {
        // Created before the row, which writes the label into kills.text and only then adds the
        // component, so the label is there when OnEnabled first needs it.
        var kills = new KillCount();
        // The row for the gold of bosses stays hidden unless they paid a part of the whole: 300 of
        // 1200 shows it, 0 or 1200 of 1200 does not.
        return new(10, Inner)
        {
            new Row(70)
            {
                // In the crown's figure the label comes out as wave first and is then handed to
                // bestWave as its mesh; the calls cannot change places.
                Figure("clock", out result.txtTime),
                Figure("skull", out kills.text).With(kills),
                Figure("crown", out var wave).With(result.bestWave = new() { highWave = true, mesh = wave }).Hidden(),
            },
            // What of the gold its bosses have paid.
            new Row(8) { new Label(Text("txt_avatars_bosses"), 26, Ink.Dim), new Icon("gold", 32), new Label("", 30, Ink.Gold).Out(out result.txtGoldBoss) }.Hidden(),
        };

        static Row Figure(string icon, out Label value) => new(12) { new Icon(icon, 42), new Label("0", 34).Out(out value) };
    }

    /// <summary>
    /// Returns the row, so that a component can be added in the middle of a chain.
    /// </summary>
    static Row With(this Row row, Component part)
    {
        row.Add(part);
        return row;
    }

    /// <summary>The player's level, and what the battle added to it.</summary>
    static Row PlayerLevel()
    {
        // The controller holds no reference to this component; it gets its bar and labels here and
        // is on its own from then on.
        var exp = new UIProgressUserEXP();
        return new Row(16)
        {
            exp,
            new Image("ui/bar", 440, 38)
            {
                new Image("ui/battle/fill", 430, 28, Ink.Green) { Kind = ImageKind.Filled }.Out(out exp.imgProgressEXP),
                new Label("", 21) { Outline = 2.5f }.Pin(0, 0.5f).At(16, 1).Out(out exp.txtUserLv),
                new Label("", 21) { Outline = 2.5f }.Pin(1, 0.5f).At(-16, 1).Out(out exp.txtGain),
            },
        };
    }

    /// <summary>What came besides the gold, with a word on what it is.</summary>
    static Row Gift(TypeRewardAll kind, Tier tier, string text, out ItemCell cell) => Gift(kind, tier, text, out cell, out _);

    /// <summary>
    /// The picture comes from the kind, but the tier from the caller. The label comes out for words
    /// known only later: that of the golden life is empty until SettleWin chooses its text.
    /// </summary>
    static Row Gift(TypeRewardAll kind, Tier tier, string text, out ItemCell cell, out Label label)
    {
        // The "gift" icon only fills the constructor's parameter, and the next line replaces it.
        cell = new("gift", "", tier, GiftSize);
        cell.icon.Picture = RewardLook.Of(kind).Icon;
        return new Row(20) { cell, GiftText(text).Out(out label) }.Hidden();
    }

    /// <summary>
    /// Present for an ExpertItemInfo fills in picture, pieces and text. Only the row is hidden, not
    /// the cell, so opening the row is enough.
    /// </summary>
    static Row Treasure(UIEndgameController result) => new Row(20)
    {
        new ItemCell("core", "", size: GiftSize, clicked: result.ClickItem).Out(out result.rewardItem), GiftText("").Out(out result.txtItem),
    }.Hidden();

    /// <summary>Of stones there may be one that an enemy dropped, and that of a boss.</summary>
    static Row Caught(UIEndgameController result)
    {
        // ShowCaught pairs these cells with the caught things by position and sets their pictures
        // and tiers. Three cells mean that a fourth thing would be given no place.
        result.caught = [Gift(), Gift(), Gift()];
        return Line(out result.txtCaught, result.caught);
    }

    /// <summary>Medals of the boss hunt or stones of their event, and coins of the tide.</summary>
    static Row OfEvents(UIEndgameController result)
    {
        (result.rewardBossMedal, result.rewardEventStone, result.rewardEvent) = (Gift(), Gift(), Gift());
        (result.rewardBossMedal.icon.Picture, result.rewardEvent.icon.Picture) = (RewardLook.Of(BOSS_MEDAL).Icon, RewardLook.Of(COIN_EVENT).Icon);
        // Pictures are set at this point because Present writes only the amount for these cells.
        result.rewardEventStone.icon.Set("stone");
        // ShowGifts names the gifts in this same order, so that the words follow the pictures.
        // Change both together.
        return Line(out result.txtOfEvents, result.rewardBossMedal, result.rewardEventStone, result.rewardEvent);
    }

    /// <summary>
    /// Hidden one by one, unlike the cells with a row of their own: the row may open for one gift
    /// while the others did not come.
    /// </summary>
    static ItemCell Gift() => new ItemCell("gift", "", Tier.Rare, GiftSize).Hidden();

    /// <summary>Gifts that share a line, and what they are. Any of them may come alone.</summary>
    static Row Line(out Label text, params ItemCell[] gifts)
    {
        // The row is 520 wide. Cells go in before the label and so stand to its left.
        var row = new Row(20, Inner - 40, GiftSize, Align.Left);
        foreach (var gift in gifts)
            row.Add(gift);
        // Two cells of 92 and two gaps of 20 take 224 of the 520, which leaves the 296 asked for
        // here; Flex is for the cases with one gift or three.
        row.Add(new Label("", 28, Ink.Ice, Inner - 2 * GiftSize - 80, GiftSize, Align.Left, wrap: true).Flex().Out(out text));
        return row.Hidden();
    }

    /// <summary>
    /// 560 - 92 - 60 gives 408. With a cell of 92 and a gap of 20 the line is 520 wide, as long as
    /// one made by Line.
    /// </summary>
    static Label GiftText(string text) => new(text, 28, Ink.Ice, Inner - GiftSize - 60, GiftSize, Align.Left, wrap: true);

    /// <summary>
    /// The one button ends up in two fields, that of UIGameplay through the parameter and the
    /// controller's btnUpgrade through Out. The widths fill the row: three of 196 with two gaps of
    /// 16 make 620, two of 232 with one gap make the 480 of the main button.
    /// </summary>
    static SideButton ToHangar(float width, out Button button)
    {
        var dot = new CheckNotiUpgrade();
        var way = new SideButton(Text("btn_upgrade"), width: width, height: 84, icon: "up") { dot }.WithBadge(0, out dot.notiUpgrade);
        // The badge exists only once WithBadge has run, so this cannot move up.
        dot.notiUpgrade.IsArrow = true;
        button = way;
        return way;
    }

    /// <summary>
    /// The sheet is hidden, not the label, so writing txtBeatUser alone shows nothing.
    /// </summary>
    static Sheet Beaten(UIEndgameController result) =>
        new Sheet("Beaten") { new Label("", 22, Ink.Dim, Inner, 34).Out(out result.txtBeatUser) }.Sized(Inner, 34).Hidden();

    /// <summary>Each difficulty has a star of its own, and a press leads to it.</summary>
    static Tile NextStar(UIEndgameController result) => new Tile(Inner, 64, ConfigDifficulCampaign.Show)
    {
        new Icon("star-empty", 44).Pin(0, 0.5f).At(16, 0),
        new Label("", 24, Ink.Ice, 420, 40, Align.Left).Pin(0, 0.5f).At(76, 0).Out(out result.txtNextStar),
        new Icon("next", 32, Ink.Cyan).Pin(1, 0.5f).At(-16, 0),
    }.Hidden().Out(out result.nextStar);

    /// <summary>A press leads there.</summary>
    static Tile NextStage(UIGameplay ui) => new Tile(Inner, 72, () => ui.btnReplayWin.Click()) { new Icon("next", 32, Ink.Cyan).Pin(1, 0.5f).At(-16, 0) }.Hidden();

    /// <summary>
    /// Every tip starts hidden. SettleLoss calls help.Fill with whether the player may upgrade, and
    /// the tip for a stronger ship belongs to its own component.
    /// </summary>
    static Column Help(UIGameplay ui, UIEndgameController result)
    {
        // Both components must exist before the column, as the tips bind their click methods and
        // write icons and labels into their fields.
        var help = new LossHelp();
        result.help = help;
        var ship = result.strongerShip = new();
        var column = new Column(8, 560)
        {
            help,
            ship,
            Tip("ship", ship.ClickRecommend, out ship.iconRecommend, out ship.txtRecommend).Hidden().Out(out ship.panelRecommend),
            Tip("powerup", ui.ClickReplayLose, out _, out var power).Hidden().Out(out help.power),
            Tip("shield", help.ClickBooster, out help.iconBooster, out help.txtBooster).Hidden().Out(out help.booster),
            Tip("up", help.ClickUpgrade, out _, out help.txtUpgrade).Hidden().Out(out help.upgrade),
        };
        // The label of this tip is kept nowhere, so its words are set now; the other labels stay
        // in help or ship to be filled later.
        power.Text = Text("msg_help_power");
        return column;

        static Tile Tip(string icon, Action clicked, out Icon sign, out Label text) => new(560, 64, clicked)
        {
            new Icon(icon, 48).Pin(0, 0.5f).At(16, 0).Out(out sign),
            new Label("", 24, Ink.Ice, 420, 40, Align.Left).Pin(0, 0.5f).At(80, 0).Out(out text),
            new Icon("next", 32, Ink.Cyan).Pin(1, 0.5f).At(-16, 0),
        };
    }

    /// <summary>A tap beside everything ends what is still moving.</summary>
    sealed class Background : Element, IClick
    {
        /// <summary>
        /// Set by the object initializer in Won and Lost; a tap needs it.
        /// </summary>
        public UIEndgameController result;

        public Background() : base("Background", 1440, 2560) => TakesPresses = true;

        /// <summary>
        /// Further taps do no harm to the gifts: ShowGifts empties its list, so a second call
        /// neither moves a cell nor plays the sound.
        /// </summary>
        public void OnPointerClick(Touch touch) => result.Finish();
    }

    /// <summary>The enemies that the player has shot.</summary>
    sealed class KillCount : Component
    {
        public Label text;

        /// <summary>
        /// Reads the total at the moment the row is enabled, so kills have to be final before the
        /// sheet is shown.
        /// </summary>
        protected override void OnEnabled() => text.CountUp(GameManager.Instance.totalEnemiesKilled);
    }
}
