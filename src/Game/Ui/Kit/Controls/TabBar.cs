/*
 * Builds one button of equal width for each tab above a sliding light, and keeps the parts in
 * lists that share the tab's index. A press sets Selected, which calls Open to recolour the tabs
 * and move the light, and then tells the listener. The constructor only shows the first state and
 * leaves the listener alone.
 */
namespace Torvane;

/// <summary>Tabs side by side; a light glides to the one that is open.</summary>
public class TabBar : Image
{
    const float Glide = 0.22f;

    public Action<int> changed;
    public Image light;
    public List<Button> buttons = [];
    public List<Label> names = [];
    public List<Icon> icons = [];
    public List<Badge> badges = [];

    int selected;

    protected TabBar() { }

    /// <summary>
    /// Where icons are given there must be one for each tab, as they are read by the tab's index.
    /// </summary>
    public TabBar(float width, string[] tabs, Action<int> changed = null, int selected = 0, float height = 72, string[] icons = null) : base("ui/well",
        width, height)
    {
        this.changed = changed;
        this.selected = selected;
        TakesPresses = true;
        var step = width / Math.Max(1, tabs.Length);
        Add(new Image("ui/tab", step - 8, height - 8).Pin(0, 0.5f).At(4 + selected * step, 0).Out(out light));
        for (var i = 0; i < tabs.Length; i++)
        {
            // Each press needs its own copy; a captured i would have reached tabs.Length by the
            // time of the press.
            var index = i;
            var tab = new Button(step, height, () => Selected = index).Pin(0, 0.5f).At(i * step, 0);
            buttons.Add(tab);
            var tall = icons != null;
            names.Add(new Label(tabs[i], tall ? 20 : height * 0.36f, width: step - 20, height: height * 0.6f).At(0, tall ? -height * 0.3f : 0));
            tab.Add(names[i]);
            if (tall)
            {
                this.icons.Add(new Icon(icons[i], height * 0.5f).At(0, height * 0.12f));
                tab.Add(this.icons[i]);
            }
            badges.Add(new Badge(0, 30).Pin(1, 1).At(-6, 4));
            tab.Add(badges[i]);
            Add(tab);
        }
        Show();
    }

    /// <summary>The open tab. Setting it tells the listener; <see cref="Open"/> does not.</summary>
    public int Selected
    {
        get => selected;
        set
        {
            if (selected == value)
                return;
            // Opens first, so that a listener that reads Selected finds the new tab.
            Open(value);
            changed?.Invoke(value);
        }
    }

    public void Open(int tab)
    {
        selected = tab;
        Show();
        Tweens.Stop(light.Transform);
        // A bar 600 wide with 4 tabs puts the light for tab 2 at 4 + 2 * 600 / 4 = 304.
        light.Rect.AnchoredMoveXTo(4 + tab * Rect.Width / Math.Max(1, names.Count), Glide).With(Ease.OutCubic).Unscaled();
    }

    /// <summary>Puts a padlock on a tab; pressing it does something else than open it.</summary>
    public void Lock(int tab, Action pressed)
    {
        // Replaces the press that set Selected; code can still open the tab through Open or
        // Selected.
        buttons[tab].Clicked = pressed;
        buttons[tab].Add(new Icon("lock", Rect.Height * 0.24f, Ink.Ice).At(Rect.Height * 0.24f, 0).Floating());
    }

    void Show()
    {
        for (var i = 0; i < names.Count; i++)
        {
            names[i].Tint = i == selected ? Color.White : Ink.Dim;
            if (i < icons.Count)
                icons[i].Tint = Color.White.Fade(i == selected ? 1 : 0.5f);
        }
    }
}
