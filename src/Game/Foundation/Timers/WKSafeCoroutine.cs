namespace Torvane;

/// <summary>Another name for the shared host of routines.</summary>
public static class WKSafeCoroutine
{
    public static Routine StartSafeCoroutine(IEnumerator<Wait> routine) => WKCoroutineHost.StartCor(routine);
}
