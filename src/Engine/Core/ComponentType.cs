using System.Reflection;

namespace Torvane.Engine;

[Flags]
enum Hooks
{
    None = 0,
    Wake = 1, Enabled = 2, Begin = 4, PhysicsStep = 8, Frame = 16, LateFrame = 32, Disabled = 64, Destroyed = 128,
    Pause = 256, Focus = 512, Quit = 1024, ContactEnter = 2048, ContactStay = 4096, ContactExit = 8192,
    Contact = ContactEnter | ContactStay | ContactExit,
}

/// <summary>What the engine knows of a component class, gathered once: the hooks it overrides, its live members, its methods by name.</summary>
sealed class ComponentType
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly Dictionary<Type, ComponentType> known = [];
    static readonly Dictionary<Hooks, string> hookNames = Enum.GetValues<Hooks>()
        .Where(hook => hook is not (Hooks.None or Hooks.Contact)).ToDictionary(hook => hook, hook => "On" + hook);

    readonly Hooks hooks;
    readonly Dictionary<(string Name, Type Argument), (MethodInvoker WithArgument, MethodInvoker Plain)> methods = [];
    readonly FieldInfo[] singletons; // where classes keep the one that there is of this class

    ComponentType(Type type)
    {
        Type = type;
        singletons = [.. BasesOf(type).SelectMany(static at => at.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => !field.IsInitOnly && field.FieldType == type)];
        foreach (var (hook, name) in hookNames)
        {
            var method = typeof(Component).GetMethod(name, Members);
            var parameters = method.GetParameters().Select(p => p.ParameterType).ToArray();
            foreach (var at in BasesOf(type))
                if (at.GetMethod(name, Members | BindingFlags.DeclaredOnly, parameters) is { IsVirtual: true } own && own.GetBaseDefinition() == method)
                {
                    hooks |= hook;
                    break;
                }
        }
    }

    public static List<ComponentType> All { get; } = [];

    public Type Type { get; }

    /// <summary>All of this very class on active objects, in the order of their activation.</summary>
    public Bag<Component> Live { get; } = new(Lookups.Live);

    public bool Has(Hooks hook) => (hooks & hook) != 0;

    public static ComponentType Of(Type type)
    {
        if (known.TryGetValue(type, out var found))
            return found;
        found = new(type);
        known.Add(type, found);
        All.Add(found);
        return found;
    }

    /// <summary>Who has ended is kept by nobody: with him all that stood in his scene would stay in memory.</summary>
    public void Forget(Component ended)
    {
        foreach (var field in singletons)
            if (ReferenceEquals(field.GetValue(null), ended))
                field.SetValue(null, null);
    }

    /// <summary>Calls the method of that name that takes the argument, or else one that takes none.</summary>
    public bool Tell(Component component, string name, object argument)
    {
        var key = (name, argument?.GetType());
        if (!methods.TryGetValue(key, out var pair))
        {
            var withArgument = argument is null ? null : Find(name, 1, argument.GetType());
            methods.Add(key, pair = (withArgument, withArgument is null ? Find(name, 0, null) : null));
        }
        pair.WithArgument?.Invoke(component, argument);
        pair.Plain?.Invoke(component);
        return pair != default;
    }

    MethodInvoker Find(string name, int parameters, Type argument)
    {
        foreach (var at in BasesOf(Type))
            foreach (var method in at.GetMethods(Members | BindingFlags.DeclaredOnly))
                if (method.Name == name && !method.IsGenericMethod && method.GetParameters() is var wanted && wanted.Length == parameters
                    && (parameters == 0 || wanted[0].ParameterType.IsAssignableFrom(argument)))
                    return MethodInvoker.Create(method);
        return null;
    }

    /// <summary>The class itself first.</summary>
    static IEnumerable<Type> BasesOf(Type type)
    {
        for (var at = type; at != typeof(Component); at = at.BaseType)
            yield return at;
    }
}
