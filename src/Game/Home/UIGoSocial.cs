namespace Torvane;

/// <summary>Leads to one of the game's communities.</summary>
[StandIn]
public static partial class UIGoSocial
{
    public static void Show(int typeSocial, Action whenClosed) => whenClosed?.Invoke();
}
