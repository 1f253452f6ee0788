/*
 * Repeats one column of fire for as long as it is enabled. Live waits a random pause, picks a
 * place, shows the mark, then lets the fire and its heating area work. The object itself moves to
 * the chosen place and carries mark, area and fire with it. From one start to the next it takes
 * 6.9 to 8.3 seconds: the pause, then 1.4 of warning, 1.9 of fire and 0.4 of dying down.
 */
namespace Torvane;

/// <summary>A hazard of waves: here and there fire shoots up through the whole field. It does not hit, it heats, and nobody bears that for long.</summary>
public sealed class Vents : Component
{
    const float Widest = 3, Warning = 1.4f, Burning = 1.9f, Length = 13.6f;

    public Between pause = (3.2f, 4.6f);
    public Particles fire;
    public SceneObject mark, area;

    [Template("Hazards/Vents")]
    static SceneObject Build()
    {
        var fire = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 80, From = Emitter.Cone(2, 0.28f), Speed = (9, 12),
            Lifetime = (1, 1.3f), Size = (0.6f, 1), Order = 2, Look = BossKit.Light,
            Colors = new Gradient { { 0, Color.Hex("#FFF0B8") }, { 0.35f, Color.Hex("#FF8A2E") }, { 1, Color.Hex("#A01828") } }
                .Fade((0, 0.8f), (0.7f, 0.6f), (1, 0)),
        };
        var mark = Warnings.Line(Length, Color.Hex("#FF8A3A"));
        // WKFlameCollider turns the 36 degrees a second into a share for each physics step, and
        // halves it for a ship with a fire shield.
        var area = new SceneObject("Area", Layers.EnemyBullet, tag: Warnings.Tag, active: false)
        {
            new BoxCollider(0.5f, Length), new WKFlameCollider { tempPerSec = 36 },
        };
        // The fire starts half a length below the middle, at -6.8, and shoots up along the area.
        return new("Vents") { new Vents { fire = fire, mark = mark, area = area }, mark, area, new SceneObject("Fire", at: new(0, -Length / 2)) { fire } };
    }

    protected override void OnEnabled() => Run(Live());

    /// <summary>
    /// Live may stop at any of its waits, so all that it can have switched on is switched off here.
    /// </summary>
    protected override void OnDisabled()
    {
        mark.SetActive(false);
        area.SetActive(false);
        fire.Stop();
    }

    IEnumerator<Wait> Live()
    {
        while (true)
        {
            yield return Rand.Range(pause.Min, pause.Max);
            // Half the time it comes where the ship has settled down.
            var x = Rand.Range(0, 2) == 0 && PlayerController.Instance is { } ship ? ship.Transform.Position.X : Rand.Range(-Widest, Widest);
            // A ship at 3.4 brings the column to 3. The place is set before the mark shows and
            // does not change until the next round, so the ship has the whole warning to leave.
            Transform.Position = new(Math.Clamp(x, -Widest, Widest), 0);
            mark.SetActive(true);
            SoundManager.instance.PlaySoundFx("Warning Tick", 0.5f);
            yield return Warning;
            mark.SetActive(false);
            fire.Play();
            area.SetActive(true);
            SoundManager.instance.PlaySoundFx("Small Explosion 2", 0.6f);
            yield return Burning;
            fire.Stop();
            // The flames already in the air fly on after Stop, so the area goes on heating a
            // little longer.
            yield return 0.4f;
            area.SetActive(false);
        }
    }
}
