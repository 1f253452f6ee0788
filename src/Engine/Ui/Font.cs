using SkiaSharp;

namespace Torvane.Engine;

/// <summary>Which face draws which character. Letters that the game's own typeface lacks come from the fonts of the system.</summary>
public static class Font
{
    /// <summary>A line's height, the part of it below the base line and the height of a capital, each for size 1: the same in all languages.</summary>
    internal const float LineHeight = 1.2f, Below = 0.24f;

    /// <summary>For Japanese, for Chinese in its two ways and for Korean: what Linux has, and what Windows has.</summary>
    static readonly string[][] cjk =
    [
        ["Noto Sans CJK JP", "Yu Gothic"], ["Noto Sans CJK SC", "Microsoft YaHei"],
        ["Noto Sans CJK TC", "Microsoft JhengHei"], ["Noto Sans CJK KR", "Malgun Gothic"],
    ];

    static readonly Dictionary<(string, bool), Face> byFamily = [];
    static readonly Dictionary<(int, bool), Face> bySign = [];
    static string language = "en";

    /// <summary>Two letters. Chinese, Japanese and Korean write some signs in ways of their own.</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            bySign.Clear();
            Changed++;
        }
    }

    /// <summary>As the language writes it, also where .NET knows none.</summary>
    public static char Capital(char letter) => letter switch { 'i' when language == "tr" => 'İ', 'ı' => 'I', _ => char.ToUpperInvariant(letter) };

    /// <summary>Grows when texts must be shaped anew.</summary>
    internal static int Changed { get; private set; }

    internal static Face Main(bool bold) => OfFile(bold ? "Play-Bold.ttf" : "Play-Regular.ttf", bold);

    /// <summary>The face for Latin, Greek and Cyrillic words when one of their letters is missing in the main one: a word never mixes two.</summary>
    internal static Face Wide(bool bold) =>
        OfFamily("Noto Sans", bold) ?? OfFamily("DejaVu Sans", bold) ?? OfFamily("Segoe UI", bold) ?? OfFamily("Arial", bold) ?? Main(bold);

    /// <summary>The face for a character that the main ones lack.</summary>
    internal static Face For(int character, bool bold)
    {
        if (bySign.TryGetValue((character, bold), out var face))
            return face;
        foreach (var family in Families(character))
            if (OfFamily(family, bold) is { } wanted && wanted.Has(character))
                return bySign[(character, bold)] = wanted;
        var style = bold ? SKFontStyle.Bold : SKFontStyle.Normal;
        var found = SKFontManager.Default.MatchCharacter(null, style, [language], character);
        // A system may have typefaces that it finds only in this way, and not by their names.
        return bySign[(character, bold)] = found is null ? Main(bold) : OfFamily(found.FamilyName, bold) ?? (byFamily[(found.FamilyName, bold)] = new(found));
    }

    static IEnumerable<string> Families(int character) => character switch
    {
        >= 0x0590 and < 0x0600 => ["Noto Sans Hebrew"],
        >= 0x0600 and < 0x0780 or >= 0xFB50 and < 0xFE00 or >= 0xFE70 and < 0xFEFF => ["Noto Kufi Arabic", "Noto Sans Arabic", "Segoe UI"],
        >= 0x0E00 and < 0x0E80 => ["Noto Sans Thai", "Leelawadee UI"],
        >= 0x1100 and < 0x1200 or >= 0x2E80 and < 0xA4D0 or >= 0xAC00 and < 0xD800 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50
            or >= 0xFF00 and < 0xFFF0 or >= 0x20000 and < 0x32000 => [.. cjk[Region(character)], .. cjk.SelectMany(static names => names)],
        _ => ["Noto Sans", "Noto Sans Symbols", "Noto Sans Symbols2", "DejaVu Sans"],
    };

    static int Region(int character) => language switch
    {
        "zh" => 1,
        "tw" => 2,
        "ko" => 3,
        "ja" => 0,
        _ => character is >= 0x1100 and < 0x1200 or >= 0xAC00 and < 0xD800 ? 3 : 1,
    };

    static Face OfFamily(string family, bool bold)
    {
        if (byFamily.TryGetValue((family, bold), out var face))
            return face;
        var found = SKFontManager.Default.MatchFamily(family, bold ? SKFontStyle.Bold : SKFontStyle.Normal);
        // The system answers with any other family when it lacks one.
        var right = found != null && found.FamilyName.StartsWith(family, StringComparison.OrdinalIgnoreCase);
        return byFamily[(family, bold)] = right ? new(found) : null;
    }

    static Face OfFile(string name, bool bold)
    {
        if (byFamily.TryGetValue((name, bold), out var face))
            return face;
        var found = SKTypeface.FromFile(Path.Combine(Content.Folder, "fonts", name));
        if (found is null)
            Log.Error($"The typeface {name} is missing in {Content.Folder}/fonts.");
        return byFamily[(name, bold)] = new(found ?? SKTypeface.Default);
    }
}
