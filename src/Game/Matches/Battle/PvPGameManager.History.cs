/*
 * Turns a finished match into records and posts them to the service. An ordinary match is read
 * from the flow's controller and config and from the room's points, and goes out twice, as the
 * player's own record and as one of the match; a survival match gets its outcome from the caller
 * and goes out only as the player's own. Both start from OwnRecord, which knows the player's
 * profile, and then add what belongs to the match.
 */
using System.Globalization;

namespace Torvane;

// The match as it will be read later.
public partial class PvPGameManager
{
    const int NoBestShip = 3;

    /// <summary>Tells the service how the match went, and whom the player met.</summary>
    public static void SendUserPvPHistory(bool win)
    {
        var controller = Flow.PVPController;
        // Those who left come first, so DistinctBy keeps that entry when an id is in both lists.
        var others = controller.mDisconnectedPlayerDatas.Concat(controller.mCachedPlayerDatas.Skip(1)).Where(static other => other != null)
            .DistinctBy(static other => other.id).ToArray();
        // Null when there was nobody else, and the record then gets an empty id and zeros. The
        // sort is stable: on equal Reached, one who left goes before one who stayed.
        var best = others.OrderByDescending(static other => other.Reached).FirstOrDefault();
        var mine = controller.LocalPlayer ?? localPlayerData;
        // Signed: with a losePointEnd of 12 a loss stores -12, and 100 points of today go into
        // pvpD as 88.
        var change = win ? RoomManager.winPointEnd : -RoomManager.losePointEnd;
        var record = OwnRecord();
        (record.mId, record.pvpId, record.pvpType) = (matchId, controller.privateKey.ToString(CultureInfo.InvariantCulture), Config.pvpType);
        (record.bet, record.betType, record.playTime, record.win) = (Config.bet, Config.betType, controller.TotalMatchTime, win);
        (record.change, record.pvpD, record.bestSpaceShip) = (change, ItemManager.GetTodayPvPPoint() + change, GAMESTATE.Us.h + 1);
        (record.w, record.wT) = (mine.wave, mine.waveTime);
        (record.oId, record.oW, record.oWT) = (best?.id ?? "", best?.wave ?? 0, best?.waveTime ?? 0);
        // Can name another than oId: after a loss without teams Winners looks only at the cached
        // players, while best may have left.
        record.winIds = [.. Winners(controller, mine, win)];
        // This list and those below run over the same array, so one index is one player in all of
        // them. Filter or sort others, never a single list.
        record.opIds = [.. others.Select(static other => other.id)];
        record.opNames = [.. others.Select(static other => other.name)];
        record.opAvaOff = [.. others.Select(static other => other.avaOff)];
        record.opCp = [.. others.Select(static other => other.cp)];
        record.opCountryCode = [.. others.Select(static other => other.countryCode)];
        // Counts the owned ships before the first gap: 1, 1, 0, 1 gives 2, and a full list its
        // length. A null or empty list gives NoBestShip.
        record.opBestSpaceShip = [.. others.Select(GetBestUnlockShip)];
        record.opUserLv = [.. others.Select(static other => other.userLv)];
        record.oWs = [.. others.Select(static other => other.wave)];
        record.oWTs = [.. others.Select(static other => other.waveTime)];
        SocketManager.MeetUser(record.opIds);
        RequestBehaviour.PostRequest(new StorePvPUserHistoryRequest { record = record });
        RequestBehaviour.PostRequest(new StorePvPHistoryRequest { record = PvPHistory.Parse(record.oId, Config.betType, Config.bet, win, matchId) });
        if (win && PvPGameFlowHandler.isFriend)
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.PvPFriends, ClanConfig.instance.pvpfcp);
    }

    /// <summary>A whole team, the player himself, or the best of those who have stayed.</summary>
    internal static IEnumerable<string> Winners(PVPBaseController controller, PvPPlayerData mine, bool win)
    {
        // Read from the left: whether the teams are the same, compared with win. A win thus picks
        // the own team, a loss everybody outside it.
        if (controller is PVPTeamGameFlowHandler)
            return controller.Everybody.Where(player => player.teamId == mine.teamId == win).Select(static player => player.id);
        // After a loss with nobody else cached this is empty.
        return win
            ? [mine.id]
            : controller.mCachedPlayerDatas.Skip(1).Where(static other => other != null).OrderByDescending(static other => other.Reached).Take(1)
            .Select(static other => other.id);
    }

    /// <param name="rank">The place among all who flew.</param>
    public static void SendSurvivalUserPvPHistory(bool win, int point, string survivalRoomId, int survivalBet, BetType survialBetType, int rank)
    {
        var isMaster = Instance is { isMasterLeague: true };
        // Here bestSpaceShip carries the rank, and a single fixed entry stands for all opponents.
        var record = OwnRecord();
        (record.win, record.change, record.pvpD, record.bestSpaceShip) = (win, point, ItemManager.GetTodayPvPPoint(), rank);
        (record.pvpId, record.bet, record.betType) = (survivalRoomId, survivalBet, survialBetType);
        (record.opIds, record.opNames) = (["idsurvival123"], ["Survival"]);
        (record.opCountryCode, record.opBestSpaceShip, record.opCp, record.opAvaOff) = ([], [], [], []);
        // An unlisted type keeps the value that the new record came with.
        record.pvpType = GAMESTATE.survivalSetting.type switch
        {
            PvPSurvivalType.Survival30 => isMaster ? PVPType.PVPSurvival_Master : PVPType.PVPSurvival,
            PvPSurvivalType.Survival100 => isMaster ? PVPType.PVPSurvival_1vs100_Master : PVPType.PVPSurvival_1vs100,
            PvPSurvivalType.SurvivalSquad => isMaster ? PVPType.PVPSurvival_Squad_Master : PVPType.PVPSurvival_Squad,
            _ => record.pvpType,
        };
        RequestBehaviour.PostRequest(new StorePvPUserHistoryRequest { record = record });
    }

    /// <summary>The ship before the first one that he lacks, from 1.</summary>
    internal static int GetBestUnlockShip(PvPPlayerData player) => player.unlockedShips is not { Length: > 0 } ships ? NoBestShip
        : Array.FindIndex(ships, static owned => owned != 1) is >= 0 and var missing ? missing : ships.Length;

    /// <summary>
    /// A new record at each call, so callers may fill it freely. Without a clan the name is null
    /// and both avatar numbers are 0.
    /// </summary>
    static PvPUserHistory OwnRecord() => new()
    {
        id = FiBPvPLeaderBoard.GetOrRandomUserId(), name = SyncDataUtil.GetNameUser("NoName"),
        avaOff = GAMESTATE.Us.offlineAvatar, cp = ItemManager.combatPower,
        countryCode = WKEncryptedData.GetString("countryCode", "empty"), vip = GAMESTATE.Us.vip, c = GAMESTATE.Us.c, userLv = Inventory.GetUserProfileLevel(),
        clanName = GAMESTATE.clanInfo?.name, clanAvatar = GAMESTATE.clanInfo?.avatar ?? 0,
        clanAvatarVip = GAMESTATE.clanInfo?.avatarVip ?? 0, valideHistory = true, uf = GameContext.Instance.UserFootprint,
    };
}
