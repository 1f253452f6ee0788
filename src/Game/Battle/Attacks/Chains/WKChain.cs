/*
 * Moves a rope by remembering where each node was a step ago, so that speed is just the difference
 * between two places. Generate hangs the nodes straight below the hook; each physics step then
 * lets them swing and fall, and Tie pulls neighbours back to linkLength. OnLateFrame only copies
 * the result to the line. Other code steers the rope by moving lastNode, which a step notices by
 * comparing it with lastEnd.
 */
namespace Torvane;

/// <summary>A rope that hangs from its hook. Whoever moves its last node drags the others along.</summary>
public sealed class WKChain : Component
{
    const float Gravity = 9.81f, Damping = 0.985f;
    const int Passes = 12;

    public Transform hook, lastNode;
    public LineRenderer lr;
    public int linkCount = 10;
    public float linkLength = 0.3f;

    public Transform[] nodes = [];

    Vector2[] before = [];
    Vector2 lastEnd;

    protected override void OnBegin() => Generate();

    public void Generate()
    {
        hook ??= Transform;
        // Ten links need eleven nodes, as the hook itself is the first.
        nodes = new Transform[linkCount + 1];
        before = new Vector2[linkCount + 1];
        nodes[0] = hook;
        for (var i = 1; i <= linkCount; i++)
        {
            var node = new SceneObject("Node", at: Transform.ToLocal(hook.Position - new Vector2(0, i * linkLength)));
            Host.Add(node);
            nodes[i] = node.Transform;
        }
        // Starting where they are gives the nodes no speed in their first step.
        for (var i = 0; i <= linkCount; i++)
            before[i] = nodes[i].Position;
        lastNode = nodes[^1];
        lastEnd = lastNode.Position;
    }

    protected override void OnPhysicsStep()
    {
        if (nodes.Length == 0)
            return;
        // Moved by somebody since the last step, the end is held; otherwise it hangs.
        var isHeld = Vector2.DistanceSquared(lastNode.Position, lastEnd) > 1e-8f;
        Span<Vector2> places = stackalloc Vector2[nodes.Length];
        for (var i = 0; i < places.Length; i++)
            places[i] = nodes[i].Position;
        // Nodes from this index on are not moved by the step; it leaves out the last one while
        // that is held.
        var free = isHeld ? places.Length - 1 : places.Length;
        for (var i = 1; i < free; i++)
        {
            var place = places[i];
            // Each keeps 98.5% of its last movement and falls a little: at a step of 0.02 seconds,
            // 9.81 * 0.0004, or about 0.004 units.
            places[i] += (place - before[i]) * Damping - new Vector2(0, Gravity * Time.PhysicsStep * Time.PhysicsStep);
            before[i] = place;
        }
        // Mending one link strains the next, so the whole rope is gone over several times; more
        // passes make it stiffer. The hook, at 0, is never free.
        for (var pass = 0; pass < Passes; pass++)
            for (var i = 1; i < places.Length; i++)
                Tie(ref places[i - 1], ref places[i], i > 1, i < free);
        for (var i = 1; i < places.Length; i++)
            nodes[i].Position = places[i];
        // Taken after the nodes are written, or the rope's own swing would look like somebody's
        // hand in the next step.
        lastEnd = lastNode.Position;
    }

    protected override void OnLateFrame() => DrawChain();

    void DrawChain()
    {
        lr.Count = nodes.Length;
        for (var i = 0; i < nodes.Length; i++)
            lr[i] = nodes[i].Position;
    }

    void Tie(ref Vector2 a, ref Vector2 b, bool isAFree, bool isBFree)
    {
        var way = b - a;
        var length = way.Length();
        // Two nodes in one place have no direction between them, and the division below would
        // fail.
        if (length < 1e-5f)
            return;
        // With a linkLength of 0.3 and nodes 0.5 apart, the pull is 0.2: each goes 0.1, or a free
        // one goes all 0.2 if the other is fixed. Nodes too close get a negative pull and are
        // pushed apart.
        var pull = way * ((length - linkLength) / length);
        if (isAFree)
            a += pull * (isBFree ? 0.5f : 1);
        if (isBFree)
            b -= pull * (isAFree ? 0.5f : 1);
    }
}
