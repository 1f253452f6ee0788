namespace Torvane;

/// <summary>The weapon of ship 11, which is still to come.</summary>
public partial class PlayerController
{
    public SceneObject fxShield11;

    [StandIn]
    public void Fire11(int level) { }

    [StandIn]
    public void Fire11_Sub(int level) { }
}
