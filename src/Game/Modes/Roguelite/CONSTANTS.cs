/*
 * Holds the limits, states and kinds that the mode's battle, map and rewards share.
 */
namespace Torvane.RaduvizoZ;

/// <summary>Numbers and states of the roguelite mode.</summary>
public static class CONSTANTS
{
    /// <summary>
    /// MapRewards divides WAVE_MAX by WAVE_BOSS for its marks: 32 / 8 gives 4. A remainder would
    /// leave the last waves without a mark.
    /// </summary>
    public const int CHAPTER_MAX = 8, WAVE_MAX = 32, WAVE_BOSS = 8;

    /// <summary>What a talent costs that is paid in sapphires.</summary>
    public const int SAPPHIRE_AMOUNT = 10;

    /// <summary>
    /// NONE is -1, so GAME_OVER is 0 and thereby the default of an unset field.
    /// </summary>
    public enum GAMESTATE { NONE = -1, GAME_OVER, PLAYING, START_GAME, PAUSE, WAIT_WIN, WIN, CARD_CHOOSING, CARD_OPENING }

    /// <summary>
    /// A pass reward stays at DISABLE until the chapter is paid. ChapterDataSO then moves it to
    /// CAN_NOT_CLAIM, and on to CAN_CLAIM once its wave is reached.
    /// </summary>
    public enum REWARD_STATES { DISABLE, CAN_NOT_CLAIM, CAN_CLAIM, IS_CLAIMED }

    public enum UI_DATA { ALL, ADS_WATCHING, RAVU_MAP, ENERGY }

    public enum WEAPON_NAME
    {
        NONE, NOVICE_GUN, TECH_MISSILE, TASER_GUN, BLAST_CANNON, FROZEN_GUN, TOXIC_CANNON, WIZARD_SHOTGUN, BLOOD_CANNON, LIGHT_GUN, SLASH_GUN, CRITICAL_SWORD,
    }

    public enum PASSIVE_SKILL
    {
        AMMO_SPEED, SHIP_CORE, REGEN_MODULE, POWERFUL_RECIPE, ENERGY_RECIPE, RANGE_RECIPE, GOLD_COLLECTOR, EFFECT_CORE, NANO_MINE, SPECTRE_PLATE,
        THRILL_OF_THE_HUNT, BATTLE_FURY,
    }

    public enum TALENT_SKILL { STARTER_PACK, REFRESHER, PERFECTIONIST, WEAPON_KIT, BERSERKER }

    public enum BOOSTER { ATTACK }

    public enum DAMAGE_TYPE { HP, ARMOR }
}
