namespace Torvane;

/// <summary>
/// Fills a long list with items of one kind. A kind of list sets <see cref="recyclableScrollRect"/>, whose rows carry a <see cref="WKRecyclableListCell{T}"/>.
/// Who changes the items renders them again.
/// </summary>
public class WKRecyclableList<CellDataType> : Component
{
    public RecycledList recyclableScrollRect;
    public List<CellDataType> _dataList = [];

    public virtual int GetItemCount() => _dataList.Count;

    public virtual void SetCell(WKRecyclableListCell<CellDataType> cell, int index) => cell.ConfigureCell(_dataList[index], index);

    public virtual void RenderList(List<CellDataType> dataList)
    {
        _dataList = dataList;
        recyclableScrollRect.Fill = (row, index) => SetCell(row.Get<WKRecyclableListCell<CellDataType>>(), index);
        recyclableScrollRect.Count = GetItemCount();
    }
}

/// <summary>A row of such a list. It keeps what it was last filled with until it is used again.</summary>
public class WKRecyclableListCell<CellDataType> : Component
{
    public CellDataType _data;
    public int _cellIndex;

    /// <summary>Kinds call it first, and then draw the item.</summary>
    public virtual void ConfigureCell(CellDataType data, int cellIndex) => (_data, _cellIndex) = (data, cellIndex);
}
