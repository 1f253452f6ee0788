/*
 * Runs a small shop in which button, stock label and good belong together by index. OnWake wires
 * each button to Buy and shows the first counts; Buy takes the gold, adds one piece and refreshes
 * its label. Both arrays need an entry for every good, or OnWake fails on the index.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Sells boosters and ships to begin with, one at a time, for gold.</summary>
public class ItemController : Component
{
    public const int
        goldPower = 1000, goldSuper = 2000, goldHeath = 5000, goldBoom = 4000, goldShied = 3000,
        goldSpaceship2 = 500, goldSpaceship3 = 1000, goldSpaceship4 = 1500, goldSpaceship5 = 2000, goldSpaceship6 = 3000, goldSpaceship7 = 4000;

    /// <summary>
    /// Stock is a function so that each reading gets the current count, not the one from when the
    /// table was made.
    /// </summary>
    static readonly (int Price, Func<int> Stock, Action Add)[] goods =
    [
        (goldPower, () => ItemManager.numPower, () => Add(ref ItemManager.numPower, ItemManager.UpdateNumPower)),
        (goldSuper, () => ItemManager.numSuper, () => Add(ref ItemManager.numSuper, ItemManager.UpdateNumSuper)),
        (goldHeath, () => ItemManager.numLife, () => Add(ref ItemManager.numLife, ItemManager.UpdateNumLife)),
        (goldBoom, () => ItemManager.numBoom, () => Add(ref ItemManager.numBoom, ItemManager.UpdateNumBoom)),
        (goldShied, () => ItemManager.numShield, () => Add(ref ItemManager.numShield, ItemManager.UpdateNumShield)),
        Ship(2, goldSpaceship2), Ship(3, goldSpaceship3), Ship(4, goldSpaceship4), Ship(5, goldSpaceship5), Ship(6, goldSpaceship6), Ship(7, goldSpaceship7),
    ];

    // In the order of the goods: power, super power, life, bomb, shield, ships 2 to 7.
    public Button[] buttons = [];
    public Label[] stocks = [];

    protected override void OnWake()
    {
        for (var i = 0; i < goods.Length; i++)
        {
            // The loop's variable is shared by the lambdas: without this copy every click would
            // ask for good 11, past the end.
            var good = i;
            buttons[i].Clicked += () => Buy(good);
            ShowStock(i);
        }
    }

    void Buy(int good)
    {
        // A refused payment leaves stock and label untouched.
        if (!GoldInapp.TryPayGold(goods[good].Price, SpendGold.ItemInGame))
            return;
        goods[good].Add();
        ShowStock(good);
    }

    void ShowStock(int good) => stocks[good].Text = "X" + goods[good].Stock().ToString(CultureInfo.InvariantCulture);

    static void Add(ref int stock, Action<bool> save)
    {
        // Raised first, so that save runs with the new count in place.
        stock++;
        save(false);
    }

    /// <summary>
    /// Ships are counted under stored keys, such as NumSpaceship3, instead of fields.
    /// </summary>
    static (int, Func<int>, Action) Ship(int ship, int price) =>
        (price, () => WKEncryptedData.GetInt("NumSpaceship" + ship), () => Stored.AddInt("NumSpaceship" + ship, 1));
}
