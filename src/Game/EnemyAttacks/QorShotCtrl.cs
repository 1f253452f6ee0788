/*
 * Keeps the pause flag and the delay multipliers, which start at a neutral 1.
 */
namespace Torvane;

/// <summary>Runs a list of shots.</summary>
[StandIn]
public partial class QorShotCtrl : Component
{
    public float shotDelayMult = 1, bossShotDelayMult = 1;
    public bool isShotRoutinePaused;

    public void SetAfterDelayMult(float mult) { }

    public void StartShotRoutine() { }
}
