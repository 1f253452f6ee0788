namespace Torvane;

/// <summary>A cloud that shelters the enemies in it, as long as it is thick.</summary>
public class ThickCloudProtectEnemy : Component
{
    public Particles cloudParticles;
    public float damageReduction = 0.5f;          // what is left of a hit
    public Enemy owner;                           // who makes it stands in the open

    public bool IsProtecting(Enemy enemy) => Host.Active && enemy.thickCloud == this && enemy != owner && cloudParticles.IsPlaying;

    protected override void OnContactEnter(Collider other) => other.GetEnemy(true)?.thickCloud = this;

    protected override void OnContactExit(Collider other)
    {
        if (other.GetEnemy(true) is { } enemy && enemy.thickCloud == this)
            enemy.thickCloud = null;
    }
}
