/*
 * Draws sample scenes for sprites and their looks, lines, trails, particles, masks, the star
 * background and the camera. Each page method builds its scene once; what moves is then driven by
 * an Each component, which hands its callback the running time, so positions and looks are mostly
 * plain functions of that time. Page, Note and Each are internal because other gallery pages build
 * on them too. Scenes are laid out in world units, and Note turns these into canvas units for its
 * text.
 */
namespace Torvane;

/// <summary>The gallery's pages on sprites, looks, lines, trails, particles, masks and the camera.</summary>
static class DrawingPages
{
    static readonly Color cyan = Color.Hex("#18E0FF"), pink = Color.Hex("#FF3D8B"), gold = Color.Hex("#FFC933"), dim = Color.Hex("#9FB8DC");
    /// <summary>
    /// One look shared by many renderers on these pages. Treat it as read-only: a change for one
    /// line or particle system would reach the others, which is why looks that are animated get an
    /// object of their own.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    [GalleryPage("Drawing/Looks")]
    static SceneObject Looks()
    {
        var page = Page("Looks");
        // These five are kept in variables because the frame callback below changes them after the
        // sprites have been given them; the looks written straight into the table stay as they
        // are.
        Look dissolve = new(), glitch = new() { Glitch = Glitch.Full }, hue = new(), flash = new(), scroll = new() { TextureScale = new(2, 2) };
        (string Name, Look Look, string Palette)[] looks =
        [
            ("as drawn", null, null), ("palette: gold", null, "gold"), ("palette: violet", null, "violet"), ("flash", flash, null),
            ("hue", hue, null), ("grey", new() { Grey = 1 }, null), ("golden", new() { Grey = 1, Tint = gold }, null), ("additive", light, null),
            ("glow", new() { Glow = 1, GlowColor = cyan }, null), ("strong glow", new() { Glow = 2, GlowWidth = 18, GlowColor = pink }, null),
            ("glow over it", new() { Glow = 0.6f, GlowWidth = 10, GlowColor = cyan, GlowOver = true }, null), ("scrolling", scroll, null),
            ("dissolve", dissolve, null), ("half there", new() { Dissolve = 0.42f }, null), ("glitch", glitch, null),
            ("slight glitch", new() { Glitch = new() { Amount = 0.25f, ColorShift = 1, Tearing = 1, Scanlines = 0.5f, Frequency = 0.5f } }, null),
        ];
        for (var i = 0; i < looks.Length; i++)
        {
            // Fills four columns from the left, then goes down a row. For example, i = 5 gives
            // column 1 and row 1, so x = -2.65 + 1.77 = -0.88 and y = 3.9 - 2.6 = 1.3. The
            // division must stay a whole-number one, or the rows would slant.
            var at = new Vector2(-2.65f + i % 4 * 1.77f, 3.9f - i / 4 * 2.6f);
            page.Add(new SceneObject(looks[i].Name, at: at) { new SpriteRenderer("engine/scout", looks[i].Palette) { Look = looks[i].Look } });
            page.Add(Note(looks[i].Name, at - new Vector2(0, 1.15f)));
        }
        page.Add(new Each(t =>
        {
            // Starts at 0, reaches 1 after pi seconds and is back at 0 after two pi, without a
            // jump.
            dissolve.Dissolve = 0.5f - 0.5f * MathF.Cos(t);
            hue.Hue = t * 0.2f;
            // Falls from 1 to 0 in the first quarter of a second, since 0.25 * 4 = 1, and is held
            // at 0 for the rest of the 0.8 second round.
            flash.Flash = MathF.Max(0, 1 - t % 0.8f * 4);
            // On for one second, off for the next.
            glitch.Glitch.Amount = t % 2 < 1 ? 1 : 0;
            scroll.TextureOffset = new(0, t * 0.5f);
        }));
        return page;
    }

