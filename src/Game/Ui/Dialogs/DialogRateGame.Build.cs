/*
 * Lays out the two faces of the rating dialog: the stars with their hint, and a pair of buttons
 * that starts hidden. Show later turns one of them on and the other off. Star clicks and buttons
 * alike go through ClickStar, and Lit previews a rating under the pointer through Light.
 */
namespace Torvane;

public partial class DialogRateGame
{
    protected override Element Build()
    {
        // The buttons stand for the ends of the star scale, so both faces yield a starRate of the
        // same kind.
        const int Good = 5, Bad = 1;
        var stars = new Row(8);
        for (var star = 1; star <= Stars; star++)
            stars.Add(Star(star));
        return new PopupFrame(Text("title_rate"), 640, 440, OnCloseClick)
        {
            new Label(Text("popup_do_you_like_game"), 38, Ink.White, 540, 90, wrap: true).At(0, 94),
            new Sheet("Stars") { stars.At(0, -30), new Label(Text("msg_tap_star"), 22, Ink.Dim).At(0, -124) }.Out(out groupStar),
            new Row(24)
            {
                new SideButton(Text("btn_not_much"), () => ClickStar(Bad), 250),
                new MainButton(Text("btn_love_it"), () => ClickStar(Good), 270, 92),
            }.At(0, -66).Hidden().Out(out groupButton),
        };
    }

    /// <summary>
    /// Each call has its own star for the click action to keep; the loop variable would have moved
    /// on by then. Star 1 fills imgStar[0], star 5 imgStar[4].
    /// </summary>
    Button Star(int star)
    {
        var button = new Button(104, 110, () => ClickStar(star));
        button.Add(new Icon("star-empty", 96).Out(out imgStar[star - 1]));
        button.Host.Add(new Lit { dialog = this, star = star });
        return button;
    }

    /// <summary>The stars light up under the pointer, as far as it is.</summary>
    sealed class Lit : Component, IHover
    {
        public DialogRateGame dialog;
        public int star;

        /// <summary>
        /// Once 4 is clicked, passing over star 2 still lights 4. Before any click starRate is 0
        /// and the pointer alone decides.
        /// </summary>
        public void OnPointerEnter() => dialog.Light(Math.Max(star, dialog.starRate));

        /// <summary>
        /// Falls back to the rating given, or to no star at all while starRate is 0.
        /// </summary>
        public void OnPointerExit() => dialog.Light(dialog.starRate);
    }
}
