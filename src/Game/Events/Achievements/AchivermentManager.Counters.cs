using System.Runtime.CompilerServices;

namespace Torvane;

// What the player has done. The store holds these counters, so none can be lost; whoever raises one calls UpdateData afterwards.
public partial class AchivermentManager
{
    /// <summary>Levels of the campaign that are passed. The next one is the player's level, which the tutorial does not change.</summary>
    public static int levelPassCampaignMode
    {
        get => ItemManager.PlayerLevel - 1;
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

    /// <summary>Whoever played endless runs before they were counted has their stages, too.</summary>
    public static int maxStagePassEndless { get => Math.Max(Count(), EndlessLevelGenerator.GetSaveMileStone - 1); set => Count(value); }

    public static int passLevelHero { get => Math.Min(Count(), SyncDataUtil.MAX_LEVEL_HERO); set => Count(value); }

    // The best so far. KeepBest writes it down before a defeat takes it back.

    static int longestStreak { get => Math.Max(Count(), timeWinPVPConsecutive); set => Count(value); }

    static int bestRank { get => Math.Max(Count(), getPVPRankLevel); set => Count(value); }

    // These follow from what the player has.

    public static int totalStarCampain => ItemManager.GetUserStar();

    public static int levelComplete3Star =>
        Enumerable.Range(1, levelPassCampaignMode + 1).Count(static level => DecodeData.Get(Stored.KeyOf(GAMESTATE.PASS_CAMPAIGN, level), 1) == 3);

    public static int ownSkinSpaceship => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Sum(CheckSkinShip);

    public static int ownDrone => Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Count(static drone => ItemManager.GetMiniShip(drone) == 1);

    public static int getPVPRankLevel => PVPPointCalculator.GetLevelPvP(DecodeData.Get(GAMESTATE.PVP_POINT));

    /// <summary>The last stars ask for better items.</summary>
    public static int collectExpertItem => GetStars(ExpertItems) switch
    {
        <= 2 => OwnedFrom(ExpertItemRarity.Common),
        3 => OwnedFrom(ExpertItemRarity.Rare),
        4 => OwnedFrom(ExpertItemRarity.Epic),
        5 => OwnedFrom(ExpertItemRarity.Mythical),
        _ => 20,
    };

    /// <summary>How many of a ship's skins the player has.</summary>
    static int CheckSkinShip(int ship) =>
        Enumerable.Range(1, SyncDataUtil.MAX_SKIN_SHIP_NEW).Count(skin => DecodeData.Get(Stored.KeyOf(GAMESTATE.SKIN, ship * 10 + skin)) == 1);

    public static void CountBoosterUse()
    {
        coutBoosterUse++;
        Instance.UpdateData();
    }

    static void KeepBest() => (longestStreak, bestRank) = (longestStreak, bestRank);

    /// <summary>Defeats take the streak and the rank of duels back, but no star that they have reached.</summary>
    static int Reached(int achievement, int best, int now) => best >= GetGoal(achievement).Number ? best : now;

    static int OwnedFrom(ExpertItemRarity rarity) => Inventory.listItem.Count(item => item.type >= (int)rarity);

    static int Count([CallerMemberName] string name = "") => WKEncryptedData.GetInt(name);

    /// <summary>There are many in a battle, so the store is not asked to write each.</summary>
    static void Count(int value, [CallerMemberName] string name = "") => WKEncryptedData.SetInt(name, value, save: false);
}
