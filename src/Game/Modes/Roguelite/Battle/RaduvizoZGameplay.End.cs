/*
 * Closes a run in one pass: OnEndGame calls Settle, which stops the timers, reports the battle,
 * stores a new best, pays the coins and saves, and then the result is shown. The isOver flag is
 * shared with the rest of the class and lets this happen once for a run.
 */
namespace Torvane;

/// <summary>The end of a run: one result, however it came.</summary>
public partial class RaduvizoZGameplay
{
    /// <summary>
    /// Both are indexed by chapter from 0, so each chapter needs an entry in both.
    /// </summary>
    static readonly float[]
        CHAPTER_MIN_COIN = [14.909f, 26.666f, 38, 56, 79, 97, 153.333f, 176],
        CHAPTER_WAVE_COIN = [1.747f, 3.125f, 4.453f, 6.5625f, 9.258f, 11.367f, 17.96875f, 20.625f];

    static UIRaduvizoZEndgame UIEndGame => UIGameplay.instance.InChildren<UIRaduvizoZEndgame>(inactive: true);

    /// <summary>
    /// The fraction is cut off, not rounded: chapter 0, wave 10 and a bonus of 20 give (14.909 +
    /// 17.47) * 1.2 = 38.85, so 38 coins.
    /// </summary>
    public static int CoinsFor(int chapter, int wave, float bonus) =>
        (int)((CHAPTER_MIN_COIN[chapter] + CHAPTER_WAVE_COIN[chapter] * wave) * (1 + bonus / 100));

    void OnEndGame(bool isWin)
    {
        if (isOver)
            return;
        var result = Settle(isWin);
        UI.Leave();
        UIEndGame.Show(result);
    }

    /// <summary>Record, pay and report go together: a run has paid, or it has not been flown.</summary>
    UIRaduvizoZEndgame.Data Settle(bool isWin)
    {
        // Set before anything is paid, so that a second call of OnEndGame returns at once.
        isOver = true;
        timer.Stop();
        waitSpawnWave.Stop();
        EndWaveTime();
        // A lost wave does not count: falling in wave 5 is settled as wave 4, and in the first as
        // 0.
        var (chapter, wave) = (Manager.CurrentChapter, isWin ? UI.Wave : Math.Max(0, UI.Wave - 1));
        if (!Manager.IsCurrentChapterComplete)
            if (isWin)
                AnalysticManager.RaduvizoZWin(chapter);
            else
            {
                AnalysticManager.RaduvizoZLose(chapter);
                AnalysticManager.RaduvizoZLoseWave(chapter, wave);
            }
        // Read once, so that the report and the payment carry the same token.
        var token = GameManager.Instance.BindingToken;
        RaduvizoZSkill[] skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>() is { } ship
            ? [ship.Weapon, .. ship.PlayerActiveSkills, .. ship.PlayerPassiveSkills]
            : [];
        Report(isWin, token);
        GameManager.Instance.UpdateEndingGameProfile(isWin);
        NewQuestManager.CountBattle(GamePlayMode.RaduvizoZ);

        // True only for a win in a chapter not yet complete that has another one after it. It is
        // worked out before SetBest stores the new wave.
        var opensNext = isWin && !Manager.IsCurrentChapterComplete && chapter + 1 < Manager.chapterData.Length;
        var isBest = SetBest(chapter, wave);
        var coins = CoinsFor(chapter, wave, Ship.BonusGold);
        Manager.SetXCoin(coins, TransactionSource.RavU_Game, token);
        BattleFare.Use();
        // Saved after record, coins and fare have been changed, so that one save covers them
        // together.
        SyncGameManager.SaveBatchData(false, false, SendSaveReason.RavuChapterStats);
        return new(chapter, wave, UI.Time, coins, isWin, isBest, opensNext, skills);
    }

    void Report(bool isWin, string token)
    {
        // Drops the ids of waves that have no time: with 5 ids and 4 times it removes one from
        // index 4. With fewer ids than times the count is 0 and nothing goes.
        Manager.WaveDataIds.RemoveRange(Math.Min(waveTimes.Count, Manager.WaveDataIds.Count), Math.Max(0, Manager.WaveDataIds.Count - waveTimes.Count));
        var skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        UpdateProfileBehaviour.OnRavuEndGame(isWin, Manager.CurrentChapter, UI.Wave, [.. Manager.WaveDataIds],
            [.. waveTimes], Ship, skills?.PlayerActiveSkills ?? [], skills?.PlayerPassiveSkills ?? [], token);
        // The report got a copy of the list, so clearing it here for the next run does not empty
        // what was sent.
        Manager.WaveDataIds.Clear();
    }

    /// <summary>A farther wave, or the same one sooner.</summary>
    bool SetBest(int chapter, int wave)
    {
        // Both old values are read before either is overwritten. An equal wave in an equal time is
        // no new best.
        var (bestWave, bestTime) = (Manager.GetHighestWave(chapter), Manager.GetBestTime(chapter));
        if (wave < bestWave || wave == bestWave && UI.Time >= bestTime)
            return false;
        Manager.SetHighestWave(wave, chapter);
        Manager.SetBestTime(UI.Time, chapter);
        return true;
    }
}
