namespace Torvane;

/// <summary>The match that somebody asks for. It holds for the rematch, too.</summary>
public class PvPGameConfig
{
    public PVPType pvpType;
    public int bet;
    public BetType betType;

    /// <summary>In which rooms to look for others, best first. A new room waits under the first.</summary>
    public int[] roomFilters = [];

    public int roomFilterIndex;

    /// <summary>The code of a private room, which is its name; empty for any opponent.</summary>
    public string password = "";

    /// <summary>Two who know each other have arranged a duel: the room has the name of one of them, and nobody else comes. Only a number is a code.</summary>
    public bool IsArranged => password != "" && !int.TryParse(password, out _);

    public int maxPlayer;

    /// <summary>Seconds from the full room to the battle.</summary>
    public int roomDelayTime;

    public int isClan;

    public static PvPGameConfig CreateGameConfig(int maxPlayer, int bet, BetType betType, string pasword, PVPType type, int roomDelayTime, int isClan = 0) => new()
    {
        maxPlayer = maxPlayer, bet = bet, betType = betType, password = pasword, pvpType = type, roomDelayTime = roomDelayTime, isClan = isClan,
    };
}
