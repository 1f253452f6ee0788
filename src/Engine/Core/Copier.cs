/*
 * Copies a scene object in two passes. Shape first builds the whole tree of new objects,
 * transforms and components and notes each pair in twins; Copy then hands over the settings that
 * Plan lists, sending each value through Twin. The order matters: a component may point at one
 * further down the tree, whose twin must exist by then. A component or object outside the tree is
 * not in twins and stays shared. An instance serves one copy, since twins keeps its pairs, while
 * plans is static and outlasts the copies.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane.Engine;

/// <summary>Copies one object with all below it, and turns what points inside it towards the copy.</summary>
sealed class Copier
{
    const BindingFlags Open = BindingFlags.Instance | BindingFlags.Public;
    const BindingFlags Everything = Open | BindingFlags.NonPublic;

    /// <summary>
    /// No lock guards this, so copies belong on one thread; Compiling posts WarmUp to the main
    /// thread instead of calling it on its own.
    /// </summary>
    static readonly Dictionary<Type, Member[]> plans = [];
    static readonly MethodInfo clone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic);

    readonly Dictionary<object, object> twins = new(ReferenceEqualityComparer.Instance);

    /// <summary>True while settings are handed over: a control that gets its value so tells nobody.</summary>
    public static bool Busy { get; private set; }

    /// <summary>
    /// One of the two is null: Plan fills in either the field or the property, and Get and Set go
    /// by which.
    /// </summary>
    readonly record struct Member(FieldInfo Field, PropertyInfo Property)
    {
        public object Get(object from) => Field != null ? Field.GetValue(from) : Property.GetValue(from);

        public void Set(object to, object value)
        {
            if (Field != null)
                Field.SetValue(to, value);
            else
                Property.SetValue(to, value);
        }
    }

    /// <summary>What reads and writes a setting is compiled when it is used for the second time: better now than in a battle's first picture.</summary>
    public static void WarmUp()
    {
        var any = new SceneObject("Any") { new SpriteRenderer() };
        any.Add(new Image(Picture.White, 1, 1).Host);
        any.Add(new Label("", 1).Host);
        for (var i = 0; i < 2; i++)
            new Copier().Copy(any);
    }

    public SceneObject Copy(SceneObject original)
    {
        var copy = Shape(original);
        Busy = true;
        try
        {
            // Twin adds arrays, lists and records to twins on the way, so the loop walks a
            // snapshot. A plain Transform is passed over, as Shape has already copied its pose.
            foreach (var (from, to) in twins.ToArray())
                if (from is Component || from is Transform && from.GetType() != typeof(Transform))
                    foreach (var member in Plan(from.GetType()))
                        member.Set(to, Twin(member.Get(from)));
        }
        finally
        {
            Busy = false;
        }
        return copy;
    }

    SceneObject Shape(SceneObject original)
    {
        var transform = (Transform)Activator.CreateInstance(original.Transform.GetType(), true);
        var copy = new SceneObject(original.Name, original.Layer, tag: original.Tag, active: original.ActiveSelf, transform: transform);
        transform.LocalPosition = original.Transform.LocalPosition;
        transform.LocalRotation = original.Transform.LocalRotation;
        transform.LocalScale = original.Transform.LocalScale;
        twins.Add(original, copy);
        twins.Add(original.Transform, transform);
        foreach (var component in original.components)
        {
            if (component.IsDestroyed)
                continue;
            var twin = (Component)Activator.CreateInstance(component.GetType(), true);
            // Without a host yet, the setter only stores the value and switches nothing.
            twin.On = component.On;
            twins.Add(component, twin);
            copy.Add(twin);
        }
        foreach (var child in original.Transform)
            copy.Add(Shape(child.Host));
        return copy;
    }

    /// <summary>What the copy holds in place of a value.</summary>
    object Twin(object value)
    {
        if (value is null or string || value.GetType() is { IsPrimitive: true } or { IsEnum: true })
            return value;
        // Asked before the next test, so that a component inside the tree becomes its twin and one
        // outside stays itself.
        if (twins.TryGetValue(value, out var twin))
            return twin;
        if (value is Component or SceneObject or Transform or Template)
            return value;
        if (value is Delegate callback)
            return Retarget(callback);

        var type = value.GetType();
        if (value is Array array)
        {
            var copy = (Array)array.Clone();
            // Noted before its elements are visited, so that an array that contains itself comes
            // to an end.
            twins.Add(value, copy);
            // Elements of an array with several dimensions stay as the shallow clone has them.
            if (array.Rank == 1 && !type.GetElementType().IsPrimitive)
                for (var i = 0; i < copy.Length; i++)
                    copy.SetValue(Twin(copy.GetValue(i)), i);
            return copy;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var copy = (IList)Activator.CreateInstance(type);
            twins.Add(value, copy);
            foreach (var item in (IList)value)
                copy.Add(Twin(item));
            return copy;
        }
        if (!IsPlainData(type))
            return value;

        // The clone is shallow; the loop below then replaces its fields, except readonly ones,
        // which go on holding the same value as the source.
        var data = clone.Invoke(value, null);
        if (!type.IsValueType)
            twins.Add(value, data);
        foreach (var field in type.GetFields(IsClosure(type) ? Everything : Open))
            if (!field.IsInitOnly)
                field.SetValue(data, Twin(field.GetValue(data)));
        return data;
    }

    Delegate Retarget(Delegate callback)
    {
        Delegate result = null;
        // Each call is turned by itself: of two, one on a component inside the tree and one on a
        // component outside, the first gets a new target and the second stays. A static method
        // without a target stays, too.
        foreach (var call in callback.GetInvocationList())
        {
            var target = Twin(call.Target);
            result = Delegate.Combine(result, ReferenceEquals(target, call.Target) ? call : Delegate.CreateDelegate(call.GetType(), target, call.Method));
        }
        return result;
    }

    /// <summary>Records of settings and the captured variables of a callback belong to their object; everything else is shared.</summary>
    static bool IsPlainData(Type type) =>
        IsClosure(type) || type.Assembly != typeof(Copier).Assembly && type.Namespace?.StartsWith("Torvane", StringComparison.Ordinal) == true;

    static bool IsClosure(Type type) => type.IsDefined(typeof(CompilerGeneratedAttribute), false) && type.Name.Contains("DisplayClass");

    /// <summary>The public fields; for the engine's own classes their public settings too.</summary>
    static Member[] Plan(Type type)
    {
        if (plans.TryGetValue(type, out var plan))
            return plan;
        var members = new List<Member>();
        // Stops short of the engine's base classes; On and the pose, which are declared there,
        // have been set by Shape.
        for (var at = type; at != typeof(Component) && at != typeof(object) && at != typeof(Transform); at = at.BaseType)
        {
            foreach (var field in at.GetFields(Open | BindingFlags.DeclaredOnly))
                if (!field.IsInitOnly)
                    members.Add(new(field, null));
            // Properties of classes outside the engine are passed over, so their settings travel
            // only through public fields.
            if (at.Assembly != typeof(Copier).Assembly)
                continue;
            foreach (var property in at.GetProperties(Open | BindingFlags.DeclaredOnly))
                if (property is { CanRead: true, SetMethod.IsPublic: true } && property.GetIndexParameters().Length == 0)
                    members.Add(new(null, property));
        }
        return plans[type] = [.. members];
    }
}
