/*
 * Runs a battle of one wave against a single boss entry, chosen by the static season state in
 * NewbieEventManager: its number, type and level. LoadWaves picks the wave's content from number
 * and type, and ShowWave then puts it up, announces the boss and sets its health by level. After
 * the battle, SettleWin records the win, and both ways onward go through Join, which fetches the
 * league anew before showing it.
 */
namespace Torvane;

/// <summary>One boss of the league's season, at the strength that the player has reached.</summary>
sealed class BossRushMode() : BattleMode(GamePlayMode.BossRush, "BossRush", "LoadingBossRush")
{
    /// <summary>
    /// bossRushNum counts from 1, the list from 0.
    /// </summary>
    static int Boss => NewbieEventManager.bossRushSO.listBossRush[NewbieEventManager.bossRushNum - 1].index;

    /// <summary>Of the campaign, not a mini-boss.</summary>
    static bool IsGreat => NewbieEventManager.bossRushType == 0;

    public override GameManager Manager() => new() { bossRush = true };

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override bool HasCrowds => false;

    public override int Stage => NewbieEventManager.bossRushLevel;

    /// <summary>Some bosses have a form of their own for this.</summary>
    public override void LoadWaves(LevelManager waves)
    {
        // A great boss is looked up by its campaign level, its number times BossEvery; a mini-boss
        // by its number added to FirstMiniBoss. The form ending in "_BR" is taken where such
        // content exists.
        var path = $"{LevelManager.Bosses}{(IsGreat ? Boss * LevelManager.BossEvery : Boss + LevelManager.FirstMiniBoss)}-1";
        waves.waveLength = 1;
        waves.HandleLoadLevel(LevelContent.Find(path + "_BR") != null ? path + "_BR" : path, true);
    }

    public override void ShowWave(LevelManager waves)
    {
        // Assign has to come first, as the health below is set on assignedWaveObj.
        waves.Assign();
        if (IsGreat)
            NameBossView.Instance.Show(Boss, 1, -1);
        else
            NameBossView.Instance.Show(0, 0, Boss);
        // Levels count from 1, so level 1 reads bossHP[0].
        var hp = NewbieEventManager.bossRushSO.bossHP[NewbieEventManager.bossRushLevel - 1];
        WKDebug.Log(DevId.Quessa, "Rush Boss HP:" + hp);
        LevelManager.SetBossHP(waves.assignedWaveObj, hp, 1, splitHpMultiBoss: true);
    }

    public override (string, string) Count(int wave, int waves) => ("FIGHT!", "");

    public override bool SettleWin(GameManager battle)
    {
        if (IsGreat)
            OnlineQuestManager.CountBoss(Boss);
        // Keeps the highest level won: with 7 stored, a win at level 5 changes nothing.
        if (WKEncryptedData.GetInt("BRHLB") < NewbieEventManager.bossRushLevel)
            WKEncryptedData.SetInt("BRHLB", NewbieEventManager.bossRushLevel);
        return true;
    }

    public override bool SettleLoss(GameManager battle) => true;

    public override void GoOn(UIGameplay screen) => Join();

    /// <summary>
    /// Playing again does not restart the battle directly; it leads back to the league, just as
    /// going on does.
    /// </summary>
    public override void PlayAgain(UIGameplay screen) => Join();

    /// <summary>Back to the league, as it stands now.</summary>
    static void Join()
    {
        JoinBossRushBehaviour.JoinBossRush(GAMESTATE.user_id, reply =>
        {
            if (reply == null)
                return;
            GAMESTATE.raidLeague = new()
            {
                season = reply.ss, league = reply.lg, point = reply.p, lvBoss = reply.lv, claimable = reply.cl, timeBegin = reply.tB, timeEnd = reply.tE,
            };
            NewbieEventManager.SetBossRushSeason(reply.ss);
            DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, reply.lv);
            WaitScene.HideLoading();
            // Shown last, once league, season and level have been taken over from the reply.
            UIBossRush.Show();
        }, error =>
        {
            if (string.IsNullOrEmpty(error))
                return;
            WaitScene.HideLoading();
            ToastManager.Show("Load Boss Raid failed!");
            Log.Error(error);
        });
    }
}
