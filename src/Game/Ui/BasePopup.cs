namespace Torvane.ZELPlugins;

/// <summary>The base of every popup: shown on the popup stack, destroyed when hidden.</summary>
[StandIn]
public abstract class BasePopup : Component
{
    const float Appear = 0.22f, From = 0.9f;

    bool isShowed;
    Action whenHidden;
    CanvasGroup look;

    public bool IsShowed => isShowed;

    protected override void OnWake()
    {
        look = Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        look.Alpha = 0;
        look.TakesPresses = false;
    }

    public void Show(Action showCompletedCallback, bool overlay, Action hideCompletedCallback, bool lastStack)
    {
        if (isShowed)
            return;
        isShowed = true;
        whenHidden = hideCompletedCallback;
        PopupManager.Instance.Push(this);
        look.TakesPresses = true;
        look.FadeTo(1, Appear).Unscaled();
        Transform.LocalScale = new(From);
        Transform.ScaleTo(1, Appear).With(Ease.OutBack).Unscaled();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_OPENFORM, false, true);
        showCompletedCallback?.Invoke();
    }

    public virtual void Hide() => Hide(whenHidden);

    public void Hide(Action hideCompletedCallback)
    {
        whenHidden = hideCompletedCallback;
        if (!isShowed)
            return;
        isShowed = false;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLOSEFORM, false, true);
        PopupManager.Instance.Take(this);
        Host.DestroyNow();
        whenHidden?.Invoke();
    }
}
