/*
 * Shows short banners over the battle: the level's title, the wave's number and the alarm for a
 * boss. OnBegin picks the title's figures by game mode and passes them to ShowLevelMode, while
 * ShowWave is called from outside as waves begin. Both write their labels first and then go
 * through Show, which restarts the banner and sets the timer that hides it. SoundAlarm keeps a
 * timer of its own in the same manner.
 */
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
    public Label loadStatusText;
    public Label txtLevel, txtMode;
    public SceneObject titleLevel;
    public SceneObject alarm, alarmSign; // the sign stands for a boss without a name

    protected override void OnWake() => Instance = this;

    protected override void OnBegin()
    {
        if (roundText != null)
            roundText.Text = Text("msg_wave");
        // Without a battle there are no figures to show, so the label above is all that gets set.
        if (!GameManager.hasInstance)
            return;
        var battle = GameManager.Instance;
        var mode = battle.GetGameMode();
        switch (mode)
        {
            case GamePlayMode.Endless:
                ShowLevelMode(mode, EndlessLevelGenerator.GetSaveMileStone, 0);
                break;
            case GamePlayMode.Event:
                ShowLevelMode(mode, GameManager.levelScene, 0);
                break;
            // Two ways lead here, both outside the tutorial: a campaign battle with a level other
            // than 0, or a special mission, whatever its level. A campaign battle that fits
            // neither gets no title.
            case GamePlayMode.Campaign when !GameContext.Instance.isTutorial && (GameManager.levelScene != 0 && battle.isCampaign || ItemManager.isSpecialMode):
                WKDebug.Log(DevId.Quessa, "GameManager.difficultLevelCampaign:" + GameManager.difficultLevelCampaign);
                ShowLevelMode(mode, GameManager.levelScene, GameManager.difficultLevelCampaign);
                break;
            case GamePlayMode.BossCampaign:
                // The campaign's level becomes the boss's number, counted from 1: the third
                // multiple of BossEvery gives boss 3.
                ShowLevelMode(mode, GameManager.levelScene / LevelManager.BossEvery, GameManager.difficultLevelBoss);
                break;
            case GamePlayMode.RaduvizoZ:
            case GamePlayMode.Video:
                ShowLevelMode(mode, 0, 0);
                break;
        }
    }

    /// <summary>The text that names a boss, counted from 0.</summary>
    public string GetBossName(int indexBoss) => nameBoss[indexBoss];

    public void ShowLevelMode(GamePlayMode gameMode, int level, int mode)
    {
        switch (gameMode)
        {
            case GamePlayMode.Endless:
                SetTitle(Text("msg_stage"), level.ToString());
                break;
            case GamePlayMode.Event:
                SetTitle(Text("txt_event"), Text("title_level_with_value", level));
                break;
            // The order of the campaign cases matters: drone missions come first, then other
            // special missions, and the plain level takes what is left.
            case GamePlayMode.Campaign when ItemManager.isSpecialDrone:
                SetTitle(Text("txt_mission", "D" + ItemManager.levelDroneSpecial), Difficulty(ItemManager.GetPassDroneSpecial(ItemManager.levelDroneSpecial)));
                break;
            case GamePlayMode.Campaign when ItemManager.isSpecialMode:
                SetTitle(Text("txt_mission", (ItemManager.isSpecialSkin ? "SS" : "S") + ItemManager.levelSpecial), Text("txt_ready"));
                break;
            case GamePlayMode.Campaign:
                SetTitle(Text("title_level_with_value", level), Difficulty(mode));
                break;
            case GamePlayMode.BossCampaign when level >= 1 && level <= nameBoss.Length:
                if (PowerController.Instance != null)
                    PowerController.Instance.ShowBossCrawl(level);
                // The difficulty is written as strokes, so 2 gives the boss's name followed by "-
                // II". Names count from 0 and levels from 1, hence the minus one.
                if (mode is >= 1 and <= 3)
                    SetTitle(Text(() => $"{Text(GetBossName(level - 1))} - {new string('I', mode)}"), "");
                break;
            case GamePlayMode.RaduvizoZ:
                var chapter = RaduvizoZManager.Instance.ChapterDataSO;
                SetTitle($"Chapter {chapter.id + 1}", chapter.planetName);
                break;
            case GamePlayMode.Video:
                SetTitle(Text("txt_mission", "S50"), Text("txt_ready"));
                break;
        }
        Show(titleLevel, HideLevel);
    }

    /// <summary>Another title in the place of the level's.</summary>
    public void ShowTitle(string title, string below)
    {
        SetTitle(title, below);
        Show(titleLevel, HideLevel);
    }

    /// <summary>
    /// Picks the wave's text by the kind of battle, the first match winning, so a boss rush says
    /// "FIGHT!" even when endless is true. The index counts from 0: index 0 of 10 shows "1/10", or
    /// just "1" in endless play.
    /// </summary>
    public void ShowWave(bool endless, int waveIndex, int waveLength)
    {
        var battle = GameManager.Instance;
        if (battle.isRaduvizoZ)
            return;
        if (battle.bossRush || battle.isVideo)
            SetWave("FIGHT!", "");
        else if (endless)
            SetWave((waveIndex + 1).ToString());
        else if (battle.isDailyChallenge)
        {
            // The daily challenge keeps its own stage and wave, also from 0, and ignores the
            // arguments: stage 0 and wave 2 show as "Stage 1-3" in the play screen's label.
            int stage = LevelManager.dailyChStage + 1, wave = LevelManager.dailyChWave + 1;
            SetWave($"Wave {wave} / {LevelManager.Instance.GetDailyChallengeWaves(LevelManager.dailyChStage)}", $"Stage {stage}");
            if (UIGameplay.instance != null && UIGameplay.instance.txtStageWave != null)
                UIGameplay.instance.txtStageWave.Text = $"Stage {stage}-{wave}";
        }
        else
            SetWave($"{waveIndex + 1}/{waveLength}");
        Show(titleWave, HideWave);
        // The alarm joins the wave's banner; it does not replace it.
        if (LevelManager.instanceExists && LevelManager.Instance.isBossWave)
            SoundAlarm();
    }

    public void ShowWaveBonusHeroMode()
    {
        SetWave("Bonus Wave");
        Show(titleWave, HideWave);
    }

    public void ShowLoading()
    {
        loadStatusText.Text = Text("title_loading");
        loadStatusText.Host.SetActive(true);
        // The loading text takes over at once, without waiting for the wave's banner to run out.
        HideWave();
    }

    public void HideLoading() => loadStatusText.Host.SetActive(false);

    /// <summary>A boss is on its way. Where he has a name, that brings its own sound.</summary>
    public void SoundAlarm()
    {
        if (alarm == null)
            return;
        // A bossCurrent of 0 means there is no name to show, so the general danger sound and the
        // sign step in.
        var isNameless = GameManager.Instance.bossCurrent == 0;
        if (isNameless)
            SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
        alarmSign.SetActive(isNameless);
        // An earlier alarm's timer would otherwise cut this one short.
        Cancel(HideAlarm);
        // Switching off and on again enables the object afresh, even if it was still showing.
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
        // Each banner passes its own hide method, which is also the key to its timer: cancelling
        // the wave's leaves the level's running. Without this, a wave shown 1.5 s after the last
        // would vanish after half a second.
        Cancel(hide);
        title.SetActive(false);
        title.SetActive(true);
        SoundManager.instance.PlaySoundFx("Banner");
        After(Stay, hide);
    }

    void SetTitle(string level, string mode)
    {
        txtLevel.Text = level;
        // Null keeps the lower line as it is, while an empty text clears it, as the boss titles
        // do.
        txtMode.Text = mode ?? txtMode.Text;
    }

    /// <summary>
    /// Without a round the upper label keeps its text, such as the word for "wave" from OnBegin; an
    /// empty one blanks it, as for "FIGHT!".
    /// </summary>
    void SetWave(string wave, string round = null)
    {
        waveText.Text = wave;
        if (roundText != null && round != null)
            roundText.Text = round;
    }

    /// <summary>
    /// Names exist for 0 to 2; other values give null, which SetTitle takes as "leave the line
    /// alone".
    /// </summary>
    static string Difficulty(int mode) => mode is >= 0 and <= 2 ? DifficultyTile.NameOf(mode) : null;
}
