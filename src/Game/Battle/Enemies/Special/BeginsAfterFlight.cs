namespace Torvane;

/// <summary>Lets an enemy fly in as its wave says before it does what it does by itself.</summary>
sealed class BeginsAfterFlight : Component
{
    public EnemyFly flight;
    public Component behaviour;

    /// <summary>All wake before any of them is enabled, so it does not begin at all before the flight is over.</summary>
    protected override void OnWake() => behaviour.On = false;

    protected override void OnEnabled() => flight.OnEndMove += Begin;

    protected override void OnDisabled()
    {
        flight.OnEndMove -= Begin;
        behaviour.On = false;
    }

    void Begin() => behaviour.On = true;
}
