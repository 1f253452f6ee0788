namespace Torvane.ZELPlugins;

/// <summary>Makes popups and keeps the stack of those that are shown.</summary>
[StandIn]
public class PopupManager : Component
{
    static PopupManager mInstance;

    public readonly Stack<BasePopup> popupStacks = new();

    public static PopupManager Instance => mInstance != null ? mInstance : mInstance = Singletons.Create<PopupManager>("[PopupManager]", keep: true);

    /// <summary>A new popup from "PopUps/" and its class's name, or nothing where that content is missing.</summary>
    public T CheckInstancePopupPrebab<T>() where T : BasePopup
    {
        var path = "PopUps/" + Singletons.FullName(typeof(T));
        return Content.Exists(path) ? Content.Load(path).Make<T>(parent: Transform) : null;
    }

    public void HideAllPopup(Action callBack) => callBack?.Invoke();

    public void Show_Profile(User user, Picture avatar, bool isMe, string rankGlobal, string rankCountry) { }
}
