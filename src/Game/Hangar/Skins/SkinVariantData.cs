namespace Torvane;

/// <summary>One combination of other looks for the parts of a skin, a digit of its number for each part, and the bonuses that it carries.</summary>
public class SkinVariantData(int ship, int skin, long variant)
{
    public readonly int sh = ship, sk = skin;
    public readonly long va = variant;

    /// <summary>Percents of damage, fire rate and bullet speed; 0 for none.</summary>
    public int dm, fi, ar;

    public string GetId() => $"sh{sh}sk{sk}va{va}";
}
