using System.Text;

namespace Torvane.Engine;

/// <summary>What came of a request: the server's answer, or the reason why there is none.</summary>
public sealed class WebReply(int status, byte[] bytes, IReadOnlyDictionary<string, string> headers = null)
{
    string text;

    public WebReply(int status, string text) : this(status, Encoding.UTF8.GetBytes(text)) => this.text = text;

    /// <summary>The answer of a server that was never reached.</summary>
    public static WebReply Failed(string reason) => new(0, []) { reason = reason };

    string reason;

    /// <summary>The HTTP status, 0 without an answer.</summary>
    public int Status => status;

    public bool Ok => status is >= 200 and < 300;

    /// <summary>Why it failed, or null.</summary>
    public string Error => Ok ? null : reason ?? $"HTTP status {status}";

    public byte[] Bytes => bytes;

    public string Text => text ??= Encoding.UTF8.GetString(bytes);

    /// <summary>A header of the answer by its name in any letter case, or null.</summary>
    public string Header(string name) =>
        headers?.FirstOrDefault(pair => pair.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;
}
