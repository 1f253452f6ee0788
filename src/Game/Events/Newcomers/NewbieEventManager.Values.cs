namespace Torvane;

// What modes and screens keep here: promotions, the boss rush and
// its shop, the daily challenge, and the letters of the big event.
// As a rule a setter adds, and 0 gives the starting value back.
public static partial class NewbieEventManager
{
    const int FreeTurns = 2, VideoTurns = 2, CrystalTurns = 10;

    /// <summary>The places of the boss rush's shop whose renewals count: for crystals and for a video.</summary>
    const int Renewals = 2;

    public static readonly PromotionSO promotionSO = new();
    public static readonly BossRushSO bossRushSO = new();
    public static readonly RaidShopSO raidShopSO = new();

    /// <summary>The run that is prepared or flown: its level, the boss by his place in the list, and his kind.</summary>
    public static int bossRushLevel = 1, bossRushNum = 1, bossRushType;

    /// <summary>It was paid with a video.</summary>
    public static bool isBossRushVideo;

    /// <param name="skin">0 is the ship itself.</param>
    public static int GetPromotionShip(int ship, int skin) => DecodeData.Get($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}");
    public static void SetPromotionShip(int ship, int skin, int value) => DecodeData.Set($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}", value);

    /// <param name="skin">0 is the drone itself.</param>
    public static int GetPromotionDrone(int drone, int skin) => DecodeData.Get($"{GAMESTATE.PROMOTION_DRONE}{drone}{skin}");
    public static void SetPromotionDrone(int drone, int skin, int value) => DecodeData.Set($"{GAMESTATE.PROMOTION_DRONE}{drone}{skin}", value);

    public static int GetOverloadBall() => DecodeData.Get(GAMESTATE.OVERLOAD_BALL);

    public static void SetOverloadBall(int value, string bindingToken, TransactionSource source)
    {
        Stored.AddOrClearCode(GAMESTATE.OVERLOAD_BALL, value);
        if (value != 0)
            UpdateProfileBehaviour.OnZarozedAddItem(value, GetOverloadBall(), source, bindingToken, TypeRewardAll.OVERLOAD_BALL);
    }

    // The boss rush

    public static int GetBossRushFreeTurn() => DecodeData.Get(GAMESTATE.BOSS_RUSH_FREE_TURN, FreeTurns);
    public static void SetBossRushFreeTurn(int value) => AddOrRefill(GAMESTATE.BOSS_RUSH_FREE_TURN, value, FreeTurns);

    public static int GetBossRushVideoTurn() => DecodeData.Get(GAMESTATE.BOSS_RUSH_VIDEO_TURN, VideoTurns);
    public static void SetBossRushVideoTurn(int value) => AddOrRefill(GAMESTATE.BOSS_RUSH_VIDEO_TURN, value, VideoTurns);

    public static int GetBossRushCrystalTurn() => DecodeData.Get(GAMESTATE.BOSS_RUSH_CRYSTAL_TURN, CrystalTurns);
    public static void SetBossRushCrystalTurn(int value) => AddOrRefill(GAMESTATE.BOSS_RUSH_CRYSTAL_TURN, value, CrystalTurns);

    public static int GetBossRushLevel() => Math.Min(DecodeData.Get(GAMESTATE.BOSS_RUSH_LV, 1), SyncDataUtil.MAX_BOSS_RAID_LV);

