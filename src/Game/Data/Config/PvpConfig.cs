namespace Torvane;

/// <summary>Tuning of PvP, and of the skills that differ there.</summary>
public partial class PvpConfig : WKRemoteScriptableObject<PvpConfig>
{
    public float boosterSideW = 380;  // width of the booster column of the battle display
    public bool syncInD = true;       // the sync of each second still goes out once the player has no life left
    public float maxClBoCd = 3;       // in PvP modes without attack restriction, cap in seconds on a used booster's cooldown
    public float bstrInitCd = 10;     // initial cooldown of the PvP boosters, seconds
    public float bstrInitCdCL = 3;    // the same in PvP modes without attack restriction
    public float diCoHpMul = 1;       // factor in the PvP difficulty controller's enemy health growth
    // Factor on the starting health in PvP by the player's league index (the combat-power range minus one, at least 0).
    public float[] stHpMul = [1, 1, 1, 0.9f, 0.75f, 0.5f];
    public float hpMul = 1;                                       // factor on the health of enemies spawned in PvP
    public bool hidePvPInfo = true;                               // the player's synced PvP data hides rank, title and points
    public float attackDelay = 2;                                 // seconds between PvP attacks (trap controller, PvP game manager)
    public float immuneBreakDur = 5;                              // seconds after an immunity break before immunity to PvP attacks is available again
    public float laShieldAngle = 60;                              // Didivar Irevi shield booster: launch angle drawn between minus and plus this value, degrees
    public int laShieldBounces = 12;                              // its shot's bounces
    public float laShieldSpeed = 12;                              // its shot's speed
    public int laShieldSubB = 3;                                  // sub-bullets of its shot
    public int laShieldSubBS = 6;                                 // speed of the sub-bullets
    public int laShieldPvpCost = 1500;                            // price of one use of the shield booster in PvP
    public bool laShieldPvpCG = true;                             // unused
    public bool boosterUseGold = true;                            // PvP boosters are bought with gold (false: crystals)
    public int dfBombPvpCost = 1500;                              // price of one use of the dragonfire bomb booster in PvP
    public bool dfBombPvpCG = true;                               // unused
    public int cbSuppPvpCost = 1500;                              // price of one use of the celestial blessing support booster in PvP
    public bool sendMergeSuper;                                   // the super power that a change to a merged ship starts is sent to the PvP opponent
    public float cbSuppDur1 = 7;                                  // duration of the celestial blessing's super power, seconds
    public float cbSuppDur2 = 12;                                 // the same with the celestial set bonus
    public float cbSuppDelay = 2;                                 // unused
    public float cbSuppRDur = 6;                                  // invulnerability seconds of the revive that the celestial blessing gives
    public bool cbSuppSCA;                                        // the super power that the celestial blessing starts is sent to the PvP opponent
    public bool showBoInLo;                                       // the PvP lobby's player profile shows the boosters (false hides their icons)
    public float laShieldCd = 30;                                 // cooldown of the shield booster in PvP, seconds
    public float dfBombCd = 10;                                   // cooldown of the bomb booster in PvP, seconds
    public float corruptSuperCd = 10;                             // cooldown of the corrupt super power, seconds (also shown in descriptions)
    public float wingsSkillCapping = 10;                          // unused
    public int defRegion = 6;                                     // default region of the realtime multiplayer service
    public bool enfDefReg = true;                                 // the default region is enforced
    public bool canSelectReg;                                     // the player may choose a region, which the store keeps; only when the default is not enforced
    public string[] uswRegion = ["US", "CA", "MX", "BR", "AU", "GB", "DE", "FR", "ES"];  // country codes that map to region 6 (usw)
    // Country codes that map to region 2 (asia); any other country gets defRegion.
    public string[] asiaRegion = ["BD", "ID", "KZ", "MY", "PK", "PH", "SG", "LK", "IQ", "RU", "JP", "KR", "CN", "IN", "TH", "VN"];
    public bool halPow2v2;                           // a death in a PvP team match halves the ship's power too (outside team matches it always does)
    public bool eiCorMer = true;                     // the core expert items' PvP skill also applies to owners of ship 11 or higher
    public float eiCorMulWS = 0.5f;                  // factor on the core expert item's skill value
    public bool eiCorQuantumIgnore = true;           // the core expert item's PvP skill is not applied while the ship wears skin 7, unless eiCorQcl allows it
    public int eiCorQcl = 1;                         // 1: in one-versus-one champion matches the core skill applies even with skin 7
    public float s12k5bspd = 14;                     // ship 12 skill 5 trap: bullet speed
    public float s12k5aspd = -6.5f;                  // its acceleration
    public int[] s12k5ic = [6, 9];                   // its infect counts
    public int[] s12k5icc = [6, 9];                  // its infect counts in champion matches
    public float s15k3wr = 1;                        // ship 15 skin 3: wormhole radius (compared squared)
    public float s15k3wdm = 0.1f;                    // unused
    public float s15k3bhm = 1;                       // unused
    public float s15k3ehm = 1;                       // unused
    public float s15k3esd = 5;                       // when above 0, shield-protection seconds of enemies spawned by its additional wave
    public float s15k3bsid = 5;                      // invincibility seconds after its shrink
    public float s15k3baid = 5;                      // shrink duration of bosses, seconds
    public int s15k3iabb = 1;                        // above 0: its PvP attack can take effect on an immune receiver
    public float CorruptTimeNormal = 25;             // active time of the corrupt attack trap, seconds
    public float CorruptTimeChampion = 12;           // the same in champion matches
    public int disruptTotalShot = 30;                // chicken-rain trap, disrupt attack: number of shots
    public float disruptTimePerShot = 0.3f;          // seconds per disrupt shot
    public float disruptBulletSpeed = 10;            // speed of the disrupt bullets
    public int shieldTotalShot = 15;                 // chicken-rain trap, shield attack: number of shots
    public float shieldTimePerShot = 0.6f;           // seconds per shield shot
    public float shieldBulletSpeed = 7;              // speed of the shield bullets
    public bool checkEquipSkin5Ship12 = true;        // unused
    public List<float> bnsRates = [40, 30, 20, 10];  // weights of the gift drop's random bonus
    public float fallSpd = 0.06f;                    // the gift drop's fall per frame
    public int totalHeartBull = 3;                   // angel-heart trap: main shots
    public List<int> heartNum = [0, 3, 5, 8];        // angel-heart trap: heart-count thresholds
    public float debuffTime = 5;                     // stun seconds that the clover enemy inflicts
    public float hpScale = 300;                      // health scale of the clover enemy
    public List<float> glitchTime = [5, 8, 10];      // glitch durations of the player ship by level, the last entry for all higher levels
    public float w31Dur = 7;                         // duration of the whirlpool trap (also used for the summer fish's bubbles)
    public float dmgLimit = 2500;                    // damage that breaks the whirlpool
    public int Mini11Skin2PvpLevel = 2;              // PvP skill level of drone 11 with skin 2
    public int Mini12Skin2PvpLevel = 4;              // the same for drone 12
    public int Mini13Skin2PvpLevel = 4;              // the same for drone 13
    public int Mini14Skin2PvpLevel = 1;              // the same for drone 14
    public int Mini15Skin2PvpLevel = 2;              // the same for drone 15
    public float[] s5k7bspd = [5, 7];                // cyberpunk-5 trap: speed range of its bombs
    public float s5k7turn = -100;                    // turn acceleration of its bombs
    public float[] s5k7dela = [3.5f, 3.5f];          // detonation delay range of its lightning
    public int s5k7lshp;                             // above 0: its laser halves the receiver's power
    public int s5k7lzap = 1;                         // above 0: its laser zap stuns
    public float s5k7csca = 1.2f;                    // scale of the firework trap's smoke
    public int s6k7nS = 2;                           // cyberpunk-6 trap: number of shots
    public float poisonReDur = 2.5f;                 // seconds between poison ticks on the player ship
    public float poisonGoo = 0.3f;                   // goo added per poison tick
    public int rvCkD;                                // not 0: a PvP revive restores the ship only when it is dead
    public float s5cpFT = 2;                         // clover object: buff cooldown, seconds
    public int s5cpMC = 2;                           // clover buff trap: move count
    public float s5cpHp = 400;                       // clover buff trap: health
    public bool s5cpCF = true;                       // buffed enemies may fire under the clover buff
    public float s5cpBS = 6;                         // bullet speed of enemies under the clover buff
    public int[] dRPA = [0, 0, 0, 0, 3];             // per PvP type, how many neighbouring room indexes the quick-room search adds on each side
    public int[] pmmtw = [0, 0, 0, 0];               // unused
    public bool boosterArena;                        // boosters are allowed in arena PvP
    public bool autoRebuyBooster = true;             // players may have used boosters bought again before each match (not in clan-tournament one-versus-one)
    public int sumSend = 1;                          // not 0: the PvP match summary is sent to the profile-log service
    public bool sumEnabled = true;                   // the PvP match summary is recorded and can be shown
    public int sumMinCp = 3000000;                   // lowest combat power whose matches are summed up
    public int sumMinVip;                            // lowest VIP level whose matches are summed up
    public bool sumTrId = true;                      // player ids in the summary are cut to their last 6 characters
}
