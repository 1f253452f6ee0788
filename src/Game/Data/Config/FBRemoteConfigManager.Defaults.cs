/*
 * Pairs RemoteConfigKey entries with fallback values of four kinds: int, float, bool and text.
 * Settings with an inner structure stay text here, as comma-separated lists or JSON, and nothing
 * in this part parses or checks them, so a slip shows only when a reader takes them apart. Two
 * long texts, FirstWins and DifficultyBands, are constants that the table refers to by name.
 * FirstWins goes by position: an entry added or dropped in the middle shifts the levels after it.
 * Its pieces are joined as they stand, so the comma and space closing a piece matter: without them
 * 1.34 and 0.68 would run together as 1.340.68.
 */
namespace Torvane;

// The values that ship with the game.
public static partial class FBRemoteConfigManager
{
    /// <summary>
    /// IsSpendUserGroup compares the value of spend_users_show_ads_handler with this text, and only
    /// an exact match puts the player outside the spending group. The comparison is case-sensitive,
    /// so "Ninnin" would already count as a spender. A new text here must therefore go together
    /// with the values that are served or sent to players: those still carrying the old one would
    /// turn their players into spenders. The table below gives the same text to show_ads_handler
    /// too, which IsSpendUserGroup does not look at, so an edit here changes both defaults.
    /// </summary>
    public const string DEFAUT_SHOW_ADS_HANDLER = "ninnin";

    /// <summary>For each campaign level, the tries before its first win, as most players need them.</summary>
    public const string FirstWins =
        "0.35, 0.46, 0.8, 1.95, 0.74, 0.56, 0.53, 0.68, 0.52, 1.4, 0.63, 0.55, 0.69, 0.56, 1.04, 0.59, 0.6, 0.72, 0.86, 1.34, " +
        "0.68, 0.83, 0.95, 0.83, 1.17, 1, 0.67, 0.98, 0.77, 1.53, 0.72, 0.81, 1.01, 0.77, 1.41, 0.97, 0.87, 0.95, 0.76, 1.61, " +
        "0.84, 1.05, 0.95, 0.91, 1.55, 0.98, 0.92, 1.15, 1.12, 1.93, 1.08, 1.07, 1.24, 1.18, 1.47, 1.32, 0.91, 1.06, 1.24, " +
        "1.99, 1.12, 0.91, 1.23, 1.29, 1.8, 1.36, 1.08, 1.29, 1.24, 2.61, 1.18, 1.4, 1.46, 1.22, 1.99, 1.01, 1.37, 1.34, 1.55, " +
        "3.06, 1.16, 1.23, 1.4, 1.03, 1.94, 1.13, 1.11, 1.08, 1.5, 2.38, 1.21, 1.3, 1.6, 1.13, 2.04, 1.43, 1.64, 1.61, 1.65, " +
        "2.71, 1.38, 1.35, 1.69, 1.75, 1.86, 1.26, 1.3, 1.31, 1.48, 3.27, 1.35, 1.18, 1.47, 1.44, 2.37, 1.85, 1.68, 1.57, 1.64, " +
        "3.55, 1.27, 1.86, 1.79, 1.86, 2.72, 1.54, 1.55, 1.34, 1.73, 2.78, 1.33, 1.44, 1.42, 1.55, 2.02, 1.31, 1.43, 1.4, 1.6, " +
        "2.84, 2, 1.81, 1.46, 1.55, 2.44, 1.65, 1.47, 2.03, 2.15, 3.68, 1.77, 1.47, 1.48, 1.68, 2.44, 2.08, 3.33, 02.06, 0.44, " +
        "0";

