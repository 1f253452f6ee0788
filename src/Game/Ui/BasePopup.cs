namespace Torvane.ZELPlugins;

/// <summary>The base of every popup: shown on the popup stack, destroyed when hidden.</summary>
[StandIn]
public abstract class BasePopup : Component
{
    public void Show(Action showCompletedCallback, bool overlay, Action hideCompletedCallback, bool lastStack) => showCompletedCallback?.Invoke();

    public virtual void Hide() => Hide(null);

    public void Hide(Action hideCompletedCallback)
    {
        Host.DestroyNow();
        hideCompletedCallback?.Invoke();
    }
}
