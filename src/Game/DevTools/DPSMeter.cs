namespace Torvane;

/// <summary>Shows how much damage the player does in a second. It comes with the first damage of a battle, where somebody wants to know.</summary>
public sealed class DPSMeter : Singleton<DPSMeter>
{
    public float maxDPS, averageDPS, averageWaveDPS;

    /// <summary>The most in one moment.</summary>
    public float maxAlpha;

    Label text;
    float total, time, wave, waveTime, second, secondTime, moment;

    public void AddDamage(float damage) => moment += damage;

    public void EndWave()
    {
        averageWaveDPS = waveTime > 0 ? wave / waveTime : 0;
        wave = waveTime = 0;
    }

    protected override void OnWake() =>
        new Canvas("Damage", order: 60) { new Label("", 22, Ink.Gold, 400, 90, Align.Left).Pin(0, 0.5f).At(12, 0).Out(out text) }.Host.Transform.SetParent(Transform);

    protected override void OnLateFrame()
    {
        if (!GameManager.isPlaying)
            return;
        maxAlpha = Math.Max(maxAlpha, moment);
        (total, wave, second) = (total + moment, wave + moment, second + moment);
        (time, waveTime, secondTime, moment) = (time + Time.Delta, waveTime + Time.Delta, secondTime + Time.Delta, 0);
        if (secondTime < 1)
            return;
        maxDPS = Math.Max(maxDPS, second / secondTime);
        averageDPS = total / time;
        text.Text = $"{second / secondTime:0} a second\n{averageDPS:0} on average\n{maxDPS:0} at most";
        second = secondTime = 0;
    }
}
