/*
 * Lays out the popup in which a campaign level or an endless run is prepared. Build creates the
 * component first, and the helpers Campaign, Endless and Boosters then fill its fields through Out
 * while they make their parts. The campaign and endless parts take the same space above the
 * boosters, so only one of them can be seen properly at a time.
 */
namespace Torvane;

public partial class UICustomItem
{
    const float Width = 640, Height = 986, Inner = 580, CellSize = 128, Gap = 14;

    [Template("PopUps/UICustomItem")]
    static SceneObject Build()
    {
        // Has to exist before the frame, since the click handlers and the Out targets below refer
        // to it. It is also added to the frame itself, whose host is returned.
        var ui = new UICustomItem();
        return new PopupFrame("", Width, Height, ui.ClickClose)
        {
            ui,
            Campaign(ui),
            Endless(ui),
            new SectionHeader(Text("title_boosters"), Inner).At(0, 69),
            Boosters(ui).At(0, -87),
            new Label("", 23, Ink.Ice, Inner, 34).At(0, -249).Out(out ui.txtHint),
            new MainButton(Text("btn_start"), ui.ClickStart).At(0, -341).Out(out ui.btnStart),
            new PriceTag("energy", 0, 28, Ink.Green).At(0, -423).Out(out ui.txtEnergy),
            new PriceTag("crystal", 0, 26, Ink.Ice).Pin(1, 0.5f).At(-34, -423).Out(out ui.txtCrystal),
        }.Out(out ui.txtLevelCampaign).Out(out ui.btnClose).Host;
    }

    static Sheet Campaign(UICustomItem ui)
    {
        // Three tiles and two gaps fill the inner width: (580 - 28) / 3 = 184.
        const float TileWidth = (Inner - 2 * Gap) / 3;
        var modes = new Row(Gap);
        for (var i = 0; i < ui.txtMode.Length; i++)
        {
            // A copy for each round: the handler runs long after the loop, and i itself would by
            // then be the length of the array for every tile.
            var difficulty = i;
            modes.Add(ui.txtMode[i] = new(i, () => ui.ChooseMode(difficulty), TileWidth));
        }
        return new Sheet("Campaign")
        {
            modes.At(0, 334),
            new Label("", 22, width: Inner, height: 32).At(0, 209).Out(out ui.txtRequire),
            new Well(Inner, 88)
            {
                new Label(Text("title_reward"), 26, Ink.Ice).Pin(0, 0.5f).At(26, 0),
                new Row(14)
                {
                    new Label("", 22, Ink.Ice).Out(out ui.txtStoneDrop),
                    new Icon("stone", 52).Out(out ui.stoneBonus),
                    new Icon("heart", 52) { Picture = RewardLook.Of(TypeRewardAll.GOLDEN_LIFE).Icon }.Out(out ui.bonusGoldenLife),
                    new PriceTag("gold", 0, 34).Out(out ui.txtGoldAward),
                }.Pin(1, 0.5f).At(-24, 0),
            }.At(0, 143),
        }.Out(out ui.contentCampaign);
    }

    static Sheet Endless(UICustomItem ui)
    {
        // There are as many hearts as currentLife has places, so that array must be there before
        // the template is built.
        var lives = new Row(8);
        for (var i = 0; i < ui.currentLife.Length; i++)
            lives.Add(new Icon("heart", 52).Out(out ui.currentLife[i]));
        return new Sheet("Endless")
        {
            new Well(Inner, 316)
            {
                // This sheet and the next lie over each other in the same well: one for a new run,
                // one for a saved run.
                new Sheet("New")
                {
                    // The planet ends at -95 and the texts begin at -85, so a wider text would run
                    // into it.
                    new Icon("planet", 170).At(-180, 0),
                    new Label(Text("msg_in_this_mode_earn_gold"), 28, Color.White, 350, 80, Align.Left, wrap: true).At(90, 28),
                    new Label("", 24, Ink.Ice, 350, 36, Align.Left).At(90, -42).Out(out ui.txtHighestWave),
                }.Out(out ui.contentEndlessNew),
                new Sheet("Saved")
                {
                    new Icon("ship", 220).At(-130, 0).Out(out ui.imgShipCurrent),
                    lives.At(100, 0),
                }.Out(out ui.contentEndlessContinue),
            }.At(0, 266),
        }.Out(out ui.contentEndless);
    }

    /// <summary>The ship stands beside the boosters, as high as both of their rows.</summary>
    static Row Boosters(UICustomItem ui)
    {
        // Two rows of cells are 2 * 128 + 14 = 270 high. The ship gets what three cells with their
        // gaps leave: 580 - 3 * 142 = 154. Together, 154 + 14 + 412 fill the inner width again.
        const float Rows = 2 * CellSize + Gap, ShipWidth = Inner - 3 * (CellSize + Gap);
        var grid = new Grid(new(CellSize), Gap, 3);
        var boosters = Booster.All();
        for (var i = 0; i < boosters.Length; i++)
        {
            // Copied for the handler, as with the difficulties. The number is the place in cells
            // and also in hints, so the order of Booster.All() has to match the hints, and it must
            // not return more boosters than cells has places.
            var button = i;
            grid.Add(ui.cells[i] = new(boosters[i], CellSize, () => ui.ClickBooster(button)));
        }
        return new Row(Gap)
        {
            new Tile(ShipWidth, Rows, ui.ClickSpaceShip)
            {
                // Glow, ship and lock share one centre, a little above the middle, which leaves
                // room for the name below.
                new Image("ui/glow", ShipWidth, ShipWidth, Ink.Cyan.Fade(0.3f)).At(0, 20),
                new Icon("ship", ShipWidth * 0.86f).At(0, 20).Out(out ui.imgSpaceship),
                new Icon("lock", 52, Ink.Ice).At(0, 20).Out(out ui.lockSpaceship),
                new Label("", 23, width: ShipWidth - 16, height: 32).Pin(0.5f, 0).At(0, 18).Out(out ui.txtSpaceship),
            }.Out(out ui.btnSpaceship),
            grid,
        };
    }
}
