/*
 * Init accepts a setting for the timed rounds and changes nothing.
 */
namespace Torvane.TZScript;

public partial class PvpMultiverseManager
{
    public static void Init(PvpMultiverseSetting setting) { }
}
