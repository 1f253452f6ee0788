/*
 * Offers further preset slots by three ways: a duel rank, crystals, or store packs. The first two
 * can be taken once each, which the flags hasPlatPres and hasCrysPres in UIPresets record. All
 * ways end in Add, which raises the count, reports it and refreshes the screens that exist. A
 * store purchase only starts in Buy; its slots arrive through Grant.
 */
namespace Torvane;

/// <summary>More sets: one for a rank in duels, one for crystals, and packs of them.</summary>
public class UIPresetAdd : SingletonPopup<UIPresetAdd>, IFollowsPlayer
{
    const int RankLevel = 7;

    /// <summary>
    /// The counts must differ, since they are also the keys of the cards in sold.
    /// </summary>
    static readonly (string Product, int Count)[] packs = [("prespack1", 1), ("prespack2", 3), ("prespack3", 7), ("prespack4", 15)];

    /// <summary>By the sets that they bring.</summary>
    readonly Dictionary<int, ShopCard> sold = [];

    ShopCard rank, crystal;

    static bool CheckIsPlatinumRank => PvPSeason.League >= RankLevel;

    public static void Show()
    {
        Instance.Refresh();
        Instance.Open();
    }

    public void ClickClose() => Hide();

    void IFollowsPlayer.Refresh() => Refresh();

    protected override Element Build()
    {
        var cards = new Grid(new(200, ShopCard.High), 12, width: 640, height: 440) { Align = Align.Center };
        rank = new(new Icon("medal", 92), "+1", ClickRank);
        crystal = new(new Pile("ship", 1, 84), "+1", ClickCrystal);
        cards.Add(rank);
        cards.Add(crystal);
        // The pile grows more slowly than the pack, by whole-number division: counts of 1, 3, 7
        // and 15 give 1, 2, 3 and 6.
        foreach (var (product, count) in packs)
            cards.Add(sold[count] = new ShopCard(new Pile("ship", 1 + count / 3, 84), $"+{count}", () => Buy(product, count)).CostsCredit(product));
        return new PopupFrame(Text("btn_more_sets"), 690, 620, ClickClose) { cards.At(0, -40) };
    }

    void Refresh()
    {
        // Costs writes the price first; ShowOnce then replaces it with a check mark if the offer
        // is taken.
        ShowOnce(rank.Costs("medal", PvPSeason.NameOf(RankLevel), CheckIsPlatinumRank), UIPresets.hasPlatPres);
        ShowOnce(crystal.Costs("crystal", $"{ExtraConfig.instance.presCost}", GoldInapp.CheckCrystal(ExtraConfig.instance.presCost)), UIPresets.hasCrysPres);
        foreach (var (count, card) in sold)
            card.Interactable = HasRoom(count);
    }

    /// <summary>Nobody pays for more than he can have.</summary>
    static bool HasRoom(int count) => UIPresets.ownedPresets + count <= UIPresets.MostPresets;

    static void ShowOnce(ShopCard card, int isTaken)
    {
        // Needs room for one more set as well, so an offer not yet taken is also disabled at the
        // limit.
        card.Interactable = isTaken == 0 && HasRoom(1);
        if (isTaken != 0)
            card.Costs("check", Text("txt_owned"));
    }

    void ClickRank()
    {
        if (UIPresets.hasPlatPres != 0)
            return;
        if (!CheckIsPlatinumRank)
        {
            ToastManager.Show(Text("achievement_pvp_rank", PvPSeason.NameOf(RankLevel)));
            return;
        }
        // Set before Add, whose refresh reads the flag to show the card as taken.
        UIPresets.hasPlatPres = 1;
        Add(1, 0, TransactionSource.None, WKUtils.NewId_FromRandomLong());
    }

    void ClickCrystal()
    {
        // One id for both the payment and the added set, so it has to exist before the crystals
        // are spent.
        var (price, token) = (ExtraConfig.instance.presCost, WKUtils.NewId_FromRandomLong());
        if (UIPresets.hasCrysPres != 0)
            return;
        // On failure nothing has been changed yet, neither the flag nor the number of sets.
        if (!GoldInapp.TryPayCrystal(price, SpendCrystal.BuyPreset, token, TransactionSource.None))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
            return;
        }
        UIPresets.hasCrysPres = 1;
        Add(1, 1, TransactionSource.None, token);
    }

    static void Buy(string product, int count) => InAppManager.PurchaseProduct(product, count, IapStatus.BuyPreset);

    /// <summary>Comes from the store also when the game was killed on the way.</summary>
    [Grants(IapStatus.BuyPreset)]
    static void Grant(Purchase purchase) => Add(purchase.Pack, 2, TransactionSource.IAP, purchase.Token);

    /// <summary>
    /// The kind passed on is 0 for the rank, 1 for crystals and 2 for the store. A store grant can
    /// come while neither popup exists, hence the hasInstance checks before each refresh.
    /// </summary>
    static void Add(int count, int kind, TransactionSource source, string bindingToken)
    {
        UIPresets.ownedPresets += count;
        UpdateProfileBehaviour.OnAddPreset(count, kind, bindingToken, source);
        ToastManager.Show(count == 1 ? Text("preset_unlocked") : Text("preset_unlocked_count", count));
        if (hasInstance)
            Instance.Refresh();
        if (UIPresets.hasInstance)
            UIPresets.Instance.Refresh();
    }
}
