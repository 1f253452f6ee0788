namespace Torvane;

/// <summary>
/// Where the player came from. Each screen remembers the one that led to it, and each
/// that was left what lay open there: the page of cards, or the popup behind which he
/// had found the next one. So back leads to just that, however many battles lie between.
/// </summary>
static class WayBack
{
    const string Home = "Home";

    /// <summary>By screen, the one that led there.</summary>
    static readonly Dictionary<string, string> origins = [];

    /// <summary>By screen, what opens again what lay over it.</summary>
    static readonly Dictionary<string, Action> left = [];

    static string last = Home;
    static Action popup;

    /// <summary>The screen on which the player is, or was before the battle or the room.</summary>
    public static string Here => IsScreen ? Scenes.Current : last;

    /// <summary>He is on one, not in a battle or a room.</summary>
    internal static bool IsScreen => !GameManager.hasInstance && Scenes.Find<EventBackButton>() is { IsOfScreen: true };

    /// <summary>The one before it.</summary>
    public static string Origin(string otherwise = Home) => origins.GetValueOrDefault(Here, otherwise);

    /// <summary>The player has come back to the screen on which he is.</summary>
    public static bool IsReturn { get; private set; }

    /// <summary>Something is about to open again here.</summary>
    public static bool IsAwaited => left.GetValueOrDefault(Scenes.Current) != null;

    /// <summary>Told before a popup closes to lead on to another screen: it opens again when the player comes back to this one.</summary>
    public static void Over(Action open) => popup = open;

    /// <summary>From a battle back to where it began. What lay open there opens again, and this above it.</summary>
    public static void Return(Action next)
    {
        left[Here] = left.GetValueOrDefault(Here) + next;
        WaitScene.LoadScene(Here);
    }

    /// <summary>The player wants to see his home, and nothing that he had left open there.</summary>
    public static void GoHome()
    {
        left.Remove(Home);
        WaitScene.LoadScene(Home);
    }

    /// <param name="isTab">The next screen is a neighbour: back leads from there to where it leads from here.</param>
    internal static void Leave(string next, bool isTab)
    {
        last = Here;
        // What lies open belongs to this screen. Only what comes up in the frame in which he leaves is a message, and comes along.
        foreach (var open in ZELPlugins.PopupManager.Instance.popupStacks
            .Where(static open => open.Alive() && open.IsShowed && (open.Again != null || !open.HasJustComeUp)).ToArray())
        {
            popup ??= AsItIs(open);
            open.Hide(null);
        }
        var isBack = IsReturn = IsOnTheWay(next);
        if (IsScreen)
            left[last] = CardPage.Again + (popup ?? (isTab || isBack ? null : UIWingsEquip.Again ?? CardManager.Again ?? UINewQuest.Again));
        if (next == Scenes.Current || !isBack && next != Home)
            left.Remove(next); // who does not come back wants to see the screen itself
        popup = null;
        if (next == Home)
            origins.Clear();
        else if (!isBack)
            origins[next] = isTab ? Origin() : last;
    }

    /// <param name="isAsked">The player has come for something else.</param>
    internal static void Arrive(bool isAsked)
    {
        if (left.Remove(Scenes.Current, out var open) && !isAsked)
            open?.Invoke();
    }

    /// <summary>Opens a popup again as the player leaves it.</summary>
    static Action AsItIs(ZELPlugins.BasePopup popup)
    {
        if (popup.Again is not { } open)
            return null;
        var (kind, turn) = (popup.GetType(), Look(popup.Host));
        return () =>
        {
            open();
            if (ZELPlugins.PopupManager.Instance.popupStacks.FirstOrDefault(page => page.Alive() && page.GetType() == kind) is { } page)
                turn(page.Host);
        };
    }

    /// <returns>Turns a page to the tabs that are open on this one, though a won level may have brought others, and its lists to where these are.</returns>
    internal static Action<SceneObject> Look(SceneObject page)
    {
        string[] tabs = [.. page.AllInChildren<TabBar>().Select(static bar => bar.names.ElementAtOrDefault(bar.Selected)?.Text)];
        Vector2[] lists = [.. page.AllInChildren<ScrollView>().Select(static list => list.Place)];
        return page =>
        {
            for (var i = 0; i < tabs.Length; i++)
                if (page.AllInChildren<TabBar>().ElementAtOrDefault(i) is { } bar && bar.names.FindIndex(name => name.Text == tabs[i]) is >= 0 and var tab
                    && tab != bar.Selected)
                    bar.buttons[tab].Clicked(); // which may bring further ones
            foreach (var (list, place) in page.AllInChildren<ScrollView>().Zip(lists))
                list.Place = place;
        };
    }

    /// <summary>The player goes back to it.</summary>
    static bool IsOnTheWay(string scene)
    {
        var at = last;
        while (at != scene && origins.TryGetValue(at, out var before))
            at = before;
        return at == scene;
    }
}
