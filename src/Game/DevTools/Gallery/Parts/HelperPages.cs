/*
 * Shows small helper components at work, each in a cell of a grid three wide. Show places the
 * parts in a cell with a note, and the methods at the end keep them busy: Again on a component
 * repeats a call, Beat runs an action on a timer owned by the object, and Blink switches an object
 * off and on so that helpers which act on enabling act anew. Page, Note and Each come from
 * DrawingPages. Samples that need a canvas work out their cell by hand, as Show takes world units.
 */
using static Torvane.DrawingPages;

namespace Torvane;

/// <summary>The gallery's pages on small components that set, place and time the parts of a template.</summary>
static class HelperPages
{
    /// <summary>
    /// Spacing of the grid in world units, with the first row at Top. Cell 0 lies at (-2.3, 3.6)
    /// and cell 8 at (2.3, -2.4).
    /// </summary>
    const float Column = 2.3f, RowHigh = 3, Top = 3.6f;
    const int InRow = 3;

    /// <summary>
    /// Shared by the fires and lines here, so it must not be handed to a helper that changes a look
    /// over time.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    static SpriteRenderer Ship(string palette = null) => new("engine/scout", palette);

    /// <summary>
    /// Makes a new system at each call, since a component belongs to one object and callers such as
    /// the blast change the settings of theirs.
    /// </summary>
    static Particles Fire() => new("engine/spark")
    {
        Rate = 40, Speed = (1, 2), Lifetime = (0.3f, 0.7f), Size = (0.1f, 0.22f),
        Colors = new Gradient(Color.White, Ink.Orange).Fade((0, 1), (1, 0)), Look = light,
    };

    [GalleryPage("Effects/Placing")]
    static SceneObject Placing()
    {
        var page = Page("Placing");
        page.Add(new SceneObject("Camera", tag: "MainCamera") { new Camera() });
        // Again gives the component back, so it can be set up and added in one expression; here it
        // turns the ship anew every 1.6 seconds.
        Show(page, 0, "turned by chance", Ship()).Add(new WKSetRandomRotation { rotations = [0, 90, 180, 270] }.Again(static turn => turn.SetRotation()));
        Show(page, 1, "mirrored at the left", new SpriteRenderer("engine/scout") { FlipY = true }).Add(new WKFlipOnNegX());
        var (left, right) = (Part(-0.5f), Part(0.5f));
        // The Each pushes the left part up by 0.4 a second, and the repeated Blink every 1.4
        // seconds has the helper set both places again. The part thus strays about 0.56 before it
        // jumps back.
        Show(page, 2, "parts back in place", left, right, new WKSetPositions
        {
            transPos =
        [
            new(left.Transform, new(-0.5f, 0)), new(right.Transform, new(0.5f, 0)),
        ]
        },
            new Each(_ => left.Transform.LocalPosition += new Vector2(0, Time.Delta * 0.4f))).Again();
        var (one, two) = (Part(-0.5f), Part(0.5f));
        var sizes = new WKTransforms { transforms = [one.Transform, two.Transform] };
        // Drives the one shared size between 0.2 and 1, and the helper passes it on to both parts.
        Show(page, 3, "one size", one, two, sizes, new Each(time => sizes.localScale = new(0.6f + 0.4f * MathF.Sin(time * 3))));
        var bar = new SceneObject("Bar") { new SpriteRenderer(0.4f, 0.1f, Ink.Cyan) };
        var slider = new SceneObject("Slider", at: new(0, 0.4f), scale: 0.5f)
        {
            Ship(), new RelativeScaler { target = bar.Transform, localPosXRate = 3, offsetX = 0.4f },
        };
        slider.Transform.LocalMoveXTo(0.6f, 1).With(Ease.InOutSine).BackAndForth();
        Show(page, 4, "wider further out", bar, slider);
        // The six places run from -0.9 to 0.9 in steps of 0.36, while there are only three guests,
        // so the helper has to choose among more places than it needs.
        SceneObject[] anchors = [.. Enumerable.Range(0, 6).Select(static i => new SceneObject("Place", at: new(i * 0.36f - 0.9f, 0)))], guests = [Part(0), Part(0), Part(0)];
        Show(page, 5, "spread over places", [.. anchors, .. guests, new WKEvenAligner
        {
            anchors = [.. anchors.Select(static place => place.Transform)], objects = guests,
        }]);
        // Eight parts from -2 to 1.5, taller than the band between minY and maxY, so some of them
        // fall outside it.
        SceneObject[] tower = [.. Enumerable.Range(0, 8).Select(static i => Part(0, i * 0.5f - 2))];
        var lift = Show(page, 6, "shown when near", [.. tower, new WKHideChildrenOffScreen
        {
            children = [.. tower.Select(static part => part.Transform)], minY = -1.6f, maxY = -0.2f,
        }]);
        // Moves the whole stack up by 1.2 and back, so that parts keep entering and leaving the
        // band.
        lift.Transform.MoveYTo(lift.Transform.Position.Y + 1.2f, 2).With(Ease.InOutSine).BackAndForth();
        Show(page, 7, "kept at an edge", Ship("gold")).Add(new WKKeepEdgePosition
        {
            screenEdge = WKKeepEdgePosition.ScreenEdge.Bottom, offset = new(0, 250), updateEveryFrame = true,
        });
        var shaken = Part(0);
        Show(page, 8, "shaken along a line", shaken,
            new ShakingController { target = shaken.Transform, direction = Vector2.UnitX }.Again(static shake => shake.Play()));
        return page;
    }