    /// <param name="value">1 is a level more; anything else is the level itself.</param>
    public static void SetBossRushLevel(int value)
    {
        DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, value == 1 ? GetBossRushLevel() + 1 : Math.Max(1, value));
        if (GetMaxBossRushLevel() < GetBossRushLevel())
            SetMaxBossRushLevel(GetBossRushLevel());
    }

    public static int GetMaxBossRushLevel() => Math.Min(DecodeData.Get(GAMESTATE.BOSS_RUSH_MAX_LV), SyncDataUtil.MAX_BOSS_RAID_LV);
    public static void SetMaxBossRushLevel(int value) => DecodeData.Set(GAMESTATE.BOSS_RUSH_MAX_LV, value);

    public static int GetBossRushCoin() => DecodeData.Get(GAMESTATE.BOSS_RUSH_COIN);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetBossRushCoin(int value) => Stored.AddOrClearCode(GAMESTATE.BOSS_RUSH_COIN, value);

    public static int GetBossRushShip() => DecodeData.Get(GAMESTATE.BOSS_RUSH_SHIP);
    public static void SetBossRushShip(int ship) => DecodeData.Set(GAMESTATE.BOSS_RUSH_SHIP, ship);

    public static int GetBossRushDrone(int slot) => Math.Min(DecodeData.Get(GAMESTATE.BOSS_RUSH_DRONE + slot), SyncDataUtil.MAX_DRONE);
    public static void SetBossRushDrone(int slot, int drone) => DecodeData.Set(GAMESTATE.BOSS_RUSH_DRONE + slot, drone);

    /// <summary>The season that the player joined last.</summary>
    public static int GetBossRushSeason() => DecodeData.Get(GAMESTATE.BOSS_RUSH_SEASON, 1);
    public static void SetBossRushSeason(int season) => DecodeData.Set(GAMESTATE.BOSS_RUSH_SEASON, season);

    /// <summary>What a level gives in a league, from 1 to 5.</summary>
    public static int GetRaidCoinByLeague(int league, int level) => bossRushSO.raidCoin.ElementAtOrDefault(league - 1)?[level - 1] ?? 0;

    public static int GetRaidPointByBossLv(int level) => bossRushSO.raidPoint[level - 1];

    // Its shop, which has three places

    /// <summary>What stands there, by its number in <see cref="RaidShopSO.itemSlot"/>.</summary>
    public static int GetItemBRShopSale(int slot) => DecodeData.Get(GAMESTATE.BOSS_RAID_ITEM_SHOP + slot);
    public static void SetItemBRShopSale(int slot, int item) => DecodeData.Set(GAMESTATE.BOSS_RAID_ITEM_SHOP + slot, item);

    public static int GetItemBRShopBuyed(int slot) => DecodeData.Get(GAMESTATE.BOSS_RAID_ITEM_SHOP_BUYED + slot);
    public static void SetItemBRShopBuyed(int slot, int value) => DecodeData.Set(GAMESTATE.BOSS_RAID_ITEM_SHOP_BUYED + slot, value);

    /// <param name="type">0 for crystals, 1 for a video.</param>
    public static int GetRemainRenewRushShop(int type) => WKDebugHotkey.instance != null ? 1 : DecodeData.Get(GAMESTATE.REMAIN_RENEW_RAID_SHOP + type);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetRemainRenewRushShop(int type, int value) => Stored.AddOrClearCode(GAMESTATE.REMAIN_RENEW_RAID_SHOP + type, value);

    /// <summary>The part of a golden ship that is on sale, if any is.</summary>
    public static int GetZarozedPartSaling() => DecodeData.Get(GAMESTATE.RAID_SHOP_ZAROZED_SALE);
    public static void SetZarozedPartSaling(int part) => DecodeData.Set(GAMESTATE.RAID_SHOP_ZAROZED_SALE, part);

    /// <summary>Puts other goods into the shop, each drawn by its share.</summary>
    [Each(Turn.Day, 53)]
    public static void RenewBRShop()
    {
        for (var slot = 0; slot < RaidShopSO.Places; slot++)
        {
            var roll = Rand.Range(0, 100);
            var item = Array.FindIndex(raidShopSO.itemSlot, goods => goods.place == slot && (roll -= goods.rate) < 0);
            SetItemBRShopSale(slot, item);
            SetItemBRShopBuyed(slot, 0);
            if (raidShopSO.itemSlot[item].iconType == TypeRewardAll.ZAROZED_PARTGOLDEN11)
                SetZarozedPartSaling((int)ZarozedManager.GetTargetPiece());
        }
    }

    [Each(Turn.Day, 54)]
    static void RenewTurns()
    {
        for (var type = 0; type < Renewals; type++)
            SetRemainRenewRushShop(type, 0);
        SetBossRushFreeTurn(0);
        SetBossRushCrystalTurn(0);
        SetBossRushVideoTurn(0);
        SetLetterCollected(0);
        for (var mode = 0; mode < 3; mode++)
        {
            SetPlayTurnDC(mode, 0);
            SetVideoTurnDC(mode, 0);
        }
        SetStarDC(0);
        if (UIBossRushShop.hasInstance)
            UIBossRushShop.Instance.SetInfoItem(); // it would sell other goods than it shows
    }

    // The daily challenge, by its planet from 0 to 2

    public static int GetPlayTurnDC(int mode) => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_TURN + mode);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetPlayTurnDC(int mode, int value) => Stored.AddOrClearCode(GAMESTATE.DAILY_CHALLENGE_TURN + mode, value);

    public static int GetVideoTurnDC(int mode) => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_VIDEO_TURN + mode);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetVideoTurnDC(int mode, int value) => Stored.AddOrClearCode(GAMESTATE.DAILY_CHALLENGE_VIDEO_TURN + mode, value);

    public static int GetBestTimeDC(int mode) => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_BEST_TIME + mode);
    public static void SetBestTimeDC(int mode, int value) => DecodeData.Set(GAMESTATE.DAILY_CHALLENGE_BEST_TIME + mode, value);

    public static int GetBestWaveDC(int mode) => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_BEST_WAVE + mode);
    public static void SetBestWaveDC(int mode, int value) => DecodeData.Set(GAMESTATE.DAILY_CHALLENGE_BEST_WAVE + mode, value);

    public static int GetBestStageDC(int mode) => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_BEST_STAGE + mode);
    public static void SetBestStageDC(int mode, int value) => DecodeData.Set(GAMESTATE.DAILY_CHALLENGE_BEST_STAGE + mode, value);

    public static int GetStarDC() => DecodeData.Get(GAMESTATE.DAILY_CHALLENGE_STAR);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetStarDC(int value) => Stored.AddOrClearCode(GAMESTATE.DAILY_CHALLENGE_STAR, value);

    // The letters of the big event that runs

    const int MAX_LETTER = 12, MostLettersADay = 100, LetterPacks = 5;

    internal static string LetterKey => GAMESTATE.LETTER_EVENT + GAMESTATE.version;

    public static int GetLetterNum(int letter) => DecodeData.Get(LetterKey + letter);

    /// <summary>Of all kinds.</summary>
    public static int GetLetters() => Enumerable.Range(0, MAX_LETTER).Sum(GetLetterNum);

    /// <summary>Letters that are spent make room for others on the same day.</summary>
    public static void SetLetterNum(int letter, int value)
    {
        Stored.AddOrClearCode(LetterKey + letter, value);
        EventRest.Spend(LetterKey, -value);
        if (value != 0)
            SetLetterCollected(value);
    }

    /// <summary>The letters that the player has found today.</summary>
    public static int GetLetterCollected() => DecodeData.Get(GAMESTATE.LETTER_TOTAL_COLLECTED + GAMESTATE.version);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetLetterCollected(int value) => Stored.AddOrClearCode(GAMESTATE.LETTER_TOTAL_COLLECTED + GAMESTATE.version, value);

    public static int GetLetterExchange(int pack) => DecodeData.Get($"{GAMESTATE.LETTER_EVENT_EXCHANGE}{GAMESTATE.version}{pack}");
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetLetterExchange(int pack, int value) => Stored.AddOrClearCode($"{GAMESTATE.LETTER_EVENT_EXCHANGE}{GAMESTATE.version}{pack}", value);
    public static int GetTotalLetterExchange() => Enumerable.Range(0, LetterPacks).Sum(GetLetterExchange);

    /// <summary>Gives letters after a battle, and tells them.</summary>
    /// <param name="onClose">Comes in any case.</param>
    public static void ShowRandomLetter(bool isWin, bool isCheat, Action onClose)
    {
        const float ResultCome = 0.5f; // only then can it be seen which place it leaves free
        if (WriteLetters(FindLetters(isWin, isCheat)) is { Length: > 0 } found)
            Tweens.Wait(ToastManager.Instance, ResultCome).Unscaled().Then(() => ToastManager.Show(found));
        onClose?.Invoke();
    }

    /// <summary>None where the event does not run, or the day has brought enough.</summary>
    internal static int[] FindLetters(bool isWin, bool isCheat = false)
    {
        const int TaskOfLetters = 5;
        if (!ItemManager.isCurrentEvent || GetLetterCollected() >= MostLettersADay)
            return [];
        var count = isCheat ? 6 : !isWin ? 1 : BattleMode.Current.Kind switch
        {
            GamePlayMode.Survival => 5,
            GamePlayMode.PVP => 2,
            _ => 3,
        };
        var letters = Enumerable.Range(0, count).Select(static _ => Rand.Range(0, MAX_LETTER)).ToArray();
        foreach (var letter in letters)
            SetLetterNum(letter, 1);
        ItemManager.AddProgressTaskHalloween(TaskOfLetters, count);
        return letters;
    }

    /// <summary>For the battle's result. Who cannot enter the event yet finds them there later, and hears nothing of them now.</summary>
    internal static string WriteLetters(int[] letters) => letters.Length == 0 || ItemManager.PlayerLevel < EventController.FirstLevel
        ? ""
        : Text("txt_letters_found", string.Join(' ', letters.Select(UILetterManager.SignOf)));

    static void AddOrRefill(string key, int value, int full) =>
        DecodeData.Set(key, value == 0 ? full : Math.Min(full, Stored.Sum(DecodeData.Get(key, full), value)));
}
