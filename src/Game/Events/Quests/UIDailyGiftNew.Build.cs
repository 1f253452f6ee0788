/*
 * Builds the popup of the daily gift: the 28 days in rows of seven, today's gift in a large cell,
 * the claim button and, for VIP players, what their level adds. Gifts and the current day come
 * from the other half of the class, and both the large cell and the button lead to its
 * ClickGetDailyGift.
 */
namespace Torvane;

public partial class UIDailyGiftNew
{
    const int Week = 7;
    const float Cell = 82, Gap = 8;

    protected override Element Build()
    {
        const float Aside = 200;
        var (isWaiting, isVip) = (HomeController.IsDailyGiftWaiting, ItemManager.vip > 0);
        var days = new Grid(new(Cell, Cell + 26), Gap, Week);
        for (var number = 1; number <= gifts.Length; number++)
        {
            var cell = new GiftCell(number, GiftOf(number), Cell);
            // With day 5 waiting, days 1 to 4 are open, 5 can be claimed and the rest are
            // disabled. Once it is taken, 5 is open as well.
            cell.SetState(number < day || number == day && !isWaiting ? UIChest.State.Open : number == day ? UIChest.State.Close : UIChest.State.Disable);
            // The grid only informs; claiming is left to the large cell and the button.
            cell.Interactable = false;
            days.Add(new Sheet($"Day {number}")
            {
                cell.At(0, -12), new Label($"{number}", 20, number == day ? Ink.Gold : Ink.Dim) { Outline = 2 }.Pin(0.5f, 1),
            });
        }
        var today = new GiftCell(day, GiftOf(day), 168);
        today.SetState(isWaiting ? UIChest.State.Close : UIChest.State.Open);
        today._OnClicked = _ => ClickGetDailyGift();
        var frame = new PopupFrame(Text("btn_daily_gift"), 700, 960, () => Hide())
        {
            new Label(Text("txt_day_x", day), 32, Ink.Gold, 400, 44).At(isVip ? -Aside : 0, 390),
            today.At(isVip ? -Aside : 0, 270),
            days.At(0, -70),
            new MainButton(Text(isWaiting ? "btn_claim" : "btn_done"), ClickGetDailyGift, 400) { Interactable = isWaiting }.At(0, -400).Out(out btnClaim),
        };
        if (isVip)
            frame.Add(VipGifts().At(Aside - 80, 312));
        return frame;
    }

    /// <summary>What the player's VIP level adds to each day.</summary>
    static Sheet VipGifts()
    {
        const int InRow = 6;
        const float Small = 62, Width = InRow * (Small + Gap) - Gap;
        var gifts = new Grid(new(Small), Gap, InRow);
        foreach (var (kind, amount, _) in OfVip())
            gifts.Add(RewardLook.Cell(kind, amount, Small));
        // The height is enough for two rows of six, and vipGifts has 11 entries. More than 12
        // would need a third row.
        return new Sheet("Vip") { new Label($"VIP {ItemManager.vip}", 32, Ink.Gold, Width, 44).Pin(0.5f, 1), gifts.Pin(0.5f, 1).At(0, -54) }
            .Sized(Width, 2 * (Small + Gap) + 54);
    }
}
