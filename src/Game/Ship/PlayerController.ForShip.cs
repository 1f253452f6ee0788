namespace Torvane;

public partial class PlayerController
{
    /// <summary>The shield wave of ship 9 has begun.</summary>
    public bool isFireShieldStart;
}
