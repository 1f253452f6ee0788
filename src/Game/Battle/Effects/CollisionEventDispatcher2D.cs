/*
 * Passes contacts on to three delegates, one each for enter, stay and exit, once the other
 * collider has met the tag, layer and component conditions together.
 */
namespace Torvane;

/// <summary>Tells of contacts with things of one tag, layer or kind.</summary>
public sealed class CollisionEventDispatcher2D : Component
{
    public string requiredTag = "";
    public int requiredLayer;                     // a mask; 0 is any
    public Type[] requiredComponents = [];
    public Action<SceneObject> onTriggerEnterEvent, onTriggerStayEvent, onTriggerExitEvent;

    /// <summary>
    /// Layer 3 is tested as 1 &lt;&lt; 3 = 8, so a mask of 10 (8 + 2) lets it through. An empty
    /// requiredComponents passes, since TrueForAll holds for no elements.
    /// </summary>
    public bool CheckRequirements(Collider other) =>
        (requiredTag == "" || other.Host.Tag == requiredTag)
        && (requiredLayer == 0 || (requiredLayer & 1 << other.Host.Layer) != 0)
        && Array.TrueForAll(requiredComponents, kind => other.Host.Components.Any(kind.IsInstanceOfType));

    protected override void OnContactEnter(Collider other) => Raise(onTriggerEnterEvent, other);

    protected override void OnContactStay(Collider other) => Raise(onTriggerStayEvent, other);

    protected override void OnContactExit(Collider other) => Raise(onTriggerExitEvent, other);

    void Raise(Action<SceneObject> heard, Collider other)
    {
        if (heard != null && CheckRequirements(other))
            heard(other.Host);
    }
}
