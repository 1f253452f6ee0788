namespace Torvane;

/// <summary>Shows a reward of the daily challenge on its way to the ship.</summary>
[StandIn]
public partial class ItemDropRewarDailyChalenge : Component
{
    public void SetReward(TypeChallenge type, int amount) { }

    protected override void OnEnabled() => PoolUtils.Despawn(Transform, 1f);
}
