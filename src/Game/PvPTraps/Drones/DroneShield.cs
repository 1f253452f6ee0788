/*
 * Runs a single pass of the shield, about 9 seconds long. Furnish hangs the hidden shield on the
 * host, Act shows, moves and hides it again, and ShotEater destroys the bullets that touch it
 * meanwhile.
 */
namespace Torvane;

/// <summary>A shield that wanders from side to side below the drone and swallows the ship's shots. The drone fires on behind it.</summary>
sealed class DroneShield : DroneTrick
{
    const float Rests = 3, Moves = 3, Side = 3, Below = 1.4f, Radius = 0.9f;

    SceneObject transShield;

    protected override void Furnish(SceneObject host) => host.Add(transShield = new("Shield", Layers.Wall, active: false)
    {
        new CircleCollider(Radius), new ShotEater(), new SpriteRenderer("rivals/traps/enemy-shield") { Size = new(Radius * 2.1f), Order = 34 },
    });

    protected override IEnumerator<Wait> Act()
    {
        transShield.SetActive(false);
        yield return Wait.Frame;
        var shield = transShield.Transform;
        // A tween left from an earlier run would pull the shield away from its start at (0, 3.2).
        Tweens.Stop(shield);
        shield.Position = new(0, 4.6f - Below);
        transShield.SetActive(true);
        yield return Rests;
        shield.MoveXTo(-Side, Moves).With(Ease.Linear);
        yield return Moves;
        // This leg is 6 units in the same 3 seconds, so the shield moves twice as fast as on the
        // first leg of 3 units.
        shield.MoveXTo(Side, Moves).With(Ease.Linear);
        yield return Moves;
        BulletController.SpawnImpact("EffHitBull10", shield.Position, 0, ImpactType.BulletImpact, false, 1);
        transShield.SetActive(false);
    }

    sealed class ShotEater : Component
    {
        protected override void OnContactEnter(Collider other) => other.Host.Get<BulletController>()?.Destroy();
    }
}
