using Torvane.TZScript.Utils;

namespace Torvane;

/// <summary>One of the game's own pictures or, by an address of the web, one that is fetched once and then kept. Until it is here its place is empty.</summary>
public sealed class WebImage : Image
{
    readonly string sub;
    string address;

    WebImage() { }

    /// <param name="sub">The folder that keeps it.</param>
    public WebImage(string address, float width, float height, string sub) : base((Picture)null, width, height)
    {
        this.sub = sub;
        KeepAspect = true;
        Address = address;
    }

    public string Address
    {
        get => address;
        set
        {
            address = value;
            Picture = string.IsNullOrEmpty(value) || value.Contains("://") ? null : Atlas.Load(value);
            if (IsOnWeb(value))
                WKCoroutineHost.StartCor(TextureUtils.LoadTextureFromUrl(value, (int)Rect.Width, (int)Rect.Height, sub, texture => Show(texture, value)));
        }
    }

    public static bool IsOnWeb(string address) => address?.StartsWith("https://", StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>Unless another one was asked for meanwhile.</summary>
    void Show(Texture texture, string of)
    {
        if (!Host.IsDestroyed && address == of)
            Picture = (texture.Width > Rect.Width || texture.Height > Rect.Height
                ? TextureUtils.ResizeTexture(texture, (int)Rect.Width, (int)Rect.Height) : texture).Picture;
    }
}
