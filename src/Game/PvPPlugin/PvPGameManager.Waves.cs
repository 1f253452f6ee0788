/*
 * Shared by all battles, and null until it is assigned.
 */
namespace Torvane;

public static partial class PvPGameManager
{
    public static PVPStartHPController mPVPStartHPController;
}
