/*
 * Takes down the ship's place in each frame and saves the way with its seed when destroyed; a
 * ReplayManager must exist before it wakes.
 */
namespace Torvane;

/// <summary>Records how the ship flew.</summary>
public sealed class ReplayRecorder : Component
{
    int seed;

    protected override void OnWake()
    {
        seed = GameManager.replayRandomSeed;
        ReplayManager.instance.way = [];
    }

    protected override void OnFrame() => ReplayManager.instance.way.Add(Transform.Position);

    protected override void OnDestroyed() => ReplayManager.instance.Save(seed);
}
