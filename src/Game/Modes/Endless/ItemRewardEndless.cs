/*
 * Builds a tile from a stage number, a reward cell and two marks laid over them, and lets SetInfo
 * lock or unlock it later.
 */
namespace Torvane;

/// <summary>A stage of the endless mode and what it gives.</summary>
public sealed class ItemRewardEndless : Tile
{
    const float LockedAlpha = 0.3f;

    public ItemCell cell;
    public Label txtStage;
    public Icon iconLock, iconClaimed;

    readonly CanvasGroup look = new();

    ItemRewardEndless() { }

    public ItemRewardEndless(int stage, TypeRewardAll kind, int amount, bool isLock = false, bool isClaimed = false) : base(148, 192)
    {
        Add(new Sheet("Reward")
        {
            new Label($"{stage}", 30, Ink.Gold).Pin(0.5f, 1).At(0, -10).Out(out txtStage),
            RewardLook.Cell(kind, amount, 116).Pin(0.5f, 0).At(0, 16).Out(out cell),
        }.Out(out Sheet shown));
        // The group sits on the sheet alone, so a locked tile's number and reward fade while the
        // lock and check, added beside the sheet, keep their full strength.
        shown.Host.Add(look);
        Add(new Icon("lock", 44, Ink.Ice).At(0, -20).Hidden(!isLock).Out(out iconLock));
        Add(new Icon("check", 56, Ink.Green).At(0, -20).Hidden(!isClaimed).Out(out iconClaimed));
        SetInfo(isLock);
    }

    /// <summary>
    /// Changes only the lock; the check stays as the constructor set it.
    /// </summary>
    public void SetInfo(bool isLock)
    {
        look.Alpha = isLock ? LockedAlpha : 1;
        iconLock.Host.SetActive(isLock);
    }
}
