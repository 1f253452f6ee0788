/*
 * Checks the plain mathematics of motion, without a game: eases, curves, gradients and routes.
 * Each test samples a function of time at chosen points and compares it with values worked out by
 * hand or with a rule such as symmetry. The first two tests take their eases from Eases, which
 * collects them by reflection, so a newly added one is checked without a change here.
 */
using System.Reflection;

namespace Torvane.Tests;

public class PlainMotionTests
{
    /// <summary>
    /// The cast requires that the public static fields of Ease hold eases; one of another type
    /// would make these tests throw.
    /// </summary>
    static IEnumerable<(string Name, Ease Ease)> Eases => typeof(Ease)
        .GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => (f.Name, (Ease)f.GetValue(null)));

    [Fact]
    public void EveryEaseRunsFromStartToEnd()
    {
        foreach (var (name, ease) in Eases)
        {
            Assert.True(MathF.Abs(ease.At(0)) < 1e-4f, name);
            Assert.True(MathF.Abs(ease.At(1) - 1) < 1e-4f, name);
        }
    }

    [Fact]
    public void OutIsInBackwardsAndInOutIsBothInHalfTheTime()
    {
        var all = Eases.ToDictionary(e => e.Name, e => e.Ease);
        // Cuts off the five letters of "InOut": InOutQuad gives Quad, and InQuad and OutQuad must
        // then exist too.
        foreach (var shape in all.Keys.Where(n => n.StartsWith("InOut")).Select(n => n[5..]))
            for (var t = 0.05f; t < 1; t += 0.1f)
            {
                // Out is In turned by half a circle, and the first half of InOut is In at half the
                // size and double the speed.
                Assert.Equal(1 - all["In" + shape].At(1 - t), all["Out" + shape].At(t), 1e-4f);
                Assert.Equal(all["In" + shape].At(t) / 2, all["InOut" + shape].At(t / 2), 1e-4f);
            }
    }

    [Fact]
    public void EasesHaveTheirShapes()
    {
        // An ease that nobody set is not linear: 1 - 0.5 * 0.5 = 0.75, fast first and then
        // slowing.
        Assert.Equal(0.75f, default(Ease).At(0.5f), 1e-5f);
        Assert.Equal(0.25f, Ease.InQuad.At(0.5f), 1e-5f);
        Assert.Equal(0.125f, Ease.InCubic.At(0.5f), 1e-5f);
        Assert.Equal(0.5f, Ease.Linear.At(0.5f), 1e-5f);
        Assert.True(Ease.OutBack.At(0.6f) > 1.05f && Ease.OutBackBy(4).At(0.6f) > Ease.OutBack.At(0.6f));
        Assert.Equal(0, Ease.Flash.At(2 / 3f), 1e-4f);
        Ease drawn = new Curve { { 0, 0 }, { 0.5f, 2 }, { 1, 1 } };
        Assert.Equal(2, drawn.At(0.5f), 1e-5f);
    }

    [Fact]
    public void ACurveGoesThroughItsKeysAndStandsStillOutside()
    {
        // The keys are given out of order, and two neighbours share the value 4, between which the
        // curve must stay flat and not swing over.
        var curve = new Curve { { 10, 4 }, { 0, 1 }, { 20, 4 }, { 30, 9 } };
        float[] at = [-5, 0, 10, 15, 20, 30, 99], want = [1, 1, 4, 4, 4, 9, 9];
        for (var i = 0; i < at.Length; i++)
            Assert.Equal(want[i], curve.At(at[i]), 1e-4f);
        for (var t = 0f; t < 30; t++)
            Assert.True(curve.At(t + 1) >= curve.At(t) - 1e-4f, $"swings back at {t}");
    }

    [Fact]
    public void TangentsShapeACurve()
    {
        var curve = Curve.EaseInOut(0, 1, 1, 0);
        // The smooth step 1 - 3t² + 2t³ at t = 0.3.
        Assert.Equal(1 - 3 * 0.09f + 2 * 0.027f, curve.At(0.3f), 1e-5f);
        curve[0] = curve[0] with { Out = -2 };
        Assert.True(curve.At(0.3f) < 0.7f);
        // An infinite outgoing tangent holds the value until the next key is reached.
        var step = new Curve { { 0, 1, 0, float.PositiveInfinity }, { 1, 5, 0, 0 } };
        Assert.Equal(1, step.At(0.9f));
        Assert.Equal(5, step.At(1));
    }

    [Fact]
    public void AGradientKeepsColourAndOpacityApart()
    {
        var fire = new Gradient { { 0, Color.White }, { 0.5f, new(1, 0, 0) }, { 1, Color.Black } }.Fade((0.5f, 1), (1, 0));
        // Halfway from white to red, still opaque because the first opacity key lies at 0.5 and
        // holds before it.
        Assert.Equal(new Color(1, 0.5f, 0.5f, 1), fire.At(0.25f));
        Assert.Equal(new Color(0.5f, 0, 0, 0.5f), fire.At(0.75f));
        Assert.Equal(0, fire.At(2).A);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void ARouteIsTravelledAtConstantSpeedThroughItsPoints(bool smooth, bool closed)
    {
        Vector2[] points = [new(0, 0), new(1, 0), new(1, 5), new(-3, 5)];
        var route = new Route(points, smooth, closed);
        var nearest = new float[points.Length];
        Array.Fill(nearest, 9);
        const int steps = 400;
        var last = route.At(0);
        for (var i = 1; i <= steps; i++)
        {
            var here = route.At(i / (float)steps);
            // A corner is cut by the step that crosses it, so a step may be shorter, never much longer.
            Assert.InRange(Vector2.Distance(last, here), 0, 1.2f * route.Length / steps);
            for (var p = 0; p < points.Length; p++)
                nearest[p] = Math.Min(nearest[p], Vector2.Distance(points[p], here));
            last = here;
        }
        Assert.All(nearest, d => Assert.True(d < 0.05f));
        Assert.True(Vector2.Distance(closed ? points[0] : points[^1], last) < 1e-4f);
        // The sides are 1, 5 and 4 long, and closing the route adds the way from (-3, 5) to the
        // origin, √34. A smooth route has no such simple length.
        if (!smooth)
            Assert.Equal(closed ? 10 + MathF.Sqrt(34) : 10, route.Length, 1e-4f);
    }

    [Fact]
    public void ARouteOfOnePointStandsStill()
    {
        var route = new Route([new(2, 3)]);
        Assert.Equal(new Vector2(2, 3), route.At(0.5f));
        // With no direction to take, the heading is straight up; a route without points gives the
        // origin.
        Assert.Equal(Vector2.UnitY, route.Heading(0.5f));
        Assert.Equal(default, new Route().At(0.5f));
    }
}
