/*
 * Offers LoadData with an empty body, so a call changes nothing.
 */
namespace Torvane;

public partial class AchivermentManager
{
    [StandIn]
    public void LoadData() { }
}
