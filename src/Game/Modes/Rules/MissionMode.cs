namespace Torvane;

/// <summary>The mission of a ship, with the ship itself or with a skin of it.</summary>
class MissionMode : CampaignMode
{
    public override bool IsAsked => ItemManager.isSpecialMode;

    /// <summary>The one that flies it, from 1.</summary>
    public virtual int Ship => ItemManager.levelSpecial;

    public string Name => Text("txt_mission", Number);

    protected virtual string Number => (ItemManager.isSpecialSkin ? "SS" : "S") + ItemManager.levelSpecial;

    public override void Furnish(UIGameplay screen, GameManager battle) =>
        Promise(screen, [UILevelSpecial.RewardOf(ItemManager.levelSpecial, ItemManager.isSpecialSkin)]);

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialResult = ShortResult.Add<UIEndSpecialMode>(screen);

    public override void LoadLevel(GameManager battle)
    {
        (battle.fxSpecialMode, battle.fxSpecialSkin) = (Begins(Ink.Cyan), Begins(Ink.Gold));
        battle.LoadSpecialLevel();
    }

    protected override bool HasBoss(int level) => false;

    protected override string WaveOf(LevelManager waves, int wave) => $"LevelSpecial{waves.level}-{wave}";

    /// <summary>Who waits at the end is no passer-by.</summary>
    public override void ShowWave(LevelManager waves)
    {
        const float LastStand = 2.4f;
        base.ShowWave(waves);
        if (waves.isBossWave && waves.waveIndex == waves.waveLength - 1)
            LevelManager.SetBossHP(waves.assignedWaveObj, 0, 0, newHpChangeMult: LastStand);
    }

    /// <summary>More of them fire from wave to wave.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) =>
        Heat(record, 5, 0.1f + 0.1f * LevelManager.GetWaveIndex());

    public override (string, string)? TitleOf(int level, int difficulty) => (Name, Text("txt_ready"));

    public override int BackUpShip(int revives) => -1;

    public override float StonePercent(GameManager battle) => 2.5f;

    public override (float, float, float) Rocks(int wave) => (30, 0, 0);

    /// <summary>Rings run up the field to greet who flies a ship, or a skin, that is not his own.</summary>
    static SceneObject Begins(Color color)
    {
        var rings = new SceneObject("Mission begins", at: new(0, -4), active: false)
        {
            new Particles("engine/ring")
            {
                Loop = false, Duration = 0.7f, Bursts = [new(0.3f, 1), new(0.5f, 1), new(0.7f, 1)], From = Emitter.Cone(1),
                Speed = 7, Lifetime = 1.4f, Size = 4.4f, Sizes = new() { { 0, 0.3f }, { 1, 1 } },
                Colors = new Gradient(Color.White, color).Fade((0, 0), (0.2f, 0.8f), (1, 0)), Look = BossKit.Light, Order = 3,
            },
            new AudioSource { Clip = "Warp In", PlayOnEnabled = true, Volume = 0.6f },
            new WKAutoDisable { lifeTime = 2.4f },
        };
        return rings.Place();
    }
}

/// <summary>The mission of a drone, at one of three difficulties.</summary>
sealed class DroneMissionMode : MissionMode
{
    public override bool IsAsked => ItemManager.isSpecialMode && ItemManager.isSpecialDrone;

    public override int Ship => ItemManager.startShip + 1;

    protected override string Number => "D" + ItemManager.levelDroneSpecial;

    public override void Furnish(UIGameplay screen, GameManager battle) =>
        Promise(screen, UIPopupSpecialDrone.RewardsOf(ItemManager.levelDroneSpecial, ItemManager.droneSpecialMode));

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialDroneResult = ShortResult.Add<UIEndDroneSpecial>(screen);

    public override void LoadLevel(GameManager battle)
    {
        battle.ShowTraps();
        battle.LoadDroneSpecial();
    }

    protected override string WaveOf(LevelManager waves, int wave) => "Level" + waves.levelEvent[wave - 1];

    public override (string, string)? TitleOf(int level, int difficulty) => (Name, NameOf(ItemManager.droneSpecialMode));

    public override bool DropsDrones => false;

    public override bool TakesExtraLife => false;
}
