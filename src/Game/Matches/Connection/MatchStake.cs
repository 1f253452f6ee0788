namespace Torvane;

/// <summary>What the present match costs and brings, in money, energy, PvP points and hearts. The battle's results only show what this has moved.</summary>
public static class MatchStake
{
    static int number;

    /// <summary>What the last match has paid, the own stake included, and in what; below 0 the stake that was lost.</summary>
    public static int Payout { get; private set; }

    public static BetType PayoutType { get; private set; }

    /// <summary>PvP points that the last match has brought, or taken.</summary>
    public static int Points { get; private set; }

    /// <summary>The last match has brought so much that the player plays for nothing today: in the super league, or everywhere.</summary>
    public static bool HasReachedLimit { get; private set; }

    static bool CountsPoints(PVPType type) => type switch
    {
        PVPType.PvP1vs1Clan => ClanConfig.instance.adPPCP,
        PVPType.PVP1vs1ClanTour => ClanConfig.instance.adPPCT,
        _ => true,
    };

    /// <summary>At the beginning of the count before a match. The points of a loss are gone until it is won, or never was.</summary>
    public static void Take(PvPGameConfig config)
    {
        (Payout, Points, HasReachedLimit) = (0, 0, false);
        number = 0;
        if (config.pvpType == PVPType.PvPCoUp)
            return;
        PvPSeason.KeepGifts();
        number = MatchLedger.Stake(config.pvpType,
            (config.betType == BetType.Gold ? "gold" : "crystal", config.bet),
            (config.IsArranged ? "pilots" : "energy", ItemManager.costEnergyPVP),
            ("points", CountsPoints(config.pvpType) ? RoomManager.losePointEnd : 0),
            ("heart", config.pvpType == PVPType.PVPArena ? 1 : 0));
        UpdateProfileBehaviour.OnBetPvp(config.pvpType, config.betType, WKUtils.NewId_FromRandomLong());
    }

    /// <summary>Friends and members of one clan play for the stake alone, and two who fly together for nothing.</summary>
    internal static int EnergyFor(PvPGameConfig config) => config is { IsArranged: true } or { pvpType: PVPType.PvPCoUp } ? 0 : ItemManager.costEnergyPVP;

    public static void Begin() => MatchLedger.Begin(number);

    /// <summary>The match never was. Nothing happens where nothing was taken, or a result stands.</summary>
    public static void GiveBack() => MatchLedger.Settle(number, MatchEnd.Void);

    /// <summary>What the player reads then. Where it took no energy, he has nothing back, or has won a duel of the clan by it.</summary>
    public static string NobodyCame(string text) =>
        EnergyFor(PvPGameFlowHandler.Instance.Config) == 0 ? Text(text) : $"{Text("msg_stake_returned")}\n\n{Text(text)}";

    /// <summary>Pays the winner; true the first time.</summary>
    public static bool Win(PvPGameConfig config)
    {
        var fees = new PVPFeeManager();
        var isTeam = config.pvpType is PVPType.PvP2vs2 or PVPType.PvP2vs2Super;
        if (!MatchLedger.Settle(number, MatchEnd.Won))
            return false;
        (Payout, PayoutType) = (config.bet > 0 ? fees.CalculateWinAmount(config, isTeam, ItemManager.createOrJoinRoom, atRoom: false) : 0, config.betType);
        var isOfClan = config.pvpType == PVPType.PvP1vs1Clan;
        if (config.betType == BetType.Gold)
            GoldInapp.UpdateGold(Payout, isOfClan ? CollectGold.PvPClan : CollectGold.PvP, PVPType.PvP1vs1);
        else
            GoldInapp.UpdateCrystal(Payout, isOfClan ? CollectCrystal.PvPClan : CollectCrystal.PvP,
                $"PVP{config.maxPlayer}Player", true, WKUtils.NewId_FromRandomLong(), TransactionSource.PvP);
        var limits = Limits;
        fees.WinPVP(Payout, config.bet, config.betType);
        HasReachedLimit = Limits != limits;
        Points = CountsPoints(config.pvpType) ? MatchLedger.Move("points", RoomManager.winPointEnd) : 0;
        return true;
    }

    static (bool, bool) Limits => (PVPFeeManager.IsNoCombatPlay(), PVPFeeManager.IsNoBetPlay());

    /// <summary>More of them for the best of a team that has won.</summary>
    public static void AddPoints(int points)
    {
        if (Points > 0)
            Points += MatchLedger.Move("points", points);
    }

    /// <summary>Nothing more is taken; true the first time.</summary>
    /// <param name="end">Abandoned if the player will see no result.</param>
    public static bool Lose(PvPGameConfig config, MatchEnd end = MatchEnd.Lost)
    {
        if (!MatchLedger.Settle(number, end))
            return false;
        (Payout, PayoutType) = (-config.bet, config.betType);
        Points = CountsPoints(config.pvpType) ? -RoomManager.losePointEnd : 0;
        new PVPFeeManager().LosePVP(config.bet, config.betType);
        if (config.maxPlayer == 2 && ItemManager.GetPVPMatchX2() > 0)
            ItemManager.SetPVPMatchX2(-1);
        return true;
    }

    /// <summary>The player or the program left in the midst of a match: it counts as a defeat whose result nobody has seen.</summary>
    [Books]
    static void BookAbandoned(MatchLedger.Row row, MatchEnd end)
    {
        if (end != MatchEnd.Abandoned || row.type == PVPType.PVPSurvival)
            return;
        AchivermentManager.timeWinPVPConsecutive = 0;
        AchivermentManager.Instance.UpdateData();
        ItemManager.SetWinStreak(0);
        if (row.taken.GetValueOrDefault("points") is > 0 and var points)
        {
            CountForToday(-points);
            WKEncryptedData.SetInt(GAMESTATE.PVP_POINT_DISCONNECT_SYNC, -points);
        }
    }

    /// <summary>The stages of the day and the day's race count what a match has changed.</summary>
    public static void CountForToday(int change)
    {
        ItemManager.SetTodayPvPPoint(change);
        if (UpdateProfileBehaviour.GetConfig().aEPTour6)
            PvpTournamentManager.ScorePvpTour(change, (int)PvpTourType.HighestScore);
    }
}