    [GalleryPage("Drawing/Lines")]
    static SceneObject Lines()
    {
        var page = Page("Lines");
        // Lays several lines over each other at one height with a single note below. Lines that
        // already have points keep them; the others get a straight stretch from -3.1 to 3.1.
        void Row(string name, float y, params LineRenderer[] lines)
        {
            foreach (var line in lines)
            {
                if (line.Count == 0)
                    line.Set(new(-3.1f, y), new(3.1f, y));
                page.Add(new SceneObject(name) { line });
            }
            page.Add(Note(name, new(0, y - 0.72f)));
        }

        // Three lines share the same path and narrow from 1.3 to 0.62 to 0.24, which together read
        // as one beam with a glow and a core.
        Row("laser: a wide glow, a scrolling beam, a white core", 4,
            new LineRenderer("engine/beam", 1.3f) { Color = pink with { A = 0.5f }, Look = light },
            new LineRenderer("engine/beam", 0.62f) { Color = pink, Look = light, TextureLength = 1.6f, ScrollSpeed = 4 },
            new LineRenderer("engine/trail", 0.24f) { Look = light });
        Row("lightning: it leaps anew all the time", 2.2f,
            new LineRenderer("engine/trail", 0.55f) { Color = cyan with { A = 0.5f }, Look = light, Jitter = 0.16f },
            new LineRenderer("engine/trail", 0.13f) { Look = light, Jitter = 0.3f });
        Row("a lightning picture, scrolling", 0.6f,
            new LineRenderer("engine/lightning", 0.9f) { Color = Color.Hex("#B06CFF"), Look = light, TextureLength = 2, ScrollSpeed = 3, RoundEnds = false });
        Row("width and colours along the line", -0.9f,
            new LineRenderer { Width = 0.5f, Widths = new() { { 0, 0 }, { 0.3f, 1 }, { 1, 0 } }, Colors = new() { { 0, cyan }, { 0.5f, pink }, { 1, gold } } });
        var wave = new LineRenderer("engine/beam", 0.5f) { Color = gold, Look = light, TextureLength = 1, ScrollSpeed = 2 };
        // Must be set before the call of Row, which would otherwise see an empty line and give it
        // two end points.
        wave.Count = 40;
        Row("many points", -2.6f, wave);
        page.Add(new Each(t =>
        {
            // Divides by one less than the count so that both ends are met: point 0 lies at -3.1
            // and point 39 at -3.1 + 6.2 = 3.1. This needs at least two points.
            for (var i = 0; i < wave.Count; i++)
                wave[i] = new(-3.1f + i * 6.2f / (wave.Count - 1), -2.6f + 0.35f * MathF.Sin(i * 0.35f + t * 3));
        }));
        return page;
    }

    [GalleryPage("Drawing/Trails")]
    static SceneObject Trails()
    {
        var page = Page("Trails");
        for (var i = 0; i < 3; i++)
        {
            // Sets the three flyers a third of a full turn apart, so that they follow each other
            // and don't lie on one spot.
            var turn = i * MathF.Tau / 3;
            var color = i == 0 ? cyan : i == 1 ? pink : gold;
            var flyer = new SceneObject("Flyer")
            {
                new TrailRenderer("engine/trail", 0.7f) { Lifetime = 0.8f, Color = color, Look = light },
                new TrailRenderer("engine/trail", 0.2f) { Lifetime = 0.5f, Look = light, Order = 1 },
                new SpriteRenderer("engine/glow") { Color = color, Look = light, Order = 2 },
            };
            // The rates 2.1 and 1.4 stand as 3 to 2, so the path closes after tau / 0.7, about 9
            // seconds. The doubled offset in y keeps the three on the same closed path.
            flyer.Add(new Each(t => flyer.Transform.Position = new(2.6f * MathF.Sin(t * 2.1f + turn), 3.8f * MathF.Sin(t * 1.4f + turn * 2))));
            page.Add(flyer);
        }
        return page;
    }

