namespace Torvane;

/// <summary>The tables of content/tuning: a line for each row, its columns set apart by tabs.</summary>
static class TuningTable
{
    public static IEnumerable<string[]> Rows(string name) =>
        Content.Text($"tuning/{name}.tsv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(static line => line.Split('\t'));
}
