namespace Torvane;

/// <summary>
/// What a ship costs, or one more level of it. The dots that say "you can", the price on a button and the payment all ask here.
/// </summary>
/// <param name="Stones">Evolve stones of the ship's kind that go with it.</param>
public readonly record struct ShipPrice(int Ship, ResourceType Currency, int Amount, int Stones = 0)
{
    /// <summary>From this ship on everything costs card pieces.</summary>
    public const int FirstPieceShip = 10;

    // Ships above the tenth share the last table of each kind. Ships 1 and 9 pay crystals from one level on.
    const int FirstCrystalPower = 14, FirstCrystalLimit = 5, FirstCrystalShip = 8;

    static readonly int[][] power =
    [
        [1000, 1000, 2000, 3000, 4000, 5000, 6000, 7000, 8000, 9000, 10000, 11000, 12000, 14000, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, .. Ten(25)],
        [1000, 1000, 2000, 2000, 3000, 3000, 4000, 4000, 5000, 5000, 6000, 6000, 7000, 7000, 8000, 8000, 9000, 9000, 10000, 10000, 11000, 11000, 12000, 12000, 13000, 13000, 14000, 14000, 15000, 15000, .. Ten(20000)],
        [1000, 2000, 2000, 3000, 3000, 4000, 4000, 5000, 5000, 6000, 6000, 7000, 7000, 8000, 8000, 9000, 9000, 10000, 10000, 11000, 11000, 11000, 12000, 12000, 13000, 13000, 14000, 14000, 15000, 15000, .. Ten(20000)],
        [2000, 3000, 3000, 4000, 4000, 5000, 6000, 7000, 8000, 9000, 9000, 10000, 10000, 11000, 12000, 13000, 13000, 14000, 15000, 16000, 16000, 17000, 18000, 19000, 19000, 20000, 20000, 21000, 22000, 23000, .. Ten(25000)],
        [.. Enumerable.Range(2, 30).Select(static thousands => thousands * 1000), .. Ten(30000)],
        [3000, 4000, 5000, 6000, 7000, 8000, 10000, 11000, 12000, 13000, 15000, 16000, 17000, 18000, 20000, 21000, 22000, 23000, 25000, 26000, 27000, 28000, 30000, 31000, 32000, 33000, 35000, 36000, 37000, 38000, .. Ten(40000)],
        [3000, 4000, 6000, 7000, 9000, 10000, 12000, 13000, 15000, 16000, 18000, 19000, 21000, 22000, 25000, 26000, 27000, 28000, 30000, 31000, 32000, 33000, 35000, 36000, 38000, 39000, 41000, 42000, 45000, 46000, .. Ten(50000)],
        [4000, 5000, 7000, 8000, 10000, 11000, 13000, 15000, 17000, 18000, 20000, 22000, 24000, 25000, 27000, 29000, 31000, 32000, 34000, 36000, 37000, 38000, 40000, 42000, 44000, 45000, 47000, 49000, 51000, 52000, .. Ten(60000)],
        [5000, 7000, 9000, 12000, 14000, 16000, 19000, 22000, 27000, 35000, 40000, 45000, 50000, 55000, 20, 25, 25, 30, 30, 35, 35, 40, 40, 45, 45, 50, 50, 55, 55, 60, .. Ten(60)],
        [1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13, 14, 14, 15, 15, 16, .. Ten(10)],
    ];

    static readonly int[][] limit =
    [
        [1000, 3000, 6000, 20000, 50000, 50, 70, 100],
        [1000, 2000, 4000, 10000, 30000, 60000, 90000, 120000],
        [1000, 2000, 5000, 15000, 35000, 70000, 100000, 140000],
        [2000, 3000, 6000, 20000, 40000, 80000, 120000, 160000],
        [2000, 4000, 7000, 25000, 50000, 100000, 150000, 200000],
        [3000, 5000, 8000, 30000, 60000, 120000, 160000, 240000],
        [3000, 6000, 9000, 40000, 80000, 160000, 240000, 320000],
        [4000, 7000, 10000, 50000, 100000, 200000, 300000, 400000],
        [5000, 10000, 20000, 60000, 150000, 100, 140, 200],
        [1, 3, 5, 10, 20, 40, 60, 80],
    ];

    /// <summary>By ship; the first three are everybody's, and those above the tenth are not sold.</summary>
    static readonly int[] unlock = [0, 0, 0, 20000, 35000, 70000, 120000, 150, 320, SyncDataUtil.PIECE_UNLOCK_GUN10];

    /// <summary>Each of these levels of power takes stones to reach, and so does every one above the last.</summary>
    static readonly (int Level, int Stones)[] powerStones = [(5, 1), (10, 2), (15, 4), (20, 8), (25, 16)];

    const int StonesWhenPromoted = 10;

    /// <summary>What is paid for.</summary>
    public enum Ware { Ship, ShipUpgrade, Skin, SkinUpgrade }

    public bool HasMoney => Currency switch
    {
        ResourceType.Crystal => GoldInapp.CheckCrystal(Amount),
        ResourceType.Piece => ItemManager.GetPiece() >= Amount,
        _ => GoldInapp.CheckGold(Amount),
    };

    /// <summary>What the player has of its currency.</summary>
    public int Owned => Currency switch
    {
        ResourceType.Crystal => DecodeData.Get(GAMESTATE.CRYSTAl),
        ResourceType.Piece => ItemManager.GetPiece(),
        _ => DecodeData.Get(GAMESTATE.GOLD),
    };

    public bool HasStones => Stones == 0 || ItemManager.GetEvolveStone(StoneOf(Ship)) >= Stones;

    public bool IsAffordable => HasMoney && HasStones;

    public string Icon => Currency switch { ResourceType.Crystal => "crystal", ResourceType.Piece => "piece", _ => "gold" };

    public static ShipPrice OfUnlock(int ship) =>
        new(ship, ship >= FirstPieceShip ? ResourceType.Piece : ship >= FirstCrystalShip ? ResourceType.Crystal : ResourceType.Gold,
            unlock[Math.Min(ship, unlock.Length) - 1]);

    /// <summary>From this level of power to the next.</summary>
    public static ShipPrice OfPower(int ship, int level) =>
        new(ship, CurrencyOf(ship, level >= FirstCrystalPower), PowerTable(ship)[level], PowerStones(level));

    /// <summary>From this level of the weapon to the next.</summary>
    public static ShipPrice OfLimit(int ship, int level) =>
        new(ship, CurrencyOf(ship, level >= FirstCrystalLimit), limit[Math.Min(ship, limit.Length) - 1][level], level + 1);

    public static IReadOnlyList<int> PowerTable(int ship) => power[Math.Min(ship, power.Length) - 1];

    /// <summary>The kind of stones that a ship takes: its own, or those of one of the two that it was made of.</summary>
    public static int StoneOf(int ship) => ship > FirstPieceShip ? GAMESTATE.stoneMergeShip[ship - FirstPieceShip - 1] : ship;

    public static Picture PictureOfStone(int ship) => RewardLook.Of(TypeRewardAll.EVOLVE_STONE_1 + StoneOf(ship) - 1).Icon;

    public void ShowOn(PriceButton button)
    {
        button.Set(Icon, Amount, HasMoney);
        button.SetStones(Stones, HasStones);
        button.stone.Picture = PictureOfStone(Ship);
    }

    /// <summary>For the question before: the ship, or a skin of it, and all that it costs.</summary>
    public Column WithPicture(int skin = 0)
    {
        const float Height = 190, Size = 40;
        var costs = new Row(24);
        if (Amount > 0)
            costs.Add(new PriceTag(Icon, Amount, Size));
        if (Stones > 0)
            costs.Add(new PriceTag(PictureOfStone(Ship), Stones, Size));
        return new(12) { new ShipPicture(Ship, skin, Height).Resting(), costs };
    }

    public void Pay(Ware ware, string bindingToken)
    {
        var (source, crystal, piece, gold) = ware switch
        {
            Ware.Ship => (TransactionSource.BuyShip, SpendCrystal.BuyShip, PieceSource.UnlockShip10, SpendGold.Ship),
            Ware.ShipUpgrade => (TransactionSource.UpgradeShip, SpendCrystal.UpdateSpaceShip, PieceSource.UpgradeShip, SpendGold.UpgradeSpaceship),
            Ware.Skin => (TransactionSource.SpaceSkin, SpendCrystal.SpaceSkin, PieceSource.UnlockShipSkin, SpendGold.SpaceSkin),
            _ => (TransactionSource.ShipSkin, SpendCrystal.UpgradeSkin, PieceSource.UpgradeShipSkin, SpendGold.UpgradeSkin),
        };
        if (Currency == ResourceType.Crystal)
            GoldInapp.UpdateCrystal(-Amount, crystal, "", true, bindingToken, source);
        else if (Currency == ResourceType.Piece)
            ItemManager.AddPiece(-Amount, piece, bindingToken, source);
        else if (Currency == ResourceType.Gold)
            GoldInapp.UpdateGold(-Amount, gold);
        if (Stones > 0)
            ItemManager.SetEvolveStone(StoneOf(Ship), -Stones, bindingToken, source);
    }

    /// <summary>Shows how far the player's money reaches.</summary>
    public void ShowSavings(ProgressBar bar)
    {
        bar.Count(Owned, Amount);
        bar.fill.Tint = HasMoney ? Ink.Green : Ink.Gold;
    }

    /// <summary>Tells the player how much money is missing, and how to get it.</summary>
    public void ShowMissing()
    {
        var level = ItemManager.PlayerLevel;
        if (Currency == ResourceType.Crystal)
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(Amount);
            if (level >= HomeController.FirstQuestLevel)
                UIDialogBuyItem.Instance.ShowWay("trophy", Text("btn_awards"), static () => WaitScene.LoadScene("Achivement"));
        }
        else if (Currency == ResourceType.Piece)
            UIDialogBuyItem.ShowNotEnoughPieces(Amount - ItemManager.GetPiece());
        else
        {
            UIDialogBuyItem.CallShowGoldEnough(Amount);
            UIDialogBuyItem.Instance.ShowWay("play", Text("txt_level_x", level), static () => WaitScene.LoadScene("ChoseLevel"), Text("txt_or_earn_it"));
        }
    }

    static ResourceType CurrencyOf(int ship, bool isLate) =>
        ship >= FirstPieceShip ? ResourceType.Piece : isLate && ship is 1 or 9 ? ResourceType.Crystal : ResourceType.Gold;

    static int PowerStones(int level) =>
        level >= SyncDataUtil.PROMOTION_POWER ? StonesWhenPromoted : Array.Find(powerStones, step => step.Level == level + 1).Stones;

    static int[] Ten(int price) => [.. Enumerable.Repeat(price, 10)];
}
