namespace Torvane;

/// <summary>
/// The one record of a class. It belongs to one run of the game: a test's game begins without those of the last, though nothing can reach the
/// fields of a generic class to reset them.
/// </summary>
static class SharedRecord<T> where T : class
{
    static T record;
    static object run;

    public static T Get(Func<T> make)
    {
        if (record == null || run != RecordRun.Current)
            Set(make());
        return record;
    }

    public static void Set(T value) => (record, run) = (value, RecordRun.Current);
}

/// <summary>Stands for this run of the game.</summary>
static class RecordRun
{
    static object current;

    public static object Current => current ??= new();
}
