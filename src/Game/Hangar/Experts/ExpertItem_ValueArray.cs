using System.Globalization;

namespace Torvane;

/// <summary>A value for each rarity, or one for all, as text: a number or a list of ships.</summary>
public class ExpertItem_ValueArray(params string[] array)
{
    readonly float[] numbers = [.. array.Select(static text => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0)];

    public float FloatValue(ExpertItemRarity rarity) => numbers.Length == 0 ? 0 : numbers[Math.Min((int)rarity, numbers.Length - 1)];

    public int IntValue(ExpertItemRarity rarity) => (int)FloatValue(rarity);

    public string StringValue(ExpertItemRarity rarity) => array.Length == 0 ? "" : array[Math.Min((int)rarity, array.Length - 1)];
}
