namespace Torvane;

/// <summary>One colour: its name, and a slider with a button at each end.</summary>
public sealed class UICustomizerItem : Element
{
    const float StepSize = 0.1f;

    public UICustomizer.CustomizerId customizerId;
    public SliderBar slider;
    public Label value;

    UICustomizerItem() { }

    public UICustomizerItem(UICustomizer.CustomizerId id, string name, Action changed) : base("Colour", 520, 92)
    {
        customizerId = id;
        Add(new Label(name, 26, Ink.Ice, 300, 34, Align.Left).Pin(0, 1));
        Add(new Label("", 26, Ink.White, 100, 34, Align.Right).Pin(1, 1).Out(out value));
        Add(new IconButton("minus", () => slider.Value -= StepSize, 52).Pin(0, 0));
        Add(new IconButton("plus", () => slider.Value += StepSize, 52).Pin(1, 0));
        Add(new SliderBar(390, 0, _ =>
        {
            ShowValue();
            changed();
        }).Pin(0.5f, 0).Out(out slider));
    }

    /// <summary>From 0 to 1. Setting it is no choice of the player's.</summary>
    public float Value
    {
        get => slider.Value;
        set
        {
            slider.SetQuietly(value);
            ShowValue();
        }
    }

    void ShowValue() => value.Text = $"{MathF.Round(slider.Value * 100)}";
}
