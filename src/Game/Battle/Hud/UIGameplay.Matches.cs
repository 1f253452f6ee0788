/*
 * Repeats live matches, leaves their rooms, and gives up on an opponent who does not show up. A
 * repeat passes its checks in order: energy, a turn in the league, then the bet, and only then
 * does PvPGameFlowHandler start it. Exits go through LeaveRoomFor, which leaves the room and hands
 * over the step that follows, usually PvPHome. WatchForOpponent starts a single delayed check that
 * ends either in another match or in such an exit.
 */
namespace Torvane;

/// <summary>Leaving, repeating and giving up live matches.</summary>
public partial class UIGameplay
{
    const float OpponentWait = 40;
    /// <summary>
    /// Compared with the starts inclusively: at 4 there is still a turn, at 5 there is none.
    /// </summary>
    const int SuperLeagueTurns = 4;

    /// <summary>A match in a room that has to be left.</summary>
    static bool IsRoomMatch => GameManager.Instance.Mode.SendsAttacks;

    /// <summary>
    /// Clan matches return to the scene that WayBack remembers, and unlisted types to the general
    /// choice.
    /// </summary>
    public static void LoadPvPHome(PvPGameConfig config) => WaitScene.LoadScene(config.pvpType switch
    {
        PVPType.PVPArena => "ArenaHome",
        PVPType.PvP1vs1Clan or PVPType.PVP1vs1ClanTour => WayBack.Here,
        _ => "EndLessChose",
    });

    /// <summary>The same opponent again.</summary>
    public void ClickReplay() => PlayMatchAgain(isReplay: true);

    /// <summary>Another opponent.</summary>
    public void ClickRefind() => PlayMatchAgain(isReplay: false);

    /// <summary>There is energy for another match like this one, and a turn.</summary>
    internal static bool CanPlayAgain(PvPGameConfig config) => EnergyTimeManager.CheckEnoughEnergy(MatchStake.EnergyFor(config)) && HasTurn(config);

    static bool HasTurn(PvPGameConfig config) =>
        config == null || DuelKind.Of(config.pvpType) is var kind && (config.pvpType != kind.Super || kind.Starts <= SuperLeagueTurns);

    static void PlayMatchAgain(bool isReplay)
    {
        var config = PvPGameFlowHandler.Instance.Config;
        var energy = MatchStake.EnergyFor(config);
        // Energy is only checked here, not spent. A shortage keeps the player in the room, whereas
        // a missing turn sends him out of it.
        if (!EnergyTimeManager.CheckEnoughEnergy(energy))
        {
            PopupBonusEnergy.Show(energy);
            return;
        }
        if (!HasTurn(config))
        {
            ToastManager.Show(Text("msg_out_of_turn"));
            LeaveRoomFor(PvPHome);
            return;
        }
        if (isReplay)
        {
            CheckGoldOrCrystal(true);
            return;
        }
        // The search answers through the callback. The filters must be in the config before
        // ItemManager parses it, and the bet is checked last.
        MatchSearch.Find(config, filters =>
        {
            config.roomFilters = filters;
            ItemManager.ParsePvPRandomConfig(config);
            CheckGoldOrCrystal(false);
        });
    }

    /// <summary>
    /// Whatever is not gold is paid in crystals.
    /// </summary>
    static bool CanPayBet(PvPGameConfig config) => config.betType == BetType.Gold ? GoldInapp.CheckGold(config.bet) : GoldInapp.CheckCrystal(config.bet);

    static void CheckGoldOrCrystal(bool isReplay)
    {
        var config = PvPGameFlowHandler.Instance.Config;
        if (CanPayBet(config))
        {
            QuickPlay(isReplay);
            return;
        }
        var text = config.betType == BetType.Gold ? "msg_not_enough_gold_1" : "msg_not_enough_crystal_1";
        DialogConfirm.Show(Text(text, ""), null, () => LeaveRoomFor(PvPHome));
    }

    static void QuickPlay(bool isReplay)
    {
        if (!PvPGameFlowHandler.hasInstance)
            return;
        if (isReplay)
            PvPGameFlowHandler.Instance.Replay();
        else
            PvPGameFlowHandler.Instance.QuickPlayOther();
    }

    internal static void LeaveRoomFor(Action next)
    {
        CrossAdsManager.HideFloatAds();
        PvPGameFlowHandler.Instance.LeaveRoom(next);
    }

    /// <summary>
    /// Without a config the kind of match is unknown, so the general choice is opened.
    /// </summary>
    static void PvPHome()
    {
        if (PvPGameFlowHandler.Instance.Config is { } config)
            LoadPvPHome(config);
        else
            WaitScene.LoadScene("EndLessChose");
    }

    // An opponent who never came

    internal static bool CanFindAnother(PvPGameConfig config) =>
        config is { IsArranged: false, pvpType: not (PVPType.PVPArena or PVPType.PVP1vs1ClanTour) } && CanPayBet(config);

    void WatchForOpponent()
    {
        // The list pattern needs at least two players and takes the second as the opponent; with
        // fewer, nothing is watched.
        if (GameManager.Instance is PvPGameManager { playerInGames: [_, var opponent, ..] } && ItemManager.on_off_checkout_pvp == 1)
            Run(GiveUpWaiting(opponent));
    }

    IEnumerator<Wait> GiveUpWaiting(PVPPlayerInGame opponent)
    {
        yield return OpponentWait;
        // Checked once, after the wait. A wave above 0 shows that the opponent is playing, and an
        // open popup also ends the watch for good.
        if (opponent.waveValue > 0 || PopupManager.Instance.popupStacks.Any(static popup => popup.Alive()))
            yield break;
        MatchStake.GiveBack();
        var config = PvPGameFlowHandler.Instance.Config;
        // Kept now because the dialog's callback runs later. A missing config gives 0.
        var type = config?.pvpType ?? 0;
        // While another match can be found, the mode is reset only if the player leaves. In the
        // other case no match can follow, so it is reset before the dialog opens.
        if (CanFindAnother(config))
            DialogConfirm.Show(MatchStake.NobodyCame("msg_wait_one_player_timeout_find"), PvPGameFlowHandler.Instance.QuickPlayOther, () =>
            {
                PvPGameManager.CheckResetPVPMode();
                LeaveRoomFor(WaitedInVain);
            });
        else
        {
            PvPGameManager.CheckResetPVPMode();
            DialogConfirm.Show(MatchStake.NobodyCame("msg_wait_one_player_timeout"), null, () => LeaveRoomFor(type switch
            {
                PVPType.PvP1vs1Clan => WinClanMatch,
                PVPType.PVP1vs1ClanTour => PvPHome,
                _ => WaitedInVain,
            }));
        }
    }

    static void WaitedInVain()
    {
        // Even without a config, the mode can still tell that this was an arena match.
        if (PvPGameFlowHandler.Instance.Config == null && ItemManager.pvpMode == PvPMode.PVPArena)
            WaitScene.LoadScene("ArenaHome");
        else
            PvPHome();
    }

    static void WinClanMatch()
    {
        // The win is reported before the scene changes.
        ClanRoomManager.WinByAbsence();
        PvPHome();
    }
}
