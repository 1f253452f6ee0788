using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>
/// The foot of every page of a place: its tabs, the open one lit, with their signs. Tabs that the player's level has not opened are not there, but for the
/// next one, which has a padlock.
/// </summary>
public sealed class FootBar : TabBar
{
    public const float Height = 108, Width = 704, Room = 120;

    /// <summary>A tab of the screen was pressed, whose page may take a moment.</summary>
    static string awaited;

    /// <summary>One of the tabs is leading on: to a neighbour of this screen, which is not found on it.</summary>
    public static bool IsPressed { get; private set; }

    public PlaceTab[] tabs = [];

    FootBar() { }

    /// <param name="lit">The tab of this page, by the key of its text.</param>
    public FootBar(Place place, string lit) : this(TabAttribute.Of(place), lit, hasArrows: place == Place.Hangar) { }

    /// <param name="hasArrows">The signs tell what can be made stronger, not what waits.</param>
    public FootBar(PlaceTab[] all, string lit, bool hasArrows = false) : this(lit, Shown(all, lit))
    {
        foreach (var badge in badges)
            badge.IsArrow = hasArrows;
    }

    FootBar(string lit, PlaceTab[] tabs)
        : base(Width, [.. tabs.Select(static tab => Text(tab.Name))], null, IndexOf(tabs, lit), Height, [.. tabs.Select(static tab => tab.Icon)])
    {
        this.tabs = tabs;
        for (var i = 0; i < tabs.Length; i++)
        {
            var tab = tabs[i];
            buttons[i].Clicked = () => Press(tab);
            if (tab.IsLocked)
                Lock(i, buttons[i].Clicked);
        }
        // Nobody needs a choice of one.
        this.Pin(0.5f, 0).At(0, 6).Hidden(tabs.Length < 2);
    }

    /// <summary>By the key of its text. A screen of several pages sets it when it turns to one.</summary>
    public string Lit
    {
        get => tabs.ElementAtOrDefault(Selected)?.Name;
        set => Open(IndexOf(tabs, value));
    }

    protected override void OnBegin()
    {
        if (awaited != null && awaited == Lit && InParents<BasePopup>().OrNull() is { } page)
            page.isOfScreen = true;
        if (awaited == Lit || !PlaceTab.IsOnTheWay)
            awaited = null;
        ShowSigns();
        Every(1, 1, ShowSigns);
    }

    /// <summary>By keyboard: on to the next tab, and from the last one to the first.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        var popup = InParents<BasePopup>().OrNull();
        if (!Input.Down(Key.Tab) || InputField.Focused != null || (popup == null ? !PopupManager.IsScreenFree : !PopupManager.AreFree || popup != PopupManager.Instance.Top))
            return;
        Input.Use(Key.Tab);
        var open = tabs.Index().Where(static tab => !tab.Item.IsLocked).ToArray(); // a locked one may lie between them
        if (open.Length > 0 && buttons[open.FirstOrDefault(tab => tab.Index > Selected, open[0]).Index] is var next && Pointer.PlaceOf(next) != null)
            next.Click(); // not under a chest that opens or a wheel that turns
    }

    public void ShowSigns()
    {
        for (var i = 0; i < tabs.Length; i++)
            badges[i].Count = tabs[i].Waiting;
    }

    /// <summary>
    /// A page that is a popup goes while the next one comes, unless it has turned to that
    /// one itself. The lit tab leads back from what was opened on its page.
    /// </summary>
    void Press(PlaceTab tab)
    {
        var popup = InParents<BasePopup>().OrNull();
        if (tab.Name == Lit && (popup != null || tab.Scene == null))
        {
            if (popup != null && Scenes.FindAll<FootBar>().Any(other => other.Lit == Lit && other.InParents<BasePopup>() != popup))
                popup.Hide();
            return;
        }
        if (tab.IsElsewhere && !tab.IsLocked)
            popup?.Hide(); // before, so that the way back does not lead to it
        var isOfScreen = popup == null || popup.isOfScreen;
        awaited = !tab.IsLocked && isOfScreen ? tab.Name : null;
        IsPressed = isOfScreen;
        tab.Press();
        IsPressed = false;
        if (!tab.IsLocked && tab.Name != Lit)
            popup?.Hide();
    }

    static int IndexOf(PlaceTab[] tabs, string name) => Math.Max(0, Array.FindIndex(tabs, tab => tab.Name == name));

    static PlaceTab[] Shown(PlaceTab[] all, string lit)
    {
        var next = all.Where(static tab => tab.IsLocked).MinBy(static tab => tab.FromLevel);
        return [.. all.Where(tab => !tab.IsLocked || tab == next || tab.Name == lit)];
    }
}
