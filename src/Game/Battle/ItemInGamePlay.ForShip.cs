namespace Torvane;

public partial class ItemInGamePlay
{
    public SceneObject objShied;     // shown exactly while the shield is up

    [StandIn]
    public void ForceDeactivateShield()
    {
        ItemManager.isInvi = false;
        objShied?.SetActive(false);
    }
}
