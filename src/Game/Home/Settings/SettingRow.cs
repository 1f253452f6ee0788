namespace Torvane;

/// <summary>One line of the settings: what it is about, and at the right how it stands. A press anywhere on it changes it.</summary>
public sealed class SettingRow : Tile
{
    public const float Width = 560, High = 74;

    public Label caption;

    SettingRow() { }

    public SettingRow(string icon, string key, Action clicked, Element state) : base(Width, High, clicked)
    {
        Add(new Icon(icon, 40, Ink.Cyan).Pin(0, 0.5f).At(20, 0));
        Add(new Label(Text(key), 26, Ink.White, 270, 44, Align.Left).Pin(0, 0.5f).At(76, 0).Out(out caption));
        state.TakesPresses = false;
        Add(state.Pin(1, 0.5f).At(-16, 0));
    }

    protected override void ShowUsable(bool usable)
    {
        caption.Tint = usable ? Ink.White : Ink.Faint;
        face.Tint = usable ? Color.White : new(0.7f, 0.7f, 0.8f);
    }
}
