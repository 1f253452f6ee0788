/*
 * Shows the player's evolve rank and, for one ship, the needs of its evolve steps and the pieces
 * for skins 2 and 3. Build creates the widgets, with Step and Skin filling the arrays that
 * ShowSteps and ShowPieces later write into. Show is the way in: it fills the three sections,
 * rebuilds the column, fits the popup's height to it and then opens. Ships count from 1, while
 * steps and array places count from 0.
 */
namespace Torvane;

/// <summary>What evolving has brought so far, the levels and stones that a ship needs for each step, and the pieces of its skins.</summary>
public class UIInfoEvolveRank : SingletonPopup<UIInfoEvolveRank>
{
    /// <summary>
    /// Steps sizes the widget arrays and is also the row length used to read
    /// ItemManager.stone_require, so that table and UIUpgradeShip.evolveLevels must agree with it.
    /// </summary>
    const int Steps = UIUpgradeShip.MostEvolves, RanksOfAPicture = 3, LastWithPieces = 10;
    const float Inner = 580, Gap = 14, Above = 70, Below = 44;

    /// <summary>How many pieces each skin of a ship takes, from ship 1 on.</summary>
    static readonly int[] requirePiece = [40, 20, 20, 30, 30, 40, 50, 50, 70, 90, 80, 80, 80, 80, 80];

    public Icon imgCurrentRank;
    public Label txtRank, txtBuff, txtDmgPiece;
    public SceneObject pieceInfo, skin2Piece;

    /// <summary>A ship, its stones, and the tick once it is done, for each step; a skin and its pieces for skin 2 and 3.</summary>
    public Icon[] imgShip = new Icon[Steps], imgSkin = new Icon[2];
    public PriceTag[] txtStone = new PriceTag[Steps], txtPower = new PriceTag[Steps], txtWeapon = new PriceTag[Steps];
    public SceneObject[] done = new SceneObject[Steps];
    public ProgressBar[] txtPiece = new ProgressBar[2];

    Column content;

