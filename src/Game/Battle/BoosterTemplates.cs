/*
 * Builds the ItemInGamePlay component together with the objects it switches. Build makes the three
 * bubbles first, since the component refers to them and the shield object holds them as children.
 * The shield and each bubble start inactive, so a bubble shows only when both it and its parent
 * have been switched on.
 */
namespace Torvane;

/// <summary>The boosters of a battle, with the shields that they put round the ship.</summary>
static class BoosterTemplates
{
    static readonly Look light = new() { Additive = 1 };

    [Template("Battle/Boosters")]
    static SceneObject Build()
    {
        SceneObject basic = Bubble("Basic", null, "#18E0FF"), elemental = Bubble("Elemental", "ice", "#5AA8FF"), dragon = Bubble("LA", "dragon", "#B45CFF");
        var boosters = new ItemInGamePlay
        {
            objShieldBasic = basic,
            objShieldElemental = elemental,
            objShieldLA = dragon,
            shieldObjs = [basic, elemental, dragon],
            dragonfireBomb = new(),
        };
        boosters.objShied = new SceneObject("Shield", active: false)
        {
            new Animator
            {
                // Grows past full size to 1.15 and settles at 1, which is where Breathe begins and
                // ends, so neither the handover nor the loop jumps.
                new Clip("Rise", 0.35f).Scale("", (0, 0.1f), (0.22f, 1.15f), (0.35f, 1)).Next("Breathe"),
                new Clip("Breathe", 1.8f, loop: true).Scale("", (0, 1), (0.9f, 1.05f), (1.8f, 1)).With(Ease.InOutSine),
            },
            basic,
            elemental,
            dragon,
            Elemental(),
            new SceneObject("Time", at: new(0, -0.3f), scale: 0.01f) { ShipLooks.CountDown() },
        };
        return new SceneObject("Boosters")
        {
            boosters,
            boosters.objShied,
            new SceneObject("DragonfireBomb", active: false) { boosters.dragonfireBomb },
        };
    }

    /// <summary>What the shield of an element does besides.</summary>
    static SceneObject Elemental()
    {
        // Both sets have PlayOnEnable off, so switching the shield on does not start them; the
        // WKElementalShield holds the references to do it. The sign of the last number sets the
        // drift: fire is pulled up, ice down.
        Particles fire = Round("engine/spark", "#FFE9A8", "#FF5A1F", 2.4f), ice = Round("engine/star", "#FFFFFF", "#5AA8FF", -0.6f);
        return new("Element") { new WKElementalShield { psShieldFire = fire, psShieldIce = ice }, new SceneObject("Fire") { fire }, new SceneObject("Ice") { ice } };

        static Particles Round(string picture, string from, string to, float rise) => new(picture)
        {
            PlayOnEnable = false, Rate = 46, From = Emitter.Circle(1, 1), Lifetime = (0.35f, 0.7f), Speed = (0.05f, 0.3f), Gravity = new(0, rise), Size = (0.12f, 0.28f), InWorld = false,
            Colors = new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 0), (0.2f, 0.9f), (1, 0)), Look = light, Order = 10,
        };
    }

    /// <summary>
    /// The glow is 3.2 wide against 2.1 for the bubble, so it shows about 0.55 beyond the edge on
    /// each side. Its order of 2 puts it behind the bubble at 9, and the sparks at 10 lie in front
    /// of both.
    /// </summary>
    static SceneObject Bubble(string name, string palette, string color) => new(name, active: false)
    {
        new SpriteRenderer("battle/shield", palette) { Size = new(2.1f, 2.1f), Order = 9 },
        new SceneObject("Glow") { new SpriteRenderer("engine/glow") { Size = new(3.2f, 3.2f), Color = Color.Hex(color).Fade(0.35f), Look = light, Order = 2 } },
    };
}
