using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>A look that the grand prize may bring.</summary>
public class GrandPrizePool
{
    /// <summary>The ship's number, followed by that of the look.</summary>
    public int skinIndex;

    public TypeRewardAll typeIndex;

    /// <summary>The looks 2 to 5, and behind them the first ones of the later ships.</summary>
    internal int Rarity => skinIndex % 10 is >= 2 and <= 5 and var look ? look - 2 : 4;
}

/// <summary>The nests of the dragon-nest event, and the looks that chance brings in all board events.</summary>
public partial class DragonNestAssetData : WKRemoteScriptableObject<DragonNestAssetData>
{
    public List<float> grandPrizeRates = [40, 30, 15, 10, 5];

    public List<GrandPrizePool> grandPrizePool =
    [
        .. from ship in Enumerable.Range(1, 14)
           from look in ship <= 10 ? Enumerable.Range(2, 4) : [1]
           let skin = ship * 10 + look
           where Enum.TryParse<TypeRewardAll>($"SKIN_SHIP_{skin}", out _)
           select new GrandPrizePool { skinIndex = skin, typeIndex = Enum.Parse<TypeRewardAll>($"SKIN_SHIP_{skin}") },
    ];

    /// <summary>Each nest has chests on the way to its dragon.</summary>
    public List<DragonNestRwItemDBModel> listRwItem =
    [
        .. from nest in Enumerable.Range(0, 3)
           let last = new[] { 5000, 9000, 13_000 }[nest]
           let n = nest + 1
           from chest in new[] { (10, $"GOLD {2000 * n}, TICKET_MINISHIP {n}"), (25, $"NORMAL_CHEST {n}"), (45, $"CRYSTAL {5 * n}"), (70, $"PIECE {n}"), (100, $"EPIC_CHEST {n}") }.Index()
           select new DragonNestRwItemDBModel
           {
               index = chest.Index, nestIndex = nest, point = last * chest.Item.Item1 / 100, items = RewardItemDBModel.Read(chest.Item.Item2),
           },
    ];

    public List<RewardItemDBModel> listGrandPrize = RewardItemDBModel.Read("SHIP_RANDOM");
    public List<EventQuestModel> listQuest = BoardAssetData.QuestsOfDay();
    public List<EventShopPackModel> listShopPack = BoardAssetData.Packs("nest", IapStatus.EventDragonNest);
    public List<RewardItemDBModel> listRwItemAdPack = BoardAssetData.OfVideo(TypeRewardAll.DRAGON_BALL, 1);
    public int adLimit = 3;

    /// <summary>What every board has.</summary>
    internal BoardAssetData Board => field ??= new()
    {
        listQuest = listQuest, listShopPack = listShopPack, listRwItemAdPack = listRwItemAdPack, adLimitOneDay = adLimit,
    };
}
