using System.Reflection;

namespace Torvane;

/// <summary>
/// One page for each thing that the engine and the interface kit can do, to flip through with the arrow keys. Pages are found by
/// their attribute; "--page WORD" opens the first whose name has the word.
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
        return [frame.Host];
    }

    protected override void OnBegin() => Show(LaunchOptions.Current.Page ?? "");

    protected override void OnFrame()
    {
        if (Input.Repeated(Key.Right))
            Next();
        if (Input.Repeated(Key.Left))
            Previous();
    }

    public void Next() => Show(Index + 1);

    public void Previous() => Show(Index - 1);

    /// <summary>Opens the first page whose name has this word.</summary>
    public void Show(string word) => Show(Math.Max(0, pages.FindIndex(p => p.Name.Contains(word, StringComparison.OrdinalIgnoreCase))));

    public void Show(int index)
    {
        if (pages.Count == 0)
            return;
        if (page != null)
            page.DestroyNow();
        Index = (index + pages.Count) % pages.Count;
        title.Text = Title;
        number.Text = $"{Index + 1} / {pages.Count}";
        page = pages[Index].Build().Place();
    }

    static List<(string, Func<SceneObject>)> FindPages() =>
    [
        .. from type in typeof(Gallery).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        let mark = method.GetCustomAttribute<GalleryPageAttribute>()
        where mark != null
        orderby mark.Name
        select (mark.Name, method.CreateDelegate<Func<SceneObject>>()),
    ];
}
