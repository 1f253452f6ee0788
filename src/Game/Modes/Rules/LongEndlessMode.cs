namespace Torvane;

/// <summary>
/// The endless mode from its third stage on: the lives have to last for many waves. Their enemies fall quickly, and the next wave does not wait for the last ones.
/// </summary>
sealed class LongEndlessMode : EndlessMode
{
    /// <summary>Waves. Longer stages are hard enough for everybody.</summary>
    const int Hard = 30;

    /// <summary>For so many seconds the next mistake is forgiven.</summary>
    const float Forgiven = 30, ForgivenBehindBoss = 15;

    LongStage extras;

    public override bool IsAsked => !IsShort;

    public override GameManager MakeManager()
    {
        extras = new();
        return base.MakeManager();
    }

    /// <summary>Where all are reddish, nobody would see who comes down to the ship.</summary>
    protected override bool Suits(Region region) => region.scenery is not (EnvType.Inferno or EnvType.Swamp or EnvType.Storm);

    public override IEnumerable<SceneObject> Parts() =>
        [.. base.Parts(), new("Outriders") { new Outriders { fewShots = 8, fewShotsAtBoss = 20, fewEnemies = 4, patience = 0.5f, apart = 4 } }];

    public override int Few => 20;

    public override int FewBeforeBoss => 3;

    protected override int FirstRestless => 0;

    /// <summary>The great ones are beaten by the player, not by the clock.</summary>
    public override float Harm => LevelManager.Instance is { isBossWave: true } ? Tire(0, 30, pace: 12) : Tire(extras.Patience, 0);

    /// <summary>With each boss comes a bubble: one mistake is forgiven.</summary>
    public override void StartWave(LevelManager waves)
    {
        base.StartWave(waves);
        if (waves.isBossWave)
            OpeningBubble.Renew(Forgiven);
    }

    public override void Prepare(LevelManager waves, SpawnEnemy spawner)
    {
        const float Health = 0.17f, HealthByBoss = 0.08f;
        spawner.hpMult *= MathF.Sqrt(Lead);
        spawner.hpMult *= Health + HealthByBoss * Math.Min(Bosses, 2);
        extras.Prepare(spawner, waves.waveIndex, Bosses, isAhead: Lead > 1 && Known <= Hard);
    }

    public override void OnBossKill(Enemy boss) => extras.OnBossKill();

    public override void OnKill(Enemy enemy) => extras.OnKill(enemy, isFull: PlayerController.Instance.levelBull >= MostPower);

    public override void Welcome(Enemy enemy) => extras.Welcome(enemy);

    /// <summary>Elsewhere who flies ahead looks like a hornet. Here he keeps the shape of his kind.</summary>
    public override void Paint(Enemy enemy) { }

    /// <summary>A mini-boss that joins a wave has none.</summary>
    public override CrystalDrop? CrystalOf(GameManager battle) => extras.HasGuest ? null : base.CrystalOf(battle);

    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        base.Adjust(wave, record, flight, index);
        extras.Adjust(wave, record, flight, index, IsBehind);
    }

    protected override float Fastest => 3.4f;

    protected override float Calm => 1;

    /// <summary>It grows to the end, above all in the last third and with each boss. Most of a swarm that draws joins in.</summary>
    protected override (float Heat, float Join) Fire(SpawnEnemy spawner, int wave)
    {
        const float First = 0.4f, Last = 17, EachStage = 2, Least = 4, HeatOfLead = 1, FirstJoin = 0.25f, LastJoin = 0.6f, ByBoss = 0.9f, JoinOfFinale = 0.8f;
        var last = Math.Max(Last - EachStage * Stage, Least);
        var beforeLast = EndlessLevelGenerator.Instance.levels.Count(static wave => wave.isBossWave) - 1f;
        var ripe = (MathF.Pow(Flown(wave), 1.4f) + ByBoss * Math.Min(Bosses / beforeLast, 1)) / (1 + ByBoss);
        var (heat, join) = wave == 0 ? (2, 0.3f) : (last * float.Lerp(First, 1, ripe) + HeatOfLead * (Lead - 1), float.Lerp(FirstJoin, LastJoin, ripe));
        return (heat, spawner.isFinale ? JoinOfFinale : join);
    }

    /// <summary>Behind each boss lies help.</summary>
    public override void EndWave(LevelManager waves)
    {
        base.EndWave(waves);
        if (waves.isBossWave && !IsFlown)
            Help(powers: 1, ForgivenBehindBoss);
    }

    /// <summary>The next ship finds help, or it would fall as the last one did: most of the power that a life costs, and never more.</summary>
    public override void LoseLife(GameManager battle)
    {
        const int MostPowers = 3;
        base.LoseLife(battle);
        Help(powers: Math.Min((PlayerController.Instance.levelBull + 1) / 2, MostPowers), Forgiven);
    }

    /// <summary>Brings power for the weapon, and the next mistake is forgiven: for so many seconds, or in the longest stages whenever it comes.</summary>
    void Help(int powers, float forgiven)
    {
        const float Apart = 0.7f, Height = 5;
        OpeningBubble.Renew(Known > Hard ? 0 : forgiven);
        for (var i = 0; i < powers; i++)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(Apart * (i - (powers - 1) / 2f), Height), -1);
    }

    protected override int Divers => 1 + Math.Min(Bosses, 2);

    /// <summary>That came so far.</summary>
    static int Bosses => EndlessLevelGenerator.Instance.PassedBosses.Count;

    /// <summary>The weapon is full shortly before the end: until then there is something to grow for.</summary>
    public override int WeaponOf(int wave) => 1 + (int)(0.88f * MostPower * Flown(wave));

    /// <summary>Then the weapon finds more power.</summary>
    bool IsBehind => PlayerController.Instance.levelBull is var power && power < MostPower && power <= WeaponOf(LevelManager.GetWaveIndex());

    /// <summary>That the ship's weapon can hold.</summary>
    static int MostPower => PlayerController.CapOf(PlayerController.Instance.typeBull + 1);

    public override void HelpAgainst(Enemy boss, int roll, int second)
    {
        const int NoPower = 100;
        base.HelpAgainst(boss, roll, IsBehind ? second : NoPower);
    }

    public override float PauseAfter(int pickup, bool isOfRock)
    {
        const float UntilSuper = 40, UntilPower = 20;
        return BonusController.IsShip(pickup) ? base.PauseAfter(pickup, isOfRock)
            : pickup == BonusController.SUPER_ITEM_INDEX ? extras.IsNearGreatOne ? float.MaxValue : UntilSuper
            : pickup == BonusController.BULLET_ITEM_INDEX && IsBehind ? UntilPower : float.MaxValue;
    }
}
