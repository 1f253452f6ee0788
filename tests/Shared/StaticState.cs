/*
 * Takes a snapshot of an assembly's static fields in the constructor and writes it back whenever
 * Restore is called. One list holds the values of fields that can be assigned, the other copies of
 * what the collections contained, those in readonly fields included. The copies are shallow: items
 * return as the same objects, with whatever state they have by then.
 */
using System.Collections;
using System.Reflection;

namespace Torvane;

/// <summary>
/// The static fields of an assembly as they were at one moment, contents of collections included, so that tests in one process do not see
/// each other. Fields of generic classes hold instances, which are destroyed by then and count as missing.
/// </summary>
public sealed class StaticState
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly List<(FieldInfo Field, object Value)> fields = [];
    readonly List<(object Collection, Array Items)> contents = [];

    public StaticState(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || type.IsEnum)
                continue;
            foreach (var field in type.GetFields(Statics))
            {
                if (field.IsLiteral || field.IsDefined(typeof(ThreadStaticAttribute)) || field.Name.StartsWith("<>", StringComparison.Ordinal))
                    continue;
                var value = field.GetValue(null);
                // A readonly field keeps its reference, so for it only the contents of its
                // collection are kept, by the call below.
                if (!field.IsInitOnly)
                    fields.Add((field, value));
                Keep(value);
            }
        }
    }

    public void Restore()
    {
        foreach (var (field, value) in fields)
            field.SetValue(null, value);
        // Refills the very objects seen at the start, which the loop above has put back into their
        // fields even if a test assigned others.
        foreach (var (collection, items) in contents)
            Refill(collection, items);
    }

    void Keep(object value)
    {
        if (Items(value) is not { } items)
            return;
        contents.Add((value, items));
        // An int[][] matches here and its rows are kept one by one; an int[,] does not, and its
        // clone already holds the cells.
        if (value is Array[]) // a table
            foreach (var row in items)
                Keep(row);
    }

    static Array Items(object collection) => collection switch
    {
        Array array => (Array)array.Clone(),
        IDictionary map => map.Keys.Cast<object>().Select(key => new DictionaryEntry(key, map[key])).ToArray(),
        IList { IsReadOnly: false } list => list.Cast<object>().ToArray(),
        _ when collection != null && ClearAndAdd(collection.GetType()) is not null => ((IEnumerable)collection).Cast<object>().ToArray(),
        _ => null,
    };

    static void Refill(object collection, Array items)
    {
        switch (collection)
        {
            // Must stand before IList, which arrays also implement: their Add throws because the
            // size is fixed.
            case Array array:
                Array.Copy(items, array, items.Length);
                break;
            case IDictionary map:
                map.Clear();
                foreach (DictionaryEntry pair in items)
                    map.Add(pair.Key, pair.Value);
                break;
            case IList list:
                list.Clear();
                foreach (var item in items)
                    list.Add(item);
                break;
            default:
                // There is a value here, since Items kept this collection only after the same
                // lookup succeeded for its type.
                var (clear, add) = ClearAndAdd(collection.GetType()).Value;
                clear.Invoke(collection, null);
                // A stack lists its top first: pushed 1, 2, 3, it was copied as 3, 2, 1, and must
                // be pushed in reverse to stand as before.
                foreach (var item in collection.GetType().Name.StartsWith("Stack") ? items.Cast<object>().Reverse() : items.Cast<object>())
                    add.Invoke(collection, [item]);
                break;
        }
    }

    /// <summary>Sets, queues and stacks share no interface with these two.</summary>
    static (MethodInfo Clear, MethodInfo Add)? ClearAndAdd(Type type)
    {
        if (!type.IsGenericType || type.Namespace != "System.Collections.Generic")
            return null;
        var add = type.GetGenericTypeDefinition() switch
        {
            var t when t == typeof(HashSet<>) || t == typeof(SortedSet<>) => "Add",
            var t when t == typeof(Queue<>) => "Enqueue",
            var t when t == typeof(Stack<>) => "Push",
            _ => null,
        };
        return add == null ? null : (type.GetMethod("Clear"), type.GetMethod(add));
    }
}
