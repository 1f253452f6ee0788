namespace Torvane;

public partial class ExtraConfig
{
    public bool mdps;                      // measures the player's damage a second
}
