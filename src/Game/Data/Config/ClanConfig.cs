namespace Torvane;

/// <summary>Tuning of the clans. The short names are those of the downloaded record; those that end in "cp" give clan points.</summary>
public partial class ClanConfig : WKRemoteScriptableObject<ClanConfig>
{
    public long cbMinDmg = 34000;  // lowest damage limit that a leader can set for the clan boss
    public bool topGoSh;           // when false, the golden (zarozed) ship level counts as 0, and the golden ship is not forced, in multi-clan tournaments
    public bool topBaGe;           // when false, battle-gear levels count as 0 in multi-clan tournaments
    public bool adPPCP = true;     // clan 1-versus-1 PvP results change the player's PvP rank points
    public bool adPPCT = true;     // clan-tournament 1-versus-1 results change the player's PvP rank points
    public int dqcp;               // clan points given for a daily quest
    public int wqcp;               // clan points for a weekly quest (level selection)
    public int sbacp;              // clan points for the daily sign-in by video (bonus clan points)
    public int pvpfcp;             // clan points for a PvP fight against friends
    public int wq2cp;              // clan points for a weekly quest (quest screen)
    public int dccp;               // clan points for a daily challenge
    public int rlcp;               // clan points for a boss-rush (raid league) run
    public int escp;               // clan points for an event battle won (event slayer)
    public int elcp;               // clan points for an event letter exchange
    public int etcp;               // clan points for an event task reward
    public int egcp;               // clan points for an event gacha roll
    public int scp;                // clan points for a survival game
}
