namespace Torvane.TZScript.Utils;

/// <summary>Runs what other threads hand over, in the next frame and in order.</summary>
public static class MainThreadDispatcher
{
    public static void Enqueue(Action action) => MainThread.Post(action);
}
