namespace Torvane;

public partial class ProfileCacheConfig
{
    public bool trkDie;              // bosses that kill the player are reported
    public float rWingPvP;           // the chance that a super power attacks the other players too, in percent
    public float tryEvMu = 1;        // what a ship on trial charges for longer or shorter to evolve
    public float brndDmgMul = 1.66f; // what shots gain that are fired in the heat, behind an elemental shield
}
