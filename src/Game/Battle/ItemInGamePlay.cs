namespace Torvane;

/// <summary>The boosters that the player sets off in a battle.</summary>
[StandIn]
public partial class ItemInGamePlay : Singleton<ItemInGamePlay>
{
    public void BoomClick(bool isExpertBomber, bool forced) { }
}