    [GalleryPage("Drawing/Particles")]
    static SceneObject Effects()
    {
        var page = Page("Particles");
        // Puts the given systems on one object, so an effect made of several layers has one place,
        // and sets its note 1.5 below.
        void Show(string name, float x, float y, params Particles[] parts)
        {
            var effect = new SceneObject(name, at: new(x, y));
            foreach (var part in parts)
                effect.Add(part);
            page.Add(effect);
            page.Add(Note(name, new(x, y - 1.5f)));
        }

        Show("flame", -2.3f, 3.4f,
            new Particles("engine/glow")
            {
                Rate = 70, Lifetime = (0.35f, 0.6f), Speed = (1.5f, 2.6f), Size = (0.5f, 0.8f), From = Emitter.Cone(7, 0.08f), Look = light, Prewarm = true,
                Colors = new() { { 0, Color.Hex("#FFF3B0") }, { 0.3f, Color.Hex("#FF9A2E") }, { 0.7f, Color.Hex("#FF3D00") }, { 1, Color.Hex("#80000000") } },
                Sizes = Curve.Linear(0, 1, 1, 0.25f),
            });
        // The four layers have the same Duration of 1.6, which keeps their bursts in step. The
        // longest lifetime is the smoke's 1.2, so one blast has faded before the next begins.
        Show("explosion", 0, 3.4f,
            new Particles("engine/glow")
            {
                Duration = 1.6f, Bursts = [new(1)], Lifetime = 0.35f, Speed = 0, Size = 3.4f,
                Look = light, Colors = Fading("#FFF6D0", "#FF8A2A"), Sizes = Curve.Linear(0, 0.5f, 1, 1),
            },
            new Particles("engine/ring")
            {
                Duration = 1.6f, Bursts = [new(1)], Lifetime = 0.5f, Speed = 0, Size = 2.6f, Look = light,
                Colors = Fading("#FFD98A", "#FF5A1F"), Sizes = new() { { 0, 0.1f }, { 0.5f, 0.8f }, { 1, 1 } },
            },
            new Particles("engine/spark")
            {
                Duration = 1.6f, Bursts = [new(36)], Lifetime = (0.4f, 0.9f), Speed = (2, 6), Size = (0.12f, 0.26f),
                Drag = 3, Stretch = 0.09f, From = Emitter.Circle(0.1f), Look = light, Colors = Fading("#FFFFFF", "#FF8A2A"),
            },
            new Particles("engine/smoke")
            {
                Duration = 1.6f, Bursts = [new(9)], Lifetime = (0.7f, 1.2f), Speed = (0.3f, 1), Size = (0.7f, 1.2f), Drag = 2,
                From = Emitter.Circle(0.2f), Angle = (0, 360), Spin = (-40, 40), Colors = Fading("#8A4A3A", "#1A1530"), Order = -1,
            });
        Show("shower", 2.3f, 3.4f,
            new Particles("engine/spark")
            {
                Rate = 40, Lifetime = (0.8f, 1.2f), Speed = (3, 4.4f), Size = (0.1f, 0.2f), From = Emitter.Cone(16), Gravity = new(0, -7),
                Stretch = 0.07f, Look = light, StartColor = gold, OrColor = Color.Hex("#FFF6C0"), Colors = new(Color.White, Color.Clear),
            });
        Show("healing", -2.3f, -0.6f,
            new Particles("engine/flare")
            {
                Rate = 14, Lifetime = (0.7f, 1.2f), Speed = (0.5f, 1), Size = (0.2f, 0.45f), From = Emitter.Box(1.4f, 0.9f),
                Spin = (-90, 90), Look = light, StartColor = Color.Hex("#5BFF9A"), Sizes = new() { { 0, 0 }, { 0.3f, 1 }, { 1, 0 } },
            });
        // The negative speed draws the sparks inwards: at 1.9 for half a second they cover 0.95
        // units. Their colours run from clear to white, so they brighten on the way in.
        Show("charging", 0, -0.6f,
            new Particles("engine/spark")
            {
                Rate = 60, Lifetime = 0.5f, Speed = -1.9f, Size = 0.16f, From = Emitter.Circle(1, 1), Stretch = 0.1f,
                Look = light, StartColor = cyan, Colors = new() { { 0, Color.Clear }, { 1, Color.White } },
            },
            new Particles("engine/glow")
            {
                Rate = 12, Lifetime = 0.3f, Speed = 0, Size = (0.8f, 1.1f), Look = light, StartColor = cyan, Colors = new(Color.White, Color.Clear),
            });
        // With a lifetime of 2 seconds, the fade brings a flake in over the first 0.4 seconds and
        // takes it out over the last 0.4, so none pops in or out.
        Show("snow on the wind", 2.3f, -0.6f,
            new Particles("engine/star")
            {
                Rate = 30, Prewarm = true, Duration = 2, Lifetime = 2, Speed = (0.5f, 1), Size = (0.04f, 0.1f), From = Emitter.Box(1.8f, 0.2f, 12),
                Gravity = new(0.4f, -0.8f), Colors = new Gradient().Fade((0, 0), (0.2f, 1), (0.8f, 1), (1, 0)),
            });

        // On a canvas all figures are its own units.
        page.Add(new Canvas("Coins")
        {
            new SceneObject("Shower", at: new(250, -330))
            {
                new Particles("engine/flare")
                {
                    // By the factor of 100 that Note uses between world and canvas, a speed of 180
                    // to 260 looks like 1.8 to 2.6 in the world, and the pull of 420 like 4.2.
                    Rate = 12, Lifetime = 1, Speed = (180, 260), Size = (30, 60), From = Emitter.Cone(25),
                    Gravity = new(0, -420), Spin = (-200, 200), StartColor = gold, Colors = new(Color.White, Color.Clear),
                },
            },
            new Label("on a canvas", 22, dim).At(250, -400),
        }.Host);

        var ship = new SceneObject("Ship") { new SpriteRenderer("engine/scout") { Order = 1 } };
        // A child of the ship, so it follows the ship's moves and tilt; the half turn points the
        // cloud away from the nose.
        ship.Add(new SceneObject("Exhaust", at: new(0, -0.7f), turn: 180)
        {
            new Particles("engine/glow")
            {
                // No Rate is set here, so the amount comes from the way covered: 26 for each unit,
                // thus about 13 for half a unit.
                RateOverDistance = 26, Lifetime = (0.4f, 0.7f), Speed = (0.4f, 1), Size = (0.3f, 0.5f),
                Look = light, Colors = Fading("#9AF2FF", "#1450FF"), Sizes = Curve.Linear(0, 1, 1, 0.2f),
            },
        });
        ship.Add(new Each(t =>
        {
            // The height swings twice while the ship goes once from side to side and back, which
            // makes the path a lying figure of eight.
            ship.Transform.LocalPosition = new(-1 + 1.6f * MathF.Sin(t * 1.3f), -3.7f + 0.4f * MathF.Sin(t * 2.6f));
            // The cosine follows the sideways speed of the line above: the tilt is full, 18
            // degrees, where the ship crosses the middle fastest, and 0 at both turning points.
            // Change the rate 1.3 in both lines or the lean falls out of step.
            ship.Transform.LocalRotation = -18 * MathF.Cos(t * 1.3f);
        }));
        page.Add(ship);
        page.Add(Note("exhaust that grows with the way", new(-1, -5.2f)));
        return page;
    }

