/*
 * Tries out contacts, a thrown body and a ray cast on one page. Contacts builds the scene once
 * from Disc and Box, and a single Each callback then moves the fast disc, restarts the throw and
 * casts the ray in each frame. Both builders attach a Touching, which colours its own object from
 * the contacts it hears of, so the frame callback needn't deal with the colours of the shapes.
 */
using static Torvane.DrawingPages;

namespace Torvane;

/// <summary>The gallery's page on colliders, bodies and casts.</summary>
static class ContactPages
{
    static readonly Color free = Color.Hex("#2C7DB0"), touched = Color.Hex("#FF3D8B"), gold = Color.Hex("#FFC933");

    /// <summary>Shows what its collider touches at the moment.</summary>
    sealed class Touching : Component
    {
        int count;

        protected override void OnContactEnter(Collider other) => Count(1);

        protected override void OnContactExit(Collider other) => Count(-1);

        /// <summary>
        /// Adds the change before testing it. With two things touching, the count is 2; when one
        /// leaves it is 1 and the colour stays, and only at 0 does it go back to free.
        /// </summary>
        void Count(int by) => Get<SpriteRenderer>().Color = (count += by) > 0 ? touched : free;
    }

    [GalleryPage("Contacts/Contacts and casts")]
    static SceneObject Contacts()
    {
        var page = Page("Contacts");
        page.Add(Disc(Layers.Enemy, new(-2.2f, 3.2f), 0.6f));
        page.Add(Box(Layers.Enemy, new(0, 3.2f), new(1.2f, 0.5f), 30));
        page.Add(Box(Layers.Enemy, new(2.2f, 3.2f), new(0.03f, 1.2f), 0));
        var fast = Disc(Layers.PlayerBullet, default, 0.12f);
        page.Add(fast);
        page.Add(Note("both sides hear; even a fast thing misses no thin one", new(0, 2)));

        var thrown = Box(Layers.PlayerBullet, default, new(0.5f, 0.5f), 0);
        var body = new Body { Gravity = 1 };
        thrown.Add(body);
        page.Add(thrown);
        page.Add(Disc(Layers.Enemy, new(0.4f, 0.6f), 0.4f));
        page.Add(Note("a body: thrown, pulled down, spinning", new(0, -1)));

        // The discs stand 1.7 from the ray's start, 1.3 radians apart, so the ray's length of 2.2
        // reaches past them and it meets nothing in the gaps between.
        for (var i = 0; i < 5; i++)
            page.Add(Disc(Layers.Enemy, new Vector2(0, -3.2f) + 1.7f * Around(i * 1.3f), 0.25f));
        var ray = new LineRenderer("engine/trail", 0.12f) { Color = gold };
        var spark = new SpriteRenderer("engine/star") { Color = gold };
        page.Add(new SceneObject("Ray") { ray });
        page.Add(new SceneObject("Hit") { spark });
        page.Add(Note("a ray and the first thing that it meets", new(0, -5.4f)));

        page.Add(new Each(t =>
        {
            fast.Transform.Position = new(3.3f * MathF.Sin(t * 4), 3.2f);
            // The velocity test starts the first throw, as the box is built at the origin, above
            // the limit. Later throws start once it falls below -0.6; the new start at -0.5 lies
            // just above that, so the throw isn't restarted at once.
            if (thrown.Transform.Position.Y < -0.6f || body.Velocity == default)
            {
                thrown.Transform.Position = new(-2.8f, -0.5f);
                (body.Velocity, body.Spin) = (new(3.2f, 5.2f), -200);
            }
            Vector2 from = new(0, -3.2f), way = Around(t * 0.7f);
            var hit = Physics.Ray(from, way, 2.2f, 1 << Layers.Enemy, out var met);
            ray.Set(from, hit ? met.Point : from + way * 2.2f);
            spark.Alpha = hit ? 1 : 0;
            // On a miss the spark is moved too, but its alpha is 0 by then, so the place doesn't
            // show.
            spark.Transform.Position = met.Point;
        }));
        return page;
    }

    static Vector2 Around(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    static SceneObject Disc(int layer, Vector2 at, float radius) => new("Disc", layer, at)
    {
        new SpriteRenderer("engine/disc") { Size = new(radius * 2), Color = free }, new CircleCollider(radius), new Touching(),
    };

    static SceneObject Box(int layer, Vector2 at, Vector2 size, float turn) => new("Box", layer, at, turn)
    {
        new SpriteRenderer { Picture = Picture.White, Size = size, Color = free }, new BoxCollider(size), new Touching(),
    };
}
