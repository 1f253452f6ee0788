namespace Torvane;

/// <summary>Shows what a ship has only while it is evolved, and hides it however that ends.</summary>
sealed class EvolveForm : Component
{
    /// <summary>Its number.</summary>
    public int ship;
    public SceneObject form;

    /// <param name="form">Is hung on the ship, hidden.</param>
    public static void Add(PlayerController gun, int ship, SceneObject form)
    {
        form.SetActive(false);
        gun.Host.Add(new SceneObject("Evolve form") { new EvolveForm { ship = ship, form = form }, form });
    }

    protected override void OnFrame() =>
        form.SetActive(Player.Instance is { IsDeath: false, evolve_currentActiveTime: > 0 } player && player.GetTypeShip() == ship - 1);
}
