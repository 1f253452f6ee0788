/*
 * Shows who attacks and with what, and a bar that runs down until the attack arrives. Build makes
 * the notice hidden, Show fills it and slides it in from the right, and OnFrame empties the bar
 * and hides the notice when the time is over.
 */
namespace Torvane;

/// <summary>Below the panels, until an attack arrives: from whom it comes, and what it will be. The field stays free.</summary>
public sealed class AttackNotice : Component
{
    const float Leaves = 0.25f, Away = 60;

    public Face face;
    public Label text;
    public Image picture;
    public ProgressBar left;

    float seconds, shown;

    public static Image Build(AttackNotice notice) => new Image("ui/glass", 330, 92, Ink.Rival.Fade(0.95f))
    {
        notice,
        new Face(1, 68, frame: "mythic").Pin(0, 0.5f).At(12, 4).Out(out notice.face),
        new Label("", 25, null, 158, 70, Align.Left, wrap: true) { Outline = 2.5f }.Pin(0, 0.5f).At(90, 6).Out(out notice.text),
        new Image("rivals/attacks/shield", 62, 62) { KeepAspect = true }.Pin(1, 0.5f).At(-12, 5).Out(out notice.picture),
        new ProgressBar(306, 1, Ink.Rival, 12).Pin(0.5f, 0).At(0, 2).Out(out notice.left),
    }.Hidden();

    /// <summary>
    /// The last argument is a span in seconds, not a moment. A further call while the notice is up
    /// replaces its content and starts the count again.
    /// </summary>
    public void Show(PvPPlayerData from, PvpAttack attack, float until)
    {
        (seconds, shown) = (until, 0);
        face.picture.Picture = Avatars.PictureOf(from?.avaOff ?? 1);
        text.Text = Text(attack.Name);
        picture.Picture = Atlas.Load("rivals/attacks/" + attack.Picture);
        Host.SetActive(true);
        ((RectTransform)Transform).AnchoredMoveXTo(-14, Leaves).From(Away).With(Ease.OutBack);
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
    }

    protected override void OnFrame()
    {
        shown += Time.Delta;
        // With a span of 4 seconds and 1 gone, the bar stands at 1 - 1/4 = 0.75.
        left.Jump(1 - shown / seconds);
        if (shown >= seconds)
            Host.SetActive(false);
    }
}
