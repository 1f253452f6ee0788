namespace Torvane;

/// <summary>
/// The texts under which progress is stored. A stored game is read back under the same texts: never change one, whatever its spelling.
/// "encoded" goes through <see cref="DecodeData"/>, "+ id" is the start of a longer key.
/// </summary>
public partial class GAMESTATE
{
    // Level, currencies, chests and energy
    public const string
        NORMAL_CHEST = "NormalChest",                      // encoded
        EPIC_CHEST = "EpicChest",                          // encoded
        MYTHICAL_CHEST = "MythicalChest",                  // encoded
        MILITARY_CHEST = "MilitaryChest",                  // encoded
        PIECE = "Piece",                                   // encoded
        TICKET = "TicketMiniship",                         // encoded
        SESSION_ON_DAY = "SessionOnDay",                   // + id, integer
        STONE_COLLECT_GAMEPLAY = "IStoneCollectGameplay",  // + id, integer
        STONE_DROP_TODAY = "TSDToday",                     // + id, encoded
        GOLD = "GoldDC",                                   // encoded
        CRYSTAl = "TotalCrystalDC",                        // encoded
        CHRONO_SHARD = "ChronoShardDC",                    // encoded
        LEVEL = "LevelDC",                                 // encoded
        LEVEL_HERO = "LHero",                              // encoded
        PASS_CAMPAIGN = "PassCampaignDC",                  // + id, encoded
        LEVEL_TRIES_CAMPAIGN = "levelTriesCampaign",       // text
        VIP_POINT = "PointVipDC",                          // encoded
        VIP = "VipDC",                                     // encoded
        LEVEL_BOSS = "LevelBossSeeDC",                     // encoded
        REMAIN_VIDEO_ENERGY = "RemainVideoEnergy",         // encoded
        SESSION_PLAY = "SessP",                            // encoded
        Energy_Time = "Timedasd2",                         // encoded
        ENERGY_WAITING = "EnergyWaiting",                  // encoded
        STONE_SURVIVAL_TODAY = "StoneSurToday",            // integer
        IAP_GOLD_TODAY = "IAPGoldToday",                   // integer
        MINI_BOSS_STAGE = "MNBS",                          // encoded
        DAY_GAME_NEW = "DayGameNew",                       // integer
        YEAR_GAME_NEW = "YearGameNew",                     // integer
        BOSS_RUSH_COIN = "BRCOIN",                         // encoded
        EXP_CHEST = "EXPC2",                               // + id, encoded
        OVERLOAD_BALL = "BOSST",                           // encoded
        GOLDEN_LIFE = "GLIFE";                             // encoded

    // Ships, skins, drones, wings and power
    public const string
        STATE_GUN10_ENDLESS = "StateGun10Endless",   // integer
        SUPER_WING = "SuperWing",                    // + id, encoded
        SUPER_WING_STAR = "SuperWingStar",           // + id, encoded
        SUPER_WING_USING = "SuperWingUsing",         // encoded
        SUPER_WING_SHIP_EQUIP = "SPWSE",             // + id, integer
        SUPER_WING_SHIP_EQUIP_PVP = "SPWSEPVP",      // + id, integer
        SELECT_FAVOURITE_SHIP = "FavouriteShip",     // integer
        SELECT_FAVOURITE_SKIN = "FavouriteShin",     // integer
        SHIPSKIN_AUGMENT = "ShSkAu",                 // + id, integer
        SHIPSKIN_AUGMENT_PARTS = "ShSkAuPa",         // text
        MINI_SHIP = "MiniShipDC",                    // + id, encoded
        POWER_MINI_SHIP = "PowerMiniShipDC",         // + id, encoded
        SKIN = "SkinDC",                             // + id, encoded
        LIMIT_POWER = "LimitPowerDC",                // + id, encoded
        LIMIT_POWER2 = "LimitPowerDC2",              // + id, encoded
        POWER_UP_SHIP = "PowerUpShipDC",             // + id, encoded
        POWER_UP_SHIP2 = "PowerUpShipDC2",           // + id, encoded
        PASS_DRONE_MISSION = "PassDroneSpecial",     // + id, encoded
        EVOLVE_STONE = "EStone",                     // + id, encoded
        SHIP_UNLOCK_EVOLVE = "EShip",                // + id, encoded
        DRONE_UNLOCK_EVOLVE = "EDrone",              // + id, encoded
        POWER_SKIN_SHIP = "PowerSkinShip",           // + id, encoded
        SKIN_DRONE = "SNDE",                         // + id, encoded
        SKIN_DRONE_ACTIVE = "SNDEA",                 // + id, encoded
        SKIN_DRONE_POWER = "PSNDE",                  // + id, encoded
        RESET_SKIN4_SHIP210 = "RSSK2104N",           // integer
        TWIN_POWER = "TP2",                          // + id
        SHIP_COSTUME = "SCOST",
        SHIP_COSTUME_USING = "SCOSTU",
        NUM_SPACESHIP = "NumSpaceship",              // + id
        CUSTOMIZER_SETTINGS = "CustomizerSettings";  // text

