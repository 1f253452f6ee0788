namespace Torvane.TZScript.Connections;

/// <summary>Fetches the news.</summary>
[StandIn]
public static partial class FetchNewsBehaviour
{
    public static void FetchNewsData(Action<IReadOnlyList<object>> whenDone) { }
}
