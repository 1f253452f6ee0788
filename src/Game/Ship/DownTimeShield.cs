/*
 * Writes the seconds left of a shield into its label in each frame. Enabling it or calling
 * ResetTime starts the count anew, and it stops itself when sec reaches timeShield.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Counts down how much is left of a shield.</summary>
public class DownTimeShield : Component
{
    public float timeShield, sec;               // seconds in all, and gone
    public bool check;
    public Label text;

    protected override void OnEnabled() => ResetTime();

    protected override void OnFrame()
    {
        if (!check)
            return;
        sec += Time.Delta;
        text.Text = (timeShield - sec).ToString("F1", CultureInfo.InvariantCulture) + "s";
        if (sec < timeShield)
            return;
        sec = 0;
        text.Text = "";
        // Later frames now return at once, until ResetTime.
        check = false;
    }

    public void ResetTime()
    {
        text ??= Get<Label>();
        text.Text = "100%";
        sec = 0;
        check = true;
    }
}