    // Pilots and co-pilots
    public const string
        PILOT_SQUAD_UNLOCK = "PQUL",           // + id, encoded
        CO_PILOT_USING = "CPUS",               // + id
        CO_PILOT_UNLOCK = "CPUL",              // + id
        PILOT_USING = "PLU",                   // encoded
        PILOT_UNLOCK = "PLUN",                 // + id
        PILOT_ENERGY = "PLEY",                 // + id
        PILOT_EXP = "PLEXP",                   // + id
        PILOT_AUTO_RECHARGE_ENERGY = "PLARE",  // encoded
        ITEM_RECHARGE = "IRE",                 // encoded
        PILOT_TIME_REGEN = "PLR2",             // + id
        PILOT_SALING = "PLS2",                 // + id
        PILOT_SALING_PLUS = "PLS2P",           // + id
        PILOT_EVENT_VERSION = "PLVE7",         // + id
        NEW_VIDEO_RECORD_CD = "NVRC";          // + id

    // Battle items and cards
    public const string
        CARD_SUPER_TIME = "CardTimeSuperDC",                    // encoded
        CARD_DAMAGE = "CardDamageDC",                           // encoded
        CARD_POWER = "CardPowerDC",                             // encoded
        CARD_SLOW_BULLET = "CardSlowBulletDC",                  // encoded
        CARD_SLOW_ENEMY = "CardSlowEnemyDC",                    // encoded
        CARD_SHEILD_TIME = "CardSheildTimeDC",                  // encoded
        CARD_BOMB_DAME = "CardBombDamageDC",                    // encoded
        CARD_DRONE_TIME = "CardDroneTimeDC",                    // encoded
        CARD_QUEST_DROP = "CardQuestDropDC",                    // encoded
        CARD_LUCKY_SHIP = "CardLuckyShipDC",                    // encoded
        CARD_DRONE_DAMAGE = "CardDroneDamageDC",                // encoded
        CARD_EVOLVE_TIME = "CardEvolveTimeDC",                  // encoded
        ITEM_BOMB_THUNDER = "ItemBombThunder",                  // encoded
        ITEM_BOMB_DRAGONFIRE = "ItemBombDragonfire",            // encoded
        ITEM_BOMB_DRAGONFIRE_AUG = "ItemBombDragonfire_Aug",    // integer
        ITEM_SUPPORT_CELESTIALBLESSING = "ItemSuppCB",          // encoded
        ITEM_SUPPORT_CELESTIALBLESSING_AUG = "ItemSuppCB_Aug",  // integer
        ITEM_SHIELD_ICE = "ItemShieldIce",                      // encoded
        ITEM_SHIELD_FIRE = "ItemShieldFire",                    // encoded
        ITEM_SHIELD_LA = "ItemShieldLA",                        // encoded
        ITEM_SHIELD_LA_AUG = "ItemShieldLA_aug";                // integer

    // Expert items, talents, tech tree and chests opened
    public const string
        FIRST_PLAY_CARD = "FirstPlayCard",                  // integer
        FIRST_TIME_TECH = "First_Time_Tech",                // integer
        TECH_POINTS = "Tech_Points",                        // integer
        TECH_UNLOCK = "Tech_Unlock",                        // + id, integer
        TECH_ACTIVE = "Tech_Active",                        // + id, integer
        TECH_UPGRADE_AVAILABLE = "Tech_Upgrade_Available",  // + id, integer
        EXPERT_ITEM = "ExI",                                // text
        EXPERT_EXP_SHIP = "ExExpShip",                      // + id, encoded
        EXPERT_RANK_SHIP = "ExRankShip",                    // + id, encoded
        TALENT_LEVEL = "TLVNEW2",                           // + id, encoded
        COUNT_OPEN_NORMAL = "CountOpenNormal",              // integer
        COUNT_OPEN_EPIC = "CountOpenEpic",                  // integer
        COUNT_OPEN_MYTHICAL = "CountOpenMythical";          // integer

