namespace Torvane;

/// <summary>One player, as every leaderboard and profile shows him. The order of the fields is that of the stored text.</summary>
[StandIn]
public partial class User
{
    public string nId;                 // numeric account id shown to players
    public string n;                   // display name
    public int a;                      // leaderboard score
    public int b;                      // endless points (in the old boards: the highest endless wave)
    public int c;                      // campaign level
    public int d;                      // total stars
    public int e;                      // combat power
    public int f;                      // power-up level of the player's best ship
    public int g;                      // limit-power level of the best ship
    public int h;                      // best ship number minus 1
    public float winRate;              // PvP season win rate
    public string k;                   // account key (the server's player id)
    public string idCountry;           // country code; empty when the country is not set
    public int timeSpan;               // tie-break day count: days from the moment the score was first reached to 1 January 2020
    public int pvpPoint;               // PvP rank points
    public long listSpaceShip;         // ship code of ships 1 to 10, one decimal digit per ship
    public long listCard;              // card code, one decimal digit per card
    public int listMiniShip;           // drone code of drones 1 to 10
    public int vip;                    // VIP level
    public string clanName;            // clan name
    public int clanAvatar;             // clan avatar number
    public int clanAvatarVip;          // clan VIP avatar number
    public int weight;                 // the score by which the game service ranks its boards
    public List<int> listEvolve;       // evolve levels of ships 1 to 15
    public int fvShip;                 // favourite ship
    public int fvShipSkin;             // favourite ship skin
    public int fvWings;                // wing in use
    public bool isFb;                  // the account key belongs to a social-network account
    public int offlineAvatar;          // avatar chosen without a social network
    public List<int> listDroneSkin;    // highest skin of each drone
    public List<int> listExpertItem;   // owned expert items (type + 1, 0 none)
    public int userLv;                 // profile level
    public List<int> listTalentLevel;  // talent levels
    public bool isPro;                 // carried from the game service; not set locally
    public string proTitle;            // carried from the game service; not set locally
    public int lastSeasonTitle;        // title of the last PvP season
    public int pu;                     // main pilot
    public int pl;                     // main pilot's level
    public List<int> ns;               // ship code of ships 11 to 15
    public int pu1;                    // co-pilot of slot 1
    public int pu2;                    // co-pilot of slot 2
    public List<int> co;               // costume in use of ships 1 to 15
    public int br;                     // boss-rush level
    public List<int> nd;               // ownership of drones 11 to 15 (1 owned)
    public List<string> subs;          // monthly subscriptions, one text per pack
    public bool hack;                  // flag carried from the game service; false locally
    public string m;                   // JSON text of the extra profile data
}
