/*
 * Draws a bolt as a line of two points and gives its texture a new random offset at each physics
 * step. Each Setup passes through Begin, which raises a counter and stores the things to follow,
 * and then places both points. EndAfter hides the bolt after a time, unless a later Setup has
 * taken it over.
 */
namespace Torvane.Torm.Utilitys;

/// <summary>A flickering bolt between two places or things, for as long as it is told. It is only seen: who sets it up does the damage.</summary>
public sealed class ThunderLightning : Component
{
    public LineRenderer line;

    Transform startPos, endPos;
    int setup;

    public void Setup(Vector2 startPos, Vector2 endPos, float width, Vector2 tiling)
    {
        Begin(null, null, width, tiling);
        UpdatePosition(startPos, endPos);
    }

    /// <param name="duration">0 or less leaves it until its owner hides it.</param>
    public void Setup(Transform startPos, Transform endPos, float width, Vector2 tiling, float duration = -1, Action OnComplete = null)
    {
        Begin(startPos, endPos, width, tiling);
        UpdatePosition(startPos.Position, endPos.Position);
        EndAfter(duration, OnComplete);
    }

    public void Setup(Transform startPos, Vector2 endPos, float width, Vector2 tiling, float duration = -1, Action OnComplete = null)
    {
        Begin(startPos, null, width, tiling);
        UpdatePosition(startPos.Position, endPos);
        EndAfter(duration, OnComplete);
    }

    public void UpdatePosition(Vector2 startPos, Vector2 endPos) => line.Set(startPos, endPos);

    /// <summary>
    /// A bolt set up between two plain places has no startPos, so it returns here and neither moves
    /// nor flickers.
    /// </summary>
    protected override void OnPhysicsStep()
    {
        if (startPos == null || line.Count < 2)
            return;
        line.TextureOffset = Rand.Looks.Value;
        line[0] = startPos.Position;
        if (endPos != null)
            line[1] = endPos.Position;
    }

    void Begin(Transform from, Transform to, float width, Vector2 tiling)
    {
        setup++;
        (startPos, endPos) = (from, to);
        line.Width = width;
        line.TextureScale = tiling.X;
    }

    void EndAfter(float duration, Action OnComplete)
    {
        if (duration <= 0)
            return;
        // If setup 3 is timed and setup 4 follows before its end, the old timer finds 3 against 4
        // and does nothing, not even OnComplete.
        var ended = setup;
        TimerManager.inst.WaitForTime(duration, () =>
        {
            if (ended != setup || IsDestroyed)
                return;
            if (!PoolUtils.Despawn(Transform, false))
                Host.SetActive(false);
            // Cleared before the callback, so that a Setup called from OnComplete keeps its new
            // ends.
            startPos = endPos = null;
            OnComplete?.Invoke();
        });
    }
}
