using System.Reflection;

namespace Torvane.ZELPlugins;

/// <summary>
/// The base of every popup. <see cref="Build"/> says what it looks like; a static <c>Show(data)</c> of its own fills it and
/// ends with <see cref="Open"/>. It is made when first asked for, and destroyed as soon as it is hidden: what comes next is
/// handed to <see cref="Hide(Action)"/>. It comes and goes in real time, so that it works over a game that stands still.
/// </summary>
public abstract class BasePopup : Component
{
    /// <summary>The one that is just going.</summary>
    public static BasePopup hidingPopup;

    /// <summary>A page: it covers the home screen, which is not drawn meanwhile.</summary>
    public bool requiresCanvasCam;

    public bool isAnimatingShow, isAnimatingHide;

    /// <summary>A tab of the screen led to this page, so back leads from it to where it leads from the screen.</summary>
    internal bool isOfScreen;

    CanvasGroup look;
    PopupMotion motion;
    Action showCompletedCallback, hideCompletedCallback;
    Tween next; // the call at the end of a motion
    bool isShowed;
    long shownAt; // the frame

    readonly DateTime day = ItemManager.Now.Date;

    public bool IsShowed => isShowed;

    /// <summary>It has come up in this very frame.</summary>
    internal bool HasJustComeUp => isShowed && shownAt == Time.Frame;

    /// <summary>Nobody has asked for it, and the player has hardly seen it: no press is meant for it yet.</summary>
    internal bool IsUnseen { get; private set; }

    /// <summary>
    /// What it shows or sells has ended, as an offer, a season or a day. It goes as soon as no other lies over it, and <see cref="Anew"/> comes; nobody pays in it
    /// any more. What can come anew does so each day, unless it says when.
    /// </summary>
    internal virtual bool IsOver => IsOfAnotherDay && Anew != null;

    /// <summary>Shows what there is now, in place of one that is over.</summary>
    internal virtual Action Anew => null;

    /// <summary>Another day has begun since it was built.</summary>
    protected bool IsOfAnotherDay => ItemManager.Now.Date != day && !Calendar.IsDayOver;

    /// <summary>It is on its way out, and something comes after it.</summary>
    internal bool IsFollowed => isAnimatingHide && hideCompletedCallback != null;

    internal static bool IsBuilt(Type popup) =>
        popup.GetMethod(nameof(Build), BindingFlags.Instance | BindingFlags.NonPublic).DeclaringType != typeof(BasePopup);

    /// <summary>Puts it on what it builds. False where that is nothing.</summary>
    internal bool Assemble()
    {
        if (Build() is not { } look)
            return false;
        requiresCanvasCam = look is PlacePage;
        look.Host.Name = GetType().Name;
        look.Host.Add(this);
        return true;
    }

    /// <summary>For a page that sends the player to other screens: it goes when he leaves, and this opens it when he comes back.</summary>
    internal virtual Action Again => null;

    /// <summary>What <see cref="EnterKey"/> presses. Who only wants to go on is spared offers and videos.</summary>
    internal virtual Button EnterButton => InChildren<OfferFrame>()?.close ?? InChildren<MainButton>() switch
    {
        null => (Button)InChildren<ChoiceFrame>()?.usual ?? GoldenPrice,
        { TakesVideo: true } => InChildren<PopupFrame>()?.close,
        var main => main,
    };

    /// <summary>What shows the price of that button, if not the button itself.</summary>
    internal virtual Component EnterPrice => null;

    /// <summary>What Tab does: it leads where Enter leads past.</summary>
    internal virtual Action TabAction => null;

    /// <summary>Of several none: the player has to say which.</summary>
    PriceButton GoldenPrice => Host.AllInChildren<PriceButton>().FindAll(static price => price.IsMain) is [var only] ? only : null;

    /// <summary>What it looks like, as a rule a <see cref="PopupFrame"/>. Nothing for one that only stands in.</summary>
    protected virtual Element Build() => null;

    /// <summary>Who overrides this calls it first.</summary>
    protected override void OnWake()
    {
        look = Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        look.TakesPresses = false;
        motion = new(look);
    }

    protected override void OnDisabled()
    {
        isAnimatingShow = isAnimatingHide = false;
        if (hidingPopup == this)
            hidingPopup = null;
    }

    /// <summary>For the popup's own <c>Show</c>, which hides the one of this class.</summary>
    public void Open() => Show();

