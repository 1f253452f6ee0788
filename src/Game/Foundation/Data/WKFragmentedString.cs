namespace Torvane;

/// <summary>A text held in shuffled pieces, so that it does not stand in memory or a file as it is.</summary>
public class WKFragmentedString
{
    public List<string> fragments;
    public List<int> orders; // the place of each piece in the whole text

    public WKFragmentedString() : this("", 1) { }

    public WKFragmentedString(string fullStr, int fragCount) => SetString(fullStr, fragCount);

    public void SetString(string fullStr, int fragCount)
    {
        fullStr ??= "";
        var count = Math.Clamp(fragCount, 1, Math.Max(1, fullStr.Length));
        var size = (fullStr.Length + count - 1) / count;
        string Piece(int order) => fullStr.Substring(Math.Min(order * size, fullStr.Length), Math.Clamp(fullStr.Length - order * size, 0, size));

        orders = WKUtils.GetArrayFromRange(0, count);
        orders.Shuffle();
        fragments = orders.ConvertAll(Piece);
    }

    public string GetString() => string.Concat(fragments.Select((_, order) => fragments[orders.IndexOf(order)]));
}
