namespace Torvane.ZELPlugins;

/// <summary>Makes popups and keeps the stack of those that are open, over a shade that lies under the top one. It outlives scenes.</summary>
public partial class PopupManager : Component
{
    const int Order = 10;

    static PopupManager mInstance;

    /// <summary>The last one is on top. One that was destroyed may still be in it for a moment.</summary>
    public readonly Stack<BasePopup> popupStacks = new();

    /// <summary>The ground of the popups.</summary>
    public Canvas canvas;

    PopupShade shade;

    public static PopupManager Instance => mInstance != null ? mInstance : mInstance = Singletons.Create<PopupManager>("[PopupManager]", keep: true);

    /// <summary>Nothing lies over the screen, so the keys are its own.</summary>
    public static bool IsScreenFree => Instance.popupStacks.Count == 0 && !GAMESTATE.isWaitting && AreFree;

    /// <summary>Nothing lies over the popups either.</summary>
    internal static bool AreFree => !UIItemInfo.isShow && !UIRewardAll.IsShowing() && !UIRewardAll.HasJustGone && !WaitScene.IsLeaving;

    /// <summary>Nothing lies over this popup or, where it is null, over the screen. A popup that has gone meanwhile is not null.</summary>
    internal static bool IsFree(BasePopup popup) => popup is null ? IsScreenFree : AreFree && ReferenceEquals(Instance.Top, popup);

    /// <summary>The highest one that is not on its way out. Nothing while something is to follow one that is: until then all the others wait.</summary>
    internal BasePopup Top => Highest is { IsShowed: true } top ? top : null;

    BasePopup Highest
    {
        get
        {
            foreach (var popup in popupStacks)
                if (popup.Alive() && (popup.IsShowed || popup.IsFollowed))
                    return popup;
            return null;
        }
    }

    protected override void OnWake()
    {
        canvas = new("Popups", Order, SortingLayers.Of("dialog"));
        Host.Add(canvas.Host);
        shade = new(ClickBeside);
    }

    protected override void OnFrame()
    {
        var count = popupStacks.Count;
        Unstack(null);
        if (popupStacks.Count < count)
            Dim();
        RestHome();
        if (popupStacks.Count > 0)
            EventBackButton.InitInstance(); // in a scene without one the key closes popups all the same
        if (Top is { IsOver: true } old)
            if (old.Anew is { } anew)
                old.Hide(anew);
            else
                old.Hide();
        if (InputField.Focused != null || !AreFree || Top is not { isAnimatingShow: false } top)
            return;
        if (Input.Down(Key.Enter))
            EnterKey.Press(top.EnterButton.OrNull(), top.EnterPrice);
        else if (Input.Down(Key.Tab))
            top.TabAction?.Invoke();
    }

    /// <summary>A new popup, or nothing where the game does without it.</summary>
    public T CheckInstancePopupPrebab<T>() where T : BasePopup, new()
    {
        var popup = new T();
        if (!popup.Assemble())
        {
            Log.Error("Missing popup: " + Singletons.FullName(typeof(T)));
            return null;
        }
        popup.Host.Place(canvas.Transform);
        return popup;
    }

    public T CreateNewInstance<T>() where T : BasePopup, new() => CheckInstancePopupPrebab<T>();

    /// <summary>
    /// Hides the top popup for the back key. False only where no popup was there, and the key means the screen itself. While the last one
    /// is on its way out the key does nothing, so that an impatient player does not leave the screen as well.
    /// </summary>
    public bool SequenceHidePopup()
    {
        Unstack(null);
        if (popupStacks.Count == 0)
            return false;
        Top?.Hide();
        return true;
    }

    /// <summary>Hides them one after another, each when the one above it is gone.</summary>
    public void HideAllPopup(Action callBack)
    {
        while (UIRewardAll.GoOn())
        {
        }
        Unstack(null);
        if (popupStacks.TryPeek(out var top))
            top.Hide(() => HideAllPopup(callBack));
        else
            callBack?.Invoke();
    }

    /// <summary>Brings all popups before or behind other canvases, until the next one has gone.</summary>
    public void SetSortingOrder(int order) => canvas.Order = order;

    public void ResetOrder() => canvas.Order = Order;

    /// <summary>Puts a popup on top of the others, or below them.</summary>
    internal void Stack(BasePopup popup, bool below = false)
    {
        // One that a scene brought along moves over to the others.
        if (popup.Transform.Parent != canvas.Transform)
            popup.Transform.SetParent(canvas.Transform, keepWorld: false);
        popup.Transform.SiblingIndex = below ? 0 : popup.Transform.Parent.Count;
        var others = popupStacks.Where(other => other != popup).Reverse().ToArray();
        popupStacks.Clear();
        foreach (var next in below ? [popup, .. others] : others.Append(popup))
            popupStacks.Push(next);
        Dim();
    }

    /// <summary>Takes a popup off the stack wherever it lies, and with it those that were destroyed.</summary>
    internal void Unstack(BasePopup popup)
    {
        var isStale = false;
        foreach (var other in popupStacks)
            isStale |= other == popup; // a destroyed one equals none
        if (!isStale)
            return;
        var all = popupStacks.ToArray();
        popupStacks.Clear();
        foreach (var other in all.Reverse())
            if (other != popup && other != null)
                popupStacks.Push(other);
    }

    void ClickBeside()
    {
        if (Top is { isAnimatingShow: false } top)
            top.OnClickBGDark();
    }

    /// <summary>Brings the shade under the popup that is now the top one. Only that one shows its cross.</summary>
    internal void Dim()
    {
        var top = Highest;
        shade.MoveUnder(top?.Transform, takesPresses: popupStacks.Count > 0);
        foreach (var popup in popupStacks)
            if (popup.Alive())
                popup.ShowCross(popup == top);
    }
}
