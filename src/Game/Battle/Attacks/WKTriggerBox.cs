namespace Torvane;

/// <summary>Tells when something with a tag and a name enters it; an empty one is any.</summary>
public class WKTriggerBox : Component
{
    public string triggerTag, triggerName;
    public Action onTriggered;

    protected override void OnContactEnter(Collider other)
    {
        if (Fits(triggerTag, other.Host.Tag) && Fits(triggerName, other.Host.Name))
            onTriggered?.Invoke();
    }

    static bool Fits(string wanted, string actual) => string.IsNullOrEmpty(wanted) || wanted == actual;
}
