namespace Torvane;

/// <summary>The way to the sets of equipment, with the number of the one in use.</summary>
public sealed class UIPresetOpen : IconButton
{
    readonly Label txtPreset;
    int shown = -1;

    UIPresetOpen() { }

    public UIPresetOpen(float size) : base("list", UIPresets.Show, size) =>
        Add(new Label("", 22, Ink.Gold, 40, 28, Align.Right) { Outline = 3 }.Pin(1, 0).At(-7, 4).Out(out txtPreset));

    protected override void OnFrame()
    {
        base.OnFrame();
        if (shown == UIPresets.selectedPreset)
            return;
        shown = UIPresets.selectedPreset;
        txtPreset.Text = $"{shown + 1}";
    }
}
