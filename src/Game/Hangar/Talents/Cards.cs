namespace Torvane;

/// <summary>
/// Twelve cards, each of four levels that are bought one after the other. A card
/// lifts its talent by three levels at once, and the power card the power-up by one;
/// what a talent has learned by itself counts for its card, so that nobody pays for what he has.
/// </summary>
static class Cards
{
    public const int Count = 12, Top = 4;
    public const int SuperTime = 1, Damage = 2, Power = 3, LuckyShip = 9, Free = SuperTime;
    const int FreeFromLevel = 8, TalentLevels = 3;
    const string Product = "card4";

    static readonly (string Key, TalentID Talent)[] all =
    [
        (GAMESTATE.CARD_SHEILD_TIME, TalentID.SHIELD_TIME), (GAMESTATE.CARD_SUPER_TIME, TalentID.SUPER_TIME), (GAMESTATE.CARD_DAMAGE, TalentID.DAMAGE),
        (GAMESTATE.CARD_POWER, TalentID.POWER_UP), (GAMESTATE.CARD_SLOW_BULLET, TalentID.SLOW_BULLET), (GAMESTATE.CARD_SLOW_ENEMY, TalentID.SLOW_ENEMY),
        (GAMESTATE.CARD_BOMB_DAME, TalentID.BOMB_DAMAGE), (GAMESTATE.CARD_DRONE_TIME, TalentID.DRONE_TIME), (GAMESTATE.CARD_QUEST_DROP, TalentID.QUEST_ITEM),
        (GAMESTATE.CARD_LUCKY_SHIP, TalentID.LUCKY_SHIP), (GAMESTATE.CARD_DRONE_DAMAGE, TalentID.DRONE_DAMAGE),
        (GAMESTATE.CARD_EVOLVE_TIME, TalentID.EVOLVE_TIME),
    ];

    /// <summary>What each level costs. The power card is dearer than the power-up itself, for it does not wait for the other talents.</summary>
    static readonly CardPrice[]
        prices = [new("gold", 3_000, 10), new("crystal", 25, 100), new("crystal", 60, 250), new("credit", 0, 400)],
        powerPrices = [new("crystal", 225, 20), new("crystal", 375, 100), new("crystal", 525, 250), new("crystal", 675, 400)];

    public static TalentID TalentOf(int card) => all[card].Talent;

    public static int Level(int card)
    {
        var (key, talent) = all[card];
        return Math.Clamp(Math.Max(DecodeData.Get(key), ItemManager.GetTalentLevel(talent) / LevelsOf(talent)), 0, Top);
    }

    /// <summary>The level that the talent has with one of the card's.</summary>
    public static int TalentLevelOf(int card, int level) => level * LevelsOf(all[card].Talent);

    /// <summary>The level that the talent has with the card's next one.</summary>
    public static int TalentLevelAfter(int card) => TalentLevelOf(card, Level(card) + 1);

    /// <summary>The first level of one card costs nothing.</summary>
    public static bool HasGift => Level(Free) == 0 && ItemManager.PlayerLevel >= FreeFromLevel;

    /// <summary>What the next level costs.</summary>
    public static CardPrice Price(int card) =>
        card == Free && HasGift ? new("gold", 0, 0) : (all[card].Talent == TalentID.POWER_UP ? powerPrices : prices)[Level(card)];

    public static string PriceText(CardPrice price) => price.IsCredit ? InAppManager.GetPrice(Product) : Grouped(price.Amount);

    public static bool HasStars(CardPrice price) => ItemManager.GetAllCurrentStar() >= price.Stars;

    public static bool CanPay(CardPrice price) =>
        price.IsCredit ? InAppManager.CanPay(Product) : price.Currency == "gold" ? GoldInapp.CheckGold(price.Amount) : GoldInapp.CheckCrystal(price.Amount);

    public static bool CanBuy(int card) => Level(card) < Top && Price(card) is { IsCredit: false } price && CanPay(price) && HasStars(price);

    public static bool CanBuyAny => Enumerable.Range(0, Count).Any(CanBuy);

    /// <summary>For gold or crystals.</summary>
    public static bool Buy(int card)
    {
        if (!CanBuy(card))
            return false;
        var (price, token) = (Price(card), WKUtils.NewId_FromRandomLong());
        if (price.Currency == "gold")
            GoldInapp.TryPayGold(price.Amount, SpendGold.Card);
        else
            GoldInapp.TryPayCrystal(price.Amount, SpendCrystal.Card, token, TransactionSource.Card);
        Unlock(card, price.Currency == "gold" ? 0 : 1, token);
        return true;
    }

    /// <summary>For credit. The card comes with the purchase itself.</summary>
    public static void Order(int card) => InAppManager.PurchaseProduct(Product, card, IapStatus.Card);

    /// <summary>To a level at once.</summary>
    /// <returns>How many levels its talent has gained.</returns>
    public static int Raise(int card, int level)
    {
        var (key, talent) = all[card];
        var before = ItemManager.GetTalentLevel(talent);
        ItemManager.RaiseCard(key, level);
        ItemManager.UpdateCP();
        return ItemManager.GetTalentLevel(talent) - before;
    }

    [Grants(IapStatus.Card)]
    static void Grant(Purchase purchase) => Unlock(purchase.Pack, 2, purchase.Token);

    static void Unlock(int card, int typeBuy, string token)
    {
        ItemManager.RaiseCard(all[card].Key, Math.Min(Level(card) + 1, Top));
        UpdateProfileBehaviour.OnBuyCard(typeBuy, Level(card), all[card].Key[..^"DC".Length], token);
        ItemManager.UpdateCP();
    }

    static int LevelsOf(TalentID talent) => talent == TalentID.POWER_UP ? 1 : TalentLevels;
}

/// <param name="Stars">What the player must have won in the campaign.</param>
readonly record struct CardPrice(string Currency, int Amount, int Stars)
{
    public bool IsCredit => Currency == "credit";
}
