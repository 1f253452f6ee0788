/*
 * Loads the test assembly a second time into an AssemblyLoadContext and binds delegates to the
 * static methods of a side type, found there by its full name. The constructor makes that side
 * begin at once in a temporary folder of its own. The owner then drives it through the delegates,
 * and Dispose ends the side before the folder is deleted.
 */
using System.Runtime.Loader;

namespace Torvane;

/// <summary>The game loaded once more, with statics of its own: another player's program. Only plain values and bytes pass between the two.</summary>
public sealed class Twin : IDisposable
{
    sealed class World() : AssemblyLoadContext("twin")
    {
        public System.Reflection.Assembly Game => LoadFromAssemblyPath(typeof(Twin).Assembly.Location);

        /// <summary>
        /// Null hands a name on to the default context, so Action, Func and byte[] are the same
        /// types in both copies and the delegates fit. The game's own assemblies must not go that
        /// way, or both players would share their statics.
        /// </summary>
        protected override System.Reflection.Assembly Load(System.Reflection.AssemblyName name) =>
            name.Name.StartsWith("Torvane.", StringComparison.Ordinal)
                ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))
                : null;
    }

    readonly string folder = Path.Combine(Path.GetTempPath(), $"torvane-twin-{Guid.NewGuid():N}");

    readonly Action end;

    /// <param name="kind">Which side of a match it plays; <see cref="MatchSide"/> if nothing is said.</param>
    public Twin(Type kind = null)
    {
        var side = new World().Game.GetType((kind ?? typeof(MatchSide)).FullName);
        T Method<T>(string name) where T : Delegate => side.GetMethod(name).CreateDelegate<T>();
        Method<Action<string, int>>(nameof(MatchSide.Begin))(folder, 7);
        Enter = Method<Action<Func<Action<byte[]>, Action<byte[]>>, string, int>>(nameof(MatchSide.Enter));
        Do = Method<Action<string>>(nameof(MatchSide.Do));
        Step = Method<Action>(nameof(MatchSide.Step));
        Heard = Method<Func<bool, string>>(nameof(MatchSide.Heard));
        Owned = Method<Func<string>>(nameof(MatchSide.Owned));
        end = Method<Action>(nameof(MatchSide.End));
    }

    public Action<Func<Action<byte[]>, Action<byte[]>>, string, int> Enter { get; }
    public Action<string> Do { get; }
    public Action Step { get; }
    public Func<bool, string> Heard { get; }
    public Func<string> Owned { get; }

    public void Dispose()
    {
        end();
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }
}
