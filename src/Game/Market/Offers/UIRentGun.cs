/*
 * Rents out the ship in Rentmanager.offer for crystals. Draw shows it with two price buttons,
 * which lead through Rent1h or Rent1d to the shared Rent. There the crystals are checked first,
 * then the player confirms, and only then does Rentmanager.Action_Rent decide whether the rental
 * goes through.
 */
namespace Torvane;

/// <summary>The ship that can be rented today, for an hour or for a day.</summary>
public class UIRentGun : OfferPopup<UIRentGun>
{
    const int Hour = 3600, Day = 24 * Hour;

    public PriceButton btnHour, btnDay;

    /// <summary>
    /// Zero, not null, when nothing is offered: the time is then over, whereas null would mean no
    /// time limit.
    /// </summary>
    protected override TimeSpan? Left => Rentmanager.IsOffered ? Calendar.LeftToday : TimeSpan.Zero;

    /// <summary>For who can choose a ship before a battle.</summary>
    [Card(Shelf.Offers, 28)]
    static PlaceCard Card() => !Rentmanager.IsOffered || ItemManager.PlayerLevel < UICustomItem.ShipLevel ? null : new("title_rent_ship", Show)
    {
        Icon = "ship", Palette = "card-night", Picture = static () => new ShipPicture(Rentmanager.offer.index, 0, 150),
        Left = static () => Calendar.LeftToday,
    };

    public static void Show() => Instance.Present();

    public void Rent1h() => Rent(Rentmanager.offer._price1, Hour);

    public void Rent1d() => Rent(Rentmanager.offer._price2, Day);

    protected override Element Draw()
    {
        var pack = Rentmanager.offer;
        var frame = new PopupFrame(Text("title_rent_ship"), 620, 740, Hide)
        {
            new Rays(520, Ink.Purple).At(0, 120),
            new ShipPicture(pack.index, 0, 260).At(0, 130),
            new Label(ShipName(pack.index), 36, Ink.Gold, 540, 50) { Outline = 3, Capitals = true }.At(0, -92),
            new Label(Text("txt_rent_about"), 23, Ink.Ice, 560, 34).At(0, -142),
            new Row(18)
            {
                new PriceButton(Text("txt_rent_hour"), Rent1h, 270, 116).Out(out btnHour),
                new PriceButton(Text("txt_rent_day"), Rent1d, 270, 116, "gold").Out(out btnDay),
            }.Pin(0.5f, 0).At(0, 56),
        };
        // The last argument only tells the button whether the price can be paid; Rent checks again
        // at the click, as the crystals may have changed since drawing.
        btnHour.Set("crystal", pack._price1, GoldInapp.CheckCrystal(pack._price1));
        btnDay.Set("crystal", pack._price2, GoldInapp.CheckCrystal(pack._price2));
        return frame;
    }

    /// <summary>
    /// The price and the seconds are fixed at the click, so the tag in the dialog and the rental
    /// use the same amount.
    /// </summary>
    void Rent(int price, int seconds)
    {
        if (!GoldInapp.CheckCrystal(price))
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
        else
            DialogConfirm.Show(Text("msg_rent_sure"), () =>
            {
                // The offer may have ended while the dialog was open, so the result counts. On
                // false this popup stays and a toast tells of it; on true it hides and success is
                // reported.
                if (Rentmanager.Action_Rent(price, seconds))
                    Hide(static () => DialogConfirm.Show(Text(LocalizationKey.txt_success)));
                else
                    ToastManager.Show(Text("txt_offer_over"));
            }, title: Text(seconds == Hour ? "txt_rent_hour" : "txt_rent_day"), picture: () => new PriceTag("crystal", price, 52));
    }
}
