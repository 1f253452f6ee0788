namespace Torvane.ZELPlugins;

/// <summary>One picture of an advertisement for the makers' other games.</summary>
public class CrossAdTextureInfo(string url)
{
    public string url = url;
    public Texture texture; // nothing after a failed download
}
