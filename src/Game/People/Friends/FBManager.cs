namespace Torvane;

/// <summary>The social network, which a desktop has not: nobody signs in, and what it would like to know is only noted.</summary>
public static class FBManager
{
    public static void AppsFlyerTrackEvent(string name) => EventLog.Add(name, ("af_quantity", 1));
}
