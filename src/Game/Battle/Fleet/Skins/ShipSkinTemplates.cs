/*
 * Registers a builder for each ship in each skin number, and again for costumes that are whole
 * skins, under paths that start with "ShipSkins/". When such a path is built, Build puts hull,
 * wings, flames, lights and clips together as one tree, and fills the lists of the WKShipSkin at
 * its root along the way. The local functions of Build share that skin, the palette and the relay,
 * so these must exist before a part is made. Costumes come last: an ordinary one is laid ready by
 * Dress, while a whole one is hung straight on the body.
 */
using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>The skins of the ships, "ShipSkins/SHIP/SKIN". A skin is a palette of its ship's pictures.</summary>
static class ShipSkinTemplates
{
    /// <summary>
    /// Skins are numbered 0 to 7. Build takes ShipModel.SkinLights by the same number, and a
    /// palette "skinNUMBER" for all but 0, so a higher count needs a light and a palette too.
    /// </summary>
    public const int Skins = 8;

    /// <summary>The seventh skin of a ship is a picture of light: one sees through it, and lines run over it.</summary>
    const int Mirage = 7;

    const float PictureUnit = 0.5f;         // pictures are drawn twice as large as a battle shows them
    /// <summary>
    /// The root is scaled up by this, so positions below it are divided by it: a place 30 units
    /// from the middle of the picture becomes 0.3.
    /// </summary>
    const float InterfaceUnits = 100;
    /// <summary>
    /// Paths that the clips follow down from the object "Look". They must match the names that
    /// Build gives its objects, or a clip finds nothing to move.
    /// </summary>
    const string Left = "Body/Left/Panel", Right = "Body/Right/Panel", Sweep = "Body/Sweep", Aura = "Body/Aura", Risen = "[Wings of light]", Wings = "Body/"
        + Risen;
    /// <summary>
    /// Where the sweeping light starts and ends on Y, and how bright the aura stands when "Evolve"
    /// hands over to "Evolved". Both clips use the same value, so that the light doesn't jump
    /// between them.
    /// </summary>
    const float Tail = -1.5f, Nose = 1.7f, Lit = 0.45f;

    /// <summary>
    /// One instance of each serves all ships and skins, so a change to its values at run time would
    /// show on all of them.
    /// </summary>
    static readonly Look light = new() { Additive = 1 }, white = new() { Flash = 1 };

    // The content must know them before a battle asks.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Register()
    {
        // Nothing is built here: the lambdas run when the content is asked for, and what is stored
        // now is a path and a way to build it.
        foreach (var model in ShipModel.All)
            for (var skin = 0; skin < Skins; skin++)
            {
                // A for loop has one variable for all its rounds. Without this copy the lambdas
                // would all see its last value, 8, which is no skin.
                var number = skin;
                Content.Add(new($"ShipSkins/{model.Number}/{skin}", () => Build(model, number)));
                // Ship 3 wears ZEL25 as a whole skin, so it gets "ShipSkins/3/ZEL25/0" to
                // "ShipSkins/3/ZEL25/7" besides its eight plain ones.
                foreach (var costume in CostumeLook.OfShip(model.Number).Where(static look => look.HasOwnPictures))
                    Content.Add(new($"ShipSkins/{model.Number}/{costume.Costume}/{skin}", () => Build(model, number, costume)));
            }
    }

