namespace Torvane;

/// <summary>A wheel with one prize, ship 8. Its golden part grows with the crystals that the player owns.</summary>
sealed class SpinNewSpaceShip : LuckyWheel
{
    const int Ship = 8, Price = 3000, LeastCrystals = 50, MostCrystals = 500;
    const float Quarter = 90;
    const string Spins = "CoutSpinS8";

    Image golden;
    ProgressBar road;
    Label txtCrystals;

    /// <summary>The part that wins, in degrees.</summary>
    static float Golden =>
        DecodeData.Get(GAMESTATE.CRYSTAl) is >= LeastCrystals and var crystals ? Quarter * Math.Min(crystals, MostCrystals) / MostCrystals : 0;

    /// <summary>Gone for good once the ship is won.</summary>
    public static bool IsThere => !ItemManager.OwnsShip(Ship);

    public override string Name => "wheel_ship";

    public override string Line =>
        Golden == 0
            ? Text("txt_ship_from", ShipName(Ship), LeastCrystals)
            : Text("txt_ship_chance", ShipName(Ship), Decimal(Golden / 3.6f), MostCrystals);

    public override WheelPrize[] Prizes => [new(IconConfig.GetShipSkinSprite(Ship, 0), ShipName(Ship), Golden / 360)];

    /// <summary>The quarter that can be won at most is dim, and golden as far as the player's crystals reach. Both are centred at the top.</summary>
    public override PrizeWheel Make(float size)
    {
        Picture ship = IconConfig.GetShipSkinSprite(Ship, 0);
        var wheel = new PrizeWheel(24, size, picture: "1", onHub: ship);
        wheel.disc.Add(Wedge(size, Ink.Gold.Fade(0.22f)).Out(out Image quarter));
        wheel.disc.Add(Wedge(size, Color.White).Out(out golden));
        Turn(quarter, Quarter);
        wheel.disc.Add(new Image(ship, size * 0.12f, size * 0.12f) { KeepAspect = true }.At(0, size * 0.35f));
        return wheel;

        static Image Wedge(float size, Color tint) => new("ui/wheel/wedge", size, size, tint)
        {
            Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2,
        };
    }

    /// <summary>The way that the crystals have come, with its first and its last mark.</summary>
    public override Element Below()
    {
        const float Width = 600;
        var below = new Sheet("Crystals") { new ProgressBar(Width, tint: Ink.Purple, height: 26).Out(out road) };
        foreach (var mark in new[] { LeastCrystals, MostCrystals })
        {
            var x = Width * ((float)mark / MostCrystals - 0.5f);
            below.Add(new Image(Picture.White, 3, 34).At(Math.Min(x, Width / 2 - 12), 0));
            below.Add(new Label($"{mark}", 22, Ink.Ice) { Outline = 2 }.At(Math.Min(x, Width / 2 - 12), -32));
        }
        below.Add(new Row(6) { new Icon("crystal", 28), new Label("", 24) { Outline = 2 }.Out(out txtCrystals) }.At(0, -32));
        return below;
    }

    public override void Show(PriceButton main, PriceButton side)
    {
        Turn(golden, Golden);
        var crystals = DecodeData.Get(GAMESTATE.CRYSTAl);
        road.Value = (float)crystals / MostCrystals;
        txtCrystals.Text = Grouped(crystals);
        ShowTickets(main, WKEncryptedData.GetInt(Spins), true);
        side.Text = Text("btn_buy");
        foreach (var button in new[] { main, side })
            button.Host.SetActive(Golden > 0); // nobody pays for a turn that cannot win
        side.Set("gold", Price, GoldInapp.CheckGold(Price));
    }

    public override bool HasTurn => WKEncryptedData.GetInt(Spins) > 0 && Golden > 0;

    public override WheelTurn? Turn()
    {
        if (!IsThere || WKEncryptedData.GetInt(Spins) < 1)
        {
            ToastManager.Show(IsThere ? Text("msg_no_spin_ticket") : Text("msg_ship_owned", ShipName(Ship)));
            return null;
        }
        WKEncryptedData.AddInt(Spins, -1);
        Count();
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

    /// <summary>Whoever has the ship, from wherever, gets the gold back for the turns that are left: nothing else takes them.</summary>
    public static void PayBack()
    {
        if (IsThere || WKEncryptedData.GetInt(Spins) is not (> 0 and var left))
            return;
        WKEncryptedData.SetInt(Spins, 0);
        var gold = new Present(TransactionSource.Spin, DetailSource.Spin) { Title = Text("msg_ship_owned", ShipName(Ship)) };
        gold.Give(TypeRewardAll.GOLD, left * Price);
        gold.Show();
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

    static void Turn(Image wedge, float degrees) => (wedge.Amount, wedge.Transform.LocalRotation) = (degrees / 360, degrees / 2);
}
