/*
 * Gathers the player's saved progress into one UserScore and sends it to the service. GetDataUser
 * is the way in: it has ReadUser collect the values, adds the extras and leaves the result in
 * GAMESTATE.Us, from where UpdateLeaderboard and the methods that push board rows take it.
 * CorUpdateLeaderboard repeats the sending. Building the record also writes: ReadUser may clear a
 * saved country and, through CheckHighestScore, note a new best score with its day, which settles
 * ties on the boards.
 */
namespace Torvane;

// The player's own record, as boards and profiles show him. It goes up at the start and then every few minutes, but never out of a battle.
public partial class FirebaseManager
{
    const string Highest = "HighestScore", TimeOfHighest = "timeOfHighest";
    /// <summary>
    /// KeyOfDevice is a length: an account id of 10 characters leaves isFb false, and so does null.
    /// PlainSkin is what LookOf adds a skin's number to, so skin 3 gives 4; numbers up to 7 stay
    /// below Golden.
    /// </summary>
    const int KeyOfDevice = 10, PlainSkin = 1, Golden = 9, ExpertItems = 24;

    static readonly DateTime firstDay = new(2018, 1, 1), lastDay = new(2020, 1, 1);

    /// <summary>
    /// The order is part of the data: the first card becomes the leading digit of listCard, so
    /// moving an entry changes what each digit means to its readers.
    /// </summary>
    static readonly string[] cards =
    [
        GAMESTATE.CARD_SUPER_TIME, GAMESTATE.CARD_DAMAGE, GAMESTATE.CARD_POWER,
        GAMESTATE.CARD_SLOW_BULLET, GAMESTATE.CARD_SLOW_ENEMY, GAMESTATE.CARD_SHEILD_TIME,
        GAMESTATE.CARD_BOMB_DAME, GAMESTATE.CARD_DRONE_TIME, GAMESTATE.CARD_QUEST_DROP,
        GAMESTATE.CARD_LUCKY_SHIP, GAMESTATE.CARD_DRONE_DAMAGE, GAMESTATE.CARD_EVOLVE_TIME,
    ];

    /// <summary>Builds it anew from what is saved, and keeps it as <see cref="GAMESTATE.Us"/>; null for nobody.</summary>
    public static UserScore GetDataUser()
    {
        var us = ReadUser();
        // Augmented is asked first and gives 2; merely unlocked gives 1, neither gives 0.
        us.SetExtra(ItemManager.GetSupportAugmented_CelestialBlessing() ? 2 : ItemManager.GetSupportUnlocked_CelestialBlessing() ? 1 : 0,
            UICustomizer.ToIndexedData());
        // Kept even when null is returned below for want of an account id: PushDataEndless then
        // falls back on it for name and country.
        GAMESTATE.Us = us;
        us.uf = GameContext.Instance.UserFootprint;
        return string.IsNullOrEmpty(us.k) ? null : us;
    }

    /// <summary>Tells the service how the player stands.</summary>
    public static void UpdateLeaderboard()
    {
        if (GetDataUser() is { } us)
            RequestBehaviour.PostRequest(new UpdateLeaderboardRequest { score = us });
    }

    /// <summary>
    /// The loop waits before it sends, because OnBegin has already sent once. The interval is read
    /// from the config anew each turn. An update that falls due while a GameManager exists is held
    /// back frame by frame and goes out once that is gone.
    /// </summary>
    IEnumerator<Wait> CorUpdateLeaderboard()
    {
        while (true)
        {
            yield return Wait.Real(UpdateProfileBehaviour.config.upLeIn);
            while (GameManager.hasInstance)
                yield return Wait.Frame;
            UpdateLeaderboard();
        }
    }

