/*
 * Fills the seats from the list of players and works out the stakes once each seat is taken. Each
 * accepted change of player data ends in UpdatePlayerListUI, which either calls ShowStakes or
 * takes the stakes off the screen again. The list begins with the local player, in team matches
 * followed by his mate, and the opponents come after. The match size is the number of seat cards,
 * so list positions and cards must agree.
 */
namespace Torvane;

// Who sits in the room, and what follows from them once it is full.
public partial class RoomManager
{
    void UpdatePlayerListUI(IReadOnlyList<PvPPlayerData> players)
    {
        var own = players.FirstOrDefault()?.id ?? "";
        // An empty own id is not compared, or two records without an id would pass for one
        // account.
        if (own != "" && players.Skip(1).Any(player => player?.id == own))
        {
            Leave(); // the same account on another device
            return;
        }
        var seated = 0;
        // A null record leaves its seat empty just as a missing one does, so neither counts
        // towards a full room.
        foreach (var (seat, card) in playerProfiles.Index())
            if (players.ElementAtOrDefault(seat) is { } player)
            {
                card.SetData(player);
                seated++;
            }
            else
                card.ClearData();
        var isFull = seated == maxPlayer;
        waiting.SetActive(!isFull);
        ojVs.SetActive(isFull && IsInvitedTeams);
        if (isFull)
            ShowStakes(players);
        else
        {
            // Somebody is missing again, so the next full room must work out its points anew;
            // otherwise those against the earlier opponent would stay.
            isPVPPointCalculated = false;
            foreach (var part in new Component[] { winPoint, losePoint, betAmount, winAmount })
                part.Host.SetActive(false);
            ShowLeaveButton();
        }
        if (IsInvitedTeams && players.FirstOrDefault() is { } first)
            SetTeam(first.isRedTeam);
    }

    void ShowStakes(IReadOnlyList<PvPPlayerData> players)
    {
        // With four players a team match leaves the records 2 and 3 as opponents, a match of all
        // against all the records 1 to 3.
        var opponents = players.Skip(isPvPTeam ? 2 : 1).ToArray();
        (optIds, optNames, optAvaOffs) = ([.. opponents.Select(static one => one.id)],
            [.. opponents.Select(static one => one.name)], [.. opponents.Select(static one => one.avaOff)]);
        if (maxPlayer == 2)
            UpdateWinLosePoint(opponents[0].pvpPoint, opponents[0].id);
        else
            UpdateWinLosePoint([.. players.Take(2).Select(static one => one.pvpPoint)], optIds, [.. opponents.Select(static one => one.pvpPoint)], isPvPTeam);
        // Arena and team matches pass an empty list, so no opponent's rating enters the two
        // handicaps.
        int[] ratings = ItemManager.pvpMode == PvPMode.PVPArena || isPvPTeam ? [] : [.. opponents.Select(static one => one.winPoint)];
        impactHPOnWinPercentage = PVPDifficultController.Instance.GetBonusHPPercentage(ratings);
        impactAdditionShipCooldown = PVPDifficultController.Instance.GetBonusCooldownShipDuration(ratings);
        UpdateBetInfo(isPvPTeam);
        // In a replay the way back stays as it was when the room fills.
        if (!ItemManager.isReplayPvP)
            HideLeaveButton();
    }

    /// <summary>The player has armed another booster: the others see it, too.</summary>
    public void ShowBoosters()
    {
        // The controller and PvPGameManager each give a record; both are brought up to date, and
        // the controller's is sent.
        if (Flow.PVPController.LocalPlayer is not { } mine || PvPGameManager.localPlayerData is not { } data)
            return;
        mine.FetchBoosters();
        data.FetchBoosters();
        PvPPlayerEventHandler.Instance.SendSyncData(PvPSyncDataCode.RoomDataChange, PvPPlayerData.CreateData(mine));
    }

    /// <summary>Friends choose their colours; else the player's own team is the blue one.</summary>
    public static string TeamName(bool isMine) =>
        Text(isMine == (IsInvitedTeams && Flow.PVPController.LocalPlayer is { isRedTeam: true }) ? "txt_red_team" : "txt_blue_team");

    /// <summary>
    /// The names follow the local player's record through TeamName, the colours follow the
    /// argument. For a red player, his own team reads red in Danger and the other blue in Cyan.
    /// </summary>
    void SetTeam(bool isRedTeam)
    {
        (txtMyTeam.Text, txtOpTeam.Text) = (TeamName(isMine: true), TeamName(isMine: false));
        (txtMyTeam.Tint, txtOpTeam.Tint) = isRedTeam ? (Ink.Danger, Ink.Cyan) : (Ink.Cyan, Ink.Danger);
    }
}
