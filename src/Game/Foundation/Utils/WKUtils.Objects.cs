using System.Globalization;
using System.Reflection;

namespace Torvane;

// Components, their fields and the tree of objects.
public partial class WKUtils
{
    const BindingFlags AllFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Gives an object a second component like this one.</summary>
    public static Component CopyComponent(Component from, SceneObject to)
    {
        if (from == null)
            return null;
        var copy = (Component)Activator.CreateInstance(from.GetType(), true);
        copy.On = from.On;
        CopySettings(from, copy, from.GetType());
        to.Add(copy);
        return copy;
    }

    public static T CopyComponent<T>(SceneObject from, SceneObject to) where T : Component => (T)CopyComponent(from.Get<T>(), to);

    /// <summary>
    /// Copies what can be set from outside: public fields and properties, from a class down to, but without, <paramref name="stop"/>.
    /// </summary>
    internal static void CopySettings(object from, object to, Type type, Type stop = null)
    {
        for (; type != null && type != (stop ?? typeof(Component)) && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (!field.IsInitOnly)
                    field.SetValue(to, field.GetValue(from));
            foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (property is { CanRead: true, SetMethod.IsPublic: true } && property.GetIndexParameters().Length == 0)
                    property.SetValue(to, property.GetValue(from));
        }
    }

    /// <summary>
    /// Copies all colliders to another object. Whatever refers to an old one, on the scope and below it, then refers to the new one.
    /// </summary>
    public static void CopyAllColliders(SceneObject from, SceneObject to, bool destroyOriginal, SceneObject remapReferencesScope = null)
    {
        var colliders = new List<Collider>();
        from.GetAll(colliders);
        var copies = colliders.ToDictionary(collider => collider, collider => (Collider)CopyComponent(collider, to));

        if (remapReferencesScope != null)
            foreach (var component in remapReferencesScope.AllInChildren<Component>(inactive: true))
                foreach (var field in component.GetType().GetFields(AllFields))
                    switch (field.GetValue(component))
                    {
                        case Collider old when copies.TryGetValue(old, out var copy):
                            field.SetValue(component, copy);
                            break;
                        case System.Collections.IList list and (Collider[] or List<Collider>):
                            for (var i = 0; i < list.Count; i++)
                                if (list[i] is Collider entry && copies.TryGetValue(entry, out var twin))
                                    list[i] = twin;
                            break;
                    }

        if (destroyOriginal)
            foreach (var collider in colliders)
                from.Remove(collider);
    }

    /// <summary>Sets a public field by its name; nothing happens where there is none.</summary>
    public static void SetVar(object obj, string varName, object value) => obj.GetType().GetField(varName)?.SetValue(obj, value);

    /// <summary>The same with the value turned into the field's type.</summary>
    public static void SetInstanceVarByName<T>(T instance, string varName, object varValue)
    {
        var field = typeof(T).GetField(varName, BindingFlags.Instance | BindingFlags.Public);
        field?.SetValue(instance, Convert.ChangeType(varValue, field.FieldType, CultureInfo.InvariantCulture));
    }

    public static int GetEnumIndexByValue(Enum val) => Array.IndexOf(Enum.GetValues(val.GetType()), val);

    public static T GetEnumValueByIndex<T>(int index) where T : struct, Enum => Enum.GetValues<T>()[index];

    public static bool IsNullOrEmpty<T>(T[] array) => array == null || array.Length == 0;

    /// <summary>The first below an object whose name ends so, each child before its own children.</summary>
    public static Transform FindChildEndsWith(Transform t, string str)
    {
        foreach (var child in t)
            if ((child.Host.Name.EndsWith(str, StringComparison.Ordinal) ? child : FindChildEndsWith(child, str)) is { } found)
                return found;
        return null;
    }

    /// <summary>The object itself and all active ones below it whose names end so.</summary>
    public static List<Transform> FindChildrenEndWith(Transform t, string str) =>
        [.. Subtree(t).Where(at => at.Host.Active && at.Host.Name.EndsWith(str, StringComparison.Ordinal))];

    public static List<Transform> FindChildrenContain(Transform t, string str) =>
        [.. Subtree(t).Where(at => at.Host.Active && at.Host.Name.Contains(str))];

    public static void ActivateOnlyOne(SceneObject activeObj, IEnumerable<SceneObject> allObjs)
    {
        foreach (var thing in allObjs)
            thing.SetActive(thing == activeObj);
    }

    /// <summary>Puts another object in the place of the one referred to.</summary>
    public static void ReplaceTransformRef(ref Transform currentT, Transform newT)
    {
        newT.SetParent(currentT.Parent);
        newT.LocalScale = currentT.LocalScale;
        newT.LocalPosition = currentT.LocalPosition;
        currentT.Host.SetActive(false);
        newT.Host.SetActive(true);
        currentT = newT;
    }

    /// <summary>The names from below its enemy down to an object, as the tables of weapons use them. Parts of a boss count from the boss.</summary>
    public static string GetWeaponPath(SceneObject from)
    {
        static Enemy Boss(Transform at)
        {
            for (; at != null; at = at.Parent)
                if (at.Host.Get<Enemy>() is { isBoss: true } boss)
                    return boss;
            return null;
        }

        var enemy = from.GetEnemy(true);
        if (enemy == null || enemy.boss)
            enemy = Boss(from.Transform);
        return enemy == null ? "" : from.Transform.GetPathToParent(enemy.Transform, 100);
    }

    internal static IEnumerable<Transform> Subtree(Transform top)
    {
        yield return top;
        foreach (var child in top)
            foreach (var below in Subtree(child))
                yield return below;
    }
}
