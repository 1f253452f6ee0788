namespace Torvane;

/// <summary>
/// A place with tabs of its own, as an event has it. Each of its leaves is made anew when one turns to it, and whenever something has changed.
/// </summary>
public sealed class TabbedPage
{
    /// <summary>One of the tabs, with what it shows between y 478 and -520.</summary>
    public sealed record Leaf(string Icon, string Name, Func<Element> Make)
    {
        public Func<int> Sign { get; init; } = static () => 0;
    }

    public readonly PlacePage page;

    /// <summary>Something plays on the open leaf that must be seen to its end.</summary>
    public Func<bool> IsPlaying { get; init; } = static () => false;

    readonly Leaf[] leaves;
    Element shown;

    /// <param name="wallet">What is spent here; gold and crystals where there is none.</param>
    public TabbedPage(string title, Element helper, string palette, Element wallet, params Leaf[] leaves)
    {
        this.leaves = leaves;
        page = new([.. leaves.Select(leaf => new PlaceTab(leaf.Icon, leaf.Name, () => Turn(leaf.Name)) { Sign = leaf.Sign })],
            leaves[0].Name, title, helper, palette, wallet);
        Show();
    }

    /// <summary>The open leaf, by the key of its text.</summary>
    public string Lit => page.foot.Lit;

    ScrollView List => shown?.Host.InChildren<ScrollView>();

    public void Turn(string name)
    {
        if (IsPlaying())
            return;
        page.foot.Lit = name;
        Show();
    }

    /// <summary>A list stays where the player has moved it.</summary>
    public void Refresh()
    {
        var place = List?.Place;
        Show();
        if (place is { } last && List is { } list)
            list.Place = last;
    }

    void Show()
    {
        shown?.Host.DestroyNow();
        page.Add(shown = Array.Find(leaves, leaf => leaf.Name == Lit).Make());
        page.foot.ShowSigns();
    }
}
