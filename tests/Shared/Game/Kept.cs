namespace Torvane.Tests;

/// <summary>
/// What tests found the last time, in the files beside this one. Where a change is meant, KEEP=1 ./test NAME writes them anew; what has changed there is to be
/// read before it goes in.
/// </summary>
static class Kept
{
    const int Told = 8, Around = 70;

    static readonly string root = Path.Combine(Content.Folder, "../tests/Kept");

    public static string[] Names(string folder) => [.. Directory.GetFiles(Path.Combine(root, folder)).Select(Path.GetFileNameWithoutExtension).Order()];

    public static string[] Read(string folder, string name) => File.ReadAllLines(FileOf(folder, name));

    public static void Check(string folder, string name, List<string> found)
    {
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            File.WriteAllLines(FileOf(folder, name), found);
        var kept = Read(folder, name);
        if (kept.SequenceEqual(found))
            return;
        var (gone, come) = (kept.Except(found).ToArray(), found.Except(kept).ToArray());
        var changes = Enumerable.Range(0, Math.Clamp(Math.Max(gone.Length, come.Length), 0, Told))
            .Select(line => Change(gone.ElementAtOrDefault(line) ?? "", come.ElementAtOrDefault(line) ?? ""));
        Assert.Fail($"Kept/{folder}/{name}.txt says something else. Where the change is meant, KEEP=1 ./test NAME writes it anew.\n"
            + (gone.Length + come.Length == 0 ? "The lines are the same, in another order." : string.Join("\n", changes)));
    }

    /// <summary>How a line begins, and where it differs.</summary>
    static string Change(string before, string now)
    {
        var same = before.Zip(now).TakeWhile(static letters => letters.First == letters.Second).Count();
        return $"{before[..Math.Min(same, Around)]}\n  was: {Differing(before)}\n  now: {Differing(now)}";

        string Differing(string line) => line[Math.Min(line.Length, Math.Max(0, same - Around / 2))..Math.Min(line.Length, same + Around)];
    }

    static string FileOf(string folder, string name) => Path.Combine(root, folder, name + ".txt");
}
