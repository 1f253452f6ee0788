/*
 * Adds a pill-shaped edge to the base input field and plays a typing sound when its text changes.
 */
namespace Torvane;

/// <summary>A line to write in.</summary>
public sealed class TextBox : InputField
{
    public Image edge;

    TextBox() { }

    public TextBox(float width, string placeholder = "", string text = "", float height = 68) : base(width, height, text, placeholder, height * 0.42f)
    {
        edge = new() { Picture = Atlas.Load("ui/pill"), Kind = ImageKind.Sliced, BorderScale = height / 56 };
        Host.Add(edge);
        Placeholder.Tint = Ink.Dim;
    }

    protected override void OnFrame()
    {
        // The text is compared around the base's own frame, so what other code sets between frames
        // makes no sound.
        var before = Text;
        base.OnFrame();
        if (Text != before)
            SoundManager.instance.PlaySoundUI("Typing", isOneShot: true, dupDelay: 0.04f);
    }
}