    // Shop, offers, VIP and subscriptions
    public const string
        FIRST_BUY_INAPP = "FirstBuyInapp",                             // encoded
        MONTHLY_SUBSCRIPTION = "Monthly_Subscription",                 // + id, integer
        MONTHLY_SUBSCRIPTION_EXPIRED = "Monthly_Subscription_Expire",  // + id, text
        STARTER_PACK_TIME = "StartPackTime",
        SALE_PACK_TIME = "SalePackTime",
        SET_STARTER_TIME = "SetStarterTime",                           // integer
        COUNT_DAY_SALE_NEW = "CountDaySaleNew",                        // integer
        DAY_RECEIVE_BESTSALE = "DayReceiveBestsale",                   // integer
        DAY_RECEIVE_BESTSALE_OFFLINE = "DayReceiveBestsaleOffline",    // integer
        COUNT_MATRIX_PACK_ENDGAME = "CountMPEG",
        SUB_BATTLE = "SubBattle",                                      // integer
        SUB_BATTLE_NEW = "SubBattleNew",                               // encoded
        TOTAL_DAY_SUB_BATTLE = "TotalDayInBattleSubscription",         // integer
        SET_TIME_DAILY_SALE = "STDS",                                  // + id, integer
        PVP_SALE_WIN = "PVPSALEWIN",                                   // text
        PVP_SALE_LOSE = "PVPSALELOSE",                                 // text
        PVP_SALE_WIN_BUYED = "PVPSALEWINB",                            // encoded
        PVP_SALE_LOSE_BUYED = "PVPSALELOSEB",                          // encoded
        PIGGY_ITEM = "PIGGYITEM",                                      // + id
        PIGGY_EXP = "PIGGYEXP",                                        // encoded
        PIGGY_LEVEL = "PIGGYLEVEL",                                    // encoded
        PIGGY_EXP_EARN = "PIGGYEXPE",                                  // encoded
        FLASH_SALE_GOLD_TIME = "FLGOLDTIME",                           // text
        FLASH_SALE_GOLD_COOLDOWN = "FLGOLDCD",                         // text
        FLASH_SALE_CRYSTAL_TIME = "FLCRYSTALTIME",                     // text
        FLASH_SALE_CRYSTAL_COOLDOWN = "FLCRYSTALCD",                   // text
        FLASH_SALE_PIECE_TIME = "FLSTONETIME",                         // + id, text
        FLASH_SALE_PIECE_COOLDOWN = "FLSTONECD",                       // + id, text
        FLASH_SALE_SKIN_TIME = "FLSTONETIME3",                         // + id
        FLASH_SALE_SKIN_COOLDOWN = "FLSTONECD3",                       // + id
        FLASH_SALE_COOLDOWN = "FSCOOLDOWN3",                           // text
        MONTHLY_SALE_PACK = "MSP",                                     // + id
        MONTHLY_SALE_PILOT = "MSPL",                                   // + id
        TORVANE_SHOP_BUYED = "GSB",                                    // + id, encoded
        REMAIN_HUNTER_SHOP = "RHS",
        REMAIN_STONE_EXCHANGE = "MISE",
        SKIP_ADS_BUYED = "SKB",                                        // encoded
        SHOP_VIDEO_GOLD_CD = "SVGC",                                   // text
        SHOP_VIDEO_CRYSTAL_CD = "SVCC",                                // text
        SHOP_PACK_BUYED_TODAY = "SPBT",
        BESTSALE_PACK_BUYED_TODAY = "BSPBT",                           // encoded
        SALE_PACK_BUYED_TODAY = "SALEPBT",                             // encoded
        SALE_PACK_EVENT_COIN_LAST_2_DAYS_SHOW_TODAY = "SALEPECL2DST",  // encoded
        START_PACK_3DAY = "SP3D",                                      // encoded
        RAID_SHOP_ZAROZED_SALE = "RSHSL",                              // encoded
        CLAN_GOLD_BUYED = "CGB";                                       // + id

