namespace Torvane;

/// <summary>A run in which the same waves await everybody of one strength. Who has flown them all has won.</summary>
sealed class TournamentMode() : StreamMode(GamePlayMode.Tournament, "GameTournament", "LoadingGameTournament")
{
    const int Batch = 20, Waves = 1000;

    /// <summary>The table counts the health of bosses in a measure of its own. In the battle's, one lasts half a minute.</summary>
    const float BossHealth = 0.3f;

    static TournamentLevelGenerator Run => TournamentLevelGenerator.Instance;

    public override IEnumerable<SceneObject> Parts() => [new("Tournament") { new TournamentLevelGenerator() }, LevelManager.Waves()];

    public override void AddResults(UIGameplay screen) => screen.dialogEndless = ShortResult.Add<DialogEndTour>(screen);

    public override bool CountsWhenLeft => true;

    /// <summary>What was flown counts: the run was paid for.</summary>
    public override Action WayOut => static () =>
    {
        TournamentHandler.UpdateOnlyTournamentDetail();
        GameManager.Instance.GiveUpTournament();
    };

    public override void Furnish(UIGameplay screen, GameManager battle) => TournamentRace.Furnish(screen);

    public override void Begin(LevelManager waves, bool fromLastSave)
    {
        TournamentHandler.BeginRun();
        base.Begin(waves, fromLastSave);
    }

    public override int Known => Run.levels.Count;

    public override (float, float, float) Rocks(int wave) => (Math.Min(0.5f * wave, 20), 0, 0);

    public override int ReviveGold => Torvane.ReviveGold.TourReviveGold(RoomManager.CalcCPRange());

    public override void LoadWaves(LevelManager waves)
    {
        Run.Init(RoomManager.CalcCPRange());
        Run.GenerateLevel();
        waves.waveLength = Waves;
        waves.LoadBatch(Batch, Run.levels, static wave => (wave.levelName, wave.bossHP != 0));
    }

    public override void ShowWave(LevelManager waves)
    {
        var at = waves.waveIndex;
        if (at >= Run.levels.Count)
        {
            EndLastWave();
            return;
        }
        waves.Assign();
        waves.coutWave = at + 1;
        GameManager.Instance.TellOfTournament();
        if (Run.levels[at].bossHP != 0 && waves.assignedWaveObj != null)
            LevelManager.SetBossHP(waves.assignedWaveObj, Run.levels[at].bossHP * BossHealth,
                1 + 0.08f * at, splitHpMultiBoss: true, shotCtrlAfterDelayMult: 1 / (1 + 0.15f * at));
    }

    /// <summary>Enemies get a quarter of the health that the table adds: their fire shall end a run, not their patience.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner) =>
        spawner.hpMult *= 1 + (Run.levels[waves.waveIndex].enemyHP / Run.levels[0].enemyHP - 1) / 4;

    /// <summary>Waves come from all over the campaign, so only their place in the run makes them harder.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        base.Adjust(wave, record, flight, index);
        Heat(record, LevelManager.GetWaveIndex() + 6);
    }

    /// <summary>Its end may close a running battle.</summary>
    public override void Enter(GameManager battle)
    {
        TournamentHandler.OnTournamentEvent += battle.OnTournamentEvent;
        AnalysticManager.PlayMode(ModePlay.Tourmament, 1);
    }

    public override void Leave(GameManager battle) => TournamentHandler.OnTournamentEvent -= battle.OnTournamentEvent;

    /// <summary>The wreck sweeps the sky above the ship: no life is lost to what has taken the last one.</summary>
    public override void LoseLife(GameManager battle)
    {
        const float Seconds = Player.safeZoneDur + 0.5f, Radius = 1.3f;
        base.LoseLife(battle);
        if (LivesOf(battle) > 0)
            PlayerController.Instance.SetDestroyEbullByRaycast(Seconds, Radius);
    }

    public override string FirstPlayKey => GAMESTATE.FIRST_PLAY_TOURNAMENT;

    public override void ChooseAttacks(Enemy enemy) => enemy.maxRandomFire = Math.Min(enemy.waveIndex, 30);

    /// <summary>What the run is flown for stands there.</summary>
    public override bool KeepsScore => false;

    public override bool SettleLoss(GameManager battle)
    {
        battle.SendEndGameTournament();
        return true;
    }

    /// <summary>Who has flown all waves sees what the run is worth, as everybody does, once his ship has left.</summary>
    public override bool EndsItself(bool isWon)
    {
        if (isWon)
            GameManager.Instance.ShowEndLess();
        return isWon;
    }

    public override void GoOn(UIGameplay screen)
    {
        TournamentHandler.UpdateOnlyTournamentDetail();
        screen.GoToNextLevel();
    }

    protected override void BeginLives(GameManager battle)
    {
        AchivermentManager.timeJoinTournament++;
        AchivermentManager.Instance.UpdateData();
        base.BeginLives(battle);
    }
}
