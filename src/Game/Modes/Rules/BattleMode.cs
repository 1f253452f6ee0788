namespace Torvane;

/// <summary>
/// A kind of battle. Each has a class in this folder, which stands in no list and says by what it differs from a level of the campaign: what it does not
/// override is as there. The loading scene leads to the battle's own; while the mode is marked as a stand-in, that one is still to come.
/// What is played in the scene of another mode, or counts as its kind, derives from it.
/// </summary>
abstract partial class BattleMode(GamePlayMode kind, string scene = null, string loading = null)
{
    /// <summary>Those that others derive from stand before them.</summary>
    static readonly BattleMode[] all = [.. typeof(BattleMode).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(BattleMode)) && !type.IsAbstract)
        .Select(static type => (BattleMode)Activator.CreateInstance(type)).OrderBy(static mode => mode.Depth)];

    static readonly BattleMode[] byKind = [.. Enum.GetValues<GamePlayMode>().Select(static kind => all.FirstOrDefault(mode => mode.Kind == kind))];

    public static IEnumerable<BattleMode> All => all;

    /// <summary>That of the running battle. Where there is none, all is as in the campaign.</summary>
    public static BattleMode Current => GameManager.Instance is { } battle ? battle.Mode : Of(GamePlayMode.Campaign);

    public GamePlayMode Kind => kind;

    public string Loading => loading;

    /// <summary>The usual mode of a kind.</summary>
    public static BattleMode Of(GamePlayMode kind) => byKind[(int)kind];

    /// <summary>The mode of a battle that is on its way into this scene.</summary>
    public static BattleMode Of(string scene) => all.LastOrDefault(mode => mode.Scene == scene && mode.IsAsked);

    // The scene.

    /// <summary>The player is on his way to this mode, where several have one scene.</summary>
    public virtual bool IsAsked => true;

    /// <summary>A mode may bring a manager of its own.</summary>
    protected virtual GameManager Manager() => new();

    /// <summary>The player has chosen how hard it is.</summary>
    protected virtual bool HasDifficulty => false;

    /// <summary>Whatever was chosen for another kind of battle counts for nothing in this one, however the player has come here.</summary>
    public virtual GameManager MakeManager()
    {
        if (!HasDifficulty)
            GameManager.difficultLevelCampaign = 0;
        if (this is not MissionMode)
            ItemManager.isSpecialMode = ItemManager.isSpecialSkin = ItemManager.isSpecialDrone = false;
        if (this is not MatchMode)
            PvPGameManager.CheckResetPVPMode();
        var manager = Manager();
        manager.Mode = this;
        return manager;
    }

    /// <summary>
    /// What stands in the scene besides what every battle has. Most modes load a level with its waves; others bring a <see cref="LevelManager"/>.
    /// </summary>
    public virtual IEnumerable<SceneObject> Parts() => [];

    /// <summary>Traps are awake from the start. In other modes a level may call for them.</summary>
    public virtual bool HasTraps => false;

    /// <summary>Enemies come in numbers, so a few of each are made beforehand.</summary>
    public virtual bool HasCrowds => true;

    /// <summary>A clock of its own runs down in the middle, below the boss's health.</summary>
    public virtual bool HasClock => false;

    /// <summary>The display offers boosters.</summary>
    public virtual bool HasBoosters => false;

    public virtual int BackButton => EventBackButton.Battle;

    public virtual Region Region => Region.OfLevel(GameManager.levelScene);

    /// <summary>Who plays the music; nobody where it sounds as it is written.</summary>
    public virtual RegionBand Band => Region.band;

    /// <summary>It is about to be decided, and sounds like a boss.</summary>
    public virtual bool IsFinale => false;

    // Its waves.

    /// <summary>Makes the level, as the battle begins.</summary>
    public virtual void LoadLevel(GameManager battle) { }

    /// <summary>Which row of the tables of strength counts, from 1.</summary>
    public virtual int Stage => GameManager.levelScene;

    /// <summary>Makes the waves; where they are made up as they go, the next ones.</summary>
    public virtual void LoadWaves(LevelManager waves) { }

    /// <summary>The waves are there as soon as the battle is, and may begin.</summary>
    public virtual bool BeginsAtOnce => true;

    /// <summary>A level without any waves is a fault, and is left again.</summary>
    public virtual bool NeedsWaves => true;

    /// <summary>A wave that is missing keeps its place, and play passes over it.</summary>
    public virtual bool KeepsPlaces => false;

    /// <summary>What still lives of the last wave goes when a new one comes.</summary>
    public virtual bool SweepsField => false;

    public virtual void ShowFirstWave(LevelManager waves) => ShowWave(waves);

    /// <summary>Makes a wave the next one, with the banners of its boss.</summary>
    public virtual void ShowWave(LevelManager waves) => waves.Assign();

    /// <summary>Seconds between a wave that is cleared and the next one.</summary>
    public virtual float Pause => 1;

    /// <summary>The wave that was shown begins: its enemies come soon.</summary>
    public virtual void StartWave(LevelManager waves) => waves.Spawn(LevelManager.StartDelay);

    /// <summary>The last word on a wave's enemies before they come.</summary>
    public virtual void Prepare(LevelManager waves, SpawnEnemy spawner) { }

    public virtual void Step(LevelManager waves) { }

    /// <summary>A wave is cleared: on to the next number.</summary>
    public virtual void EndWave(LevelManager waves) => waves.waveIndex++;

    public virtual void EndLastWave() => GameManager.state = GameManager.State.WaitWin;

    /// <summary>Who flies in its waves, where a record and its flight ask for nobody else.</summary>
    public virtual string EnemyOf(EnemyObject record) => record.isV2Behave ? "EnemyNewV2" : "EnemyNew";

    // Its banners.

    /// <summary>What stands at the head of the screen where that is not the level's number.</summary>
    public virtual string Place => null;

    /// <summary>The title at the battle's start, by <see cref="WaveDisplay.ShowLevelMode"/>; some battles have none.</summary>
    public virtual void Announce(WaveDisplay banners) { }

    /// <summary>Two lines; none leaves what stood there.</summary>
    public virtual (string Title, string Below)? TitleOf(int level, int difficulty) => null;

    /// <summary>What the banner of a wave says, from 0: its number, and where that is not "Wave" the word before it. Without a number there is none.</summary>
    public virtual (string Number, string Word) Count(int wave, int waves) => ($"{wave + 1}/{waves}", null);

    // Its end.

    /// <summary>How often the ship may come back.</summary>
    public virtual int Revives => GameManager.RevivesByLevel;

    /// <summary>
    /// The ship that offers to take over for a lost one, from 0, by the revives that the battle has seen; -1 where only the lost one can come back.
    /// </summary>
    public virtual int BackUpShip(int revives) => -1;

    /// <summary>What it takes to fly on in it.</summary>
    public virtual int ReviveGold => Torvane.ReviveGold.CampainReviveGold(GameManager.levelScene, GameManager.difficultLevelCampaign);

    /// <summary>The mode ends a battle in its own way, and shows no usual result.</summary>
    public virtual bool EndsItself(bool isWon) => false;

    /// <summary>Puts into the battle's screen what only this kind of battle shows while it runs.</summary>
    public virtual void Furnish(UIGameplay screen, GameManager battle) { }

    /// <summary>Puts results of its own into the battle's screen.</summary>
    public virtual void AddResults(UIGameplay screen) { }

    /// <summary>Gives what a victory gives. False where no result is to be shown.</summary>
    public virtual bool SettleWin(GameManager battle) => battle.WinCampaignLevel();

    /// <summary>What the player sees above the result of a victory.</summary>
    public virtual void ShowPrizes() { }

    /// <summary>False where no result is to be shown.</summary>
    public virtual bool SettleLoss(GameManager battle) => battle.LoseCampaignLevel();

    /// <summary>On from a victory.</summary>
    public virtual void GoOn(UIGameplay screen) => screen.GoToNextLevel();

    /// <summary>Once more after a defeat.</summary>
    public virtual void PlayAgain(UIGameplay screen) => screen.PrepareLevelAgain();

    /// <summary>Away from a result.</summary>
    public virtual void GoHome(UIGameplay screen)
    {
        WaitScene.LoadScene("Home");
        screen.CheckDontWatchVideo();
    }

    [Scene]
    static IEnumerable<(string, Func<IEnumerable<SceneObject>>)> Scenes()
    {
        foreach (var mode in all.DistinctBy(static mode => mode.Scene))
        {
            if (mode.Loading != null)
                yield return (mode.Loading, () => LoadingScenes.To(mode.Scene));
            if (!mode.GetType().IsDefined(typeof(StandInAttribute), false))
                yield return (mode.Scene, () => BattleScenes.Build(mode.Scene));
        }
    }

    string Scene => scene;

    int Depth
    {
        get
        {
            var depth = 0;
            for (var type = GetType(); type != typeof(BattleMode); type = type.BaseType)
                depth += type.IsAbstract ? 0 : 1;
            return depth;
        }
    }
}
