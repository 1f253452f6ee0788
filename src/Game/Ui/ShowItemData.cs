namespace Torvane;

/// <summary>One result of the reward popup: what it shows, and what comes after it.</summary>
public sealed class ShowItemData(IReadOnlyList<int> types, IReadOnlyList<int> quantity, bool isRewardSub = false, bool isOnlyAnim = false, int typeSub = 0,
    string timeSub = "", int dayLeft = 0, string title = "", Action onClickClose = null)
{
    /// <summary>Kinds of <see cref="TypeRewardAll"/>, and beside each its amount.</summary>
    public IReadOnlyList<int> types = types, quantity = quantity;
    public bool isRewardSub = isRewardSub, isOnlyAnim = isOnlyAnim;
    public int typeSub = typeSub, dayLeft = dayLeft;
    public string timeSub = timeSub, title = title;
    public Action onClickClose = onClickClose;
}
