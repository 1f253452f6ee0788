namespace Torvane;

// Mixing colours.
public partial class WKUtils
{
    /// <summary>The second colour with the alpha of the first.</summary>
    public static Color TintColor(Color fromColor, Color toBaseColor) => toBaseColor.Fade(fromColor.A);

    /// <summary>Goes part of the way from one colour to another, by hue, saturation and value. The alpha stays.</summary>
    public static Color TintColorPerc(Color fromColor, Color toColor, float percentage)
    {
        var (hue, saturation, value) = ToHsv(fromColor);
        var (toHue, toSaturation, toValue) = ToHsv(toColor);
        var part = Math.Clamp(percentage, 0, 1);
        return FromHsv(float.Lerp(hue, toHue, part), float.Lerp(saturation, toSaturation, part), float.Lerp(value, toValue, part)).Fade(fromColor.A);
    }

    /// <summary>Goes a part of the way round the colour circle; a half leads to the opposite colour.</summary>
    public static Color TurnHue(Color color, float part)
    {
        var (hue, saturation, value) = ToHsv(color);
        return FromHsv((hue + part) % 1, saturation, value).Fade(color.A);
    }

    /// <summary>Each 0 to 1.</summary>
    static (float Hue, float Saturation, float Value) ToHsv(Color color)
    {
        var value = Math.Max(color.R, Math.Max(color.G, color.B));
        var range = value - Math.Min(color.R, Math.Min(color.G, color.B));
        if (range <= 0)
            return (0, 0, value);
        var sixths = value == color.R ? (color.G - color.B) / range
            : value == color.G ? 2 + (color.B - color.R) / range
            : 4 + (color.R - color.G) / range;
        return ((sixths + 6) % 6 / 6, range / value, value);
    }

    static Color FromHsv(float hue, float saturation, float value)
    {
        float Channel(int offset)
        {
            var sixths = (offset + hue * 6) % 6;
            return value - value * saturation * Math.Clamp(Math.Min(sixths, 4 - sixths), 0, 1);
        }

        return new(Channel(5), Channel(3), Channel(1));
    }
}