    [GalleryPage("Effects/Colours and lines")]
    static SceneObject Colours()
    {
        var page = Page("Colours");
        var picture = Ship();
        // The picture is picked when the helper is enabled, so the whole cell is blinked to get
        // another pick.
        Show(page, 0, "a picture by chance", picture,
            new WKRandomSprite { spriteRenderer = picture, sprites = [Atlas.Load("engine/scout"), Atlas.Load("engine/scout", "gold")] }).Again();
        SpriteRenderer[] pair = [Ship(), Ship()];
        var colour = new WKSetColorRealtime { continuous = true, srs = [.. pair] };
        Show(page, 1, "one colour", new SceneObject("A", at: new(-0.4f, 0), scale: 0.6f) { pair[0] }, new SceneObject("B", at: new(0.4f, 0), scale: 0.6f) { pair[1] }, colour,
            new Each(time => colour.color = Color.Lerp(Ink.Cyan, Ink.Rival, 0.5f + 0.5f * MathF.Sin(time * 2))));
        Particles[] fires = [Fire(), Fire()];
        var group = new WKParticleGroup { pss = [.. fires] };
        // Both fires burn at a rate of 40 for two seconds out of three and then stop, so the group
        // is seen both running and dying down.
        Show(page, 2, "fires together", new SceneObject("A", at: new(-0.5f, 0)) { fires[0] }, new SceneObject("B", at: new(0.5f, 0)) { fires[1] }, group,
            new WKSetParticleGroupColor { pss = fires, colors = [Ink.Cyan, Ink.Green], setOnEnable = true },
            new Each(time => (fires[0].Rate, fires[1].Rate) = time % 3 < 2 ? (40, 40) : (0, 0)));
        // A look of its own, since the helper scrolls the texture through it.
        var hazard = new Look();
        Show(page, 3, "a picture that runs", new SpriteRenderer("ui/battle/hazard") { Size = new(1.8f, 0.3f), Tiled = true, Look = hazard }, new WKScrollTexture
        {
            look = hazard, direction = Vector2.UnitX,
        });
        // Has its own additive look and not the shared one, because the scroller is handed this
        // look as its mat and would otherwise move the texture of the other lines as well. With
        // InWorld off, the points count from the object, so they hold wherever Show puts the cell.
        var running = new LineRenderer("engine/lightning", 0.3f) { InWorld = false, Look = new() { Additive = 1 } };
        running.Set(new(-0.9f, 0), new(0.9f, 0));
        Show(page, 4, "a line that runs", running, new WKSimpleLineScroller
        {
            ren = running, mat = running.Look, distance = 1.8f, textureLengthScale = 0.9f, textureScrollSpeed = 1,
        });
        var beam = new LineRenderer("engine/trail", 0.4f) { InWorld = false, Look = light, Color = Ink.Rival };
        beam.Set(new(0, -0.8f), new(0, 0.8f));
        var end = new WKFadeOutBeam { line = beam, resetWidthOnEnable = true, duration = 0.6f };
        var fading = Show(page, 5, "a beam that ends", beam, end);
        // Blink has to come first: enabling the helper gives the beam its full width back, and
        // only then can FadeOut narrow it again. The fade takes 0.6 of the 1.6 seconds, which
        // leaves a second's pause.
        fading.Beat(1, 1.6f, () =>
        {
            Blink(fading);
            end.FadeOut();
        });
        var (first, second, spark) = (Part(-0.7f), Part(0.7f), new SceneObject("Spark") { Fire() });
        // Only the second end moves, so the line is seen to follow in both length and slant.
        second.Transform.LocalMoveYTo(0.6f, 1).BackAndForth();
        var rope = new LineRenderer("engine/trail", 0.1f) { Look = light };
        Show(page, 6, "a line between two", first, second, spark, rope, new LineRendererWithEnds
        {
            lineRenderer = rope, end1 = first.Transform, end2 = second.Transform, endFx = spark.Transform,
        });
        var comet = new SceneObject("Comet", at: new(-0.8f, 0), scale: 0.5f)
        {
            Ship(), new TrailRenderer("engine/trail", 0.5f), new UpdateTrailSizeOnTransform(),
        };
        comet.Transform.LocalMoveXTo(0.8f, 0.8f).BackAndForth();
        // The size swings over 1.7 seconds and the place over 0.8, so the trail is seen at many
        // sizes all along its way.
        comet.Transform.ScaleTo(0.2f, 1.7f).BackAndForth();
        Show(page, 7, "a trail that fits", comet);
        var canvas = new Canvas("Images");
        var images = new WKImageGroup { useColor = true, autoUpdateProperties = true };
        // The two images lie 50 to either side of x = 230, which is Column times 100, at y = (3.6
        // - 6) * 100 = -240. That is the middle of cell 8 in canvas units.
        foreach (var x in new[] { 180, 280 })
        {
            canvas.Add(new Image("ui/round", 70, 70).At(x, (Top - 2 * RowHigh) * 100).Out(out Image image));
            images.imgs.Add(image);
        }
        // A world sprite outside the canvas, 0.8 below the images. The canvas group doesn't hold
        // it, so its fading has to come from SyncAlphaWithCanvasGroup.
        var glow = new SceneObject("Glow", at: new(Column, Top - 2 * RowHigh - 0.8f), scale: 0.5f) { Ship() };
        var fade = new CanvasGroup();
        canvas.Add(fade);
        canvas.Host.Add(images);
        canvas.Host.Add(new SyncAlphaWithCanvasGroup { targetCanvasGroup = fade, graphicsToSync = [glow.Get<SpriteRenderer>()] });
        // Swings the group's alpha between 0.2 and 1, so the pair never vanishes fully, and
        // changes the images' colour at half that pace.
        canvas.Host.Add(new Each(time => (images.color, fade.Alpha) = (Color.Lerp(Ink.Gold, Ink.Cyan, 0.5f + 0.5f * MathF.Sin(time)),
            0.6f + 0.4f * MathF.Sin(time * 2))));
        page.Add(canvas.Host);
        page.Add(glow);
        page.Add(Note("fading together", new(Column, Top - 2 * RowHigh - 1.6f)));
        return page;
    }

