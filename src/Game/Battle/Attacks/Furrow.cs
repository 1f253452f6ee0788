/*
 * Of puts a trail and a collider that follows it on one object; Cut starts and stops the trail,
 * and what the collider reports goes to Burn, which harms it as beam damage.
 */
namespace Torvane;

/// <summary>A glowing trail that kills the ship as long as it is seen.</summary>
public sealed class Furrow : Component
{
    public TrailRenderer trail;
    public WKTrailCollider edge;

    public bool IsCutting => trail.Emitting;

    /// <param name="width">Of what kills; its glow is wider.</param>
    public static SceneObject Of(Furrow furrow, float width, float lifetime)
    {
        // A deadly width of 0.5 gives a glow 1.2 wide.
        furrow.trail = new("engine/trail", width * 2.4f)
        {
            Emitting = false, Lifetime = lifetime, Order = 10, Look = new() { Additive = 0.7f },
            Widths = new() { { 0, 1 }, { 0.85f, 0.9f }, { 1, 0.4f } },
            Colors = new Gradient { { 0, Color.Hex("#FFE6E0") }, { 0.25f, Color.Hex("#FF5A7A") }, { 1, Color.Hex("#C01A6A") } }
                .Fade((0, 1), (0.9f, 0.9f), (1, 0)),
        };
        // The trail must exist by now, as the collider takes its shape from it. The mask limits it
        // to the player's layer.
        furrow.edge = new() { tr = furrow.trail, width = width, layer = Layers.Mask(Layers.Player), onCollide = static hits => Burn(hits) };
        return new("Furrow") { furrow, furrow.trail, furrow.edge };
    }

    public void Cut(bool isOn)
    {
        // Callers may ask for the cut every frame: the sound comes only at the change from off to
        // on.
        if (isOn && !trail.Emitting)
            SoundManager.instance.PlaySoundFx("Dash", 0.7f, 0.3f);
        trail.Emitting = isOn;
    }

    static void Burn(Hit[] hits)
    {
        foreach (var hit in hits)
            Harm.Do(hit.Collider, 1, DamageType.Beam, source: "Furrow");
    }
}
