using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The lines of the torvane mission.</summary>
public enum TypeBattleQuest { CAMPAIGN_QUEST, ENDLESS_QUEST, BOSS_QUEST, PVP_QUEST }

/// <summary>A step of a line.</summary>
/// <param name="require">Of the line's whole progress.</param>
/// <param name="reward">The pass gives as much again, and the same once more.</param>
public sealed record MissionStep(TypeBattleQuest type, int require, PackItem reward);

/// <summary>
/// The torvane mission: a week of four lines with four steps each. Each step
/// pays, with the pass three times as much, and half of all steps and all of
/// them open the big gifts. Whoever sees a deed happen counts it here.
/// </summary>
static class OnlineQuestManager
{
    public const int Steps = 4, Gifts = 6, FromLevel = 30;

    const int PassExperience = 100, FirstGiftOfHalf = 5, BossesInPlay = 40;
    const string EndOfSeason = "TimeBattlePass", BossKilled = "BattleBossKilled", LevelOfStart = "LvStartBattle";

    static readonly Terms weeks = new("Mission");

    static readonly MissionStep[] listBattlePass =
    [
        .. TuningTable.Rows("TorvaneMission")
        .Select(static row => new MissionStep(row.Name<TypeBattleQuest>(0), row.Number(1), row.Read(2, PackTable.ReadItem))),
    ];

    /// <summary>By their numbers, from 1 on. Those from the third on, and the last, need the pass.</summary>
    static readonly PackItem[] gifts =
    [
        new(EPIC_CHEST, 1), new(RANDOM_SKIN_SHIP, 1), new(MYTHICAL_CHEST, 1), new(ZAROZED_CHEST, 1),
        new(RANDOM_SKIN_SHIP, 1), new(ZAROZED_KEY_PIECE, 5),
    ];

    /// <summary>The lines of what the game has.</summary>
    public static TypeBattleQuest[] Lines => field ??= [.. Enum.GetValues<TypeBattleQuest>().Where(static type => QuestWay.Of(PlaceOf(type)) != null)];

    /// <summary>When this week's mission ends.</summary>
    public static DateTime End => ItemManager.ReadTimestamp(EndOfSeason, ItemManager.Now);

    public static TimeSpan Left => End - ItemManager.Now;

    public static bool HasPass => GetBattlePassBuyed() == 1;

    /// <summary>Steps that were claimed, in all lines.</summary>
    public static int Complete => Lines.Sum(GetCurrentQuest);

    public static int AllSteps => Lines.Length * Steps;

    /// <summary>What the player can claim.</summary>
    public static int Waiting =>
        Lines.Sum(static type => Enumerable.Range(0, Steps).Count(step => IsReady(type, step))) + Enumerable.Range(1, Gifts).Count(IsGiftReady);

    public static MissionStep StepOf(TypeBattleQuest type, int step) => listBattlePass[(int)type * Steps + step];

    public static GoSceneQuest PlaceOf(TypeBattleQuest type) => type switch
    {
        TypeBattleQuest.CAMPAIGN_QUEST => GoSceneQuest.Campain,
        TypeBattleQuest.ENDLESS_QUEST => GoSceneQuest.Endless,
        TypeBattleQuest.BOSS_QUEST => GoSceneQuest.Boss,
        _ => GoSceneQuest.PVP,
    };

    public static int GetProgress(TypeBattleQuest type) => DecodeData.Get(GAMESTATE.BATTLE_PASS_PROGRESS + (int)type);

    /// <summary>The step in play: as many as were claimed.</summary>
    public static int GetCurrentQuest(TypeBattleQuest type) => Math.Clamp(DecodeData.Get(GAMESTATE.BATTLE_PASS_CURRENT + (int)type), 0, Steps);

    public static int GetBattlePassBuyed() => DecodeData.Get(GAMESTATE.BATTLE_PASS_BUYED);
    public static void SetBattlePassBuyed(int value) => DecodeData.Set(GAMESTATE.BATTLE_PASS_BUYED, value);

    public static bool IsPassClaimed(TypeBattleQuest type, int step) => DecodeData.Get(PassKey(type, step)) == 1;

