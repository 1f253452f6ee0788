using System.Globalization;

namespace Torvane.Engine;

/// <summary>
/// Takes the tags out of a text: "&lt;color=red&gt;", "&lt;color=#FF8030&gt;", "&lt;size=40&gt;" and "&lt;b&gt;", nested, in any letter case.
/// What is no known tag stays in the text as it stands.
/// </summary>
sealed class Markup
{
    /// <summary>How the characters from <c>From</c> on look. A colour without alpha (NaN) and a size of 0 are the label's own.</summary>
    public readonly record struct Span(int From, Color Color, float Size)
    {
        public bool HasColor => !float.IsNaN(Color.A);
    }

    static readonly Color own = new(0, 0, 0, float.NaN);

    static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["aqua"] = Color.Hex("00FFFF"), ["black"] = Color.Black, ["blue"] = Color.Hex("3D7BFF"), ["brown"] = Color.Hex("A52A2A"),
        ["cyan"] = Color.Hex("00FFFF"), ["darkblue"] = Color.Hex("0000A0"), ["fuchsia"] = Color.Hex("FF00FF"), ["green"] = Color.Hex("2FD060"),
        ["grey"] = Color.Hex("808080"), ["gray"] = Color.Hex("808080"), ["lightblue"] = Color.Hex("ADD8E6"), ["lime"] = Color.Hex("00FF00"),
        ["magenta"] = Color.Hex("FF00FF"), ["maroon"] = Color.Hex("800000"), ["navy"] = Color.Hex("000080"), ["olive"] = Color.Hex("808000"),
        ["orange"] = Color.Hex("FFA500"), ["purple"] = Color.Hex("A040FF"), ["red"] = Color.Hex("FF4040"), ["silver"] = Color.Hex("C0C0C0"),
        ["teal"] = Color.Hex("008080"), ["white"] = Color.White, ["yellow"] = Color.Hex("FFE040"),
    };

    readonly Stack<Color> colors = new();
    readonly Stack<float> sizes = new();

    /// <summary>The characters without their tags.</summary>
    public char[] Plain { get; private set; } = new char[16];

    public int Length { get; private set; }

    /// <summary>In the order of the text; the first begins at 0.</summary>
    public List<Span> Spans { get; } = [];

    public void Read(string text, float size, bool tags)
    {
        if (Plain.Length < text.Length)
            Plain = new char[Math.Max(text.Length, Plain.Length * 2)];
        Length = 0;
        Spans.Clear();
        Spans.Add(new(0, own, 0));
        colors.Clear();
        sizes.Clear();
        for (var i = 0; i < text.Length; i++)
        {
            if (tags && text[i] == '<' && text.AsSpan(i).IndexOf('>') is > 0 and var end && Apply(text.AsSpan(i + 1, end - 1), size))
            {
                i += end;
                continue;
            }
            if (text[i] != '\r')
                Plain[Length++] = text[i];
        }
    }

    /// <summary>As the language of the texts writes them. The x of a number, as in x2, is no letter.</summary>
    public void Capitalise()
    {
        for (var i = 0; i < Length; i++)
            if (Plain[i] != 'x' || i + 1 == Length || !char.IsAsciiDigit(Plain[i + 1]))
                Plain[i] = Font.Capital(Plain[i]);
    }

    bool Apply(ReadOnlySpan<char> tag, float size)
    {
        var split = tag.IndexOf('=');
        var name = split < 0 ? tag : tag[..split];
        var value = split < 0 ? default : tag[(split + 1)..].Trim().Trim('"');
        if (name.Equals("color", StringComparison.OrdinalIgnoreCase) && TryColor(value, out var color))
            colors.Push(color);
        else if (name.Equals("size", StringComparison.OrdinalIgnoreCase) && TrySize(value, size, out var wanted))
            sizes.Push(wanted);
        else if (name.Equals("/color", StringComparison.OrdinalIgnoreCase))
            colors.TryPop(out _);
        else if (name.Equals("/size", StringComparison.OrdinalIgnoreCase))
            sizes.TryPop(out _);
        // The game's typeface has one slant, and its labels choose their own weight.
        else if (name is not ("b" or "/b" or "i" or "/i" or "B" or "/B" or "I" or "/I"))
            return false;

        var span = new Span(Length, colors.Count > 0 ? colors.Peek() : own, sizes.Count > 0 ? sizes.Peek() : 0);
        if (Spans[^1].From == Length)
            Spans[^1] = span;
        else
            Spans.Add(span);
        return true;
    }

    static bool TryColor(ReadOnlySpan<char> value, out Color color)
    {
        if (names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out color))
            return true;
        if (value.Length is not (7 or 9) || value[0] != '#'
            || !uint.TryParse(value[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        if (value.Length == 7)
            bits = bits << 8 | 0xFF;
        color = new((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }

    static bool TrySize(ReadOnlySpan<char> value, float own, out float size)
    {
        var share = value.EndsWith('%');
        if (!float.TryParse(share ? value[..^1] : value, NumberStyles.Float, CultureInfo.InvariantCulture, out size) || size <= 0)
            return false;
        if (share)
            size *= own / 100;
        return true;
    }
}
