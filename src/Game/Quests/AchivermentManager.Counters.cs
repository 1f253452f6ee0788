using System.Runtime.CompilerServices;

namespace Torvane;

// What the player has done. Whoever raises a counter calls UpdateData afterwards.
public partial class AchivermentManager
{
    /// <summary>Levels of the campaign that are passed. The next one is the player's level, which a tutorial does not change.</summary>
    public static int levelPassCampaignMode
    {
        get => DecodeData.Get(GAMESTATE.LEVEL, 1) - 1;
        set
        {
            if (!(GameContext.hasInstance && GameContext.Instance.isTutorial))
                DecodeData.Set(GAMESTATE.LEVEL, value + 1);
        }
    }

    public static int timesVictoryCampaign { get => Count(); set => Count(value); }
    public static int timesPlayEndless { get => Count(); set => Count(value); }
    public static int timesPlayPVP { get => Count(); set => Count(value); }
    public static int timesKillboss { get => Count(); set => Count(value); }
    public static int maxStagePassEndless { get => Count(); set => Count(value); }
    public static int timesPassWaveCampaign { get => Count(); set => Count(value); }
    public static int coutChickenKill { get => Count(); set => Count(value); }
    public static int coutBoosterUse { get => Count(); set => Count(value); }
    public static int timesUpgradeSpaceship { get => Count(); set => Count(value); }
    public static int timesRollLuckySpin { get => Count(); set => Count(value); }
    public static int timeJoinTournament { get => Count(); set => Count(value); }
    public static int timeJoinEvent { get => Count(); set => Count(value); }
    public static int timeWinPVPConsecutive { get => Count(); set => Count(value); }
    public static int collectQuestItem { get => Count(); set => Count(value); }
    public static int playWorldBoss { get => Count(); set => Count(value); }
    public static int getFBFriend { get => Count(); set => Count(value); }
    public static int getClanPoint { get => Count(); set => Count(value); }
    public static int donateToClan { get => Count(); set => Count(value); }
    public static int rewardCrystalArena { get => Count(); set => Count(value); }
    public static int playPVPSurvival { get => Count(); set => Count(value); }
    public static int passLevelHero { get => Count(); set => Count(value); }

    static int Count([CallerMemberName] string name = "") => WKEncryptedData.GetInt(name);

    /// <summary>There are many in a battle, so the store is not asked to write each.</summary>
    static void Count(int value, [CallerMemberName] string name = "") => WKEncryptedData.SetInt(name, value, save: false);
}
