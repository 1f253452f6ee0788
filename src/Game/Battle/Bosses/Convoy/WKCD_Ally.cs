/*
 * Keeps the health of the escorted ship and reports the loss to the minigame when it runs out.
 * Each frame it looks for enemy bullets within its radius and passes their damage to Hurt, which
 * sinking boxes call too.
 */
namespace Torvane;

/// <summary>A ship that the player has to bring through. Bullets that hit it are gone, and cost it what they would do.</summary>
public sealed class WKCD_Ally : Component
{
    static readonly List<Hit> found = [];

    public WKMinigame_ConvoyDefense game;
    public WKProgressBar bar;
    public WKRandomExpDestruction wreck;
    public float maxHp = 16, radius = 0.42f;

    public float hp { get; private set; }

    public void Mend()
    {
        hp = maxHp;
        bar.progress = 1;
    }

    public void Hurt(float damage)
    {
        // Several bullets can land in one frame; those after the fatal one must not set off the
        // wreck again.
        if (hp <= 0)
            return;
        hp -= damage;
        bar.progress = Math.Max(0, hp / maxHp);
        SoundManager.instance.PlaySoundFx("Hit Metal", 0.5f);
        if (hp > 0)
            return;
        wreck?.StartExploding();
        game.Lose();
    }

    protected override void OnEnabled() => Mend();

    protected override void OnFrame()
    {
        Physics.OverlapCircle(Transform.Position, radius, Layers.Mask(Layers.EnemyBullet), found);
        foreach (var hit in found)
            if (hit.Collider.Get<EBull>() is { } bullet)
            {
                // A bullet with damage 0.25 still costs 1, so 16 weak hits use up the default
                // health.
                Hurt(Math.Max(1, bullet.damage));
                bullet.HitFlore();
            }
    }
}
