namespace Torvane;

/// <summary>Codes of private rooms. Whoever types one knows before he enters what the match costs, and whether it is one of the super league.</summary>
public static class RoomCodeFactory
{
    const int Draws = 100_000;

    /// <summary>By the code's first figures, divided by two; their remainder says whether it is the super league.</summary>
    static readonly (int Coin, BetType Type)[] stakes =
    [
        (0, BetType.Gold), (1000, BetType.Gold), (3000, BetType.Gold), (5000, BetType.Gold), (10_000, BetType.Gold), (3, BetType.Crystal), (4, BetType.Crystal),
        (20_000, BetType.Gold), (1, BetType.Crystal), (2, BetType.Crystal), (2000, BetType.Gold),
    ];

    /// <summary>A new code. A stake that no code can tell becomes none.</summary>
    public static int CoinToRoomCode(int coin, bool superLeague)
    {
        var stake = Math.Max(0, Array.FindIndex(stakes, stake => stake.Coin == coin));
        return (stake * 2 + (superLeague ? 1 : 0)) * Draws + Rand.Range(1, Draws);
    }

    public static int RoomCodeToCoin(int roomCode) => Stake(roomCode).Coin;

    public static BetType ConvertToBetType(int codeRoomJoin) => Stake(codeRoomJoin).Type;

    public static bool IsSuperLeague(int codeRoomJoin) => codeRoomJoin / Draws % 2 == 1;

    static (int Coin, BetType Type) Stake(int code) => stakes.ElementAtOrDefault(code / Draws / 2);
}
