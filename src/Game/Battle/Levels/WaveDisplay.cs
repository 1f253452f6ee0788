namespace Torvane;

/// <summary>The banner in the play field: the level's title at the battle's start, then the number of each wave that begins.</summary>
public sealed class WaveDisplay : Component
{
    const float Stay = 2;
    const int Bosses = 50;

    /// <summary>The present battle's.</summary>
    public static WaveDisplay Instance;

    /// <summary>The texts that name the campaign's bosses.</summary>
    public string[] nameBoss = [.. Enumerable.Range(1, Bosses).Select(static boss => "txt_boss_name" + boss)];

    public Label roundText, waveText;
    public SceneObject titleWave;

    /// <summary>Below the wave's number: what the player gets for having come so far.</summary>
    public Row gifts;
    public Label loadStatusText;
    public Label txtLevel, txtMode;
    public SceneObject titleLevel;
    public SceneObject alarm, alarmSign; // the sign stands for a boss without a name

    protected override void OnWake() => Instance = this;

    protected override void OnBegin()
    {
        if (roundText != null)
            roundText.Text = Text("msg_wave");
        if (GameManager.hasInstance)
            GameManager.Instance.Mode.Announce(this);
    }

    /// <summary>The text that names a boss, counted from 0.</summary>
    public string GetBossName(int indexBoss) => nameBoss[indexBoss];

    internal void ShowLevelMode(BattleMode mode, int level, int difficulty)
    {
        if (mode.TitleOf(level, difficulty) is var (title, below))
            SetTitle(title, below);
        Show(titleLevel, HideLevel);
    }

    /// <summary>Another title in the place of the level's.</summary>
    public void ShowTitle(string title, string below)
    {
        SetTitle(title, below);
        Show(titleLevel, HideLevel);
    }

    public void ShowWave(int waveIndex, int waveLength)
    {
        var (number, word) = BattleMode.Current.Count(waveIndex, waveLength);
        if (number == null)
            return;
        SetWave(number, word);
        Show(titleWave, HideWave);
        titleWave.Transform.Find(BannerTemplates.Band).Host.SetActive(GameManager.aliveEnemies.Count == 0); // else it would lie over them
        if (LevelManager.instanceExists && LevelManager.Instance.isBossWave)
            SoundAlarm();
    }

    public void ShowGifts(IEnumerable<ItemCell> cells)
    {
        while (gifts.Transform.Count > 0)
            gifts.Transform[0].Host.DestroyNow();
        foreach (var cell in cells)
            gifts.Add(cell);
    }

    /// <summary>In place of the wave's number.</summary>
    public void ShowWaveBonusHeroMode()
    {
        SetWave(Text("txt_bonus_wave"));
        Show(titleWave, HideWave);
    }

    public void ShowLoading()
    {
        loadStatusText.Text = Text("title_loading");
        loadStatusText.Host.SetActive(true);
        HideWave();
    }

    public void HideLoading() => loadStatusText.Host.SetActive(false);

    /// <summary>A boss is on its way. Where he has a name, that brings its own sound.</summary>
    public void SoundAlarm()
    {
        if (alarm == null)
            return;
        var isNameless = GameManager.Instance.bossCurrent == 0;
        if (isNameless)
            SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
        alarmSign.SetActive(isNameless);
        Cancel(HideAlarm);
        alarm.SetActive(false);
        alarm.SetActive(true);
        After(BannerTemplates.AlarmTime, HideAlarm);
    }

    void HideAlarm() => alarm.SetActive(false);

    void HideLevel() => titleLevel.SetActive(false);

    void HideWave() => titleWave.SetActive(false);

    /// <summary>Whatever was shown before, the new text stays for its whole time.</summary>
    void Show(SceneObject title, Action hide)
    {
        Cancel(hide);
        title.SetActive(false);
        title.SetActive(true);
        SoundManager.instance.PlaySoundFx("Banner");
        After(Stay, hide);
    }

    void SetTitle(string level, string mode)
    {
        txtLevel.Text = level;
        txtMode.Text = mode ?? txtMode.Text;
    }

    void SetWave(string wave, string round = null)
    {
        waveText.Text = wave;
        if (roundText != null && round != null)
            roundText.Text = round;
    }
}
