/*
 * Plays one chapter as a run with its own health, skills, game states and ending. Mode finds the
 * manager and prepares a chapter if none is set, and Path, read through it, supplies the rows and
 * bosses. LoadWaves turns these into level ids in wave order, StartWave offers skills, and
 * ShowWave strengthens the bosses. Tell passes the phases of the battle on to the manager, and
 * Absorb takes hits from the health of the run before the ship is lost.
 */
using State = Torvane.RaduvizoZ.CONSTANTS.GAMESTATE;

namespace Torvane;

/// <summary>A chapter of the roguelite mode: its waves are drawn from the campaign, and between them the player chooses skills.</summary>
sealed partial class RaduvizoZMode() : BattleMode(GamePlayMode.RaduvizoZ, "RaduvizoZ", "LoadingRaduvizoZ")
{
    const float BossBarAt = -150;

    /// <summary>Who opens the battle by itself names the chapter with its level.</summary>
    static RaduvizoZManager Mode
    {
        get
        {
            var mode = RaduvizoZManager.Instance;
            // Reading this property can change state: with no health and no game state, a chapter
            // is set up first. The season is checked before Prepare, which takes the chapter from
            // 0, so level 1 becomes 0 and levels beyond the last chapter become the last.
            if (ShipStatsManager.Instance.Hp == 0 && mode.GameState == State.NONE)
            {
                RaduvizoZManager.CheckingCurrentSeason();
                mode.Prepare(Math.Clamp(GameManager.levelScene, 1, RaduvizoZ.CONSTANTS.CHAPTER_MAX) - 1);
            }
            return mode;
        }
    }

    /// <summary>
    /// Goes through Mode, so whoever reads it first may set up the chapter as well.
    /// </summary>
    static LevelPathSO Path => Mode.curLevelPathSO;

    public override IEnumerable<SceneObject> Parts()
    {
        // Built first, because the run's component below needs the UI part of it.
        var screen = UIRaduvizoZGameplay.Build();
        return
        [
            screen, new("Run") { new RaduvizoZGameplay { UI = screen.Get<UIRaduvizoZGameplay>() } }, new("Small waves") { new RaduvizoZEnemySpawner() },
            LevelManager.Waves(),
        ];
    }

    public override bool HasBoosters => true;

    protected override bool HasDifficulty => true;

    public override Region Region => RunWorlds.SkyOf(Mode.CurrentChapter);

    public override void LoadWaves(LevelManager waves)
    {
        waves.waveLength = Path.LevelData.Count;
        var bosses = 0;
        for (var wave = 1; wave <= waves.waveLength; wave++)
        {
            var isBoss = IsOfBoss(wave);
            string id;
            if (isBoss)
            {
                // Bosses are taken in list order, one for each boss wave, so the list has to hold
                // at least that many. ShowWave finds the same entry by division.
                var boss = Path.BossList[bosses++];
                id = $"{LevelManager.Bosses}{boss.BossIndex}-{boss.BossDifficulty + 1}";
            }
            else
            {
                var row = Path.LevelData[wave - 1];
                // Level and wave are drawn apart, so every level of the row has to have every wave
                // number listed in it.
                id = $"Level{row.LevelIndex[Rand.Range(0, row.LevelIndex.Count)]}-{row.WaveIndex[Rand.Range(0, row.WaveIndex.Count)]}";
            }
            Mode.WaveDataIds.Add(id);
            waves.HandleLoadLevel(id, isBoss);
        }
    }

    public override void ShowWave(LevelManager waves)
    {
        // Has to come first, since the boss settings below go to the object assigned here.
        waves.Assign();
        // waveIndex counts from 0 and IsOfBoss from 1.
        if (!IsOfBoss(waves.waveIndex + 1))
            return;
        // If a boss came every 5 waves, index 4 would give entry 0 and index 9 entry 1, as
        // LoadWaves took them.
        var boss = Path.BossList[waves.waveIndex / RaduvizoZ.CONSTANTS.WAVE_BOSS];
        // The last one does more of everything, and does it sooner.
        var (tempo, shots) = boss == Path.BossList[^1] ? (1.3f, 1.6f) : (0, 0);
        LevelManager.SetBossHP(waves.assignedWaveObj, boss.bossHpMulti * Path.HPPercent, boss.bossBullSpeedMulti, animSpdMult: tempo, bulletNumberMult: shots);
    }

