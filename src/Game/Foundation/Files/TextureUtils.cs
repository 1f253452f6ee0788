using System.Security.Cryptography;
using System.Text;

namespace Torvane.TZScript.Utils;

/// <summary>Downloaded pictures, kept as files of the data folder so that a screen opened again need not wait.</summary>
public static class TextureUtils
{
    internal const string Folder = "TextureCache";

    /// <summary>
    /// The file that keeps a picture. Its name tells the address's own, with a mark of the whole address: many pictures are called "banner".
    /// </summary>
    public static string GetCachedFilePath(string address, int width, int height, string sub)
    {
        var name = Path.GetFileNameWithoutExtension(address.Split('?', '#')[0]).ReplaceSpecialChars("A-Za-z0-9_-", "-");
        var mark = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(address)))[..8];
        return Path.Combine(Folder, sub, $"{name}_{mark}_{width}x{height}.png");
    }

    /// <summary>Nothing where there is no such file, or no picture in it.</summary>
    public static Texture LoadTextureFromCache(string filePath)
    {
        var texture = Texture.Read(Engine.Files.Read(filePath));
        if (texture != null)
            Log.Info("Texture loaded from cache: " + filePath);
        return texture;
    }

    public static void SaveTextureToCache(string filePath, Texture texture)
    {
        Engine.Files.Write(filePath, texture.ToPng());
        Log.Info("Texture saved to cache: " + filePath);
    }

    /// <summary>As large as fits. Small pictures grow: ask for larger ones only.</summary>
    public static Texture ResizeTexture(Texture source, int maxWidth, int maxHeight)
    {
        var aspect = source.Width / (float)source.Height;
        var (width, height) = (maxWidth, (int)MathF.Round(maxWidth / aspect));
        if (height > maxHeight)
            (width, height) = ((int)MathF.Round(aspect * maxHeight), maxHeight);
        return source.Resized(Math.Max(1, width), Math.Max(1, height));
    }

    public static Texture GetTextureFromSprite(Picture sprite) => Texture.Of(sprite);

    /// <summary>From the cache, else from the network. Nobody is called back after a failure.</summary>
    public static IEnumerator<Wait> LoadTextureFromUrl(string address, int width, int height, string sub, Action<Texture> callback, string cachedFilePath = "")
    {
        var file = GetCachedFilePath(string.IsNullOrEmpty(cachedFilePath) ? address : cachedFilePath, width, height, sub);
        WKDebug.Log(DevId.Lestrel, $"Load Texture from url: {address}/n{file}");
        var texture = LoadTextureFromCache(file);
        if (texture == null)
        {
            var request = Web.Get(address);
            yield return request;
            texture = Texture.Read(request.Reply.Bytes);
            if (!request.Reply.Ok)
                Log.Error($"{request.Reply.Error}: {address}");
            else if (texture == null)
                WKDebug.Log(DevId.Lestrel, "Error load texture: " + address);
            if (!request.Reply.Ok || texture == null)
                yield break;
            SaveTextureToCache(file, texture);
        }
        callback(texture);
    }
}
