/*
 * Compares each row's expected and actual values and joins the mismatches into one message, so
 * that a single assertion reports them together.
 */
using System.Collections;

namespace Torvane.Tests;

/// <summary>Many small cases in one test; all that differ are told.</summary>
static class Table
{
    public static void Check(params (string Case, object Expected, object Actual)[] rows)
    {
        var wrong = rows.Where(row => !Same(row.Expected, row.Actual)).Select(row => $"{row.Case}: expected {Text(row.Expected)}, got {Text(row.Actual)}");
        Assert.True(!wrong.Any(), string.Join("\n", wrong));
    }

    /// <summary>
    /// The expected value picks the comparison: sequences match item by item in order, and a float
    /// needs a boxed float beside it, as the cast throws on an int or double.
    /// </summary>
    static bool Same(object a, object b) => a is IEnumerable x and not string && b is IEnumerable y
        ? x.Cast<object>().SequenceEqual(y.Cast<object>())
        : a is float near ? Math.Abs(near - (float)b) < 1e-4f : Equals(a, b);

    static string Text(object value) => value is IEnumerable items and not string ? $"[{string.Join(", ", items.Cast<object>())}]" : $"{value ?? "nothing"}";
}
