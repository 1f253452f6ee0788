namespace Torvane;

/// <summary>The names of the clips that screens and battles play.</summary>
public partial class GAMESTATE
{
    // Sounds
    public const string
        SOUND_CLICK_GETCOINDAILY = "daily_gift",
        SOUND_UNLOCK = "Unlock",
        SOUND_UPGRADE = "Upgrade",
        SOUND_CLOSEFORM = "PanelSlide4",
        SOUND_OPENFORM = "PanelSlide3",
        SOUND_SHIPSWITCH = "ShotSwitch",
        SOUND_CLICK = "ClickButtonMachine",
        SOUND_DAILY_START = "dailygift_start",
        SOUND_DAILY_SUCCESS = "daily_gift_success",
        SOUND_DAILYTASK_START = "daily_task_start",
        SOUND_DAILYTASK_SUCCESS = "daily_task_success",
        SOUND_ENEMY_DIE = "Enemy_Die",
        SOUND_EXPLOSE1 = "Grenade_explosion",
        SOUND_COIN = "smb_coin",
        SOUND_SPIN = "quaythuong1",
        SOUND_BOMB = "Bomb+1",
        SOUND_BULLET10 = "Bullet10",
        SOUND_TRANSFORM10 = "Transform10",
        SOUND_MINI_4 = "BulletLaser4",
        SOUND_MINI_5 = "BulletThunder",
        SOUND_MINI_3 = "BulletRocket3",
        SOUND_MINI_FLY = "MiniShipFly",
        SOUND_MINI_1_2 = "YellowShot",
        SOUND_MINI_7 = "BossShot",
        SOUND_BROKEN_GUN = "BrokenGun",
        SOUND_TWIN_LASER = "BulletLaser4",
        SOUND_DANGER = "Danger",
        SOUND_FIRE_DRONE9 = "ShortMissileLaunch",
        SOUND_FIRE_DRONE10 = "MissileLaunch1",
        SOUND_CALL_DRONE10 = "WarningBeep1",
        SOUND_DRONE_SPAWN = "DroneSpawn1",
        SOUND_OPEN_CHEST = "OpenChest",
        SOUND_SHIP11_FIRE = "fire11",
        SOUND_SHIP11_FROST = "frost11",
        SOUND_SHIELD_12 = "ShieldStart1",
        SOUND_CHANGE_SHIP = "ChangeShip",
        SOUND_SHIP13_BLADE = "Ship13Blade",
        SOUND_EVENT_LUCKYDRAW_ROLL = "luckydraw_roll",
        SOUND_EVENT_LUCKYDRAW_MOVE = "luckydraw_move",
        SOUND_EVENT_LUCKYDRAW_MOVESTOP = "luckydraw_movestop",
        SOUND_EVENT_DIAMOND_BOMB = "Bomb2",
        SOUND_BUBBLE_POP = "etfx_explosion_bubble",
        SOUND_STONE_EXPLOSE = "Stone_Explose",
        SOUND_BOSS_WORLD = "SoundBoss",
        SOUND_TELEPORT = "Teleport";

    // Music
    public const string
        MUSIC_MENU1 = "Home 1",
        MUSIC_MENU2 = "Home 2",
        MUSIC_VICTORY2 = "victory2",
        MUSIC_DEFEAT = "Defeat 2",
        MUSIC_CLAN = "BgmClan",
        MUSIC_ARENA = "BgmArena",
        MUSIC_GAMEPLAY1 = "Play 1",
        MUSIC_GAMEPLAY2 = "Play 2",
        MUSIC_GAMEPLAY3 = "Play 3",
        MUSIC_GAMEPLAY4 = "Play 4",
        MUSIC_BOSS_WORLD = "BgBossWorld",
        MUSIC_NOEL = "Noel2";
}
