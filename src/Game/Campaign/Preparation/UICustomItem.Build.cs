/*
 * Builds the popup as a tree of widgets and hands them, through Out, to the fields that the rest
 * of the class fills. Build stacks what Campaign, Endless and Boosters return in one column; both
 * modes are built, and ShowCampaign or ShowEndless then switches one of them off. Labels that
 * depend on the player begin empty, so Show has to fill them before the popup opens. Fit comes
 * after that, once it is settled which parts are visible.
 */
namespace Torvane;

public partial class UICustomItem
{
    /// <summary>
    /// Above is also the distance of the content from the top edge, so Build and Fit have to share
    /// it.
    /// </summary>
    const float Width = 640, Inner = 580, CellSize = 126, Gap = 14, Above = 62, Below = 36;

    /// <summary>All that the popup shows, from top to bottom; it is as high as that.</summary>
    Column content;

    protected override Element Build()
    {
        // What the battle costs stands on the button that begins it.
        var start = new MainButton(Text("btn_start"), ClickStart, 440, 108);
        // ShowWallet sets this price, which is 0 when a saved run is continued.
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", 0, 30).Out(out txtEnergy) });
        // The height of 900 holds only until Fit replaces it, and the empty title until
        // ShowCampaign or ShowEndless writes it.
        return new PopupFrame("", Width, 900, ClickClose)
        {
            new Column(12, Inner)
            {
                Campaign(),
                Endless(),
                Boosters(),
                new WeeklyQuestCard("customItem", Inner).Hidden(!WeekyQuestManager.IsOpen),
                new Label("", 23, Ink.Ice, Inner, 32).Out(out txtHint),
                start.Out(out btnStart),
            }.Pin(0.5f, 1).At(0, -Above).Out(out content),
        }.Out(out txtLevelCampaign).Out(out btnClose);
    }

    Column Campaign()
    {
        // Three tiles and the two gaps between them fill the row: (580 - 2 * 14) / 3 = 184.
        const float TileWidth = (Inner - 2 * Gap) / 3, TileHeight = 132;
        modes = new(Gap);
        for (var i = 0; i < txtMode.Length; i++)
        {
            // Each click handler needs its own copy, because the loop has one i for all of them,
            // and that has reached txtMode.Length by the time of a click.
            var difficulty = i;
            modes.Add(txtMode[i] = new(i, () => ChooseMode(difficulty), TileWidth, TileHeight));
        }
        // ShowReward hides the stone drop and the two bonus icons where the level does not pay
        // them.
        var rewards = new Row(14)
        {
            new Label("", 22, Ink.Ice) { Outline = 2 }.Out(out txtStoneDrop),
            new Icon("stone", 48).Out(out stoneBonus),
            new Icon("heart", 48) { Picture = RewardLook.Of(TypeRewardAll.GOLDEN_LIFE).Icon }.Out(out bonusGoldenLife),
            new PriceTag("gold", 0, 34).Out(out txtGoldAward),
        };
        return new Column(10)
        {
            new LevelView(rewards).Out(out view),
            modes,
            new Label("", 22, width: Inner, height: 28).Out(out txtRequire),
        }.Out(out contentCampaign);
    }

    Well Endless()
    {
        var lives = new Row(8);
        for (var i = 0; i < currentLife.Length; i++)
            lives.Add(new Icon("heart", 52).Out(out currentLife[i]));
        return new Well(Inner, 230)
        {
            new Sheet("New")
            {
                new ClipBox(),
                new Rays(300, Ink.Cyan).At(-180, 0),
                new Icon("map/endless", 180).At(-180, 0),
                new Label(Text("msg_in_this_mode_earn_gold"), 28, Color.White, 330, 80, Align.Left, wrap: true).At(100, 52),
                EndlessMode.Goal(330, Align.Left).At(100, -16),
                new Label("", 24, Ink.Ice, 330, 36, Align.Left).At(100, -66).Out(out txtHighestWave),
            }.Out(out contentEndlessNew),
            new Sheet("Saved")
            {
                new Icon("ship", 190).At(-130, 0).Out(out imgShipCurrent),
                new Label("", 28, width: 330, height: 40).At(100, 62).Out(out txtSavedWave),
                lives.At(100, 4),
                EndlessMode.Goal().At(100, -58),
            }.Out(out contentEndlessContinue),
        }.Out(out contentEndless);
    }

    /// <summary>The ship stands beside the boosters, as high as both of their rows.</summary>
    Column Boosters()
    {
        // Beside three cells the ship gets 580 - 3 * (126 + 14) = 160, and two rows of cells are 2
        // * 126 + 14 = 266 high.
        const float Rows = 2 * CellSize + Gap, ShipWidth = Inner - 3 * (CellSize + Gap);
        // Through these the picker reports back: Touch changes the hint and marks the booster as
        // known, and ShowWallet writes crystals and energy anew.
        boosters = new(CellSize, 3) { touched = Touch, named = name => txtHint.Text = name, changed = ShowWallet };
        return new Column(10)
        {
            new Row(18, Inner, 40)
            {
                new SectionHeader(Text("title_boosters"), 400).Flex(),
                new PriceTag("crystal", 0, 26).Out(out txtCrystal),
            },
            new Row(Gap)
            {
                new Tile(ShipWidth, Rows, ClickSpaceShip)
                {
                    new Image("ui/glow", ShipWidth, ShipWidth, Ink.Cyan.Fade(0.3f)).At(0, 20),
                    new Icon("ship", ShipWidth * 0.86f).At(0, 20).Out(out imgSpaceship),
                    new Icon("lock", 34, Ink.Ice).Pin(1, 1).At(-12, -12).Out(out lockSpaceship),
                    new Image("ui/round", 38, 38) { new Icon("refresh", 24).At(0, 1) }.Pin(1, 1).At(9, 9).Out(out markSpaceship),
                    new PriceTag("bolt", 0, 22).Pin(0, 1).At(12, -12).Out(out powerSpaceship),
                    new Label("", 23, width: ShipWidth - 16, height: 52, wrap: true).Pin(0.5f, 0).At(0, 8).Out(out txtSpaceship),
                }.Out(out btnSpaceship),
                boosters,
            },
        }.Out(out contentBoosters);
    }

    void Fit()
    {
        // The rebuild goes first, since the height is read from its result: a content of 700 makes
        // the popup 700 + 62 + 36 = 798 high.
        content.Rebuild();
        ((RectTransform)Transform).Height = content.Rect.Height + Above + Below;
    }
}
