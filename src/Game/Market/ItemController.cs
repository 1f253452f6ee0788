namespace Torvane;

/// <summary>
/// Sells boosters and flights with a borrowed ship, one at a time, for gold.
/// What a player may take as often as he likes is not for sale. Who has won the
/// campaign, and with it more gold than his fleet can take, gets chests for it.
/// </summary>
public sealed class ItemController : Column
{
    public const int
        goldPower = 1000, goldSuper = 2000, goldHeath = 5000, goldBoom = 4000, goldShied = 3000,
        goldSpaceship2 = 500, goldSpaceship3 = 1000, goldSpaceship4 = 1500, goldSpaceship5 = 2000, goldSpaceship6 = 3000, goldSpaceship7 = 4000;

    /// <summary>More than the gold that the crystals for such a chest would buy.</summary>
    internal const int goldMythicalChest = 200_000;

    const int FirstShip = 2;

    static readonly int[] boosterPrices = [goldPower, goldSuper, goldHeath, goldBoom, goldShied];
    static readonly int[] shipPrices = [goldSpaceship2, goldSpaceship3, goldSpaceship4, goldSpaceship5, goldSpaceship6, goldSpaceship7];

    /// <summary>For the head of the page; null for others.</summary>
    public ShopCard chest;

    readonly Grid boosters = DialogInapp.Cards(), ships = DialogInapp.Cards();
    Action changed;

    ItemController() { }

    public ItemController(float gap) : base(gap)
    {
        if (ItemManager.IsCampaignWon)
            chest = Card(TypeRewardAll.MYTHICAL_CHEST, goldMythicalChest, static () => ItemManager.GetChest(TypeChest.MythicalChest),
                static () => ItemManager.AddMythicalChest(1, CollectChest.Buy, WKUtils.NewId_FromRandomLong(), TransactionSource.Exchange));
        foreach (var (booster, price) in Booster.All().Zip(boosterPrices))
            if (!booster.IsFree(0))
                boosters.Add(Card(booster.kinds[0], price, () => booster.Left, () => booster.Add(1)));
        for (var i = 0; i < shipPrices.Length; i++)
        {
            var ship = FirstShip + i;
            if (!UIChooseSpaceship.IsFree(ship))
                ships.Add(Card(TypeRewardAll.NUM_SPACE2 + i, shipPrices[i], () => ItemManager.GetNumSpaceShip(ship),
                    () => ItemManager.AddNumSpaceShip(ship, 1)));
        }
        foreach (var (title, shelf) in new[] { (Text("title_boosters"), boosters), (Text("txt_one_flight"), ships) })
            if (shelf.Transform.Count > 0)
            {
                Add(new SectionHeader(title, 3 * ShopCard.Width));
                Add(shelf);
            }
    }

    ShopCard Card(TypeRewardAll kind, int price, Func<int> stock, Action add)
    {
        var card = new ShopCard(Picture(), "", Click);
        Refresh();
        changed += Refresh;
        return card;

        Icon Picture() => new("gift", 104) { Picture = RewardLook.Of(kind).Icon };

        void Click()
        {
            if (GoldInapp.CheckGold(price))
                DialogConfirm.Show(Text("txt_do_you_buy_item"), Buy, picture: () => new Column(12) { Picture(), new PriceTag("gold", price, 46) });
            else
                UIDialogBuyItem.CallShowGoldEnough(price);
        }

        void Buy()
        {
            if (!GoldInapp.TryPayGold(price, SpendGold.ItemInGame))
                return;
            add();
            if (this != null)
                changed();
        }

        void Refresh()
        {
            card.amount.Text = Text("txt_you_have_x", Grouped(Math.Max(0, stock())));
            card.Costs("gold", Grouped(price), GoldInapp.CheckGold(price));
        }
    }
}
