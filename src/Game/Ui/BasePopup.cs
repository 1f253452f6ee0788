namespace Torvane.ZELPlugins;

/// <summary>
/// The base of every popup. A popup's own <c>Show(data)</c> fills it and ends with <c>base.Show()</c>. It is made when first asked for, and
/// destroyed as soon as it is hidden: what comes next is handed to <see cref="Hide(Action)"/>.
/// </summary>
[StandIn]
public abstract class BasePopup : Component
{
    const float Appear = 0.22f, From = 0.9f;

    /// <summary>The one that is just going.</summary>
    public static BasePopup hidingPopup;

    /// <summary>Outside battles it lies in the scene's world, among its ships and effects.</summary>
    public bool requiresCanvasCam;

    /// <summary>How it comes and goes. Without settings of its own it moves as all popups do.</summary>
    public Animator animator;
    public Clip showAnimationClip, hideAnimationClip;

    bool isShowed;
    Action whenHidden;
    CanvasGroup look;

    public bool IsShowed => isShowed;

    public int SortOrder => Transform.SiblingIndex;

    protected override void OnWake()
    {
        look = Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        look.Alpha = 0;
        look.TakesPresses = false;
    }

    /// <param name="overlay">Off, all other popups are hidden first.</param>
    /// <param name="lastStack">It lies behind the others.</param>
    public void Show(Action showCompletedCallback = null, bool overlay = true, Action hideCompletedCallback = null, bool lastStack = false)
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

    public void Reshow() { }

    /// <summary>What the back key calls; a popup that must do more on its way out overrides it.</summary>
    public virtual void Hide() => Hide(whenHidden);

    /// <summary>Hides it and runs the call once it is destroyed.</summary>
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

    /// <summary>For the cross at the corner.</summary>
    public void OnCloseClick() => Hide();

    /// <summary>The player has tapped beside the popup.</summary>
    public virtual void OnClickBGDark() { }
}
