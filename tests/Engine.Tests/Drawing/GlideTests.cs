/*
 * Checks pictures drawn between two steps. Note records where things are, the next step moves
 * them, and At chooses the share of the way. Begin then sets transforms and clock to that moment,
 * and End restores them.
 */
namespace Torvane.Tests;

public sealed class GlideTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose()
    {
        // At is static and would otherwise leak into later tests.
        Glide.At = 1;
        game.Dispose();
    }

    sealed class Flier(float step = 0) : Drawable
    {
        protected internal override void OnFrame() => Transform.LocalPosition += new Vector2(step, 0);

        protected internal override void Draw(Batch batch) { }
    }

    [Fact]
    public void A_picture_between_steps_shows_all_on_its_way_but_what_leaps_vanishes_or_is_new()
    {
        SceneObject part = new("part", at: new(1, 0)) { new Flier() }, bullet = new("bullet") { new Flier(0.4f), part };
        SceneObject leaping = new("leaping") { new Flier(5) }, pooled = new("pooled") { new Flier(0.4f) }, vanishing = new("vanishing") { new Flier(0.4f) };
        SceneObject[] all = [bullet, part, leaping, pooled, vanishing];
        var camera = new Camera();
        bullet.Add(new SceneObject("camera") { camera });
        foreach (var thing in all.Where(static thing => thing.Transform.Parent is null))
            thing.Place();
        Renderer.Collect();
        game.Step();

        Glide.Note();
        pooled.SetActive(false);
        pooled.SetActive(true);
        vanishing.Transform.LocalScale = default;
        game.Step();
        // The bullet went from 0.4 to 0.8, so a quarter of the way is 0.5 and half is 0.6; its
        // part stays 1 ahead. The leaping, freshly shown and vanishing ones stand at their final
        // places.
        foreach (var (at, way) in new[] { (0.25f, 0.5f), (0.5f, 0.6f) })
        {
            Glide.At = at;
            Assert.Equal(way, Glide.Eye(camera).X, 4);
            Glide.Begin();
            Assert.Equal([way, way + 1, 10, 0.8f, 0.8f], Places());
            Assert.Equal((1 + at) / 60, Time.Now, 6);
            Glide.End();
            Assert.Equal([0.8f, 1.8f, 10, 0.8f, 0.8f], Places());
            Assert.Equal(2 / 60.0, Time.Now, 6);
        }

        IEnumerable<float> Places() => all.Select(static thing => MathF.Round(thing.Transform.World.M31, 4));
    }
}