    /// <summary>
    /// Nothing is spawned here; the start of a wave is handed to the choice of skills.
    /// </summary>
    public override void StartWave(LevelManager waves) => waves.OfferSkills();

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(this, 0, 0);

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("run_chapter_x", Mode.CurrentChapter + 1), Mode.ChapterDataSO.planetName);

    public override (string, string) Count(int wave, int waves) => default;

    /// <summary>The run has a head of its own.</summary>
    public override void AddResults(UIGameplay screen)
    {
        // Hidden before the reference is dropped in the next step. Whatever uses BotContent later
        // has to expect null.
        screen.BotContent.SetActive(false);
        screen.BotContent = null;
        // The head turns invisible but stays active.
        screen.head.Add(new CanvasGroup { Alpha = 0, Interactable = false });
        screen.Host.InChildren<BossHealthBar>(inactive: true).At(0, BossBarAt);
        ShortResult.Add<UIRaduvizoZEndgame>(screen);
    }

    /// <summary>The run settles itself.</summary>
    public override bool KeepsWin => false;

    public override bool EndsItself(bool isWon)
    {
        // Set before EndGame, so that the battle already counts as over while the run is settled.
        GameManager.Instance.checkGameOver = true;
        Mode.EndGame(isWon);
        return true;
    }

    public override bool DropsDrones => false;

    /// <summary>
    /// Returns the mode's name when the health of the run has held the hit, and null when it has
    /// not. With 100 health and damage of 40, two hits leave 60 and 20, and the third plays the
    /// explosion. A forced death leaves the health alone.
    /// </summary>
    public override string Absorb(Player ship, bool isForced, string killSource)
    {
        if (isForced)
            return null;
        ShipStatsManager.Instance.Hp -= Mode.WaveDamageEvaluate;
        if (ShipStatsManager.Instance.Hp > 0)
            return "RaduvizoZ";
        ship.PlayDeadExplosion(false, killSource);
        return null;
    }

    /// <summary>A run that is given up is a run that has ended, and so is one whose window is closed.</summary>
    public override string LeaveQuestion => Text("msg_end_battle");

    public override Action WayOut => static () => Player.Instance.Die(true, "RaduvizoZ Quit");

    /// <summary>
    /// Expects waves counted from 1; 0 would pass as a boss wave.
    /// </summary>
    static bool IsOfBoss(int wave) => wave % RaduvizoZ.CONSTANTS.WAVE_BOSS == 0;

    /// <summary>
    /// Asks the manager directly, not through Mode, which could set up a new chapter just as the
    /// battle is being left. Without a manager nothing happens.
    /// </summary>
    static void Tell(State state) => RaduvizoZManager.Instance?.SetGameState(state);

    public override void Start(GameManager battle) => Tell(State.START_GAME);

    public override void Leave(GameManager battle) => Tell(State.NONE);

    public override bool HasDrops => false;

    public override bool HasQuestItems => false;

    public override void OnKill(Enemy enemy) => EnemyXImpact.RaiseEnemyDie(enemy.Transform, enemy);

    /// <summary>The last boss goes alone.</summary>
    public override void OnBossKill(Enemy boss)
    {
        const int LastLevel = 31;
        // The level is that of the ship's stats, not the wave. At other levels the small waves go
        // on after a boss.
        if (ShipStatsManager.Instance.Level == LastLevel)
            RaduvizoZEnemySpawner.instance.StopSpawning();
    }

    public override bool HasRunArms => true;

    public override bool Brings(Belonging thing) => thing is not (Belonging.Crew or Belonging.Barrier) && base.Brings(thing);

    /// <summary>
    /// Returns true where the key has been dealt with here, and false to leave it to the caller.
    /// </summary>
    public override bool GoBack()
    {
        switch (RaduvizoZManager.Instance.GameState)
        {
            case State.PLAYING or State.PAUSE:
                // The pause has a button of its own to go on.
                Tell(UIPause.hasInstance ? State.PLAYING : State.PAUSE);
                return true;
            case State.WAIT_WIN:
                WaitScene.LoadScene("RaduvizoZHome");
                return true;
            // The key is swallowed, so a choice of cards cannot be left with it.
            case State.CARD_CHOOSING or State.CARD_OPENING:
                return true;
            default:
                return false;
        }
    }

    public override void LookAway(UIGameplay screen) => Tell(State.PAUSE);
}