    [GalleryPage("Drawing/Masks and order")]
    static SceneObject Masks()
    {
        var page = Page("Masks");
        var mask = new SceneObject("Mask") { new SpriteMask("engine/disc") { Size = new(2.2f, 2.2f) } };
        page.Add(mask);
        for (var i = 0; i < 5; i++)
        {
            // The two rows share their columns and differ only in the mask use, so the same
            // passing mask uncovers ships above and hides ships below.
            page.Add(new SceneObject("Inside", at: new(-2.4f + i * 1.2f, 3.2f)) { new SpriteRenderer("engine/scout") { Mask = MaskUse.Inside } });
            page.Add(new SceneObject("Outside", at: new(-2.4f + i * 1.2f, 0.9f)) { new SpriteRenderer("engine/scout") { Mask = MaskUse.Outside } });
        }
        page.Add(Note("shown inside the mask", new(0, 2)));
        page.Add(Note("shown outside of it", new(0, -0.3f)));
        // The height swings between 2.05 + 1.15 = 3.2 and 2.05 - 1.15 = 0.9, the heights of the
        // two rows, so the mask passes over both.
        page.Add(new Each(t => mask.Transform.Position = new(2.6f * MathF.Sin(t), 2.05f + 1.15f * MathF.Cos(t))));

        for (var i = 0; i < 9; i++)
        {
            // The ships stand 0.5 apart and overlap, so their order shows. It climbs from 0 to 4
            // at the middle ship and falls again to the right, and the colour goes from pink to
            // white and back with it.
            var ship = new SceneObject("Ordered", at: new(-2 + i * 0.5f, -2.4f))
            {
                new SpriteRenderer("engine/scout") { Order = i < 5 ? i : 9 - i, Color = Color.Lerp(pink, Color.White, (i < 5 ? i : 8 - i) / 4f) },
            };
            page.Add(ship);
        }
        page.Add(Note("the higher order lies in front", new(0, -3.7f)));
        return page;
    }

