/*
 * Builds a hidden circle with its sprite once, in Furnish, and on each enabling lets Act play one
 * pass: fade in, wait, slide left, slide right, burst and hide. Furnish has to come first, since
 * Act works on the transform it stores.
 */
namespace Torvane;

/// <summary>A shield that wanders from side to side below the drone and stops the ship's shots. The drone fires on behind it.</summary>
sealed class DroneShield : DroneTrick
{
    const float Forms = 0.9f, Rests = 3, Moves = 3, Side = 3, Height = 3.2f, Radius = 0.9f;

    readonly CircleCollider solid = new(Radius);
    readonly SpriteRenderer look = new("rivals/traps/enemy-shield") { Size = new(Radius * 2.1f), Order = 34 };
    Transform transShield;

    protected override void Furnish(SceneObject host)
    {
        var shield = new SceneObject("Shield", Layers.Enemy, tag: "ShieldEnemy", active: false) { solid, look };
        transShield = shield.Transform;
        host.Add(shield);
    }

    protected override IEnumerator<Wait> Act()
    {
        Tweens.Stop(transShield);
        transShield.Position = new(0, Height);
        solid.On = false;
        look.Alpha = 0;
        transShield.Host.SetActive(true);
        look.FadeTo(1, Forms);
        yield return Forms;
        // Solid only when the 0.9 s fade is over. The next wait is shorter by the same 0.9, so the
        // first slide begins 3 s after the start.
        solid.On = true;
        yield return Rests - Forms;
        transShield.MoveXTo(-Side, Moves).With(Ease.Linear);
        yield return Moves;
        transShield.MoveXTo(Side, Moves).With(Ease.Linear);
        yield return Moves;
        BulletController.SpawnImpact("EffHitBull10", transShield.Position, 0, ImpactType.BulletImpact, false, 1);
        transShield.Host.SetActive(false);
    }
}
