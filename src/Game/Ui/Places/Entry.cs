namespace Torvane;

/// <summary>A way onward. The feature behind it brings it along, as a tab of a place or a card on a page.</summary>
public abstract class Entry(string name, Action open)
{
    /// <summary>
    /// Much opens at once, but a victory tells of one thing only, and its sign waits for that. These are told later than they open; each level has one
    /// at most, but for level 5, which two padlocks have promised.
    /// </summary>
    static readonly Dictionary<string, int> told = new()
    {
        ["title_missions"] = 7, ["tab_crystals"] = 8, ["tab_items"] = 8,
        ["tab_packs"] = 8, ["tab_gear"] = 11, ["btn_raduvizoz"] = 14, ["btn_events"] = 15,
        ["btn_boss_rush"] = 16, ["btn_golden"] = 17, ["btn_challenge"] = 18, ["tab_matrix"] = 19, ["tab_friends"] = 20, ["btn_clan"] = 22, ["btn_ranking"] = 23,
    };

    internal const string Entered = "EnteredPlaces";

    /// <summary>The key of its text.</summary>
    public string Name => name;

    /// <summary>The player's level that opens it. Until then it has a padlock.</summary>
    public int FromLevel { get; init; }

    /// <summary>No victory tells of it.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>What waits behind it: so many things, -1 for a dot without a number, 0 for nothing.</summary>
    public Func<int> Sign { get; init; } = static () => 0;

    /// <summary>The player's level at which he hears of it.</summary>
    public int ToldFrom => Math.Max(FromLevel, told.GetValueOrDefault(name));

    /// <summary>The player has been there.</summary>
    public bool IsKnown => Stored.IsNoted(Entered, name);

    public bool IsLocked => ItemManager.PlayerLevel < FromLevel;

    /// <summary>What its sign shows.</summary>
    public virtual int Waiting => ItemManager.PlayerLevel < ToldFrom ? 0 : Sign();

    /// <summary>Leads there, or tells from which level on it does.</summary>
    public void Press()
    {
        if (IsLocked)
        {
            ToastManager.Show(Text("msg_require_level", FromLevel));
            return;
        }
        Stored.Note(Entered, name);
        Open();
    }

    protected virtual void Open() => open?.Invoke();

    /// <summary>Whether the player has heard of a place: of its first tab.</summary>
    public static bool IsTold(Place place) => ItemManager.PlayerLevel >= TabAttribute.Of(place).Min(static tab => tab.ToldFrom);

    /// <summary>What a level tells of: whole places, new tabs of those that were open, and modes.</summary>
    /// <returns>With whether each was closed until then, whether the player has found it himself, and the place where it lies, if any.</returns>
    public static (string Icon, string Name, bool IsNew, bool IsKnown, string Place)[] OpenedBy(int level)
    {
        List<(string, string, bool, bool, string)> opened = [];
        foreach (var place in new[] { Place.Rewards, Place.Shop, Place.Hangar, Place.Chests, Place.Modes, Place.People, Place.Challenge })
        {
            var door = "btn_" + place.ToString().ToLowerInvariant();
            var tabs = TabAttribute.Of(place).Where(tab => tab.ToldFrom == level && !tab.IsQuiet && tab.Cards != Shelf.Solo).ToList();
            if (tabs.Count > 0 && TabAttribute.Of(place).Min(static tab => tab.ToldFrom) == level)
                opened.Add((tabs[0].Icon, door, tabs[0].FromLevel == level, tabs.Exists(static tab => tab.IsKnown), null));
            else
                opened.AddRange(tabs.Select(tab => (tab.Icon, tab.Name, tab.FromLevel == level, tab.IsKnown, door)));
        }
        opened.AddRange(CardAttribute.Of(Shelf.Solo).Where(card => card.ToldFrom == level)
            .Select(card => (card.Icon ?? "modes", card.Name, card.FromLevel == level, card.IsKnown, "btn_modes")));
        return [.. opened];
    }

    /// <summary>One sign for several: numbers add up, and a dot shows where there are none.</summary>
    public static int Sum(IEnumerable<Entry> entries) => Sum([.. entries.Select(static entry => entry.Waiting)]);

    public static int Sum(params ReadOnlySpan<int> signs)
    {
        var (count, dot) = (0, 0);
        foreach (var waiting in signs)
        {
            count += Math.Max(0, waiting);
            dot = Math.Min(dot, waiting);
        }
        return count > 0 ? count : Math.Sign(dot);
    }
}
