/*
 * Compares the boss's health each frame with what it had at OnBegin, and shows one set of guns or
 * the other.
 */
namespace Torvane;

/// <summary>Other guns from half of a boss's health on.</summary>
public sealed class ctrl_gun : Component
{
    public Enemy currentBoss;
    public SceneObject[] Gun50 = [], Gun100 = [];
    public float hp, maxhp;

    protected override void OnBegin() => maxhp = currentBoss.hp;

    protected override void OnFrame()
    {
        hp = currentBoss.hp;
        // From 100, the change comes at exactly 50; healing above that brings Gun100 back.
        var isHalf = maxhp >= 2 * hp;
        foreach (var gun in Gun100)
            gun.SetActive(!isHalf);
        foreach (var gun in Gun50)
            gun.SetActive(isHalf);
    }
}
