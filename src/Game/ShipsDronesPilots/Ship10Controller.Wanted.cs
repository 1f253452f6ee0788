/*
 * Holds two flags of ship 10; attacking is allowed from the start.
 */
namespace Torvane;

public partial class Ship10Controller
{
    public bool isRelife, isAllowAttack = true;
}
