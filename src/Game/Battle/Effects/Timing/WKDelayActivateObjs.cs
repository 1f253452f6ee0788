namespace Torvane;

/// <summary>Switches objects on and off after a delay, together or one by one.</summary>
public class WKDelayActivateObjs : Component
{
    public float delay = 1;
    public List<SceneObject> enableObjs = [];     // hidden at once, shown after the delay
    public List<SceneObject> disableObjs = [];    // the other way round

    // The same, one after another; the number is the wait before each.
    public List<WKPair_GameObject_Float> seq_Enable = [], seq_Disable = [];

    public void Activate()
    {
        Run(Swap());
        if (seq_Enable.Count > 0)
            Run(SwitchInTurn(seq_Enable, true));
        if (seq_Disable.Count > 0)
            Run(SwitchInTurn(seq_Disable, false));
    }

    static void Switch(List<SceneObject> things, bool isOn)
    {
        foreach (var thing in things)
            if (thing != null)
                thing.SetActive(isOn);
    }

    IEnumerator<Wait> Swap()
    {
        Switch(enableObjs, false);
        Switch(disableObjs, true);
        yield return delay;
        Switch(enableObjs, true);
        Switch(disableObjs, false);
    }

    static IEnumerator<Wait> SwitchInTurn(List<WKPair_GameObject_Float> things, bool isOn)
    {
        foreach (var thing in things)
            thing.gameObject.SetActive(!isOn);
        foreach (var thing in things)
        {
            yield return thing.number;
            thing.gameObject.SetActive(isOn);
        }
    }
}
