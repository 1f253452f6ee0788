using System.Globalization;

namespace Torvane;

/// <summary>A value for each rarity, as text: a number or a list of ships.</summary>
public class ExpertItem_ValueArray(params string[] array)
{
    readonly float[] numbers = [.. array.Select(static text => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0)];

    public float FloatValue(ExpertItemRarity rarity) => numbers[(int)rarity];

    public int IntValue(ExpertItemRarity rarity) => (int)numbers[(int)rarity];

    public string StringValue(ExpertItemRarity rarity) => array[(int)rarity];
}
