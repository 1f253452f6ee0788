namespace Torvane;

/// <summary>The beam of a Trickster: what it touches is hurt again and again.</summary>
public sealed class BulletDrone8 : Component
{
    public float damage;
    public bool multWithBullLvl;                  // by the level of the ship's weapon, too
}
