using System.Collections;

namespace Torvane.Engine;

/// <summary>
/// A thing in a scene: a place, a name, components and children. A new one stands apart, hidden and asleep,
/// until <see cref="Place"/> or a parent that is in the scene brings it in.
/// </summary>
public sealed partial class SceneObject : IEnumerable, IBagged
{
    internal readonly List<Component> components = [];
    bool placed;
    int tagSlot = -1;
    internal Pool pool;
    internal int life;
    string tag;
    int layer;

    public SceneObject(string name, int layer = 0, Vector2 at = default, float turn = 0, float scale = 1, string tag = null,
        bool active = true, Transform transform = null)
    {
        Name = name;
        this.layer = layer;
        this.tag = tag;
        ActiveSelf = active;
        Transform = transform ?? new Transform();
        Transform.Host = this;
        if (at != default)
            Transform.LocalPosition = at;
        if (turn != 0)
            Transform.LocalRotation = turn;
        if (scale != 1)
            Transform.LocalScale = new(scale);
    }

    public string Name { get; set; }

    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value)
                return;
            layer = value;
            Physics.ChangeLayer(this);
        }
    }

    public Transform Transform { get; }

    public IReadOnlyList<Component> Components => components;

    public string Tag
    {
        get => tag;
        set
        {
            if (tag == value)
                return;
            if (Active)
                Lookups.RemoveTag(this);
            tag = value;
            if (Active)
                Lookups.AddTag(this);
        }
    }

    /// <summary>Its own switch, whatever its parents do.</summary>
    public bool ActiveSelf { get; private set; }

    /// <summary>True while it and all its parents are switched on, in a scene.</summary>
    public bool Active { get; private set; }

    public bool IsDestroyed { get; private set; }

    internal bool IsRoot => placed;

    /// <summary>True for what survives the loading of scenes.</summary>
    public bool IsKept { get; private set; }

    /// <summary>The names from the root down, as logs show them.</summary>
    public string Path => Transform.Parent is null ? Name : Transform.Parent.Host.Path + "/" + Name;

    /// <summary>Adds a component while the object is being put together, or later. One that brought an object of its own comes as a child with it.</summary>
    public void Add(Component component)
    {
        if (component is null)
            return;
        if (component.Host is { } own)
        {
            if (own.Transform.Parent is not null || own.IsRoot)
                throw new InvalidOperationException($"{component.GetType().Name} belongs to {own.Path} already.");
            Add(own);
            return;
        }
        component.Host = this;
        components.Add(component);
        if (Active)
            Activation.Join(component);
    }

    public void Add(SceneObject child) => child?.Transform.SetParent(Transform, keepWorld: false);

    public void Add(IEnumerable<SceneObject> children)
    {
        foreach (var child in children)
            Add(child);
    }

    public T AddComponent<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Brings a new object into the scene, which wakes it; below a parent or as a root.</summary>
    public SceneObject Place(Transform parent = null)
    {
        if (parent is not null)
            Transform.SetParent(parent, keepWorld: false);
        else if (!placed && Transform.Parent is null)
            EnterParent();
        return this;
    }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed)
            return;
        ActiveSelf = active;
        Refresh();
    }

    /// <summary>Lets the object survive the loading of scenes.</summary>
    public void Keep()
    {
        Transform.SetParent(null);
        IsKept = true;
    }

    /// <summary>Ends the object at the end of this frame, or after some scaled seconds. Until then it lives in every respect.</summary>
    public void Destroy(float delay = 0) => Destruction.Add(this, delay);

    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        if (Active)
            Activation.Hide(this);
        ActiveSelf = false;
        LeaveParent();
        End();
    }

    /// <summary>Takes one component off and destroys it at the end of the frame.</summary>
    public void Remove(Component component)
    {
        if (component is not null)
            Destruction.Add(component);
    }

    internal void RemoveNow(Component component)
    {
        if (!components.Remove(component))
            return;
        if (Active)
            Activation.Leave(component);
        component.End();
    }

    public override string ToString() => Path;

    IEnumerator IEnumerable.GetEnumerator() => components.GetEnumerator();

    ref int IBagged.Slot(int bag) => ref tagSlot;

    internal void LeaveParent()
    {
        if (placed)
        {
            Scenes.Roots.Remove(Transform);
            placed = false;
        }
        Transform.Detach();
    }

    internal void EnterParent()
    {
        BecomeRoot();
        Refresh();
    }

    /// <summary>Stands in the scene from now on, without waking yet. False where it has a parent or stands there already.</summary>
    internal bool BecomeRoot()
    {
        if (Transform.Parent is not null || placed)
            return false;
        placed = true;
        Scenes.Roots.Add(Transform);
        Scenes.TreeChanged();
        return true;
    }

    void Refresh()
    {
        var active = ActiveSelf && !IsDestroyed && (Transform.Parent is null ? placed : Transform.Parent.Host.Active);
        if (active == Active)
            return;
        if (active)
            Activation.Show(this);
        else
            Activation.Hide(this);
    }

    internal void SetActiveInTree(bool active)
    {
        Active = active;
        if (active)
            Lookups.AddTag(this);
        else
            Lookups.RemoveTag(this);
    }

    void End()
    {
        IsDestroyed = true;
        for (var i = 0; i < components.Count; i++)
            components[i].End();
        for (var i = 0; i < Transform.Count; i++)
            Transform[i].Host.End();
    }

    public static bool operator ==(SceneObject a, SceneObject b) => Life.Same(a, a is null || a.IsDestroyed, b, b is null || b.IsDestroyed);

    public static bool operator !=(SceneObject a, SceneObject b) => !(a == b);

    public override bool Equals(object other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
