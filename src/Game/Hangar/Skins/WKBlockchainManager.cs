namespace Torvane;

/// <summary>Gives each variant of a skin its bonuses. They follow from its number: the same one always carries the same.</summary>
public static class WKBlockchainManager
{
    public const int PART_COUNT = 6;

    const float optQualityOffset = 0.15f;

    static readonly (int Least, int Most) optValRange = (2, 40);

    /// <summary>How likely one, two and three bonuses are, from the lowest digits to the highest.</summary>
    static readonly float[] optChances = [0.15f, 0.25f, 0.6f];

    public static SkinVariantData GenOption(int ship, int skin, long variant)
    {
        var made = new SkinVariantData(ship, skin, variant);
        var luck = new RandomStream(made.GetId().Aggregate(5381, static (hash, sign) => unchecked(hash * 33 ^ sign)));
        var digits = Enumerable.Range(0, PART_COUNT).Select(part => DigitOf(variant, part)).ToArray();
        var values = digits.Select(digit => Math.Clamp(digit * 0.1f + luck.Range(-optQualityOffset, optQualityOffset), 0, 1)).ToList();
        List<int> options = [0, 1, 2];
        for (var left = optChances.Length - CountOf(digits.Sum() / (PART_COUNT * 9f)); left > 0; left--)
            options.RemoveAt(luck.Range(0, options.Count));
        foreach (var option in options)
        {
            var at = luck.Range(0, values.Count);
            var percent = (int)MathF.Round(optValRange.Least + values[at] * (optValRange.Most - optValRange.Least));
            values.RemoveAt(at);
            _ = option switch { 0 => made.dm = percent, 1 => made.fi = percent, _ => made.ar = percent };
        }
        return made;
    }

    /// <param name="part">0 is the last digit.</param>
    public static int DigitOf(long variant, int part) => (int)(variant / (long)Math.Pow(10, part) % 10);

    static int CountOf(float quality) => quality <= optChances[0] ? 1 : quality <= optChances[0] + optChances[1] ? 2 : 3;
}
