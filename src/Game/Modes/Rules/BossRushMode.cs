/*
 * Sets up and settles a battle of a single wave, whose boss, health and form all follow from
 * NewbieEventManager.bossRushLevel. Parts brings the wave manager and the BossRushGameManager,
 * LoadWaves loads the boss, and ShowWave then strengthens the object that was assigned. Great
 * bosses keep the health of the table, while small ones get more of it and a form that grows.
 * OnBossKill sets a flag on the GameManager, which EndsWithBoss reads to end the battle.
 */
namespace Torvane;

/// <summary>One boss of the league's season, at the strength that the player has reached.</summary>
sealed class BossRushMode() : BattleMode(GamePlayMode.BossRush, "BossRush", "LoadingBossRush")
{
    /// <summary>Small bosses have no second form that would give them time.</summary>
    const float FasterByStar = 0.02f, SmallBossHealth = 1.5f;

    static BossRushSO.BossInfo Boss => NewbieEventManager.bossRushSO.BossOf(NewbieEventManager.bossRushLevel);

    static bool IsGreat => Boss.typeBoss == BossRushSO.BossRushType.BigBoss;

    /// <summary>From this level on jets come along where a boss leaves the field quiet.</summary>
    const int CompanyFrom = 30;

    public override IEnumerable<SceneObject> Parts()
    {
        yield return LevelManager.Waves();
        yield return BossRushGameManager.Build();
        if (!IsGreat)
            yield return new("Opening") { new OpeningBubble { seconds = 0 } }; // they leave less room
        else if (NewbieEventManager.bossRushLevel >= CompanyFrom)
            yield return new("Company") { new BossCompany { patience = 5 } };
    }

    public override bool HasClock => true;

    public override bool HastensBosses => true;

    /// <summary>
    /// Takes the place of the campaign's levelScene, which would otherwise choose the row.
    /// </summary>
    public override int Stage => NewbieEventManager.bossRushLevel;

    /// <summary>Some bosses have a form of their own for this.</summary>
    public override void LoadWaves(LevelManager waves)
    {
        waves.waveLength = 1;
        waves.HandleLoadLevel(Content.Exists(Boss.Path + "_BR") ? Boss.Path + "_BR" : Boss.Path, true);
    }

    public override void ShowWave(LevelManager waves)
    {
        // Has to come first, as all the strengthening below works on assignedWaveObj.
        waves.Assign();
        if (IsGreat)
            NameBossView.Instance.Show(Boss.index, 1, -1);
        else
            NameBossView.Instance.Show(0, 0, Boss.index);
        // The table starts with level 1 at index 0, so it needs an entry for each level that can
        // be played. A small boss with 1000 there and a LifeOf of 2 gets 1000 * 1.5 * 2 = 3000.
        var hp = NewbieEventManager.bossRushSO.bossHP[NewbieEventManager.bossRushLevel - 1] * (IsGreat ? 1 : SmallBossHealth * MiniBossSlots.LifeOf(Boss.index));
        WKDebug.Log(DevId.Quessa, "Rush Boss HP:" + hp);
        LevelManager.SetBossHP(waves.assignedWaveObj, hp, 1, splitHpMultiBoss: true);
        // A speed below 1 is lifted to 1 before the stars count: 0.8 with three stars becomes 1 *
        // 1.06. Both ends of the idle range become 1, so the pause no longer varies. A boss
        // without this component keeps its own pace.
        if (waves.assignedWaveObj.Get<WKBossVariant>() is { } boss)
            (boss.animSpeedMult, boss.idleRange) = (Math.Max(boss.animSpeedMult, 1) * (1 + FasterByStar * BossRushSO.StarOf(NewbieEventManager.bossRushLevel)), [1, 1]);
        if (IsGreat)
            return;
        // Raise and MiniBossGrowth get the same form, so that the growth starts from what the boss
        // was raised to.
        var form = BossRushSO.DifficultyOf(NewbieEventManager.bossRushLevel);
        MiniBossForm.Raise(waves.assignedWaveObj, form);
        MiniBossForm.Hasten(waves.assignedWaveObj);
        waves.assignedWaveObj.Add(new MiniBossGrowth { form = form });
    }

    public override (string, string) Count(int wave, int waves) => (Text("btn_fight") + "!", "");

    public override bool SettleWin(GameManager battle)
    {
        if (IsGreat)
            OnlineQuestManager.CountBoss(Boss.index);
        // Only a higher level is written, so beating an earlier one again doesn't lower the
        // record.
        if (WKEncryptedData.GetInt(GAMESTATE.BOSS_RUSH_HIGHEST_LV_BEAT) < NewbieEventManager.bossRushLevel)
            WKEncryptedData.SetInt(GAMESTATE.BOSS_RUSH_HIGHEST_LV_BEAT, NewbieEventManager.bossRushLevel);
        return true;
    }

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<UIBossRushEndgame>(screen);

    public override string Place => Text("txt_level_x", NewbieEventManager.bossRushLevel);

    public override void GoHome(UIGameplay screen) => UIBossRush.Show();

    public override bool CountsWhenLeft => true;

    /// <summary>What was shot away of the boss pays.</summary>
    public override Action WayOut => GameManager.Instance.OutOfTime;

    public override bool HasPickups => false;

    public override IEnumerable<string> MadeAhead => [];

    public override void EndLastWave()
    {
        // The count stops before the base class begins the wait for the win.
        BossRushGameManager.Instance.allowCount = false;
        base.EndLastWave();
    }

    /// <summary>
    /// The only wave has the number 0, in keeping with the waveLength of 1.
    /// </summary>
    public override int LastWave(LevelManager waves) => 0;

    /// <summary>
    /// The flag lives on the battle's manager because one instance of the mode serves all battles
    /// and would carry it over to the next.
    /// </summary>
    public override bool EndsWithBoss => GameManager.Instance.bossRushDied;

    public override bool May(EnemyTrick trick) => trick is not (EnemyTrick.Defend or EnemyTrick.LeaveHazards);

    public override float SweepShare => 0;

    public override void OnBossKill(Enemy boss) => GameManager.Instance.bossRushDied = true;

    public override bool BeginsStrong => true;

    public override bool KeepsDrones => true;

    /// <summary>It holds all that it can from the start.</summary>
    public override float BarrierOfWave(float full, int waves) => full;

    /// <summary>None when its time is up.</summary>
    public override int Revives => BossRushGameManager.Instance.totalTime > 0 ? base.Revives : 0;

    public override int CrystalRevives => 3;

    public override void Halt() => BossRushGameManager.Instance.allowCount = false;

    /// <summary>
    /// Undoes Halt; without it the count would stand still for the rest of the battle.
    /// </summary>
    public override void Resume()
    {
        BossRushGameManager.Instance.ActiveDrone();
        BossRushGameManager.Instance.allowCount = true;
    }

    public override bool HasOffers => false;
}
