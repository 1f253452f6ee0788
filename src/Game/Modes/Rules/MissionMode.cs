namespace Torvane;

/// <summary>The mission of a ship.</summary>
class MissionMode : CampaignMode
{
    const float ByUpgrade = 1.055f, LevelsToFullHeat = 100;

    public override bool IsAsked => Sortie.Now.mode == this;

    /// <summary>The one that flies it, from 1.</summary>
    public virtual int Ship => ItemManager.levelSpecial;

    public string Name => Text("txt_mission", Number);

    /// <summary>From 0.</summary>
    protected virtual int Hardness => 0;

    protected virtual string Number => "S" + ItemManager.levelSpecial;

    protected virtual IEnumerable<PackItem> Prizes => [UILevelSpecial.RewardOf(ItemManager.levelSpecial, isSkin: false)];

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialResult = ShortResult.Add<UIEndSpecialMode>(screen);

    public override void LoadLevel(GameManager battle)
    {
        Greet(Light);
        battle.MakeLevel("LevelSpecial" + ItemManager.levelSpecial, ModePlay.SpecialMode, ItemManager.levelSpecial);
    }

    /// <summary>The colour that greets who flies it.</summary>
    protected virtual Color Light => Ink.Cyan;

    protected override bool HasBoss(int level) => false;

    protected override string WaveOf(LevelManager waves, int wave) => $"LevelSpecial{waves.level}-{wave}";

    /// <summary>Who waits on the way is no passer-by, and who waits at the end even less.</summary>
    public override void ShowWave(LevelManager waves)
    {
        const float OnTheWay = 1.6f, LastStand = 2.6f;
        base.ShowWave(waves);
        if (!waves.isBossWave)
            return;
        var isLast = waves.waveIndex >= waves.waveLength - 1;
        LevelManager.SetBossHP(waves.assignedWaveObj, 0, 0, newHpChangeMult: (isLast ? LastStand : OnTheWay) * Lead);
        if (isLast)
            MiniBossForm.Raise(waves.assignedWaveObj, Math.Min(3, 1 + Hardness + (Practice > 0.5f && Lead > 1 ? 1 : 0)));
    }

    /// <summary>
    /// How much stronger the ship is than those for which the mission was made, from 1. It is lent without its outfit, but with the upgrades that the player
    /// gave it.
    /// </summary>
    float Lead => Math.Clamp(MathF.Pow(ByUpgrade, SwipPrefShip.PowerShip(Ship) - Curve.Power), 1, 3);

    /// <summary>From 0 to 1: how far a player has come for whom this was new once.</summary>
    protected static float Practice => Math.Clamp(ItemManager.PlayerLevel / LevelsToFullHeat, 0, 1);

    /// <summary>A strong ship meets the same enemies, but they last longer.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner) => spawner.hpMult *= MathF.Sqrt(Lead);

    public override IEnumerable<SceneObject> Parts() => [.. base.Parts(), new("Outriders") { new Outriders() }];

    /// <summary>
    /// The ship is what it is all about, so power-ups for its weapon come to it before the first wave does. Outriders fly ahead of each.
    /// </summary>
    public override void StartWave(LevelManager waves)
    {
        OpeningBubble.RenewInTurn(waves, isEasy: Hardness == 0);
        base.StartWave(waves);
        Outriders.Send();
        if (waves.waveIndex == 0)
            Drops.Arm();
    }

    /// <summary>Nobody shall wait for the last enemies of a wave.</summary>
    public override float Harm => Tire(25, 60);

    /// <summary>They come for the ship in the end, one after the other.</summary>
    public override void Step(LevelManager waves)
    {
        const float Patience = 35, Between = 2.5f, InView = 4;
        var seconds = waves.WaveSeconds;
        if (GameManager.isPlaying && !waves.isBossWave && seconds > Patience && seconds % Between < Time.Delta)
            GameManager.Instance.GetRandomEnemyInRange(new(0, 2), InView)?.eFly?.Jump();
    }

    /// <summary>They hold nothing back for who has learned to dodge.</summary>
    public override float PartOfShots => DifficultyCurve.Of(ItemManager.PlayerLevel).Fire;

