namespace Torvane;

/// <summary>The evolved form: the ship charges for it, flies in it for a while, and charges again.</summary>
public partial class Player
{
    /// <summary>By ship index: the seconds of a charge, from the shortest to the longest.</summary>
    public float[][] evolveActivateInterval = [.. Enumerable.Range(0, GameManager.ShipCount).Select(static _ => new float[] { 16, 23 })];

    public float evolve_currentActiveTime = -1, evolve_totalActiveTime = -1, evolve_currentQueueTime = -1, evolve_totalQueueTime = -1;
    public int lastEvolveShipType = -1;
    public bool isEvolveWaitingS15;
    public WKProgressBar evolveActivateProg;
    public Routine corDelayEvolve;

    [StandIn]
    public void QueueEvolve(bool deactiveEvolving) { }

    [StandIn]
    public void ActivateEvolve(bool forced) { }

    [StandIn]
    public void Evolve_OnFinishAnim_Intro() { }

    [StandIn]
    public void Evolve_OnStartAnim_Outro() { }

    [StandIn]
    public void Evolve_OnFinishAnim_Outro() { }

    [StandIn]
    public void DisableEvolveObjects() { }

    [StandIn]
    public void Evolve3DespawnDrone(bool forced) { }

    [StandIn]
    public void Evolve3RefreshDrone() { }

    [StandIn]
    public void Evolve11DespawnDrone(bool forced) { }

    [StandIn]
    public void Evolve11RefreshDrone() { }

    [StandIn]
    void StepEvolve() { }
}
