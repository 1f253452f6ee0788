namespace Torvane;

/// <summary>Who may enter the champion room: more than <see cref="cp"/> combat power and <see cref="pvpP"/> PvP points.</summary>
[StandIn]
public class PvPChampionRoomSetting
{
    public bool enable;
    public int pvpP, cp, vCp;
}
