namespace Torvane;

public partial class PlayerController
{
    /// <summary>Where the floating boosters stand; it hangs on the ship.</summary>
    public Transform buttonAnchorMid;
}
