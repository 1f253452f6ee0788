namespace Torvane;

/// <summary>A gift on its light, over a darkened screen, with what it is called and a button or two.</summary>
public sealed class GiftSheet : Sheet
{
    const float Size = 260;

    public Icon item;
    public Label headline, text;
    public UIAlphaAnim look;

    GiftSheet() { }

    public GiftSheet(string headline, string icon, string text = "") : base("Gift", 0.95f)
    {
        Add(look = new UIAlphaAnim());
        Add(new Rays(Size * 3).At(0, 150));
        Add(new Label(headline, 40, Ink.Gold, 620, 60) { LetterSpacing = 3, Outline = 3 }.At(0, 400).Out(out this.headline));
        Add(new Icon(icon, Size).At(0, 150).Out(out item));
        Add(new Label(text, 30, Ink.Ice, 560, 90, wrap: true).At(0, -80).Out(out this.text));
    }

    /// <summary>Makes room for what was in it, and still keeps presses from the screen.</summary>
    public void Fade()
    {
        look.Stop();
        look.Play(UIAnim.ANIM.HIDE);
    }

    protected override void OnEnabled()
    {
        item.Transform.LocalScale = Vector2.Zero;
        item.Transform.ScaleTo(1, 0.5f).With(Ease.OutBackBy(2.2f)).Unscaled();
    }
}