    [GalleryPage("Effects/Timing")]
    static SceneObject Timing()
    {
        var page = Page("Timing");
        // Starts switched off, so that the helper's first act is already to be seen.
        var late = Part(0, active: false);
        var waiting = Show(page, 0, "shown later", late, new WKDelayEnable { target = late, delay = 0.8f });
        // Hides the target before the blink, as the helper only switches it on. Enabled anew, it
        // waits 0.8 seconds, so the part is seen for about 1.2 of every 2 seconds.
        waiting.Beat(2, 2, () =>
        {
            late.SetActive(false);
            Blink(waiting);
        });
        var turning = Part(0);
        // With playOnEnable off, only the repeated Play sets it going. The delay of 0.6 is shorter
        // than the period of 1.6, so one turn is done before the next is asked for.
        Show(page, 1, "does something later", turning,
            new WKDelayedAction { delay = 0.6f, playOnEnable = false, action = () => turning.Transform.LocalRotation += 90 }.Again(static delayed => delayed.Play()));
        var changing = Part(0);
        // The three actions differ in kind, a punch, a spin and a shake, so it is plain which one
        // was picked. The spin adds 360 degrees to the present angle and so ends where it began.
        Show(page, 2, "one of several things", changing, new WKRandomAction
        {
            playOnEnable = false,
            actions =
            [
                () => changing.Transform.PunchScale(0.6f, 0.5f), () => changing.Transform.SpinTo(changing.Transform.LocalRotation + 360, 0.6f),
                () => changing.Transform.ShakePlace(0.5f, 0.2f),
            ],
        }.Again(static chance => chance.Play()));
        Show(page, 3, "a child from a template", new WKInstantiateOnAwake
        {
            prefab = new Template("Child", static () => new SceneObject("Child", scale: 0.6f) { Ship("gold"), Fire() }),
            psSimSpace = WKInstantiateOnAwake.SimulationSpace.World,
        });
        // The clips end in the pose they start from: Nod returns to 0, Roll makes a full turn, and
        // Bow returns to 0.5, the actor's own scale. Any of them can therefore follow any other
        // without a jump.
        var poses = new Animator
        {
            new Clip("Idle", 1, loop: true), new Clip("Nod", 0.8f).Turn("", (0, 0), (0.4f, 25), (0.8f, 0)),
            new Clip("Roll", 0.8f).Turn("", (0, 0), (0.8f, 360)), new Clip("Bow", 0.8f).Scale("", (0, 0.5f), (0.4f, 0.3f), (0.8f, 0.5f)),
        };
        Show(page, 4, "a clip by chance", new SceneObject("Actor", scale: 0.5f)
        {
            Ship(), poses, new WKPlayRandomAnim { anim = poses, ids = [["Nod", "Roll", "Bow"]] }.Again(static any => any.PlayRnd(0)),
        });
        // Rise ends at 0.5, the actor's own scale. The delay of 0.5 and the clip's one second make
        // 1.5, just inside the period of 1.6, so the clip can finish before it is started again.
        var waking = new Animator { new Clip("Idle", 1, loop: true), new Clip("Rise", 1).Scale("", (0, 0), (1, 0.5f)) };
        Show(page, 5, "a clip after a while", new SceneObject("Actor", scale: 0.5f)
        {
            Ship(), waking, new WKPlayAnim { anim = waking, stateName = "Rise", delay = 0.5f }.Again(static play => play.Play()),
        });
        var field = Show(page, 6, "smoke stays");
        // Each round builds a new ship, because the last one is destroyed at the end of its
        // flight.
        field.Beat(0.5f, 1.5f, () =>
        {
            var ship = new SceneObject("Ship", at: new(-0.8f, 0), scale: 0.5f)
            {
                Ship(), new SceneObject("Smoke") { Fire(), new WKDetachDisable { detachOnEnable = false, disableDelay = 0.8f } },
            };
            field.Add(ship);
            ship.Transform.LocalMoveXTo(0.6f, 0.8f).Then(() =>
            {
                // Has to come before Destroy, or the smoke would go with its parent. The delay of
                // 0.8 set above outlasts the longest spark lifetime of 0.7, so the last ones can
                // burn out before the smoke is switched off.
                ship.InChildren<WKDetachDisable>().Detach();
                ship.Destroy();
            });
        });
        var text = new Label("", 30, Ink.Gold) { Outline = 3 };
        // Cell 7 by hand: x is 0 and y is -240 in canvas units. The label sits in a sheet placed
        // there, so its own position is left free for the rising.
        var canvas = new Canvas("Text") { new Sheet("Place") { text }.At(0, (Top - 2 * RowHigh) * 100) };
        var rising = new WKFloatUpText { text = text };
        canvas.Host.Add(rising);
        page.Add(canvas.Host);
        page.Add(Note("what was won rises", new(0, Top - 2 * RowHigh - 1)));
        rising.Every(0.3f, 1.2f, () => rising.Float("+50", 0.8f, 60));
        var edge = Show(page, 8, "gone beyond the edge");
        // A new ship per round, since the helper takes each away once it is off the screen. A
        // flight takes up to 1.5 seconds and a round 0.8, so two ships can be on their way at
        // once.
        edge.Beat(0.1f, 0.8f, () =>
        {
            var ship = new SceneObject("Ship", scale: 0.4f) { Ship(), new WKDespawnOffScreen() };
            edge.Add(ship);
            ship.Transform.LocalMoveXTo(4, 1.5f).With(Ease.InQuad);
        });
        return page;
    }

