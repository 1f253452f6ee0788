using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Torvane;

/// <summary>
/// All that can be read of an object and of what hangs below it: switches, places, settings, and the fields of its components. Two objects of one
/// template, or two lives of the same one, can be compared with it.
/// </summary>
public static class ObjectState
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const int Deep = 2, Most = 40;

    static readonly Assembly engine = typeof(Component).Assembly;
    static readonly IEnumerable routines = Running("Routines", "running"), calls = Running("DelayedCalls", "pending");
    static readonly Dictionary<Type, (string Name, Func<object, object> Read)[]> plans = [];

    /// <summary>Values by their place, as "Body/Wing SpriteRenderer.Alpha".</summary>
    public static Dictionary<string, object> Of(SceneObject thing)
    {
        Dictionary<string, object> state = [];
        Read(thing, "", state);
        return state;
    }

    /// <summary>What the game keeps outside all scenes, as "GameManager.levelScene". What belongs to the looks of the code itself is left out.</summary>
    public static Dictionary<string, object> OfGame()
    {
        Dictionary<string, object> state = [];
        foreach (var type in typeof(GameManager).Assembly.GetTypes())
            if (!type.ContainsGenericParameters && !type.IsEnum)
                foreach (var field in type.GetFields(Own ^ BindingFlags.Instance | BindingFlags.Static))
                    if (!field.IsLiteral && !field.Name.Contains('>') && !field.FieldType.IsAssignableTo(typeof(Delegate)))
                        state[$"{type.Name}.{field.Name}"] = Tell(field.GetValue(null));
        return state;
    }

    /// <summary>What its components do by and by: their routines, and the calls that are to come, each by the name of its method.</summary>
    public static List<string> Doings(SceneObject thing)
    {
        List<string> doings = [];
        foreach (var (all, what) in new[] { (routines, "steps"), (calls, "action") })
            foreach (var one in all)
                if (Read(one, "owner") is Component { IsDestroyed: false } owner && IsBelow(owner.Host.Transform, thing.Transform)
                    && !(bool)(Read(one, "Ended") ?? Read(one, "cancelled")))
                    doings.Add($"{owner.GetType().Name}.{(Read(one, what) is Delegate call ? call.Method.Name : Read(one, what).GetType().Name)}");
        doings.Sort(StringComparer.Ordinal);
        return doings;
    }

    /// <summary>Whether a player would see no difference: what floats or breathes is never quite where it was.</summary>
    public static bool IsSame(object one, object other) => (one, other) switch
    {
        (Vector2 place, Vector2 next) => Vector2.Distance(place, next) < 0.1f,
        (float before, float after) => before == after || MathF.Abs(before - after) < 0.001f * MathF.Abs(before),
        _ => Equals(one, other),
    };

    static IEnumerable Running(string type, string list) =>
        (IEnumerable)engine.GetType("Torvane.Engine." + type).GetField(list, BindingFlags.Static | BindingFlags.NonPublic).GetValue(null);

    static object Read(object one, string name) => one.GetType().GetField(name, Own)?.GetValue(one) ?? one.GetType().GetProperty(name, Own)?.GetValue(one);

    static bool IsBelow(Transform one, Transform top)
    {
        while (one != null && one != top)
            one = one.Parent;
        return one != null;
    }

    static void Read(SceneObject thing, string path, Dictionary<string, object> state)
    {
        var transform = thing.Transform;
        state[$"{path} shown"] = $"{thing.ActiveSelf}";
        if (thing.ActiveSelf)
        {
            state[$"{path} place"] = transform.LocalPosition;
            state[$"{path} size"] = transform.LocalScale;
        }
        foreach (var component in thing.Components)
        {
            var name = $"{path} {component.GetType().Name}";
            state[$"{name} on"] = $"{component.On}";
            foreach (var (field, read) in Plan(component.GetType()))
                state[$"{name}.{field}"] = read(component) is var value && value is int or float ? Convert.ToSingle(value) : Tell(value);
        }
        foreach (var child in transform)
            Read(child.Host, $"{path}/{child.Host.Name}", state);
    }

    static string Tell(object value, int depth = 0) => value switch
    {
        null => "none",
        bool or int or long or string or Enum => $"{value}",
        float number => Round(number),
        double moment => moment <= Time.Now ? "past" : "ahead", // by the clock, which goes on
        Vector2 place => $"({Round(place.X)}, {Round(place.Y)})",
        Component component => component.IsDestroyed ? "none" : component.Host?.Name ?? "apart",
        Transform transform => transform.Host.IsDestroyed ? "none" : transform.Host.Name,
        SceneObject thing => thing.IsDestroyed ? "none" : thing.Name,
        Routine routine => routine.Ended ? "none" : "runs",
        Tween tween => tween.Running ? "runs" : "none",
        Template template => template.Path,
        Delegate => "call",
        IEnumerable many => $"[{string.Join(", ", many.Cast<object>().Take(Most).Select(item => Tell(item, depth + 1)))}]",
        _ when depth < Deep && Plan(value.GetType()) is { Length: > 0 } plan => $"{{{string.Join(", ", plan.Select(one => Tell(one.Read(value), depth + 1)))}}}",
        _ => value.GetType().Name,
    };

    static string Round(double number) => number == 0 ? "0" : number.ToString("G4", CultureInfo.InvariantCulture);

    /// <summary>The fields; of what belongs to the engine only its settings.</summary>
    static (string Name, Func<object, object> Read)[] Plan(Type type)
    {
        if (plans.TryGetValue(type, out var plan))
            return plan;
        List<(string, Func<object, object>)> members = [];
        for (var at = type; at != null && at != typeof(Component) && at != typeof(object) && at != typeof(ValueType); at = at.BaseType)
            if (at.Assembly != engine)
                members.AddRange(at.GetFields(Own).Select(static field => (field.Name, (Func<object, object>)field.GetValue)));
            else
                members.AddRange(at.GetProperties(Own).Where(static one => one is { CanRead: true, SetMethod.IsPublic: true } && one.GetIndexParameters().Length == 0)
                    .Select(static one => (one.Name, (Func<object, object>)one.GetValue)));
        return plans[type] = [.. members];
    }
}
