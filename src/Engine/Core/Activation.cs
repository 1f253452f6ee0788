namespace Torvane.Engine;

/// <summary>
/// Showing and hiding. In one activation all components wake, then all are enabled, in the order written, parents first;
/// begins wait for the next place in the frame that runs them.
/// </summary>
static class Activation
{
    static readonly Stack<List<Component>> spare = new();
    static readonly Queue<Component> begins = new();

    public static void Show(SceneObject top)
    {
        var joined = Rent();
        Gather(top, joined);
        WakeAndEnable(joined);
        Return(joined);
    }

    /// <summary>Opens a scene: all its components wake before any of them is enabled.</summary>
    public static void Show(List<SceneObject> scene)
    {
        var joined = Rent();
        foreach (var root in scene)
            if (root.BecomeRoot() && root.ActiveSelf)
                Gather(root, joined);
        WakeAndEnable(joined);
        Return(joined);
    }

    public static void Hide(SceneObject top)
    {
        var left = Rent();
        Release(top, left);
        foreach (var component in left)
            if (!component.Host.Active) // one that heard of it earlier may have shown it again
                Disable(component);
        Return(left);
    }

    /// <summary>A component was added to an active object.</summary>
    public static void Join(Component component)
    {
        Lookups.Add(component);
        Wake(component);
        Enable(component);
    }

    /// <summary>A component is taken off an active object.</summary>
    public static void Leave(Component component)
    {
        Lookups.Remove(component);
        Disable(component);
    }

    public static void Switch(Component component, bool on)
    {
        if (on)
            Enable(component);
        else
            Disable(component);
    }

    /// <summary>Runs the begins that wait, and those that they bring about.</summary>
    public static void RunBegins()
    {
        while (begins.TryDequeue(out var component))
        {
            if (component.begun || !component.running)
                continue;
            component.begun = true;
            if (component.type.Has(Hooks.Begin))
                Guard.Call(component, static c => c.OnBegin());
        }
    }

    public static void Reset() => begins.Clear();

    static void Gather(SceneObject at, List<Component> joined)
    {
        at.SetActiveInTree(true);
        foreach (var component in at.components)
        {
            Lookups.Add(component);
            joined.Add(component);
        }
        foreach (var child in at.Transform)
            if (child.Host.ActiveSelf)
                Gather(child.Host, joined);
    }

    static void Release(SceneObject at, List<Component> left)
    {
        at.SetActiveInTree(false);
        foreach (var component in at.components)
        {
            Lookups.Remove(component);
            left.Add(component);
        }
        foreach (var child in at.Transform)
            if (child.Host.Active)
                Release(child.Host, left);
    }

    static void WakeAndEnable(List<Component> joined)
    {
        foreach (var component in joined)
            if (component.Host.Active)
                Wake(component);
        foreach (var component in joined)
            if (component.Host.Active)
                Enable(component);
    }

    static void Wake(Component component)
    {
        if (component.woken || component.IsDestroyed)
            return;
        component.woken = true;
        if (component.type.Has(Hooks.Wake))
            Guard.Call(component, static c => c.OnWake());
    }

    static void Enable(Component component)
    {
        if (component.running || !component.On || component.IsDestroyed || !component.Host.Active)
            return;
        component.running = true;
        var type = component.type;
        if (type.Has(Hooks.PhysicsStep))
            Lookups.PhysicsSteps.Add(component);
        if (type.Has(Hooks.Frame))
            Lookups.Frames.Add(component);
        if (type.Has(Hooks.LateFrame))
            Lookups.LateFrames.Add(component);
        if (!component.begun)
            begins.Enqueue(component);
        if (type.Has(Hooks.Enabled))
            Guard.Call(component, static c => c.OnEnabled());
    }

    static void Disable(Component component)
    {
        // One that is switched off may have started some since.
        Routines.EndAll(component);
        if (!component.running)
            return;
        component.running = false;
        var type = component.type;
        if (type.Has(Hooks.PhysicsStep))
            Lookups.PhysicsSteps.Remove(component);
        if (type.Has(Hooks.Frame))
            Lookups.Frames.Remove(component);
        if (type.Has(Hooks.LateFrame))
            Lookups.LateFrames.Remove(component);
        if (type.Has(Hooks.Disabled))
            Guard.Call(component, static c => c.OnDisabled());
    }

    static List<Component> Rent() => spare.Count > 0 ? spare.Pop() : [];

    static void Return(List<Component> list)
    {
        list.Clear();
        spare.Push(list);
    }
}
