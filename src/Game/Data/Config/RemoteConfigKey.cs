/*
 * Links code to the tuning values that ZELRemoteConfig holds in a dictionary by JSON member name.
 * ContainKey and GetValue turn a member into text with ToString and look for exactly that text, so
 * case and odd spellings are part of the key. The numbers play no part in the lookup but must stay
 * unique, since ToString can give only one name for a number. GetValue throws for a key that was
 * not received, so ContainKey has to be asked first.
 */
namespace Torvane;

/// <summary>The tuning values of the remote-configuration service. A name is the key on the service: spelling counts.</summary>
public enum RemoteConfigKey
{
    admob_mediation_show_percentage, spend_users_show_ads_handler, show_ads_handler, spend_users_get_crystal_percent,
    not_spend_users_get_crystal_percent, spend_users_get_crystal_downrate, not_spend_users_get_crystal_downrate, spend_users_gold_index,
    not_spend_users_gold_index, inter_video_delay_cycle, not_spend_show_inter_duration, type_best_sale_crystal, first_crystal_price,
    first_starter_pack_price, active_one_time_offer, rate_recommend_popup, starter_pack_group, starter_pack1_type, slow_motion_ratio,
    difficult_affect, pvp_difficult_affect, rate_inapp_endgame_show, show_logic_button_gold_revive, show_video_turn2_revive,
    subscription_controller, show_video_x2reward, win_point_pvp_difficult_config, unlock_endless_level, tutorial_boss_config,
    show_best_sale_crystal_low, spend_user, not_spend_user, max_crystal_bonus_video, offset_percent_gold_revive, rate_DailyTask_X2Reward,
    /// <summary>
    /// Weeky has to stay as it is: a value received as rate_Weeky_X2Reward would not be found after
    /// a rename.
    /// </summary>
    rate_Spin_X2Reward, rate_Weeky_X2Reward, rate_DailyGift_X2Reward, pvp_play_fee, on_off_DailyGift_X2Reward_HotItem,
    on_off_DailyTask_X2Reward_Task3, on_off_DailyTask_X2Reward_Task5, cooldown_Popup_Inapp, on_off_Vip1_LastUpgrade,
    cooldown_First_VideoBonus, cooldown_FreeGold_Video, start_spam_level_inter, cycle_check_spam_inter, spam_inter_rate,
    is_accept_spam_show_inter, day_starterpack, position_subscription_shop, min_sync_game_progress_durarion_in_seconds,
    time_delay_start_show_inter, offset_time_spam_inter, check_vip_for_starterpack, time_grateful, on_off_grateful, on_off_pvp_season,
    rate_sale_or_normal, daily_video_reward, daily_video_number_stage, daily_video_reward_day123, daily_quest_reward_day12,
    daily_quest_reward_day34, daily_quest_reward_day5, on_off_gold_pack, on_off_review, on_off_daily_video_reward, rate_spin_endgame,
    on_off_free_gold, cooldown_video_bonus_gold, time_start_video_bonus_gold, require_evolve_stone, time_offline_free_spin,
    count_spin_endgame_max, care_video_min, care_video_min2, care_video_max, care_video_max2, first_win_rate_min, first_win_rate_min2,
    first_win_rate_max, first_win_rate_max2, first_win_avg, is_change_level_of_defficult_new, data_config_level_of_defficult,
    pvp_limit_bet_remote_40, pvp_limit_bet_remote_60, pvp_limit_bet_remote_gold_ratio, gold_earned_today, crystal_earned_today,
    /// <summary>
    /// Counting from 0, time_save_me_count is 94; the explicit 100 leaves 95 to 99 without a name,
    /// and on_off_invite_friend follows as 101.
    /// </summary>
    stone_earned_today, wave_dont_show_relife_video, time_save_me_count, time_countdowm_energy = 100, on_off_invite_friend,
    on_off_free_today, cp_range, on_off_checkout_pvp, rate_popup_matrix_endgame, free_turn_survival, relife_gold_to_crystal_medium,
    relife_gold_to_crystal_hard, relife_gold_to_crystal_crazy, relife_gold_to_crystal_specialmode, sync_data_capping, on_off_inter_backup,
    /// <summary>
    /// rate_only_save_me_video is 114 and the count resumes at 117, so 115 and 116 have no name. A
    /// member inserted earlier shifts only those up to the next explicit number.
    /// </summary>
    on_off_save_me_video_lv4, rate_only_save_me_video, profile_cache = 117, inter_display, on_off_rewards_ads, inter_capping,
    allow_inter_day,
}
