using static Torvane.TypeRewardAll;

namespace Torvane.BrisaEvent.Model;

/// <summary>Covered, uncovered and there to be taken, or empty.</summary>
public enum MapItemStatus { Lock, Unlock, Claimed }

public class MysticalDiamondMapItemDBModel
{
    public int index, itemIndex;
    public MapItemStatus status;
}

/// <summary>What a press on a cell has done: what it has uncovered, which cells it has emptied, and what was in them.</summary>
public sealed record DiamondFind(int Cell, TypeRewardAll Kind, List<int> Uncovered, List<int> Taken, List<RewardItemDBModel> Gifts);

public class MysticalDiamondDBModel : BoardDBModel
{
    public int energy = 10, remote, lamp, diamondRed, diamondOrange, diamondBlue, diamondGreen;
    public List<MysticalDiamondMapItemDBModel> listMapItem = [];

    public bool IsCovered => listMapItem.Exists(static cell => cell.status == MapItemStatus.Lock);

    public RewardItemDBModel Of(int cell, MysticalDiamondAssetData assets) => assets.listMapItem[listMapItem[cell].itemIndex].rwItem;

    /// <summary>A new map, of which one cell is uncovered. The remote lies somewhere else.</summary>
    public void Deal(int start, MysticalDiamondAssetData assets)
    {
        var rates = assets.listMapItem.ConvertAll(static item => item.rate);
        var remote = (start + Rand.Range(1, MysticalDiamondAssetData.Cells)) % MysticalDiamondAssetData.Cells;
        listMapItem = [.. Enumerable.Range(0, MysticalDiamondAssetData.Cells).Select(cell => new MysticalDiamondMapItemDBModel
        {
            index = cell, itemIndex = cell == remote ? 0 : Utilities.WheelRandom(rates), status = cell == start ? MapItemStatus.Unlock : MapItemStatus.Lock,
        })];
    }

    public DiamondFind Claim(int cell, MysticalDiamondAssetData assets)
    {
        var kind = Of(cell, assets).index;
        var find = new DiamondFind(cell, kind, [], [], []);
        Take(cell);
        if (kind == EVENT_MYSTICALDIAMOND_REMOTE)
        {
            find.Gifts.Add(Of(cell, assets));
            Deal(cell, assets);
            return find;
        }
        var blast = kind switch
        {
            EVENT_MYSTICALDIAMOND_ROW => MysticalDiamondAssetData.Row[cell],
            EVENT_MYSTICALDIAMOND_COL => MysticalDiamondAssetData.Column[cell],
            EVENT_MYSTICALDIAMOND_BOMB => MysticalDiamondAssetData.Around[cell],
            _ => null,
        };
        if (blast != null)
        {
            Uncover(blast);
            foreach (var other in blast.Where(other => listMapItem[other].status == MapItemStatus.Unlock && !IsTool(Of(other, assets).index)))
            {
                Take(other);
                find.Gifts.Add(Of(other, assets));
                if (IsCounted(Of(other, assets).index))
                    Uncover(MysticalDiamondAssetData.Around[other]);
            }
            return find;
        }
        Uncover(MysticalDiamondAssetData.Around[cell]);
        if (kind is < EVENT_MYSTICALDIAMOND_MAGNETICRED or > EVENT_MYSTICALDIAMOND_MAGNETICGREEN)
        {
            find.Gifts.Add(Of(cell, assets));
            return find;
        }
        // A magnet brings a diamond of its own, and all that lie open.
        var pulled = kind - EVENT_MYSTICALDIAMOND_MAGNETICRED + EVENT_MYSTICALDIAMOND_DIAMONDRED;
        foreach (var other in listMapItem.Where(other => other.status == MapItemStatus.Unlock && Of(other.index, assets).index == pulled))
            Take(other.index);
        find.Gifts.Add(new() { index = pulled, value = find.Taken.Count });
        return find;

        void Take(int taken)
        {
            listMapItem[taken].status = MapItemStatus.Claimed;
            find.Taken.Add(taken);
        }

        void Uncover(IEnumerable<int> cells) => find.Uncovered.AddRange(this.Uncover(cells));
    }

    /// <summary>Blasts empty cells without uncovering those beside them. Where nothing is left to take, the way goes on from all that are empty.</summary>
    public List<int> GoOn() => listMapItem.Exists(static cell => cell.status == MapItemStatus.Unlock) ? []
        : Uncover(listMapItem.Where(static cell => cell.status == MapItemStatus.Claimed)
            .SelectMany(static cell => MysticalDiamondAssetData.Around[cell.index]).Distinct());

    /// <summary>Uncovers these cells, and answers which of them were covered.</summary>
    public List<int> Uncover(IEnumerable<int> cells)
    {
        var covered = cells.Where(cell => listMapItem[cell].status == MapItemStatus.Lock).ToList();
        covered.ForEach(cell => listMapItem[cell].status = MapItemStatus.Unlock);
        return covered;
    }

    /// <summary>Remotes, blasts and magnets wait for a press of their own.</summary>
    static bool IsTool(TypeRewardAll kind) => kind is >= EVENT_MYSTICALDIAMOND_REMOTE and <= EVENT_MYSTICALDIAMOND_MAGNETICGREEN;

    static bool IsCounted(TypeRewardAll kind) => kind is >= EVENT_MYSTICALDIAMOND_ENERGY and <= EVENT_MYSTICALDIAMOND_DIAMONDGREEN;
}
