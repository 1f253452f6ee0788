/*
 * Keeps hue, tolerance and saturation for a group of ColorChange components and pushes changes to
 * them. The properties push at once, while OnFrame catches values written straight to the fields
 * by comparing them with those last pushed. Only what is in colorChanges is reached, so fill it
 * first, for instance with GetAllColorChanges.
 */
namespace Torvane;

/// <summary>Recolours all of an object: by a preset, by hand, or by where it flies.</summary>
public class WKColorChangeGroup : Component
{
    public WKColorChangePreset[] presets = [];
    public ColorChange[] colorChanges = [];
    public float hue, tol, sat;
    public bool isPositional;                     // the hue runs round once from the left edge to the right one

    float oldHue, oldTol, oldSat;

    public float Hue
    {
        get => hue;
        set => Push(hue = value, ref oldHue, static (change, to) => change.hue = to);
    }

    public float Tol
    {
        get => tol;
        set => Push(tol = value, ref oldTol, static (change, to) => change.tolerance = to);
    }

    public float Sat
    {
        get => sat;
        set => Push(sat = value, ref oldSat, static (change, to) => change.saturation = to);
    }

    public void GetAllColorChanges() => colorChanges = [.. Host.AllInChildren<ColorChange>(inactive: true)];

    /// <summary>
    /// Assigning the values to themselves pushes them even if unchanged, which brings newly
    /// gathered components up to date.
    /// </summary>
    public void UpdateColor() => (Hue, Tol, Sat) = (hue, tol, sat);

    public void ApplyPreset(int index) => (Hue, Tol, Sat) = (presets[index].hue, presets[index].tol, presets[index].sat);

    public void EnableAll(bool isOn)
    {
        foreach (var change in colorChanges)
            change.On = isOn;
    }

    protected override void OnFrame()
    {
        // The middle, x = 0, gives 0.5 * 360 = 180, and half a screen to the left gives 0. This
        // replaces a hue set by hand or preset.
        if (isPositional)
            hue = (Transform.Position.X / GameManager.screenWidth + 0.5f) * 360;
        if (hue != oldHue)
            Hue = hue;
        if (tol != oldTol)
            Tol = tol;
        if (sat != oldSat)
            Sat = sat;
    }

    void Push(float value, ref float old, Action<ColorChange, float> set)
    {
        // Noted here so that OnFrame does not push the same value again.
        old = value;
        foreach (var change in colorChanges)
        {
            set(change, value);
            change.RefreshChildren();
        }
    }
}
