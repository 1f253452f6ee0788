/*
 * A new record starts with both at 0.
 */
namespace Torvane;

public partial class PvPPlayerData
{
    public int countItem, expertSkillPvP;
}
