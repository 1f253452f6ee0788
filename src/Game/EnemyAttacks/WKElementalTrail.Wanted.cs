/*
 * Carries the trail's element as plain data; its methods change no state.
 */
namespace Torvane;

public partial class WKElementalTrail
{
    public ElementType elemType;

    [StandIn]
    public void InitTrail() { }

    [StandIn]
    public void ActivateTrail(bool isOn, float duration) { }
}