    /// <param name="typeShip">From 1 on.</param>
    public static void Show(int typeShip)
    {
        var ui = Instance;
        ui.ShowRank(ItemManager.GetEvolveRank());
        ui.ShowSteps(typeShip);
        ui.ShowPieces(typeShip);
        // The skin section may just have been switched on or off, so the column is rebuilt before
        // its height is read. A column 600 high gives a popup of 600 + 70 + 44 = 714.
        ui.content.Rebuild();
        ((RectTransform)ui.Transform).Height = ui.content.Rect.Height + Above + Below;
        ui.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build()
    {
        var steps = new Row(Gap);
        for (var i = 0; i < Steps; i++)
            steps.Add(Step(i));
        return new PopupFrame(Text("btn_evolve"), Inner + 60, 700, ClickClose)
        {
            new Column(18, Inner)
            {
                new Well(Inner, 108)
                {
                    new Icon("evolve", 76).Pin(0, 0.5f).At(20, 0).Out(out imgCurrentRank),
                    new Label("", 30, Ink.White, 440, 40, Align.Left).Pin(0, 0.5f).At(114, 20).Out(out txtRank),
                    new Label("", 23, Ink.Green, 440, 34, Align.Left).Pin(0, 0.5f).At(114, -20).Out(out txtBuff),
                },
                steps,
                new Column(14, Inner)
                {
                    new SectionHeader(Text("btn_skins")),
                    new Row(Gap) { Skin(0), Skin(1) },
                    new Label("", 24, Ink.Green, Inner, 34).Out(out txtDmgPiece),
                }.Out(out pieceInfo),
            }.Pin(0.5f, 1).At(0, -Above).Out(out content),
        };
    }

    /// <summary>The further a ship has come, the brighter it shines.</summary>
    Tile Step(int step)
    {
        // Shares the inner width among the steps after taking off the gaps between them; three
        // steps would get (580 - 28) / 3 = 184 each.
        const float Width = (Inner - (Steps - 1) * Gap) / Steps;
        // The glow gains 0.25 of opacity and the ship 10 units with each step: 0.25 and 100 for
        // the first, 0.5 and 110 for the second. The stone tag and the tick share one spot, and
        // ShowSteps lets one of them be seen.
        return new(Width, 256)
        {
            new Image("ui/glow", 210, 210, Ink.Purple.Fade(0.25f * (step + 1))).At(0, 30),
            new Label(Text("txt_evolve_state", step + 1), 24, Ink.Ice, Width - 20, 34).Pin(0.5f, 1).At(0, -12),
            new Icon("ship", 100 + 10 * step).At(0, 28).Out(out imgShip[step]),
            new Row(14) { new PriceTag("bolt", "", 22).Out(out txtPower[step]), new PriceTag("missile", "", 22).Out(out txtWeapon[step]) }.Pin(0.5f, 0)
                .At(0, 54),
            new PriceTag("stone", 0, 27).Pin(0.5f, 0).At(0, 14).Out(out txtStone[step]),
            new Icon("check", 36, Ink.Green).Pin(0.5f, 0).At(0, 14).Out(out done[step]),
        };
    }

    Tile Skin(int skin)
    {
        // Two tiles and one gap fill the row: (580 - 14) / 2 = 283, which leaves 115 for the
        // progress bar.
        const float Width = (Inner - Gap) / 2;
        var tile = new Tile(Width, 112)
        {
            new Icon("ship", 92).Pin(0, 0.5f).At(10, 0).Out(out imgSkin[skin]),
            new Icon("piece", 40).Pin(0, 0.5f).At(106, 0),
            new ProgressBar(Width - 168, 0, Ink.Gold, 28, "").Pin(0, 0.5f).At(152, 0).Out(out txtPiece[skin]),
        };
        // The first tile is kept by its host, so that ShowPieces can hide it for ship 1.
        if (skin == 0)
            skin2Piece = tile.Host;
        return tile;
    }

    void ShowRank(int rank)
    {
        const float DamageOfARank = 0.5f;
        // Whole-number division gives one picture for three ranks: rank 7 takes turn2. After
        // twelve pictures they start over, so rank 36 takes turn0. Below rank 3 the picture is
        // left as it is.
        if (rank >= RanksOfAPicture)
            imgCurrentRank.Picture = Atlas.Load("ui/icons/evolve", $"turn{rank / RanksOfAPicture % 12}");
        txtRank.Text = Text("txt_current_evolve_rank", rank);
        // Without a rank the bonus line is hidden, and the rank line moves down to the middle of
        // the well.
        txtRank.Rect.AnchoredPosition = new(114, rank > 0 ? 20 : 0);
        txtBuff.Host.SetActive(rank > 0);
        // Half a point for each rank, so rank 7 reads 3.5.
        txtBuff.Text = Text("txt_buff_damage_allship", Decimal(rank * DamageOfARank));
    }

    void ShowSteps(int ship)
    {
        var stone = ShipPrice.StoneOf(ship);
        var picture = ShipPrice.PictureOfStone(ship);
        for (var i = 0; i < Steps; i++)
        {
            imgShip[i].Picture = IconConfig.GetShipSkinSprite(ship, 0);
            // The stored value counts finished steps: with 2, the steps at index 0 and 1 are done
            // and index 2 still shows its needs.
            var isDone = ItemManager.GetShipUnlockEvolve(ship) > i;
            done[i].SetActive(isDone);
            foreach (var need in new[] { txtStone[i], txtPower[i], txtWeapon[i] })
                need.Host.SetActive(!isDone);
            txtStone[i].icon.Picture = picture;
            // The requirements lie in one flat table, ship after ship. If Steps were 3, the second
            // step of ship 2 would read entry (2 - 1) * 3 + 1 = 4.
            txtStone[i].amount.Text = $"{ItemManager.GetEvolveStone(stone)}/{ItemManager.stone_require[(ship - 1) * Steps + i]}";
            // The pair holds the weapon level first and the power level second, and depends on the
            // step, not on the ship.
            var (weapon, power) = UIUpgradeShip.evolveLevels[i];
            ShowNeed(txtPower[i], power, DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship));
            ShowNeed(txtWeapon[i], weapon, DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship));
        }

        // Shows the needed level, not the owned one; the colour tells whether it is reached, and
        // an equal level is enough.
        static void ShowNeed(PriceTag tag, int level, int owned) => (tag.amount.Text, tag.amount.Tint) = ($"{level}", owned < level ? Ink.Danger : Color.White);
    }

    void ShowPieces(int ship)
    {
        // Later ships hide the whole section, yet the loop below still runs for them, so
        // requirePiece needs an entry for every ship passed in. It has 15.
        pieceInfo.SetActive(ship <= LastWithPieces);
        skin2Piece.SetActive(ship != 1);
        // Turns a fraction into percent: 0.005 for a piece is shown as +0.5.
        var damage = Inventory.GetDamagePerPiece(ship) * 100;
        txtDmgPiece.Host.SetActive(damage > 0);
        txtDmgPiece.Text = Text("title_percent_dmg", "+" + Decimal(damage, "0.##"));
        for (var i = 0; i < txtPiece.Length; i++)
        {
            // Index 0 stands for skin 2 and index 1 for skin 3. Both take the same number of
            // pieces, for ship 2 that is 20 each.
            var skin = i + 2;
            imgSkin[i].Picture = IconConfig.GetShipSkinSprite(ship, skin);
            txtPiece[i].Count(Inventory.GetSkinPiece(ship, skin), requirePiece[ship - 1]);
        }
    }
}
