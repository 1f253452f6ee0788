namespace Torvane;

/// <summary>Lends routines, and a call at the end of every frame, to code that is no component. Lives from scene to scene.</summary>
public sealed class WKCoroutineHost : Component
{
    static WKCoroutineHost _instance;

    Action[] onLateUpdate = []; // replaced as a whole, so that an action may change the list while it runs

    public static WKCoroutineHost instance =>
        _instance != null ? _instance : _instance = Singletons.Create<WKCoroutineHost>(nameof(WKCoroutineHost), keep: true);

    /// <summary>Starts a routine, in place of another one when that is given.</summary>
    public static Routine StartCor(IEnumerator<Wait> startCor, Routine stopCor = null)
    {
        StopCor(stopCor);
        return instance.Run(startCor);
    }

    public static bool StopCor(Routine cor)
    {
        if (cor != null)
            instance.Halt(cor);
        return cor != null;
    }

    /// <summary>Calls an action at the end of every frame; one that is there already moves to the end of the row.</summary>
    public static void AddToLateUpdate(Action action, bool unique = true)
    {
        if (unique)
            RemoveFromLateUpdate(action);
        instance.onLateUpdate = [.. instance.onLateUpdate, action];
    }

    public static void RemoveFromLateUpdate(Action action)
    {
        var rest = instance.onLateUpdate.ToList();
        rest.Remove(action);
        instance.onLateUpdate = [.. rest];
    }

    protected override void OnLateFrame()
    {
        foreach (var action in onLateUpdate)
            try
            {
                action();
            }
            catch (Exception exception)
            {
                Log.Error(exception, "A call at the end of the frame");
            }
    }
}
