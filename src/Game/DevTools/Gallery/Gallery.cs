using System.Reflection;

namespace Torvane;

/// <summary>One page for each thing that the engine and the interface kit can do, to flip through. Pages are found by their attribute.</summary>
public sealed class Gallery : Component
{
    static readonly List<(string Name, Func<SceneObject> Build)> pages = FindPages();

    SceneObject page;

    public static IEnumerable<string> Pages => pages.Select(p => p.Name);

    public int Index { get; private set; } = -1;

    public string Title => Index < 0 ? "" : pages[Index].Name;

    [Scene("Gallery")]
    static IEnumerable<SceneObject> Build() => [new("Gallery") { new Gallery() }];

    protected override void OnBegin() => Show(0);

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
