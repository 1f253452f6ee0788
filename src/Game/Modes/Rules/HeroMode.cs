namespace Torvane;

/// <summary>The levels of the five hero worlds, each with enemies of its own and its own sky. What is told of a level counts on from world to world.</summary>
/// <param name="first">Health for each wave and for each level in the first three waves.</param>
/// <param name="later">And after them.</param>
abstract class HeroMode(GamePlayMode kind, string enemy, int told, (int Wave, int Level) first, (int Wave, int Level) later) : BattleMode(kind, $"{kind}", $"Loading{kind}")
{
    /// <summary>A whole level has gone before it.</summary>
    const float BossShare = 0.75f, LeaderShare = 1.1f, MildShare = 0.9f;

    const float MostLead = 2;

    /// <summary>The player's level from which on the leaders come at their hardest.</summary>
    const int HardestFrom = 60;

    public override bool HasBoosters => true;

    /// <summary>The field is never empty for long, and fuller from wave to wave.</summary>
    public override int Few => Math.Min(1 + LevelManager.GetWaveIndex(), 4);

    public override bool DropsShips => false;

    public override bool HasQuestItems => false;

    public override int CoinsOfKill => 0;

    public override void LoadLevel(GameManager battle) =>
        battle.MakeLevel($"DataLevel{Kind}/{Kind}{GameManager.levelScene}", ModePlay.HeroMode, GameManager.levelScene + told);

    /// <summary>Each level ends with a mini-boss, the last one with a boss.</summary>
    public override void LoadWaves(LevelManager waves)
    {
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.LoadHeroWave($"DataLevel{Kind}/{Kind}{waves.level}-{wave}");
        if (waves.level == HeroWorld.Levels)
            waves.HandleLoadLevel($"{LevelManager.Bosses}{World.BossLevel}-1", true);
        else
            LoadLeader(waves, World.Leaders[waves.level - 1]);
        waves.waveLength++;
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.Assign();
        if (waves.waveIndex < waves.waveLength - 1)
            return;
        if (waves.level != HeroWorld.Levels)
        {
            var isMild = ItemManager.PlayerLevel < HardestFrom;
            ShowLeader(waves, World.Leaders[waves.level - 1], isMild ? MildShare : LeaderShare, isMild ? 2 : MiniBossForm.Hardest);
            MiniBossForm.Hasten(waves.assignedWaveObj);
            if (!isMild)
                MiniBossForm.Anger(waves.assignedWaveObj, BossAttacks.Burst(""));
            return;
        }
        LevelManager.SetBossHP(waves.assignedWaveObj, 0, 0, newHpChangeMult: BossShare * DifficultyCurve.Here.Boss / DifficultyCurve.Of(World.BossLevel).Boss);
        NameBossView.Instance.Show(World.BossLevel / LevelManager.BossEvery, 1, -1);
    }

    public static void LoadLeader(LevelManager waves, int leader) =>
        waves.HandleLoadLevel($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + leader}-1", true);

    /// <param name="share">Of the health that a boss of this place has.</param>
    /// <param name="form">The harder ones come in the later worlds.</param>
    public static void ShowLeader(LevelManager waves, int leader, float share, int form)
    {
        LevelManager.SetBossHP(waves.assignedWaveObj, share * DifficultyCurve.Here.Boss * MiniBossSlots.LifeOf(leader), 0);
        MiniBossForm.Raise(waves.assignedWaveObj, form);
        MiniBossForm.Announce(leader, form);
    }

    public override void StartWave(LevelManager waves)
    {
        OpeningBubble.RenewInTurn(waves);
        base.StartWave(waves);
    }

    /// <summary>They last longer against who comes late, so that no level is over at once. In the last levels there are more of them than of his shots. In a level's second half who falls is followed by another one.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner)
    {
        const float EaseOfLevel = 0.03f;
        spawner.hpMult *= World.Ease * MathF.Sqrt(Curve.Lead(MostLead)) * (1 - EaseOfLevel * (waves.level - 1));
        spawner.encores = waves.waveIndex < waves.waveLength / 2 ? 0 : 1;
    }

