/*
 * Offers one merged ship at a time and sells it in two ways: for pieces and crystals once its two
 * part ships are ready, or by an in-app purchase that needs no parts. Show stores the ship's id
 * and redraws the sheet, and the click handlers work on that id, so Show has to come before them.
 * Both ways end in UnlockSuccess, which records the ship as owned and has the hangar show it.
 */
namespace Torvane;

/// <summary>
/// A merged ship: the two ships that it is made of, and what crafting it costs. Whoever does not want to wait for them buys it for credit.
/// </summary>
public sealed class UICraftShip : Sheet
{
    /// <summary>
    /// FirstMerged is the ship whose costs stand at index 0 of both cost tables: ship 12 reads
    /// index 1, and an id below 11 would throw.
    /// </summary>
    const int EvolvesNeeded = 2, FirstMerged = 11;
    const float Part = 108;

    public Label txtAbout;
    public PriceButton btnCraft, btnInapp;

    readonly Image[] parts = new Image[2];
    readonly Label[] states = new Label[2];
    readonly Icon[] ticks = new Icon[2];
    Badge arrow;
    int shipId;

    public UICraftShip() : base("Merged")
    {
        var panel = Bench.Panel(new Label("", 25, Ink.Ice, Bench.PanelWidth - 70, 84, wrap: true).At(0, 66).Out(out txtAbout),
            new Icon("plus", 44, Ink.Cyan).At(0, -46));
        for (var i = 0; i < parts.Length; i++)
            panel.Add(new Well(270, Part + 16)
            {
                new Image(Picture.White, Part, Part).Pin(0, 0.5f).At(8, 0).Out(out parts[i]),
                new Label("", 22, Ink.Danger, 130, 60, Align.Left, wrap: true).Pin(0, 0.5f).At(Part + 20, 0).Out(out states[i]),
                new Icon("check", 40, Ink.Green).Pin(1, 1).At(6, 6).Hidden().Out(out ticks[i]),
            }.At(i == 0 ? -166 : 166, -46));
        Add(panel);
        Add(Bench.Buttons(new PriceButton(Text("btn_craft"), ClickCraft, 384, 118, "gold").WithArrow(out arrow).Out(out btnCraft),
            new PriceButton(Text("btn_buy"), ClickInapp, 278, 118).Out(out btnInapp)));
        btnCraft.stone.Set("piece");
        Host.SetActive(false);
    }

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    /// <summary>Both parts are there, and what it costs.</summary>
    public static bool CanCraft(int ship) =>
        !ItemManager.OwnsShip(ship) && HasParts(ship) && GoldInapp.CheckCrystal(Crystals(ship)) && ItemManager.GetPiece() >= Pieces(ship);

    public void Show(int ship)
    {
        shipId = ship;
        txtAbout.Text = Text($"txt_ship{ship}_about");
        // Only merged ships may be shown: for a ship without parts, Value throws.
        var (first, second) = Player.PartsOf(ship).Value;
        ShowPart(0, first);
        ShowPart(1, second);
        btnCraft.Set("crystal", Crystals(ship), GoldInapp.CheckCrystal(Crystals(ship)));
        btnCraft.SetStones(Pieces(ship), ItemManager.GetPiece() >= Pieces(ship));
        // Missing pieces or crystals leave the button usable, since the click then tells what is
        // short; only missing parts lock it.
        btnCraft.Interactable = HasParts(ship);
        arrow.Count = CanCraft(ship) ? -1 : 0;
        btnInapp.Costs(Ships.Product(ship));
    }

    public void ClickCraft()
    {
        if (ItemManager.OwnsShip(shipId) || !HasParts(shipId))
            return;
        var token = WKUtils.NewId_FromRandomLong();
        // The pieces are counted before TryPayCrystal, so that no crystals are spent when pieces
        // are short. Once the crystals are paid, no further test can refuse the ship.
        if (ItemManager.GetPiece() < Pieces(shipId))
            UIDialogBuyItem.ShowNotEnoughPieces(Pieces(shipId) - ItemManager.GetPiece());
        else if (!GoldInapp.TryPayCrystal(Crystals(shipId), SpendCrystal.BuyShip, token, TransactionSource.BuyShip))
            UIDialogBuyItem.ShowNotEnoughCrystal(Crystals(shipId));
        else
        {
            ItemManager.AddPiece(-Pieces(shipId), PieceSource.MergeShip, token, TransactionSource.BuyShip);
            UnlockSuccess();
            UpdateProfileBehaviour.OnUnlockShip(shipId, ResourceType.Crystal, token);
        }
    }

    public void ClickInapp()
    {
        if (!ItemManager.OwnsShip(shipId))
            InAppManager.PurchaseProduct(Ships.Product(shipId), shipId, IapStatus.NewShip, purchase =>
            {
                if (purchase.success && this.Alive())
                    UnlockSuccess();
            });
    }

    /// <summary>
    /// The pattern does not match null, so a ship that is not merged gives false here, where Show
    /// would throw.
    /// </summary>
    static bool HasParts(int ship) => Player.PartsOf(ship) is var (first, second) && IsReady(first) && IsReady(second);

    static bool IsReady(int ship) => ItemManager.OwnsShip(ship) && ItemManager.GetShipUnlockEvolve(ship) >= EvolvesNeeded;

    static int Crystals(int ship) => ShipConfig.instance.costCrystal[ship - FirstMerged];

    static int Pieces(int ship) => ShipConfig.instance.costPiece[ship - FirstMerged];

    /// <summary>
    /// Ownership sets the tint, readiness the tick and the text colour: an owned ship evolved once
    /// is drawn at full brightness, yet has no tick and keeps the danger colour.
    /// </summary>
    void ShowPart(int place, int ship)
    {
        parts[place].Picture = IconConfig.GetShipSkinSprite(ship, 0);
        parts[place].Tint = ItemManager.OwnsShip(ship) ? Color.White : new(0.3f, 0.35f, 0.5f);
        ticks[place].Host.SetActive(IsReady(ship));
        states[place].Text = ItemManager.OwnsShip(ship) ? Text("txt_evolved_x", ItemManager.GetShipUnlockEvolve(ship), EvolvesNeeded) : ShipName(ship);
        states[place].Tint = IsReady(ship) ? Ink.Green : Ink.Danger;
    }

    void UnlockSuccess()
    {
        // Stored before the hangar calls, so that whatever they read already counts the new ship.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(shipId), 1);
        Hangar.ShowOwned();
        Hangar.ShowFxUnlock();
        Hangar.ShowGain(Text("title_new_ship"));
        UIRewardAll.Vibrate(1);
    }
}
