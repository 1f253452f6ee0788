/*
 * Gives callers one shared clan home, whose BackAction does nothing.
 */
namespace Torvane;

/// <summary>The clan's home.</summary>
[StandIn]
public partial class ClanHomeManager : Singleton<ClanHomeManager>
{
    public void BackAction() { }
}
