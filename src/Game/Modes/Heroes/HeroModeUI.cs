namespace Torvane;

/// <summary>Which wave of a hero world this is, and how long it has taken, under the battle's controls.</summary>
public sealed class HeroModeUI : Component
{
    public static HeroModeUI instance;

    readonly Label text = new("", 18, Ink.Ice, 220, 26, Align.Right) { Outline = 2 };

    float seconds;
    bool isRunning;

    public static void Furnish(UIGameplay screen)
    {
        var clock = new HeroModeUI();
        screen.head.Add(new Sheet("Wave time") { clock, clock.text.Pin(1, 1).At(-20, -88) });
    }

    /// <param name="t">Nothing stands there for 0, until the next wave.</param>
    public void updateWaveTime(float t)
    {
        isRunning = t > 0;
        text.Text = isRunning && LevelManager.instanceExists
            ? $"{Text("txt_wave_x", $"{LevelManager.GetWaveIndex() + 1}/{LevelManager.Instance.waveLength}")} · {((int)t).ToStringMMSS()}" : "";
    }

    protected override void OnWake()
    {
        instance = this;
        LevelManager.OnSpawnNextWave += Begin;
    }

    protected override void OnDestroyed()
    {
        LevelManager.OnSpawnNextWave -= Begin;
        if (instance == this)
            instance = null;
    }

    protected override void OnFrame()
    {
        if (isRunning && GameManager.state == GameManager.State.Playing)
            updateWaveTime(seconds += Time.Delta);
    }

    void Begin() => (seconds, isRunning) = (0, true);
}
