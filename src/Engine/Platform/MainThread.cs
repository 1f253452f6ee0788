namespace Torvane.Engine;

/// <summary>Hands work from any thread to the one on which the game runs.</summary>
public static class MainThread
{
    static readonly Queue<Action> queue = new();

    /// <summary>Counts the programs that this process has run, as tests do. What belongs to an earlier one has come too late.</summary>
    static int run;

    /// <summary>Runs the action in the next frame, or still in this one when called from such an action.</summary>
    public static void Post(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (queue)
            queue.Enqueue(action);
    }

    /// <summary>The same for an answer that may take long: nobody hears it once the engine has been reset.</summary>
    internal static Action<Action> Mailbox()
    {
        var mine = run;
        return action => Post(() =>
        {
            if (mine == run)
                action();
        });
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
        run++;
        lock (queue)
            queue.Clear();
    }

    static Action Next()
    {
        lock (queue)
            return queue.TryDequeue(out var action) ? action : null;
    }
}
