/*
 * Counts down the seconds of each wave in a daily challenge and keeps how long the earlier ones
 * took. StartCountdownDailyChallenge runs a routine that takes a second off the time left and
 * redraws after each step; StopCountdownDailyChallenge enters the last time and switches to the
 * end layout. The seconds used are the difference between dailyChallengeWaveTimeMax and
 * dailyChallengeWaveTime, so both must change together. Reaching zero ends only the routine: here
 * it just logs.
 */
using System.Text;

namespace Torvane;

/// <summary>The countdown that each wave of a daily challenge runs against, and the times of those before.</summary>
public partial class GameManager
{
    const float WarnBelow = 5;

    static readonly Color angryColor = new(1, 235 / 255f, 4 / 255f);

    /// <summary>
    /// Stays true when the time runs out, so a later stop still enters that wave.
    /// </summary>
    public bool dailyChCountingTime;
    public Routine corDailyChallengeTime;
    public float dailyChallengeWaveTime, dailyChallengeWaveTimeMax; // seconds left, and in all
    public List<float> dailyChWaveTimes = [];                       // seconds used, by wave
    public bool dailyChAlignedUIEndGame;
    public Sound[] acWarningTick = ["Warning Tick"], acWarningEnd = ["Thunder Strike"];

    static DailyChallengeTypeConfig Challenge => DailyChallengeSO.typeConfig;

    static bool IsOver => state is State.WaitWin or State.GameOver;

    int SecondsUsed => (int)(dailyChallengeWaveTimeMax - dailyChallengeWaveTime);

    /// <param name="customDur">More seconds for the present wave, or 0 for the next wave.</param>
    public void StartCountdownDailyChallenge(float customDur)
    {
        dailyChCountingTime = true;
        // Two routines at once would both take seconds off the same field.
        Halt(corDailyChallengeTime);
        corDailyChallengeTime = Run(CountDown(customDur));
    }

    public void StopCountdownDailyChallenge()
    {
        // A second call must not enter the last wave twice.
        if (!dailyChCountingTime)
            return;
        dailyChCountingTime = false;
        Halt(corDailyChallengeTime);
        if (LevelManager.instanceExists)
            LevelManager.Instance.StopDelayNextFKE();
        // Must come before the time left is cleared, or the wave would seem to have used all its
        // time.
        dailyChWaveTimes.Add(dailyChallengeWaveTimeMax - dailyChallengeWaveTime);
        dailyChallengeWaveTime = 0;
        UpdateDailyChallengeTime(true);
    }

    public void UpdateDailyChallengeTime(bool endGame)
    {
        var screen = UIGameplay.instance;
        if (screen == null || screen.txtRemainingTime == null)
            return;
        // Once the battle is over, even a plain tick leads to the end layout.
        if (endGame || IsOver)
        {
            AlignForEnd(screen);
            return;
        }
        var left = dailyChallengeWaveTime;
        var text = screen.txtRemainingTime;
        text.Text = left > 0 ? $"00:{(int)left:00}" : "";
        UpdateDailyChallengeWaveTimes();
        if (left <= 0)
            return;
        if (left < WarnBelow)
        {
            text.Tint = new(1, 0, 0);
            text.Transform.PunchScale(1.2f, 0.3f, vibrato: 2, elasticity: 0.5f);
            SoundManager.instance.PlaySoundFx(acWarningTick);
        }
        else if (LevelManager.instanceExists && LevelManager.Instance.isBossWave && left < Challenge.angryTime + 1)
        {
            text.Tint = angryColor;
            MakeBossesAngry();
        }
        else
            text.Tint = Color.White;
    }

    public void UpdateDailyChallengeWaveTimes()
    {
        if (DailyChallengeSO.instance.showWaveTimeList && dailyChCountingTime && !IsOver && state != State.StartGame
            && UIGameplay.instance is { txtWaveTimes: { } list })
            list.Text = WaveTimes(list.Text);
    }

    IEnumerator<Wait> CountDown(float customDur)
    {
        if (customDur != 0)
        {
            dailyChallengeWaveTime = customDur;
            // The maximum grows too, so the seconds already used still count: 20 more after a full
            // 60 gives 80 - 20 = 60 used.
            dailyChallengeWaveTimeMax += customDur;
        }
        else
        {
            if (LevelManager.instanceExists)
                LevelManager.Instance.StopDelayNextFKE();
            // The maximum is still 0 before the first wave, when there is nothing to enter.
            if (dailyChallengeWaveTimeMax > 0)
                dailyChWaveTimes.Add(dailyChallengeWaveTimeMax - dailyChallengeWaveTime);
            dailyChallengeWaveTime = dailyChallengeWaveTimeMax = Challenge.waveTime;
        }
        UpdateDailyChallengeTime(false);
        // The redraw follows each step, so it also sees zero and blanks the clock.
        for (; dailyChallengeWaveTime > 0; UpdateDailyChallengeTime(false))
        {
            yield return 1;
            dailyChallengeWaveTime--;
        }
        Log.Info("Daily challenge timeout");
    }

    void AlignForEnd(UIGameplay screen)
    {
        // Later calls come here again and would put the heading on top once more.
        if (dailyChAlignedUIEndGame)
            return;
        dailyChAlignedUIEndGame = true;
        if (!DailyChallengeSO.instance.showWaveTimeList)
            return;
        screen.txtWaveTimes.Size = 20;
        screen.txtWaveTimes.Text = Text("txt_wave_times") + "\n\n" + screen.txtWaveTimes.Text;
        screen.txtRemainingTime.Text = screen.txtStageWave.Text = "";
    }

    /// <summary>
    /// Runs on each tick of the angry phase, so a boss that joins the list later is caught by the
    /// next one.
    /// </summary>
    static void MakeBossesAngry()
    {
        foreach (var boss in Enemy.bossInstances)
        {
            boss.angryAnimSpeedMult = Challenge.angryAnimMult;
            boss.angryBullSpeedMult = Challenge.angryBullSpdMult;
            boss.angryRateOfFireMult = Challenge.angryFireRateMult;
            boss.angryMoveSpeedMult = Challenge.angryMoveMult;
            boss.SetAngry(true);
        }
    }

    /// <summary>A row for each stage, what took too long in red, and the running wave at the end.</summary>
    string WaveTimes(string before)
    {
        var running = dailyChallengeWaveTimeMax > 0 ? $"<color=cyan>{SecondsUsed:00}</color>" : "";
        // With no time entered and none running, the text on screen is kept.
        if (dailyChWaveTimes.Count == 0)
            return running.Length > 0 ? running : before;
        var text = new StringBuilder();
        var next = 0;
        foreach (var waves in Challenge.waveNum)
        {
            var rowEnd = next + waves;
            for (; next < Math.Min(rowEnd, dailyChWaveTimes.Count); next++)
            {
                var entry = $"{MathF.Round(dailyChWaveTimes[next]):00}   ";
                // Using exactly the full time already counts as too long; the unrounded value
                // decides.
                text.Append(dailyChWaveTimes[next] >= Challenge.waveTime ? $"<color=red>{entry}</color>" : entry);
            }
            if (next == dailyChWaveTimes.Count)
            {
                // With rows of 3, the running wave follows two finished ones on their row, but
                // after three it opens the next row.
                text.Append(next == rowEnd && running.Length > 0 ? "\n" : "").Append(running);
                break;
            }
            text.Append('\n');
        }
        return text.ToString();
    }
}
