/*
 * Sets a battle up in two stages and takes it down in two. OnWake gathers what the rest reads: the
 * seed of a replay, the sortie and its fare, stat modifiers, talents and the hud. OnBegin builds
 * on that, so it must come second: it resets counters and drops, loads the level, fills the fuel
 * tank and lets the mode start. OnDisabled empties the lists of living things and pools, and
 * OnDestroyed settles the fare, leaves the sortie and unhooks the wave event. Some of this state
 * is static and outlasts the scene, so whatever is added at the start needs its counterpart at the
 * end.
 */
namespace Torvane;

/// <summary>How a battle scene starts and how it is left.</summary>
public partial class GameManager
{
    internal static readonly string[] Prewarmed =
    [
        "EnemyNew", "BullPlayer", "Rock", "Bonus", "BonusQuest", "BonusMini", "BullEnemy", "EffHitBull8Skin1", "EffDie", "EffHitBull10",
        "BullPlayerNew2", "Rocket", "RocketMiniShip", "fireball",
    ];

    /// <summary>
    /// Far to the right of a field that ends at 4, so objects made ahead never show.
    /// </summary>
    static readonly Vector2 farAway = new(1000, 0);

    /// <summary>The seeds of this battle's chance, and of the one to replay.</summary>
    public static int _randomSeed, replayRandomSeed;

    public List<string> extraPoolNames = ["XP_Bull6InjExp", "XP_ExpertItems", "XP_Ship14", "XP_Misc"];
    /// <summary>
    /// Stays at -1 in modes without rivals; otherwise OnWake rolls 0 to 4 for each entry.
    /// </summary>
    public int[] indexSprEnemyPvP = [-1, -1, -1, -1, -1, -1, -1, -1, -1, -1];
    public int cacheBoss = -1;
    public bool isMasterLeague;
    public bool _isInspector; // as it was when the battle began

    /// <summary>
    /// Both are noted in OnWake, so that OnDestroyed settles this very battle even if another has
    /// been set up by then.
    /// </summary>
    Sortie sortie;
    int fare;

    // What the learned talents give.
    public float talentSuperValue, talentShieldValue, talentBombValue, talentDamageValue, talentSlowEnemyValue, talentSlowBulletValue,
        talentQuestItemValue, talentLuckyValue, talentDroneTimeValue, talentDroneDamageValue, talentEvolveValue, talentStoneValue;
    public int talentPowerUpValue;

    /// <summary>The merged ships that the player owns, by number.</summary>
    public List<int> ShipMergeOwned = [];

    bool[] _spaceshipUnlocks;

    /// <summary>
    /// Read from ItemManager at the first call and then kept, so a ship unlocked later in the
    /// battle still counts as locked here. Valid numbers run from 0 to ShipCount - 1; others throw.
    /// </summary>
    public bool[] spaceshipUnlocks => _spaceshipUnlocks ??= [.. Enumerable.Range(0, ShipCount).Select(ItemManager.GetSpaceshipUnlock)];

    public bool GetSpaceshipUnlock(int shipIndex) => spaceshipUnlocks[shipIndex];

