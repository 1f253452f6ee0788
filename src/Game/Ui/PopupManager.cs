/*
 * Keeps open popups on one canvas together with a single dimming layer. Push puts a popup on the
 * stack and moves the layer directly beneath it; Take removes one from any depth and moves the
 * layer under the new top, or hides it when none remain. Stack order and sibling order must
 * therefore agree.
 */
namespace Torvane.ZELPlugins;

/// <summary>Makes popups and keeps the stack of those that are shown, over a layer that dims the rest.</summary>
[StandIn]
public class PopupManager : Component
{
    const float Dimmed = 0.72f, DimTime = 0.2f;

    static PopupManager mInstance;

    public readonly Stack<BasePopup> popupStacks = new();

    Canvas canvas;
    Image transparent;

    public static PopupManager Instance => mInstance != null ? mInstance : mInstance = Singletons.Create<PopupManager>("[PopupManager]", keep: true);

    protected override void OnWake()
    {
        transparent = new Image(Picture.White, 1440, 2560, Ink.Deep.Fade(0)) { TakesPresses = true }.Hidden();
        canvas = new("PopupCanvas", order: 10, layer: SortingLayers.Of("dialog")) { transparent };
        Host.Add(canvas.Host);
    }

    /// <summary>A new popup from "PopUps/" and its class's name, or nothing where that content is missing.</summary>
    public T CheckInstancePopupPrebab<T>() where T : BasePopup
    {
        var path = "PopUps/" + Singletons.FullName(typeof(T));
        return Content.Exists(path) ? Content.Load(path).Make<T>(parent: canvas.Transform) : null;
    }

    /// <summary>Hides the top popup; true while there are more.</summary>
    public bool SequenceHidePopup()
    {
        if (popupStacks.TryPeek(out var top))
            top.Hide();
        return popupStacks.Count > 0;
    }

    /// <summary>
    /// Each popup is popped before it is hidden, so the loop ends whatever Hide does. The callback
    /// runs even if the stack was empty.
    /// </summary>
    public void HideAllPopup(Action callBack)
    {
        while (popupStacks.TryPop(out var popup))
            if (popup.Alive())
                popup.Hide(null);
        callBack?.Invoke();
    }

    public void Show_Profile(User user, Picture avatar, bool isMe, string rankGlobal, string rankCountry) { }

    internal void Push(BasePopup popup)
    {
        popupStacks.Push(popup);
        popup.Transform.SiblingIndex = canvas.Transform.Count - 1;
        transparent.Transform.SiblingIndex = canvas.Transform.Count - 2;
        // A layer already showing keeps its tint, so a second popup causes no flash.
        if (!transparent.Host.ActiveSelf)
            transparent.Tint = Ink.Deep.Fade(0);
        transparent.Host.SetActive(true);
        transparent.FadeTo(Dimmed, DimTime).Unscaled();
    }

    internal void Take(BasePopup popup)
    {
        // A stack enumerates from the top, so Reverse lets the pushes below restore the order and
        // makes rest[^1] the top.
        var rest = popupStacks.Where(other => other != popup && other.Alive()).Reverse().ToArray();
        popupStacks.Clear();
        foreach (var other in rest)
            popupStacks.Push(other);
        transparent.Host.SetActive(rest.Length > 0);
        // With the top at index 0, Max gives 0, and the layer's insertion there moves that popup
        // to 1.
        if (rest.Length > 0)
            transparent.Transform.SiblingIndex = Math.Max(0, rest[^1].Transform.SiblingIndex - 1);
    }
}
