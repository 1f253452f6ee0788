namespace Torvane;

/// <summary>The gauge of the ship's barrier.</summary>
[StandIn]
public partial class IGUIBarrier : Component
{
    public void ShowDamage(int damageTenths, float damage) { }

    public void ShowSign(bool safe) { }
}
