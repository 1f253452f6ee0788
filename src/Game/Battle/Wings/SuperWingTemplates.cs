/*
 * Registers one template for each entry of WingLook and builds a wing from its look when that
 * template is used. Build makes a left and a right half, adds the lower feathers, motes, frost or
 * trail that the wing calls for, and wires them to a SuperWingController. Moves supplies the
 * clips, which address the halves by the names "Left" and "Right", so those names must stay the
 * same in both places. The controller scales the root while the clips scale and turn only the
 * halves, so the two do not overwrite each other.
 */
using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>The super wings, "Wings/WingNUMBER". They are made of light, so that a player still sees what flies at him behind them.</summary>
static class SuperWingTemplates
{
    const float Size = 42, Clear = 0.8f;
    const int Behind = -6;

    static readonly Look light = new() { Additive = 1 };

#pragma warning disable CA2255
    /// <summary>
    /// Runs when the module is initialized, so nobody has to call it for the templates to be
    /// registered.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Register()
    {
        for (var i = 0; i < WingLook.Count; i++)
        {
            // Each lambda needs its own copy. Had it captured i, every template would build with
            // the value that i has after the loop.
            var number = i + 1;
            Content.Add(new("Wings/Wing" + number, () => Build(number)));
        }
    }

    static SceneObject Build(int number)
    {
        var look = WingLook.Of(number);
        // These are Angel, Infinity and FireAndIce in SuperWings. SuperWingController tests the
        // same three numbers before it turns the frost on, so both lists must change together.
        var isFrosty = number is 3 or 7 or 13;
        var animator = Moves();
        // Only the main shape decides on a trail: wing 7 has one through its "crystals", but wing
        // 13, with crystals as its lower pair, has none.
        var wing = new SuperWingController { wingIndex = number, anim = animator, isNewWing = !isFrosty, isTrailWing = look.Shape is "blades" or "crystals" };
        SceneObject left = Half("Left", -1), right = Half("Right", 1);
        if (isFrosty)
        {
            left.Add(wing.FxFrostLeft = Frost(-1));
            right.Add(wing.FxFrostRight = Frost(1));
        }
        // Filling the list keeps the controller from collecting all particles below it when it
        // begins. It then lowers only the trails' RateOverDistance, from 9 to 2.25 at its default
        // factor of 0.25.
        if (wing.isTrailWing)
            wing.particles = [Trail(left, -1), Trail(right, 1)];
        return new("Wing" + number, scale: Size) { wing, animator, new SuperWingAnimEvent { superWingController = wing }, left, right };

        SceneObject Half(string name, int side)
        {
            var half = new SceneObject(name, at: new(side * 0.2f, 0)) { Feathers(look.Shape, side) };
            // LowerY is in picture units, so -46 becomes -0.46 here. As a child of the half, the
            // lower pair turns and scales along with it.
            if (look.Lower != null)
                half.Add(new SceneObject("Lower", at: new(0, WingLook.LowerY / 100), scale: WingLook.LowerSize) { Feathers(look.Lower, side) });
            if (look.Motes != null)
                half.Add(Motes(look.Motes, side));
            return half;
        }

        SpriteRenderer Feathers(string shape, int side) => new("wings/" + shape, look.Palette)
        {
            FlipX = side < 0, Order = Behind, Color = Color.White.Fade(Clear), Look = light,
        };
    }

    /// <summary>What drifts off it: stars, sparks, bubbles.</summary>
    static SceneObject Motes(string picture, int side) => new("Motes", at: new(side * 1.5f, 0.3f))
    {
        new Particles(picture)
        {
            // Gravity pulls outwards on both sides through the sign of side; rings drift up and
            // the other pictures down.
            Rate = 7, From = Emitter.Box(2.4f, 2.2f), Lifetime = (0.7f, 1.3f), Speed = 0,
            Gravity = new(side * 0.5f, picture == "engine/ring" ? 1 : -0.7f), Size = (0.12f, 0.32f), InWorld = false,
            Look = light, Order = Behind + 1, Colors = new Gradient(Color.White, Color.Hex("#8FD0FF")).Fade((0, 0), (0.25f, 0.9f), (1, 0)),
        },
    };

    /// <summary>
    /// Starts inactive; the controller activates it when the wing is enabled.
    /// </summary>
    static SceneObject Frost(int side) => new("Frost", at: new(side * 1.5f, 0.4f), active: false)
    {
        new Particles("engine/star")
        {
            Rate = 18, From = Emitter.Box(2.2f, 2), Lifetime = (0.7f, 1.2f), Speed = 0, Gravity = new(0, -1.2f), Size = (0.1f, 0.24f), InWorld = false,
            Look = light, Order = Behind + 1, Colors = new Gradient(Color.White, Color.Hex("#8FD0FF")).Fade((0, 0), (0.2f, 0.9f), (1, 0)),
        },
    };

    static Particles Trail(SceneObject wing, int side)
    {
        var trail = new Particles("engine/spark")
        {
            RateOverDistance = 9, From = Emitter.Circle(0.3f), Lifetime = (0.3f, 0.6f), Speed = 0, Size = (0.2f, 0.36f), Look = light, Order = Behind + 1,
            Colors = new Gradient(Color.White, Color.Hex("#2FC4FF")).Fade((0, 0.7f), (1, 0)),
        };
        // The trail has an object of its own because the controller switches its particles' host
        // on and off, which must not touch the feathers.
        wing.Add(new SceneObject("Trail", at: new(side * 2.4f, 0.8f)) { trail });
        return trail;
    }

    /// <summary>It unfolds, beats slowly, and opens wide for what some wings can do.</summary>
    static Animator Moves() => new()
    {
        new Clip("Unfold", 0.45f)
            .Turn("Left", (0, 70), (0.3f, -8), (0.45f, 0)).Turn("Right", (0, -70), (0.3f, 8), (0.45f, 0))
            .Scale("Left", (0, 0.15f), (0.3f, 1.06f), (0.45f, 1)).Scale("Right", (0, 0.15f), (0.3f, 1.06f), (0.45f, 1)).Next("Idle"),
        new Clip("Idle", 1.8f, loop: true).Turn("Left", (0, 0), (0.9f, 9), (1.8f, 0)).Turn("Right", (0, 0), (0.9f, -9), (1.8f, 0)),
        new Clip("Skill", 0.8f)
            .Turn("Left", (0, 0), (0.2f, -16), (0.8f, 0)).Turn("Right", (0, 0), (0.2f, 16), (0.8f, 0))
            .Scale("Left", (0, 1), (0.2f, 1.25f), (0.8f, 1)).Scale("Right", (0, 1), (0.2f, 1.25f), (0.8f, 1))
            .At(0.8f, (SuperWingAnimEvent e) => e.ResetAnimWhenFinish("Wing31Skill")).Next("Idle"),
        new FromAny("Skill", If.On("Wing31Skill")),
    };
}
