/*
 * Checks parts that turn numbers into pictures: music bars, a governor for particles, a glitch
 * effect and a drawn line. Most tests feed in values by hand and compare the result with a worked
 * figure, so no sound or real frame rate is needed. The shared TestGame lasts for one test and is
 * closed by Dispose.
 */
namespace Torvane.Tests;

/// <summary>Bars that show music, and lines that follow the pointer.</summary>
public sealed class SeenAndDrawnTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(MirrorSource.None, new[] { 1, 2, 3, 4, 5 }), InlineData(MirrorSource.LeftToRight, new[] { 1, 2, 3, 2, 1 }), InlineData(MirrorSource.RightToLeft, new[] { 3, 2, 1, 2, 3 })]
    public void One_half_of_the_bars_repeats_the_other(MirrorSource mirror, int[] expected)
    {
        var bands = expected.Max();
        // The division is between whole numbers, so each band gets four equal values: 1, 1, 1, 1,
        // 2, 2, 2, 2 and so on.
        var spectrum = Enumerable.Range(0, bands * 4).Select(static value => 1f + value / 4).ToArray();
        var heights = new float[expected.Length];
        new AudioVisualizer { mirrorSource = mirror, useLogarithmicScale = false, amplitudeScale = 1, maxHeight = 1 }.SetHeights(spectrum, heights);
        Assert.All(heights, static height => Assert.Equal(1, height)); // none grows past the highest

        new AudioVisualizer { mirrorSource = mirror, useLogarithmicScale = false, amplitudeScale = 0.01f, maxHeight = 10 }.SetHeights(spectrum, heights);
        // Band 3 gives 3 * 0.01 * 10 = 0.3, which times 10 is 3 again, so the heights can be read
        // as band numbers.
        Assert.Equal(expected, heights.Select(static height => (int)MathF.Round(height * 10)));
    }

    [Fact]
    public void A_slow_machine_draws_fewer_particles_until_it_has_caught_up()
    {
        var smoke = new Particles("engine/smoke") { RateOverDistance = 10 };
        var governor = new WKOptimize_Particle();
        new SceneObject("Smoke") { smoke, governor }.Place();
        // The steps build on each other. A count of 0 changes nothing, 55 is too few to raise the
        // rate again, 30 brings it down to 1, and 60 brings back the full 10.
        foreach (var (pictures, seconds, rate) in new[] { (40, 2, 8.2f), (0, 5, 8.2f), (55, 5, 8.2f), (30, 20, 1), (60, 20, 10) })
        {
            for (var second = 0; second < seconds; second++)
                governor.Optimize(pictures);
            Assert.Equal(rate, smoke.RateOverDistance, 0.001f);
        }
    }

    [Fact]
    public void A_picture_that_breaks_up_is_whole_again_as_it_was()
    {
        var (sprite, glitch) = (new SpriteRenderer("engine/scout"), new GlitchController());
        var thing = new SceneObject("Thing") { glitch, new SceneObject("Part") { sprite } }.Place();
        // Set on the sprite's own look beforehand, so that the end of an effect can be told from a
        // look wiped clean.
        sprite.OwnLook.Glitch.Scanlines = 0.5f;
        glitch.TriggerTeleport(0.5f, 0.8f);
        game.Step();
        Assert.Equal((true, 1.5f), (sprite.Look.Flash > 0.5f, sprite.Look.Glitch.Amount));
        // Starts while the teleport still shows and takes its place; 0.25 seconds later nothing of
        // either may be left.
        glitch.TriggerGlitch(0.2f);
        game.Run(0.25);
        Assert.Equal((0, new Glitch { Scanlines = 0.5f }), (sprite.Look.Flash, sprite.Look.Glitch));
        glitch.TriggerGlitch(5);
        thing.SetActive(false);
        // No frame runs after the hiding, so the effect has to be cleared at the moment the object
        // is switched off.
        Assert.Equal(0, sprite.Look.Glitch.Amount);
    }

    [Fact]
    public void A_drawn_line_notes_every_sixth_step()
    {
        var line = new DrawMesh();
        new SceneObject("Line") { line }.Place();
        Input.Press(default);
        game.Step();
        Input.Move(new(2.5f, 0)); // twelve steps and a half
        game.Step();
        Input.Release();
        // A step is 2.5 / 12.5 = 0.2 long, so the sixth lies at 1.2 and the twelfth at 2.4. The
        // half step left over adds no point.
        Assert.Equal([1.2f, 2.4f], line.pointsData.Select(static point => MathF.Round(point.X, 3)));
        line.ResetData();
        Assert.Empty(line.pointsData);
    }
}
