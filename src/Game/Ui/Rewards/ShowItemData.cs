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

    /// <summary>Called once, when the player leaves this result.</summary>
    public Action onClickClose = onClickClose;

    /// <summary>The action that the reward belongs to, for a roll that goes on afterwards.</summary>
    public string bindingToken = "";

    /// <summary>In place of the kinds' own icons.</summary>
    public Picture[] pictures;

    /// <summary>Shows everything at once, without a flight.</summary>
    public bool isTotal;

    // What the caller said of it in the static fields of the popup.
    public bool isShowEvent, isShowBonus, isShowPiece;
    public bool[] pieces = [];
    public int needMorePeace, shipPieceType;

    /// <summary>What a video gives once more, and where it is offered.</summary>
    public IEnumerator<Wait> doneActive;
    public PlacementName where;

    /// <summary>A part of it, for a result that is too long for the screen. What comes after it comes after the last part.</summary>
    internal ShowItemData Part(int start, int count, bool isLast) => new([.. types.Skip(start).Take(count)], [.. quantity.Skip(start).Take(count)],
        isRewardSub, isOnlyAnim, typeSub, timeSub, dayLeft, title, isLast ? onClickClose : null)
    {
        bindingToken = bindingToken, isTotal = isTotal, pictures = pictures?[start..Math.Min(start + count, pictures.Length)],
        isShowEvent = isLast && isShowEvent, isShowBonus = isLast && isShowBonus,
    };
}