    /// <summary>The skin whose pieces the big gifts and the last collection quest give.</summary>
    public static int GetSkinCanClaim()
    {
        if (DecodeData.Get(GAMESTATE.QUEST_SKIN_MATRIX) == 0)
        {
            if (ItemManager.GetSkinMatrixSaling() == 0)
                ItemManager.ResetNowDayMatrix();
            SetSkinCanClaim(ItemManager.GetSkinMatrixSaling());
        }
        return DecodeData.Get(GAMESTATE.QUEST_SKIN_MATRIX);
    }

    public static void SetSkinCanClaim(int skin) => DecodeData.Set(GAMESTATE.QUEST_SKIN_MATRIX, skin);

    /// <summary>A line that is done counts no more.</summary>
    public static void Count(TypeBattleQuest type, int value = 1)
    {
        if (GetCurrentQuest(type) < Steps)
            Stored.AddCode(GAMESTATE.BATTLE_PASS_PROGRESS + (int)type, value);
    }

    /// <summary>Each boss counts once a week. Bosses are numbered from 1 on.</summary>
    public static void CountBoss(int boss)
    {
        if (boss < 1 || IsBossCounted(boss) || GetCurrentQuest(TypeBattleQuest.BOSS_QUEST) >= Steps)
            return;
        DecodeData.Set(BossKilled + (boss - 1), 1);
        Count(TypeBattleQuest.BOSS_QUEST);
    }

    public static bool IsBossCounted(int boss) => DecodeData.Get(BossKilled + (boss - 1)) != 0;

    /// <summary>The first one that still counts, or 0.</summary>
    public static int GetBossCanPlay() => Enumerable.Range(1, BossesInPlay).FirstOrDefault(static boss => !IsBossCounted(boss));

    /// <summary>The step itself, or what the pass adds to one that was claimed before.</summary>
    public static bool IsReady(TypeBattleQuest type, int step)
    {
        var current = GetCurrentQuest(type);
        return step == current ? GetProgress(type) >= StepOf(type, step).require : step < current && HasPass && !IsPassClaimed(type, step);
    }

    /// <summary>What the pass adds to a step. Who has pilots gets energy for them where others get stones.</summary>
    public static PackItem RewardOfPass(TypeBattleQuest type, int step)
    {
        var reward = StepOf(type, step).reward;
        var isForPilots = type == TypeBattleQuest.BOSS_QUEST && step == 1
            && Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Any(static pilot => PilotManager.GetPilotUnlock(pilot) != 0);
        return new(isForPilots ? PILOT_ITEM_RECHARGE : reward.Kind, reward.Amount * 2);
    }

    /// <summary>The second and the last step bring a turn of the matrix, too.</summary>
    public static bool HasMatrixTurn(int step) => step % 2 == 1;

    /// <summary>False where there is nothing to claim.</summary>
    public static bool Claim(TypeBattleQuest type, int step) => IsReady(type, step) && Present.Show([Take(type, step)]);

    /// <summary>Every step of every line that waits, in one result.</summary>
    public static bool ClaimAll() =>
        Present.Show([.. from type in Lines from step in Enumerable.Range(0, Steps) where IsReady(type, step) select Take(type, step)]);

    static Present Take(TypeBattleQuest type, int step)
    {
        var present = new Present(TransactionSource.OnlineQuest, DetailSource.OnlineQuest);
        if (step == GetCurrentQuest(type))
        {
            DecodeData.Set(GAMESTATE.BATTLE_PASS_CURRENT + (int)type, step + 1);
            Give(present, type, step, StepOf(type, step).reward, isOfPass: false);
        }
        TakeOfPass(type, step, present);
        return present;
    }

    static void TakeOfPass(TypeBattleQuest type, int step, Present present)
    {
        if (!HasPass || IsPassClaimed(type, step))
            return;
        DecodeData.Set(PassKey(type, step), 1);
        Give(present, type, step, RewardOfPass(type, step), isOfPass: true);
    }

    static void Give(Present present, TypeBattleQuest type, int step, PackItem reward, bool isOfPass)
    {
        UpdateProfileBehaviour.OnClaimOnlineQuest(isOfPass, (int)type * Steps + step + 1, present.Token);
        AnalysticManager.ClaimBattlePass(type, step + 1);
        BattlePassManager.SetBattlePassEXP(PassExperience);
        present.Give(reward.Kind, reward.Amount);
        if (HasMatrixTurn(step))
            present.Give(TICKET_MATRIX, 1);
    }

