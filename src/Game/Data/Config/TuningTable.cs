namespace Torvane;

/// <summary>The tables of content/tuning: a line for each row, its columns set apart by tabs. Lines that begin with # say what they are.</summary>
static class TuningTable
{
    public static IEnumerable<string[]> Rows(string name) =>
        Content.Text($"tuning/{name}.tsv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static line => line[0] != '#')
            .Select(static line => line.Split('\t'));
}
