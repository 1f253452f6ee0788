using Mode = Torvane.RaduvizoZ.CONSTANTS.GAMESTATE;

namespace Torvane;

/// <summary>The run that is played.</summary>
public partial class RaduvizoZManager
{
    const string Turn = "run";
    const int LevelsOfChapter = 12;

    public event Action<bool> OnEndGame;

    /// <summary>With the number of the wave, from 1.</summary>
    public event Action<int> OnStartWave;

    /// <summary>The waves drawn for this run.</summary>
    public List<string> WaveDataIds = [];

    public int currentWave;

    int enemyTypeIndex = -1, enemyTypeHolder;

    public LevelPathSO curLevelPathSO => ChapterDataSO.waveData;

    public Mode GameState { get; private set; } = Mode.NONE;

    /// <summary>What a hit takes from the ship in the present wave.</summary>
    public int WaveDamageEvaluate { get; private set; } = 1;

    /// <summary>Halts all but what goes by real time.</summary>
    static bool GamePause
    {
        set
        {
            Time.Scale = value ? 0 : 1;
            ItemManager.isPause = value;
        }
    }

    /// <summary>Pays for a run and begins it. False, with the reason, where that cannot be.</summary>
    public bool Play(int chapter)
    {
        if (XEnergy <= 0)
            ToastManager.Show(Text("txt_not_enough_energy"));
        else if (chapter > 0 && !chapterData[chapter - 1].isComplete)
            ToastManager.Show(Text("txt_not_complete_previous_chapter", chapter));
        else
        {
            SetXEnergy(-1, TransactionSource.RavU_Map, "");
            BattleFare.TakeTurn(Turn, chapter);
            PlayRaduvizoZ(chapter);
            return true;
        }
        return false;
    }

    /// <summary>Begins a run, without asking what it costs.</summary>
    public void PlayRaduvizoZ(int chapter)
    {
        Sortie.Renew();
        Prepare(chapter);
        WaitScene.LoadScene("LoadingRaduvizoZ");
        if (!IsCurrentChapterComplete)
            AnalysticManager.RaduvizoZPlay(chapter);
    }

    /// <summary>A fresh ship before the first wave.</summary>
    internal void Prepare(int chapter)
    {
        CurrentChapter = chapter;
        WaveDataIds.Clear();
        GameManager.difficultLevelCampaign = curLevelPathSO.LevelDifficulty;
        // Health and bombers follow the level, in every mode.
        GameManager.levelScene = LevelsOfChapter * (chapter + 1);
        RaduvizoZTalent.Instance.ReinvokeSpecial();
        ShipStatsManager.Instance.Prepare();
    }

    public void SetGameState(Mode state)
    {
        switch (state)
        {
            case Mode.PLAYING when UIPause.hasInstance:
                UIPause.Instance.ClickResume();
                break;
            case Mode.PLAYING or Mode.WAIT_WIN:
                GamePause = false;
                break;
            case Mode.START_GAME:
                ShipStatsManager.Instance.OnStartGame();
                break;
            case Mode.PAUSE:
                if (GameState is Mode.WAIT_WIN or Mode.CARD_CHOOSING or Mode.CARD_OPENING)
                    return;
                if (!UIPause.hasInstance && UIPause.IsPossible)
                    UIPause.Instance.PauseActive();
                break;
            case Mode.CARD_CHOOSING:
                GamePause = true;
                break;
            case Mode.NONE:
                ShipStatsManager.Instance.OnReleaseGame();
                break;
        }
        GameState = state;
        WKDebug.Log(DevId.Torm, $"Game State: {state}");
    }

    public void StartWave(int wave)
    {
        currentWave = wave;
        ShipStatsManager.Instance.level = wave - 1;
        WaveDamageEvaluate = (int)MathF.Round(curLevelPathSO.WaveDamage.At(wave));
        OnStartWave?.Invoke(wave);
    }

    public void EndGame(bool isWin)
    {
        OnEndGame?.Invoke(isWin);
        SetGameState(Mode.WAIT_WIN);
    }

    /// <summary>Enemies of one kind look alike until another kind comes.</summary>
    public void RandomizeEnemySkin(Enemy enemy, int type)
    {
        if (type != enemyTypeIndex)
            (enemyTypeIndex, enemyTypeHolder) = (type, Rand.Looks.Range(0, RunWorlds.Hulls.Length));
        enemy.TakePaint(RunWorlds.Hulls[enemyTypeHolder]);
    }
}
