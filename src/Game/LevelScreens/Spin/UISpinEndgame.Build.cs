/*
 * Builds the popup of the wheel that is spun after a battle. Build puts together the frame, the
 * buttons and what Wheel and Progress return, and every Out stores an element in a field of the
 * class, so the fields are empty until Build has run.
 */
namespace Torvane;

public partial class UISpinEndgame
{
    /// <summary>
    /// The two spin buttons and the hidden good-luck text lie on almost the same spot, so they
    /// overlap unless just one is shown. Both buttons lead to ClickSpin.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("title_spin_endgame"), 660, 1010, ClickSkip)
    {
        new Rays(900).At(0, 125),
        Wheel().At(0, 125),
        Progress().At(0, -252),
        new Label(Text("txt_good_luck"), 40, Ink.Gold) { Outline = 3 }.Breathing().At(0, -390).Hidden().Out(out txtGoodLuck),
        new MainButton(Text("btn_spin_free"), ClickSpin, 440, icon: "wheel").At(0, -390).Out(out btnSpinFree),
        new MainButton(Text("btn_spin_video"), ClickSpin, 400, icon: "video").At(0, -366).Out(out btnSpin),
        new Sheet("Bottom")
        {
            new Label("", 22, Ink.Dim).At(-150, -458).Out(out txtRemainToday).Out(out videoGift),
            new CheckBox(Text("txt_hide_spin"), false, ClickDontShowAgain, 330).At(130, -458).Out(out objTick),
        }.Out(out bottomContent),
    }.Out(out btnClose);

    /// <summary>The sectors lie clockwise, the last one at the top.</summary>
    Sheet Wheel()
    {
        const float Size = 560, Middle = 158;
        var wheel = new Image("ui/result/wheel", Size, Size);
        // Prizes are children of this picture and turn with it; rim, lights, hub and pin are its
        // siblings and stay still.
        bgSpin = wheel.Rect;
        for (var i = 0; i < Sectors; i++)
        {
            // Sector 0 stands at 60 degrees, about (137, 79) from the middle, and sector 5 at 360,
            // the top. The step of 60 fits six sectors only.
            var turn = 60 * (i + 1);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            wheel.Add(new Sheet("Prize")
            {
                new Icon("gold", 82).At(0, 14).Out(out imgItemSpin[i]),
                new Label("", 32) { Outline = 3 }.At(0, -44).Out(out txtValue[i]),
            }.Sized(120, 130).At(sin * Middle, cos * Middle).Turned(-turn));
        }
        var wheelPin = new Image("ui/result/wheel-pin", 90, 110).Out(out pin);
        // The pivot comes from the picture, and that point is what sits on the top edge of the
        // wheel, 280 above its middle.
        pin.Pivot = wheelPin.Picture.Pivot;
        return new Sheet("Wheel")
        {
            wheel,
            new Image("ui/result/wheel-rim", Size, Size),
            new Image("ui/result/wheel-lights", Size, Size).Out(out lights),
            new Image("ui/result/wheel-hub", 150, 150) { new Icon("star", 62) },
            wheelPin.At(0, Size / 2),
        }.Sized(Size, Size);
    }

    /// <summary>
    /// The bar reaches from -250 to 180 and the round reward from 163 to 247, so it covers the
    /// bar's end.
    /// </summary>
    Sheet Progress() => new Sheet("Progress")
    {
        new ProgressBar(430, 0, Ink.Gold, 34).At(-35, 0).Out(out imgProgress),
        new Label("", 24) { Outline = 2.5f }.At(-35, 1).Out(out txtProgress),
        new Image("ui/round", 84, 84) { new Icon("crystal", 58).Out(out imgReward) }.At(205, 0).Out(out transCenter),
    }.Sized(560, 90);
}
