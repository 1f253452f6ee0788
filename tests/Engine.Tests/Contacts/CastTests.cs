/*
 * Checks rays, swept shapes and overlaps against circles placed at known points. The tests share
 * one list of hits, which each query fills anew, and Names turns it into a line that shows the
 * order as well as the choice.
 */
namespace Torvane.Tests;

public class CastTests
{
    const int Enemy = 2, Rock = 4, Other = 5;

    readonly List<Hit> hits = [];

    static SceneObject Thing(string name, float x, float y, int layer = Enemy, float radius = 0.5f) =>
        new SceneObject(name, layer, new(x, y)) { new CircleCollider(radius) }.Place();

    string Names() => string.Join(" ", hits.Select(hit => hit.Object.Name));

    [Fact]
    public void A_cast_answers_the_nearest_first_and_each_collider_once()
    {
        using var game = new TestGame();
        Thing("far", 0, 5);
        Thing("near", 0, 2, Rock);
        Thing("unseen", 0, 3, Other);
        Thing("beside", 2, 3);
        var mask = Layers.Mask(Enemy, Rock);

        // The direction is nine long, yet the distance is in units of the field: the near circle
        // stands at 2 with radius 0.5, so it is met at 1.5.
        Assert.Equal(2, Physics.Ray(default, new(0, 9), 10, mask, hits));
        Assert.Equal("near far", Names());
        Assert.Equal(1.5f, hits[0].Distance, 0.001f);
        Assert.Equal(1.5f, hits[0].Point.Y, 0.001f);
        Assert.Equal(-1, hits[0].Normal.Y, 0.001f);
        // The far circle begins at 4.5, just out of reach.
        Assert.Equal(1, Physics.Ray(default, new(0, 1), 4.4f, mask, hits));

        // The circle at x = 2 begins at 1.5, within the radius of 1.6.
        Physics.CastCircle(default, 1.6f, new(0, 1), 10, mask, hits);
        Assert.Equal("near beside far", Names());
        // Turned by 90 degrees the box is 3.1 wide and reaches 1.55 to the side; unturned it would
        // reach 0.5 and miss the one beside. The limit then drops the far one.
        Physics.CastBox(default, new(1, 3.1f), 90, new(0, 1), 10, mask, hits, max: 2);
        Assert.Equal("near beside", Names());

        // The near circle is on another layer and the one beside is out of reach, so the far one
        // is first.
        Assert.True(Physics.CastCircle(default, 0.5f, new(0, 1), 10, 1 << Enemy, out var first));
        Assert.Equal("far", first.Object.Name);
        Assert.False(Physics.Ray(default, new(0, -1), 10, Layers.All, out var none));
        Assert.True(none.Collider == null && none.Object == null);
    }

    [Fact]
    public void Among_those_that_overlap_the_start_the_nearest_centre_comes_first_then_the_older()
    {
        using var game = new TestGame();
        Thing("ahead", 0, 3);
        Thing("wide", 0, -1.5f, radius: 2);
        Thing("older", 0.6f, 0);
        Thing("younger", -0.6f, 0);
        Thing("centre", 0.1f, 0);
        // The centres lie 0.1, 0.6, 0.6 and 1.5 away; the two equal ones come in the order they
        // were placed. These four overlap the start and have distance 0, so the one ahead, met at
        // 2.3, is last.
        Physics.CastCircle(default, 0.2f, new(0, 1), 5, 1 << Enemy, hits);
        Assert.Equal("centre older younger wide ahead", Names());
        Assert.Equal([0, 0, 0, 0], hits.Take(4).Select(hit => hit.Distance));
        Physics.OverlapCircle(default, 0.2f, 1 << Enemy, hits, max: 3);
        Assert.Equal("centre older younger", Names());
    }

    [Fact]
    public void Casts_see_where_things_stand_and_who_is_shown_at_this_moment()
    {
        using var game = new TestGame();
        var thing = Thing("thing", 0, 0);
        Assert.True(Physics.OverlapCircle(new(0, 0), 0.1f, 1 << Enemy, out _));
        // No step of the game follows, so the query must see the new place by itself.
        thing.Transform.Position = new(3, 0);
        Assert.False(Physics.OverlapCircle(new(0, 0), 0.1f, 1 << Enemy, out _));
        // Lying down, the box spans x from 2.5 to 5.5 and meets the circle, which ends at 3.5;
        // upright it begins only at 3.95.
        Assert.True(Physics.OverlapBox(new(4, 0), new(0.1f, 3), 90, 1 << Enemy, out _));
        Assert.False(Physics.OverlapBox(new(4, 0), new(0.1f, 3), 0, 1 << Enemy, out _));
        thing.Layer = Rock;
        Assert.Equal((0, 1), (Physics.OverlapCircle(new(3, 0), 1, 1 << Enemy, hits), Physics.OverlapCircle(new(3, 0), 1, 1 << Rock, hits)));
        var other = Thing("other", 3, 0.9f, Rock);
        // Both are on the layer asked for, but the collider does not count itself.
        Assert.Equal(1, Physics.Overlap(thing.Get<Collider>(), 1 << Rock, hits));
        Assert.Equal("other", Names());
        other.SetActive(false);
        Assert.Equal(0, Physics.Overlap(thing.Get<Collider>(), 1 << Rock, hits));
    }
}
