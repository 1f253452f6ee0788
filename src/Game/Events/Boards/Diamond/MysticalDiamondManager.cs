using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The map of diamonds: each energy takes what lies in a cell and uncovers those round it. The remote of each map leads to the next one, and to gifts.
/// </summary>
public sealed class MysticalDiamondManager : BoardManager<MysticalDiamondDBModel>
{
    public const int NewMapPrice = 1;

    public static readonly MysticalDiamondManager Instance = new();

    public readonly MysticalDiamondAssetData assetData = new();

    MysticalDiamondManager() : base(BrisaEventType.MysticalDiamond, MiniEvent.MYSTICAL_DIAMOND,
        GAMESTATE.H_EVENT_DIAMOND, "diamond", IapStatus.EventMysticalDiamond, EVENT_MYSTICALDIAMOND_ENERGY, 5) => counters = new()
        {
            [EVENT_MYSTICALDIAMOND_ENERGY] = new(() => dbModel.energy, value => dbModel.energy = value),
            [EVENT_MYSTICALDIAMOND_LAMP] = new(() => dbModel.lamp, value => dbModel.lamp = value),
            [EVENT_MYSTICALDIAMOND_REMOTE] = new(() => dbModel.remote, value => dbModel.remote = value),
            [EVENT_MYSTICALDIAMOND_DIAMONDRED] = new(() => dbModel.diamondRed, value => dbModel.diamondRed = value),
            [EVENT_MYSTICALDIAMOND_DIAMONDORANGE] = new(() => dbModel.diamondOrange, value => dbModel.diamondOrange = value),
            [EVENT_MYSTICALDIAMOND_DIAMONDBLUE] = new(() => dbModel.diamondBlue, value => dbModel.diamondBlue = value),
            [EVENT_MYSTICALDIAMOND_DIAMONDGREEN] = new(() => dbModel.diamondGreen, value => dbModel.diamondGreen = value),
        };

    public override BoardAssetData Assets => assetData;

    public override int Points => dbModel.remote;

    public override void ResetData()
    {
        dbModel = new() { dayNow = ItemManager.Now.DayOfYear };
        dbModel.Deal(MysticalDiamondAssetData.Middle, assetData);
    }

    /// <summary>Who was stuck finds a way on.</summary>
    protected override void TopUpMore() => dbModel.GoOn();

    /// <summary>Takes what lies in an uncovered cell, for an energy. The present lacks what only this board counts: that flies to its place there.</summary>
    public (DiamondFind Find, Present Present) Claim(int cell)
    {
        var token = WKUtils.NewId_FromRandomLong();
        Change(currency, -1, Source("Play"), token);
        var find = dbModel.Claim(cell, assetData);
        find.Uncovered.AddRange(dbModel.GoOn());
        CountPlay();
        var gifts = find.Gifts.GroupBy(static gift => gift.index)
            .Select(static same => new RewardItemDBModel { index = same.Key, value = same.Sum(static gift => gift.value) })
            .ToLookup(gift => IsCounted(gift.index));
        BrisaEventManager.Grant(gifts[true], token, Source("Play"));
        var present = BrisaEventManager.Grant(gifts[false], token, Source("Play"));
        Save();
        return (find, present);
    }

    /// <summary>A lamp uncovers the whole map, and takes nothing. Returns what was covered.</summary>
    public List<int> ShowAll()
    {
        Change(EVENT_MYSTICALDIAMOND_LAMP, -1, Source("Play"), WKUtils.NewId_FromRandomLong());
        var cells = dbModel.Uncover(Enumerable.Range(0, MysticalDiamondAssetData.Cells));
        Save();
        return cells;
    }

    /// <summary>False where the crystal is missing.</summary>
    public bool BuyMap()
    {
        if (GoldInapp.crystal < NewMapPrice)
            return false;
        GoldInapp.UpdateCrystal(-NewMapPrice, SpendCrystal.ItemInGame, "", true, WKUtils.NewId_FromRandomLong(), Source("Play"));
        dbModel.Deal(MysticalDiamondAssetData.Middle, assetData);
        Save();
        return true;
    }
}
