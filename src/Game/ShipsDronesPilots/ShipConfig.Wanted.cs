namespace Torvane;

public partial class ShipConfig
{
    public float[] shipDmgMul = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1];    // on the damage, by ship index
    public float[] shipEvoDmgMul = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1]; // and while it is evolved
    public float chLiExDm = 200;   // the blast that a chain sets off in wet targets
    public float s14k3int = 1;     // seconds between two ways of a ship in fear
    public int tryMax = 1;         // ships on trial have all upgrades
    public float evaMaxSize = 1;   // the largest bullet that a ship can dodge; 0 is any
    public int s10BBB, s10BBBO;    // the guard balls of ship 10 stop bullets, and are used up by it
    public float s15SMoDur = 3;    // seconds of its slow motion
    public int s15BhTu = 3;        // black holes before its hint is shown no more
}
