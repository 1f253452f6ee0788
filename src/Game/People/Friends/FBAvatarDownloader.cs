namespace Torvane;

/// <summary>Puts a player's face into an image. Nobody signs in to a social network here, so it is always one of the game's own.</summary>
public static class FBAvatarDownloader
{
    public static void DownloadAvatar(Image into, string userId, int offlineAvatar) => into.Picture = Avatars.PictureOf(offlineAvatar);
}