    // Rewarded videos and spending totals
    public const string
        SPIN_ENDGAME_SUCCESS = "ISpinEndSuccess",               // integer
        SPIN_ENDLESS_SUCCESS = "ISpinEndLessSuccess",           // integer
        BONUS_VIDEO_SUCCESS = "IBonusVideoSuccess",             // integer
        COUNT_VIDEO_BONUS_SUCCESS = "ICountBonusVideoSuccess",  // integer
        COUNT_DOWN_SPINENDLESS = "CountDownSpinEndless",        // text
        DAILY_VIDEO_WATCHED = "DailyVideoWatched",              // encoded
        DAILY_VIDEO_CLAIMED = "DailyVideoClaimed",              // + id, encoded
        VIDEO_RECORD_TOTAL = "VideoRecordToday",                // + id, integer
        VIDEO_REMAIN_TODAY = "VideoRemainToday",
        CRYSTAL_VIDEO = "CVideo",                               // + id
        VIDEO_WATCHED_FIRSTDAY = "VDW1",                        // encoded
        USER_VALUE_IAP = "UVI",                                 // encoded
        NUM_VIDEO_TORVANE = "NVG",                              // + id, encoded
        NEW_VIDEO_ENERGY_CD = "NVEC",
        TOTAL_GOLD_SPEND = "TTGS",                              // encoded
        TOTAL_CRYSTAL_SPEND = "TTCS";                           // encoded

    // Live events
    public const string
        EVENT_BOSS_PILOT = "EVB3_2025_T5",                    // + id
        EVENT_STONE_PILOT = "EVS4_2025_T3",                   // encoded
        EVENT_PVP_PILOT = "EVP3_2025_T6",                     // encoded
        EVENT_DRONE_PILOT = "EVD3_2025_T4",                   // + id
        HALLOWEEN_PREMIUM_PASS = "HPPE",
        EVENT_COMPENSATE = "ECOM",
        EVENT_REWARD_PIECES = "EventRewardPieces",
        LETTER_ADS_REMAIN = "LARemain",                       // integer
        LETTER_BUY_REMAIN = "LBRemain",                       // integer
        EVENT_BOOSTER_10 = "EVBO10",                          // + id, integer
        EVENT_BOOSTER_20 = "EVBO20",                          // + id, integer
        EVENT_BOOSTER_VERSION = "EVBOV",                      // integer
        H_EVENT_LUCKYDRAW = "HEventLuckyDraw",
        H_EVENT_LUCKLOTTERY = "HEventLuckLottery",
        H_EVENT_DIAMOND = "HEventMysticalDiamond",
        H_EVENT_DRAGONNEST = "HEDN",
        TIME_OFFLINE_GOLD = "TimOffG",
        MEVENT_COUNT_EXCHANGE = "CountExME2",
        MEVENT_COUNT_EXCHANGE_BOSS = "CountExMEB3",
        MSTONE_COLLECT = "MStoneCollect1",
        MSTONE_QUEST_DONE = "MStoneQuestDone1",
        SUB_EVENT_COIN = "SEC",
        BIG_EVENT_MATRIX = "BEM3",
        BIG_EVENT_STAGE_COLLECTED = "BESC3",
        BIG_EVENT_COUNT_MATRIX13 = "BEC133",
        VIDEO_EVENT_BOSS_CD = "VEBC",
        VIDEO_EVENT_STONE_CD = "VESC",
        VIDEO_EVENT_PVP_CD = "VEPVPC",
        EASTER_EGG = "ETEG3",
        EASTER_EGG_BREAK = "ETEGB3",
        EASTER_EGG_STAGE = "ETEGS3",
        FIRST_BIG_EVENT_OPEN_TIME = "FirstBigEventOpenTime",  // + id
        EVENT_COMBO_BUYED = "ECB",                            // + id
        EVENT_COMBO_FREE = "ECF",                             // + id
        EVENT_TRADER_PACK_BUYED = "ETPB";                     // + id

