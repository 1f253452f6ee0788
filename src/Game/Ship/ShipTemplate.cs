/*
 * Builds the ship as a tree of objects and gives its two main components the references they need.
 * Build makes the gun and the ship first, because the helpers for wings, kinds of ship and shields
 * write into the ship's fields while they make their branches. The result hangs under a scaled
 * canvas.
 */
namespace Torvane;

/// <summary>The player's ship with all that hangs on it. Its local units are the interface's.</summary>
static class ShipTemplate
{
    const float Start = -400;

    static readonly Look light = new() { Additive = 1 };

    [Template("Battle/Ship")]
    static SceneObject Build()
    {
        var gun = new PlayerController { flyInStartYoffset = 400 };
        WeaponParts.Mount(gun);
        var ship = new Player { explo = Content.Load("Ships/Explosion") };
        var host = new SceneObject("Player", Layers.Player, new(0, Start), tag: "Player")
        {
            ship,
            gun,
            new CircleCollider(14),
            Wings(ship),
            Ships(ship, gun),
            Shields(ship),
        };
        // The scale turns interface units into world units: the start at -400 lies 4 units below
        // the canvas's middle.
        return new SceneObject("ShipCanvas", scale: 0.01f) { host };
    }

    /// <summary>Every kind of ship; the player's choice is shown.</summary>
    static SceneObject Ships(Player ship, PlayerController gun)
    {
        var ships = new SceneObject("Ships");
        foreach (var shape in ShipShape.All)
        {
            // Numbers count from 1 and indexes from 0, so ship 7 has index 6 here and in
            // playerType, while ImageChange below gets the number 7 itself.
            var skins = new WKShipSkinController { shipIndex = shape.Number - 1, playerCtrl = gun };
            var one = new SceneObject("Ship" + shape.Number, active: false)
            {
                skins,
                new ImageChange { wkSkin = skins, checkSkinSpaceship = true, indexCheck = shape.Number, notUi = true },
            };
            // The array must have room for the highest number in ShipShape.All, since the number
            // and not the loop's count picks the place.
            ship.playerType[shape.Number - 1] = one;
            ships.Add(one);
        }
        return ships;
    }

    static SceneObject Wings(Player ship)
    {
        var wings = new SceneObject("Wings");
        ship.wingContainer = wings.Transform;
        return wings;
    }

    static SceneObject Shields(Player ship) => new("Shields")
    {
        (ship.safeZone = Bubble("SafeZone", 210, Color.White)),
    };

    /// <summary>
    /// The bubble swells past its size to 1.08, settles at 1 and goes on to Breathe. That clip
    /// begins and ends at scale 1 and turn 0, so neither the change of clip nor the loop makes a
    /// jump.
    /// </summary>
    static SceneObject Bubble(string name, float size, Color tint) => new(name, active: false)
    {
        new SpriteRenderer("ships/bubble") { Size = new(size, size), Color = tint, Order = 8 },
        new Animator { new Clip("Show", 0.25f).Scale("", (0, 0.3f), (0.16f, 1.08f), (0.25f, 1)).Next("Breathe"), new Clip("Breathe", 1.6f, loop: true).Scale("", (0, 1), (0.8f, 1.04f), (1.6f, 1)).Turn("", (0, 0), (0.8f, 3), (1.6f, 0)) },
    };
}
