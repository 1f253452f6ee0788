/*
 * Builds the whole screen of a battle as one tree under a canvas. Build creates the UIGameplay
 * first and hands it to the helpers that need it; these return a piece of the tree and, through
 * Out, store the nodes that the battle changes later in fields of that object. Controllers such as
 * BattleStatus and PowerController are filled the same way and put into the tree beside their
 * nodes. Dialogs, lights and other parts for special moments start hidden, and wait for other code
 * to show them.
 */
namespace Torvane;

static class UIGameplayTemplate
{
    /// <summary>
    /// The initializer runs from top to bottom, and a field of ui is set only when its entry is
    /// reached. A helper that wants to read such a field must therefore stand after the entry that
    /// sets it.
    /// </summary>
    [Template("Battle/Display")]
    static SceneObject Build()
    {
        var ui = new UIGameplay();
        var screen = new Canvas("UIGameplay", layer: SortingLayers.Of("ui"))
        {
            ui,
            new MainCanvas(),
            Head(ui).Out(out ui.head),
            new BossHealthBar(400).Pin(0.5f, 1).At(0, -92),
            new Sheet("Bottom") { PowerDisplay(), UIShipMerge.Build() }.Out(out ui.BotContent),
            Texts(ui),
            Mines(ui).Hidden().Out(out ui.circleBullet),
            UIHexPower.Build(out ui.uiZarozedPower),
            FirstMatch(ui).Hidden().Out(out ui.tutPVP),
            new Sheet("Dark", 0.72f).Hidden().Out(out ui.bgDark),
            new Sheet("Victory light") { new Rays(1150).At(0, 330) }.Hidden().Out(out ui.fxWin),
            new Sheet("Defeat light") { new Image("ui/battle/vignette", 720, 1280, Ink.Danger.Fade(0.35f)) }.Hidden().Out(out ui.fxLose),
            UIShipTalk.Build(),
            UISaveMeTemplate.Build().Hidden().Out(out ui.dialogSaveMe),
            UiBackUpShip.Build().Hidden().Out(out ui.dialogBackupship),
            UIPilotAddEXP.Build().Hidden().Out(out ui.pilotExp), // the stars land before it
            UIEndgameTemplate.DoubleGold(ui),
            UIEndgameTemplate.Won(ui).Hidden().Out(out ui.dialogWin),
            UIEndgameTemplate.Lost(ui).Hidden().Out(out ui.dialogLose),
            UIEndgameTemplate.Learned().Hidden().Out(out ui.endgameTutorial),
        };
        return screen.Host;
    }

    /// <summary>
    /// The status is made before the sheet, since the gold, the text beside it, the track and the
    /// skull are written into its fields while the sheet is built. The time left lies on the same
    /// spot as the progress. Out keeps its label, not the hidden sheet around it, so showing the
    /// time takes switching on the label's parent.
    /// </summary>
    static Sheet Head(UIGameplay ui)
    {
        var status = new BattleStatus();
        // An array and not a lazy query: Lives goes through the icons twice, and both passes must
        // meet the same five objects.
        var lives = Enumerable.Range(0, 5).Select(_ => new Icon("heart", 34).Hidden()).ToArray();
        var gold = new CurrencyPill("gold", 0).Pin(0, 1).At(20, -20).Out(out status.gold);
        return new Sheet("Head")
        {
            status,
            gold,
            new Label("", 22, Ink.Ice, 100, 30, Align.Left) { Outline = 2.5f }.Pin(0, 1).At(228, -33).Out(out status.more),
            Progress(status).Pin(1, 1).At(-30, -16),
            new Sheet("Time left") { new Label("", 30, Ink.Gold) { Outline = 3 }.Pin(1, 0.5f).Out(out ui.txtRemainingTime) }.Sized(120, 36).Pin(1, 1)
                .At(-30, -16).Hidden(),
            new Label("", 18, Ink.Ice, 92, 26) { Outline = 2 }.Pin(0, 1).At(228, -54).Out(out ui.txtStageWave),
            // The ship comes along with the pointer, and here not through the enemies.
            new IconButton("pause", size: 64) { AtOnce = true }.Pin(1, 0).At(-14, 14).Out(out ui.btnPause),
            Lives(lives),
            new UIQuestProgress().Pin(0, 1).At(28, -86).Hidden().Out(out ui.uiQuest),
            Pilots(ui).Pin(0, 1).At(20, -134),
            Points(ui).Pin(0.5f, 1).At(0, -120),
        };
    }

