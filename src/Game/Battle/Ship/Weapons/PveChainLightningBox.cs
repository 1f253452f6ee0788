namespace Torvane;

/// <summary>On a shot: each enemy that it touches may set off a chain of lightning.</summary>
public sealed class PveChainLightningBox : Component
{
    public bool isEnabled = true;
    public float chance = 1, damage = 10;
    public int maxJumps = 3;

    protected override void OnContactEnter(Collider other)
    {
        if (isEnabled && chance > 0 && Rand.Value <= chance && other.GetEnemy(true) is { } enemy)
            PlayerController.Instance.FireChainLightning(enemy.VisualTransform, damage, maxJumps, false);
    }
}
