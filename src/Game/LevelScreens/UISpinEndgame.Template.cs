/*
 * Builds the popup of the prize wheel, with a progress bar towards a reward below it. Build makes
 * the component first, then Wheel and Progress return their sheets and store the parts in its
 * fields.
 */
namespace Torvane;

public partial class UISpinEndgame
{
    [Template("PopUps/UISpinEndgame")]
    static SceneObject Build()
    {
        // The arrays must exist before Wheel runs, since it writes each icon and label straight
        // into its slot.
        var ui = new UISpinEndgame { imgItemSpin = new Icon[Sectors], txtValue = new Label[Sectors] };
        // The good-luck text starts hidden because it shares its place, (0, -390), with the free
        // spin button. The video button lies just 24 units higher, so whoever shows one of the
        // three has to hide the others.
        return new PopupFrame(Text("title_spin_endgame"), 660, 1010, ui.ClickSkip)
        {
            ui,
            new Rays(900).At(0, 125),
            Wheel(ui).At(0, 125),
            Progress(ui).At(0, -252),
            new Label(Text("txt_good_luck"), 40, Ink.Gold) { Outline = 3 }.Breathing().At(0, -390).Hidden().Out(out ui.txtGoodLuck),
            new MainButton(Text("btn_spin_free"), ui.ClickSpin, 440, icon: "wheel").At(0, -390).Out(out ui.btnSpinFree),
            new MainButton(Text("btn_spin_video"), ui.ClickSpin, 400, icon: "video").At(0, -366).Out(out ui.btnSpin),
            new Sheet("Bottom")
            {
                new Label("", 22, Ink.Dim).At(-150, -458).Out(out ui.txtRemainToday).Out(out ui.videoGift),
                new CheckBox(Text("txt_hide_spin"), false, ui.ClickDontShowAgain, 330).At(130, -458).Out(out ui.objTick),
            }.Out(out ui.bottomContent),
        }.Out(out ui.btnClose).Host;
    }

    /// <summary>The sectors lie clockwise, the last one at the top.</summary>
    static Sheet Wheel(UISpinEndgame ui)
    {
        const float Size = 560, Middle = 158;
        var wheel = new Image("ui/result/wheel", Size, Size);
        // This is the part to turn: the prizes are its children and go with it, while rim, lights,
        // hub and pin are its siblings and stay still.
        ui.bgSpin = wheel.Rect;
        for (var i = 0; i < Sectors; i++)
        {
            // The step is fixed at 60 degrees, so Sectors has to be 6 for the prizes to close the
            // circle. Sector 0 lies at 60 degrees, about (137, 79), sector 2 at the bottom, (0,
            // -158), and sector 5 at 360, the top.
            var turn = 60 * (i + 1);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            wheel.Add(new Sheet("Prize")
            {
                new Icon("gold", 82).At(0, 14).Out(out ui.imgItemSpin[i]),
                new Label("", 32) { Outline = 3 }.At(0, -44).Out(out ui.txtValue[i]),
            }.Sized(120, 130).At(sin * Middle, cos * Middle).Turned(-turn));
        }
        var pin = new Image("ui/result/wheel-pin", 90, 110).Out(out ui.pin);
        // Takes over the picture's pivot, so that the pin swings about that point.
        ui.pin.Pivot = pin.Picture.Pivot;
        return new Sheet("Wheel")
        {
            wheel,
            new Image("ui/result/wheel-rim", Size, Size),
            new Image("ui/result/wheel-lights", Size, Size).Out(out ui.lights),
            new Image("ui/result/wheel-hub", 150, 150) { new Icon("star", 62) },
            pin.At(0, Size / 2),
        }.Sized(Size, Size);
    }

    /// <summary>
    /// The bar ends at -35 + 215 = 180 and the reward's circle begins at 205 - 42 = 163, so the
    /// circle covers the bar's end by 17 units.
    /// </summary>
    static Sheet Progress(UISpinEndgame ui) => new Sheet("Progress")
    {
        new ProgressBar(430, 0, Ink.Gold, 34).At(-35, 0).Out(out ui.imgProgress),
        new Label("", 24) { Outline = 2.5f }.At(-35, 1).Out(out ui.txtProgress),
        new Image("ui/round", 84, 84) { new Icon("crystal", 58).Out(out ui.imgReward) }.At(205, 0).Out(out ui.transCenter),
    }.Sized(560, 90);
}
