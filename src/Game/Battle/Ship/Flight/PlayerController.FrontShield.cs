using static Torvane.ShipFlight;

namespace Torvane;

/// <summary>Who lost to the boss that comes next for him, and borrows a ship against it, gets one with a shield before its bow. It comes and goes.</summary>
public partial class PlayerController
{
    const float FrontShieldUp = 3, FrontShieldDown = 9;

    static bool IsFrontShieldLent =>
        Battle is { Mode.IsNextBoss: true, startShip: > 0 } && LevelDifficultController.Instance.loseCount > 0;

    void StartFrontShield()
    {
        if (frontShield == null || !IsFrontShieldLent)
            return;
        frontShield.Engage(false);
        Run(RunFrontShield());
    }

    IEnumerator<Wait> RunFrontShield()
    {
        while (Battle.countMove != InPlay)
            yield return Wait.Frame;
        while (true)
        {
            frontShield.Engage(true);
            yield return FrontShieldUp;
            frontShield.Engage(false);
            yield return FrontShieldDown;
        }
    }
}
