namespace Torvane;

/// <summary>The base of every enemy and of each part of a boss.</summary>
[StandIn]
public partial class Enemy : Component
{
    public bool boss;              // true on a boss and on each of its parts
    public float maxHp = 1;
    public WKProgressBar healthBar;
    public SceneObject parentDes;  // what goes in the enemy's place when it dies
    public Transform wrapper;      // carries the collider and all that is seen of it, where that is not the enemy's own object

    public float health { get; set; } = 1;

    /// <summary>True for a boss itself, not for its parts.</summary>
    public bool isBoss => boss;
}