    /// <summary>
    /// Three bands of levels, 0 to 50, 51 to 100 and 101 to 160, which meet without gap or overlap
    /// as long as both ends count as inside. Each holds five rows that run from harder to easier,
    /// so their order carries meaning: the third is neutral, with zero changes and a fireRate of
    /// 100, and the last has bullets slower by 1 and a fireRate of 60. The bands differ only in the
    /// hp of their first two rows: 40 and 20, then 30 and 15, then 25 and 15. The compiler does not
    /// check the JSON, so a stray comma surfaces only when it is parsed.
    /// </summary>
    const string DifficultyBands = """
        {
          "PackData": [
            {
              "startLevel": 0, "endLevel": 50, "data": [
                {"hp": 40, "speedBulletChange": 1, "durationJumChange": -0.2, "timeLoopFireChange": -20, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 20, "speedBulletChange": 0.5, "durationJumChange": -0.1, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": 0, "durationJumChange": 0, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": -0.5, "durationJumChange": 0.1, "timeLoopFireChange": 0, "fireRate": 80, "timeMoveChange": 15},
                {"hp": 0, "speedBulletChange": -1, "durationJumChange": 0.2, "timeLoopFireChange": 0, "fireRate": 60, "timeMoveChange": 30}
              ]
            },
            {
              "startLevel": 51, "endLevel": 100, "data": [
                {"hp": 30, "speedBulletChange": 1, "durationJumChange": -0.2, "timeLoopFireChange": -20, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 15, "speedBulletChange": 0.5, "durationJumChange": -0.1, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": 0, "durationJumChange": 0, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": -0.5, "durationJumChange": 0.1, "timeLoopFireChange": 0, "fireRate": 80, "timeMoveChange": 15},
                {"hp": 0, "speedBulletChange": -1, "durationJumChange": 0.2, "timeLoopFireChange": 0, "fireRate": 60, "timeMoveChange": 30}
              ]
            },
            {
              "startLevel": 101, "endLevel": 160, "data": [
                {"hp": 25, "speedBulletChange": 1, "durationJumChange": -0.2, "timeLoopFireChange": -20, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 15, "speedBulletChange": 0.5, "durationJumChange": -0.1, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": 0, "durationJumChange": 0, "timeLoopFireChange": 0, "fireRate": 100, "timeMoveChange": 0},
                {"hp": 0, "speedBulletChange": -0.5, "durationJumChange": 0.1, "timeLoopFireChange": 0, "fireRate": 80, "timeMoveChange": 15},
                {"hp": 0, "speedBulletChange": -1, "durationJumChange": 0.2, "timeLoopFireChange": 0, "fireRate": 60, "timeMoveChange": 30}
              ]
            }
          ]
        }
        """;

