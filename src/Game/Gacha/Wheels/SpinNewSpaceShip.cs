namespace Torvane;

/// <summary>A wheel with one prize, ship 8. Its golden part grows with the crystals that the player owns.</summary>
sealed class SpinNewSpaceShip : LuckyWheel
{
    const int Ship = 8, Price = 3000, LeastCrystals = 50, MostCrystals = 500;
    const float Quarter = 90;
    const string Spins = "CoutSpinS8";

    Image golden;

    /// <summary>The part that wins, in degrees.</summary>
    static float Golden => DecodeData.Get(GAMESTATE.CRYSTAl) is >= LeastCrystals and var crystals ? Quarter * Math.Min(crystals, MostCrystals) / MostCrystals : 0;

    /// <summary>Gone for good once the ship is won.</summary>
    public static bool IsThere => !ItemManager.OwnsShip(Ship);

    public override string Name => "wheel_ship";

    public override string Line => Text("txt_ship_chance", ShipName(Ship), (Golden / 3.6f).ToString("0.#", System.Globalization.CultureInfo.InvariantCulture), MostCrystals);

    public override WheelPrize[] Prizes => [new(IconConfig.GetShipSkinSprite(Ship, 0), ShipName(Ship), Golden / 360)];

    /// <summary>The golden part is centred at the top, with the ship on it.</summary>
    public override PrizeWheel Make(float size)
    {
        var wheel = new PrizeWheel(24, size, picture: "1");
        wheel.disc.Add(new Image("ui/wheel/wedge", size, size) { Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2 }.Out(out golden));
        wheel.disc.Add(new Image(IconConfig.GetShipSkinSprite(Ship, 0), size * 0.25f, size * 0.25f) { KeepAspect = true }.At(0, size * 0.27f));
        return wheel;
    }

    public override void Show(PriceButton main, PriceButton side)
    {
        golden.Amount = Golden / 360;
        golden.Transform.LocalRotation = Golden / 2;
        main.Text = Text("btn_spin");
        main.Set("wheel", WKEncryptedData.GetInt(Spins), WKEncryptedData.GetInt(Spins) > 0);
        side.Text = Text("btn_buy");
        main.Interactable = side.Interactable = Golden > 0; // nobody pays for a turn that cannot win
        side.Set("gold", Price, GoldInapp.CheckGold(Price));
    }

    public override WheelTurn? Turn()
    {
        if (!IsThere || WKEncryptedData.GetInt(Spins) < 1)
        {
            ToastManager.Show(IsThere ? Text("msg_no_spin_ticket") : Text("msg_ship_owned", ShipName(Ship)));
            return null;
        }
        WKEncryptedData.AddInt(Spins, -1);
        // Never on the border: what the player sees must be beyond doubt.
        const float Border = 1;
        var half = Golden / 2;
        var isWon = Rand.Range(0f, 360f) < Golden;
        if (!isWon)
            return new(Rand.Range(half + Border, 360 - half - Border), static () => DialogConfirm.Show(Text("msg_next_time")));
        var ship = new Present(TransactionSource.Spin, DetailSource.Spin);
        ship.Give(TypeRewardAll.SHIP_8, 1);
        return new(Rand.Range(-half + Border, half - Border), () => ship.Show());
    }

    /// <summary>Buys a turn.</summary>
    public override WheelTurn? TurnAside()
    {
        if (GoldInapp.TryPayGold(Price, SpendGold.Spin))
            WKEncryptedData.AddInt(Spins, 1);
        else
            UIDialogBuyItem.CallShowGoldEnough(Price);
        return null;
    }
}
