namespace Torvane;

/// <summary>
/// One page for each thing that the engine and the interface kit can do, to flip through with the arrows, in groups with Page Up and
/// Page Down. Pages are found by their attribute; "--page WORD" opens the first whose name has the word.
/// </summary>
public sealed class Gallery : Component
{
    static readonly List<(string Name, Func<SceneObject> Build)> pages = FindPages();

    public Label title, number;

    SceneObject page;

    public static IEnumerable<string> Pages => pages.Select(p => p.Name);

    public int Index { get; private set; } = -1;

    public string Title => Index < 0 ? "" : pages[Index].Name;

    [Scene("Gallery")]
    static IEnumerable<SceneObject> Build()
    {
        var gallery = new Gallery();
        var frame = new Canvas("Gallery", order: 1000);
        frame.Add(gallery);
        frame.Add(new Label("", 40, width: 560, height: 60).Pin(0.5f, 1).At(0, -30).Out(out gallery.title));
        frame.Add(new Label("", 24, Color.Hex("#7FA6D9")).Pin(0.5f, 0).At(0, 40).Out(out gallery.number));
        frame.Add(new IconButton("back", gallery.Previous, 56).Pin(0.5f, 0).At(-110, 26));
        frame.Add(new IconButton("next", gallery.Next, 56).Pin(0.5f, 0).At(110, 26));
        return [frame.Host];
    }

    protected override void OnBegin() => Show(LaunchOptions.Current.Page ?? "");

    protected override void OnFrame()
    {
        if (Input.Repeated(Key.Right))
            Next();
        if (Input.Repeated(Key.Left))
            Previous();
        if (Input.Repeated(Key.PageDown))
            Turn(1);
        if (Input.Repeated(Key.PageUp))
            Turn(-1);
    }

    public void Next() => Show(Index + 1);

    public void Previous() => Show(Index - 1);

    /// <summary>Opens the first page whose name has this word.</summary>
    public void Show(string word)
    {
        var found = pages.FindIndex(p => p.Name.Contains(word, StringComparison.OrdinalIgnoreCase));
        if (found < 0)
            Log.Error($"No page of the gallery has \"{word}\" in its name.");
        Show(Math.Max(0, found));
    }

    public void Show(int index)
    {
        if (pages.Count == 0)
            return;
        if (page != null)
            Close();
        Index = (index + pages.Count) % pages.Count;
        title.Text = Title;
        number.Text = $"{Index + 1} / {pages.Count}";
        page = pages[Index].Build().Place();
    }

    /// <summary>With the popups that the page has opened, what it has put beside itself, and the timers that it has set.</summary>
    void Close()
    {
        page.DestroyNow();
        foreach (var popup in ZELPlugins.PopupManager.Instance.popupStacks.ToArray())
            if (popup.Alive())
                popup.OnHideFinish();
        TimerManager.inst.RecallAllSData();
        Time.Scale = 1; // some show how a battle stands still
        Scenes.ClearAround(Host);
    }

    /// <summary>Goes on, or back, to the next group.</summary>
    void Turn(int by)
    {
        var next = Index;
        do
            next = (next + by + pages.Count) % pages.Count;
        while (next != Index && Group(next) == Group(Index));
        Show(next);
    }

    static string Group(int index) => pages[index].Name.Split('/')[0];

    static List<(string, Func<SceneObject>)> FindPages() =>
    [
        .. from page in Marked.Methods<GalleryPageAttribute>()
        orderby page.Mark.Name
        select (page.Mark.Name, page.Method.CreateDelegate<Func<SceneObject>>()),
    ];
}
