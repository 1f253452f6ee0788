/*
 * Swells the visual for 0.7 seconds, fires, then lets the cloud out while it shrinks back, in one
 * endless coroutine.
 */
namespace Torvane;

/// <summary>Swells and breathes out a cloud; while it draws breath the air is clear.</summary>
public sealed class Puffer : Component
{
    const float Swollen = 1.3f, Swelling = 0.7f;

    public Enemy enemy;
    public Transform visual;
    public Particles cloud;
    public QorBaseShot spit;
    public float thick = 4, thin = 2.2f;

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled()
    {
        // It may be disabled in mid-breath, so cloud and size are put back here.
        cloud.Stop();
        visual.LocalScale = Vector2.One;
    }

    IEnumerator<Wait> Live()
    {
        while (true)
        {
            visual.ScaleTo(Swollen, Swelling).With(Ease.OutQuad);
            yield return Swelling;
            // Frozen, it loses only the shot; the cloud comes all the same.
            if (GameManager.isPlaying && !enemy.checkFrozen)
                spit.Shot();
            cloud.Play();
            visual.ScaleTo(1, 0.3f);
            yield return thick;
            cloud.Stop();
            // With the next swelling, 2.2 + 0.7, the cloud is off for 2.9 seconds.
            yield return thin;
        }
    }
}
