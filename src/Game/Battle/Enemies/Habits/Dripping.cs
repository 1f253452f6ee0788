/*
 * Live waits and calls Drop with a place near the enemy, over and over while enabled. Drop is
 * static and needs no component: it marks the place, sends a drop there in an arc, and turns it
 * into a sticky blob on landing. Mark, drop and blob come from the pool by the names of the
 * templates below. The blob runs on its own from there, and its end sets off an area blast.
 */
namespace Torvane;

/// <summary>Lets drops fall to places that are marked first; each becomes a blob that holds the ship until it bursts.</summary>
public sealed class Dripping : Component
{
    const float Falling = 1.1f, BlastRange = 0.95f;

    public Enemy enemy;
    public Between pause = (4.5f, 6.5f);

    protected override void OnEnabled() => Run(Live());

    IEnumerator<Wait> Live()
    {
        // A random first wait keeps several of them from dripping in step.
        yield return Rand.Range(0.5f, 3f);
        while (true)
        {
            // Only the sideways place follows the enemy, and it is kept inside the field: 2.5 with
            // a roll of 1 would be 3.5 and becomes 2.9. The height is rolled freely in the lower
            // part.
            if (GameManager.isPlaying && enemy.hp > 0 && !enemy.isHelpless)
                Drop(enemy.wrapper.Position, new(Math.Clamp(enemy.wrapper.Position.X + Rand.Range(-1.4f, 1.4f), -2.9f, 2.9f), Rand.Range(-4.8f, -1.5f)));
            yield return Rand.Range(pause.Min, pause.Max);
        }
    }

    /// <summary>For whoever drips.</summary>
    public static void Drop(Vector2 from, Vector2 to)
    {
        // Mark and jump last equally long, so the mark goes as the drop lands.
        PoolUtils.Despawn(PoolUtils.Spawn("BlobMark", to), Falling);
        var drop = PoolUtils.Spawn("BlobDrop", from);
        drop.LocalScale = Vector2.One;
        drop.JumpTo(to, 0.8f, 1, Falling).With(Ease.Linear).Then(() =>
        {
            PoolUtils.Despawn(drop, false);
            // Asked on landing and not at the start, so a drop still in the air when play ends
            // leaves no blob.
            if (GameManager.state == GameManager.State.Playing)
                PoolUtils.Spawn("StickyBlob", to);
        });
        SoundManager.instance.PlaySoundFx("Enemy Shot 3", 0.5f);
    }

    [Template("Pools/BlobMark")]
    static SceneObject Mark() => Warnings.Spot(1.5f, "BlobMark");

    [Template("Pools/BlobDrop")]
    static SceneObject Falls() => new("BlobDrop") { new SpriteRenderer("effects/blob") { Size = new(0.5f), Order = 34 } };

    /// <summary>Soft, and weak enough that a quick hand tears free of it at any time but the very last.</summary>
    [Template("Pools/StickyBlob")]
    static SceneObject Blob()
    {
        var skin = new MeshRenderer("effects/blob") { Order = 3 };
        var blob = new WKAttack_StickyBlob
        {
            blobRenderer = skin, stickyBlobMaterial = new(), meshSubdivisions = 12, meshSize = 1.7f,
            vertexInfluenceRadius = 1.1f, explosionHintColor = Color.Hex("#FFF0C0"),
            stickRadius = 0.95f, maxPullDistance = 1.6f, noShakeRadius = 1, pullStrength = 3.4f, stickiness = 1, breakFreeThreshold = 3.5f,
            explosionDelay = 4, maxGrowthFactor = 1.2f, pulseAmplitude = 0.07f, finalPulseFrequency = 5, fadeOut = true, fadeOutDuration = 0.2f,
        };
        var made = new SceneObject("StickyBlob", Layers.EnemyBullet, tag: Warnings.Tag) { skin, blob, new CircleCollider(0.85f) };
        blob.despawnTarget = made.Transform;
        // The position is read when it bursts, so the blast follows the blob if it has moved since
        // it landed.
        blob.onExplode = () => AreaBlast.At(blob.Transform.Position, 1, BlastRange, isEnemy: true);
        return made;
    }
}
