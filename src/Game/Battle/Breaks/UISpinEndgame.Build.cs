/*
 * Lays out the popup of the end-of-level wheel and fills the fields that the spin and the
 * switching of buttons work on.
 */
namespace Torvane;

public partial class UISpinEndgame
{
    /// <summary>
    /// Both spin buttons lead to ClickSpin and nearly cover each other, so ShowWays activates just
    /// one. The good luck text lies in the same place and stays hidden until StartSpin has put the
    /// buttons away. txtRemainToday and videoGift are one and the same label.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("title_spin_endgame"), 660, 1010, ClickSkip)
    {
        new Rays(900).At(0, 125),
        new PrizeWheel(Sectors, 560).At(0, 125).Out(out wheel),
        new IconButton("card", ClickSubscription, 72).WithTip(Text("btn_subscriptions")).At(272, 392).Out(out btnSubBattle),
        new SpinProgress(TypeRewardAll.RANDOM_EVOLVE_STONE).At(0, -252).Out(out progress),
        new Label(Text("txt_good_luck"), 40, Ink.Gold) { Outline = 3 }.Breathing().At(0, -390).Hidden().Out(out txtGoodLuck),
        new MainButton(Text("btn_spin_free"), ClickSpin, 440, icon: "wheel").At(0, -390).Out(out btnSpinFree),
        new MainButton(Text("btn_spin_video"), ClickSpin, 400, icon: RewardVideo.Sign) { new VideoStateAutoCheck() }.At(0, -366).Out(out btnSpin),
        new Sheet("Bottom")
        {
            new Label("", 22, Ink.Dim).At(-150, -458).Out(out txtRemainToday).Out(out videoGift),
            new CheckBox(Text("txt_hide_spin"), false, ClickDontShowAgain, 330).At(130, -458).Out(out objTick),
        }.Out(out bottomContent),
    }.Out(out btnClose);
}
