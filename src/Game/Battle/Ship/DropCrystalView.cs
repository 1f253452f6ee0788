/*
 * Shows a short animation of a crystal with "+1" over the battle. Build makes the canvas with its
 * animator, OnWake makes the view reachable as the singleton, and Show pulls the trigger that
 * starts the clip.
 */
namespace Torvane;

/// <summary>Tells that a boss has dropped a crystal.</summary>
public class DropCrystalView : Singleton<DropCrystalView>
{
    public Animator anim;

    public void Show() => anim.Pull("Run");

    protected override void OnWake() => _instance = this;

    [Template("Battle/CrystalDrop")]
    static SceneObject Build()
    {
        var view = new DropCrystalView();
        // The sheet is hidden in Rest, and Run shows it. It swells to 1.15 at 0.3 s, settles at 1,
        // holds until 2.1 s, then fades and goes back to Rest.
        view.anim = new()
        {
            new Clip("Rest", 1, loop: true).Show("Crystal", (0, false)),
            new Clip("Run", 2.4f).Show("Crystal", (0, true)).Next("Rest")
                .Scale("Crystal", (0, 0), (0.3f, 1.15f), (0.45f, 1), (2.1f, 1), (2.4f, 0.6f)).With(Ease.OutQuad)
                .Move("Crystal", (0, 0, 0), (0.45f, 0, 60), (2.1f, 0, 60), (2.4f, 0, 150)).With(Ease.OutQuad)
                .Fade("Crystal", (0, 1), (2.1f, 1), (2.4f, 0)),
            new FromAny("Run", If.Pulled("Run")),
        };
        return new Canvas("CrystalDrop", BannerTemplates.Order)
        {
            view,
            view.anim,
            new Sheet("Crystal")
            {
                new CanvasGroup(),
                new Image("ui/glow", 340, 340, Color.Hex("#B07CFF").Fade(0.7f)),
                new Icon("crystal", 110),
                new Label("+1", 54, Ink.White) { Outline = 4 }.At(86, -34),
            }.Sized(200, 200),
        }.Host;
    }
}
