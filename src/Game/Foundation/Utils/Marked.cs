/*
 * Searches loaded assemblies by reflection and pairs each mark with its method, so a method with
 * two marks comes twice.
 */
using System.Reflection;

namespace Torvane;

/// <summary>Finds static methods by their mark, in the game and in what is built on it.</summary>
static class Marked
{
    public static IEnumerable<(T Mark, MethodInfo Method)> Methods<T>() where T : Attribute
    {
        var game = typeof(Marked).Assembly;
        // Assemblies are listed at the call, but types and methods are read only while the result
        // is walked, anew each time.
        return
            from assembly in AppDomain.CurrentDomain.GetAssemblies()
            where assembly == game || Array.Exists(assembly.GetReferencedAssemblies(), name => name.Name == game.GetName().Name)
            from type in assembly.GetTypes()
            where !type.IsGenericType
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where method.IsDefined(typeof(T), false)
            from mark in method.GetCustomAttributes<T>()
            select (mark, method);
    }
}