    [GalleryPage("Drawing/Space")]
    static SceneObject Space()
    {
        var stars = new StarBackground(Color.Hex("#8C2A4A"), Color.Hex("#8C5A1B"), seed: 21);
        var page = new SceneObject("Space") { stars };
        page.Add(Note("every six seconds a jump", new(0, -4.8f)));
        // The sine is above 0 only while t % 6 lies between 2.6 and about 5.74. The speed thus
        // rises from 1 to 91 at about 4.17 seconds, falls back, and rests at 1 for the remainder
        // of the round.
        page.Add(new Each(t => stars.Speed = 1 + 90 * MathF.Max(0, MathF.Sin(t % 6 - 2.6f))));
        return page;
    }

    [GalleryPage("Drawing/Camera")]
    static SceneObject Shaking()
    {
        var camera = new Camera();
        var page = Page("Camera");
        page.Add(new SceneObject("Camera") { camera });
        page.Add(new SceneObject("Ship") { new SpriteRenderer("engine/scout") });
        page.Add(Note("shakes, and zooms in and out; this text is an overlay and stands still", new(0, -3)));
        page.Add(new Each(t =>
        {
            // The view swings between half heights of 4.9 and 7.9.
            camera.HalfHeight = 6.4f - MathF.Sin(t) * 1.5f;
            // True only in the frame in which the time passes a multiple of two, because t has
            // just grown by this same delta. With a delta of 0.016, t = 2.010 leaves 0.010 and
            // shakes; the next frame leaves 0.026 and doesn't. In the first frame t equals the
            // delta, so opening the page causes no shake.
            if (t % 2 < Time.Delta)
                camera.Shake(0.4f, 0.8f);
        }));
        return page;
    }

    /// <summary>
    /// The star background is already in the page, so callers only add their own objects to it.
    /// </summary>
    internal static SceneObject Page(string name) => new(name) { new StarBackground { Brightness = 0.8f } };

    /// <summary>
    /// Gives the text a canvas of its own and multiplies the world position by 100, so (0, -5.4)
    /// becomes (0, -540). The text therefore fits the object it names only while the camera shows
    /// the world at that scale.
    /// </summary>
    internal static SceneObject Note(string text, Vector2 at)
    {
        var canvas = new Canvas(text);
        canvas.Add(new Label(text, 22, dim, width: 680).At(at.X * 100, at.Y * 100));
        return canvas.Host;
    }

    /// <summary>
    /// The colours run from the first to the second, while the opacity drops only to 0.8 by half
    /// the life and then to 0 at the end, so particles vanish without a cut.
    /// </summary>
    static Gradient Fading(string from, string to) => new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 1), (0.5f, 0.8f), (1, 0));

    /// <summary>Calls back in each frame with the seconds since the page was opened.</summary>
    internal sealed class Each(Action<float> step) : Component
    {
        float time;

        /// <summary>
        /// Adds the delta before the call, so the first call gets the length of its own frame and
        /// not 0. It counts on Time.Delta, not on a clock of its own.
        /// </summary>
        protected override void OnFrame() => step(time += Time.Delta);
    }
}
