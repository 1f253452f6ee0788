/*
 * Keeps the best survival ranks, the mini boss stage and the experience of chests, and works out
 * chest levels and the star total from what is stored. Values lie under text keys in DecodeData
 * and WKEncryptedData and are read anew at each call. The three rank setters pass through
 * BetterRank. A chest's level is not stored: GetLevelChest derives it from the experience and the
 * table that ChestSteps picks. The remaining methods stand alone: they pay out minigame items,
 * check boss crystals, decide on interstitials and open a profile.
 */
namespace Torvane;

// Survival ranks, stars, the levels of chests, and what minigames give.
public partial class ItemManager
{
    /// <summary>
    /// The top level has to match the tables: ten entries give the steps out of levels 1 to 9, and
    /// GetLevelChest returns this number for what lies beyond. The star cap limits what mini bosses
    /// add to GetAllCurrentStar: stage 25 counts as 20.
    /// </summary>
    const int TopChestLevel = 10, MostMiniBossStars = 20;
    const string TopSquad = "TopSSquad";

    /// <summary>The experience from each chest level to the next; the first entry is unused.</summary>
    public static readonly int[] expChestLv = [0, 10, 20, 40, 80, 150, 300, 600, 1000, 1500];

    /// <summary>
    /// 30 stands for no rank yet and is also the worst that is kept, so it must equal the last
    /// argument that SetTopSurvival gives to BetterRank. The other two boards do the same with 100.
    /// </summary>
    public static int GetTopSurvival() => WKEncryptedData.GetInt("TopS", 30);

    /// <summary>Only a better rank, which is a smaller one, is kept; 0 forgets the rank.</summary>
    public static void SetTopSurvival(int value) => WKEncryptedData.SetInt("TopS", BetterRank(value, GetTopSurvival(), 30));

    public static int GetTopSurvival1vs100() => WKEncryptedData.GetInt("TopS1vs100", 100);
    public static void SetTopSurvival1vs100(int value) => WKEncryptedData.SetInt("TopS1vs100", BetterRank(value, GetTopSurvival1vs100(), 100));

    public static int GetTopSurvivalSquad() => WKEncryptedData.GetInt(TopSquad, 100);
    public static void SetTopSurvivalSquad(int value) => WKEncryptedData.SetInt(TopSquad, BetterRank(value, GetTopSurvivalSquad(), 100));

    public static int GetStateRewardSurvival(int rank) => WKEncryptedData.GetInt("StateRewardTopS" + rank);
    public static void SetStateRewardSurvival(int rank, int value) => WKEncryptedData.SetInt("StateRewardTopS" + rank, value);

    public static int GetStateRewardSurvival1vs100(int rank) => WKEncryptedData.GetInt("StateRewardTopS1vs100" + rank);
    public static void SetStateRewardSurvival1vs100(int rank, int value) => WKEncryptedData.SetInt("StateRewardTopS1vs100" + rank, value);

    public static int GetStateRewardSurvivalSquad(int rank) => WKEncryptedData.GetInt("StateRewardTopSquad" + rank);
    public static void SetStateRewardSurvivalSquad(int rank, int value) => WKEncryptedData.SetInt("StateRewardTopSquad" + rank, value);

    public static int GetDayOfTop1() => DecodeData.Get("DayTop1");
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetDayOfTop1(int value) => Stored.CountCode("DayTop1", value);

    public static int GetCrystalDropSurvival() => DecodeData.Get("CrystalDropSurvival");
    public static void SetCrystalDropSurvival(int value) => DecodeData.Set("CrystalDropSurvival", value);

    public static int GetTop1Master() => DecodeData.Get(GAMESTATE.TOP_1_MASTER);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetTop1Master(int value) => Stored.CountCode(GAMESTATE.TOP_1_MASTER, value);

    public static int GetClaimTop1Master() => DecodeData.Get(GAMESTATE.CLAIM_TOP_1_MASTER);
    public static void SetClaimTop1Master(int value) => DecodeData.Set(GAMESTATE.CLAIM_TOP_1_MASTER, value);

    public static int GetMiniBossStage() => DecodeData.Get(GAMESTATE.MINI_BOSS_STAGE);

    /// <summary>1 goes on by a stage, anything else is the stage.</summary>
    public static void SetMiniBossStage(int value, bool upb, string bindingToken)
    {
        // 0 and numbers from 2 up are stored as they are; 1, and a negative number too, goes on by
        // one stage. From stage 4, 1 leads to 5 and 3 leads back to 3. Only the step forward can
        // be reported.
        if (value is 0 or > 1)
        {
            DecodeData.Set(GAMESTATE.MINI_BOSS_STAGE, value);
            return;
        }
        var stage = Stored.AddCode(GAMESTATE.MINI_BOSS_STAGE, 1);
        if (upb)
            UpdateProfileBehaviour.OnCampaignLevelEnds(stage, 1, UpdateProfileMessageId.PlayMiniBossLevel, bindingToken);
    }

    public static int GetEXPChest(int chestType) => DecodeData.Get(GAMESTATE.EXP_CHEST + chestType);

