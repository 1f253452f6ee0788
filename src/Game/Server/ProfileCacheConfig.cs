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
    public int barrVer = 5;                // version of the barrier; with 2 and 3 a whole stage hits as hard as its last wave
    public bool disBarr2 = true;           // no gauge for the barrier
    public bool frcBossHp;                 // campaign bosses take their health from the difficulty packs
    public bool wavFrcClrPvpEL;            // clear the field before each wave of endless and PvP battles
    public bool replay;                    // battles can be replayed from their seed
    public bool maOW8 = true;              // the service's copy of the profile is the master
}
