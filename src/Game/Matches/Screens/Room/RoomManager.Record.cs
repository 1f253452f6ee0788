/*
 * Builds the record by which the other players know this one, from saved values, the running
 * season and the chosen ship. InitLocalPlayerData asks for it, and whether the battle is already
 * loading decides which ship it names. The finished record is returned and also kept in
 * PvPGameManager.localPlayerData, where ShowBoosters later refreshes its boosters.
 */
namespace Torvane;

// What the player publishes of himself.
public partial class RoomManager
{
    /// <summary>
    /// The search for the best ship begins here; ships below it are found only through
    /// ItemManager.startShip.
    /// </summary>
    const int FirstChosenShip = 4;

    /// <summary>The new record is the player's own from now on.</summary>
    /// <param name="isStartLoadingGame">Battles begin with ship 1; before them the best one is shown.</param>
    public static PvPPlayerData CreatePlayerData(int maxPlayer, bool isPvPTeam, bool isStartLoadingGame)
    {
        var name = SyncDataUtil.GetNameUser("NoName");
        // The count runs from 4 up to and including Ships: were that 10, Range(4, 7) would give 4
        // to 10. The highest ship whose stored value decodes to 1 wins; if none does, startShip +
        // 1 is taken, since startShip counts from 0.
        var best = Enumerable.Range(FirstChosenShip, PvPPlayerData.Ships - FirstChosenShip + 1)
            .LastOrDefault(static ship => DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship)) == 1,
            ItemManager.startShip + 1);
        // A ship by chance goes before both other cases, and its index from 0 becomes a number
        // from 1.
        var ship = ItemManager.IsPVPRandomShip() ? ItemManager.pvpRandomShip + 1 : isStartLoadingGame ? 1 : best;
        var skin = GetShipSkinIndex(best - 1);
        if (skin is 3 or 5 or 7)
            skin = 0; // nothing is attacked here
        var (isArena, clan) = (ItemManager.pvpMode == PvPMode.PVPArena, GAMESTATE.clanInfo);
        // The setting for all overrides the player's own flag, which counts only while that
        // setting is off.
        int Hidden(string flag) => PvpConfig.instance.hidePvPInfo ? 1 : WKEncryptedData.GetInt(flag);

        var data = new PvPPlayerData
        {
            id = FiBPvPLeaderBoard.GetOrRandomUserId(),
            name = name,
            cp = ItemManager.combatPower,
            pvpPoint = DecodeData.Get(GAMESTATE.PVP_POINT),
            winPercent = ItemManager.GetPVPSeasonWinrate(),
            countryCode = FlagManager.GetMyContryCode(),
            vip = DecodeData.Get(GAMESTATE.VIP),
            totalUnit = DecodeData.Get(GAMESTATE.CRYSTAl) + (int)new PVPFeeManager().TradeUnit(DecodeData.Get(GAMESTATE.GOLD), BetType.Gold),
            life = maxPlayer == 2 ? 3 : 1,
            ownedShip = ship,
            shipSkill = skin,
            shipSkinLevel = ItemManager.GetPowerSkinShip(best, skin),
            shipCostume = ItemManager.GetShipCostumeUsing(ship),
            unlockedShips = [.. BonusController.GetUnlockedShips(isForMatch: true)],
            pvpShip1SkillDelay = TrapManager.GetShip1Delay(),
            chatSenderID = GAMESTATE.user_id,
            arenaWin = isArena ? PVPArenaControler.GetTotalWin() : -1,
            arenaRemainHeart = isArena ? PVPArenaControler.GetRemainHeart() : -1,
            clanAvatar = clan?.avatar ?? 0,
            clanAvatarVip = clan?.avatarVip ?? 0,
            clanName = clan?.name,
            avaOff = GAMESTATE.Us.offlineAvatar,
            userLv = Inventory.GetUserProfileLevel(),
            winPoint = PVPDifficultController.Instance.WinPoint,
            startLevelBullet = DecodeData.Get(GAMESTATE.CARD_POWER),
            evolveMaxShipLevel = ItemManager.GetShipUnlockEvolve(best),
            isRedTeam = ItemManager.isRedTeam,
            lastHonor = ItemManager.GetLastSeasonTitle(),
            pilot = PilotManager.GetPilotUsing(),
            hideRank = Hidden("hrank"), hideTitle = Hidden("htitle"), hidePoint = Hidden("hpvp"), hideWin = Hidden("hwr"),
        };
        // Boosters are fetched before the record is handed out, so whoever receives it finds them
        // in it.
        data.FetchBoosters();
        return PvPGameManager.localPlayerData = data;
    }
}
