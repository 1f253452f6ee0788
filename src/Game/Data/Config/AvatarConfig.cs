namespace Torvane;

/// <summary>The pictures that clans and players can choose to be shown as.</summary>
public class AvatarConfig : WKLocalScriptableObject<AvatarConfig>
{
    public List<Picture> avatarClan = PictureFolder.Load("avatars/clan");
    public List<Picture> avatarVipClan = PictureFolder.Load("avatars/vip-clan");
    public List<Picture> avatarOffline = Avatars.Load();
}
