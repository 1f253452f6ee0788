namespace Torvane;

public partial class Spaceship15
{
    public int thrusterLayer;
}
