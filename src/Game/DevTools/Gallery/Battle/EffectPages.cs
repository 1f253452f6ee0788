/*
 * Demonstrates the small components that move, group, tint and destroy parts, each on a labelled
 * sample. Local Add functions place a sample with its note below it, while samples with nested
 * parts are put together by hand. The two pages of explosions keep a small object whose Step is
 * called with the running time and acts once its next moment has come. Wrecks builds a fresh ship
 * for each round and destroys it before the following one.
 */
using static Torvane.DrawingPages;

namespace Torvane;

/// <summary>The gallery's pages on the components that move, group and break up the parts of ships, bosses and traps.</summary>
static class EffectPages
{
    static readonly Color cyan = Color.Hex("#18E0FF");

    [GalleryPage("Effects/Motion")]
    static SceneObject Motion()
    {
        var page = Page("Motion");
        Add("spin, by chance", new(-2.3f, 3.6f), new WKSpin { speed = 90, randomOnEnable = [-160, 160], randomDeadzone = [-60, 60] });
        Add("swing", new(0, 3.6f), new WKRandomRotateRange { angle = [-60, 60], speed = [40, 160] });
        // The target is a position, not an offset: it lies 0.8 below the sample's own place.
        Add("there and back", new(2.3f, 3.6f), new WKTweenPosition
        {
            to = new(2.3f, 2.8f), playOnAwake = true, isPingPong = true, repeats = -1, ease = Ease.InOutSine,
        });
        // Unlike its neighbours this one does not run by itself, so a timer calls Play. The pairs
        // join up, each starting at the angle where the one before ends.
        Add("turn by pairs", new(-2.3f, 0.8f), new WKTweenRotation { randomPairs = [new(0, 90), new(90, 180), new(180, 0)] },
            thing => thing.Every(1.2f, 1.2f, thing.Play));
        // Runs around the sample's scale of 0.5; useFrom makes it start at 0.4 rather than at the
        // present scale.
        Add("breathe", new(0, 0.8f), new WKTweenScale
        {
            from = new(0.4f), to = new(0.6f), useFrom = true, loops = -1, pingPong = true, playOnEnable = true, ease = Ease.InOutSine,
        });
        Add("blink", new(2.3f, 0.8f), new WKTweenFadeSprite { loops = -1, pingPong = true, playOnEnable = true });

        // A child of the turning ship, so it is carried around while WKKeepRotation holds it
        // upright. The parent's scale of 0.5 brings its distance of 1.6 down to 0.8.
        var moon = new SceneObject("Moon", at: new(0, 1.6f), scale: 0.6f) { new SpriteRenderer("engine/scout", "gold"), new WKKeepRotation() };
        page.Add(new SceneObject("Upright", at: new(-2, -2.6f), scale: 0.5f) { new SpriteRenderer("engine/scout"), new WKSpin { speed = 80 }, moon });
        page.Add(Note("upright on a turning ship", new(-2, -4.1f)));

        // Created first because the sprite inside the initializer below adds itself to srs through
        // Into. That sprite lies on an identical one with additive blending, so the pulse shows as
        // a glow.
        var group = new WKSpriteRendererGroup();
        page.Add(new SceneObject("Ghost", at: new(2, -2.6f), scale: 0.6f)
        {
            new SpriteRenderer("engine/scout"),
            new SceneObject("Pulse")
            {
                group, new SceneObject("Light") { new SpriteRenderer("engine/scout") { Look = new() { Additive = 1 } }.Into(group.srs) },
            },
        });
        page.Add(Note("pulse", new(2, -4.1f)));
        return page;

        // Generic so that start receives the component in its own type and can call its methods.
        // It runs last, when the object is already on the page.
        void Add<T>(string name, Vector2 at, T component, Action<T> start = null) where T : Component
        {
            page.Add(new SceneObject(name, at: at, scale: 0.5f) { new SpriteRenderer("engine/scout"), component });
            page.Add(Note(name, at - new Vector2(0, 1.3f)));
            start?.Invoke(component);
        }
    }

