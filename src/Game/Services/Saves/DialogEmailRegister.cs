namespace Torvane.TZScript.UI;

/// <summary>Signs in with an e-mail address.</summary>
[StandIn]
public partial class DialogEmailRegister : SingletonPopup<DialogEmailRegister>
{
    public static void Show() { }
}