    // Quests, passes, daily gift and promotions
    public const string
        FIRST_WATCH_SPIN_ENDGAME = "FirstSpinEndgame",                         // integer
        PVP_MASTER_DAILY_CLAIM = "PMEC",                                       // integer
        OWNED_FIRST_ITEM = "OFIE",
        PVP_REWARD_PREMIUM_PASS = "PVP_Reward_Premium_Pass",                   // integer
        BATTLE_PASS_PROGRESS = "BattlePassProgress",                           // + id, encoded
        BATTLE_PASS_CURRENT = "CurrentQuestBattle",                            // + id, encoded
        BATTLE_PASS_BUYED = "BattlePassBuyed",                                 // encoded
        BATTLE_PASS_CLAIMED = "QuestClaimBattlePass",                          // + id, encoded
        BATTLE_PASS_FULL_CLAIMED = "BattleFullClaimed",                        // + id, encoded
        ITEM_WEEKLY_EVENT = "ItemWeekyQuestEvent",                             // + id
        QUEST_SKIN_MATRIX = "QSKM",                                            // encoded
        SYNC_TIME_QUEST = "SYNCTIME2",                                         // integer
        BATTLE_PASS_BUYED_NEW = "BBN4",                                        // + id
        BATTLE_PASS_EXP_NEW = "BEN4",                                          // + id, encoded
        BATTLE_PASS_FREE_CLAIMED = "BBFC4",                                    // + id, text
        BATTLE_PASS_PAID_CLAIMED = "BBPC4",
        RADUVIZOZ_BATTLE_PASS_BUYED_NEW = "UBBN4",                             // + id
        RADUVIZOZ_BATTLE_PASS_EXP_NEW = "UBEN4",                               // + id, text
        RADUVIZOZ_BATTLE_PASS_FREE_CLAIMED = "UBBFC4",
        RADUVIZOZ_BATTLE_PASS_PAID_CLAIMED = "UBBPC4",
        PVP_PASS_PREMIUM_BUY = "PPPB",                                         // + id, integer
        PVP_PASS_MONTH_POINT = "PPMP",
        PVP_PASS_FREE_CLAIMED = "PPFC",
        PVP_PASS_PAID_CLAIMED = "PPPC",
        CLEAREDCAMPAIGN_QUEST_IS_CLAIMED = "ClearedCampaign_Quest_IsClaimed",  // + id, encoded
        CLEAREDCAMPAIGN_TAB_IS_PAID = "ClearedCampaign_Tab_IsPaid",            // + id, encoded
        CONSUME_ENERGY_IS_PAID = "ConsumeEnergy_IsPaid",
        CONSUME_ENERGY_TOTAL_ENERGY = "ConsumeEnergy_Total_Energy",
        COUNTDOWN_WEEKLYQUEST = "CountDownWeekyQuest2",                        // text
        TIME_WEEKLYQUEST = "TimeWeekyQuest",                                   // text
        WAIT_WEEKLYQUEST = "TimeWaittingQuest",                                // text
        WEEK_OF_YEAR = "WOY",                                                  // encoded
        MONTH_OF_YEAR = "MOY",                                                 // encoded
        CLAIMED_DAILY_GIFT = "CLDG",                                           // encoded
        CLAIM_DAILY_QUEST = "CDQ",                                             // + id, encoded
        DAILY_QUEST_PROGRESS = "DQPR",                                         // + id, encoded
        CLAIM_DAILY_QUEST_STAGE = "CDQS",                                      // + id, encoded
        CLAIM_WEEKLY_QUEST = "CWQ",                                            // + id, encoded
        WEEKLY_QUEST_PROGRESS = "WQP",                                         // + id, encoded
        CLAIM_WEEKLY_QUEST_STAGE = "WQS",                                      // + id, encoded
        NEWBIE_EVENT_ACTIVE = "NBA",                                           // encoded
        NEWBIE_EVENT_TIME = "NBT",
        BOSS_RAID_ITEM_SHOP = "BRISP",                                         // + id
        BOSS_RAID_ITEM_SHOP_BUYED = "BRISPB",                                  // + id
        REMAIN_RENEW_RAID_SHOP = "RENEWRS",                                    // + id
        PROMOTION_SHIP = "PRSP",                                               // + id
        PROMOTION_DRONE = "PRDR",                                              // + id
        LETTER_EVENT = "LTEV",                                                 // + id
        LETTER_EVENT_EXCHANGE = "LTEVE",                                       // + id
        LETTER_TOTAL_COLLECTED = "LTTC";                                       // + id

    // Gacha, spins and matrix board
    public const string
        COUNT_DOWN_MATRIX = "CDM",                             // text
        LEGENDARY_REMAINING_ROLL = "lengendaryRemainingRoll",
        IMMORTAL_REMAINING_ROLL = "immortalRemainingRoll",
        MATRIX_CURRENT_ITEM = "MCurrentItem",                  // + id, encoded
        MATRIX_VALUE_ITEM = "MValueItem",
        MATRIX_FREE_TURN = "MFreeTurn",                        // encoded
        MATRIX_PAID_TURN = "MPaidTurn",                        // encoded
        COUNT_OPEN_MATRIX = "CountOpenMatrix",                 // + id
        SPIN_FREE = "SFRE",                                    // integer
        SPIN_REMAIN_TODAY = "SFRE_REMAIN",                     // integer
        VIDEO_SPIN = "SVIDEO",                                 // integer
        NUM_SPIN_EVENT = "NUM_SEVE_2022",
        CONSUME_ENERGY_SPIN = "ECon_2022",
        CLAIM_SPIN_QUEST = "ClaimSpinQ_2022",
        FIRST_SHOW_SPIN_EVENT = "FirstShowSpinE_2022",
        FIRST_SPIN_EVENT = "FSE_2022",                         // integer
        SKIN_MATRIX_SALING = "SMSalingNEW",                    // encoded
        SKIN_MATRIX_COUNT = "SMCountNEW",                      // encoded
        SKIN_MATRIX_BUYED = "SMBuyedN",                        // + id
        DAY_SET_MATRIX = "DAYSM",                              // encoded
        TIME_VIDEO_NORMAL_CHEST = "TVNC4",
        TIME_VIDEO_EPIC_CHEST = "TVEC4",
        TIME_VIDEO_MYTHICAL_CHEST = "TVMC4",
        CLAIM_FREE_SPIN_TODAY = "CFST",                        // + id
        VIDEO_SPIN_TODAY = "VDST";                             // text

