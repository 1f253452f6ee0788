using System.Reflection;

namespace Torvane.Engine;

/// <summary>What ships with the game: templates and scenes in its code, texts and tables in its content folder.</summary>
public static class Content
{
    static readonly Dictionary<string, Template> templates = new(StringComparer.Ordinal);

    /// <summary>The folder "content" beside the program or above it.</summary>
    public static string Folder { get; } = FindFolder();

    /// <summary>Registers the templates and scenes of an assembly.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var (mark, method) in Marked.MethodsOf<TemplateAttribute>(assembly))
            if (mark.Path != null)
                Add(new(mark.Path, method.CreateDelegate<Func<SceneObject>>()));
            else
                foreach (var template in method.CreateDelegate<Func<IEnumerable<Template>>>()())
                    Add(template);
        foreach (var (mark, method) in Marked.MethodsOf<SceneAttribute>(assembly))
            if (mark.Name != null)
                Scenes.Register(mark.Name, method.CreateDelegate<Func<IEnumerable<SceneObject>>>());
            else
                foreach (var (name, build) in method.CreateDelegate<Func<IEnumerable<(string, Func<IEnumerable<SceneObject>>)>>>()())
                    Scenes.Register(name, build);
    }

    /// <summary>Adds a template that is put together at run time.</summary>
    public static void Add(Template template)
    {
        if (!templates.TryAdd(template.Path, template))
            Log.Error($"Two templates stand at \"{template.Path}\".");
    }

    public static bool Exists(string path) => templates.ContainsKey(path);

    /// <summary>The template at a path. One that is missing is logged, and null.</summary>
    public static Template Load(string path)
    {
        if (templates.TryGetValue(path, out var template))
            return template;
        Log.Error($"There is no template \"{path}\".");
        return null;
    }

    /// <summary>All templates below a path.</summary>
    public static IEnumerable<Template> All(string folder) => templates.Values.Where(t => t.Path.StartsWith(folder, StringComparison.Ordinal));

    public static bool HasFile(string path) => File.Exists(Path.Combine(Folder, path));

    /// <summary>A text file of the content folder, or null where there is none.</summary>
    public static string Text(string path)
    {
        var file = Path.Combine(Folder, path);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    /// <summary>The names of the folders in one of the content folder, in their order.</summary>
    public static IEnumerable<string> Folders(string path)
    {
        var folder = Path.Combine(Folder, path);
        return Directory.Exists(folder) ? Directory.EnumerateDirectories(folder).Select(Path.GetFileName).Order(StringComparer.Ordinal) : [];
    }

    internal static void ForgetSamples()
    {
        foreach (var template in templates.Values)
            template.Forget();
    }

    static string FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content")))
                return Path.Combine(at.FullName, "content");
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