    /// <summary>From world to world, from level to level and from wave to wave, more of them fire, and where they are no match for the player. The first wave finds a weapon that has yet to grow.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        const float HeatOfLead = 6, HeatOfWave = 0.35f, OfSpecial = 0.4f, First = 0.7f, Calm = 2;
        var (level, lead, number) = (GameManager.levelScene, Curve.Lead(MostLead) - 1, LevelManager.GetWaveIndex());
        var calm = number == 0 ? First : 1;
        var ofKind = record.template == null ? 1 : OfSpecial; // who has a volley of his own is dangerous enough
        Heat(record, ofKind * calm * (5 + 0.5f * level + HeatOfLead * lead + HeatOfWave * HeroWorld.Number * number), calm * (0.4f + 0.04f * HeroWorld.Number + 0.02f * level + 0.05f * number));
        if (number == 0)
            record.delayStartFire += Calm;
    }

    public override float Harm => Tire(20, 50);

    public override int Stage => HeroWorld.StageOf(HeroWorld.Number, GameManager.levelScene);

    static HeroWorld World => HeroWorld.Of(HeroWorld.Number);

    public override string EnemyOf(EnemyObject record) => enemy;

    public override string Place => Text(World.Name, $" {GameManager.levelScene}");

    public override int Revives => 2;

    public override int BackUpShip(int revives) => OfSquad;

    public override bool HasSquad => true;

    public override int ReviveGold => Torvane.ReviveGold.HeroModeReviveGold(GameManager.levelScene);

    /// <summary>The stones of the last level are a chance, not a promise.</summary>
    public override void Furnish(UIGameplay screen, GameManager battle)
    {
        HeroModeUI.Furnish(screen);
        var level = GameManager.levelScene;
        Promise(screen, HeroWorld.PrizesOf(HeroWorld.Number, level).Where(prize => level != HeroWorld.Levels || prize.Kind is TypeRewardAll.GOLD or TypeRewardAll.CRYSTAL));
    }

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<DialogEndHero>(screen);

    public override void GoOn(UIGameplay screen) => BackToHeroes(screen);

    public override void PlayAgain(UIGameplay screen) => UICustomHero.Show();

    /// <summary>The player chose who follows whom.</summary>
    public static int OfSquad => Sortie.Now.squad.FirstOrDefault(-1);

    public static void BackToHeroes(UIGameplay screen)
    {
        ItemManager.isGoHeroMode = true;
        screen.AfterSpin(static () => WaitScene.LoadScene("ChoseLevel"));
    }

    public int HealthAt(int level, int wave)
    {
        var (ofWave, ofLevel) = wave < 3 ? first : later;
        return wave + ofWave * (wave + 1) + ofLevel * level;
    }

    protected static void Remove<T>(SceneObject host) where T : Component
    {
        if (host.Get<T>() is { } part)
            host.Remove(part);
    }

    public override bool MayEnd(SpawnEnemy wave)
    {
        if (wave.Transform.Count > 0)
            return false;
        if (HeroModeUI.instance != null)
            HeroModeUI.instance.updateWaveTime(0);
        return true;
    }

    /// <summary>Takes away what only enemies placed by hand do.</summary>
    public override void Welcome(Enemy enemy)
    {
        var host = enemy.Host;
        host.Transform.Rotation = 0;
        Remove<NMoveAttack>(host);
        Remove<DirectionToPlayer>(host);
        Remove<NMoveAround>(host);
        Remove<NEnemyShotControl>(host);
        Remove<NEnemyMoveRandom>(host);
        if (host.InChildren<NTransformer>() is { } part)
            part.Host.SetActive(false);
        enemy.disableShield();
        Remove<NEnemyShield>(host);
    }

    public override DifficultyCurve Curve => DifficultyCurve.Of(Stage);

    public override int BaseHealth(EnemyObject record) => HealthAt(LevelManager.Instance.level, LevelManager.Instance.waveIndex);

    public override bool TunesBosses => true;

    public override bool CountsBosses => true;
}

sealed class TerraMode() : HeroMode(GamePlayMode.Terra, "EnemyHero", 0, (10, 3), (8, 15))
{
    public override Region Region => Region.OfLevel(1);

    public override void Welcome(Enemy enemy)
    {
        base.Welcome(enemy);
        Remove<QorBaseShot>(enemy.Host);
    }
}

sealed class HydronMode() : HeroMode(GamePlayMode.Hydron, "EnemyHydron", 10, (50, 7), (30, 40))
{
    public override Region Region => Region.At(EnvType.Undersea);
}

sealed class HellionMode() : HeroMode(GamePlayMode.Hellion, "EnemyHellion", 20, (130, 11), (68, 85))
{
    public override Region Region => Region.At(EnvType.Inferno);
}

sealed class BiotoxMode() : HeroMode(GamePlayMode.Biotox, "EnemyBiotox", 30, (25, 5), (17, 25))
{
    public override Region Region => Region.At(EnvType.Blight);
}

sealed class VoidMode() : HeroMode(GamePlayMode.Void, "EnemyVoid", 40, (85, 9), (47, 60))
{
    public override Region Region => Region.Last;
}
