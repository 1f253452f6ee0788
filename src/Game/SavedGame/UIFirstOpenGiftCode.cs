namespace Torvane;

/// <summary>Leads to the dialog for gift codes.</summary>
[StandIn]
public partial class UIFirstOpenGiftCode : SingletonPopup<UIFirstOpenGiftCode>
{
    public static void Show() { }
}
