namespace Torvane;

/// <summary>Another thing is there while this is.</summary>
[StandIn]
public partial class WKAttachExistance : Component
{
    public SceneObject target;
}
