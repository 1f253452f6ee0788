/*
 * Brings a bomb to a random spot on its side of the field and puts a blast in its place. Enabling
 * starts both the glide and the countdown. SetInfo only stores the damage, which is read when the
 * countdown ends, so it must be called before then.
 */
namespace Torvane;

/// <summary>Drifts to a place on its half of the field, and goes off.</summary>
public sealed class BombDrone9 : Component
{
    const int Drone = 9;

    public float time = 1.3f;                     // from its throw to the blast
    public SpriteRenderer imgBullet;

    float damage;

    public void SetInfo(float damage) => this.damage = damage;

    protected override void OnEnabled()
    {
        imgBullet.Picture = Atlas.Load("bullets/drone9", MiniShipController.SkinInBattle(Drone) is > 0 and var skin ? "skin" + skin : null);
        var side = Transform.Position.X >= 0 ? 1 : -1;
        Vector2 posStay = new(side * Rand.Range(0f, 3f), Rand.Range(-2f, 5f));
        // Either glide, 0.5 or 1 second, ends before the default 1.3 seconds are over.
        Transform.MoveTo(posStay, posStay.Y <= 0 ? 0.5f : 1).With(Ease.OutQuad);
        Run(Explode());
    }

    IEnumerator<Wait> Explode()
    {
        yield return time;
        SoundManager.Instance.PlaySoundFx("Small Explosion 2");
        PoolUtils.Spawn<BombDrone9Explose>("BombDrone9Explose", Transform.Position).SetInfo(damage);
        PoolUtils.Despawn(Transform, false);
    }
}
