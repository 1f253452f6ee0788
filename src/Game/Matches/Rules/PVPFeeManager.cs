using static Torvane.WKEncryptedData;

namespace Torvane;

/// <summary>
/// What stakes bring in a day, counted in trade units: a crystal,
/// or some thousand gold. Who wins very much plays for nothing
/// until midnight, first in the super league, then everywhere.
/// </summary>
public partial class PVPFeeManager
{
    const int FEE_TARGET_TRADE_UNIT = 20, PLAY_FEE_PERCENT = 10;
    const string Amount = "pvpVirtualAmount", Matches = "pvpTotalMatch", NoBet = "noBetPlay", NoCombat = "noCombatPlay", NextDay = "pvpDay2";

    /// <summary>Gold for one unit.</summary>
    public int goldRatio = FBRemoteConfigManager.GetIntValue(RemoteConfigKey.pvp_limit_bet_remote_gold_ratio);

    public float virtualAmount = GetFloat(Amount);

    /// <summary>What the player has won in matches today, less what he has lost.</summary>
    public static int VirtualAmount() => (int)GetFloat(Amount);

    public static int TotalMatch() => GetInt(Matches);

    /// <summary>The super league is free of stakes today.</summary>
    public static bool IsNoCombatPlay() => GetInt(NoCombat) == 1;

    /// <summary>All matches are free of stakes today.</summary>
    public static bool IsNoBetPlay() => GetInt(NoBet) == 1;

    /// <summary>Such a match costs nothing today, whatever it was to be about.</summary>
    public static bool IsFree(PVPType type) => IsNoBetPlay() || IsNoCombatPlay() && type == DuelKind.Of(type).Super;

    /// <summary>The moment at which both limits end.</summary>
    public static DateTime GetRemainTimeToPlay()
    {
        var tomorrow = ItemManager.Now.Date.AddDays(1);
        return ItemManager.ReadTimestamp(NextDay, tomorrow) is var next && next < tomorrow ? next : tomorrow;
    }

    [Each(Turn.Day, 62)]
    public static void ResetPastDay()
    {
        SetFloat(Amount, 0);
        foreach (var count in new[] { Matches, NoBet, NoCombat })
            SetInt(count, 0);
        ItemManager.WriteTimestamp(NextDay, ItemManager.Now.Date.AddDays(1));
    }

    public void WinPVP(float payout, int stake, BetType betType) => Settle(TradeUnit(payout - stake, betType));

    public void LosePVP(float amount, BetType betType) => Settle(-TradeUnit(amount, betType));

    public float TradeUnit(float amount, BetType betType) => betType == BetType.Gold ? amount / goldRatio : amount;

    /// <summary>What the winner gets: his own stake and those of the others, less a fee where the room had a code or he has won much.</summary>
    /// <param name="atRoom">Before the match: the fee is what it will be after the win.</param>
    public int CalculateWinAmount(PvPGameConfig config, bool isTeam, bool createOrJoinRoom, bool atRoom)
    {
        var others = isTeam ? 1 : config.maxPlayer - 1;
        if (!isTeam && config.maxPlayer == 2 && ItemManager.GetPVPMatchX2() >= 1)
            others++;
        var pot = config.bet * others;
        var percent = GetPlayFee(createOrJoinRoom, config.betType, atRoom ? virtualAmount + pot / goldRatio : virtualAmount);
        var fee = percent * pot / 100;
        return pot - (config.betType == BetType.Gold ? CellInt(fee) : (int)MathF.Round(fee)) + config.bet;
    }

    public float GetPlayFee(bool createOrJoinRoom, BetType betType, float earned) =>
        createOrJoinRoom || betType == BetType.Gold && earned > FEE_TARGET_TRADE_UNIT ? PLAY_FEE_PERCENT : 0;

    /// <summary>A fee in gold keeps one digit.</summary>
    public int CellInt(float fee)
    {
        const int Most = 100_000;
        if (fee >= Most)
            return Most;
        var unit = 10;
        while (fee >= unit * 10)
            unit *= 10;
        return fee < 10 ? 0 : (int)(fee / unit) * unit;
    }

    void Settle(float units)
    {
        virtualAmount += units;
        SetFloat(Amount, virtualAmount);
        SetInt(Matches, TotalMatch() + 1);
        foreach (var (flag, limit) in new[] { (NoCombat, RemoteConfigKey.pvp_limit_bet_remote_40), (NoBet, RemoteConfigKey.pvp_limit_bet_remote_60) })
            if (virtualAmount >= FBRemoteConfigManager.GetIntValue(limit))
                SetInt(flag, 1);
    }
}
