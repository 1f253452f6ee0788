/*
 * Offers the pass for money and shows a sample of its paid gifts. Build draws the offer once, with
 * the gifts that Best sums up from the pass's reward table. ClickBuy hands the purchase to
 * InAppManager, while the pass itself is unlocked in BattlePassManager; here the popups are only
 * brought up to date afterwards.
 */
namespace Torvane;

/// <summary>Sells the pass of the month, and tells what is in it.</summary>
public class UIActiveBattle : SingletonPopup<UIActiveBattle>
{
    const string skuPack = "battlepass999";
    const int Shown = 4;

    /// <summary>
    /// Noted when the popup is made, so that IsOver can tell when the month has changed under it.
    /// </summary>
    readonly int season = BattlePassManager.GetSeasonNumber();

    internal override bool IsOver => season != BattlePassManager.GetSeasonNumber();

    public static void Show() => Instance.Open();

    public void ClickBuy() => InAppManager.PurchaseProduct(skuPack, 1, IapStatus.BattlePass, static purchase =>
    {
        // The answer comes later, when either popup may be gone, so both are checked before use. A
        // failed purchase leaves the offer open.
        if (!purchase.success)
            return;
        if (hasInstance)
            _instance.Hide();
        // The golden button, the padlocks and the paid gifts change with the purchase. The list
        // stays where the player had scrolled it.
        if (UIBattlePass.hasInstance)
            UIBattlePass.Instance.SetInfoBattlePass(isJumpLv: false);
    });

    public void ClickClose() => Hide();

    /// <summary>
    /// The +200 energy repeats the amount that BattlePassManager.Unlock gives, so the two must be
    /// changed together.
    /// </summary>
    protected override Element Build() => new PopupFrame(BattlePassManager.GetSeasonName(), 620, 640, ClickClose)
    {
        new Label(Text("msg_pass_gifts"), 27, width: 540, height: 100, wrap: true).At(0, 210),
        PackCard.Cells(Best(), 540).At(0, 62),
        new Label(Text("txt_pass_buff"), 25, Ink.Gold, 540, 70, wrap: true).At(0, -70),
        new PriceTag("energy", "+200", 32, Ink.Gold).At(0, -132),
        new MainButton("", ClickBuy, 360, icon: "credit").Costs(skuPack).At(0, -230),
    };

    /// <summary>The most precious gifts of the paid side, one of each kind with all that there is of it.</summary>
    static PackItem[] Best() =>
    [
        .. BattlePassManager.soBattleReward.Select(static level => level.Paid).Where(static gift => gift.Kind != TypeRewardAll.NONE)
        .GroupBy(static gift => gift.Kind)
            .OrderByDescending(static gifts => RewardLook.Of(gifts.Key).Tier)
            .Select(static gifts => new PackItem(gifts.Key, gifts.Sum(static gift => gift.Amount))).Take(Shown),
    ];
}
