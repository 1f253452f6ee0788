/*
 * Checks that GenericCode.Compile readies a method together with the generic code it calls, by
 * counting the methods that the runtime compiles before and during the first call. Generic code
 * over a struct is compiled for that struct alone, so Pebble needs its own.
 */
using System.Runtime;

namespace Torvane.Tests;

public class GenericCodeTests
{
    /// <summary>Used here only, so that nobody else compiles its lists.</summary>
    readonly record struct Pebble(int Weight, string Name);

    static string Sort(Pebble[] pebbles) =>
        string.Join(' ', pebbles.Where(static pebble => pebble.Weight > 1).OrderByDescending(static pebble => pebble.Weight).Select(static pebble => pebble.Name).ToList());

    [Fact]
    public void A_query_over_a_new_kind_of_value_is_compiled_before_it_runs()
    {
        var sort = ((Func<Pebble[], string>)Sort).Method;
        Pebble[] pebbles = [new(1, "one"), new(2, "two"), new(3, "three")];
        // Counts this thread only, so tests running elsewhere don't disturb the numbers.
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        new GenericCode().Compile(sort);
        var beforehand = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal("three two", Sort(pebbles));
        var late = JitInfo.GetCompiledMethodCount(currentThread: true) - before - beforehand;
        // Some late compiling is allowed, as the assertion above is counted too: with 40
        // beforehand, at most 9 may follow.
        Assert.True(late < beforehand / 4, $"{beforehand} methods were compiled beforehand, {late} when they were called.");
    }
}
