/*
 * Finds the marked methods whose "Type.Method" contains the word, in any case, and prints their
 * figures in a culture-neutral form. It returns 0 when all have run, 1 when the window cannot open
 * and 2 when no name fits. One window, opened only if a chosen bench asks for it, serves them all.
 */
using System.Globalization;
using System.Reflection;

namespace Torvane.Desktop;

/// <summary>Runs what is marked <see cref="BenchAttribute"/>, in the program, the game and the engine, and prints its figures.</summary>
static class Benches
{
    public static int Run(string word)
    {
        Content.Register(typeof(Frame).Assembly);
        Content.Register(Assembly.Load("Torvane.Game"));
        var benches = Marked.Methods<BenchAttribute>()
            .Where(bench => $"{bench.Method.DeclaringType.Name}.{bench.Method.Name}".Contains(word, StringComparison.OrdinalIgnoreCase))
            .ToList();
        if (benches.Count == 0)
        {
            Console.Error.WriteLine($"No bench has \"{word}\" in its name.");
            return 2;
        }
        if (benches.Any(bench => bench.Mark.Window) && Window.Open("Torvane bench") is { } obstacle)
        {
            Console.Error.WriteLine(obstacle);
            return 1;
        }
        foreach (var (_, method) in benches)
        {
            // Each bench starts from a reset engine. It is an iterator, so it works only as
            // figures are asked for.
            Frame.Reset();
            foreach (var figure in method.CreateDelegate<Func<IEnumerable<Figure>>>()())
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{figure.Name}: {figure.Value:0.###}{(figure.Against == null ? "" : $" ({figure.Against})")}"));
        }
        Window.Shut();
        return 0;
    }
}
