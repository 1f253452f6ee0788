/*
 * Builds the roguelite ship from a table of pictures and shows as many of them as its class
 * allows. Build mounts every part once, whatever the class, and SetShipClass then only switches
 * parts on and off. PlayAnim runs the intro through Unfold and the recoil and muzzle flash of a
 * volley, while ShowArmor moves a ring that hangs beside the hull. Menus skip the scene objects
 * and take flat pictures from PictureOf, which reads the same table.
 */
using static Torvane.ShipStatsManager;

namespace Torvane;

/// <summary>The ship of the roguelite mode: a bare hull that has one part more for each weapon that is unlocked.</summary>
public class ShipTransformController : Component
{
    public enum ANIM { INTRO, IDLE, FIRE }

    const float Unfolding = 0.5f, Between = 0.06f, Recoil = 0.08f, FlashTime = 0.12f;

    /// <summary>By picture: from which class on it is there, and how high it lies. Those of a pair are drawn for the right side.</summary>
    static readonly (string Picture, SHIP_CLASS From, int Order, bool IsPair)[] parts =
    [
        ("tube", SHIP_CLASS.B, 1, true), ("wing-2", SHIP_CLASS.C, 1, true), ("side-gun", SHIP_CLASS.SSR, 2, true),
        ("missile", SHIP_CLASS.A, 2, true), ("wing", SHIP_CLASS.H, 3, true),
        ("gun-2", SHIP_CLASS.SS, 3, false), ("gun", SHIP_CLASS.E, 4, false), ("hull", SHIP_CLASS.H, 5, false),
        ("armor", SHIP_CLASS.G, 6, false), ("armor-2", SHIP_CLASS.SSS, 7, false),
        ("core", SHIP_CLASS.D, 8, true), ("shield", SHIP_CLASS.S, 9, false),
    ];

    static readonly Look light = new() { Additive = 1 };

    public bool isGameplay = true;
    public SpriteRenderer muzzle;

    /// <summary>
    /// Filled by Build with each part and the class it needs. A pair stands here twice, so the 12
    /// rows of the table give 18 entries.
    /// </summary>
    readonly List<(SceneObject Part, SHIP_CLASS From)> mounted = [];
    ShipLean lean;
    SpriteRenderer armor;
    SceneObject look;

    /// <summary>As menus show it.</summary>
    public static IEnumerable<PicturePart> PictureOf(SHIP_CLASS shipClass) =>
        parts.Where(part => part.From <= shipClass).OrderBy(static part => part.Order).SelectMany(static part =>
        part.IsPair
            ? new PicturePart[] { new("run/ships/run/" + part.Picture, FlipX: true), new("run/ships/run/" + part.Picture) }
            : [new("run/ships/run/" + part.Picture)]);

    /// <summary>
    /// Relies on the order of SHIP_CLASS, from H as 0 to SSR as 10: a part stays on for its own
    /// class and all later ones.
    /// </summary>
    public void SetShipClass(SHIP_CLASS shipClass)
    {
        foreach (var (part, from) in mounted)
            part.SetActive(shipClass >= from);
        // The more parts, the smaller the ship in play: H is drawn at 0.95, A at 0.89 and SSR at
        // 0.85. Elsewhere the scale is left to whoever placed the ship.
        if (isGameplay)
            Transform.LocalScale = new(0.95f - 0.01f * (int)shipClass);
    }

    /// <summary>The parts unfold at the start of a run; a volley flashes at the bow and pushes the ship back.</summary>
    public void PlayAnim(ANIM anim, Action then = null)
    {
        if (anim == ANIM.FIRE)
        {
            lean.Kick(Recoil);
            muzzle.Alpha = 1;
            muzzle.FadeTo(0, FlashTime);
        }
        // FIRE and IDLE don't wait: the callback runs at once, even while the flash still fades.
        // Only INTRO holds it back until the parts have unfolded.
        if (anim != ANIM.INTRO)
        {
            then?.Invoke();
            return;
        }
        After(Unfold(mounted.Select(static one => one.Part)), () => then?.Invoke());
    }

    /// <summary>One part after the other.</summary>
    /// <returns>How long it takes.</returns>
    internal static float Unfold(IEnumerable<SceneObject> parts)
    {
        var delay = 0f;
        foreach (var part in parts)
        {
            // Only the sign is read from the present scale, so a mirrored part stays mirrored, and
            // one caught half unfolded still ends at full size.
            var full = new Vector2(part.Transform.LocalScale.X < 0 ? -1 : 1, 1);
            part.Transform.LocalScale = full * 0.2f;
            part.Transform.ScaleTo(full, Unfolding).With(Ease.OutBack).Delay(delay);
            delay += Between;
        }
        // One Between longer than the last part needs: 18 parts give 0.5 + 18 * 0.06 = 1.58, while
        // the last is done at 1.52. Hidden parts count too, as the intro passes all that are
        // mounted.
        return Unfolding + delay;
    }

    /// <summary>
    /// Hides the hull with its flames and muzzle but not the object that holds this component,
    /// which stays active.
    /// </summary>
    public void Explode() => look.SetActive(false);

    /// <summary>A ring of light round the ship, as long as it has plates.</summary>
    public void ShowArmor(bool on)
    {
        const float Time = 0.2f, Alpha = 0.33f;
        // Ends a fade that is still running, so that hiding and showing in quick succession don't
        // both pull at the alpha.
        Tweens.Stop(armor);
        armor.FadeTo(on ? Alpha : 0, Time);
        if (!on)
            return;
        armor.Transform.LocalScale = new(1.75f);
        armor.Transform.ScaleTo(1, Time).With(Ease.OutQuart);
    }

    internal static SceneObject Build(out ShipTransformController ship)
    {
        // The lean must exist before the loops below, which hand it the flames.
        ship = new() { lean = new() };
        SceneObject body = new("Body"), left = new("Left"), right = new("Right");
        foreach (var (picture, from, order, isPair) in parts)
            foreach (var side in isPair ? new[] { left, right } : [body])
            {
                var part = new SceneObject(picture) { new SpriteRenderer("run/ships/run/" + picture) { Order = order } };
                // The mirroring lives in the scale of the part itself, where Unfold looks for it.
                if (side == left)
                    part.Transform.LocalScale = new(-1, 1);
                side.Add(part);
                ship.mounted.Add((part, from));
            }
        foreach (var x in new[] { -0.16f, 0.16f })
        {
            var flame = new SceneObject("Flame", at: new(x, -1.05f)) { new SpriteRenderer("ships/flame") { Look = light } };
            ship.lean.flames.Add(flame.Transform);
            body.Add(flame);
        }
        // Starts with no alpha and is seen only when PlayAnim sets it to 1 for a volley.
        body.Add(new SceneObject("Muzzle", at: new(0, 1.3f))
        {
            (ship.muzzle = new("engine/glow") { Size = new(1, 1.4f), Color = Ink.Cyan.Fade(0), Look = light, Order = 9 }),
        });
        body.Add(left);
        body.Add(right);
        (ship.lean.body, ship.lean.left, ship.lean.right) = (body.Transform, left.Transform, right.Transform);
        ship.armor = new("engine/ring") { Size = new(2.1f), Color = Ink.Cyan.Fade(0), Look = light, Order = 9 };
        // Armor is a sibling of Look, so neither the half scale of the hull nor Explode touches
        // the ring.
        return new("Hull") { ship, new SceneObject("Armor") { ship.armor }, (ship.look = new("Look", scale: 0.5f) { ship.lean, body }) };
    }
}