    /// <summary>
    /// The literal fixes the type that is boxed: 2 is an int and would fail a test for float, so
    /// fractions carry an f and a whole number meant as a float needs one too. Switches come both
    /// as bool and as 0 or 1. GetBoolValue reads the texts "1" and "true" alike, but GetIntValue
    /// yields 0 for "true", so changing a switch's form means changing its reader. A key entered
    /// twice does not throw, as the later entry silently wins. The inter_capping of 120 inside the
    /// inter_display JSON is separate from the key inter_capping with its 150; editing one leaves
    /// the other.
    /// </summary>
    static readonly Dictionary<RemoteConfigKey, object> defaults = new()
    {
        [RemoteConfigKey.admob_mediation_show_percentage] = 50,
        [RemoteConfigKey.spend_users_show_ads_handler] = DEFAUT_SHOW_ADS_HANDLER,
        [RemoteConfigKey.show_ads_handler] = DEFAUT_SHOW_ADS_HANDLER,
        [RemoteConfigKey.spend_users_get_crystal_percent] = 0.1f,
        [RemoteConfigKey.not_spend_users_get_crystal_percent] = 0.1f,
        [RemoteConfigKey.spend_users_get_crystal_downrate] = 2,
        [RemoteConfigKey.not_spend_users_get_crystal_downrate] = 2,
        [RemoteConfigKey.spend_users_gold_index] = 2,
        [RemoteConfigKey.not_spend_users_gold_index] = 2,
        [RemoteConfigKey.inter_video_delay_cycle] = 1800,
        [RemoteConfigKey.not_spend_show_inter_duration] = 1000,
        [RemoteConfigKey.type_best_sale_crystal] = 1,
        [RemoteConfigKey.first_crystal_price] = 2,
        [RemoteConfigKey.first_starter_pack_price] = 3,
        [RemoteConfigKey.active_one_time_offer] = false,
        [RemoteConfigKey.rate_recommend_popup] = 100,
        [RemoteConfigKey.starter_pack_group] = 2,
        [RemoteConfigKey.starter_pack1_type] = 4,
        [RemoteConfigKey.slow_motion_ratio] = 0.1f,
        [RemoteConfigKey.difficult_affect] = true,
        [RemoteConfigKey.pvp_difficult_affect] = true,
        [RemoteConfigKey.rate_inapp_endgame_show] = 100,
        [RemoteConfigKey.show_logic_button_gold_revive] = 0,
        [RemoteConfigKey.show_video_turn2_revive] = 0,
        [RemoteConfigKey.subscription_controller] = 0,
        [RemoteConfigKey.show_video_x2reward] = 1,
        [RemoteConfigKey.win_point_pvp_difficult_config] = 0,
        [RemoteConfigKey.unlock_endless_level] = 10,
        [RemoteConfigKey.tutorial_boss_config] = 0,
        [RemoteConfigKey.show_best_sale_crystal_low] = 1,
        [RemoteConfigKey.spend_user] = 0,
        [RemoteConfigKey.not_spend_user] = 0,
        [RemoteConfigKey.max_crystal_bonus_video] = 1,
        [RemoteConfigKey.offset_percent_gold_revive] = 5,
        [RemoteConfigKey.rate_DailyTask_X2Reward] = 0,
        [RemoteConfigKey.rate_Spin_X2Reward] = 0,
        [RemoteConfigKey.rate_Weeky_X2Reward] = 0,
        [RemoteConfigKey.rate_DailyGift_X2Reward] = 0,
        [RemoteConfigKey.pvp_play_fee] = 0,
        [RemoteConfigKey.on_off_DailyGift_X2Reward_HotItem] = 0,
        [RemoteConfigKey.on_off_DailyTask_X2Reward_Task3] = 0,
        [RemoteConfigKey.on_off_DailyTask_X2Reward_Task5] = 0,
        [RemoteConfigKey.cooldown_Popup_Inapp] = 600,
        [RemoteConfigKey.on_off_Vip1_LastUpgrade] = 1,
        [RemoteConfigKey.cooldown_First_VideoBonus] = 300,
        [RemoteConfigKey.cooldown_FreeGold_Video] = 1800,
        [RemoteConfigKey.start_spam_level_inter] = 5,
        [RemoteConfigKey.cycle_check_spam_inter] = 1800,
        [RemoteConfigKey.spam_inter_rate] = 100,
        [RemoteConfigKey.is_accept_spam_show_inter] = 0,
        [RemoteConfigKey.day_starterpack] = 2,
        [RemoteConfigKey.position_subscription_shop] = 0,
        [RemoteConfigKey.min_sync_game_progress_durarion_in_seconds] = 300,
        [RemoteConfigKey.time_delay_start_show_inter] = 0,
        [RemoteConfigKey.offset_time_spam_inter] = 100,
        [RemoteConfigKey.check_vip_for_starterpack] = 1,
        [RemoteConfigKey.time_grateful] = 24,
        [RemoteConfigKey.on_off_grateful] = 1,
        [RemoteConfigKey.on_off_pvp_season] = 0,
        [RemoteConfigKey.rate_sale_or_normal] = 100,
        [RemoteConfigKey.daily_video_reward] = "1000,2000,1",
        [RemoteConfigKey.daily_video_number_stage] = "1,5,10",
        [RemoteConfigKey.daily_video_reward_day123] = "1000,2000,4000",
        [RemoteConfigKey.daily_quest_reward_day12] = "500,2000,5000",
        [RemoteConfigKey.daily_quest_reward_day34] = "500,1,2",
        [RemoteConfigKey.daily_quest_reward_day5] = "1000,1,11",
        [RemoteConfigKey.on_off_gold_pack] = 0,
        [RemoteConfigKey.on_off_review] = 1,
        [RemoteConfigKey.on_off_daily_video_reward] = 1,
        [RemoteConfigKey.rate_spin_endgame] = 50,
        [RemoteConfigKey.on_off_free_gold] = 1,
        [RemoteConfigKey.cooldown_video_bonus_gold] = 600,
        [RemoteConfigKey.time_start_video_bonus_gold] = "180,300,420,540,660",
        [RemoteConfigKey.require_evolve_stone] = "200,100,100,150,150,200,250,300,400,500",
        [RemoteConfigKey.time_offline_free_spin] = 43200,
        [RemoteConfigKey.count_spin_endgame_max] = 0,
        [RemoteConfigKey.care_video_min] = 5,
        [RemoteConfigKey.care_video_min2] = 10,
        [RemoteConfigKey.care_video_max] = 30,
        [RemoteConfigKey.care_video_max2] = 50,
        [RemoteConfigKey.first_win_rate_min] = 0.2f,
        [RemoteConfigKey.first_win_rate_min2] = 0.6f,
        [RemoteConfigKey.first_win_rate_max] = 0.9f,
        [RemoteConfigKey.first_win_rate_max2] = 1.2f,
        [RemoteConfigKey.first_win_avg] = FirstWins,
        [RemoteConfigKey.is_change_level_of_defficult_new] = false,
        [RemoteConfigKey.data_config_level_of_defficult] = DifficultyBands,
        [RemoteConfigKey.pvp_limit_bet_remote_40] = 20,
        [RemoteConfigKey.pvp_limit_bet_remote_60] = 30,
        [RemoteConfigKey.pvp_limit_bet_remote_gold_ratio] = 4000,
        [RemoteConfigKey.gold_earned_today] = "5000,10000,30000,50000",
        [RemoteConfigKey.crystal_earned_today] = "0,2,6,20",
        [RemoteConfigKey.stone_earned_today] = "0,2,6,10",
        [RemoteConfigKey.wave_dont_show_relife_video] = 1,
        [RemoteConfigKey.time_save_me_count] = 10,
        [RemoteConfigKey.time_countdowm_energy] = 120,
        [RemoteConfigKey.on_off_invite_friend] = 1,
        [RemoteConfigKey.on_off_free_today] = 1,
        [RemoteConfigKey.cp_range] = "150000, 300000, 600000, 1000000",
        [RemoteConfigKey.on_off_checkout_pvp] = 0,
        [RemoteConfigKey.rate_popup_matrix_endgame] = 10,
        [RemoteConfigKey.free_turn_survival] = 2,
        [RemoteConfigKey.relife_gold_to_crystal_medium] = 0,
        [RemoteConfigKey.relife_gold_to_crystal_hard] = 0,
        [RemoteConfigKey.relife_gold_to_crystal_crazy] = 0,
        [RemoteConfigKey.relife_gold_to_crystal_specialmode] = 0,
        [RemoteConfigKey.sync_data_capping] = 300,
        [RemoteConfigKey.on_off_inter_backup] = 1,
        [RemoteConfigKey.on_off_save_me_video_lv4] = 0,
        [RemoteConfigKey.rate_only_save_me_video] = 0,
        [RemoteConfigKey.profile_cache] = """{"enabled":true,"upload":true,"limit":10000,"perReq":50,"recon":30,"timeout":10,"startLv":10,"backup":1000}""",
        [RemoteConfigKey.inter_display] = """{"enable":false,"session_inter_start":0,"level_inter_start":3,"inter_capping":120}""",
        [RemoteConfigKey.on_off_rewards_ads] = 0,
        [RemoteConfigKey.inter_capping] = 150,
        [RemoteConfigKey.allow_inter_day] = 3,
    };
}
