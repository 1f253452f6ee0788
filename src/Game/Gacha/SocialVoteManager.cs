namespace Torvane;

/// <summary>The social vote.</summary>
[StandIn]
public static partial class SocialVoteManager
{
    /// <summary>The addresses of the pictures that the vote is about.</summary>
    public static List<string> Urls = [];

    public static void ReadData(Action<bool> whenDone) => whenDone(false);

    /// <summary>Calls back once the picture is there.</summary>
    public static void GetTexture(string name, string url, Action<Picture> whenDone) { }
}
