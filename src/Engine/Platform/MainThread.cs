namespace Torvane.Engine;

/// <summary>Hands work from any thread to the one on which the game runs.</summary>
public static class MainThread
{
    static readonly Queue<Action> queue = new();

    /// <summary>Runs the action in the next frame, or still in this one when called from such an action.</summary>
    public static void Post(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (queue)
            queue.Enqueue(action);
    }

    /// <summary>Once a frame. A failing action leaves those behind it for the next one.</summary>
    internal static void Drain()
    {
        while (Next() is { } action)
        {
            try
            {
                action();
            }
            catch (Exception failure)
            {
                Log.Error(failure, "running what another thread handed over");
                return;
            }
        }
    }

    internal static void Reset()
    {
        lock (queue)
            queue.Clear();
    }

    static Action Next()
    {
        lock (queue)
            return queue.TryDequeue(out var action) ? action : null;
    }
}
