namespace Torvane.BrisaEvent.Model;

public class LuckLotteryMapItemDBModel
{
    public int itemIndex;

    /// <summary>It is open.</summary>
    public bool claimed;
}

/// <summary>What a draw has uncovered: a cell, and the lines that it has completed.</summary>
public sealed record LotteryDraw(int Cell, List<LuckLotteryMapLinkModel> Lines, List<RewardItemDBModel> Gifts);

public class LuckLotteryDBModel : BoardDBModel
{
    public int ticket = 10, star;

    /// <summary>Draws on the way to the next gift, and how many gifts were taken.</summary>
    public int pointRw, rwIndex;

    /// <summary>A line was paid: the next draw wants a new board.</summary>
    public bool resetMap;

    public int chanceToday, crystalResetCount;
    public List<LuckLotteryMapItemDBModel> listMapItem = [];

    /// <summary>All cells are covered again.</summary>
    public void Deal(LuckLotteryAssetData assets)
    {
        listMapItem = [.. Enumerable.Range(0, LuckLotteryAssetData.Normal + LuckLotteryAssetData.Bonus).Select(assets.RandomNewMapItem)];
        resetMap = false;
    }

    public LotteryDraw Draw(LuckLotteryAssetData assets)
    {
        chanceToday++;
        pointRw++;
        var covered = Enumerable.Range(0, LuckLotteryAssetData.Normal).Where(cell => !listMapItem[cell].claimed).ToArray();
        var drawn = covered[Rand.Range(0, covered.Length)];
        listMapItem[drawn].claimed = true;
        var lines = assets.listMapLink.FindAll(line => line.listLink.TrueForAll(cell => listMapItem[cell].claimed));
        resetMap = lines.Count > 0;
        return new(drawn, lines, [assets.Of(drawn, listMapItem[drawn]), .. lines.Select(line => assets.Of(line.index, listMapItem[line.index]))]);
    }
}
