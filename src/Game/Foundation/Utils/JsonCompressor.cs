/*
 * Turns a text into gzip-packed UTF-8 bytes and back, with the whole text held in memory in both
 * directions.
 */
using System.IO.Compression;
using System.Text;

namespace Torvane;

/// <summary>JSON texts as gzip, for what is stored or sent.</summary>
public static class JsonCompressor
{
    public static byte[] CompressJson(string json)
    {
        using var packed = new MemoryStream();
        // The gzip stream must close before the buffer is read, since its last data and trailer
        // are written only then.
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal))
            gzip.Write(Encoding.UTF8.GetBytes(json));
        return packed.ToArray();
    }

    public static string DecompressJson(byte[] compressedJson)
    {
        using var gzip = new GZipStream(new MemoryStream(compressedJson), CompressionMode.Decompress);
        using var reader = new StreamReader(gzip, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