    [GalleryPage("Effects/Groups and lines")]
    static SceneObject Groups()
    {
        var page = Page("Groups");
        // A function and not a variable: each sample needs its own particles, since the components
        // beside them change how they look or move.
        Particles Fire() => new("engine/spark")
        {
            Rate = 40, Speed = (1, 2.4f), Lifetime = (0.4f, 0.8f), Size = (0.1f, 0.24f),
            Colors = new Gradient(Color.Hex("#FFF0C0"), Color.Hex("#FF5A2A")).Fade((0, 1), (1, 0)), Look = new() { Additive = 1 },
        };
        Add("as it is", new(-2.4f, 3), Fire());
        Add("hue turned", new(0, 3), Fire(), new ParticleSystemColorChanger());
        Add("three times as fast", new(2.4f, 3), Fire(), new ParticleSystemSpeedScaler { speedScale = 3 });
        Add("scrolling", new(-2.4f, 0), new SpriteRenderer("ui/battle/hazard") { Size = new(1.8f, 0.3f), Tiled = true }, new ScrollSprite { duration = 1 });
        Add("feather", new(0, 1.2f), new SpriteRenderer("engine/trail") { Size = new(0.8f, 0.2f) }, new ChickenHair());
        // Arguments are evaluated from left to right, so look is assigned before the fader takes
        // it. Sprite and fader then share one Look, and what the fader changes shows on the
        // sprite.
        Add("eaten away", new(2.4f, 0.2f), Eaten(out var look), new WKFadeMaterialValue { mat = look, dur = 2 });

        var lines = new WKLineRendererGroup();
        // Four posts from X -2.2 to 2.3. Even ones move down to -0.5 and odd ones up to 0.5, so
        // the line zigzags.
        SceneObject[] posts = [.. Enumerable.Range(0, 4).Select(i => new SceneObject("Post", at: new(i * 1.5f - 2.2f, 0), scale: 0.3f)
        {
            new SpriteRenderer("engine/scout"),
            new WKTweenPosition { to = new(i * 1.5f - 2.2f, i % 2 - 0.5f), isPingPong = true, repeats = -1, playOnAwake = true, duration = 1.2f },
        })];
        var line = new LineRenderer("engine/lightning", 0) { InWorld = false, TextureLength = 1.4f, Jitter = 0.06f, Look = new() { Additive = 1 } };
        // The group passes its width on to the lines in this list; without the entry the animated
        // width would not reach this one.
        lines.lrs.Add(line);
        // The points are the posts' transforms in the same order, so the line follows them as they
        // move. The width swings between 0.05 and 0.45 and never vanishes.
        page.Add(new SceneObject("Net", at: new(0, -3))
        {
            posts, line, lines, new WKLineRendererPoints { lr = line, points = [.. posts.Select(post => post.Transform)] },
            new Each(t => lines.width = 0.25f + 0.2f * MathF.Sin(t * 3)),
        });
        page.Add(Note("a line through moving parts, and its width", new(0, -4.3f)));
        return page;

        // The parts go on one object in the order given, so an effect can work on the particles or
        // sprite beside it.
        void Add(string name, Vector2 at, params Component[] parts)
        {
            var thing = new SceneObject(name, at: at);
            foreach (var part in parts)
                thing.Add(part);
            page.Add(thing);
            page.Add(Note(name, at - new Vector2(0, 1)));
        }

        static SpriteRenderer Eaten(out Look look) => new("engine/scout") { Look = look = new() { DissolveEdge = cyan } };
    }

    [GalleryPage("Effects/Breaking up")]
    static SceneObject BreakingUp()
    {
        var page = Page("Breaking up");
        var field = new Field();
        page.Add(new SceneObject("Field") { field });
        // The delegate keeps the Wrecks instance, and with it the time of the next round, from one
        // frame to the next.
        page.Add(new Each(new Wrecks().Step));
        page.Add(Note("stage by stage, then all at once", new(0, -4.6f)));
        return page;
    }

    /// <summary>A ship of seven pieces, again and again.</summary>
    sealed class Wrecks
    {
        const float Period = 5;

        /// <summary>
        /// The first ship comes after half a second; later ones are counted from the moment of the
        /// last.
        /// </summary>
        float next = 0.5f;

        public void Step(float time)
        {
            if (time < next)
                return;
            next = time + Period;
            var small = ExplosionTemplates.Blast("Small", 0.7f);
            var big = ExplosionTemplates.Blast("Big", 2.4f);
            // Otherwise the blasts would go off as soon as the ship is placed. Hidden children are
            // included, as they may hold particles as well.
            foreach (var effect in small.AllInChildren<Particles>(inactive: true).Concat(big.AllInChildren<Particles>(inactive: true)))
                effect.PlayOnEnable = false;
            WKExpDelayRange inner = new() { delayRange = [0.02f, 0.05f], psBigExp = big.Get<Particles>(), acBigExp = "Big Explosion" };
            WKExpDelayRange outer = new()
            {
                delayRange = [0.15f, 0.3f], psSmallExp = small.Get<Particles>(), acSmallExp = ["Small Explosion 1", "Small Explosion 2"],
            };
            // Outer pieces come first in the array and the core second. Both piece lists are still
            // empty here and must be filled before StartExploding.
            var ship = new SceneObject("Ship", at: new(0, 1)) { small, big, new WKRandomExpDestruction { pieceArrays = [outer, inner] } };
            for (var i = 0; i < 7; i++)
            {
                // Piece 0 is the larger golden core. The other six stand on a circle of radius 1,
                // 60 degrees apart, each turned to match: i = 2 sits at 120 degrees with a turn of
                // -120.
                var piece = new SceneObject("Piece", at: i == 0 ? default : WKUtils.PointOnArc(1, i * 60), turn: i * -60, scale: i == 0 ? 0.7f : 0.4f)
                {
                    new SpriteRenderer("engine/scout", i == 0 ? "gold" : null),
                };
                ship.Add(piece);
                (i == 0 ? inner : outer).pieces.Add(piece);
            }
            ship.Place();
            ship.Get<WKRandomExpDestruction>().StartExploding();
            // Gone after 4.8 seconds, 0.2 before the next ship appears in the same place.
            ship.Destroy(Period - 0.2f);
        }
    }

    [GalleryPage("Effects/Lightning blast")]
    static SceneObject Explosion()
    {
        var page = Page("Lightning blast");
        page.Add(new Each(new Blasts().Step));
        page.Add(Note("a named blast, as wide as it hurts", new(0, -3)));
        return page;
    }

    sealed class Blasts
    {
        float next = 0.3f;

        public void Step(float time)
        {
            if (time < next)
                return;
            next = time + 1;
            // The centre is drawn anew for each blast, so that one a second lands in a different
            // spot.
            WKExplosionManager.ExplodeAt(true, Rand.Looks.InDisc() * 1.5f, 2, "PurpleLightningExplosion", 10);
        }
    }

    /// <summary>
    /// Returns the sprite it has added, so that it can be registered in the middle of a nested
    /// initializer.
    /// </summary>
    static SpriteRenderer Into(this SpriteRenderer sprite, List<SpriteRenderer> group)
    {
        group.Add(sprite);
        return sprite;
    }
}
