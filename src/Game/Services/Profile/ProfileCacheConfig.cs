namespace Torvane;

/// <summary>Switches that the profile service can turn for the whole game.</summary>
public class ProfileCacheConfig : WKRemoteScriptableObject<ProfileCacheConfig>
{
    // The messages to the service
    public bool enabled = true, upload = true; // whether they are queued, and sent
    public int startLv = 10;                   // the player's level from which they are sent,
    public int limit = 20000;                  // or how many must wait before
    public int perReq = 50;                    // how many go at a time
    public int lsMsgTh = 1000;                 // from how many on the player sees that they wait
    public bool saveUd = true;                 // those that wait outlive the run
    public bool loadLS, rpCache = true;        // the whole save is sent where the makers ask for it; that very many wait is told
    public int timeout = 15, recon = 30, fastRetry = 3; // seconds: for an answer, after a failure, between two batches

    public bool cpisp, cpipvp;                          // the services are asked whether they are there in battles, and in live matches, too
    public bool logDisc = true;                // lost matches are told
    public string homeVideo = "";               // the picture that the home screen shows once a run

    // What the service's copy of the profile may raise, once sOW is on
    public bool sOWVCount = true, sOWCrystal = true, sOWPiece = true, sOWTicket, sOWShip, sOWStar, sOWDrone, sOWTalent, sOWChest, sOWStone, sOWPilot, sOWExItem;

    public bool canInsLM = true;   // the level manager may be made on demand
    public int progPool = 10;      // steps of pool filling in a frame
    public bool clearCVW;          // delete the old video counters
    public bool sOW;               // copies for the online profile on
    public bool sHW = true;        // copies for the online profile off
    public bool aEPTour6 = true;
    public int cLEBED = 3;                 // event boosters that a player may share, and claim, a day
    public int rUCE = 10;                  // how many vote pictures are fetched
    public int mCVIMG = 5;                 // how many votes a player has
    public int sIACEv = 251;               // first place in the offline avatar list for them
    public int barrVer = 5;                // version of the barrier; with 2 and 3 a whole stage hits as hard as its last wave
    public bool disBarr2;                  // no gauge for the barrier
    public bool frcBossHp;                 // campaign bosses take their health from the difficulty packs
    public bool wavFrcClrPvpEL;            // clear the field before each wave of endless and PvP battles
    public bool replay;                    // battles can be replayed from their seed
    public bool lstVer;            // a device that lags behind may not upload the progress
    public bool maOW8 = true;              // the service's copy of the profile is the master

    public bool ZP_HHC = true;             // the hits on a part count against all that carries it
    public bool ZP_HD = true;              // what has lost all its parts counts as dead
    public bool ZP_HDH = true;             // health is shared out down to the last part

    public int pMHpZ = 1;                  // above 0: an enemy without a maximum takes its health for it
    public bool kestruneHp;                // the developers may see the health of enemies

    public bool trkDie;              // bosses that kill the player are reported
    public float rWingPvP;           // the chance that a super power attacks the other players too, in percent
    public float tryEvMu = 0.1f;     // what a ship on trial charges for longer or shorter to evolve
    public float brndDmgMul = 1.66f; // what shots gain that are fired in the heat, behind an elemental shield

    /// <summary>The player's PvP points are asked for only until they are known.</summary>
    public bool limReaPP = true;

    /// <summary>The service says which daily gift comes.</summary>
    public bool sOWDGift;

    public bool fbGFIC = true;       // friends stand on the campaign map
    public float upLeIn = 300;       // seconds from one upload of the player's record to the next
    public int brMaRe = 5;           // how often what the boss rush has to tell is sent again while nobody answers

    // What players may not do, so that a service can put an end to it
    public bool hTChat = true;       // no messages between friends
    public bool hMail = true;        // no letters to others
    public bool hPvpPL = true;       // no profiles behind the faces of duels and searches
    public bool hClanEPL = true;     // nor behind those of other clans,
    public bool hClanIPL;            // nor of the own one
    public bool hAllPL;              // none of these
    public bool hPvpHB = true;       // no list of past matches in a profile
    public bool hPvpEP = true;       // no neighbours in the ranking below a match's result

    public float toOvTi = 0.2f;            // seconds until a new toast takes the place of the one on the screen; 0: it never does

    public int theme;                // the season's looks: 2 is Halloween
    public float ruptDur = 5;        // seconds that an enemy stays ruptured
    public float ruptDmgMul = 1.5f;  // what hits do to it then

    public bool sShortId = true;     // players see the number of their account, not its id

    protected internal override void Complete()
    {
        const int Patience = 10;
        if (timeout < 1)
            timeout = Patience;
        if (hAllPL)
            hPvpPL = hClanEPL = hClanIPL = true;
    }
}
