namespace Torvane;

/// <summary>The trail of an element behind its object.</summary>
[StandIn]
public partial class WKElementalTrail : Component
{
    public ElementType elemType;

    public void Clear() { }
    public void InitTrail() { }
    public void ActivateTrail(bool isOn, float duration) { }
}
