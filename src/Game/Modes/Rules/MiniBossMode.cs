namespace Torvane;

/// <summary>As many mini-bosses as the stage says, in an order of chance, among traps. The later they come, the harder their form.</summary>
sealed class MiniBossMode() : BattleMode(GamePlayMode.MiniBoss, "MiniBossMode", "LoadingMiniBoss")
{
    public const int Bosses = 20;
    const int EggWarden = 3, EarlyStages = 3; // each stage brings one more of them, so he is new in the stage of his own number
    const float HealthOfLast = 1.5f, HealthOfLastEggs = 1.1f, HealthBeforeEggs = 1.5f, HealthOfLone = 1.1f, HealthOfFirst = 0.95f, MostLead = 1.4f;

    int[] order = [];

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    /// <summary>Which one comes as the stage's first, second and so on, from 0.</summary>
    public int BossOf(int place) => order[Math.Clamp(place, 0, order.Length - 1)];

    public override bool HasTraps => true;

    public override string Place => Text("txt_stage_x", Math.Clamp(ItemManager.stageMiniSelect, 1, Bosses));

    public override void LoadWaves(LevelManager waves)
    {
        waves.waveLength = Math.Clamp(ItemManager.stageMiniSelect, 1, Bosses);
        order = [.. Enumerable.Range(1, waves.waveLength)];
        for (var left = order.Length; left > 1; left--)
        {
            var pick = Rand.Range(0, left);
            (order[pick], order[left - 1]) = (order[left - 1], order[pick]);
        }
        // The stage that brings him first ends with him: nobody fills the field as he does.
        if (order.Length == EggWarden)
            (order[Array.IndexOf(order, EggWarden)], order[^1]) = (order[^1], EggWarden);
        WKDebug.Log(DevId.Quessa, "List Mini Boss: " + string.Join(", ", order));
        foreach (var boss in order)
            waves.HandleLoadLevel($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + boss}-1", true);
    }

    /// <summary>There are many of them, so the next one does not let the player wait.</summary>
    public override float Pause => 0.4f;

    public override void StartWave(LevelManager waves)
    {
        OpeningBubble.RenewInTurn(waves);
        waves.Spawn(1);
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.Assign();
        var (form, isAlone) = (FormOf(waves.waveLength, waves.waveIndex), waves.waveLength == 1);
        var (isLast, isMild) = (waves.waveIndex == waves.waveLength - 1, isAlone && LeadOf(1) < MostLead);
        MiniBossForm.Announce(order[waves.waveIndex], form);
        var hp = HealthInStage(waves.waveLength, waves.waveIndex) * MiniBossSlots.LifeOf(order[waves.waveIndex]);
        var (ofLast, ofOthers) = waves.waveLength == EggWarden ? (HealthOfLastEggs, HealthBeforeEggs) : (HealthOfLast, 1);
        hp *= isMild ? HealthOfFirst : isAlone ? HealthOfLone : isLast ? ofLast : ofOthers;
        WKDebug.Log(DevId.Quessa, "Mini Boss HP:" + hp);
        LevelManager.SetBossHP(waves.assignedWaveObj, hp, waves.waveLength / 40f + 1);
        MiniBossForm.Hasten(waves.assignedWaveObj, isLast && !isAlone ? 3 : 5);
        MiniBossForm.Raise(waves.assignedWaveObj, form);
        if (isLast)
            MiniBossForm.Close(waves.assignedWaveObj);
        // Nobody comes after the last one who would make it harder.
        if (isLast && form < MiniBossForm.Hardest)
            waves.assignedWaveObj.Add(new MiniBossGrowth { form = form, isMild = isMild });
        else if (waves.waveLength <= EarlyStages)
            waves.assignedWaveObj.Add(new MiniBossGrowth { form = form, hardest = MiniBossForm.Hardest - 1 + waves.waveIndex });
    }

    /// <summary>Two thirds of a stage come as they are known, and the last one in the hardest form; in the first stages it is only the second.</summary>
    static int FormOf(int stage, int wave)
    {
        if (stage > 1 && wave == stage - 1)
            return stage > EarlyStages ? MiniBossForm.Hardest : MiniBossForm.Hardest - 1;
        return 3 * wave < 2 * stage ? 1 : 2;
    }

    /// <summary>
    /// A first stage lasts a good minute and the last one five, with the ship that players have by then. Its weapon grows as the stage goes on, so the
    /// first bosses are the weaker ones. Who comes late, with a better ship, still sees what they can do.
    /// </summary>
    static float HealthInStage(int stage, int wave)
    {
        const float Arrival = 8, FullPowerAfter = 100, FirstPower = 0.45f;
        var each = (70 + 13f * stage) / stage;
        var power = Math.Min(1, FirstPower + (1 - FirstPower) * each * (wave + 0.5f) / FullPowerAfter);
        return MathF.Round((each - Arrival) * (54 + 2.4f * stage) * power * LeadOf(stage));
    }

    /// <summary>How much stronger the player is than those who have just come to a stage.</summary>
    static float LeadOf(int stage) =>
        Math.Clamp(DifficultyCurve.Of(ItemManager.PlayerLevel).Boss / DifficultyCurve.Of(20 + 7 * stage).Boss, 1, MostLead);

    /// <summary>Whoever has lost his power in the first stage gets through as well, only later.</summary>
    public override float Harm => LevelManager.Instance is { waveLength: 1 } ? Tire(60, 60, pace: 25) : 1;

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<DialogEndMiniBoss>(screen);

    public override void GoOn(UIGameplay screen)
    {
        ItemManager.isBackMiniBoss = true;
        WaitScene.LoadScene("ChoseLevel");
    }

    public override int AgainEnergy => ItemManager.costEnergyPVP;

    public override void PlayAgain(UIGameplay screen) => UIGameplay.SpendEnergyFor(Loading, AgainEnergy);

    public override IEnumerable<string> MadeAhead => [];

    public override void StartTraps(TrapManager traps) => traps.ActiveInMiniBoss();

    /// <summary>The first one brings power along, so that nobody stands before it with the weakest of weapons.</summary>
    public override void OnBossComes(WKBossVariant boss)
    {
        boss.SpawnBonusMiniBoss();
        if (LevelManager.GetWaveIndex() > 0)
            return;
        for (var place = -1; place <= 1; place++)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(1.3f * place, 4), -1);
    }

    /// <summary>It costs power, whatever may save the ship.</summary>
    public override void TakeHit(Player ship)
    {
        if (GameplayConfig.Get(GameplayConfigId.MBHPOD) > 0 && !ship.HasSecondLife && !Player.IsGolden)
            ship.HalvePower();
    }
}
