using System.Globalization;

namespace Torvane;

/// <summary>One level of the pass: a gift for everybody, and one for who has bought it.</summary>
public readonly record struct SOBattleReward(PackItem Free, PackItem Paid);

/// <summary>
/// The pass of the month: play and quests earn its experience, and each level has its gifts.
/// Everything is stored by the number of the season, so a new month begins with nothing.
/// </summary>
public static class BattlePassManager
{
    public const int LevelExp = 2000, MaxLevel = 30;

    const string Settled = "PassSettled";

    static SOBattleReward[] rewards;

    /// <summary>By level, from 0.</summary>
    public static SOBattleReward[] soBattleReward => rewards ??=
        [.. TuningTable.Rows("BattlePass").Select(static row => new SOBattleReward(row.Read(0, PackTable.ReadItem), row.Read(1, PackTable.ReadItem)))];

    /// <summary>The first one was August 2022.</summary>
    public static int GetSeasonNumber()
    {
        var now = ItemManager.Now;
        return now.Year * 12 + now.Month - 24271;
    }

    /// <summary>A season is called as its month.</summary>
    public static string GetSeasonName() => Capitals(CultureInfo.GetCultureInfo(Font.Language).DateTimeFormat.MonthNames[ItemManager.Now.Month - 1]);

    /// <summary>Until the next month.</summary>
    public static TimeSpan SeasonLeft => Calendar.Left(Turn.Season);

    public static int GetBattlePassEXP() => DecodeData.Get(GAMESTATE.BATTLE_PASS_EXP_NEW + GetSeasonNumber());

    /// <summary>Earns so much more for the pass of this season.</summary>
    public static void SetBattlePassEXP(int value) => Stored.AddCode(GAMESTATE.BATTLE_PASS_EXP_NEW + GetSeasonNumber(), value);

    public static int GetBattlePassLevel() => LevelIn(GetSeasonNumber());

    static int LevelIn(int season) => Math.Min(DecodeData.Get(GAMESTATE.BATTLE_PASS_EXP_NEW + season) / LevelExp + 1, MaxLevel);

    /// <summary>What was earned since the present level was reached.</summary>
    public static int GetExpCurrent() => GetBattlePassEXP() % LevelExp;

    public static int GetBattlePassBuyed() => DecodeData.Get(GAMESTATE.BATTLE_PASS_BUYED_NEW + GetSeasonNumber());

    public static void SetBattlePassBuyed(int value) => DecodeData.Set(GAMESTATE.BATTLE_PASS_BUYED_NEW + GetSeasonNumber(), value);

    public static bool GetBattleFreeClaimed(int level) => DecodeData.Get(ClaimKey(level, isPaid: false)) != 0;

    public static bool GetBattlePaidClaimed(int level) => DecodeData.Get(ClaimKey(level, isPaid: true)) != 0;

    /// <summary>Whether a gift can be claimed. A level counts from 0.</summary>
    public static bool IsReady(int level, bool isPaid) => IsReady(GetSeasonNumber(), level, isPaid);

    static bool IsReady(int season, int level, bool isPaid) => level < LevelIn(season) && DecodeData.Get(ClaimKey(season, level, isPaid)) == 0
        && (!isPaid || DecodeData.Get(GAMESTATE.BATTLE_PASS_BUYED_NEW + season) == 1 && soBattleReward[level].Paid.Kind != TypeRewardAll.NONE);

    /// <summary>How many gifts can be claimed.</summary>
    public static int Waiting =>
        Enumerable.Range(0, GetBattlePassLevel()).Sum(static level => (IsReady(level, false) ? 1 : 0) + (IsReady(level, true) ? 1 : 0));

    /// <summary>Takes all that wait along with the gift. False where there is nothing to claim.</summary>
    public static bool Claim(int level, bool isPaid) => IsReady(level, isPaid) && Present.Show([.. TakeAll(GetSeasonNumber())]);

    /// <summary>A month has ended, and nobody has looked yet what was reached in it.</summary>
    internal static bool HasRest => WKEncryptedData.GetInt(Settled) != GetSeasonNumber();

    /// <summary>Gives what was reached before this month and not claimed, to who knows of the pass.</summary>
    internal static void GiveRest(Present present)
    {
        var (now, last) = (GetSeasonNumber(), WKEncryptedData.GetInt(Settled));
        WKEncryptedData.SetInt(Settled, now);
        if (ItemManager.PlayerLevel >= UIBattlePass.FromLevel)
            foreach (var gift in Played.Where(season => season >= last && season < now).SelectMany(TakeAll).SelectMany(static taken => taken.Items))
                present.Note(gift.Kind, gift.Amount);
    }

