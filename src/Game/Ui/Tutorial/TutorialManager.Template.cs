/*
 * Builds the battle tutorial's canvas around a new TutorialManager. The component comes first,
 * because the Out calls store the built objects in its fields as the tree is put together. Mark,
 * Drag, the bubble and the farewell label start hidden, until the component's methods show them.
 */
namespace Torvane;

public partial class TutorialManager
{
    [Template("Battle/Tutorial")]
    static SceneObject Build()
    {
        const float Ship = -400, Swing = 120;
        // Read by index: entries 1 to 3 must match PowerHint, SuperHint and ShipHint, and the last
        // is the farewell.
        var ui = new TutorialManager { dialogMsg = ["msg_tutorial_move", "msg_tutorial_power", "msg_tutorial_super", "msg_tutorial_ship", "msg_tutorial_bye"] };
        var hand = new Icon("hand", 96) { Look = new() { Glow = 0.9f, GlowColor = Ink.Deep } };
        hand.Rect.Pivot = new(0.4f, 0.92f);
        hand.At(-Swing, 0).Transform.LocalMoveXTo(Swing, 0.8f).With(Ease.InOutSine).BackAndForth().Unscaled();
        var ring = new Image("engine/ring", 170, 170, Ink.Gold) { Look = new() { Additive = 1 } };
        // Unscaled, since Pause sets Time.Scale to 0.1: a scaled stroke of 0.45 seconds would then
        // last 4.5.
        ring.Transform.ScaleTo(1.25f, 0.45f).With(Ease.InOutSine).BackAndForth().Unscaled();
        var bubble = new Image("ui/bubble", 400, 80) { new Label("", 30, Ink.Ice, 400, wrap: true).Out(out ui.tutorialTextMesh) };
        (bubble.Overhang, bubble.Tint) = (10, Color.White.Fade(0.85f));
        return new Canvas("Tutorial", order: 20, layer: SortingLayers.Of("object"), overlay: false)
        {
            ui,
            new Sheet("Mark") { new Image(Picture.White, 10, 10) { Picture = null }.Out(out ui.bonusPicture), ring }.Sized(10, 10).At(0, Ship).Hidden()
                .Out(out ui.bonusEffect),
            new Sheet("Drag")
            {
                new Icon("back", 60, Ink.Gold).At(-Swing - 70, -10),
                new Icon("next", 60, Ink.Gold).At(Swing + 70, -10),
                hand,
            }.Sized(10, 10).At(0, Ship - 110).Hidden().Out(out ui.hand),
            bubble.At(0, Ship + 200).Hidden().Out(out ui.tutorialTextRect),
            new Label("", 52, Ink.Gold, 660, 70) { Outline = 4 }.At(0, 160).Hidden().Out(out ui.beybeyText),
        }.Host;
    }
}
