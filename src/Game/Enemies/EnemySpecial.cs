namespace Torvane;

/// <summary>An enemy with a behaviour of its own.</summary>
[StandIn]
public partial class EnemySpecial : Component
{
    public SceneObject objShield;
}
