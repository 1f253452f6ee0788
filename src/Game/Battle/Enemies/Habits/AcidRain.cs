/*
 * While enabled, it shifts its object to a random spot along the top edge, fires one needle down
 * at a slight slant, and waits a random pause before the next.
 */
namespace Torvane;

/// <summary>A hazard of waves: drops fall through the whole field, thinly enough to fly between them.</summary>
public sealed class AcidRain : Component
{
    const float Top = 6.6f, Widest = 3.3f, Slant = 8;

    public QorBaseShot drop;
    public Between pause = (0.34f, 0.6f);

    [Template("Hazards/AcidRain")]
    static SceneObject Build()
    {
        var drop = new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 1, _WayNum = 1, _CenterAngle = 180 + Slant, _BulletSpeed = 3.2f, _InitialPooling = false,
        };
        return new("AcidRain") { drop, new AcidRain { drop = drop } };
    }

    protected override void OnEnabled() => Run(Fall());

    IEnumerator<Wait> Fall()
    {
        yield return 2;
        while (true)
        {
            // The whole object moves first, since the shot sits on it and so fires from the new
            // place.
            Transform.Position = new(Rand.Range(-Widest, Widest), Top);
            if (GameManager.isPlaying)
                drop.Shot();
            yield return Rand.Range(pause.Min, pause.Max);
        }
    }
}
