using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane.Engine;

/// <summary>
/// A method is compiled when it is first called, and a new screen calls a thousand of
/// them in one frame. So they are compiled beforehand, on another thread, while the
/// player still looks at the first screens. What is called sooner is compiled as ever.
/// </summary>
static class Compiling
{
    internal const BindingFlags All = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <param name="game">What it is built on is compiled, too.</param>
    public static Task Begin(Assembly game) => Task.Factory.StartNew(() =>
    {
        var own = game.GetName().Name.Split('.')[0];
        var parts = game.GetReferencedAssemblies().Where(part => part.Name.StartsWith(own, StringComparison.Ordinal)).Select(Assembly.Load).Append(game);
        var methods = parts.SelectMany(MethodsOf).ToArray();
        foreach (var method in methods)
            Prepare(method);
        MainThread.Post(Copier.WarmUp);
        var generic = new GenericCode();
        foreach (var method in methods)
            generic.Compile(method);
    }, TaskCreationOptions.LongRunning);

    /// <param name="arguments">Those of its type and its own, if any.</param>
    internal static void Prepare(MethodBase method, params Type[] arguments)
    {
        method.MethodHandle.GetFunctionPointer(); // else the steps of iterators and much of what fills an interface is passed over
        RuntimeHelpers.PrepareMethod(method.MethodHandle, Array.ConvertAll(arguments, static argument => argument.TypeHandle));
    }

    static IEnumerable<MethodBase> MethodsOf(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.ContainsGenericParameters
        from method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))
        where !method.ContainsGenericParameters && method.GetMethodBody() != null
        select method;
}
