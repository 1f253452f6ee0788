namespace Torvane;

/// <summary>The five points of a dive, as objects of the scene.</summary>
public sealed class EnemyFlyPath : Component
{
    public List<Transform> listTrans = [];
}
