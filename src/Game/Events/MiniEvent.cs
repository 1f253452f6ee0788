namespace Torvane;

/// <summary>The kinds of mini events.</summary>
public enum MiniEvent
{
    DRONE_FORCE = 1, INFINITY_STONE, PVP_CHAMPION, BOSS_HUNTER, CONSUME_ENERGY, UNIVERSE_X, LUCKY_LOTTERY, LUCKY_DRAW, MYSTICAL_DIAMOND, DRAGON_NEST,
}
