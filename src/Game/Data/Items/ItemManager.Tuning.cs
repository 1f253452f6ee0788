/*
 * Gives prices, chances, cooldowns and switches their starting values, which hold for code that
 * runs before the home screen has copied the remote ones in. The fields are plain and static, so a
 * later write counts from the next read on, with no check of its range. The last field is
 * different: it asks FBRemoteConfigManager itself, once, when the class's static fields are
 * initialized.
 */
namespace Torvane;

// Tuning as it ships. The home screen copies the values of the remote configuration into most of these when it opens.
public partial class ItemManager
{
    /// <summary>
    /// A name without a value of its own starts at 0, such as rateRecommendPopup. The on_off_
    /// switches are ints that start at 0 or 1.
    /// </summary>
    public static int
        firstStarterPrice = 3, firstCrystalPrice = 2, rateRecommendPopup, starterPackGroup = 2, typeStarterPack1 = 1, showLogicReviveGold,
        rateInappPopupEndgame = 100, ratePopupMatrixEndgame = 10, showBestSaleCrystalLow = 1, showVideoTurn2Rivive,
        offset_percent_gold_revive = 5, rate_DailyTask_X2Reward, rate_Spin_X2Reward, rate_Weeky_X2Reward,
        rate_DailyGift_X2Reward, on_off_DailyGift_X2Reward_HotItem, on_off_DailyTask_X2Reward_Task3, on_off_DailyTask_X2Reward_Task5,
        cooldown_Popup_Inapp = 86_400, cooldown_First_VideoBonus = 300, cooldown_FreeGold_Video = 1800, position_subscription_shop,
        time_grateful = 24, on_off_grateful = 1, on_off_pvp_season, rate_sale_or_normal = 100, on_off_gold_pack, on_off_review,
        on_off_free_gold = 1, cooldown_video_bonus_gold = 600, time_offline_free_spin = 43200, count_spin_endgame_max, care_video_min = 5,
        care_video_min2 = 10, care_video_max = 30, care_video_max2 = 50, wave_dont_show_relife_video = 1, time_save_me_count = 10,
        time_countdowm_energy = 120, on_off_invite_friend = 1, on_off_free_today = 1, on_off_checkout_pvp, free_turn_survival = 2,
        relife_gold_to_crystal_medium, relife_gold_to_crystal_hard, relife_gold_to_crystal_crazy, relife_gold_to_crystal_specialmode,
        sync_data_capping = 300, on_off_inter_backup = 1, on_off_save_me_video_lv4, rate_only_save_me_video;

    /// <summary>
    /// The four win rates rise from 0.2 to 1.2 in the order min, min2, max, max2, as care_video
    /// does above with 5 to 50.
    /// </summary>
    public static float
        rate_Slow_Motion = 0.1f, first_win_rate_min = 0.2f, first_win_rate_min2 = 0.6f, first_win_rate_max = 0.9f,
        first_win_rate_max2 = 1.2f, timeCappingEndless = 180;

    /// <summary>
    /// Lists in one string, parted by commas without spaces. The three earned_today lists have four
    /// entries each, time_start_video_bonus_gold has five.
    /// </summary>
    public static string
        daily_video_reward = "1000,2000,1", daily_video_number_stage = "1,5,10", daily_quest_reward = "1000,1,11",
        time_start_video_bonus_gold = "180,300,420,540,660", gold_earned_today = "5000,10000,30000,50000",
        crystal_earned_today = "0,2,6,20", stone_earned_today = "0,2,6,10";

    /// <summary>For each campaign level, the tries before its first win, as most players need them.</summary>
    public static string first_win_default = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.first_win_avg);
}
