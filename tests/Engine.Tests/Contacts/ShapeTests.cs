/*
 * Checks Shape.Sweep, which tells whether and when a moving shape first touches a resting one. A
 * table of cases worked out by hand fixes the time and the direction of the touch, and a random
 * test compares the sweep with many single calls of Shape.Overlap along the same way. Times are
 * fractions of the motion, from 0 at the start to 1 at its end.
 */
namespace Torvane.Tests;

public class ShapeTests
{
    /// <summary>
    /// A radius of 0 makes a point, whose sweep is a ray.
    /// </summary>
    static Shape Circle(float x, float y, float radius) => new(new(x, y), radius);

    static Shape Box(float x, float y, float width, float height, float turn = 0) => Shape.Box(new(x, y), new(width, height), turn);

    /// <summary>
    /// In the case beside a corner, the circle is 0.4 to the right of the corner at (1, 1) and
    /// touches it when 0.3 above, at y = 1.3. That is 1.7 of the 2 units, so 0.85, and the
    /// direction is (0.4, 0.3) / 0.5. An overlap at the start gives time 0 and no direction.
    /// </summary>
    public static TheoryData<string, object, object, float, float, float, float, float> Sweeps => new()
    {
        // a, b, motion of a, time of the first touch (-1: none), direction away from b
        { "ray, circle", Circle(-4, 0, 0), Circle(0, 0, 1), 6, 0, 0.5f, -1, 0 },
        { "ray past a circle", Circle(-4, 1.1f, 0), Circle(0, 0, 1), 6, 0, -1, 0, 0 },
        { "ray away from a circle", Circle(-4, 0, 0), Circle(0, 0, 1), -6, 0, -1, 0, 0 },
        { "ray that ends before", Circle(-4, 0, 0), Circle(0, 0, 1), 2.9f, 0, -1, 0, 0 },
        { "circle, circle", Circle(0, 5, 0.5f), Circle(0, 0, 0.5f), 0, -8, 0.5f, 0, 1 },
        { "circle, face of a box", Circle(0, 3, 0.5f), Box(0, 0, 4, 1), 0, -4, 0.5f, 0, 1 },
        { "circle beside a corner", Circle(1.4f, 3, 0.5f), Box(0, 0, 2, 2), 0, -2, 0.85f, 0.8f, 0.6f },
        { "circle just past a corner", Circle(-3, 1.45f, 0.5f), Box(0, 0, 2, 2, 45), 3, 3, -1, 0, 0 },
        { "box, circle", Box(0, 3, 4, 1), Circle(0, 0, 0.5f), 0, -4, 0.5f, 0, 1 },
        { "box, turned box", Box(-4, 0, 2, 2), Box(0, 0, 2, 2, 45), 3, 0, (3 - 1.41421356f) / 3, -1, 0 },
        { "box between two others' corners", Box(-4, 2.45f, 2, 2), Box(0, 0, 2, 2, 45), 8, 0, -1, 0, 0 },
        { "overlap at the start", Circle(0.2f, 0, 0), Box(0, 0, 2, 2, 30), 5, 0, 0, 0, 0 },
    };

    [Theory]
    [MemberData(nameof(Sweeps))]
    public void A_moving_shape_meets_another_in_time(string name, object a, object b, float x, float y, float at, float awayX, float awayY)
    {
        var hit = Shape.Sweep((Shape)a, new(x, y), (Shape)b, out var time, out var normal);
        // The comparison with 0 binds tighter than the equality, so this reads: a hit exactly when
        // a time of 0 or more is expected.
        Assert.True(hit == at >= 0, name);
        if (!hit)
            return;
        Assert.Equal(at, time, 0.001f);
        Assert.Equal(awayX, normal.X, 0.001f);
        Assert.Equal(awayY, normal.Y, 0.001f);
    }

    [Fact]
    public void A_sweep_finds_what_many_looks_along_the_way_would_find()
    {
        // The fixed seed repeats the same rounds in every run, so a round number in a failure can
        // be looked up again.
        var random = new Random(5);
        var met = 0;
        for (var round = 0; round < 4000; round++)
        {
            var (a, b) = (Any(), Any());
            var motion = new Vector2(Number(8), Number(8));
            var hit = Shape.Sweep(a, motion, b, out var time, out _);

            const int looks = 400;
            // The first of 401 evenly spaced places at which the shapes overlap, or -1 if there is
            // none.
            var first = Enumerable.Range(0, looks + 1).Select(i => i / (float)looks)
                .FirstOrDefault(part => Shape.Overlap(a.At(a.Center + motion * part), b), -1);
            if (first < 0)
            {
                // Between two looks a corner may be grazed, but never deeply.
                Assert.False(hit && Shape.Overlap(Smaller(a).At(a.Center + motion * time), Smaller(b)));
                continue;
            }
            met++;
            Assert.True(hit, $"{round}");
            // The touch lies after the last look that found nothing and no later than the first
            // that found something, which is one gap of 1/400. The small extras allow for
            // rounding.
            Assert.InRange(time, first - 1.01f / looks, first + 0.0001f);
        }
        // Makes sure that both outcomes came up often enough for the comparison to mean something.
        Assert.InRange(met, 500, 3500);

        float Number(float reach) => (random.NextSingle() * 2 - 1) * reach;
        Shape Any() => random.Next(2) == 0
            ? Circle(Number(4), Number(4), random.NextSingle())
            : Box(Number(4), Number(4), random.NextSingle() * 3, random.NextSingle() * 3, Number(180));
        static Shape Smaller(Shape s) => s.IsCircle ? new(s.Center, s.Radius - 0.05f) : new(s.Center, s.Half - new Vector2(0.05f), s.Axis);
    }
}
