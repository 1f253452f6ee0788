namespace Torvane;

/// <summary>The infernos of the hero worlds: one for each of them, for who has won it. A wave has several parts, and nobody waits between them.</summary>
sealed class HellMode() : BattleMode(GamePlayMode.HellMode, "LevelHell", "LoadingHell")
{
    const int Void = 4, Waves = 3, FirstParts = 4, FirstGold = 5, FirstCrystals = 5, LeaderForm = 3;
    const float LeaderShare = 0.8f, LeaderOfVoid = 0.95f, HeatOfWave = 1.5f, HeatOfVoid = 5; // whose enemies fire single shots
    const string Levels = "DataLevelHell/LevelHell", WonWorlds = "InfernosWon";

    /// <summary>By world and wave, how long its enemies last. The second one meets a weapon that has just grown.</summary>
    static readonly float[][] health = [[0.65f, 2.8f, 2.2f], [0.45f, 2.2f, 1.1f], [0.7f, 1.3f, 1], [0.55f, 2.3f, 2.2f], [0.5f, 1.6f, 1.4f]];

    /// <summary>A level or a wave of one, by its path; null where it is none.</summary>
    public static Template Find(string path)
    {
        if (!path.StartsWith(Levels, StringComparison.Ordinal) || LevelContent.LevelOf(path) is var level && (level < 1 || level > HeroWorld.Count))
            return null;
        if (path.LastIndexOf('-') is var dash && dash < 0)
            return new(path, () => LevelContent.BuildLevel(path, Waves));
        // Those of the world's last levels, one more in each wave.
        var wave = path[^1] - '0';
        var parts = HeroWorld.Of(level).WavesOf(HeroWorld.Levels - Waves + wave).Take(FirstParts + wave - 1);
        return new(path, () =>
        {
            var flock = Flock();
            return new(path[(path.LastIndexOf('/') + 1)..])
            {
                new LoadWaveHellMode { bonusWave = flock }, flock, parts.Select(static part => LevelContent.Find("Level" + part).Build()).ToArray(),
            };
        });
    }

    /// <summary>What a victory pays now.</summary>
    public static IEnumerable<PackItem> PrizesOf(int world)
    {
        var gold = HeroWorld.Of(world).Gold;
        if (Stored.IsNoted(WonWorlds, $"{world}"))
            return [new(TypeRewardAll.GOLD, gold / 2)];
        return [new(TypeRewardAll.GOLD, gold * FirstGold), new(TypeRewardAll.CRYSTAL, FirstCrystals)];
    }

    /// <summary>Pays a victory. Answers what there was.</summary>
    public static IEnumerable<PackItem> Win(int world)
    {
        var present = new Present(TransactionSource.WinHeroMode, DetailSource.SpecialMode);
        var won = PrizesOf(world);
        Stored.Note(WonWorlds, $"{world}");
        present.Give(won);
        return won;
    }

    /// <summary>Hens, for a weapon that has yet to grow. When none of them is left the wave goes on.</summary>
    static SceneObject Flock()
    {
        const int Hens = 7;
        const float Apart = 0.65f, Above = 7;
        var flock = new SceneObject("Flock", active: false) { new BulletAutoRelease() };
        for (var i = 0; i < Hens; i++)
        {
            var aside = i - Hens / 2;
            var hen = Content.Load("Enemies/Hen").Build();
            hen.Transform.LocalPosition = new(aside * Apart, Above + Math.Abs(aside) * Apart);
            (hen.Get<Stone>().speed, hen.Get<Stone>().percentBonus) = (1.5f, 50);
            flock.Add(hen);
        }
        return flock;
    }

    /// <summary>The level belongs to the next battle as soon as that is chosen.</summary>
    static int World => Math.Clamp(GameManager.levelScene, 1, HeroWorld.Count);

    public override int Stage => HeroWorld.StageOf(World, HeroWorld.Levels);

    public override bool HasBoosters => true;

    public override int CoinsOfKill => 0;

    public override bool DropsShips => false;

    public override string Place => Text("txt_inferno", Text(HeroWorld.Of(World).Name, ""));

