/*
 * Draws one preset as a row and passes its buttons on to UIPresets, UIPresetDetails or a
 * confirmation. The slot and the Preset object are fixed when the row is made, and whether it is
 * in use is read only then, so a change of the selected set needs a new row. Renaming happens
 * inside the row, by swapping the label for a text box and back, and writes into the Preset it was
 * given.
 */
namespace Torvane;

/// <summary>
/// A set in the list of them: its number and name, who flies along, and the ways to look at it, to name it, to put it on and to take it away.
/// </summary>
public sealed class UIPresetItem : Tile
{
    const float Width = 620, High = 128, Face = 58;

    public Label txtName;
    public TextBox ifName;
    public SmallButton btnUse;

    readonly int slot;
    readonly Preset preset;

    UIPresetItem() { }

    public UIPresetItem(int slot, Preset preset) : base(Width, High)
    {
        (this.slot, this.preset) = (slot, preset);
        // Slots count from 0, while the player sees slot + 1.
        var isOn = slot == UIPresets.selectedPreset;
        Chosen = isOn;
        Add(new Image("ui/round", 54, 54, palette: isOn ? "gold" : null) { new Label($"{slot + 1}", 28, isOn ? Ink.Deep : Ink.White).At(0, 1) }
            .Pin(0, 0.5f).At(16, 0));
        Add(new Label(preset.name, 27, width: 290, height: 40, align: Align.Left).Pin(0, 1).At(86, -12).Out(out txtName));
        // Lies hidden over the name label; only one of them is shown at a time.
        Add(new TextBox(300, "", preset.name, 52) { Limit = 18, Ended = OnEndEditName }.Pin(0, 1).At(82, -6).Hidden().Out(out ifName));
        var pilots = new Row(6, 200, Face, Align.Left);
        // A 0 is an empty seat and gets no picture, so the faces close up.
        foreach (var pilot in preset.pilot.Where(static pilot => pilot > 0))
            pilots.Add(new PilotPicture(Face, pilot));
        Add(pilots.Pin(0, 0).At(86, 10));
        Add(new Row(8)
        {
            new IconButton("eye", () => UIPresetDetails.Show(preset), 56).WithTip(Text("tip_preset_look")),
            new IconButton("edit", OnClickEditName, 56).WithTip(Text("tip_preset_name")),
            new IconButton("delete", ClickDelete, 56).WithTip(Text("tip_preset_delete")),
        }.Pin(1, 1).At(-14, -8));
        Add(new SmallButton(Text(isOn ? "title_inuse" : "title_equip"), OnClickLoad, 184, height: 52) { Interactable = !isOn }.Pin(1, 0).At(-14, 8)
            .Out(out btnUse));
    }

    public void OnClickLoad() => UIPresets.Instance.Use(slot);

    public void OnClickEditName()
    {
        // Filled from the label each time, so text from an earlier, abandoned edit does not come
        // back.
        ifName.SetQuietly(txtName.Text);
        ifName.Host.SetActive(true);
        txtName.Host.SetActive(false);
        ifName.Focus();
    }

    /// <summary>Without a name the old one stays.</summary>
    public void OnEndEditName(string text)
    {
        // The label returns before the text is checked, so that a blank entry also ends the
        // editing.
        ifName.Host.SetActive(false);
        txtName.Host.SetActive(true);
        if (string.IsNullOrWhiteSpace(text))
            return;
        // Changes the label and the preset together; SavePresets must follow, as the assignment
        // alone stores nothing.
        txtName.Text = preset.name = text.Trim();
        UIPresets.SavePresets();
    }

    void ClickDelete() => DialogConfirm.Show(Text("msg_delete_preset", slot + 1, $"<color=yellow>{preset.name}</color>"), () =>
    {
        // Runs only after the player confirms. The refresh comes second so that the list is read
        // without the deleted set.
        UIPresets.DeletePreset(slot);
        UIPresets.Instance.Refresh();
    });
}
