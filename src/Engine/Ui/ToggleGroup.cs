/*
 * Toggles join when they wake and leave when destroyed; one that turns on calls SwitchOffOthers,
 * which turns off the rest and passes on whether they stay quiet.
 */
namespace Torvane.Engine;

/// <summary>Lets one of the toggles below it be on at a time.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> toggles = [];

    internal void Join(Toggle toggle) => toggles.Add(toggle);

    internal void Leave(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle chosen, bool quietly)
    {
        for (var i = 0; i < toggles.Count; i++)
            if (toggles[i] != chosen && toggles[i].IsOn)
            {
                // Switching off does not lead back here, as Turn calls the group only for a toggle
                // that goes on.
                if (quietly)
                    toggles[i].SetQuietly(false);
                else
                    toggles[i].IsOn = false;
            }
    }
}
