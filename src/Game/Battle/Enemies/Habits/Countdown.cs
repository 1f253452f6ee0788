/*
 * The end of the enemy's flight starts nine seconds and switches the gun on; OnFrame then turns
 * the hand, pulses and ticks near the end, and finally sets the anger. OnDisabled puts it all back
 * for the next use.
 */
namespace Torvane;

/// <summary>A clock that makes its enemy furious when it has run out.</summary>
public sealed class Countdown : Component
{
    const float Round = 9, LastSeconds = 2.4f;

    public Enemy enemy;
    public SceneObject gun;
    public Transform hand, visual;

    /// <summary>
    /// Infinity means not yet started, zero or less already run out; OnFrame ignores both, so the
    /// anger is set once per round.
    /// </summary>
    float left = float.PositiveInfinity;

    protected override void OnWake() => enemy.eFly.OnEndMove += () =>
    {
        left = Round;
        gun.SetActive(true);
    };

    protected override void OnDisabled()
    {
        enemy.SetAngry(false);
        gun.SetActive(false);
        visual.LocalScale = new(1);
        left = float.PositiveInfinity;
    }

    protected override void OnFrame()
    {
        if (left is float.PositiveInfinity or <= 0)
            return;
        var before = left;
        left -= Time.Delta;
        hand.LocalRotation = 360 * left / Round;
        if (left > LastSeconds)
            return;
        visual.LocalScale = new(1 + 0.12f * MathF.Abs(MathF.Sin(left * 7)));
        // Ticks at each half second: from 1.52 to 1.49 the doubled ceilings go from 4 to 3.
        if (MathF.Ceiling(before * 2) != MathF.Ceiling(left * 2))
            SoundManager.instance.PlaySoundFx("Warning Tick", 0.4f);
        if (left > 0)
            return;
        visual.LocalScale = new(1.2f);
        enemy.SetAngry(true);
    }
}
