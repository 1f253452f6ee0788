using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Tuning of the summons. The lists go by the number of a prize, from 0 to 20.</summary>
public partial class GachaConfig : WKRemoteScriptableObject<GachaConfig>
{
    /// <summary>The fourth, the seventh and the ninth are stones of some ships, the sixteenth any emote, the next one the pilot on sale.</summary>
    public TypeRewardAll[] REWARDS =
    [
        CHRONO_SHARD, GOLD, CRYSTAL, EVOLVE_STONE_1, NORMAL_CHEST, OVERLOAD_BALL,
        EVOLVE_STONE_4, ZAROZED_KEY_PIECE, EVOLVE_STONE_8, TICKET_MATRIX, PIECE, EPIC_CHEST,
        MYTHICAL_CHEST, ZAROZED_KEY, ZAROZED_CHEST, EMOTE_1, RANDOM_PILOT, TWIN_POWER_11, SHIP_COSTUME_VOIDSHADOW_6, SHIP_COSTUME_VOIDSHADOW_12, SKIN_SHIP_115,
    ];

    public int[] REWARD_COUNTS = [3, 2000, 3, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1];

    /// <summary>In percent.</summary>
    public float[] REWARD_RATES = [16, 16, 11, 5, 11, 9, 4, 10, 3, 4, 3, 3, 1.2f, 0.9f, 0.9f, 1, 0.4f, 0.2f, 0.15f, 0.15f, 0.1f];

    /// <summary>From the twelfth on prizes come in pieces.</summary>
    public int[] REQUIRE_EVENT_SKIN_PIECES = [2, 2, 2, 1, 1, 2, 2, 2, 2];

    public int ROLL_COST = 500;

    /// <summary>After so many at the latest a summon brings a legendary, and an immortal one.</summary>
    public int LEGENDARY_ROLLS = 20, IMMORTAL_ROLLS = 50;
}
