/*
 * The buoy glides to one side of the field, then Blink switches its light on and off for good. The
 * light object carries a jet target, so the jets' search can find the buoy only while it burns.
 * After each switch Turn makes the jets listed in the spawner search again.
 */
namespace Torvane;

/// <summary>A buoy that pretends to be the ship: while its light burns, jets hunt it.</summary>
sealed class Decoy : Component
{
    const float Lit = 6, Dark = 4, Aside = 2;

    public SceneObject call;
    public WKJetSpawner sky;

    [Template("Hazards/Decoy")]
    static SceneObject Build()
    {
        var light = new Look { Additive = 1 };
        var ink = Color.Hex("#5FDCFF");
        // Target mark, glow and rings share one object, so that a single switch changes what jets
        // find and what the player sees.
        var call = new SceneObject("Call", at: new(0, 0.3f), active: false)
        {
            new WKJetTarget { priority = 1 }, new SpriteRenderer("engine/glow") { Size = new(1.3f), Color = ink, Look = light, Order = 7 },
            new Particles("engine/ring")
            {
                Rate = 1.4f, From = Emitter.Circle(), Speed = 0, Lifetime = 1, Size = 2.4f, Sizes = new() { { 0, 0.1f }, { 1, 1 } },
                InWorld = false, Colors = new Gradient(Color.White, ink).Fade((0, 0.9f), (1, 0)), Look = light, Order = 6,
            },
        };
        // It launches nobody: whoever flies here asks it for his target.
        var sky = new WKJetSpawner { maxPlanes = 0 };
        return new("Decoy", at: new(0, 8)) { sky, new Decoy { call = call, sky = sky }, new SpriteRenderer("enemies/decoy") { Order = 5 }, call };
    }

    protected override void OnBegin()
    {
        // The glide takes 1.6 seconds and Blink waits 2, so the light first burns when the buoy
        // has arrived.
        Transform.MoveTo(new(Rand.Range(0, 2) == 0 ? -Aside : Aside, -0.6f), 1.6f).With(Ease.OutQuad);
        Run(Blink());
    }

    IEnumerator<Wait> Blink()
    {
        yield return 2;
        while (true)
        {
            call.SetActive(true);
            SoundManager.instance.PlaySoundFx("Lock On", 0.5f);
            Turn();
            yield return Lit;
            call.SetActive(false);
            Turn();
            yield return Dark;
        }
    }

    /// <summary>Whoever flies already turns round at once.</summary>
    void Turn()
    {
        foreach (var jet in sky.planes)
        {
            // The ship, or null without one, replaces the old target before the search, so no jet
            // holds on to a light that has just gone out.
            jet.target = PlayerController.Instance?.Transform;
            jet.FindNewTarget();
        }
    }
}
