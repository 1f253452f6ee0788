namespace Torvane;

/// <summary>A pulse of the player's side: no enemy but a boss fires for as long as an evolved ship lasts.</summary>
public sealed class WKEMP : Component
{
    public bool activateOnEanble = true;

    protected override void OnEnabled()
    {
        if (activateOnEanble)
            Activate();
    }

    public void Activate()
    {
        if (Player.Instance == null)
            return;
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.GotHitByEMP(Player.Instance.evolve_totalActiveTime);
    }
}
