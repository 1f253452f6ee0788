namespace Torvane;

/// <summary>Where the player writes his name.</summary>
[StandIn]
public partial class UIInputName : SingletonPopup<UIInputName>
{
    public static void Show(Action whenDone, bool setNameOnly) { }
}