    static UserScore ReadUser()
    {
        const int FirstOfBest = 4, LastOfBest = 10;
        InAppManager.ReCalcVip();
        // GetMyContryCode takes any saved text as the player's own choice, so a saved "unknown"
        // would hide the system's country for good. Emptied, it lets the system answer.
        if (FlagManager.GetSaveCountryCode() == "unknown")
            FlagManager.SaveCountryCode("");
        // The highest owned ship from 4 to 10, or 3 when he has none of these. Owning 5 and 8
        // gives 8, so h becomes 7; later ships do not count here.
        var best = Enumerable.Range(FirstOfBest, LastOfBest - FirstOfBest + 1).LastOrDefault(IsOwned, FirstOfBest - 1);
        var (level, stars) = (DecodeData.Get(GAMESTATE.LEVEL), ItemManager.GetAllCurrentStar());
        var endless = EndlessLevelGenerator.GetTotalPoints(EndlessLevelGenerator.GetSaveMileStone);
        var score = UserScore.WeightOf(level, stars, endless);
        // Must run before the record is filled: ReturnTimeSpan below reads the time that this may
        // write.
        CheckHighestScore(score);
        // Ships and drones 1 to 10 are packed by Code as decimal digits, and those from 11 on
        // follow in the lists ns and nd. Looks of 1, 0 and 4 would make 104. Each value must stay
        // within 0 to 9, or it spills into the digit before it.
        return new()
        {
            n = SyncDataUtil.GetNameUser("---"), k = WKMonoAccount.primeAccountId, nId = WKMonoAccount.numId,
            isFb = WKMonoAccount.primeAccountId is { Length: not KeyOfDevice },
            a = score, b = endless, c = level, d = stars, e = WKEncryptedData.GetInt("CombatPower"),
            f = DecodeData.Get(GAMESTATE.POWER_UP_SHIP + best), g = DecodeData.Get(GAMESTATE.LIMIT_POWER + best), h = best - 1,
            winRate = ItemManager.GetPVPSeasonWinrate(), pvpPoint = DecodeData.Get(GAMESTATE.PVP_POINT), lastSeasonTitle = ItemManager.GetLastSeasonTitle(),
            idCountry = FlagManager.GetMyContryCode(), timeSpan = ReturnTimeSpan(), vip = DecodeData.Get(GAMESTATE.VIP),
            clanName = WKEncryptedData.GetString("ClanName"), clanAvatar = WKEncryptedData.GetInt("ClanAvatar"),
            clanAvatarVip = WKEncryptedData.GetInt("ClanAvatarVip"),
            listSpaceShip = Code(10, LookOf), ns = Each(11, SyncDataUtil.MAX_SHIP, LookOf),
            listCard = Code(cards.Length, static card => DecodeData.Get(cards[card - 1])),
            listMiniShip = (int)Code(10, static drone => DecodeData.Get(GAMESTATE.MINI_SHIP + drone)),
            nd = Each(11, SyncDataUtil.MAX_DRONE, static drone => DecodeData.Get(GAMESTATE.MINI_SHIP + drone) == 1 ? 1 : 0),
            listEvolve = Each(1, SyncDataUtil.MAX_SHIP, static ship => DecodeData.Get(GAMESTATE.SHIP_UNLOCK_EVOLVE + ship)),
            listDroneSkin = Each(1, SyncDataUtil.MAX_DRONE, static drone => Best(6, skin => ItemManager.GetDroneSkin(drone, skin) == 1)),
            listExpertItem = [.. WKExpertItemManager.readyExpertItemInfos.Take(ExpertItems).Select(static item => Inventory.GetTypeItemOwned(item.itemId) + 1)],
            listTalentLevel = Each(0, SyncDataUtil.MAX_TALENT - 1, static talent => ItemManager.GetTalentLevel((TalentID)talent)),
            co = Each(1, SyncDataUtil.MAX_SHIP, ItemManager.GetShipCostumeUsing),
            subs = [.. Enumerable.Range(0, MonthlySubscriptionManager.Packs)
                .Select(static pack => $"sub{pack + 1}|{ItemManager.ConvertUTCtimeToTimestamp(MonthlySubscriptionManager.GetMonthlySubscriptionExpired(pack))}")],
            fvShip = Math.Max(1, WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP)), fvShipSkin = WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SKIN),
            fvWings = ItemManager.GetSuperWingEquip(Math.Max(1, WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP))) + 1,
            pu = PilotManager.GetPilotUsing(), pl = PilotManager.GetPilotLevel(PilotManager.GetPilotUsing()),
            pu1 = PilotManager.GetCoPilotUsing(1), pu2 = PilotManager.GetCoPilotUsing(2),
            userLv = Inventory.GetUserProfileLevel(), br = NewbieEventManager.GetBossRushLevel(), offlineAvatar = WKEncryptedData.GetInt("OfflineAva1"),
        };
    }

    static bool IsOwned(int ship) => DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship)) == 1;

    /// <summary>One digit: 0 for a ship that he lacks, 1 for a plain one, one more for each skin up to his best, 9 for a golden one.</summary>
    static int LookOf(int ship) => !IsOwned(ship) ? 0
        : ZarozedManager.GetZarozedShipLv(ship - 1, TypeZarozedShip.GOLDEN) >= 1 ? Golden
        : PlainSkin + Best(ship <= 10 ? SyncDataUtil.MAX_SKIN_SHIP_NEW : 5, skin => DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1);

    /// <summary>
    /// The highest number owned, not how many: skins 1 and 3 give 3, and none gives 0. Gaps do not
    /// matter.
    /// </summary>
    static int Best(int most, Func<int, bool> isOwned) => Enumerable.Range(1, most).LastOrDefault(isOwned);

    /// <summary>A digit for each, the first one in front.</summary>
    static long Code(int count, Func<int, int> digit) => Enumerable.Range(1, count).Aggregate(0L, (code, number) => code * 10 + digit(number));

    /// <summary>
    /// Both ends count, and entry 0 belongs to first: from 11 to 14 there are four entries, with 11
    /// at the front.
    /// </summary>
    static List<int> Each(int first, int last, Func<int, int> read) => [.. Enumerable.Range(first, last - first + 1).Select(read)];

    /// <summary>Notes a new highest score. Of two with the same, who had it first stands first.</summary>
    internal static void CheckHighestScore(int score)
    {
        var highest = WKEncryptedData.GetInt(Highest);
        // An equal score returns here and keeps its older time. After 500, another 500 changes
        // nothing, while 501 is noted.
        if (highest >= score && highest != 0)
            return;
        // The first score ever noted gets firstDay instead of the present time, and so the best
        // standing in a tie.
        TimeFromToGoogle.WriteTimeStamp(TimeOfHighest, highest == 0 ? firstDay : TimeFromToGoogle.Now);
        WKEncryptedData.SetInt(Highest, score);
        GEttop30 = true; // he stands elsewhere now
    }

    /// <summary>
    /// Whole days from the record to lastDay; the larger number stands first among equal scores. A
    /// record at firstDay gives 730, and one set 366 days after lastDay gives -366.
    /// </summary>
    internal static int ReturnTimeSpan() => (int)(lastDay - TimeFromToGoogle.ReadTimeStamp(TimeOfHighest, firstDay)).TotalDays;
}
