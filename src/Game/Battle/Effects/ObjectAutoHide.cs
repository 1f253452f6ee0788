namespace Torvane;

/// <summary>Hides its object some seconds after each time that it was shown.</summary>
public class ObjectAutoHide : Component
{
    public float timeHide;

    protected override void OnEnabled() => Run(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return timeHide;
        Host.SetActive(false);
    }
}