    // PvP, seasons and tournaments
    public const string
        hideRank = "hrank",                               // integer
        hideTitle = "htitle",                             // integer
        hidePoint = "hpvp",                               // integer
        hideWinrate = "hwr",                              // integer
        FIRST_PLAY_PVP = "FirstPlayPVP",                  // integer
        CLAIM_STAGE_PVP_REWARD = "ClaimStagePVPReward",   // + id, encoded
        PVP_POINT = "RankPointDC",                        // encoded
        PVP_MATCH_X2 = "PVPMatchX2",                      // encoded
        MAX_PVP_MATCH_X2 = "MaxPVPMatchX2",               // encoded
        PVP_SEASON_DAY = "PvPSeasonDay",                  // encoded
        PVP_SEASON_CLAIMED = "PvPSeasonClaimed",
        PVP_OLD_RANK = "PVPOldRank",                      // encoded
        PVP_OLD_ZONE = "PVPOldZone",                      // encoded
        TIME_PVP_SYSTEM = "TimePS",
        FIRST_PVP_MATCH = "FPVPM",                        // encoded
        TODAY_PVP_POINT = "PPVPToday",                    // encoded
        MATRIX_PVP_TICKET = "MPVPT",                      // encoded
        WIN_STREAK_PVP = "WSPVP",                         // encoded
        CLAIM_WIN_STREAK_PVP = "CWSPVP",
        CURRENT_STAGE_STREAK = "CSSPVP",                  // encoded
        SKIN_USE_PVP = "SkinUsePvP",                      // + id, encoded
        SHIP_USE_PVP = "ShipUsePvP",
        DRONE_SKIN_USE_PVP = "DroneSkinUsePvP",           // + id, encoded
        PVP_POINT_DISCONNECT_SYNC = "PvPDisconnectSync",  // integer
        WING_USE_PVP = "WingUsePvP",                      // encoded
        NEW_PVP_TOTAL_MATCH = "NPVPMatch",                // encoded
        NEW_PVP_WIN_MATCH = "NPVPWinMatch",               // encoded
        REMAIN_SUPER_LEAGUE = "RSPL",                     // + id
        SEASON_JOIN = "SSJ",                              // encoded
        CLAIMED_OLD_SEASON = "NCOSX3",                    // encoded
        SEASON_HISTORY_POINT = "SSHP2",                   // + id
        TOP_1_MASTER = "TOP1MASTER",                      // encoded
        CLAIM_TOP_1_MASTER = "CTOP1MASTER",               // encoded
        SELECTED_REGION = "SelectedPhotonRegion",         // text
        PVP_SAVE_STATE = "PVPSSTATE",                     // integer
        PVP_TOURNAMENT = "PVPTOUR",                       // text
        PVP_LASHIELD_READY = "PVPLASR",                   // integer
        PVP_DRAGONFIREBOMB_READY = "PVPDFSR",             // integer
        PVP_CELESTIALBLESSING_READY = "PVPCBSR";          // integer

