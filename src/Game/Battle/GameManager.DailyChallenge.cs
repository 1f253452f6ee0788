namespace Torvane;

/// <summary>The countdown of a daily challenge's waves.</summary>
public partial class GameManager
{
    public bool dailyChCountingTime;
    public float dailyChallengeWaveTime, dailyChallengeWaveTimeMax; // seconds left, and in all
    public float lastDailyChallengeWaveTime;                        // what was left when the countdown stopped
    public List<float> dailyChWaveTimes = [];                       // seconds used, by wave
    public bool dailyChAlignedUIEndGame;

    [StandIn]
    public void StartCountdownDailyChallenge(float customDur) { }

    [StandIn]
    public void StopCountdownDailyChallenge() { }
}
