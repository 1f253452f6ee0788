namespace Torvane;

/// <summary>English texts that can change without a new version.</summary>
public class LocalizationConfig : WKRemoteScriptableObject<LocalizationConfig>
{
    public Dictionary<string, string> english = [];

    /// <summary>The text of a key, else <paramref name="def"/>, else the key itself. "\n" and "\t" written out become a line break and a tab.</summary>
    public static string Get(string key, string def)
    {
        if (!instance.english.TryGetValue(key, out var text))
            text = def ?? key;
        return text.Replace("\\n", "\n").Replace("\\t", "\t");
    }
}
