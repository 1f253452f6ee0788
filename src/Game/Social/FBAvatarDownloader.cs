namespace Torvane;

/// <summary>Puts a player's picture from a social network into an image.</summary>
[StandIn]
public static partial class FBAvatarDownloader
{
    public static void DownloadAvatar(Image into, string userId, int offlineAvatar) { }
}
