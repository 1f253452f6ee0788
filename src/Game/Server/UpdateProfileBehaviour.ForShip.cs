/*
 * Takes the details of a death to a boss; the body does nothing.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnKilledByBoss(GamePlayMode mode, string boss, int level, int difficulty, int wave, string lastShot, string currentShot,
        string killSource, string weaponPath) { }
}
