namespace Torvane;

/// <summary>The weapons of the ships that are still to come. Ships 14 and up have none here.</summary>
public partial class PlayerController
{
    public SceneObject fxShield11;
}
