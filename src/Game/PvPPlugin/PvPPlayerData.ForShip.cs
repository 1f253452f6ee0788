/*
 * The fields can be set from outside; isPvpSkin can only be read.
 */
namespace Torvane;

public partial class PvPPlayerData
{
    public int life, wingPvP;
    public bool isSuperWingPVP;

    [StandIn]
    public bool isPvpSkin => false;
}
