namespace Torvane;

/// <summary>Pictures that belong together by their folder.</summary>
static class PictureFolder
{
    /// <summary>The names of the pictures in a folder of the art, without it and in order.</summary>
    public static IEnumerable<string> List(string folder)
    {
        var path = Path.Combine(Content.Folder, "art", folder);
        return Directory.Exists(path)
            ? Directory.EnumerateFiles(path, "*.svg").Select(Path.GetFileNameWithoutExtension)
                .Where(static name => !name.StartsWith('.')) // on a stick a Mac lays a "._name" beside each file
                .Order(StringComparer.Ordinal)
            : [];
    }

    public static List<Picture> Load(string folder) => [.. List(folder).Select(name => Atlas.Load($"{folder}/{name}"))];
}
