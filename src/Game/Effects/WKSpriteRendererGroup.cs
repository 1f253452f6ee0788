namespace Torvane;

/// <summary>Sprites that fade as one.</summary>
[StandIn]
public partial class WKSpriteRendererGroup : Component
{
    public List<SpriteRenderer> srs = [];
}