    [GalleryPage("Effects/Contacts and sounds")]
    static SceneObject Contacts()
    {
        // A mask with layer 0 alone, for the blast's search.
        const int Near = 1 << 0;
        var page = Page("Contacts");
        page.Add(new Field());
        page.Add(new SceneObject("Camera", tag: "MainCamera") { new Camera() });
        SceneObject early = Part(-0.5f), late = Part(0.5f), last = Part(0, -0.6f);
        var swap = new WKDelayActivateObjs
        {
            delay = 0.7f, disableObjs = [early], enableObjs = [late], seq_Enable = [new() { gameObject = last, number = 1.2f }],
        };
        Show(page, 0, "one after another", early, late, last, swap).Beat(0.2f, 2, swap.Activate);
        var sun = new SceneObject("Sun", at: new(0, -0.2f), scale: 0.5f) { Ship("gold") };
        // With _triggerOnce off, the sun answers each time the passer comes into view, not just
        // the first.
        var seen = new ActionOnEnterScreen { _triggerOnce = false, _onEnterScreen = () => sun.Transform.PunchScale(0.8f, 0.5f) };
        var passer = new SceneObject("Passer", at: new(-3, 0.7f), scale: 0.4f) { Ship(), seen };
        // Starts 3 units left of its cell and ends 1 to the right, going to and fro, so that it
        // comes in again and again.
        passer.Transform.LocalMoveXTo(1, 1.2f).BackAndForth();
        Show(page, 1, "greets who comes", sun, passer);
        var free = new SceneObject("Nest", scale: 0.5f) { Ship() };
        // Each young ship starts as a child of the nest and moves by its own body. At 1.4 a second
        // for a lifetime of 1 it rises about 1.4 units before it is switched off.
        Show(page, 2, "leaves its parent", free).Beat(0.3f, 2, () =>
        {
            var young = new SceneObject("Young", scale: 0.5f)
            {
                Ship("gold"), new DetachOnAwake(), new Body { Velocity = new(0, 1.4f) }, new AutoDisable { lifeTime = 1 },
            };
            free.Add(young);
        });
        // The collider breathes apart from the ship, which still hears of it.
        var touched = new SceneObject("Wrapped", at: new(-0.5f, 0))
        {
            new BoxCollider(0.5f, 0.5f), new Body { Kinematic = true },
            new Heard { heard = static it => it.Transform.PunchScale(0.5f, 0.3f) }, new SceneObject("Look", scale: 0.4f) { Ship() },
        };
        ColliderWrapper.Wrap(touched).Transform.ScaleTo(2.4f, 0.8f).BackAndForth();
        Show(page, 3, "a body of its own", touched, new SceneObject("Post", at: new(0.6f, 0))
        {
            new BoxCollider(0.2f, 1), new SpriteRenderer(0.2f, 1, Ink.Dim),
        });
        var blast = new WKRaycastExplosion { radius = 0.8f, hitMask = Near, playOnEnable = false, se = new() { clips = ["Small Explosion 1"], volume = 0.4f } };
        // Turns the steady fire into a single puff: no rate, no loop, no start on enabling, just a
        // burst of 30. It thus shows only when Restart is called, in the same beat as the blast.
        var fire = Fire();
        (fire.Rate, fire.Loop, fire.PlayOnEnable, fire.Bursts) = (0, false, false, [new(30)]);
        Show(page, 4, "one blast", blast, fire).Beat(0.5f, 2, () =>
        {
            fire.Restart();
            blast.Explode();
        });
        // The component isn't kept in a variable but looked up by type when the beat comes, so
        // this relies on there being just one SoundFollow in the scenes.
        Show(page, 5, "follows a switch", Part(0), new AudioSource { Clip = "Crystal", Volume = 0.4f }, new SoundFollow())
            .Beat(1, 2.5f, () => Scenes.Find<SoundFollow>().PlaySound());
        return page;
    }

