namespace Torvane;

/// <summary>Tells that a boss has dropped a crystal.</summary>
[StandIn]
public partial class DropCrystalView : Singleton<DropCrystalView>
{
    public void Show() { }
}