    public static void SetEXPChest(int chestType, int value)
    {
        Stored.AddOrClearCode(GAMESTATE.EXP_CHEST + chestType, value);
        // Each call that adds experience counts as one chest opened in both quests, however much
        // it adds. Clearing with 0 or taking away counts as none.
        if (value <= 0)
            return;
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.OPEN_CHEST, 1);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.OPEN_CHEST, 1);
    }

    public static int GetItemUsedEndless(int type) => WKEncryptedData.GetInt("ItemUsedEndless" + type);
    public static void SetItemUsedEndless(int type, int value) => WKEncryptedData.SetInt("ItemUsedEndless" + type, value);

    public static int GetNumSpaceShip(int ship) => WKEncryptedData.GetInt(GAMESTATE.NUM_SPACESHIP + ship);
    public static void AddNumSpaceShip(int ship, int value) => Stored.AddInt(GAMESTATE.NUM_SPACESHIP + ship, value);
    public static void SetNumSpaceShip(int ship, int value) => WKEncryptedData.SetInt(GAMESTATE.NUM_SPACESHIP + ship, value);

    /// <summary>All stars of the player, those of the hero levels and the mini bosses too.</summary>
    public static int GetAllCurrentStar() =>
        CampaignStars() + SpecialStars() + DecodeData.Get(GAMESTATE.LEVEL_HERO, 1) - 1 + Math.Min(GetMiniBossStage(), MostMiniBossStars);

    public static int GetLevelChest(int chestType)
    {
        var steps = ChestSteps(chestType);
        if (steps.Length < 2)
            return 1;
        var exp = GetEXPChest(chestType);
        // The sum starts at entry 1 and marks the end of each level: with expChestLv it is 10, 30,
        // 70 and so on to 3700. Experience 25 is level 2, and 30 is level 3 already, since
        // reaching the sum ends the level.
        for (int level = 1, sum = 0; level < steps.Length; level++)
            if (exp < (sum += steps[level]))
                return level;
        return TopChestLevel;
    }

    /// <summary>The experience within the chest's level, as its bar shows it.</summary>
    public static int GetEXPChestUI(int chestType)
    {
        var level = GetLevelChest(chestType);
        // Takes off the steps of the levels already passed: with expChestLv, experience 45 is
        // level 3, so 10 + 20 go and 15 remain of that level's 40. At the top level the whole
        // total comes back.
        return GetEXPChest(chestType) - (level < TopChestLevel ? ChestSteps(chestType).Skip(1).Take(level - 1).Sum() : 0);
    }

    /// <summary>The experience with which a chest reaches this level, by the entries before it.</summary>
    public static int GetEXPChestAtLevel(int level, int chestType) => ChestSteps(chestType).Take(Math.Max(0, level - 1)).Sum();

    /// <summary>Takes over what a minigame gave.</summary>
    public static void AddToInventory(InventoryItem[] items)
    {
        foreach (var item in items)
        {
            // Whatever is not crystal is paid as gold, so a new kind of item needs a branch of its
            // own here. Each crystal entry gets a fresh id in its token.
            if (item.itemId == InventoryItemId.crystal)
                GoldInapp.UpdateCrystal(item.count, CollectCrystal.WinHeroMode, "", true,
                    WKUtils.NewId_FromRandomLong() + "_" + RepairToken, TransactionSource.WinHeroMode);
            else
                GoldInapp.UpdateGold(item.count, CollectGold.HeroMode, PVPType.PvP1vs1);
        }
        WKEncryptedData.Save();
    }

    /// <summary>The player has got all crystals that a boss drops, at each of its difficulties.</summary>
    public static bool CheckBossCrystalDone(int levelBoss)
    {
        // Bosses count from 1, the table from 0. A boss outside the table is logged and counts as
        // not done, where the index below would throw.
        if (levelBoss < 1 || levelBoss > SyncDataUtil.maxValueCr.Length)
        {
            Log.Error($"ERROR: CheckBossCrystalDone OUT OF RANGE: length {SyncDataUtil.maxValueCr.Length} levelBoss-1 {levelBoss - 1}");
            return false;
        }
        var most = SyncDataUtil.maxValueCr[levelBoss - 1];
        // The number at the end of the key is four times the boss: boss 3 is looked up as
        // CrystalDrop112, CrystalDrop212 and CrystalDrop312. One difficulty short of the most
        // makes the answer false.
        return Enumerable.Range(1, 3).All(difficulty => WKEncryptedData.GetInt($"CrystalDrop{difficulty}{4 * levelBoss}") >= most);
    }

    /// <summary>An interstitial may be shown now.</summary>
    public static bool isAllowInter() => IronSourceManager.IsAllowInter()
        || GAMESTATE.CHINA_VERSION && PlayerLevel > 1
        || CheckSpamInter() && FBRemoteConfigManager.GetIntValue(RemoteConfigKey.is_accept_spam_show_inter) == 1;

    /// <summary>Opens another player's profile.</summary>
    public static void ShowUserProfile(string userId)
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetUserScoreRequest { id = userId, myId = GAMESTATE.user_id }, static reply => UIWating.Hide(() =>
        {
            // Needs both the OK status and a user; a null reply, another status or an OK without a
            // user all end in the toast.
            if (reply is { status: Reply.OK, user: { } user })
                ZELPlugins.PopupManager.Instance.Show_Profile(user, null, false, reply.rankGlobal, reply.rankCountry);
            else
                ToastManager.Show(Text("msg_check_internet"));
        }));
    }

    /// <summary>Chests of gear have steps of their own.</summary>
    static int[] ChestSteps(int chestType) => chestType == (int)TypeChest.MilitaryChest ? ChestContents.GearSteps : expChestLv;

    /// <summary>
    /// Rank 0 gives the worst, which wipes the best; otherwise the smaller number wins. With a best
    /// of 12 and a worst of 30, 20 keeps 12, 5 gives 5 and 0 gives 30. A rank must not be negative,
    /// as it would beat every real one.
    /// </summary>
    static int BetterRank(int rank, int best, int worst) => rank == 0 ? worst : Math.Min(rank, best);
}
