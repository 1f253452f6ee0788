namespace Torvane;

/// <summary>Tells somebody whenever its object is shown.</summary>
public class WKInvokeOnEnable : Component
{
    public Action onEnable;

    protected override void OnEnabled() => onEnable?.Invoke();
}
