/*
 * Assembles the player's ship as one tree under a canvas of scale 0.01, so 100 local units make
 * one world unit. Build makes the Player and its PlayerController first and passes them to the
 * section methods. These create the child objects and store them in fields of those two, which is
 * how the game code reaches them later. The looks come from ShipLooks, the explosion and the front
 * shield from templates loaded by path.
 */
namespace Torvane;

/// <summary>The player's ship with all that hangs on it. Its local units are the interface's.</summary>
static class ShipTemplate
{
    /// <summary>
    /// Under the canvas scale these become -4 and 0.14 in the world. HitSpot gets the same radius
    /// as the collider.
    /// </summary>
    const float Start = -400, HitRadius = 14;

    static Color Night => Color.Hex("#060A1C").Fade(0.75f);

    [Template("Battle/Ship")]
    static SceneObject Build()
    {
        var gun = new PlayerController { flyInStartYoffset = 400 };
        var ship = new Player { explo = Content.Load("Ships/Explosion") };
        var host = new SceneObject("Player", Layers.Player, new(0, Start), tag: "Player")
        {
            ship,
            gun,
            new PlayerNImpact { player = ship, playerController = gun },
            new CircleCollider(HitRadius),
            Wings(ship),
            Ships(ship, gun),
            Shields(ship),
            Effects(ship, gun),
            Texts(ship),
            Pulse(ship),
            Bars(ship),
            HitSpot.Build(HitRadius),
        };
        // The controller gets this empty container together with the template for its shield.
        // Layer and tag are those of the lent beads and the merge guard.
        var front = new SceneObject("Front", Layers.Breaker, tag: "shield");
        (gun.frontShieldContainer, gun.frontShieldTemplate) = (front.Transform, Content.Load("Ships/FrontShield"));
        host.Add(front);
        WeaponParts.Mount(gun);
        return new SceneObject("ShipCanvas", scale: 0.01f) { host };
    }