    /// <summary>The level and the seconds that it has taken, over a mark for each of its waves; one that a boss ends has its skull there.</summary>
    static Sheet Progress(BattleStatus status)
    {
        // Shared by the sheet and its track, so that the track spans the whole progress.
        const float Width = 360;
        var level = new LevelChontroller { mesh = new("", 28, Ink.White, 220, 36, Align.Left) { LetterSpacing = 2, Outline = 2.5f, Capitals = true } };
        // The controller hangs under the label that it writes to and enters the tree with it. The
        // clock is added to the sheet itself instead, as its label sits in a row with an icon.
        level.mesh.Add(level);
        var clock = new TimeController { mesh = new("0", 28, Ink.Ice) { Outline = 2.5f } };
        var time = new Row(8, 140, 36) { new Icon("clock", 28), clock.mesh };
        time.Align = Align.Right;
        return new Sheet("Progress")
        {
            clock,
            level.mesh.Pin(0, 1).At(0, 0),
            time.Pin(1, 1).At(0, 0),
            new Sheet("Track") { new Icon("skull", 36).Pin(1, 0.5f).At(2, 0).Hidden().Out(out status.boss) }.Sized(Width, 24).Pin(0.5f, 0)
                .Out(out status.track),
        }.Sized(Width, 64);
    }

    /// <summary>Who flies along.</summary>
    static Row Pilots(UIGameplay ui) => new Row(6, 190, 56, Align.Left)
    {
        new Image(Picture.White, 56, 56).Hidden().Out(out ui.imgPilot),
        new Image(Picture.White, 44, 44).Hidden().Out(out ui.imgCoPilot1),
        new Image(Picture.White, 44, 44).Hidden().Out(out ui.imgCoPilot2),
    };

    static Row Points(UIGameplay ui)
    {
        // The two labels are fields of the score and children of the row as well; the score joins
        // the row as its last child. Out is called on the row, so ui.scoreController stands for
        // all three together.
        var score = new Score { txtScore = new("", 22, Ink.Ice) { Outline = 2 }, mesh = new("", 26) { Outline = 2.5f } };
        return new Row(8) { score.txtScore, score.mesh, score }.Out(out ui.scoreController);
    }

    /// <summary>The ship's lives, for modes that count them.</summary>
    static Row Lives(Icon[] icons)
    {
        var row = new Row(6, 200, 40) { Align = Align.Left }.Pin(0, 1).At(24, -88);
        foreach (var icon in icons)
            row.Add(icon);
        // The hearts are listed in the order in which they were added, so the first entry of lifes
        // is the leftmost. The group is itself a child of the row, after the hearts.
        row.Add(new GroupLife { lifes = [.. icons.Select(icon => icon.Host)] });
        return row;
    }

    /// <summary>What some modes and developers want to read.</summary>
    static Column Texts(UIGameplay ui) => new Column(4, 300, 140, VerticalAlign.Top)
    {
        new Label("", 18, Ink.Dim, 300, 60, wrap: true).Out(out ui.txtWaveTimes),
    }.Pin(0.5f, 1).At(0, -120);

    /// <summary>The mines that are left, in a ring.</summary>
    static Sheet Mines(UIGameplay ui)
    {
        const int Count = 10;
        const float Radius = 74;
        var ring = new Sheet("Mines")
        {
            new Label(Text("txt_lay_mine"), 22, Ink.Ice, 220, 90, wrap: true) { Outline = 2.5f }.At(0, 130).Out(out ui.txtCircleTut),
        };
        ui.circleBullets = new SceneObject[Count];
        for (var i = 0; i < Count; i++)
        {
            // Sine goes to x and cosine to y, so mine 0 is at the top, at (0, 74), and the others
            // follow clockwise: mine 1 is at about (43.5, 59.9), mine 5 at the bottom. The index
            // in circleBullets is thus the place in the ring.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Count);
            ring.Add(new Icon("orb", 36).At(sin * Radius, cos * Radius).Out(out ui.circleBullets[i]));
        }
        // The ring needs 2 * 74 + 36 = 184 and fits into the 200; the text, 130 above the middle,
        // reaches out of it.
        return ring.Sized(200, 200).Pin(1, 0).At(-30, 110);
    }