    // RaduvizoZ mode
    public const string
        X_COIN = "X_COIN",                                        // encoded
        X_SAPPHIRE = "X_SAPPHIRE",                                // encoded
        X_ENERGY = "X_ENERGY",                                    // encoded
        X_MAP_REWARD_IAP = "RaduvizoZ_IAP",                       // integer
        X_CURRENT_SEASON = "RaduvizoZ_Current_Season",            // encoded
        X_CHAPTER_HIGHEST_WAVE = "X_Chapter_Highest_Wave",        // + id, encoded
        X_CHAPTER_BEST_TIME = "X_Chapter_Best_Time",              // + id, encoded
        X_STATE_CHAPTER_REWARDS = "X_State_Chapter_Rewards",      // + id, encoded
        X_BUY_DAILY_SAPPHIRE = "X_Buy_Daily_Sapphire",            // encoded
        X_WATCH_X_ENERGY_REMAIN = "X_Watch_X_Energy_Remain",      // encoded
        X_WATCH_X_COIN_REMAIN = "X_Watch_X_Coin_Remain",          // encoded
        X_WATCH_X_SAPPHIRE_REMAIN = "X_Watch_X_Sapphire_Remain",  // encoded
        X_WEAPON_UNLOCK = "X_Weapon_Unlock",                      // + id, integer
        X_TALENT_ACTIVE_RIGHT = "X_Talent_Unlock_Right",
        X_TALENT_ACTIVE_LEFT = "X_Talent_Unlock_Left",
        X_TALENT_ACTIVE_MID = "X_Talent_Unlock_Mid",
        X_EQUIP_WEAPON = "X_Equip_Weapon",                        // encoded
        X_WEAPON_NOTI = "X_Weapon_Noti",                          // integer
        X_MAP_NOTI = "X_Map_Noti";                                // integer

    // Boss rush, boss modes, world boss and daily challenge
    public const string
        CLAIM_CHEST_BOSS = "ClaimChestBoss",            // + id, integer
        TIME_BOSS_PLAY_EASY = "CountDownBossEasy",
        TIME_BOSS_PLAY_MEDIUM = "CountDownBossMedium",
        TIME_BOSS_PLAY_HARD = "CountDownBossHard",
        BOSS_MEDAL = "BossMedal",                       // + id
        BOSS_RUSH_LV = "BRLV",                          // encoded
        BOSS_RUSH_MAX_LV = "BRMLV",                     // encoded
        BOSS_RUSH_SHIP = "BRSHIP",                      // encoded
        BOSS_RUSH_DRONE = "BRDRONE",                    // + id, encoded
        BOSS_RUSH_FREE_TURN = "BRFT2",                  // encoded
        BOSS_RUSH_CRYSTAL_TURN = "BRCT2",               // encoded
        BOSS_RUSH_VIDEO_TURN = "BRVT2",                 // encoded
        BOSS_RUSH_SEASON = "BRSS",                      // encoded
        BOSS_RUSH_HIGHEST_LV_BEAT = "BRHLB",            // integer
        BOSS_RUSH_USE_INSTANT = "BRUI",                 // integer
        DAILY_CHALLENGE_TURN = "DCT",                   // + id
        DAILY_CHALLENGE_VIDEO_TURN = "DCVT",            // + id
        DAILY_CHALLENGE_STAR = "DCST",                  // encoded
        DAILY_CHALLENGE_BEST_TIME = "DCBT",             // + id
        DAILY_CHALLENGE_BEST_WAVE = "DCBW",             // + id
        DAILY_CHALLENGE_BEST_STAGE = "DCBS";            // + id

    // First-play flags and home notices
    public const string
        FIRST_PLAY_BOSSWORLD = "FirstPlayBossWorld",      // integer
        FIRST_PLAY_EVENT = "FirstPlayEvent",              // integer
        FIRST_PLAY_TOURNAMENT = "FirstPlayTournament",    // integer
        FIRST_PLAY_BOSS = "FirstPlayBoss",                // integer
        FIRST_PLAY_ENDLESS = "FirstPlayEndless",          // integer
        FIRST_PLAY_CLAN = "FirstPlayClan",                // integer
        COUNT_NOTI_POPUP = "CountNotiPopup",              // + id, integer
        TIME_NOTI_GOLD_FREE = "TimeShowNotiFreeGold",     // float
        TIME_NOTI_SPIN = "TimeShowNotiSpinVideo",         // float
        TIME_NOTI_DAILYQUEST = "TimeShowNotiDailyQuest",  // float
        TIME_NOTI_ACHIVEMENT = "TimeShowNotiAchivement",  // float
        TIME_NOTI_SHOWED = "TimeShowNotiShowed",          // float
        TIME_NOTI_FREE_TODAY = "TimeShowNotiFreeToday",   // float
        COUNT_BEST_SALE_SHOW = "CountBestSaleShow",       // integer
        SUB_BIG_EVENT = "SubBigEvent",
        SUB_OTHER = "OtherSub",
        SHOW_SUB_ONETIME = "ShowSubOneTime",              // + id
        FROZEN_GIFT_SHOW = "FrozenShow",                  // + id
        SOCIAL_SHOW = "TSOSHOW2";                         // + id

    // Account, cloud save and social
    public const string
        PREID_SAVE_GAME = "impSaveData",
        EMOTE = "#EMJ@",                  // text marker of emotes in chat
        BLIST = "blist",                  // text
        PSUMF = "psumf",                  // text
        OTHERUSERS = "otherusers",        // text
        COMPRESS_DATA = "#Cv1#";          // text marker of the cloud-save record

