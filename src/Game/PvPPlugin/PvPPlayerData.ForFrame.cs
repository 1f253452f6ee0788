/*
 * Both numbers start at 0 in a new record.
 */
namespace Torvane;

public partial class PvPPlayerData
{
    public int wave, waveTime;
}
