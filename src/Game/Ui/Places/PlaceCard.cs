namespace Torvane;

/// <summary>A card that leads to a mode, an event or an offer. What it shows is asked anew whenever its page opens.</summary>
public sealed class PlaceCard(string name, Action open) : Entry(name, open)
{
    /// <summary>It may step out of the card's frame.</summary>
    public Func<Element> Picture { get; init; }

    /// <summary>One line: how far the player is, what it costs, how long it lasts.</summary>
    public Func<string> Line { get; init; }

    /// <summary>How much of it is done, from 0 to 1, where a page shows that.</summary>
    public Func<float> Progress { get; init; }

    /// <summary>For where there is no room for the picture.</summary>
    public string Icon { get; init; }

    /// <summary>For what ends. Of two with the same number the one that ends first stands first.</summary>
    public Func<TimeSpan> Left { get; init; }

    internal Func<string> LeftText => Left == null ? null : () => Left().ToShortText();

    /// <summary>card-purple, -red, -orange, -teal, -gold or -night; none is blue.</summary>
    public string Palette { get; init; }

    /// <summary>It has a row of its own.</summary>
    public bool IsWide { get; init; }

    /// <summary>It opens with the player's first duel.</summary>
    public bool WantsDuel { get; init; }

    /// <summary>"NEW", "SALE", "x2".</summary>
    public string Ribbon { get; init; }
}
