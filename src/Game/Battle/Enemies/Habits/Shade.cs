/*
 * Alternates between cloaked and seen in one coroutine, and fires once each time it shows itself.
 */
namespace Torvane;

/// <summary>Is not seen until it fires; only the dust that it stirs up tells where it is.</summary>
public sealed class Shade : Component
{
    const float Aiming = 0.6f, Staying = 0.9f;

    public Enemy enemy;
    public WKCloaking cloak;
    public QorBaseShot shot;
    public Between hidden = (2.2f, 3.6f);

    protected override void OnEnabled()
    {
        // Both halves take the cloak's material, so that they fade as one.
        foreach (var part in new[] { enemy.sprLeft, enemy.sprRight })
            part.Look = cloak.mat;
        Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        yield return Rand.Range(0.3f, 1.2f);
        while (true)
        {
            cloak.Engage();
            yield return cloak.duration + Rand.Range(hidden.Min, hidden.Max);
            cloak.Disengage();
            // The fade comes on top: the 0.6 seconds of aiming count from when it is over.
            yield return cloak.duration + Aiming;
            // A shot missed is not made up for; the round goes on.
            if (GameManager.isPlaying && enemy.hp > 0 && !enemy.checkFrozen)
                shot.Shot();
            yield return Staying;
        }
    }
}
