/*
 * Measures two costs of StoreText on made-up values: reading a whole store back, and copying the
 * values for a save.
 */
using System.Diagnostics;

namespace Torvane;

static class StoreBench
{
    const int Values = 5000;

    [Bench]
    static IEnumerable<Figure> Store()
    {
        var data = new WKEncryptedData();
        // Each turn adds an integer and a string, so half of Values turns give 5000 entries.
        for (var i = 0; i < Values / 2; i++)
        {
            data.ints["Integer" + i] = i;
            data.strings["SomeCounterDC" + i] = DecodeData.EncodeValue(i * 977);
        }
        var text = new StoreText();
        text.Take(data);
        var bytes = text.Encipher().ToArray();

        var clock = Stopwatch.StartNew();
        StoreText.TryRead(bytes, out _);
        yield return new($"Opening a store of {Values} values for the first time, ms", clock.Elapsed.TotalMilliseconds, "below 50");

        // The arrays have their full size by now, so the measured copy shows the cost of a
        // repeated save.
        text.Take(data);
        var before = GC.GetAllocatedBytesForCurrentThread();
        clock.Restart();
        text.Take(data);
        yield return new("What a frame gives to a save, ms", clock.Elapsed.TotalMilliseconds, "below 1");
        yield return new("Bytes that this allocates", GC.GetAllocatedBytesForCurrentThread() - before, "below 1,000");
    }
}