    public override void Furnish(UIGameplay screen, GameManager battle) => Promise(screen, PrizesOf(World));

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<DialogEndInferno>(screen);

    public override Region Region => Region.At(EnvType.Inferno);

    public override void LoadLevel(GameManager battle) =>
        battle.MakeLevel(Levels + GameManager.levelScene, ModePlay.HeroMode, GameManager.levelScene + 50);

    public override void LoadWaves(LevelManager waves)
    {
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.LoadHeroWave($"{Levels}{waves.level}-{wave}");
        HeroMode.LoadLeader(waves, Leader);
        waves.waveLength++;
    }

    /// <summary>The last one is the master of the place.</summary>
    public override void ShowWave(LevelManager waves)
    {
        waves.Assign();
        if (waves.waveIndex == waves.waveLength - 1)
        {
            HeroMode.ShowLeader(waves, Leader, World == Void ? LeaderOfVoid : LeaderShare, LeaderForm);
            MiniBossForm.Hasten(waves.assignedWaveObj);
            MiniBossForm.Anger(waves.assignedWaveObj, BossAttacks.Burst(""));
        }
    }

    static int Leader => HeroWorld.Of(World).Leaders[^1];

    public override DifficultyCurve Curve => DifficultyCurve.Of(Stage);

    public override bool TunesBosses => true;

    /// <summary>Each wave forgives one mistake.</summary>
    public override void StartWave(LevelManager waves)
    {
        OpeningBubble.Renew();
        base.StartWave(waves);
    }

    public override void Prepare(LevelManager waves, SpawnEnemy spawner) => spawner.hpMult *= Health;

    /// <summary>All of them fire, more from wave to wave and where they last. Their bullets fill the field, but none is too fast to be seen.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) =>
        Heat(record, 4 + 2 * Health + (World == Void ? HeatOfVoid : HeatOfWave) * LevelManager.GetWaveIndex(), fastest: 5);

    static float Health => health[World - 1][Math.Min(LevelManager.GetWaveIndex(), Waves - 1)];

    /// <summary>Its parts take a minute, also for the last ship of a squad. The last few of a part do not hold out for long.</summary>
    public override float Harm
    {
        get
        {
            const int Last = 6;
            const float OfLast = 2.5f;
            return Tire(75, 75) * (LevelManager.Instance is { isBossWave: false } && SpawnEnemy.GetEnemyCount() <= Last ? OfLast : 1);
        }
    }

    public override int Revives => 2;

    public override int BackUpShip(int revives) => HeroMode.OfSquad;

    public override bool HasSquad => true;

    public override int ReviveGold => Torvane.ReviveGold.HeroModeReviveGold(World);

    public override void GoOn(UIGameplay screen) => HeroMode.BackToHeroes(screen);

    public override void PlayAgain(UIGameplay screen) => UICustomHero.Show(isInferno: true);

    public override void GoHome(UIGameplay screen) => WayBack.GoHome();

    public override bool HasQuestItems => false;

    public override void RollForStone(GameManager battle) => battle.SetDropEvolveHeroMode();

    public override float StonePercent(GameManager battle) => GameManager.levelScene < battle.currentHeroLevel ? 3 : 5;

    public override bool MayEnd(SpawnEnemy wave)
    {
        if (wave.Transform.Parent?.Host.Get<LoadWaveHellMode>() is { } loader)
            loader.StartWave();
        else
            Log.Error("Parent need contains Component LoadWaveHellMode");
        return true;
    }

    /// <summary>The hens are there for the weapon.</summary>
    public override void DropPickup(Stone rock) => rock.DropPowerOrSuperBonus(false);

    public override void DropPickup(Enemy enemy, float roll) => enemy.DropPowerOrSuperBonus(false);

    /// <summary>Help comes by the player's drones.</summary>
    public override int DronePercent(bool isOfBoss) => 5;

    public override float DueStonePercent => 30;

    public override CollectStone? PlaceOfStones => CollectStone.HeroMode;

    public override CrystalDrop? CrystalOf(GameManager battle) => null;

    public override bool MayAskForRating => false;
}
