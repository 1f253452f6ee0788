namespace Torvane;

// What a match is about. It is worked out in the waiting room, and settled by the battle that follows.
public partial class RoomManager
{
    /// <summary>PvP points for a win and a loss, and the player's own while the match runs: from its start on those of a loss are gone.</summary>
    public static int winPointEnd, losePointEnd, rankpoint;

    /// <summary>The opponent in a match of two.</summary>
    public static string opponentId;

    /// <summary>By how many percent the enemies grow for who wins much, and how many seconds more pass between two ships for him.</summary>
    public static float impactHPOnWinPercentage, impactAdditionShipCooldown;

    public Label winPoint, losePoint;

    /// <summary>They are there while a sale doubles the win or forgives the loss.</summary>
    public Element boosterX2, boosterZero;

    public PriceTag betAmount, winAmount;

    PVPPointCalculator mPVPPointCalculator;
    bool isPVPPointCalculated;

    PVPPointCalculator Calculator => mPVPPointCalculator ??= new();

    static PvPGameConfig Config => PvPGameFlowHandler.Instance.Config;

    /// <summary>The room is full with one opponent.</summary>
    public void UpdateWinLosePoint(int optPoint, string opponent)
    {
        opponentId = opponent;
        ShowPoints(() =>
        {
            var (range, mine) = (CalcCPRange(), DecodeData.Get(GAMESTATE.PVP_POINT));
            var win = Calculator.GetPVP2WinPoint(range, mine, opponent, optPoint, out var bonus);
            return (win, bonus, Calculator.GetPVP2LosePoint(range, mine, opponent, optPoint));
        });
    }

    /// <summary>The room is full with several.</summary>
    public void UpdateWinLosePoint(int[] ourPoints, string[] opponentIds, int[] optPoint, bool isPvPTeam) => ShowPoints(() =>
    {
        var range = CalcCPRange();
        int bonus;
        return isPvPTeam
            ? (Calculator.GetPVP2Vs2WinPoint(range, ourPoints, opponentIds, optPoint, out bonus),
            bonus, Calculator.GetPVP2Vs2LosePoint(range, ourPoints, opponentIds, optPoint))
            : (Calculator.GetPVP4WinPoint(range, optPoint, opponentIds, out bonus), bonus, Calculator.GetPVP4LosePoint(range, optPoint, opponentIds));
    });

    public void UpdateBetInfo(bool isPvPTeam)
    {
        Show(betAmount, Config.bet);
        Show(winAmount, new PVPFeeManager().CalculateWinAmount(Config, isPvPTeam, ItemManager.createOrJoinRoom, atRoom: true));

        static void Show(PriceTag tag, int amount)
        {
            if (tag == null)
                return;
            tag.Host.SetActive(amount > 0);
            tag.icon.Set(Config.betType == BetType.Gold ? "gold" : "crystal");
            tag.Set(amount);
        }
    }

    /// <summary>Worked out once for each time the room fills. Among friends, in a room with a code, a match is worth no points.</summary>
    void ShowPoints(Func<(int Win, int Bonus, int Lose)> find)
    {
        if (!isPVPPointCalculated)
        {
            isPVPPointCalculated = true;
            ItemManager.boosterX2 = ItemManager.boosterZero = false; // unless this match counts
            var (win, bonus, lose) = string.IsNullOrEmpty(Config.password) && Config.pvpType != PVPType.PvPCoUp ? find() : default;
            // Nobody loses more than he has, and who is far weaker would even gain by losing.
            (winPointEnd, losePointEnd) = (win, Math.Max(0, Math.Min(lose, DecodeData.Get(GAMESTATE.PVP_POINT))));
            if (winPoint != null)
                winPoint.Text = Text("title_win", bonus == 0 ? win : $"{Math.Max(win - bonus, 0)} (+{bonus})");
            if (losePoint != null)
                losePoint.Text = Text("title_lose", losePointEnd);
        }
        foreach (var (part, isShown) in new (Element, bool)[]
        {
            (winPoint, winPointEnd > 0), (losePoint, losePointEnd > 0), (boosterX2, ItemManager.boosterX2), (boosterZero, ItemManager.boosterZero),
        })
            if (part != null)
                part.Host.SetActive(isShown);
    }
}