    protected override void OnWake()
    {
        // Has to come before anything draws from Rand, such as the rivals' sprites below, or a
        // replay would take another course.
        if (UpdateProfileBehaviour.config.replay)
            InitReplay();
        _instance = this;
        state = State.StartGame; // or who quits before the first frame has won once more
        (sortie, fare) = (Sortie.Now, BattleFare.Number);
        Mode.Outfit();
        InitPlayerStatModifiers();
        Array.Fill(waveShipPlay, 1);
        BonusMiniController.ClaimedMiniIndex.Clear();
        startWaveTime = (float)Time.Real;
        // The event belongs to the class, not to the scene, so OnDestroyed must take the handler
        // off again.
        LevelManager.OnSpawnNextWave += OnWaveSpawn;
        GetShipMergeOwned();
        ApplyTalents();
        ItemManager.isQuestAvaiable = WeekyQuestManager.IsCollecting || ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE);
        oldUserEXP = Inventory.GetUserProfileEXP();
        oldUserLv = Inventory.GetUserProfileLevel();
        if (Mode.HasRivals)
            for (var i = 0; i < indexSprEnemyPvP.Length; i++)
                indexSprEnemyPvP[i] = Rand.Range(0, 5);
        WKExpertItemManager.chanceMult = 1;
        WKEffectManager.Init();
        // Must exist before WKInit fills the tank: the timeFuel setter passes its value to the hud
        // only if there is one.
        if (hud == null)
            hud = Content.Load("WK/CanvasHUD").Make<WKCanvasHUD>();
        CheckRetrySkinShip();
        droppedShipInWave = true;
        // Only ever switches off; a mode that brings the crew leaves the flag as it was.
        if (!Mode.Brings(Belonging.Crew))
            expertItemsEnabled = false;
        _isInspector = isInspector;
    }

    protected override void OnBegin()
    {
        ApplyItemStatMods();
        ReportFirstPlay();
        Mode.Enter(this);
        WKDebug.Log(DevId.Quessa, "pvpPointTemp3 " + WKEncryptedData.GetInt("pvpPointTemp3"));
        allLevelStars = ItemManager.GetAllCurrentStar();
        currentLevel = DecodeData.Get(GAMESTATE.LEVEL);
        currentHeroLevel = DecodeData.Get(GAMESTATE.LEVEL_HERO);
        InitSpawn();
        goldMake = goldBossMake = 0;
        ResetShipDrops();
        CheckAvaiableMini();
        // While this is null, GetClosestEnemy, GetClosestStone and GetEnemyOrStoneInCone find
        // nothing, since they measure from the ship.
        player = Player.Instance != null ? Player.Instance.Host : null;
        countSave = 0;
        CrossAdsManager.HideFloatAds();
        checkGameOver = false;
        timeGameOver = 0;
        ItemManager.isPassCampaign = false;
        percentDrop = Rand.Range(0, 100);
        state = State.StartGame;
        ReportProgress();
        LoadLevel();
        WKInit();
        Mode.Start(this);
        UpdatePlayingGameProfile();
        CheckS15Tut();
    }

    protected override void OnDisabled()
    {
        aliveEnemies.Clear();
        // Static lists like this one survive the scene; left filled, they would carry this
        // battle's entries into the next.
        WKExtraPool.loadedExtraPools.Clear();
        WKEggSpawnManager.spawned.Clear();
        if (SoundManager.instanceExists)
            SoundManager.instance.StopSoundFx(); // no blast echoes on the screens
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        // Skipped if the number has moved on since OnWake: a battle that noted 7 uses the fare at
        // 7, but not at 8.
        if (fare == BattleFare.Number)
            BattleFare.Use();
        Sortie.Leave(sortie);
        InitRandomSeed(AnySeed());
        Mode.Leave(this);
        if (Scenes.Find<TimerManager>() is { } timers)
            timers.RecallAllSData();
        // Without this, the next wave would call into a destroyed manager.
        LevelManager.OnSpawnNextWave -= OnWaveSpawn;
    }

    /// <summary>A recorded battle goes the same way again.</summary>
    public void InitReplay()
    {
        var replay = ReplayManager.instance;
        // Only a replay that is playing takes its seed from the file; otherwise one is drawn, and
        // stays readable in replayRandomSeed.
        replayRandomSeed = replay != null && replay.replayState == ReplayState.Play ? replay.LoadDataFromFile() : AnySeed();
        InitRandomSeed(replayRandomSeed);
        if (Player.Instance != null)
            Player.Instance.InitReplay();
    }

    /// <summary>
    /// Seed through here rather than through Rand, or _randomSeed no longer tells the seed in use.
    /// </summary>
    public void InitRandomSeed(int seed)
    {
        _randomSeed = seed;
        Rand.Seed(seed);
    }

    /// <summary>Makes one of each object that every battle spawns, so that the first one comes without a hitch.</summary>
    public void InitSpawn()
    {
        string[] names = [.. Mode.MadeAhead];
        // A mode that names nothing starts no routine, and then the event stone is not made ahead
        // either, as Prewarm adds it.
        if (names.Length > 0)
            Run(Prewarm(names));
    }

    /// <summary>One each frame, before the first enemies come.</summary>
    IEnumerator<Wait> Prewarm(string[] names)
    {
        foreach (var name in UIEventStone.Wanted() > 0 ? names.Append("BonusEventStone") : names)
            if (PoolUtils.Exists(name))
            {
                // Spawning and despawning at once leaves the object in its pool. Names without a
                // pool entry cost no frame; fourteen known ones spread over fourteen frames.
                PoolUtils.Despawn(PoolUtils.Spawn(name, farAway), false);
                yield return Wait.Frame;
            }
    }

    public void WKInit()
    {
        foreach (var name in extraPoolNames)
            WKExtraPool.CreatePool(name);
        timeFuel = ItemManager.maxTimeFuel;
        ApplyExpertItems([]);
    }

    /// <summary>How many drones may drop. One that comes with another try falls at once, too.</summary>
    public void CheckAvaiableMini()
    {
        const float UntilGift = 5;
        var owned = 0;
        for (var drone = 1; drone <= SyncDataUtil.MAX_DRONE; drone++)
            owned += ItemManager.GetMiniShip(drone) == 1 ? 1 : 0;
        if (ItemManager.retryDrone != 0)
        {
            // retryDrone counts from 1, with 0 for none, while SetType gets a number from 0: 3
            // becomes 2. The local copy matters, as the field is back at 0 long before the delayed
            // call runs.
            var lent = ItemManager.retryDrone - 1;
            After(UntilGift, () => PoolUtils.Spawn<BonusMiniController>("BonusMini", new(0, screenHalfHeight)).SetType(lent));
            ItemManager.retryDrone = 0;
            owned++;
        }
        ItemManager.countAvaiableMini = owned;
    }

    /// <summary>
    /// Adds without clearing first, so a second call on the same manager would list each ship
    /// twice.
    /// </summary>
    public void GetShipMergeOwned()
    {
        for (var ship = 11; ship <= 15; ship++)
            if (DecodeData.Get("SpaceShipDC" + ship) == 1)
                ShipMergeOwned.Add(ship);
    }

    static int AnySeed() => Rand.Range(int.MinValue, int.MaxValue);

    /// <summary>
    /// Stored whatever the mode; OfTalent drops the two slowing values, which are percents, where
    /// the mode brings no talents.
    /// </summary>
    void ApplyTalents()
    {
        talentSuperValue = Value(TalentID.SUPER_TIME, SyncDataUtil.VALUE_TALENT_SUPER_TIME);
        talentShieldValue = Value(TalentID.SHIELD_TIME, SyncDataUtil.VALUE_TALENT_SHIELD_TIME);
        talentBombValue = Value(TalentID.BOMB_DAMAGE, SyncDataUtil.VALUE_TALENT_BOMB_DAMAGE);
        talentDamageValue = Value(TalentID.DAMAGE, SyncDataUtil.VALUE_TALENT_DAMAGE);
        talentSlowEnemyValue = Value(TalentID.SLOW_ENEMY, SyncDataUtil.VALUE_TALENT_SLOW_ENEMY);
        talentSlowBulletValue = Value(TalentID.SLOW_BULLET, SyncDataUtil.VALUE_TALENT_SLOW_BULLET);
        talentQuestItemValue = Value(TalentID.QUEST_ITEM, SyncDataUtil.VALUE_TALENT_QUEST_ITEM);
        talentLuckyValue = Value(TalentID.LUCKY_SHIP, SyncDataUtil.VALUE_TALENT_LUCKY_SHIP);
        talentDroneTimeValue = Value(TalentID.DRONE_TIME, SyncDataUtil.VALUE_TALENT_DRONE_TIME);
        talentDroneDamageValue = Value(TalentID.DRONE_DAMAGE, SyncDataUtil.VALUE_TALENT_DRONE_DAMAGE);
        talentEvolveValue = Value(TalentID.EVOLVE_TIME, SyncDataUtil.VALUE_TALENT_EVOLVE_TIME);
        talentStoneValue = Value(TalentID.STONE_RATE, SyncDataUtil.VALUE_TALENT_STONE_RATE);
        talentPowerUpValue = Value(TalentID.POWER_UP, SyncDataUtil.VALUE_TALENT_POWER_UP);

        // Level 1 reads the first entry, and levels past the table's end read the last: level 7 of
        // a table of 5 takes index 4. An unlearned talent gives 0. The table must not be empty for
        // a learned one.
        static T Value<T>(TalentID talent, T[] byLevel) =>
            ItemManager.GetTalentLevel(talent) is > 0 and var level ? byLevel[Math.Min(level, byLevel.Length) - 1] : default;
    }

    /// <summary>The first battle of a mode, and the first of a campaign level.</summary>
    void ReportFirstPlay()
    {
        // Goes by the stored pass value, not by a count of tries: a level is reported at each
        // start for as long as that value is 0.
        if (Mode.IsLevel && DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + levelScene) == 0)
            AnalysticManager.CampaignPlay(levelScene, PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1);
        // Storing 1 right away closes this branch for later battles; a mode without a key skips
        // it.
        if (Mode.FirstPlayKey is { } key && WKEncryptedData.GetInt(key) == 0)
            WKEncryptedData.SetInt(key, 1);
    }

    internal void ShowMasterLeague()
    {
        if (!GAMESTATE.survivalSetting.isMasterLeague || !GAMESTATE.survivalSetting.onTimeMaster)
            return;
        if (masterLeague != null)
            masterLeague.SetActive(true);
        // Set even where the scene has no masterLeague object to show.
        isMasterLeague = true;
    }

    /// <summary>Pickups that change the ship are paced from here on.</summary>
    protected static void ResetShipDrops()
    {
        var now = (float)Time.SinceLoad;
        // Needs an array of at least ten entries, or it throws.
        Array.Clear(GAMESTATE.turnDropSpaceShip, 0, 10);
        GAMESTATE.turnPercentDropSpaceShip = 0;
        GAMESTATE.listTimeDropShip = new float[ShipCount];
        // The ship flown at the start counts as dropped just now, while the others stay at 0.
        // startShip must be below ShipCount.
        GAMESTATE.listTimeDropShip[ItemManager.startShip] = now;
        GAMESTATE.timePreriousDropShip = GAMESTATE.LastTimeBuffDrop = now;
    }

    static void ReportProgress()
    {
        // Outside the tutorial, only the level right below the stored one is reported: with 8
        // stored, level 7 sends 107 and level 6 sends nothing.
        if (GameContext.Instance.isTutorial)
        {
            if (!UpdateProfileBehaviour.config.maOW8 || WKDebugHotkey.instance != null)
                SyncGameManager.SyncOnReinstall();
            AnalysticManager.SetGameStateProperties(3);
            AnalysticManager.LogEvent_TutorialBegin();
        }
        else if (levelScene != 0 && DecodeData.Get(GAMESTATE.LEVEL, 1) == levelScene + 1)
            AnalysticManager.SetGameStateProperties(levelScene + 100);
    }

    /// <summary>Some squads of pilots bring a booster along.</summary>
    internal static void UsePilotSquad()
    {
        // Other squads get nothing here; Snowflake works through SquadSlow instead.
        switch (UIGameplay.Squad)
        {
            case PilotSquad.Eastern:
                ItemInGamePlay.Instance.Give(BoosterType.Shield);
                break;
            case PilotSquad.Suicide:
                ItemInGamePlay.Instance.Give(BoosterType.Bomb);
                break;
            case PilotSquad.Mega:
                Player.GainLife();
                break;
        }
    }
}
