namespace Torvane;

/// <summary>
/// The road from a button of the lobby into a match: may the player fly it,
/// which rooms does the service name, and then the request. Whatever changes the
/// player's equipment for it is taken back when the road ends before the match.
/// </summary>
static class MatchSearch
{
    /// <summary>The rooms to look in when the service names none.</summary>
    static readonly Dictionary<PVPType, int> usual = new()
    {
        [PVPType.PvP1vs1] = 1011, [PVPType.PvP1vs3] = 1012, [PVPType.PvP2vs2] = 1013, [PVPType.PvP1vs1Chat] = 100, [PVPType.PvPCoUp] = 1016,
    };

    const int Usual = 1015;

    /// <summary>By how many steps the search is widened, and within which rooms.</summary>
    static readonly Dictionary<PVPType, (int Entry, int Least, int Most)> ranges = new()
    {
        [PVPType.PvP1vs1] = (0, 69, 368), [PVPType.PvP1vs3] = (1, 369, 1999),
        [PVPType.PvP2vs2] = (2, 7000, int.MaxValue), [PVPType.PVP1vs1ClanTour] = (3, 5000, 6999),
    };

    /// <summary>Tells why not. Before his first duel of two nobody flies anything else.</summary>
    public static bool CheckPlayCondition(int minLevel, int minCP, bool isOfTwo)
    {
        if (ItemManager.PlayerLevel < minLevel)
            ToastManager.Show(Text("msg_require_level", minLevel));
        else if (!RoomManager.CheckConnection())
            return false;
        else if (!isOfTwo && !HasFought)
            ToastManager.Show(Text("text_noti_play_pvp1_first"));
        else
            return CheckPower(minCP);
        return false;
    }

    public static bool HasFought => WKEncryptedData.GetInt("PvP1Played") != 0;

    public static bool CheckPower(int least)
    {
        if (ItemManager.combatPower >= least)
            return true;
        DialogConfirm.Show(Text("txt_cp_at_least_x", Grouped(least)));
        return false;
    }

    public static bool CheckEnergy()
    {
        if (EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyPVP))
            return true;
        PopupBonusEnergy.Show(ItemManager.costEnergyPVP);
        return false;
    }

    /// <summary>Looks for any opponent.</summary>
    public static void QuickPlay(PvPGameConfig config)
    {
        Prepare(config);
        Find(config, filters =>
        {
            config.roomFilters = filters;
            ItemManager.ParsePvPRandomConfig(config);
            Begin(config);
            PvPGameFlowHandler.Instance.QuickPlay(config);
        });
    }

    /// <summary>Opens a room that its code leads to, or enters one.</summary>
    public static void PlayByCode(PvPGameConfig config, bool isNew)
    {
        Prepare(config);
        Find(config, _ =>
        {
            config.roomFilters = RoomManager.CalcDevideCPRange(RoomManager.CalcCPRange());
            Begin(config);
            if (isNew)
                PvPGameFlowHandler.Instance.CreateRoomWithCode(config);
            else
                PvPGameFlowHandler.Instance.JoinRoomWithCode(config);
        }, isCreateOrJoin: !config.IsArranged);
    }

    /// <summary>In the super league all fly with plain looks and all skills.</summary>
    internal static void Prepare(PvPGameConfig config)
    {
        var kind = DuelKind.Of(config.pvpType);
        ItemManager.isPvpFullSkill = config.pvpType == kind.Super;
        if (ItemManager.isPvpFullSkill)
            ItemManager.DisableSkinSuperLeague();
        (ItemManager.pvpMode, ItemManager.createOrJoinRoom) = (kind.Mode, config.password != "");
        ItemManager.BlockRecieptNot();
    }

    static void Begin(PvPGameConfig config)
    {
        var kind = DuelKind.Of(config.pvpType);
        if (kind == DuelKind.Two && config.pvpType != PVPType.PvPCoUp)
            WKEncryptedData.SetInt("PvP1Played", 1);
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(kind.IsOfTeams ? PVPMode.PVPTeam : PVPMode.PVPSingle);
        var mode = config.pvpType == PVPType.PvP1vs1Champion ? ModePlay.PvP2Champion : kind.Report;
        AnalysticManager.PlayMode(mode, 1);
        AnalysticManager.LogEvent_SellectContent(ContentType.Multiplayer, $"{mode}".Replace("PvP", "PVP", StringComparison.Ordinal));
    }

    /// <summary>Gives the rooms in which to look, best first. The callback hears nothing where the service has something to say instead.</summary>
    public static void Find(PvPGameConfig config, Action<int[]> whenFound, bool isCreateOrJoin = false)
    {
        WaitScene.ShowLoading();
        if (!isCreateOrJoin && PVPRandomModeController.isOnline
            && config.pvpType is PVPType.PvP1vs1 or PVPType.PVP1vs1Random or PVPType.PVP1vs3Random)
            DrawShip(whenFound);
        else
            FindRooms(config, whenFound);
    }

    static void FindRooms(PvPGameConfig config, Action<int[]> whenFound)
    {
        ItemManager.CheckResetPVPRandomShip();
        ZelClientLib.RequestMananger.PvPBalanceTraffic(ItemManager.combatPower, (int)config.pvpType, config.betType, PVPDifficultController.Instance.WinPoint,
            PVPFeeManager.VirtualAmount(), PVPFeeManager.IsNoCombatPlay(), PVPFeeManager.IsNoBetPlay(), reply =>
            {
                WaitScene.HideLoading();
                var isAnswered = reply.status == Reply.OK;
                if (isAnswered && Told(reply))
                    PvPGameManager.CheckResetPVPMode();
                else
                    whenFound(isAnswered && reply.idx != -1 ? Widen(config.pvpType, reply.idx, PvpConfig.instance.dRPA) : [usual.GetValueOrDefault(config.pvpType, Usual)]);
            });
    }

    /// <summary>The service draws the ship, too. Without an answer it is one of the player's own.</summary>
    static void DrawShip(Action<int[]> whenFound) => ZelClientLib.RequestMananger.PvPRandomTraffic(reply =>
    {
        WaitScene.HideLoading();
        var own = UserShip.CreateData().getRandomShip(Rand.Range);
        var (filter, ship) = reply.status == Reply.OK && reply.idx != -1 ? (reply.idx, reply.shipId) : (own, own);
        ItemManager.pvpRandomShip = ship - 1;
        whenFound([filter]);
    });

    /// <summary>The own rooms again between each two that are further away.</summary>
    internal static int[] Widen(PVPType type, int own, IReadOnlyList<int> steps)
    {
        List<int> rooms = [own];
        if (!ranges.TryGetValue(type, out var range) || own < range.Least || steps == null || steps.Count <= range.Entry)
            return [own];
        for (var step = 1; step <= steps[range.Entry]; step++)
        {
            if (own - step >= range.Least)
                rooms.Add(own - step);
            if (own + step <= range.Most)
                rooms.Add(own + step);
            rooms.Add(own);
        }
        return [.. rooms];
    }

    /// <summary>True when the service had something to say, and perhaps somewhere to lead.</summary>
    public static bool Told(PvPBalanceTrafficResponse reply)
    {
        var message = string.IsNullOrEmpty(reply.msgCode) ? reply.msg : Text(reply.msgCode);
        if (string.IsNullOrEmpty(message))
            return false;
        if (string.IsNullOrEmpty(reply.actionLink))
            DialogConfirm.Show(message);
        else
            DialogConfirm.Show(message, () => Links.Open(reply.actionLink), static () => { });
        return true;
    }
}