    /// <param name="whole">A costume that is a whole skin: this one.</param>
    static SceneObject Build(ShipModel model, int number, CostumeLook whole = null)
    {
        // Skin 0 has a palette for its ship, such as "ship3"; the others, such as "skin2", go by
        // the same name on every ship.
        var palette = number == 0 ? $"ship{model.Number}" : "skin" + number;
        var skin = model.NewSkin(number);
        skin.hasVariants = number > 0;
        if (number == Mirage && whole == null)
            (skin.look.Tint, skin.look.Glitch) = (new(1.12f, 1.15f, 1.2f, 0.86f), new() { Amount = 0.05f, Scanlines = 0.5f, ColorShift = 0.5f });
        SceneObject left = Wing("Left", -1), right = Wing("Right", 1);
        var hull = Part("Hull", "hull", ShipModel.HullOrder);
        // Of the evolved form: a light that runs over the ship as it changes, and one that stays behind it.
        var body = new SceneObject("Body") { left, right, hull, Shine("Sweep", new(2.8f, 1.1f), 6), Shine("Aura", new(4.6f, 4.6f), 0) };
        // Without a whole costume the picture is null, and EvolvedWings falls back to the ship's
        // own. The object starts inactive, and the evolve clips show it by the path in Wings.
        body.Add(EvolvedWings.Make(Risen, model, whole?.PathOf(model, model.Risen.Picture), palette, ShipModel.SkinLights[number]));
        var lean = new ShipLean { body = body.Transform, left = left.Transform, right = right.Transform };
        foreach (var engine in ShipModel.Twins(model.Engines))
        {
            // ShipLean stretches the flame along Y with the pace, so its scale belongs to that
            // component and shouldn't be set elsewhere.
            var flame = new SceneObject("fire", at: engine / InterfaceUnits) { new SpriteRenderer("ships/flame") { Order = 1, Look = light } };
            body.Add(flame);
            lean.flames.Add(flame.Transform);
            skin.fxThrusters.Add(flame);
            skin.hideOnCloak.Add(flame);
        }
        // Made before the augments, because Augment adds an animator for its side to relay.sides.
        var relay = new WKSpaceshipAnimEvent();
        foreach (var side in new[] { -1, 1 })
            body.Add(Augment(side));
        // The order matters: hull, left and right take the first three places, and the extras
        // follow. The call of model.Dress below cuts the extras out with all[3..].
        List<SpriteRenderer> all = [hull.Get<SpriteRenderer>(), Panel(left), Panel(right)];
        foreach (var extra in model.Extras)
            foreach (var at in ShipModel.Twins([extra.At]))
            {
                var part = Part(extra.Picture, extra.Picture, extra.Order);
                part.Transform.LocalPosition = at / InterfaceUnits;
                all.Add(part.Get<SpriteRenderer>());
                // An extra on the left side is mirrored; one in the middle, at X 0, is not.
                all[^1].FlipX = at.X < 0;
                body.Add(part);
            }

        var animator = Moves();
        model.Animate(animator);
        // The clips with an empty path move this object, and their 0.5 is PictureUnit written out.
        // Whoever changes the constant must change Gesture1 and the evolve clips as well, or the
        // ship jumps in size when they play.
        var look = new SceneObject("Look", scale: PictureUnit) { animator, relay, lean, body };
        var glow = new WKSpriteGlowGroup { glowColor = skin.glow, glowBrightness = 0.32f, outlineWidth = 3, drawOutside = true };
        (skin.anim, skin.animEvent, skin.lean, skin.spriteGlowGroup, skin.flashMat) = (animator, relay, lean, glow, white);
        skin.outroDelay = 0; // the wings fold while it takes its run, and it is gone before the result comes
        // Muzzle and pieces stand beside "Look", not in it, so its scale, lean and clips don't
        // reach them. Both therefore bring in PictureUnit themselves.
        var host = new SceneObject(number.ToString(), scale: InterfaceUnits) { skin, look, glow, Flash(), Pieces() };
        model.Dress(new(model, skin, number, look, body, left, right, [.. all[3..].Select(static part => part.Transform)]));
        skin.GetBaseSRs();
        skin.BaseSrToCostumeSr();
        if (whole == null)
            foreach (var costume in CostumeLook.OfShip(model.Number).Where(static look => !look.HasOwnPictures))
                Dress(model, skin, costume, body, left, right);
        else
        {
            // The whole costume hangs on the body itself, not on an inactive object of its own, so
            // it shows from the start. Other costumes are not laid ready on such a skin.
            skin.isCostumeExtension = true;
            Hang(whole, model, body);
            skin.Paint(whole.Palette);
        }
        skin.GenFlash();
        // Hull, wing panels and extras get the outline; lights, flames and trinkets are not in the
        // list.
        glow.baseRenderers = [.. all];
        glow.CreateLayers();
        return host;

        // A whole costume has its own hull and wing, but PathOf sends any other picture back to
        // the ship's folder, so extras look the same with it.
        SceneObject Part(string name, string picture, int order) =>
            new(name) { new SpriteRenderer(whole?.PathOf(model, picture) ?? $"ships/{model.Number}/{picture}", palette) { Order = order, Look = skin.look } };

        // Faded to 0, so it is unseen until a clip raises it. Its order decides whether it lies
        // behind the ship, as the aura at 0, or over it, as the sweep at 6.
        SceneObject Shine(string name, Vector2 size, int order) =>
            new(name) { new SpriteRenderer("engine/glow") { Size = size, Color = ShipModel.SkinLights[number].Fade(0), Look = light, Order = order } };

        // The outer object leans, the inner one is moved by the clips.
        SceneObject Wing(string name, int side)
        {
            var panel = Part("Panel", "wing", ShipModel.WingOrder);
            panel.Get<SpriteRenderer>().FlipX = side < 0;
            if (whole == null)
                panel.Get<SpriteRenderer>().Picture = Atlas.Load($"ships/{model.Number}/wing", model.WingPalette(palette, side < 0));
            // The model gives the place of the right wing, and side mirrors it: X 40 becomes 0.4
            // on the right and -0.4 on the left. ShipLean scales this outer object while the clips
            // turn the panel, so neither overwrites the other.
            return new(name, at: model.Wing with { X = model.Wing.X * side } / InterfaceUnits) { panel };
        }

        SceneObject Augment(int side)
        {
            var shine = new SpriteRenderer("engine/glow") { Size = new(1.1f, 1.9f), Color = Color.Hex("#7FE9FF").Fade(0), Look = light, Order = 5 };
            var fin = new SceneObject("[Augment]", at: new(side * 0.62f, -1.02f), turn: side * -16, active: false)
            {
                new SpriteRenderer("ships/augment", palette) { Order = 1, Look = skin.look },
                new SceneObject("[Light]") { shine },
            };
            // It spreads while the ship is evolved.
            var (rest, open) = (side * -16, side * -38);
            // The right fin goes from -16 to -38 degrees, the left from 16 to 38. "Evolve" and
            // "Evolve_Out" start "Open" and "Close" by name through the relay.
            relay.sides.Add(new()
            {
                new Clip("Rest", 1).Turn("", (0, rest)), new Clip("Open", 0.5f).Turn("", (0, rest), (0.5f, open)).With(Ease.OutBack),
                new Clip("Close", 0.4f).Turn("", (0, open), (0.4f, rest)).Next("Rest"),
            });
            fin.Add(relay.sides[^1]);
            skin.augments.Add(fin);
            skin.augmentGlows.Add(shine);
            return fin;
        }

        SceneObject Flash()
        {
            // It lets nothing out itself, but playing it plays all below it.
            skin.muzzle = new() { Loop = false, PlayOnEnable = false };
            var flash = new SceneObject("Muzzle") { skin.muzzle };
            foreach (var muzzle in ShipModel.Twins(model.Muzzles))
            {
                var one = WeaponParts.Flash();
                // In "Look" the half scale would come from the parent; here it is multiplied in: a
                // muzzle at Y 80 lands at 0.4.
                one.Host.Transform.LocalPosition = muzzle * PictureUnit / InterfaceUnits;
                // Takes back the hundredfold scale of the root, which would otherwise blow up the
                // flash.
                one.Size *= 1 / InterfaceUnits;
                flash.Add(one.Host);
            }
            return flash;
        }

        // What is left of it: both wings, and splinters of the hull.
        SceneObject Pieces()
        {
            var pieces = new SceneObject("[Pieces]", scale: PictureUnit);
            foreach (var side in new[] { -1, 1 })
                Add($"ships/{model.Number}/wing", new(side * 0.4f, -0.5f), side < 0);
            // The splinters run from Y 1 down to -1 in steps of 0.4, in turn at X -0.15 and 0.15,
            // and use the three shard pictures twice.
            for (var i = 0; i < 6; i++)
                Add($"ships/shard-{i % 3 + 1}", new(i % 2 * 0.3f - 0.15f, 1 - i * 0.4f), i % 2 == 0);
            return pieces;

            void Add(string picture, Vector2 at, bool flipped)
            {
                // A white copy one order above the piece, so it hides it at first.
                // DestroyedShipPart destroys it a frame after PostExplode, and the coloured piece
                // shows.
                var heat = new SceneObject("[Heat]") { new SpriteRenderer(picture) { Order = 5, FlipX = flipped, Look = white } };
                var piece = new SceneObject("[Piece]", at: at, active: false)
                {
                    new SpriteRenderer(picture, palette) { Order = 4, FlipX = flipped }, new DestroyedShipPart { destroyOnExplode = [heat] }, heat,
                };
                skin.deadExpPieces.Add(piece);
                pieces.Add(piece);
            }
        }
    }

