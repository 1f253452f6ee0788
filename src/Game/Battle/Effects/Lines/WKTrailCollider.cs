/*
 * Sweeps a box along each stretch of the trail in every physics step and gathers what it meets,
 * one hit for each collider. If there are any, OnCollide shows the effect and tells the listener.
 * Init must come before Test and again after a change to maxPoints or width, since it makes the
 * buffer and the box.
 */
namespace Torvane;

/// <summary>Makes a trail solid: in each step it tells what lies on it, each once.</summary>
public class WKTrailCollider : Component
{
    public TrailRenderer tr;
    public Action<Hit[]> onCollide;
    public int maxPoints = 100;
    public Vector2[] points = [];
    public List<Hit> hits = [];
    public Vector2 size;
    public int count;                             // points of this step
    public int layer;                             // a mask of layers
    public float width = 1;
    public Particles psHit;                       // one of it at each, in every step

    readonly List<Hit> swept = [];

    protected override void OnEnabled() => Init();

    protected override void OnPhysicsStep() => Test();

    public void Init()
    {
        if (tr == null)
            tr = Get<TrailRenderer>();
        points = new Vector2[maxPoints];
        size = new(width);
    }

    public void Test()
    {
        var trail = tr.Points;
        // Of 130 points only the first 100 count by default, which makes 99 sweeps; fewer than two
        // make none.
        count = Math.Min(trail.Length, maxPoints);
        trail[..count].CopyTo(points);
        hits.Clear();
        for (var i = 1; i < count; i++)
        {
            var way = points[i - 1] - points[i];
            var length = way.Length();
            // Two equal points have no direction and would divide zero by zero, so the box then
            // points up with no length.
            Physics.CastBox(points[i], size, 0, length > 0 ? way / length : new(0, 1), length, layer, swept);
            foreach (var hit in swept)
                if (!hits.Exists(known => known.Collider == hit.Collider))
                    hits.Add(hit);
        }
        // The listener gets an array of its own, which the next step's clearing leaves alone.
        if (hits.Count > 0)
            OnCollide([.. hits]);
    }

    public void OnCollide(Hit[] hits)
    {
        if (psHit != null && hits.Length >= 2)
            foreach (var hit in hits)
            {
                psHit.Transform.Position = hit.Point;
                psHit.Emit(1);
            }
        onCollide?.Invoke(hits);
    }
}
