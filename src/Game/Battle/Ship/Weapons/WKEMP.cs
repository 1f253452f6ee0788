namespace Torvane;

/// <summary>A pulse of the player's side: no enemy but a boss fires for as long as the ship was evolved last.</summary>
public sealed class WKEMP : Component
{
    public bool activateOnEanble = true;
    public float duration = 5;                    // while it has never been evolved

    protected override void OnEnabled()
    {
        if (activateOnEanble)
            Activate();
    }

    public void Activate()
    {
        if (Player.Instance is not { } ship)
            return;
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.GotHitByEMP(ship.evolve_totalActiveTime > 0 ? ship.evolve_totalActiveTime : duration);
    }
}
