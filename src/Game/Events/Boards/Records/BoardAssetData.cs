namespace Torvane.BrisaEvent.Model;

/// <summary>What every board offers beside its game.</summary>
public class BoardAssetData
{
    /// <summary>Six gifts, each better than the last.</summary>
    const string Ladder = "ZAROZED_KEY_PIECE 2|TICKET_MINISHIP 2|NORMAL_CHEST 1|CRYSTAL 5|PIECE 1|EPIC_CHEST 1";

    const int TimesOfPack = 3;

    /// <summary>The packs' prices end their products' names; beside them what they are cheaper than the first.</summary>
    static readonly (int Price, int Sale)[] packs = [(199, 0), (499, 16), (999, 28), (1999, 37)];

    public List<EventRwItemModel> listRwItem = [];
    public List<EventQuestModel> listQuest = [];
    public List<EventExItemModel> listExItem = [];
    public List<EventShopPackModel> listShopPack = [];

    /// <summary>What a video brings, so many times a day.</summary>
    public List<RewardItemDBModel> listRwItemAdPack = [];
    public int adLimitOneDay = 3;

    /// <summary>-1 where nobody asks for it.</summary>
    public int GetQuestIndexByType(NewDailyQuestID type) => listQuest.FindIndex(quest => quest.type == type);

    /// <summary>The gifts of the ladder again and again, and what the last marks bring.</summary>
    protected static List<EventRwItemModel> Steps(int[] points, params string[] last)
    {
        var ladder = Ladder.Split('|');
        return [.. points.Select((point, index) => new EventRwItemModel
        {
            index = index, point = point,
            rwItem = RewardItemDBModel.Read(index < points.Length - last.Length ? ladder[index % ladder.Length] : last[index - points.Length + last.Length])[0],
        })];
    }

    protected static List<EventExItemModel> Trades(params (string Gives, TypeRewardAll Coin, int Price, int Limit)[] rows) =>
        [.. rows.Select(static (row, index) => new EventExItemModel
        {
            index = index, limit = row.Limit, exItem = new() { index = row.Coin, value = row.Price }, rwItem = RewardItemDBModel.Read(row.Gives)[0],
        })];

    internal static List<EventQuestModel> QuestsOfDay() => Quests(
        (NewDailyQuestID.LOGIN, [1], [2]), (NewDailyQuestID.PLAY_CAMPAIGN, [1, 3, 8], [1, 2, 3]), (NewDailyQuestID.PLAY_PVP, [1, 4], [1, 2]),
        (NewDailyQuestID.OPEN_CHEST, [1, 4], [1, 2]), (NewDailyQuestID.WATCH_ADS, [2, 6], [1, 2]), (NewDailyQuestID.PLAY_EVENT, [5, 15], [1, 2]));

    protected static List<EventQuestModel> Quests(params (NewDailyQuestID Type, List<int> Targets, List<int> Pay)[] rows) =>
        [.. rows.Select(static (row, index) => new EventQuestModel { index = index, type = row.Type, target = row.Targets, reward = row.Pay })];

    /// <param name="product">Begins the names of what is sold; the packs' contents stand in their table.</param>
    internal static List<EventShopPackModel> Packs(string product, IapStatus family) => [.. packs.Select((pack, index) => new EventShopPackModel
    {
        index = index, sku = $"{product}{pack.Price}", limit = TimesOfPack, saleValue = pack.Sale,
        listRwItem = [.. PackTable.Of(family, BoardManager.FirstPack + index).Select(RewardItemDBModel.Of)],
    })];

    internal static List<RewardItemDBModel> OfVideo(TypeRewardAll currency, int amount) => [new() { index = currency, value = amount }];
}
