namespace Torvane.Tests;

/// <summary>
/// What tests found the last time, in files beside them. Where a change is meant, KEEP=1 ./test NAME writes them anew; what has changed there is to be read
/// before it goes in.
/// </summary>
static class Kept
{
    static readonly string root = Path.Combine(Content.Folder, "../tests/Game.Tests/DevTools");

    public static string[] Names(string folder) => [.. Directory.GetFiles(Path.Combine(root, folder)).Select(Path.GetFileNameWithoutExtension).Order()];

    public static string[] Read(string folder, string name) => File.ReadAllLines(FileOf(folder, name));

    public static void Check(string folder, string name, List<string> found)
    {
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            File.WriteAllLines(FileOf(folder, name), found);
        var kept = Read(folder, name);
        foreach (var (before, now) in kept.Zip(found))
            Assert.Equal(before, now);
        Assert.Equal(kept.Length, found.Count);
    }

    static string FileOf(string folder, string name) => Path.Combine(root, folder, name + ".txt");
}
