/*
 * Fills records about the player from the values stored at the moment of the call. The extension
 * blocks add static factories to UserFootprint, UserShip and PvPHistory, which are called on those
 * types themselves. No result is kept, so a record does not follow later changes and a new one has
 * to be made.
 */
namespace Torvane;

/// <summary>Describes the player to the services, in the records that they know.</summary>
static class Snapshots
{
    /// <summary>
    /// The order counts: CreateNewInstance turns this list into the card array position by
    /// position, so CARD_DAMAGE is sent at index 2. A card put in between would shift those after
    /// it.
    /// </summary>
    static readonly string[] cards =
    [
        GAMESTATE.CARD_SHEILD_TIME, GAMESTATE.CARD_SUPER_TIME, GAMESTATE.CARD_DAMAGE,
        GAMESTATE.CARD_POWER, GAMESTATE.CARD_SLOW_BULLET, GAMESTATE.CARD_SLOW_ENEMY,
        GAMESTATE.CARD_BOMB_DAME, GAMESTATE.CARD_DRONE_TIME, GAMESTATE.CARD_QUEST_DROP, GAMESTATE.CARD_LUCKY_SHIP, GAMESTATE.CARD_DRONE_DAMAGE,
        GAMESTATE.CARD_EVOLVE_TIME,
    ];

    extension(UserFootprint)
    {
        // Ships, drones and stones count from 1 in storage and from 0 in the arrays: lPow[0] is
        // read from LIMIT_POWER2 followed by 1, lPow[9] from the same key followed by 10. The
        // stones are not sent by kind, but as one sum in st. The version goes out twice, as text
        // in appVer and as a number in ver.
        public static UserFootprint CreateNewInstance() => new()
        {
            platform = DeviceType.ANDROID, // the services know the game under this name, wherever it runs
            appVer = WKUtils.AppVersion,
            secVer = WKEncryptedData.GetSecurityVersion(),
            ver = UserFootprint.GetIntVersion(WKUtils.AppVersion),
            lPow = Each(10, ship => DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship)),
            sPow = Each(10, ship => DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship)),
            skin = Each(10, ship => ItemManager.GetSkinActive(ship)),
            evolve = Each(10, ship => DecodeData.Get(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship)),
            dPow = Each(SyncDataUtil.MAX_DRONE, drone => DecodeData.Get(GAMESTATE.POWER_MINI_SHIP + drone)),
            card = Array.ConvertAll(cards, card => DecodeData.Get(card)),
            sp = new CombatPowerManager().CalculateStartCP(),
            vip = DecodeData.Get(GAMESTATE.VIP),
            userId = WKMonoAccount.primeAccountId,
            cp = new CombatPowerManager().CalculateTotalCP(),
            maxtrix = WKEncryptedData.GetString("matrix"),
            deviceId = SyncUtils.GetDeviceId(),
            dayPlay = ItemManager.GetDayTotalPlay(),
            cc = FlagManager.GetMyContryCode(),
            gld = DecodeData.Get(GAMESTATE.GOLD),
            cry = DecodeData.Get(GAMESTATE.CRYSTAl),
            st = Each(10, ItemManager.GetEvolveStone).Sum(),
            tkt = ItemManager.GetTicketMiniship(),
            pc = ItemManager.GetPiece(),
            vipP = DecodeData.Get(GAMESTATE.VIP_POINT),
            pvpP = DecodeData.Get(GAMESTATE.PVP_POINT),
            lv = DecodeData.Get(GAMESTATE.LEVEL),
            star = ItemManager.GetAllCurrentStar(),
            sessCnt = ItemManager.GetSessionPlay(),
        };
    }

    extension(UserShip)
    {
        /// <summary>The player's ships, their first three skins and their combat power.</summary>
        public static UserShip CreateData()
        {
            var data = new UserShip();
            var powers = new CombatPowerManager();
            var owned = BonusController.GetUnlockedShips(isForMatch: false);
            // Ships are numbered from 1, while owned and CalculateShipCP count from 0: ship 3 is
            // owned[2], and its power comes from CalculateShipCP(2).
            for (var ship = 1; ship <= owned.Count; ship++)
            {
                // Only the value 1 means owned. Other ships are left out of the record, with their
                // skins.
                if (owned[ship - 1] != 1)
                    continue;
                data.setShip(ship).setPower(ship, powers.CalculateShipCP(ship - 1));
                // The key joins ship and skin without a separator: skin 3 of ship 2 is SKIN
                // followed by 23. Any value but 0 counts as owned. Skin 0 is not reported.
                for (var skin = 1; skin <= 3; skin++)
                    if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") != 0)
                        data.setSkin(ship, skin);
            }
            return data;
        }
    }

    /// <summary>
    /// Parse reads no text: it packs its arguments into a record and adds the id of this device,
    /// not that of the account.
    /// </summary>
    extension(PvPHistory)
    {
        /// <summary>A match as this device has seen it.</summary>
        public static PvPHistory Parse(string optId, BetType betType, int bet, bool win, string matchId) =>
            new() { id = SyncUtils.GetDeviceId(), opId = optId, betType = betType, bet = bet, win = win, mId = matchId };
    }

    /// <summary>
    /// Calls read with 1 up to and including count, and puts the result for n at index n - 1. A
    /// count of 0 gives an empty array.
    /// </summary>
    static int[] Each(int count, Func<int, int> read) => [.. Enumerable.Range(1, count).Select(read)];
}
