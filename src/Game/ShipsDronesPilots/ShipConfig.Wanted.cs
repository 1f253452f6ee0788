namespace Torvane;

public partial class ShipConfig
{
    public float[] shipDmgMul = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1];    // on the damage, by ship index
    public float[] shipEvoDmgMul = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1]; // and while it is evolved
    public float chLiExDm = 200;   // the blast that a chain sets off in wet targets
    public float s14k3int = 1;     // seconds between two ways of a ship in fear
    public int tryMax = 1;         // ships on trial have all upgrades
}
