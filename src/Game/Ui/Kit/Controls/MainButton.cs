/*
 * A gold PushButton with a strip of light that crosses it in a loop. The constructor puts the
 * strip in a clipping window; OnEnabled starts the loop and OnDisabled stops it.
 */
namespace Torvane;

/// <summary>The one golden button of a screen: what the player came for. Light runs over it now and then.</summary>
public sealed class MainButton : PushButton
{
    const float Pause = 3.5f, Sweep = 0.7f, Shine = 0.5f;

    public Image sheen;

    internal bool TakesVideo { get; }

    MainButton() { }

    public MainButton(string text, Action clicked = null, float width = 420, float height = 104, string icon = null)
        : base(text, clicked, width, height, "gold", icon)
    {
        TakesVideo = icon == "video";
        var window = new SceneObject("Sheen", transform: new RectTransform()) { new ClipBox() };
        sheen = new("ui/sheen", height * 0.7f, height * 1.1f, Color.White.Fade(Shine)) { Look = new() { Additive = 0.8f } };
        window.Add(sheen);
        Add(window);
        window.Transform.SiblingIndex = 0; // below the words, which stay dark
        ((RectTransform)window.Transform).Fill(height * 0.14f, height * 0.16f, height * 0.14f, height * 0.06f);
    }

    /// <summary>
    /// Also runs when IsClosed changes, so a closed button loses its shine although it can still be
    /// pressed.
    /// </summary>
    protected override void ShowUsable(bool usable)
    {
        base.ShowUsable(usable);
        sheen.Tint = sheen.Tint.Fade(usable && !IsClosed ? Shine : 0);
    }

    protected override void OnEnabled()
    {
        // Half the button plus a whole strip puts the light out of sight at both ends: at 420 by
        // 104 it runs from -282.8 to 282.8.
        var way = Rect.Width / 2 + sheen.Rect.Width;
        sheen.Rect.AnchoredPosition = new(-way, 0);
        Tweens.Sequence(sheen).AppendWait(Pause).Append(sheen.Rect.AnchoredMoveXTo(way, Sweep).With(Ease.InOutSine)).Loop().Unscaled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The loop has no end of its own, and OnEnabled starts a new one each time.
        Tweens.Stop(sheen);
    }
}
