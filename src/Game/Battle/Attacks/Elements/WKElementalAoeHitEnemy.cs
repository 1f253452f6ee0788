namespace Torvane;

/// <summary>Makes the enemies round it wet or warm when it is shown.</summary>
public class WKElementalAoeHitEnemy : Component
{
    public ElementalStatus element;
    public float duration = 3;
    public float radius = 1.5f;
    public bool scanOnEnable = true;

    public void Scan()
    {
        foreach (var enemy in GameManager.Instance.GetAliveEnemiesInCircleByRaycast(Transform.Position, radius))
            enemy.AddElementalStatus(element, duration);
    }

    protected override void OnEnabled()
    {
        if (scanOnEnable)
            Scan();
    }
}
