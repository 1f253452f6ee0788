namespace Torvane;

/// <summary>A place that jets may fly at.</summary>
public class WKJetTarget : Component
{
    public int priority;                   // how likely it is among the others

    WKJetSpawner spawner;

    protected override void OnEnabled()
    {
        spawner = WKJetSpawner.instance;
        spawner?.jetTargets.Add(this);
    }

    protected override void OnDisabled() => spawner?.jetTargets.Remove(this);
}