    /// <summary>
    /// Passes on the object that was touched, its own host, and not the other side. The action must
    /// be set before the first contact, as it is called without a null check.
    /// </summary>
    sealed class Heard : Component
    {
        public Action<SceneObject> heard;

        protected override void OnContactEnter(Collider other) => heard(Host);
    }

    static SceneObject Part(float x, float y = 0, bool active = true) => new("Part", at: new(x, y), scale: 0.4f, active: active) { Ship() };

    /// <summary>
    /// Cells count from the top left, three to a row: cell 5 gives 5 % 3 = 2 and 5 / 3 = 1, so
    /// (2.3, 0.6). A scene object among the parts becomes a child and anything else is cast to a
    /// component, so a part of another type throws. The holder is returned, so callers can add to
    /// it, move it or give it a beat.
    /// </summary>
    static SceneObject Show(SceneObject page, int cell, string name, params ReadOnlySpan<object> parts)
    {
        var at = new Vector2((cell % InRow - 1) * Column, Top - cell / InRow * RowHigh);
        var thing = new SceneObject(name, at: at);
        foreach (var part in parts)
            if (part is SceneObject child)
                thing.Add(child);
            else
                thing.Add((Component)part);
        page.Add(thing);
        page.Add(Note(name, at - new Vector2(0, 1)));
        return thing;
    }

    /// <summary>Has it do its one thing again and again.</summary>
    static T Again<T>(this T component, Action<T> call) where T : Component
    {
        // The timer runs on the component itself, first after 0.8 seconds and then every 1.6, so a
        // delay or clip started by the call should fit within 1.6.
        component.Every(0.8f, 1.6f, () => call(component));
        return component;
    }

    static void Beat(this SceneObject thing, float first, float period, Action call)
    {
        // Timers hang on components, and the object may have none to spare, so an Each that does
        // nothing is added just to carry this one. The timer so belongs to the object it works on.
        var clock = new Each(static _ => { });
        thing.Add(clock);
        clock.Every(first, period, call);
    }

    /// <summary>Has it appear anew, again and again.</summary>
    static void Again(this SceneObject thing) => thing.Beat(1.4f, 1.4f, () => Blink(thing));

    /// <summary>
    /// Both calls fall in the same step, so the object isn't seen to vanish. The point is that its
    /// components are disabled and enabled once more, which starts those that act on enabling
    /// afresh.
    /// </summary>
    static void Blink(SceneObject thing)
    {
        thing.SetActive(false);
        thing.SetActive(true);
    }
}