    static IEnumerable<Present> TakeAll(int season) =>
        from level in Enumerable.Range(0, LevelIn(season)) from isPaid in new[] { false, true } where IsReady(season, level, isPaid) select Take(season, level, isPaid);

    static Present Take(int season, int level, bool isPaid)
    {
        DecodeData.Set(ClaimKey(season, level, isPaid), 1);
        var gift = new Present(TransactionSource.BattlePass, DetailSource.BattlePass);
        UpdateProfileBehaviour.OnClaimBattlePass(season, level, isPaid, gift.Token);
        gift.Give([isPaid ? soBattleReward[level].Paid : soBattleReward[level].Free]);
        return gift;
    }

    /// <summary>What the rest of the level costs in crystals.</summary>
    public static int SkipCost => (LevelExp - GetExpCurrent()) / 100;

    /// <summary>False where there are too few crystals.</summary>
    public static bool SkipLevel()
    {
        if (GetBattlePassLevel() >= MaxLevel || !GoldInapp.CheckCrystal(SkipCost))
            return false;
        GoldInapp.UpdateCrystal(-SkipCost, SpendCrystal.BattlePass, "", true, WKUtils.NewId_FromRandomLong(), TransactionSource.BattlePass);
        SetBattlePassEXP(LevelExp - GetExpCurrent());
        return true;
    }

    [Grants(IapStatus.BattlePass)]
    static void Unlock(Purchase purchase)
    {
        const int Energy = 200;
        SetBattlePassBuyed(1);
        ItemManager.SetPVPEnergy(Energy, CollectEnergy.IAP);
        UpdateProfileBehaviour.OnUnlockBattlePass(GetSeasonNumber(), purchase.Token);
        ToastManager.Show(Text("msg_pass_active"));
    }

    /// <summary>
    /// Deletes what old seasons have left. The clock may be ahead for a while: the last two before this one that were played in stay, and so does any that is still
    /// to come, or whose pass was paid for.
    /// </summary>
    [Each(Turn.Day, 81)]
    static void ForgetOldSeasons()
    {
        var keys = WKEncryptedData.encData.strings.Keys;
        int[] seasons = [GetSeasonNumber(), .. Seasons];
        var oldest = Played.Where(static season => season < GetSeasonNumber()).OrderDescending().ElementAtOrDefault(1);
        // A key of an old season may begin like one that stays: level 7 of season 41 is written as level 17 of season 4.
        HashSet<string> kept = [];
        foreach (var season in seasons.Where(season => season >= oldest || DecodeData.Get(GAMESTATE.BATTLE_PASS_BUYED_NEW + season) > 0))
        {
            kept.UnionWith([GAMESTATE.BATTLE_PASS_EXP_NEW + season, GAMESTATE.BATTLE_PASS_BUYED_NEW + season]);
            for (var level = 0; level < MaxLevel; level++)
                kept.UnionWith([ClaimKey(season, level, false), ClaimKey(season, level, true)]);
        }
        string[] families =
        [
            GAMESTATE.BATTLE_PASS_EXP_NEW, GAMESTATE.BATTLE_PASS_BUYED_NEW, GAMESTATE.BATTLE_PASS_FREE_CLAIMED, GAMESTATE.BATTLE_PASS_PAID_CLAIMED,
        ];
        foreach (var key in keys.Where(key => Array.Exists(families, family => key.StartsWith(family, StringComparison.Ordinal)) && !kept.Contains(key)).ToList())
            WKEncryptedData.DeleteKey(key);
    }

    /// <summary>Those of which the store knows.</summary>
    static int[] Seasons =>
    [
        .. from key in WKEncryptedData.encData.strings.Keys
           where key.StartsWith(GAMESTATE.BATTLE_PASS_EXP_NEW, StringComparison.Ordinal)
           select int.TryParse(key.AsSpan(GAMESTATE.BATTLE_PASS_EXP_NEW.Length), CultureInfo.InvariantCulture, out var season) ? season : 0,
    ];

    static int[] Played => Array.FindAll(Seasons, static season => DecodeData.Get(GAMESTATE.BATTLE_PASS_EXP_NEW + season) > 0);

    static string ClaimKey(int level, bool isPaid) => ClaimKey(GetSeasonNumber(), level, isPaid);

    static string ClaimKey(int season, int level, bool isPaid) =>
        string.Create(CultureInfo.InvariantCulture, $"{(isPaid ? GAMESTATE.BATTLE_PASS_PAID_CLAIMED : GAMESTATE.BATTLE_PASS_FREE_CLAIMED)}{season}{level}");
}
