/*
 * Compares the object's visibility at intervals with the last known state and invokes an action
 * only on a change. Check starts anew at each enabling, while the two triggered flags stay set, so
 * with _triggerOnce each action comes once in the component's life.
 */
namespace Torvane;

/// <summary>Tells when its object comes into view and when it leaves it. It looks only a few times a second.</summary>
public class ActionOnEnterScreen : Component
{
    public Action _onEnterScreen, _onExitScreen;
    public bool _triggerOnce = true;
    public float _checkInterval = 0.2f;
    public float _horizontalOffset, _verticalOffset; // widen the view

    bool _hasTriggeredEnter, _hasTriggeredExit, _isCurrentlyVisible;
    SpriteRenderer _renderer;
    Collider _collider2D;

    public bool IsVisible()
    {
        if (Camera.Main is not { } camera)
            return false;
        var here = Transform.Position;
        // The sprite's bounds go before the collider's; with neither, the object counts as a
        // point.
        var own = _renderer != null ? _renderer.Bounds : _collider2D != null ? _collider2D.Bounds : new(here, here);
        var half = new Vector2(camera.HalfHeight * Renderer.View.X / Renderer.View.Y + _horizontalOffset, camera.HalfHeight + _verticalOffset);
        return own.Overlaps(new(camera.Transform.Position - half, camera.Transform.Position + half));
    }

    protected override void OnWake()
    {
        _renderer = Get<SpriteRenderer>();
        _collider2D = Get<Collider>();
    }

    protected override void OnEnabled() => Run(Check());

    IEnumerator<Wait> Check()
    {
        yield return Wait.Frame;
        // The first state is taken silently: what is already in view must leave and come back
        // before _onEnterScreen is called.
        _isCurrentlyVisible = IsVisible();
        while (!_triggerOnce || !_hasTriggeredEnter || !_hasTriggeredExit)
        {
            yield return _checkInterval;
            var isVisible = IsVisible();
            if (isVisible == _isCurrentlyVisible)
                continue;
            _isCurrentlyVisible = isVisible;
            Tell(isVisible ? _onEnterScreen : _onExitScreen, ref isVisible ? ref _hasTriggeredEnter : ref _hasTriggeredExit);
        }
    }

    void Tell(Action action, ref bool hasTriggered)
    {
        if (!_triggerOnce || !hasTriggered)
            action?.Invoke();
        // Set even where no action is attached, so with _triggerOnce one attached later has missed
        // its turn.
        hasTriggered = true;
    }
}
