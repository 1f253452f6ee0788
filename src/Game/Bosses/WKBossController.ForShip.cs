/*
 * Gives the boss controller the animator and laugh that the pong game drives, and shot names that
 * start empty, not null.
 */
namespace Torvane;

public partial class WKBossController
{
    public Animator anim;
    public AudioSource asPlayerDieLaugh;
    public string lastShotTypeName = "", currentShotTypeName = "";

    [StandIn]
    public void PlayShotOutAnim() { }

    [StandIn]
    public void StopAllShotCtrls() { }

    [StandIn]
    public void OnPlayerChangeShip() { }
}
