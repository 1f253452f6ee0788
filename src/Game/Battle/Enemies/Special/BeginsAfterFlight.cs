namespace Torvane;

/// <summary>Lets an enemy fly in as its wave says before it does what it does by itself.</summary>
sealed class BeginsAfterFlight : Component
{
    public EnemyFly flight;
    public Component behaviour;

    protected override void OnEnabled()
    {
        behaviour.On = false;
        flight.OnEndMove += Begin;
    }

    protected override void OnDisabled()
    {
        flight.OnEndMove -= Begin;
        behaviour.On = false;
    }

    void Begin() => behaviour.On = true;
}
