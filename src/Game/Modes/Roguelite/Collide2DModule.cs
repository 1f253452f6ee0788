namespace Torvane;

/// <summary>Tells a skill what one of its objects touches.</summary>
public sealed class Collide2DModule : Component
{
    /// <summary>Whose contact it is, where that is not this very object.</summary>
    public SceneObject main;
    public Body rigidBody2D;
    public Collider col;

    public Action<Collider, SceneObject, Body> _OnTriggerEnter2D, _OnTriggerExit2D;
    public Action<Collider, Collide2DModule> _OnTriggerEnter2DModule;

    protected override void OnWake()
    {
        main ??= Host;
        rigidBody2D ??= Get<Body>();
        col ??= Get<Collider>();
    }

    protected override void OnContactEnter(Collider other)
    {
        _OnTriggerEnter2D?.Invoke(other, main, rigidBody2D);
        _OnTriggerEnter2DModule?.Invoke(other, this);
    }

    protected override void OnContactExit(Collider other) => _OnTriggerExit2D?.Invoke(other, main, rigidBody2D);
}
