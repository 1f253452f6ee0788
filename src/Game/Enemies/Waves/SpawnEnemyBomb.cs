namespace Torvane;

/// <summary>Sends flying bombs in special missions.</summary>
[StandIn]
public partial class SpawnEnemyBomb : Component
{
    public void StartAction() { }
    public void StopAction() { }
}
