using System.Security.Cryptography;

namespace Torvane.ZELPlugins;

/// <summary>Files by their sum, pictures of advertisements, and whether the network answers.</summary>
public static class ZPNetworkUtils
{
    public static void SaveImageToResources(string path, byte[] bytes) => Files.Write(path, bytes);

    public static Picture LoadImageFromResouces(string path) => Atlas.Load(path);

    /// <summary>The MD5 sum in 32 lower-case digits.</summary>
    public static string HashFile(string path)
    {
        using var stream = File.OpenRead(path);
        return HashFile(stream);
    }

    /// <summary>The whole stream counts, wherever it stands; it is left at its start.</summary>
    public static string HashFile(FileStream stream)
    {
        if (stream == null)
            return "";
        stream.Position = 0;
        var sum = MD5.HashData(stream);
        stream.Position = 0;
        return Convert.ToHexStringLower(sum);
    }

    /// <summary>Always calls back, after a failure without a picture.</summary>
    public static IEnumerator<Wait> DownloadImage(CrossAdTextureInfo info, Action<CrossAdTextureInfo> callback)
    {
        Log.Info("Downloading ... " + info.url);
        var request = Web.Get(info.url);
        yield return request;
        info.texture = request.Reply.Ok ? Texture.Read(request.Reply.Bytes) : null;
        Log.Info(request.Reply.Ok ? "Downloaded success: " + info.url : $"Downloaded failed: {info.url}: error == {request.Reply.Error}");
        callback?.Invoke(info);
    }

    public static IEnumerator<Wait> CheckInternetConnection(Action<bool> callback)
    {
        var request = Web.Get(TimeFromToGoogle.TimeServer);
        yield return request;
        callback(request.Reply.Ok);
    }
}
