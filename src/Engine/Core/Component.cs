namespace Torvane.Engine;

/// <summary>
/// What a scene object does. Settings are public fields or properties. The engine calls only the
/// methods below that a class overrides, in the order wake, enabled, begin, then steps and frames.
/// </summary>
public abstract partial class Component : IBagged
{
    internal readonly ComponentType type;
    internal long serial;
    internal bool woken, begun, running;
    int liveSlot = -1, physicsSlot = -1, frameSlot = -1, lateSlot = -1;
    bool on = true;

    protected Component() => type = ComponentType.Of(GetType());

    public SceneObject Host { get; internal set; }

    public Transform Transform => Host.Transform;

    /// <summary>Switches this component alone. Off, its steps stop and its running routines end.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value)
                return;
            on = value;
            if (Host is { Active: true } && woken)
                Activation.Switch(this, value);
        }
    }

    /// <summary>True while it is switched on and its object is active.</summary>
    public bool Running => running;

    public bool IsDestroyed { get; private set; }

    /// <summary>Once in a life, inside the call that first activates the object.</summary>
    protected internal virtual void OnWake() { }

    /// <summary>At each activation, after everything activated with it has woken.</summary>
    protected internal virtual void OnEnabled() { }

    /// <summary>Once in a life, before the first step, frame or contact.</summary>
    protected internal virtual void OnBegin() { }

    protected internal virtual void OnPhysicsStep() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After all frame steps, routines and tweens of this frame.</summary>
    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised or came back.</summary>
    protected internal virtual void OnPause(bool paused) { }

    protected internal virtual void OnFocus(bool focused) { }

    /// <summary>The program ends; what must be saved is saved now.</summary>
    protected internal virtual void OnQuit() { }

    protected internal virtual void OnContactEnter(Collider other) { }

    protected internal virtual void OnContactStay(Collider other) { }

    protected internal virtual void OnContactExit(Collider other) { }

    public T Get<T>() where T : class => Host.Get<T>();

    public T InChildren<T>(bool inactive = false) where T : class => Host.InChildren<T>(inactive);

    public void InChildren<T>(List<T> into, bool inactive = false) where T : class => Host.InChildren(into, inactive);

    public T InParents<T>() where T : class => Host.InParents<T>();

    public override string ToString() => Host is null ? GetType().Name : $"{Host.Path} ({GetType().Name})";

    internal void End()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        DelayedCalls.CancelAll(this);
        if (woken && type.Has(Hooks.Destroyed))
            Guard.Call(this, static c => c.OnDestroyed());
        type.Forget(this);
    }

    ref int IBagged.Slot(int bag)
    {
        switch (bag)
        {
            case Lookups.Live: return ref liveSlot;
            case Lookups.Physics: return ref physicsSlot;
            case Lookups.Frame: return ref frameSlot;
            default: return ref lateSlot;
        }
    }

    public static bool operator ==(Component a, Component b) => Life.Same(a, a is null || a.IsDestroyed, b, b is null || b.IsDestroyed);

    public static bool operator !=(Component a, Component b) => !(a == b);

    public override bool Equals(object other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
