/*
 * Builds the hidden overlay through which a screen introduces its modes. Make creates the
 * component and the overlay with the guide, then adds a bubble, a light and for some modes a hand,
 * and stores them in the fields that ShowTutorial and WaitHide work on. The guide's animator plays
 * by itself until WaitHide sets isClose.
 */
namespace Torvane;

public partial class TutorialMode
{
    const float GuideX = -215, GuideHeight = 400, Bubble = 400;

    /// <summary>The overlay of a screen that introduces these modes. It lies over all but the button that it lifts.</summary>
    /// <param name="foot">How high the guide stands over the lower edge.</param>
    public static Sheet Make(out TutorialMode ui, float foot, params ReadOnlySpan<int> modes)
    {
        // The local functions below cannot capture an out parameter, so they reach the same object
        // through this local.
        var mode = ui = new();
        var sheet = new Sheet("Introduction")
        {
            ui,
            new Sheet("Overlay", dark: 0.72f) { new Button(0, 0, mode.ClickBeside).Fill(), Guide(foot).Out(out ui.girl) }.Hidden().Out(out ui.tutorialObj),
        };
        // Runs after the sheet is built, because Add needs tutorialObj. The fields of a mode not
        // listed stay null: WaitHide skips them, but ShowTutorial must not be asked for that mode.
        foreach (var type in modes)
            switch (type)
            {
                case Multiplayer:
                    Add("msg_guide_multiplayer", out mode.talkMulti, out mode.fxMulti);
                    AddHand(out mode.handMulti);
                    break;
                case Clan:
                    Add("msg_guide_clan", out mode.talkClan, out mode.fxClan);
                    AddHand(out mode.handClan);
                    break;
                case Boss: Add("msg_guide_boss", out mode.talkBoss, out mode.fxBoss); break;
                case Endless: Add("msg_guide_endless", out mode.talkEndless, out mode.fxEndless); break;
                // CardAtHome and Card share these two fields; a number without a case, such as 2,
                // lands here too.
                default: Add("msg_guide_card", out mode.talkCard, out mode.fxCard); break;
            }
        return sheet;

        void Add(string text, out SceneObject talk, out SceneObject effect)
        {
            // Made before its bubble, whose height follows from the wrapped text; the text gets
            // 400 - 56 = 344 of the width.
            var label = new Label(Text(text), 28, Ink.Ice, Bubble - 56, wrap: true);
            var bubble = new Image("ui/bubble", Bubble, label.TextHeight + 60) { label, new Image("ui/bubble-tip").Turned(-90).At(-Bubble / 2 - 5, -10) };
            bubble.Overhang = 10;
            mode.tutorialObj.Add(new Rays(420, Ink.Cyan).Hidden().Out(out effect));
            mode.tutorialObj.Add(bubble.Pin(0.5f, 0).At(130, foot + GuideHeight * 0.6f).Hidden().Out(out talk));
        }

        // Only kept here for now: Introduce moves it onto the button.
        void AddHand(out SceneObject hand) => mode.tutorialObj.Add(new PointingHand().Hidden().Out(out hand));
    }

    /// <summary>She comes from the side, breathes while she talks, and leaves the same way.</summary>
    static Sheet Guide(float foot)
    {
        // Come must stay below the 0.5 seconds that WaitHide waits before it switches the overlay
        // off, or her exit is cut short.
        const float Away = -620, Come = 0.4f;
        return new Sheet("Guide")
        {
            new Animator
            {
                new Clip("Come", Come).Move("Girl", (0, Away, 0), (Come, 0, 0)).With(Ease.OutBack).Next("Talk"),
                new Clip("Talk", 3, loop: true).Stretch("Girl", (0, 1, 1), (1.5f, 1, 1.018f), (3, 1, 1)),
                new Clip("Leave", Come).Move("Girl", (0, 0, 0), (Come, Away, 0)).With(Ease.InQuad),
                new FromAny("Leave", If.On("isClose")),
            },
            new SceneObject("Girl", transform: new RectTransform { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0) })
            {
                new Image("ui/guide", 0, GuideHeight).At(0, GuideHeight / 2),
            },
        }.Sized(320, GuideHeight).Pin(0.5f, 0).At(GuideX, foot);
    }
}
