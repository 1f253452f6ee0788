using System.Collections.Concurrent;
using System.Reflection;

namespace Torvane.Engine;

/// <summary>A mark on static methods, by which <see cref="Marked"/> finds them.</summary>
public abstract class MarkAttribute : Attribute;

/// <summary>
/// Finds static methods by their mark, in the engine and in all that is built on it. Each assembly is searched once: that takes a few frames.
/// </summary>
public static class Marked
{
    static readonly ConcurrentDictionary<Assembly, (MarkAttribute Mark, MethodInfo Method)[]> found = [];

    public static IEnumerable<(T Mark, MethodInfo Method)> Methods<T>() where T : MarkAttribute =>
        AppDomain.CurrentDomain.GetAssemblies().SelectMany(MethodsOf<T>);

    public static IEnumerable<(T Mark, MethodInfo Method)> MethodsOf<T>(Assembly assembly) where T : MarkAttribute =>
        from one in found.GetOrAdd(assembly, Search)
        where one.Mark is T
        select ((T)one.Mark, one.Method);

    static (MarkAttribute, MethodInfo)[] Search(Assembly assembly)
    {
        var engine = typeof(Marked).Assembly;
        if (assembly != engine && (assembly.IsDynamic || !assembly.GetReferencedAssemblies().Any(name => name.Name == engine.GetName().Name)))
            return [];
        return
        [
            .. from type in assembly.GetTypes()
            where !type.IsGenericType
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where method.IsDefined(typeof(MarkAttribute), false)
            from mark in method.GetCustomAttributes<MarkAttribute>(false)
            select (mark, method),
        ];
    }
}