    // Others
    public const string
        PREF_CLAIM_DAILY_QUEST = "ClaimDailyQuest",
        PREF_CLAIM_ITEM_QUEST = "ClaimItemQuest",
        PREF_ITEM_QUEST_PROGRESS = "ItemQuestProgress",
        PREF_ITEM_QUEST_ID = "ItemQuestId",
        CURRENT_QUEST_ONLINE = "CurrentQuestOnline",
        X2_QUEST_ONLINE = "X2QuestOnline",
        STATE_QUEST_ONLINE = "StateQuestOnline",
        TYPE_ITEM_CLAIMED = "TypeItemClaimed",
        VALUE_ITEM_CLAIMED = "ValueItemClaimed",
        BUY_BATTLEPASS = "BPass",
        CONSUME_ENERGY_QUEST_IS_CLAIMED = "ConsumeEnergy_Quest_IsClaimed",
        STARTER_PACK_BUYED = "StarterPackBuyed",
        SHOW_TIME_STARTERPACK = "IShowTimeStarterpack",
        SHOW_TIME_BESTSALE = "IShowTimeBestSale",
        SHOW_TIME_SALE = "IShowTimeSale",                                   // + id, integer
        SHOW_TIME_NOTSALE = "IShowTimeNotSale",                             // + id, integer
        REMAIN_BUY_ENERGY = "RemainBuyEnergy",
        SALE_PACK_EVENT_COIN_LAST_2_DAYS = "SALEPECL2D",                    // + id, encoded
        DAILY_VIP_CLANPOINT = "DVClanPoint",
        DAILY_VIP_CLANGOLD = "DVClanGold",
        TECH_STATS = "Tech_Stats",
        TECH_POINTS_SPENT = "Tech_Points_Spent",
        X_ENERGY_REGEN_CD = "X_ENERGY_REGEN_CD",
        X_WATCH_X_ENERGY_CD = "X_Watch_X_Energy_Cd",
        X_WATCH_X_COIN_CD = "X_Watch_X_Coin_Cd",
        X_WATCH_X_SAPPHIRE_CD = "X_Watch_X_Sapphire_Cd",
        X_BUY_DAILY_SAPPHIRE_CD = "X_Buy_Daily_Sapphire_Cd",
        X_TALENT_LOCK_RIGHT = "X_Talent_Lock_Right",
        X_TALENT_LOCK_LEFT = "X_Talent_Lock_Left",
        X_TALENT_LOCK_MID = "X_Talent_Lock_Mid",
        CLAIM_HALLOWEEN = "HPCE",                                           // + id, integer
        CLAIM_HALLOWEEN_PREMIUM = "HPPCE",                                  // + id, integer
        CLAIM_TASK_HALLOWEEN = "HTCE",                                      // + id, integer
        HALLOWEEN_TASK = "HTE",                                             // + id, integer
        CURRENT_BIG_EVENT_VERSION = "CurrentBigEventVersion",
        MINI_EVENT_PVP_CLAIM = "MINI_EVENT_PVP_CLAIM",                      // + id, integer
        MINI_EVENT_PVP_COIN = "MPVPC",                                      // + id, integer
        MINI_EVENT_PVP_VIDEO = "MPVPV",                                     // + id, integer
        MINI_EVENT_PVP_LIMIT_EXCHANGE = "MPVPLE",                           // + id, integer
        SLOT_EVENT_PROGRESS = "SEP",                                        // + id, encoded
        CLAIM_PVP_TODAY = "CPVPToday",
        CLAIM_PVP_TODAY_PREMIUM = "CPVPTodayPremium",
        PVP_SEASON_REWARD = "PvPSeasonReward",
        PVP_OLD_RANK_GLOBAL = "PVPOldRankGlobal",
        PVP_OLD_ZONE_GLOBAL = "PVPOldZoneGlobal",
        OP_DEFEATED_1VS1 = "OP_DEFEATED_1VS1",                              // + id, integer
        OP_DEFEATED_1VS3 = "OP_DEFEATED_1VS3",                              // + id, integer
        OP_DEFEATED_2VS2 = "OP_DEFEATED_2VS2",                              // + id, integer
        OP_DEFEATED_SURVIVAL = "OP_DEFEATED_SURVIVAL",                      // + id, integer
        RESET_SKIN4 = "RSSK4N",
        BOSS_RUSH_LIMIT = "BRLM";
}
