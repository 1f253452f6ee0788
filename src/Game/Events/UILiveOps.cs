/*
 * Offers one ship's look for crystals while the live offer is on. The offer brings a number and a
 * price, and LookOf turns the number into a ship and a skin. Show keeps the offer in a field that
 * Draw, BuyLiveOps and Buy then read. BuyLiveOps only asks; Buy runs after the player confirms,
 * checks again, takes the crystals and unlocks the look.
 */
namespace Torvane;

/// <summary>Sells a skin for crystals alone, on one day: in the hangar it takes stones, too.</summary>
public class UILiveOps : OfferPopup<UILiveOps>
{
    const int CrystalTab = 3;

    public PriceButton price;

    /// <summary>
    /// Taken over in Show, so that the look, the price shown and the price paid come from the same
    /// offer.
    /// </summary>
    LiveOps offer;

    /// <summary>The offers that this version of the game can show; their numbers count from 1.</summary>
    public static readonly FullLiveOps[] listLiveOps = [.. Enumerable.Range(1, ShipPrice.FirstPieceShip - 1).Select(static ship => new FullLiveOps(ship, 1))];

    /// <summary>
    /// Zero as soon as the offer is off, even if hours of the day remain.
    /// </summary>
    protected override TimeSpan? Left => Rentmanager.IsLiveOpsOn ? Calendar.LeftToday : TimeSpan.Zero;

    /// <summary>
    /// Tests the same two conditions as Show, so no card is offered for something that Show would
    /// refuse to open.
    /// </summary>
    [Card(Shelf.Offers, 29)]
    static PlaceCard Card() => !Rentmanager.IsLiveOpsOn || LookOf(Rentmanager.currentLiveOps) is not { } look ? null : new("txt_type_skin", Show)
    {
        Icon = "costume", Palette = "card-gold", Picture = () => new ShipPicture(look.Ship, look.Skin, 150),
        Line = () => look.Name, Left = static () => Calendar.LeftToday,
    };

    /// <summary>An offer that this version does not know is not shown.</summary>
    public static void Show()
    {
        if (!Rentmanager.IsLiveOpsOn || LookOf(Rentmanager.currentLiveOps) == null)
            return;
        var ui = Instance;
        // Must be set before the popup is presented: Draw takes the look and the price from it.
        ui.offer = Rentmanager.currentLiveOps;
        ui.Present();
    }

    public void BuyLiveOps()
    {
        // Has a value because Show lets no offer through whose number is unknown.
        var look = LookOf(offer).Value;
        // Decides only which dialog comes; nothing is paid until Buy.
        if (GoldInapp.CheckCrystal(offer.price))
            DialogConfirm.Show(Text("txt_do_you_buy_item"), Buy,
                picture: () => new ShipPrice(look.Ship, ResourceType.Crystal, offer.price).WithPicture(look.Skin));
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(offer.price);
    }

    public void InApp() => DialogInapp.Show(CrystalTab, false, null, 1);

    /// <summary>
    /// Number 1 is the entry at index 0, which is ship 1 with skin 1. A number below 1 or beyond
    /// the list gives null instead of an index out of range.
    /// </summary>
    static FullLiveOps? LookOf(LiveOps offer) => offer.id >= 1 && offer.id <= listLiveOps.Length ? listLiveOps[offer.id - 1] : null;

    void Buy()
    {
        // The same token goes to the payment, the profile and the unlock, and so ties them
        // together.
        var token = WKUtils.NewId_FromRandomLong();
        // The offer may have ended while the question stood open. Payment is the last condition,
        // so no crystals are taken when one of the others fails.
        if (!Rentmanager.IsLiveOpsOn || LookOf(offer) is not { } look
            || !GoldInapp.TryPayCrystal(offer.price, SpendCrystal.LiveOps, token, TransactionSource.LiveOps))
        {
            ToastManager.Show(Text("txt_offer_over"));
            return;
        }
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnBuyLiveOps(offer.reference, offer.id, token);
        // The key joins both numbers without a separator: ship 3 with skin 1 is 31.
        Inventory.SetUnlockShipSkin($"{look.Ship}{look.Skin}", 1, SkinUnlockType.Crystal, token);
        AnalysticManager.LogEvent("LiveOps", "0");
        GAMESTATE.hasLiveOps = 0;
        Hide(static () => DialogConfirm.Show(Text(LocalizationKey.txt_success)));
    }

    protected override Element Draw()
    {
        var look = LookOf(offer).Value;
        var frame = new PopupFrame(Text("txt_type_skin"), 620, 740, Hide)
        {
            new Rays(560, Ink.Gold).At(0, 120),
            new ShipPicture(look.Ship, look.Skin, 270).At(0, 130),
            new CountdownPill("", 210) { Left = static () => Calendar.LeftToday }.Pin(0.5f, 1).At(0, -66),
            new Label(look.Name, 36, Ink.Gold, 540, 50) { Outline = 3, Capitals = true }.At(0, -92),
            new PriceButton(Text("btn_buy"), BuyLiveOps, 384, 118, "gold").Pin(0.5f, 0).At(0, 56).Out(out price),
            new IconButton("plus", InApp, 72).Pin(1, 0).At(-28, 78),
        };
        // Filled in after the frame, since the button exists only once the initializer has handed
        // it out. The last argument tells whether the player has enough crystals now.
        price.Set("crystal", offer.price, GoldInapp.CheckCrystal(offer.price));
        return frame;
    }
}

/// <summary>What an offer of the day sells.</summary>
public readonly record struct FullLiveOps(int Ship, int Skin)
{
    public string Name => ShipName(Ship, Skin);
}
