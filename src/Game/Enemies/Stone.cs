namespace Torvane;

/// <summary>A rock that drifts through the field.</summary>
[StandIn]
public partial class Stone : Component
{
    protected override void OnEnabled() => GameManager.aliveStones.AddDistinct(this);

    protected override void OnDisabled() => GameManager.aliveStones.Remove(this);
}
