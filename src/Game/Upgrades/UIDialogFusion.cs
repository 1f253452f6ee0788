namespace Torvane;

/// <summary>Turns stones of one kind into another.</summary>
[StandIn]
public partial class UIDialogFusion : SingletonPopup<UIDialogFusion>
{
    public static void Show(int ship) { }
}