    /// <summary>Every kind of ship; the player's choice is shown.</summary>
    static SceneObject Ships(Player ship, PlayerController gun)
    {
        var ships = new SceneObject("Ships");
        foreach (var model in ShipModel.All)
        {
            // shipIndex counts from 0 and the model's Number from 1: ship 3 has index 2 here and
            // in playerType, but 3 in indexCheck.
            var skins = new WKShipSkinController { shipIndex = model.Number - 1, playerCtrl = gun };
            var one = new SceneObject("Ship" + model.Number, active: false)
            {
                skins,
                new ImageChange { wkSkin = skins, checkSkinSpaceship = true, indexCheck = model.Number, notUi = true },
            };
            // The slot must exist already; nothing here makes playerType larger.
            ship.playerType[model.Number - 1] = one;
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

    /// <summary>
    /// Each entry fills a field and hangs up the same object. Looks that come back as Particles or
    /// Animator are hung by Host, which brings their child parts along. The call for safeZone also
    /// fills secondBubble.
    /// </summary>
    static SceneObject Shields(Player ship) => new("Shields")
    {
        (ship.safeZone = ShipLooks.SafeZone(out ship.secondBubble)),
        (ship.safeSpaceShip8 = ShipLooks.Ship8()),
        (ship.safeSpaceShip12 = ShipLooks.Ship12()),
        (ship.thunderFx = ShipLooks.Thunder()),
        (ship.goldenWingsEff = ShipLooks.HawkWings()),
        (ship.cooldownGolden = ShipLooks.HawkRing()),
        (ship.chickenWingShield = ShipLooks.ChickenWings()).Host,
        (ship.ship10ShieldBuff = ShipLooks.LentBeads()).Host,
        (ship.shieldBubble = ShipLooks.Bubble()).Host,
        (ship.bubbleExplosion = ShipLooks.BubbleBurst()).Host,
        (ship.fxBarrier = ShipLooks.Barrier()).Host,
        (ship.fxBarrierExplosion = ShipLooks.BarrierBurst()).Host,
        (ship.psChronosphere = ShipLooks.Chronosphere()).Host,
        (ship.psChronosphereRelease = ShipLooks.ChronosphereRelease()).Host,
    };

    /// <summary>
    /// Same pattern as Shields, with the fields split between player and controller. IceBlock is
    /// called twice because srFrozenBlock and frozenSpr need separate renderers under different
    /// parents.
    /// </summary>
    static SceneObject Effects(Player ship, PlayerController gun) => new("Effects")
    {
        (ship.fxSuper = ShipLooks.Super()).Host,
        (ship.fxTakeBonus = ShipLooks.Pickup()).Host,
        (ship.fxLaserBoost = ShipLooks.LaserBoost()).Host,
        (ship.skinEffect = ShipLooks.Sparkle()),
        (ship.empBlast = ShipLooks.Blast()),
        Turret(ship),
        (ship.fxUpgradeBullet = ShipLooks.Upgrade()),
        (ship.fxElectric = ShipLooks.Electric()).Host,
        (ship.flameColumnIndicator = ShipLooks.Arming()),
        (gun.fxMerge = ShipLooks.Merge()),
        (gun.psEBomb = ShipLooks.Charged()).Host,
        (gun.psDragonfireBomb = ShipLooks.Embers()).Host,
        (gun.fxBeFrozen = ShipLooks.Poison()),
        (ship.psTempBurned = ShipLooks.Burned()).Host,
        (ship.psTempChilled = ShipLooks.Chilled()).Host,
        (ship.psTempFrozen = ShipLooks.Frozen()).Host,
        new SceneObject("IceBlock", active: false) { (ship.srFrozenBlock = ShipLooks.IceBlock()) },
        (ship.frozenSpr = new("FrozenMove", active: false) { ShipLooks.IceBlock() }),
        Evolved(ship),
        ShipLooks.Shine(),
    };

    static SceneObject Turret(Player ship)
    {
        var light = new Look { Additive = 1 };
        // Must come before the turret, which takes fxMuzzle from it; the turret's transform is
        // handed back further down. Beam and sparks are sized in tenths, unlike the scan ring and
        // the gun, whose sizes are in the ship's local units.
        ship.pointDefence = new()
        {
            lrLaser = new("engine/beam", 0.16f) { Color = Color.Hex("#BFF3FF"), Look = light, On = false },
            fxProjExp = new("engine/spark")
            {
                PlayOnEnable = false, From = Emitter.Circle(), Lifetime = (0.1f, 0.25f), Speed = (1, 4), Size = (0.1f, 0.25f), Look = light,
            },
            fxScan = new("Scan", active: false)
            {
                new SpriteRenderer("engine/ring") { Size = new(300), Color = Color.Hex("#5CD6FF").Fade(0.35f), Look = light, Order = -2 },
            },
            fxMuzzle = new("engine/flare")
            {
                PlayOnEnable = false, Lifetime = (0.05f, 0.1f), Size = (0.25f, 0.4f), StartColor = Color.Hex("#BFF3FF"), Look = light, Order = 13,
            },
        };
        var turret = new SceneObject("Turret", active: false)
        {
            new SpriteRenderer("ships/escort/gun") { Size = new(22, 50), Order = 12 }, new SceneObject("Muzzle", at: new(0, 40)) { ship.pointDefence.fxMuzzle },
        };
        ship.pointDefence.turret = turret.Transform;
        return new("PointDefence")
        {
            ship.pointDefence, ship.pointDefence.lrLaser, ship.pointDefence.fxScan, turret, new SceneObject("Burst") { ship.pointDefence.fxProjExp },
        };
    }

    /// <summary>One effect for them all.</summary>
    static SceneObject Evolved(Player ship)
    {
        var evolved = ShipLooks.Evolved();
        // All slots share one effect, so stopping it through one slot stops it for the others.
        // Fill needs the array at its final length; it creates no slots.
        Array.Fill(ship.evolveEffects, evolved);
        return evolved.Host;
    }

    /// <summary>What an elemental shield sends out: it touches each enemy once, and hurts it little.</summary>
    static SceneObject Pulse(Player ship)
    {
        // Reach is in world units: times 100 it gives the collider a radius of 500 under the
        // canvas scale of 0.01.
        const float Reach = 5, Length = 0.6f;
        ship.shieldPulseBulletCtrl = new() { dmg = 5, hasSpriteRenderer = false, destroyedOnHit = false, reHitSameTarget = false, destroyOffScreen = false };
        // Rest loops with no tracks, so the area stays off until Pulse is played. Pulse turns it
        // on, grows the collider from 50 to 500 units in 0.6 seconds, fast at first, then turns it
        // off and goes back to Rest. The two waves are separate particle systems that need their
        // own play call.
        return new("Pulse")
        {
            (ship.shieldPulse_anim = new()
            {
                new Clip("Rest", 1, loop: true),
                new Clip("Pulse", Length).Show("Area", (0, true), (Length, false)).Scale("Area", (0, 0.1f), (Length, 1)).With(Ease.OutQuad).Next("Rest"),
            }),
            new SceneObject("Area", Layers.PlayerBullet, tag: "bull", active: false) { ship.shieldPulseBulletCtrl, new CircleCollider(Reach * 100) },
            (ship.shieldPulseIce_ps = ShipLooks.Pulse(cold: true)).Host,
            (ship.shieldPulseFire_ps = ShipLooks.Pulse(cold: false)).Host,
        };
    }

    /// <summary>They turn about the ship, so that both have room below it.</summary>
    static SceneObject Bars(Player ship)
    {
        // Set before the bars are built, since the Evolve bar takes its first colour from index 1.
        ship.evolve_prog_colors = [Night, Color.Hex("#B06CFF"), Color.Hex("#3A1A6A").Fade(0.85f), Color.Hex("#DDFBFF")];
        return new("Bars")
        {
            Bar("ShieldPulse", Color.Hex("#18E0FF"), out ship.shieldPulse_prog, out _, out _),
            Bar("Evolve", ship.evolve_prog_colors[1], out ship.evolveActivateProg, out ship.evolve_prog_bg, out ship.evolve_prog_fill),
        };
    }

    static SceneObject Bar(string name, Color color, out WKProgressBar bar, out SpriteRenderer ground, out SpriteRenderer light)
    {
        const float Width = 62, Height = 5, Below = -92;
        ground = new(Width + 4, Height + 4, Night) { Order = 10 };
        light = new(Width, Height, color) { Order = 11 };
        // Fill is a pivot at the left edge and its light sits half a width to the right, so
        // scaling Fill shortens the bar from the right. At half scale the light reaches from -31
        // to 0.
        var fill = new SceneObject("Fill", at: new(-Width / 2, Below)) { new SceneObject("Light", at: new(Width / 2, 0)) { light } };
        return new(name, active: false)
        {
            (bar = new() { useScale = true, tFill = fill.Transform }),
            new SceneObject("Ground", at: new(0, Below)) { ground },
            fill,
        };
    }

    /// <summary>Short texts about the ship: seconds of the bubble and of a glitch, and how many shields it has caught.</summary>
    static SceneObject Texts(Player ship)
    {
        var number = Text(new(16, 140), out ship.txtChickenNum);
        // Text hands its object back inactive. This one is turned on because its parent Caught
        // decides whether it shows.
        number.SetActive(true);
        ship.chickenIcon = new("Caught", active: false)
        {
            new SceneObject("Icon", at: new(-14, 140)) { new SpriteRenderer("ui/icons/shield") { Size = new(28), Order = ShipModel.TextOrder } }, number,
        };
        return new("Texts") { Text(new(0, -104), out ship.txtCountDown), Text(new(0, 112), out ship.txtGlitchTime), ship.chickenIcon };
    }

    /// <summary>
    /// The label starts empty and hidden, so showing it takes both a text and an active Host.
    /// </summary>
    static SceneObject Text(Vector2 at, out Label label)
    {
        label = new("", 24, Color.Hex("#DDFBFF")) { Outline = 2, Order = ShipModel.TextOrder };
        label.Host.Transform.LocalPosition = at;
        label.Host.SetActive(false);
        return label.Host;
    }
}