    /// <summary>One that is shown already comes to the top and keeps its callbacks.</summary>
    /// <param name="overlay">Off, all other popups are hidden first.</param>
    /// <param name="lastStack">It comes behind the others.</param>
    public void Show(Action showCompletedCallback = null, bool overlay = true, Action hideCompletedCallback = null, bool lastStack = false)
    {
        if (isShowed)
        {
            PopupManager.Instance.Stack(this);
            Reshow();
            return;
        }
        if (isAnimatingHide)
            StayAfterAll();
        (this.showCompletedCallback, this.hideCompletedCallback) = (showCompletedCallback, hideCompletedCallback);
        var wait = overlay ? 0 : HideOthers();
        (isShowed, shownAt) = (true, Time.Frame);
        PopupManager.Instance.Stack(this, lastStack);
        if (requiresCanvasCam && WaitScene.IsLeaving)
            Hide(null); // a page belongs to the screen that the player has just left
        else if (wait > 0)
            Next(wait, AnimateShow);
        else
            AnimateShow();
    }

    /// <summary>It has come up unasked: what is pressed in the first second was meant for the screen.</summary>
    internal void WaitForEyes()
    {
        if (!isAnimatingShow)
            return;
        IsUnseen = true;
        Next(1, OnShowFinish);
    }

    /// <summary>Draws the eye to a popup that is open already.</summary>
    public void Reshow()
    {
        if (isShowed && !isAnimatingShow)
            Next(motion.Show(), OnShowFinish);
    }

    /// <summary>What the back key calls; a popup that must do more on its way out overrides it.</summary>
    public virtual void Hide() => BeginHide();

    /// <summary>Hides it, and runs the call once it is destroyed.</summary>
    public void Hide(Action hideCompletedCallback)
    {
        // On its way out already: what was to follow must not get lost.
        if (isAnimatingHide && this.hideCompletedCallback != hideCompletedCallback)
            this.hideCompletedCallback += hideCompletedCallback;
        else
            this.hideCompletedCallback = hideCompletedCallback;
        BeginHide();
    }

    /// <summary>Popups that lie below another one keep theirs to themselves.</summary>
    internal void ShowCross(bool shown)
    {
        if (InChildren<CloseButton>(inactive: true) is { } cross)
            (cross.Host.Get<CanvasGroup>() ?? cross.Host.AddComponent<CanvasGroup>()).Alpha = shown ? 1 : 0;
    }

    /// <summary>Hides a question and runs the answer; only the first one counts.</summary>
    protected void Answer(Action action)
    {
        Button.Forget(); // the next question is another one
        if (IsShowed)
            Hide(action);
    }

    /// <summary>For the cross at the corner.</summary>
    public void OnCloseClick() => Hide();

    /// <summary>The player has tapped beside the popup.</summary>
    public virtual void OnClickBGDark() { }

    public void AnimateHide()
    {
        (isAnimatingShow, isAnimatingHide) = (false, true);
        look.TakesPresses = false;
        if (Host.Active)
            hidingPopup = this;
        Input.Rest(Key.Enter);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLOSEFORM, false, true);
        PopupManager.Instance.Dim();
        Next(motion.Hide(), OnHideFinish);
    }

    public virtual void OnHideFinish()
    {
        isAnimatingHide = false;
        var followUp = hideCompletedCallback;
        var manager = PopupManager.Instance;
        manager.Unstack(this);
        Host.DestroyNow();
        followUp?.Invoke();
        manager.Dim();
        manager.ResetOrder();
        manager.CheckBackOnHome();
    }

    void AnimateShow()
    {
        isAnimatingShow = true;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_OPENFORM, false, true);
        Next(motion.Show(), OnShowFinish);
    }

    void OnShowFinish()
    {
        isAnimatingShow = IsUnseen = false;
        // Not before: the second tap of an impatient finger must not press what has just come up under it.
        look.TakesPresses = true;
        var call = showCompletedCallback;
        showCompletedCallback = null;
        call?.Invoke();
    }

    void BeginHide()
    {
        if (!isShowed)
            return;
        isShowed = false;
        AnimateHide();
        if (requiresCanvasCam)
            IFollowsPlayer.RefreshAll();
    }

    /// <summary>It was on its way out. Whoever waited for that goes on, and it is shown again.</summary>
    void StayAfterAll()
    {
        next.Stop();
        isAnimatingHide = false;
        if (hidingPopup == this)
            hidingPopup = null;
        hideCompletedCallback?.Invoke();
    }

    /// <summary>They go together; the time until this one may come counts for each.</summary>
    float HideOthers()
    {
        var wait = 0f;
        foreach (var other in PopupManager.Instance.popupStacks.ToArray())
            if (other.Alive() && other.IsShowed)
            {
                other.Hide();
                wait += PopupMotion.HideTime;
            }
        return wait;
    }

    void Next(float seconds, Action call)
    {
        next.Stop();
        next = Tweens.Wait(this, seconds).Unscaled().Then(call);
    }
}
