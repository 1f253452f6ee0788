namespace Torvane;

/// <summary>Switches that the profile service can turn for the whole game.</summary>
[StandIn]
public partial class ProfileCacheConfig
{
    public bool canInsLM = true;   // the level manager may be made on demand
    public int progPool = 10;      // steps of pool filling in a frame
    public bool clearCVW;          // delete the old video counters
    public bool sOW;               // copies for the online profile on
    public bool sHW = true;        // copies for the online profile off
    public bool aEPTour6;
    public int cCEv = 1;                   // known top lists from which the vote's avatars are no longer fetched
    public long tCEe = 1734998400000;      // milliseconds since 1970 from which they are fetched
    public int rUCE = 10;                  // how many vote pictures are fetched
    public int sIACEv = 251;               // first place in the offline avatar list for them
}
