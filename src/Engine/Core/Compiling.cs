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
    const BindingFlags All = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static Task Begin(params Assembly[] assemblies) => Task.Factory.StartNew(() =>
    {
        Array.ForEach(assemblies, Compile);
        MainThread.Post(Copier.WarmUp);
    }, TaskCreationOptions.LongRunning);

    internal static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (!type.ContainsGenericParameters)
                foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
                    if (!method.ContainsGenericParameters && method.GetMethodBody() != null)
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
