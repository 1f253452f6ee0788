/*
 * Counts sec up to timeShield each frame while check holds and writes the rest to the label in
 * tenths of a second; enabling it or calling ResetTime starts over.
 */
namespace Torvane;

/// <summary>Counts down how much is left of a shield.</summary>
public class DownTimeShield : Component
{
    public float timeShield, sec;               // seconds in all, and gone
    public bool check;
    public Label text;

    int tenths;                                 // shown

    protected override void OnEnabled() => ResetTime();

    protected override void OnFrame()
    {
        if (!check)
            return;
        sec += Time.Delta;
        if (sec < timeShield)
        {
            var left = (int)Math.Round((timeShield - sec) * 10);
            if (left != tenths)
                text.Text = Text("txt_seconds_x", Decimal((tenths = left) / 10f, "0.0"));
            return;
        }
        sec = 0;
        text.Text = "";
        check = false;
    }

    public void ResetTime()
    {
        text ??= Get<Label>();
        text.Text = "100%";
        sec = 0;
        // No time left gives -1, so the first counted frame replaces the 100%.
        tenths = -1;
        check = true;
    }
}
