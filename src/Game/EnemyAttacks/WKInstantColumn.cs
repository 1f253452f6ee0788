namespace Torvane;

/// <summary>A column of light from the bottom of the field to its top.</summary>
[StandIn]
public partial class WKInstantColumn : Component
{
    public virtual void Activate(bool isOn) => Host.SetActive(false);
}
