/*
 * Runs slow motion down and ends it. RunSlowMotion spends the remaining duration and the fuel in
 * unscaled time, restores Time.Scale when either runs out, and then clears the state. The timeFuel
 * property keeps the display in step.
 */
namespace Torvane;

/// <summary>Slow motion, and the fuel that it burns.</summary>
public partial class GameManager
{
    /// <summary>The longest slow motion, in seconds.</summary>
    public static float maxSlowMotionDur = 1.25f;

    public bool canUseSlowMotion = true;
    public bool isSlowMotionS15;          // it belongs to ship 15, and burns no fuel
    public float curSlowMotionDur = -1;   // unscaled seconds left; -1 is none
    public List<MoveWave> activeMoveWaves = [];

    bool _isSlowMotion;
    float _timeFuel;

    /// <summary>Seconds of slow motion left in the tank.</summary>
    public float timeFuel
    {
        get => _timeFuel;
        // The bar shows the share of the maximum, so 1 of 4 gives 0.25. The value is not clamped,
        // and the last subtraction may take it below zero.
        set
        {
            _timeFuel = value;
            if (hud != null && hud.progTimeFuel != null && ItemManager.maxTimeFuel > 0)
                hud.progTimeFuel.progress = value / ItemManager.maxTimeFuel;
        }
    }

    [StandIn]
    public bool isSlowMotion
    {
        get => _isSlowMotion;
        set => _isSlowMotion = value;
    }

    [StandIn]
    public void EnableSlowMotion() => canUseSlowMotion = true;

    /// <summary>
    /// RunSlowMotion does not read this flag, so slow motion under way continues.
    /// </summary>
    [StandIn]
    public void DisableSlowMotion() => canUseSlowMotion = false;

    [StandIn]
    public void ActivateSlowMotion(bool s15) { }

    [StandIn]
    public void ActivateS15SlowMotion() { }

    [StandIn]
    public void SuperSlowAll(float duration) { }

    [StandIn]
    public void CheckS15Tut() { }

    void RunSlowMotion()
    {
        // A scale of zero is left alone, so a paused game is not set running.
        if (!_isSlowMotion || Time.Scale <= 0)
            return;
        if (curSlowMotionDur > 0)
        {
            curSlowMotionDur -= Time.UnscaledDelta;
            if (!isSlowMotionS15)
                timeFuel -= Time.UnscaledDelta;
            if (timeFuel <= 0)
            {
                Time.Scale = 1;
                if (hud != null && hud.timeFuelContainer != null)
                    hud.timeFuelContainer.SetActive(false);
            }
        }
        else if (curSlowMotionDur > -1)
            Time.Scale = 1;
        // Any scale above the slow rate ends the state, whoever raised it. With 0.01 left and a
        // step of 0.016, the duration becomes -0.006, and the next call restores the scale.
        if (Time.Scale <= ItemManager.rate_Slow_Motion)
            return;
        isSlowMotionS15 = false;
        isSlowMotion = false;
        curSlowMotionDur = -1;
        if (hud != null)
            hud.ShowTimeFuel(false);
    }
}
