namespace Torvane.RaduvizoZ;

/// <summary>Numbers and states of the roguelite mode.</summary>
[StandIn]
public static partial class CONSTANTS
{
    public enum GAMESTATE { GAME_OVER, PLAYING, START_GAME, PAUSE, WAIT_WIN, WIN, CARD_CHOOSING, CARD_OPENING }
}