    /// <summary>Lays a costume ready: what it brings, and which parts it moves.</summary>
    static void Dress(ShipModel model, WKShipSkin skin, CostumeLook costume, SceneObject body, SceneObject left, SceneObject right)
    {
        // Inactive until the costume is worn, and with it the trinkets that Hang puts on it.
        var own = new SceneObject(costume.Costume.ToString(), active: false);
        if (costume.Costume == ShipCostume.VIP15)
        {
            // The list is copied at once, so it has the parts that sprShip holds now. Dress must
            // come after that list is filled.
            skin.customizableSpriteRenderers = [.. skin.sprShip.Select(static part => new CustomizableSpriteRenderer { spriteRenderer = part })];
            own.Add(skin.backdrop = Backdrop());
        }
        // Stored by the number of the costume, so the place in skin.costumes must match the enum.
        // The hull is found by the name it got in Build.
        own.Add(skin.costumes[(int)costume.Costume] = model.NewCostume(costume.Costume, own, body.Transform.Find("Hull").Host.Get<SpriteRenderer>()));
        body.Add(own);
        Hang(costume, model, own);
        foreach (var wing in new[] { left, right })
        {
            // The sign of X sends the wings apart: a gap of 12 moves the right one by 0.12 and the
            // left one by -0.12.
            if (costume.Gap != 0)
                skin.costumeTransforms.Add(new()
                {
                    costumeId = costume.Costume, transform = wing.Transform,
                    pos = new(Math.Sign(wing.Transform.LocalPosition.X) * costume.Gap / InterfaceUnits, 0),
                });
            // One above the hull but one below the trinkets, which Hang puts at HullOrder + 2.
            if (costume.WingsLieOver)
                skin.costumeSortings.Add(new() { costumeId = costume.Costume, spriteRenderer = Panel(wing), order = ShipModel.HullOrder + 1 });
        }
    }