    /// <summary>More of them fire from wave to wave, and the further the player has come.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) =>
        Heat(record, 5 + 5 * Practice + Hardness, 0.1f + 0.3f * Practice + 0.4f * Progress * (1 + Hardness));

    /// <summary>From 0 in the first wave to 1 in the last.</summary>
    protected static float Progress => LevelManager.Instance.OrNull() is { waveLength: > 1 } waves ? waves.waveIndex / (waves.waveLength - 1f) : 0;

    public override (string, string)? TitleOf(int level, int difficulty) => (Name, Text("txt_ready"));

    public override int BackUpShip(int revives) => -1;

    public override float StonePercent(GameManager battle) => 2.5f;

    public override (float, float, float) Rocks(int wave) => (30, 0, 0);

    /// <summary>Rings run up the field to greet who flies a ship, or a skin, that is not his own.</summary>
    static void Greet(Color color)
    {
        new SceneObject("Mission begins", at: new(0, -4))
        {
            new Particles("engine/ring")
            {
                Loop = false, Duration = 0.7f, Bursts = [new(0.3f, 1), new(0.5f, 1), new(0.7f, 1)], From = Emitter.Cone(1),
                Speed = 7, Lifetime = 1.4f, Size = 4.4f, Sizes = new() { { 0, 0.3f }, { 1, 1 } },
                Colors = new Gradient(Color.White, color).Fade((0, 0), (0.2f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 3,
            },
            new AudioSource { Clip = "Warp In", PlayOnEnabled = true, Volume = 0.6f },
            new WKAutoDisable { lifeTime = 2.4f },
        }.Place();
    }

    protected virtual SceneObject ResultOf(UIGameplay screen) => screen.OrNull()?.dialogSpecialResult;

    protected virtual void PrepareAgain() => UILevelSpecial.Show(ItemManager.levelSpecial, ItemManager.isSpecialSkin);

    public override DifficultyCurve Curve => base.Curve.OfMission();

    public override float GuestBossShare => 0.6f;

    public override void ChooseAttacks(Enemy enemy)
    {
        base.ChooseAttacks(enemy);
        enemy.maxRandomFire = 0;
    }

    public override float HiddenBursts => ItemManager.levelSpecial switch { < 4 => 7, < 8 => 8, _ => 25 };

    public override bool May(ShipTrick trick) => trick is ShipTrick.Merge or ShipTrick.Pulse;

    public override string Explosion => "ExplosionSpecial";

    public override string Rock => "StoneSpecial";

    public override ShipDrops Ships => new() { Power = 100 };

    public override CollectStone? PlaceOfStones => CollectStone.SpecialMode;

    public override void Lend(Player ship)
    {
        SurvivalManager.ResetAllSkins();
        ItemManager.startShip = ItemManager.levelSpecial - 1;
    }

    public override int OnlyShip => ItemManager.levelSpecial - 1;

    public override bool NamesWaves => true;

    public override (string, Color?)? Difficulty => (Number, Ink.Danger);

    public override bool NamesBosses => false;

    public override void Furnish(UIGameplay screen, GameManager battle)
    {
        screen.InChildren<LevelChontroller>(inactive: true).mesh.Tint = Ink.Danger;
        Promise(screen, Prizes);
    }

    public override bool CountsGold => false;

    public override void GoOn(UIGameplay screen)
    {
        var (mission, isDrone) = (Ship, OwnDrone > 0);
        screen.ClearCacheItem();
        Audio.Volume = SoundManager.MAX_VOLUME;
        WayBack.Return(() => Missions.ShowNext(mission, isDrone));
    }

    public override void PlayAgain(UIGameplay screen)
    {
        ResultOf(screen)?.SetActive(false);
        PrepareAgain();
    }

    public override bool IsLevel => false;

    public override bool ShowOwnResult(UIGameplay screen, bool isWon)
    {
        GameManager.Instance.isWinSpecialMode = isWon;
        ResultOf(screen)?.SetActive(true);
        return true;
    }
}
