/*
 * Builds the rating dialog with a row of five stars and a hidden pair of buttons as the other way
 * to answer. Both ways end in ClickStar, the buttons with a fixed 1 or 5. Each star also carries a
 * Lit, which passes the pointer's coming and going on to the dialog's Light.
 */
namespace Torvane;

public partial class DialogRateGame
{
    [Template("PopUps/DialogRateGame")]
    static SceneObject Build()
    {
        const int Stars = 5, Good = 5, Bad = 1;
        // The array must exist before the loop, as Star writes each icon into it.
        var ui = new DialogRateGame { imgStar = new Icon[Stars] };
        var stars = new Row(8);
        for (var star = 1; star <= Stars; star++)
            stars.Add(Star(ui, star));
        return new PopupFrame(Text("title_rate"), 640, 440, ui.OnCloseClick)
        {
            ui,
            new Label(Text("popup_do_you_like_game"), 38, Ink.White, 540, 90, wrap: true).At(0, 94),
            stars.At(0, -30).Out(out ui.groupStar),
            new Label(Text("msg_tap_star"), 22, Ink.Dim).At(0, -124),
            new Row(24)
            {
                new SideButton(Text("btn_not_much"), () => ui.ClickStar(Bad), 250),
                new MainButton(Text("btn_love_it"), () => ui.ClickStar(Good), 270, 92),
            }.At(0, -40).Hidden().Out(out ui.groupButton),
        }.Host;
    }

    /// <summary>
    /// Taking the number as a parameter gives each click action its own copy; a lambda on the loop
    /// variable itself would see its last value. Stars count from 1, the array from 0.
    /// </summary>
    static Button Star(DialogRateGame ui, int star)
    {
        var button = new Button(104, 110, () => ui.ClickStar(star));
        button.Add(new Icon("star-empty", 96).Out(out ui.imgStar[star - 1]));
        button.Host.Add(new Lit { dialog = ui, star = star });
        return button;
    }

    /// <summary>The stars light up under the pointer, as far as it is.</summary>
    sealed class Lit : Component, IHover
    {
        public DialogRateGame dialog;
        public int star;

        /// <summary>
        /// Hovering never shows less than the rating given: with 3 rated, star 2 still lights 3,
        /// star 4 lights 4.
        /// </summary>
        public void OnPointerEnter() => dialog.Light(Math.Max(star, dialog.starRate));

        public void OnPointerExit() => dialog.Light(dialog.starRate);
    }
}