    /// <summary>A star that goes down behind the ship.</summary>
    static SceneObject Backdrop() => new("Backdrop", active: false)
    {
        new SceneObject("[Sky]")
        {
            new SpriteRenderer("engine/glow") { Size = new(7.6f, 7.6f), Color = Color.Hex("#4A7BFF").Fade(0.75f), Look = light, Order = -3 },
        },
        new SceneObject("[Star]")
        {
            new SpriteRenderer("engine/ring") { Size = new(4.9f, 4.9f), Color = Color.Hex("#7FB4FF").Fade(0.55f), Look = light, Order = -2 },
        },
    };

    static void Hang(CostumeLook costume, ShipModel model, SceneObject on)
    {
        const int Order = ShipModel.HullOrder + 2;
        foreach (var trinket in costume.Trinkets)
            foreach (var at in trinket.Places(model))
                on.Add(TrinketMotion.Make(trinket, at / InterfaceUnits, Order));
    }

    /// <summary>
    /// The renderer sits on the panel inside the wing, and is found even while that is inactive.
    /// </summary>
    static SpriteRenderer Panel(SceneObject wing) => wing.InChildren<SpriteRenderer>(inactive: true);

    /// <summary>The wings lie back while the ship flies in and when it leaves, and spread where it fights.</summary>
    static Animator Moves() => new()
    {
        Spread("Arrive", 0.4f).Next("Idle"),
        new Clip("Idle", 3.2f, loop: true)
            .Turn(Left, (0, 0), (1.6f, -1.6f), (3.2f, 0)).Turn(Right, (0, 0), (1.6f, 1.6f), (3.2f, 0)),
        // While it waits in the hangar: it waves, rolls, and shakes itself.
        new Clip("Gesture0", 1.2f)
            .Turn(Left, (0, 0), (0.2f, 20), (0.45f, -4), (0.7f, 16), (1.2f, 0)).Turn(Right, (0, 0), (0.3f, 5), (1.2f, 0)).Next("Idle"),
        new Clip("Gesture1", 0.9f).Stretch("", (0, 0.5f, 0.5f), (0.45f, -0.5f, 0.52f), (0.9f, 0.5f, 0.5f)).With(Ease.InOutSine).Next("Idle"),
        new Clip("Gesture2", 1)
            .Turn(Left, (0, 0), (0.35f, 30), (0.6f, -10), (1, 0)).Turn(Right, (0, 0), (0.35f, -30), (0.6f, 10), (1, 0)).Next("Idle"),
        Spread("Intro_2", 0.7f).Next("Idle"),
        new Clip("Evolve", 0.7f)
            .Turn(Left, (0, 0), (0.25f, 22), (0.7f, -9)).Turn(Right, (0, 0), (0.25f, -22), (0.7f, 9))
            .Scale("", (0, 0.5f), (0.25f, 0.42f), (0.5f, 0.6f), (0.7f, 0.56f))
            .Move(Sweep, (0, 0, Tail), (0.7f, 0, Nose)).Fade(Sweep, (0, 0), (0.12f, 1), (0.55f, 1), (0.7f, 0)).Fade(Aura, (0, 0), (0.7f, Lit))
            .Show(Wings, (0, false), (0.4f, true))
            .At(0, (WKSpaceshipAnimEvent e) => e.PlaySideAnim("Open")).At(0.7f, (WKSpaceshipAnimEvent e) => e.Evolve_OnFinishAnim_Intro()).Next("Evolved"),
        new Clip("Evolved", 2, loop: true)
            .Turn(Left, (0, -9), (1, -12), (2, -9)).Turn(Right, (0, 9), (1, 12), (2, 9)).Scale("", (0, 0.56f)).Fade(Aura, (0, Lit), (1, 0.7f), (2, Lit))
            .Show(Wings, (0, true)),
        new Clip("Evolve_Last", 1)
            .Turn(Left, (0, -9)).Turn(Right, (0, 9)).Scale("", (0, 0.56f))
            .Fade(Aura, (0, Lit), (0.08f, 1), (0.25f, 0), (0.41f, 1), (0.58f, 0), (0.74f, 1), (1, 0)).Show(Wings, (0, true)).Next("Evolved"),
        new Clip("Evolve_Out", 0.5f)
            .Turn(Left, (0, -9), (0.5f, 0)).Turn(Right, (0, 9), (0.5f, 0)).Scale("", (0, 0.56f), (0.5f, 0.5f))
            .Move(Sweep, (0, 0, Nose), (0.5f, 0, Tail)).Fade(Sweep, (0, 0), (0.1f, 1), (0.35f, 1), (0.5f, 0)).Show(Wings, (0, true), (0.25f, false))
            .At(0, (WKSpaceshipAnimEvent e) => { e.PlaySideAnim("Close"); e.Evolve_OnStartAnim_Outro(); })
            .At(0.5f, (WKSpaceshipAnimEvent e) => e.Evolve_OnFinishAnim_Outro()).Next("Idle"),
        new Clip("Outro", 0.5f)
            .Turn(Left, (0, 0), (0.15f, -10), (0.5f, 38)).Turn(Right, (0, 0), (0.15f, 10), (0.5f, -38)),
    };

    /// <summary>
    /// Starts at 38 degrees, where "Outro" ends, swings 9 past rest at 65 percent of its length and
    /// settles at 0. For "Arrive", 0.4 long, the turning point is at 0.26. The right wing mirrors
    /// the left.
    /// </summary>
    static Clip Spread(string name, float length) => new Clip(name, length)
        .Turn(Left, (0, 38), (length * 0.65f, -9), (length, 0))
        .Turn(Right, (0, -38), (length * 0.65f, 9), (length, 0));
}