    /// <summary>The tutorial's first match: who is how far.</summary>
    static Row FirstMatch(UIGameplay ui)
    {
        // This picture is only loaded here and kept in ui. The rival's side starts with the
        // picture of PVPTutorial.RivalShip.
        const int LaterShip = 4;
        ui.sprShipOpponent = IconConfig.GetShipSkinSprite(LaterShip, 0);
        return new Row(120, 700, 90)
        {
            Side(Text("txt_you"), 1, Ink.Cyan, out ui.imgPlayerShip, out ui.txtWavePlayer, out ui.leadPlayer),
            Side(PVPTutorial.Rival.Name, PVPTutorial.RivalShip, Ink.Danger, out ui.imgOpponentShip, out ui.txtWaveOpponent, out ui.leadOpponent),
        }.Pin(0.5f, 1).At(0, -90);

        // Builds either side; the out parameters decide whose fields are filled. Both start at
        // wave 1 with the crown hidden. The picture set here takes the place of the general ship
        // icon.
        static Well Side(string name, int type, Color ink, out Image ship, out Label wave, out SceneObject lead) => new(240, 84)
        {
            new Image("ui/icons/ship", 60, 60) { KeepAspect = true, Picture = IconConfig.GetShipSkinSprite(type, 0) }.Pin(0, 0.5f).At(14, 0).Out(out ship),
            new Label(name, 20, ink, 130, 28, Align.Left).Pin(0, 0.5f).At(88, 17),
            new Label(Text("txt_wave_x", 1), 24, width: 130, height: 32, align: Align.Left).Pin(0, 0.5f).At(88, -15).Out(out wave),
            new Icon("crown", 44).Pin(1, 1).At(14, 16).Hidden().Out(out lead),
        };
    }

    /// <summary>The level of the ship's weapon: dim marks for what could be, bright ones for what is.</summary>
    static Sheet PowerDisplay()
    {
        const int Marks = 14; // two more come by themselves
        var power = new PowerController();
        // ToArray matters: a lazy query would make new marks on each pass, and powerIndex would
        // then hold other objects than those in the list on the screen.
        var marks = Enumerable.Range(0, Marks).Select(_ => Mark().Hidden()).ToArray();
        power.powerIndex = [.. marks.Select(mark => mark.Host)];
        return new Sheet("Power")
        {
            power,
            List("ListIndex", Enumerable.Range(0, Marks).Select(_ => Mark())),
            List("Marks", marks),
            new Image("ui/battle/power-arrow", 26, 26, Ink.Cyan).Pin(0, 0).At(-8, 6).Out(out power.imgArrow),
            new Label("1", 26, Ink.Ice, 40, 34, Align.Left) { Outline = 2.5f }.Pin(0, 0).At(22, 2).Out(out power.mesh),
            new Icon("bolt", 24).Pin(0, 0).At(54, -3).Hidden().Out(out power.superObj),
            new Label(Text("txt_damage_up", 5), 20, Ink.Gold) { Outline = 2 }.Pin(0, 0).At(0, 74).Hidden().Out(out power.bossCrawl),
        }.Sized(220, 60).Pin(1, 0).At(-90, 16);

        static Image Mark() => new("ui/battle/power-mark", 25, 20, Ink.Cyan);

        // Used for both lists, so that each bright mark lies exactly on its dim one; a change to
        // the grid here moves both.
        static Grid List(string name, IEnumerable<Image> marks)
        {
            // The gap of -15 lets the marks overlap: each starts 10 after the last. Fourteen take
            // 13 * 10 + 25 = 155 of the 200, and sixteen take 175.
            var list = new Grid(new(25, 20), -15, width: 200, height: 20) { Align = Align.Left }.Named(name).Pin(0, 0).At(72, 0);
            foreach (var mark in marks)
                list.Add(mark);
            return list;
        }
    }
}
