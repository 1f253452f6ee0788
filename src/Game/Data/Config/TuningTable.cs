using System.Globalization;

namespace Torvane;

/// <summary>The tables of content/tuning: a line for each row, its columns set apart by tabs. Lines that begin with # say what they are.</summary>
static class TuningTable
{
    public static IEnumerable<TuningRow> Rows(string name)
    {
        var lines = Content.Text($"tuning/{name}.tsv").Split('\n');
        for (var i = 0; i < lines.Length; i++)
            if (lines[i] is not ("" or ['#', ..]))
                yield return new(name, i + 1, lines[i].Split('\t'));
    }

    /// <summary>Rows that are looked up. No two may have the same key.</summary>
    public static Dictionary<TKey, T> ByKey<TKey, T>(string name, Func<TuningRow, TKey> key, Func<TuningRow, T> read)
    {
        var rows = new Dictionary<TKey, T>();
        foreach (var row in Rows(name))
            if (!rows.TryAdd(key(row), read(row)))
                throw row.Fault($"{key(row)} has a row already.");
        return rows;
    }
}

/// <summary>A row that knows where it stands: what cannot be read in it is told with its file and line.</summary>
sealed class TuningRow(string table, int line, string[] cells)
{
    /// <summary>Empty where the row has ended before.</summary>
    public string this[int column] => column < cells.Length ? cells[column] : "";

    /// <param name="empty">What an empty cell stands for, if it may be one.</param>
    public int Number(int column, int? empty = null) =>
        this[column] == "" && empty is { } number ? number : Read(column, static cell => int.Parse(cell, CultureInfo.InvariantCulture));

    public T Name<T>(int column) where T : struct, Enum => Read(column, Enum.Parse<T>);

    /// <summary>All cells, which are of one kind.</summary>
    public T[] ReadAll<T>(Func<string, T> read) => [.. cells.Select((_, column) => Read(column, read))];

    public float[] Fractions() => ReadAll(static cell => float.Parse(cell, CultureInfo.InvariantCulture));

    public T Read<T>(int column, Func<string, T> read)
    {
        try
        {
            return read(this[column]);
        }
        catch (Exception exception)
        {
            throw Fault(exception.Message, exception);
        }
    }

    public FormatException Fault(string what, Exception cause = null) => new($"content/tuning/{table}.tsv:{line}: {what}", cause);
}
