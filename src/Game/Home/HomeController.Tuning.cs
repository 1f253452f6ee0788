/*
 * Copies values of the remote configuration into static fields of ItemManager. CopyTuning takes
 * the plain ones through Copy, which finds the key by the field's name unless one is given, and
 * CopyRewardsByDay picks keys by the days played. BuildFirstWins then turns the list in
 * first_win_default into numbers for each level, so it has to run after CopyTuning to see a new
 * list.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>
/// Many screens read their tuning from plain fields of the item store. Each visit to the home screen brings those up to date, so that a value changed on
/// the service reaches the game without a new start.
/// </summary>
public partial class HomeController
{
    /// <summary>
    /// Stands in for a rate of exactly 0; other values, even smaller ones, are left alone.
    /// </summary>
    const float LeastSlowMotion = 0.1f;

    static void CopyTuning()
    {
        // The key is given here because its name differs from the field's. Without it Copy would
        // look for a key called rateRecommendPopup.
        Copy(ref ItemManager.rateRecommendPopup, RemoteConfigKey.rate_recommend_popup);
        Copy(ref ItemManager.typeStarterPack1, RemoteConfigKey.starter_pack1_type);
        Copy(ref ItemManager.showLogicReviveGold, RemoteConfigKey.show_logic_button_gold_revive);
        Copy(ref ItemManager.showVideoTurn2Rivive, RemoteConfigKey.show_video_turn2_revive);
        Copy(ref ItemManager.rateInappPopupEndgame, RemoteConfigKey.rate_inapp_endgame_show);
        Copy(ref ItemManager.ratePopupMatrixEndgame, RemoteConfigKey.rate_popup_matrix_endgame);
        // From here on the field's name is the key: Copy gets the text
        // "ItemManager.rate_DailyGift_X2Reward", cuts it after the last dot and parses the rest as
        // a RemoteConfigKey. Renaming such a field without its key still compiles, but Enum.Parse
        // throws when this runs, and the fields below it are not copied.
        Copy(ref ItemManager.rate_DailyGift_X2Reward);
        Copy(ref ItemManager.rate_DailyTask_X2Reward);
        Copy(ref ItemManager.rate_Spin_X2Reward);
        Copy(ref ItemManager.rate_Weeky_X2Reward);
        Copy(ref ItemManager.on_off_DailyGift_X2Reward_HotItem);
        Copy(ref ItemManager.on_off_DailyTask_X2Reward_Task3);
        Copy(ref ItemManager.on_off_DailyTask_X2Reward_Task5);
        Copy(ref ItemManager.cooldown_Popup_Inapp);
        Copy(ref ItemManager.cooldown_First_VideoBonus);
        Copy(ref ItemManager.cooldown_FreeGold_Video);
        Copy(ref ItemManager.position_subscription_shop);
        Copy(ref ItemManager.time_grateful);
        Copy(ref ItemManager.on_off_grateful);
        Copy(ref ItemManager.on_off_pvp_season);
        Copy(ref ItemManager.rate_sale_or_normal);
        Copy(ref ItemManager.on_off_gold_pack);
        Copy(ref ItemManager.on_off_free_gold);
        Copy(ref ItemManager.cooldown_video_bonus_gold);
        // Copy takes only whole numbers, so texts are assigned directly and name their key.
        ItemManager.time_start_video_bonus_gold = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.time_start_video_bonus_gold);
        Copy(ref ItemManager.time_offline_free_spin);
        Copy(ref ItemManager.count_spin_endgame_max);
        Copy(ref ItemManager.care_video_min);
        Copy(ref ItemManager.care_video_min2);
        Copy(ref ItemManager.care_video_max);
        Copy(ref ItemManager.care_video_max2);
        // Kept as raw text, numbers parted by commas, until BuildFirstWins reads it.
        ItemManager.first_win_default = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.first_win_avg);
        Copy(ref ItemManager.wave_dont_show_relife_video);
        Copy(ref ItemManager.time_save_me_count);
        Copy(ref ItemManager.time_countdowm_energy);
        Copy(ref ItemManager.on_off_invite_friend);
        Copy(ref ItemManager.on_off_free_today);
        Copy(ref ItemManager.on_off_checkout_pvp);
        Copy(ref ItemManager.free_turn_survival);
        Copy(ref ItemManager.relife_gold_to_crystal_medium);
        Copy(ref ItemManager.relife_gold_to_crystal_hard);
        Copy(ref ItemManager.relife_gold_to_crystal_crazy);
        Copy(ref ItemManager.relife_gold_to_crystal_specialmode);
        Copy(ref ItemManager.sync_data_capping);
        Copy(ref ItemManager.on_off_inter_backup);
        Copy(ref ItemManager.on_off_save_me_video_lv4);
        Copy(ref ItemManager.rate_only_save_me_video);
    }

    /// <summary>What depends on how long somebody has played.</summary>
    static void CopyRewardsByDay()
    {
        var days = ItemManager.GetDayTotalPlay();
        ItemManager.on_off_review = 0;
        // Days 0 to 2 read the first key, day 3 and later the general one.
        ItemManager.daily_video_reward = FBRemoteConfigManager.GetStringValue(days < 3 ? RemoteConfigKey.daily_video_reward_day123 : RemoteConfigKey.daily_video_reward);
        ItemManager.daily_video_number_stage = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.daily_video_number_stage);
        // The key names count one ahead of this number: 0 and 1 read day12, 2 and 3 read day34,
        // and from 4 on it is day5.
        ItemManager.daily_quest_reward = FBRemoteConfigManager.GetStringValue(days switch
        {
            < 2 => RemoteConfigKey.daily_quest_reward_day12,
            < 4 => RemoteConfigKey.daily_quest_reward_day34,
            _ => RemoteConfigKey.daily_quest_reward_day5,
        });
        if (ItemManager.rate_Slow_Motion == 0)
            ItemManager.rate_Slow_Motion = LeastSlowMotion;
    }

    /// <summary>How many tries each level takes most players before they first win it, and the bounds round that.</summary>
    internal static void BuildFirstWins()
    {
        var parts = ItemManager.first_win_default.Split(',');
        // The shorter side sets the end. Surplus parts are ignored, and levels beyond a short list
        // keep their earlier values. The four arrays of bounds must be at least as long as
        // first_win_level, the only one measured.
        for (var i = 0; i < Math.Min(parts.Length, ItemManager.first_win_level.Length); i++)
        {
            // The invariant culture reads "1.5" alike on every device, also where a comma is the
            // decimal mark. A part that is no number gives 0, and so 0 for the level and its
            // bounds.
            _ = float.TryParse(parts[i], CultureInfo.InvariantCulture, out var tries);
            ItemManager.first_win_level[i] = tries;
            // Each bound is the tries times its own rate: 4 tries at a rate of 0.5 give 2. The
            // rates are read now, so a later change to them counts only after another call.
            ItemManager.first_win_level_min[i] = ItemManager.first_win_rate_min * tries;
            ItemManager.first_win_level_min2[i] = ItemManager.first_win_rate_min2 * tries;
            ItemManager.first_win_level_max[i] = ItemManager.first_win_rate_max * tries;
            ItemManager.first_win_level_max2[i] = ItemManager.first_win_rate_max2 * tries;
        }
    }

    /// <summary>Without a key it is the one of the field's own name.</summary>
    static void Copy(ref int field, RemoteConfigKey? key = null, [CallerArgumentExpression(nameof(field))] string name = "") =>
        field = FBRemoteConfigManager.GetIntValue(key ?? Enum.Parse<RemoteConfigKey>(name.AsSpan(name.LastIndexOf('.') + 1)));
}
