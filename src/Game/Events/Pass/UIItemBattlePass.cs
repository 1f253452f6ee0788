/*
 * Draws one row of the pass: the level's number in the middle, the free gift at the left, the paid
 * one at the right. The constructor sets the fixed parts, and Refresh colours the row and sets the
 * state of its gifts from BattlePassManager. Presses go out through the callback, and the row
 * claims nothing itself.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>A level of the pass with its two gifts.</summary>
public sealed class UIItemBattlePass : Tile
{
    public const float High = 122;

    /// <summary>
    /// How far the gifts stand from the middle. UIBattlePass puts its headings at the same
    /// distance.
    /// </summary>
    public const float Aside = 196;

    const float Cell = 96, Disc = 72;

    readonly int level;

    /// <summary>
    /// itemPaid stays null at a level without a paid gift, and Refresh has to allow for that.
    /// </summary>
    public GiftCell itemFree, itemPaid;
    public Image imgFrameLv;
    public Label txtLevel;

    UIItemBattlePass() { }

    /// <param name="level">From 0.</param>
    /// <param name="clicked">Hears whether it was the gift of the paid side.</param>
    public UIItemBattlePass(int level, SOBattleReward reward, Action<bool> clicked) : base(QuestRow.Width, High)
    {
        this.level = level;
        Add(new Image("ui/round", Disc, Disc).Out(out imgFrameLv));
        Add(new Label($"{level + 1}", 32) { Outline = 2 }.Out(out txtLevel));
        Add(new GiftCell(level, reward.Free, Cell) { _OnClicked = _ => clicked(false) }.At(-Aside, 0).Out(out itemFree));
        if (reward.Paid.Kind == NONE)
            Add(new Label(Text("txt_pass_buff"), 22, Ink.Gold, 230, 80, wrap: true).At(Aside, 0));
        else
            Add(new GiftCell(level, reward.Paid, Cell) { _OnClicked = _ => clicked(true) }.At(Aside, 0).Out(out itemPaid));
    }

    /// <param name="reached">The player's level, from 1.</param>
    public void Refresh(int reached)
    {
        // One counts from 0 and the other from 1: with 3 reached, the rows 0, 1 and 2 are lit.
        var isReached = level < reached;
        imgFrameLv.Picture = Atlas.Load("ui/round", isReached ? "green" : null);
        face.Tint = isReached ? Color.White : new(0.7f, 0.75f, 0.85f);
        Show(itemFree, false, BattlePassManager.GetBattleFreeClaimed(level));
        if (itemPaid == null)
            return;
        Show(itemPaid, true, BattlePassManager.GetBattlePaidClaimed(level));
        // The padlock tells of the purchase alone, so it also shows on levels not yet reached.
        itemPaid.padlock.Host.SetActive(BattlePassManager.GetBattlePassBuyed() == 0);
    }

    /// <summary>
    /// Claimed is asked first, as IsReady is false for a claimed gift too. Close means ready to
    /// claim; Disable covers a level not reached or a pass not bought.
    /// </summary>
    void Show(GiftCell gift, bool isPaid, bool isClaimed) =>
        gift.SetState(isClaimed ? UIChest.State.Open : BattlePassManager.IsReady(level, isPaid) ? UIChest.State.Close : UIChest.State.Disable);
}
