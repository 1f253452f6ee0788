/*
 * Passes its toggle's changes on together with indexID, so that one handler can serve several.
 */
namespace Torvane;

/// <summary>Tells which of several switches was turned.</summary>
public class UIToggle : Component
{
    public Action<int, bool> OnValueChange;
    public int indexID;

    public Toggle toggle => Get<Toggle>();

    public Label toggleName { get => field ??= InChildren<Label>(inactive: true); set; }

    public void SetData(string text) => toggleName.Text = text;

    public void SetData(bool isOn) => toggle.IsOn = isOn;

    /// <summary>
    /// indexID is read at each change, so it may be set after waking.
    /// </summary>
    protected override void OnWake() => toggle.Changed += isOn => OnValueChange?.Invoke(indexID, isOn);
}
