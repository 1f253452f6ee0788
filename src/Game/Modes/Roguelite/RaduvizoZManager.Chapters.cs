using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>How far the player has come in each chapter, and what its map gives him for that.</summary>
public partial class RaduvizoZManager
{
    /// <summary>From the store into the chapters, as it is now. A free reward that nobody has seen yet is closed, not missing.</summary>
    public void LoadData()
    {
        var isReached = true;
        foreach (var chapter in chapterData)
        {
            for (var i = 0; i < chapter.rewards.Length; i++)
            {
                var state = GetRewardState(i, chapter.id);
                chapter.SetRewardState(i, state == REWARD_STATES.DISABLE && !chapter.rewards[i].NeedToPay ? REWARD_STATES.CAN_NOT_CLAIM : state);
            }
            chapter.LoadData(XMapRewardIAP, GetHighestWave(chapter.id), GetBestTime(chapter.id));
            chapter.IsReach = isReached;
            isReached = chapter.isComplete;
        }
    }

    public int GetHighestWave(int chapter) => Owned(GAMESTATE.X_CHAPTER_HIGHEST_WAVE + chapter);

    /// <summary>In seconds.</summary>
    public int GetBestTime(int chapter) => Owned(GAMESTATE.X_CHAPTER_BEST_TIME + chapter);

    /// <param name="force">Also takes a lower one.</param>
    public void SetHighestWave(int value, int chapter, bool force = false) =>
        DecodeData.Set(GAMESTATE.X_CHAPTER_HIGHEST_WAVE + chapter, chapterData[chapter].SetHighestWave(value, force));

    public void SetBestTime(int value, int chapter) => DecodeData.Set(GAMESTATE.X_CHAPTER_BEST_TIME + chapter, chapterData[chapter].bestTime = value);

    public REWARD_STATES GetRewardState(int index, int chapter) => (REWARD_STATES)Owned($"{GAMESTATE.X_STATE_CHAPTER_REWARDS}{chapter}{index}");

    public void SetRewardState(int index, REWARD_STATES state, int chapter)
    {
        chapterData[chapter].SetRewardState(index, state);
        if (GetRewardState(index, chapter) != state)
            DecodeData.Set($"{GAMESTATE.X_STATE_CHAPTER_REWARDS}{chapter}{index}", (int)state);
    }

    /// <summary>All that is ready in a chapter, in one present.</summary>
    public void ClaimRewards(ChapterDataSO chapter, Action whenSeen = null)
    {
        var present = new Present(TransactionSource.RavU_Map_Reward, DetailSource.RavU_Reward);
        for (var i = 0; i < chapter.rewards.Length; i++)
            if (chapter.rewards[i].State == REWARD_STATES.CAN_CLAIM)
            {
                SetRewardState(i, REWARD_STATES.IS_CLAIMED, chapter.id);
                UpdateProfileBehaviour.OnRavuClaimReward(chapter.id, i, present.Token);
                present.Give(chapter.rewards[i].Data);
            }
        present.Show(whenSeen);
    }

    /// <summary>
    /// Whenever the player comes into the mode. A run that the program did not outlive is given back, and a new season takes all that the last one gave.
    /// </summary>
    public static void CheckingCurrentSeason()
    {
        var mode = Instance;
        mode.LoadData();
        if (BattleFare.TurnsBack(Turn) is { Length: > 0 } lost)
            mode.SetXEnergy(lost.Length, TransactionSource.RavU_Map, "");
        if (Owned(GAMESTATE.X_CURRENT_SEASON) == GAMESTATE.seasonRaduvizoZ)
            return;
        const TransactionSource Reset = TransactionSource.RavU_Reset_Season;
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnRavuChangeSeason(Owned(GAMESTATE.X_CURRENT_SEASON), GAMESTATE.seasonRaduvizoZ, token);
        DecodeData.Set(GAMESTATE.X_CURRENT_SEASON, GAMESTATE.seasonRaduvizoZ);
        mode.SetXEnergy(ENERGY_REGEN_MAX - mode.XEnergy, Reset, token);
        mode.SetXCoin(-mode.XCoin, Reset, token);
        mode.SetXSapphire(-mode.XSapphire, Reset, token);
        WKEncryptedData.SetInt(GAMESTATE.X_MAP_REWARD_IAP, 0);
        foreach (var chapter in mode.chapterData)
        {
            for (var i = 0; i < chapter.rewards.Length; i++)
                mode.SetRewardState(i, REWARD_STATES.DISABLE, chapter.id);
            mode.SetBestTime(0, chapter.id);
            mode.SetHighestWave(0, chapter.id, force: true);
        }
        mode.LoadData();
        mode.OnMapRewardIAPChange?.Invoke();
        RaduvizoZTalent.Instance.ResetTalentData();
        WKEncryptedData.SetInt(GAMESTATE.X_WEAPON_NOTI, 0);
        WKEncryptedData.SetInt(GAMESTATE.X_MAP_NOTI, 0);
        SyncGameManager.SaveBatchData(false, false, SendSaveReason.RavuReset);
    }

    /// <summary>Four rewards for all, four more with the pass: one of each at every boss.</summary>
    static ChapterDataSO.Rewards[] Prizes(int chapter)
    {
        List<(int Wave, bool NeedsPass, string Gifts)> prizes = [];
        string[] free = ["", $", GOLD {1000 * (chapter + 1)}", "", ", CRYSTAL 5, NORMAL_CHEST 1"];
        string[] paid = ["TICKET_MINISHIP 2", "NORMAL_CHEST 1", "CRYSTAL 5", "PIECE 1, EPIC_CHEST 1"];
        for (var boss = 0; boss < free.Length; boss++)
            prizes.Add((WAVE_BOSS * (boss + 1), false, $"X_SAPPHIRE {SAPPHIRE_AMOUNT}{free[boss]}"));
        for (var boss = 0; boss < paid.Length; boss++)
            prizes.Add((WAVE_BOSS * (boss + 1), true, paid[boss]));
        return [.. prizes.Select(static prize => new ChapterDataSO.Rewards
        {
            ConditionValue = prize.Wave,
            NeedToPay = prize.NeedsPass,
            Data = PackTable.Read(prize.Gifts),
        })];
    }
}
