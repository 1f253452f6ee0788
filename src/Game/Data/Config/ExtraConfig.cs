namespace Torvane;

/// <summary>Assorted switches, some of them for single accounts.</summary>
public partial class ExtraConfig : WKRemoteScriptableObject<ExtraConfig>
{
    /// <summary>What one account overrides.</summary>
    public class PXC
    {
        public float d;   // factor on the player's shots: below 1 always, above 1 only in the tester mode; 0: none
        public int g;     // 1: in the tester mode the ship does not die
        public int r;     // above 0: support uses of a PvP team match, in the tester mode
        public int i;     // above 0 permits the tester mode, above 1 switches it on
    }

    public bool snid = true;                   // the friend leaderboard shows a player's numeric id under the name
    public Dictionary<string, PXC> pxcs = [];  // by account id
    public string[] ea;                        // account ids with early access
    public float iosdm = 1;                    // unused
    public float anddm = 1;                    // factor on the damage of the player's shots
    public string bta;                         // the crash reporter's submission address; empty or missing switches the crash reporter off
    public string[] btus;                      // account ids for which the crash reporter is switched on; missing switches it off
    public bool bthuhe = true;                 // the crash reporter handles unhandled exceptions
    public int btrpm = 50;                     // most crash reports per minute
    public bool btps = true;                   // the crash reporter collects performance statistics
    public bool btcnc = true;                  // the crash reporter captures native crashes
    public int presCost = 180;                 // crystal price of one more equipment preset
    public int eae = 1;                        // above 0: the event preview of development and tester runs is permitted
    public int tz = 7;                         // hours from UTC to the player's time; -100: the stored offset

    public bool mdps;                      // measures the player's damage a second
}