    /// <summary>
    /// A week that is over takes along what nobody has claimed, but not what the pass was paid for: its part of each step that was reached, and its big gifts.
    /// </summary>
    static void GiveRest(Present present)
    {
        var reached = 0;
        foreach (var type in Lines)
            for (var step = 0; step < Steps && (step < GetCurrentQuest(type) || GetProgress(type) >= StepOf(type, step).require); step++, reached++)
                TakeOfPass(type, step, present);
        for (var gift = 1; gift <= Gifts; gift++)
            if (NeedsPass(gift) && !IsGiftClaimed(gift) && reached >= NeededFor(gift))
            {
                DecodeData.Set(GAMESTATE.BATTLE_PASS_FULL_CLAIMED + gift, 1);
                present.Give(gifts[gift - 1].Kind, gifts[gift - 1].Amount);
            }
    }

    public static PackItem GiftOf(int gift) =>
        gifts[gift - 1] is { Kind: RANDOM_SKIN_SHIP } piece ? piece with { Kind = ItemManager.GetMatrixSkin(GetSkinCanClaim()) } : gifts[gift - 1];

    public static bool NeedsPass(int gift) => gift is 3 or 4 or 6;

    /// <summary>The steps that open a gift.</summary>
    public static int NeededFor(int gift) => gift >= FirstGiftOfHalf ? AllSteps / 2 : AllSteps;

    public static bool IsGiftClaimed(int gift) => DecodeData.Get(GAMESTATE.BATTLE_PASS_FULL_CLAIMED + gift) == 1;

    public static bool IsGiftReady(int gift) => !IsGiftClaimed(gift) && Complete >= NeededFor(gift) && (HasPass || !NeedsPass(gift));

    /// <summary>False where it is out of reach, or empty.</summary>
    public static bool ClaimGift(int gift)
    {
        if (!IsGiftReady(gift))
            return false;
        DecodeData.Set(GAMESTATE.BATTLE_PASS_FULL_CLAIMED + gift, 1);
        AnalysticManager.ClaimBigGift(gift);
        var present = new Present(TransactionSource.TorvaneMission, DetailSource.BattlePass);
        if (gifts[gift - 1].Kind == RANDOM_SKIN_SHIP)
            ItemManager.ClaimMatrixReward(GetSkinCanClaim(), 1, present.Token);
        else
            present.Give(gifts[gift - 1].Kind, gifts[gift - 1].Amount);
        present.Show();
        UpdateProfileBehaviour.OnClaimTorvaneMission(gift, present.Token);
        return true;
    }

    /// <summary>Begins the next week when this one is over; asked each second.</summary>
    public static void UpdateSeason()
    {
        if (ItemManager.PlayerLevel < FromLevel || Left.TotalSeconds > 0 && Left.TotalSeconds <= ItemManager.timeResetWeek)
            return;
        var isPaid = HasPass && Left > TimeSpan.Zero; // by a clock that was ahead
        if (HasPass && !isPaid)
            EventRest.Give("btn_mission", GiveRest);
        var week = TimeSpan.FromSeconds(ItemManager.timeResetWeek);
        weeks.Renew(EndOfSeason, week, ItemManager.Now, () =>
        {
            ResetAll();
            ItemManager.WriteTimestamp(EndOfSeason, ItemManager.Now + week);
        });
        if (isPaid && !HasPass) // a week that goes on after a clock was put back is asked for each second
            SetBattlePassBuyed(1);
    }

    public static void ResetAll()
    {
        foreach (var type in Enum.GetValues<TypeBattleQuest>())
        {
            DecodeData.Set(GAMESTATE.BATTLE_PASS_PROGRESS + (int)type, 0);
            DecodeData.Set(GAMESTATE.BATTLE_PASS_CURRENT + (int)type, 0);
            for (var step = 0; step < Steps; step++)
                DecodeData.Set(PassKey(type, step), 0);
        }
        for (var boss = 0; boss < SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery; boss++)
            DecodeData.Set(BossKilled + boss, 0);
        for (var gift = 1; gift <= Gifts; gift++)
            DecodeData.Set(GAMESTATE.BATTLE_PASS_FULL_CLAIMED + gift, 0);
        SetBattlePassBuyed(0);
        SetSkinCanClaim(ItemManager.GetSkinMatrixSaling());
        DecodeData.Set(LevelOfStart, ItemManager.PlayerLevel);
    }

    static string PassKey(TypeBattleQuest type, int step) => $"{GAMESTATE.BATTLE_PASS_CLAIMED}{(int)type}{step}";
}
