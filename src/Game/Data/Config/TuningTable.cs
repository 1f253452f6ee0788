namespace Torvane;

/// <summary>The tables of content/tuning: a line for each row, its columns set apart by tabs. Lines that begin with # say what they are.</summary>
static class TuningTable
{
    public static IEnumerable<string[]> Rows(string name) =>
        Lines(name).Where(static line => line is not ("" or ['#', ..])).Select(static line => line.Split('\t'));

    public static IEnumerable<T> Rows<T>(string name, Func<string[], T> read) => Rows(name).Select(row => Read(name, row, read));

    /// <summary>Reads something of a row. What is wrong there is told with the file and the line.</summary>
    public static T Read<T>(string name, string[] row, Func<string[], T> read)
    {
        try
        {
            return read(row);
        }
        catch (Exception exception)
        {
            var line = Array.IndexOf(Lines(name), string.Join('\t', row)) + 1;
            throw new FormatException($"tuning/{name}.tsv:{line}: {exception.GetBaseException().Message}");
        }
    }

    static string[] Lines(string name) => Content.Text($"tuning/{name}.tsv").Split('\n');
}
