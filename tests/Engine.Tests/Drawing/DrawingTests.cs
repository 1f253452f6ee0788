/*
 * Checks what reaches the screen and in which order: sorting, canvases, partial fills, batches,
 * pictures, particles, visibility and the camera. The sorting tests build objects with Make, place
 * them and compare the text from Order, which flattens the renderer's sorted list. The fill and
 * batch tests need no scene; they draw into a Batch of their own and read its waiting corners.
 * Tests that depend on time advance the game held in the field.
 */
using System.Numerics;

namespace Torvane.Tests;

public sealed class DrawingTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test and each row of a theory, so no two of them share
    /// a game.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    sealed class Thing : Drawable
    {
        protected internal override void Draw(Batch batch) { }
    }

    static SceneObject Make(string name, int order = 0, int layer = 0) => new(name) { new Thing { Order = order, SortingLayer = layer } };

    /// <summary>
    /// Calls itself for the members of a group, so nested groups print as nested brackets. A group
    /// with two members gives "group(", "low", "high", ")", which Order joins with spaces.
    /// </summary>
    static IEnumerable<string> Names(Drawable drawable) =>
        drawable is SortingGroup group ? [$"{group.Host.Name}(", .. group.Members.ToArray().SelectMany(Names), ")"] : [drawable.Host.Name];

    static string Order() => string.Join(' ', Renderer.Collect().Sorted.ToArray().SelectMany(Names));

    [Fact]
    public void Things_are_drawn_by_layer_then_order_then_place_in_the_tree_and_groups_stay_together()
    {
        var group = new SceneObject("group") { new SortingGroup { Order = 2 }, Make("low", -50), Make("high", 900), Make("far", 0, layer: 3) };
        SceneObject front = Make("front", -9, layer: 1), first = Make("first"), behind = Make("behind", -1), second = Make("second"), top = Make("top", 3);
        foreach (var thing in new[] { front, group, first, behind, second, top })
            thing.Place();
        // Layer 0 comes first, by order: behind -1, first and second 0 in tree order, group 2, top
        // 3. Then follows front, whose layer 1 outweighs its order of -9. Inside the group the
        // same rule holds, yet far with its layer 3 does not leave it.
        Assert.Equal("behind first second group( low high far ) top front", Order());

        second.Transform.SiblingIndex = 0;
        // Without the group its members compete with everything else by their own layer and order.
        group.Get<SortingGroup>().On = false;
        behind.SetActive(false);
        first.Get<Thing>().Order = 300;
        // In layer 0 the orders are now -50, 0, 3, 300 and 900; front in layer 1 and far in layer
        // 3 follow.
        Assert.Equal("low second top first high front far", Order());
    }

    [Fact]
    public void A_sprite_on_a_canvas_belongs_to_it_unless_it_names_another_layer()
    {
        var canvas = new Canvas("canvas", order: 5) { Make("sprite"), Make("ship", layer: 1) };
        canvas.Host.Place();
        Make("over", order: 6).Place();
        // The canvas has order 5 and so comes before over with 6. The ship names layer 1, leaves
        // the canvas and is drawn last.
        Assert.Equal("canvas( sprite ) over ship", Order());
    }

    [Fact]
    public void A_group_whose_things_are_all_hidden_is_empty()
    {
        var thing = Make("thing");
        new SceneObject("group") { new SortingGroup(), thing }.Place();
        Assert.Equal("group( thing )", Order());
        thing.SetActive(false);
        Assert.Equal("group( )", Order());
    }

    /// <summary>Half a picture, an eighth of a circle and the like cover that share of the rectangle, and no point of the picture moves.</summary>
    [Theory]
    [InlineData(FillKind.Horizontal, 2)]
    [InlineData(FillKind.Vertical, 2)]
    [InlineData(FillKind.Radial90, 4)]
    [InlineData(FillKind.Radial180, 4)]
    [InlineData(FillKind.Radial360, 4)]
    public void A_fill_shows_its_share_of_the_picture_where_it_lies(FillKind kind, int origins)
    {
        var picture = new Picture { Size = new(10, 10), Texture = 1, Width = 1, Height = 1 };
        // Four by four units, an area of 16, and off centre so that a mistake in the offset would
        // show.
        Vector2 min = new(-1, -2), max = new(3, 2);
        for (var origin = 0; origin < origins; origin++)
            foreach (var clockwise in new[] { true, false })
                foreach (var amount in new[] { 0.25f, 0.5f, 0.75f, 1 })
                {
                    var batch = new Batch();
                    batch.Begin(Vector2.Zero, new(9), new(9), default, []);
                    batch.Fill(picture, Matrix3x2.Identity, min, max, kind, amount, origin, clockwise, Color.White);
                    var corners = batch.Waiting.ToArray();
                    var area = 0f;
                    for (var i = 0; i < corners.Length; i++)
                    {
                        // Corners come in fours; the last of each four is joined to the first
                        // again, as index 7 is to 4.
                        Vector2 a = corners[i].Place, b = corners[i % 4 == 3 ? i - 3 : i + 1].Place;
                        // Sums the signed area by the shoelace formula. Clockwise radial parts
                        // wind the other way and would count negative, so their sign is turned;
                        // straight fills and full pictures keep theirs.
                        area += (a.X * b.Y - b.X * a.Y) / 2 * (clockwise && kind > FillKind.Vertical && amount < 1 ? -1 : 1);
                        var part = (a - min) / (max - min);
                        // Picture points run downwards while places run upwards: the lower left
                        // place (-1, -2) gives part (0, 0) and must carry the point (0, 1).
                        Assert.True(Vector2.Distance(corners[i].Point, new(part.X, 1 - part.Y)) < 1e-4f);
                    }
                    // A part of a quarter is cut by its angle, so just halves and wholes of one are exact.
                    if (kind is not FillKind.Radial90 || amount is 0.5f or 1)
                        Assert.Equal(amount * 16, area, 3);
                }
    }

    [Fact]
    public void Glows_and_tones_break_no_batch_and_heavy_looks_do()
    {
        var picture = new Picture { Size = new(10, 10), Texture = 1, Width = 1, Height = 1 };
        var batch = new Batch();
        batch.Begin(Vector2.Zero, new(9), new(9), default, []);
        foreach (var look in new Look[] { null, new() { Additive = 1 }, new() { Flash = 1 }, new() { Grey = 1, Hue = 0.3f }, null })
            batch.Quad(picture, Matrix3x2.Identity, new(-1), new(1), Color.White.Fade(0.5f), look);
        Assert.Equal(1, batch.Pieces);
        // Premultiplied half-transparent white, and the same as light alone.
        Assert.Equal((0x80808080, 0x00808080u), (batch.Waiting[0].Multiply, batch.Waiting[4].Multiply));
        batch.Quad(picture, Matrix3x2.Identity, new(-1), new(1), Color.White, new() { Dissolve = 0.5f });
        batch.Quad(picture, Matrix3x2.Identity, new(-1), new(1), Color.White);
        // The dissolving quad opens a second piece, and the plain one after it cannot join and
        // opens a third.
        Assert.Equal(3, batch.Pieces);
    }

    [Fact]
    public void A_small_picture_has_more_pixels_where_it_is_shown_large_as_soon_as_they_are_there()
    {
        var small = new Picture { Path = "small", Size = new(64) };
        Assert.Same(small, Atlas.Enlarged(small, 1));
        Assert.Same(small, Atlas.Enlarged(small, 2));
        // Stands in for the moment when the large picture has been loaded; until then the small
        // one is handed out.
        small.Large.Texture = 1;
        Assert.Same(small.Large, Atlas.Enlarged(small, 2));
        // The size stays the same, so that switching to more pixels does not change how large the
        // picture is shown.
        Assert.Equal(small.Size, small.Large.Size);
    }

    [Fact]
    public void Pictures_tell_their_size_from_the_file_and_palettes_recolour_them()
    {
        var ship = Atlas.Load("engine/scout");
        Assert.Equal(new Vector2(160, 200), ship.Size);
        Assert.Same(ship, Atlas.Load("engine/scout"));

        const string svg = "<g fill='url(#fade)' stroke='#2c5c86' stop='#BFF3FF' other='#0F0'/>";
        // Colours are matched whatever the case of their letters, and the short #0F0 is written
        // out in full even though its colour stays. The reference url(#fade) must not be taken for
        // a colour.
        Assert.Equal("<g fill='url(#fade)' stroke='#A86400' stop='#FFE9A0' other='#00FF00'/>", Art.Recolour(svg, "engine/scout", "gold"));
        Assert.Equal("<a c='#00FFFF'/>", Art.Recolour("<a c='#FF0000'/>", "engine/scout", "opposite"));

        game.Expect("no such thing");
        // A missing picture is replaced by one of 64 by 64, and so is a broken one further down,
        // so callers still get a usable size.
        Assert.Equal(new Vector2(64), Atlas.Load("engine/no such thing").Size);
        Atlas.Load("engine/no such thing");

        Files.Write("broken.svg", "no picture");
        game.Expect("broken");
        Assert.Equal(new Vector2(64), Atlas.Load(Files.Full("broken")).Size);
    }

    [Fact]
    public void An_effect_plays_until_its_last_particle_may_have_gone()
    {
        var child = new Particles { Duration = 0.2f, Loop = false, Lifetime = 0.1f, PlayOnEnable = false };
        // Emits for 0.5 seconds, and a particle born last may live 0.5 more, so it plays for up to
        // 1 second. The child ends after 0.2 + 0.1.
        var effect = new Particles { Duration = 0.5f, Loop = false, Lifetime = (0.1f, 0.5f) };
        new SceneObject("effect") { effect, new SceneObject("child") { child } }.Place();
        Assert.True(effect.IsPlaying);
        // Showing the parent starts just the effects that play on enable; an explicit Play below
        // takes the child along.
        Assert.False(child.IsPlaying);

        effect.Play();
        Assert.True(child.IsPlaying);
        game.Run(0.4f);
        Assert.False(child.IsPlaying);
        game.Run(0.3f);
        // After 0.7 seconds emission is over, but late particles may still be alive.
        Assert.Equal((false, true), (effect.IsEmitting, effect.IsPlaying));
        game.Run(0.4f);
        Assert.False(effect.IsPlaying);

        effect.Loop = true;
        effect.Play();
        game.Run(5);
        Assert.True(effect.IsPlaying);
        effect.Stop();
        // Stop ends the emission and lets living particles finish; Clear removes them and so ends
        // the effect at once.
        Assert.True(effect.IsPlaying);
        effect.Clear();
        Assert.False(effect.IsPlaying);
    }

    sealed class Starter : Component
    {
        public Particles effect;

        /// <summary>
        /// Sits on the parent of the effect's object, so it may run before that object has been
        /// enabled itself. Play has to take effect even then.
        /// </summary>
        protected internal override void OnEnabled() => effect.Play();
    }

    [Fact]
    public void An_effect_can_be_started_by_what_is_shown_with_it()
    {
        var effect = new Particles { Duration = 0.2f, Loop = false, PlayOnEnable = false };
        var blast = new SceneObject("blast") { new Starter { effect = effect }, new SceneObject("ring") { effect } }.Place();
        // The second round proves that being hidden does not spoil the next start.
        for (var time = 0; time < 2; time++)
        {
            Assert.True(effect.IsPlaying);
            blast.SetActive(false);
            Assert.False(effect.IsPlaying);
            effect.Play(); // nothing plays unseen
            Assert.False(effect.IsPlaying);
            blast.SetActive(true);
        }
    }

    [Fact]
    public void Visibility_counts_the_seconds_since_a_sprite_left_the_view()
    {
        var changes = new List<bool>();
        var sight = new Visibility { Changed = changes.Add };
        var enemy = new SceneObject("enemy", at: new(0, 9)) { new SpriteRenderer("engine/scout"), sight };
        enemy.Place();
        game.Run(1);
        // Unseen stays 0 for a sprite that has not been in view yet; the count begins when it
        // leaves.
        Assert.Equal((false, 0), (sight.Seen, sight.Unseen));
        enemy.Transform.Position = new(0, 7);
        game.Run(1);
        Assert.Equal((true, 0), (sight.Seen, sight.Unseen));
        enemy.Transform.Position = new(0, 9);
        game.Run(1);
        Assert.False(sight.Seen);
        Assert.Equal(1, sight.Unseen, 1);
        // Starting out of view is no change, so the first call reports true.
        Assert.Equal([true, false], changes);
    }

    [Fact]
    public void The_camera_turns_places_into_screen_points_and_back_and_comes_to_rest_after_a_shake()
    {
        var camera = new Camera { HalfHeight = 3.2f };
        new SceneObject("camera", at: new(1, 2)) { camera }.Place();
        Assert.Same(camera, Camera.Main);
        Assert.Equal(new Vector2(360, 640), camera.WorldToScreen(new(1, 2)));
        // The screen is 720 by 1280, so a half height of 3.2 gives a half width of 1.8. The upper
        // right corner is thus (1 + 1.8, 2 + 3.2), and screen points count upwards.
        Assert.Equal(new Vector2(720, 1280), camera.WorldToScreen(new(2.8f, 5.2f)));
        Assert.Equal(new Vector2(2.8f, -1.2f), camera.ScreenToWorld(new(720, 0)));

        camera.Shake(0.5f, 0.5f);
        var farthest = 0f;
        // Forty steps of a sixtieth are about 0.67 seconds, longer than the shake.
        for (var i = 0; i < 40; i++)
        {
            Frame.Step();
            // The shake moves the eye, not the transform, which therefore serves as the fixed
            // point to measure from.
            farthest = Math.Max(farthest, Vector2.Distance(camera.Eye, camera.Transform.Position));
        }
        Assert.InRange(farthest, 0.2f, 0.5f);
        Assert.Equal(new Vector2(1, 2), camera.Eye);
    }
}
