namespace Torvane;

/// <summary>A thin beam of the player's side that ends at the first enemy and grows with the weapon's level.</summary>
public sealed class WKSimpleLaser : LineLaser
{
    public float dps
    {
        get => damagePerSecond;
        set => damagePerSecond = value;
    }

    public float powerBonusMult
    {
        get => powerDamage;
        set => powerDamage = value;
    }
}
