namespace Torvane;

/// <summary>The end of a battle that was lost, and the revives before it.</summary>
public partial class GameManager
{
    // What the chain of offers ends with.
    const int DefeatResult = 0, VictoryResult = 1, EndlessResult = 2;

    const int WaveShare = 100;
    const float SeeDeath = 0.9f;

    /// <summary>From a level on, how many revives a battle allows.</summary>
    static readonly (int Level, int Revives)[] revivesByLevel = [(100, 5), (68, 4), (36, 3)];

    /// <summary>Deaths of this battle that reached its end, each followed by a revive or the loss.</summary>
    public static int countSave;

    float lostFor;                // seconds since the ship was lost, until something is offered

    public int endlessLife;       // lives left of an endless run
    public int dieByBossCampaign; // the level of the boss that took the last revive, or 0

    /// <summary>Called in each frame of the state GameOver; acts once until a revive. The player first sees what has hit him.</summary>
    public void GameOver()
    {
        if (checkDelay)
            return;
        if (lostFor == 0)
        {
            Time.Scale = 1;
            QorTimer.Instance.Pause();
            HidePauseButton();
        }
        lostFor += Time.Delta;
        if (lostFor < SeeDeath)
            return;
        lostFor = 0;
        var most = GetMaxRevive();
        countSave++;
        if (!Mode.EndsItself(isWon: false))
            OfferHelp(most);
        checkDelay = true;
    }

    void OfferHelp(int most)
    {
        if (countSave <= most)
            OfferRevive(isLast: countSave == most);
        else if (showEndTournament)
            return;
        else if (uiGameplayController != null)
            uiGameplayController.ShowInappPopup(Mode.IsEndless ? EndlessResult : DefeatResult);
        else
            ShowLose();
    }

    public int GetMaxRevive() => Mode.Revives;

    /// <summary>Later levels allow as many to everybody.</summary>
    internal static bool HasVipRevive => DecodeData.Get(GAMESTATE.LEVEL, 1) < revivesByLevel[^1].Level;

    internal static int RevivesByLevel
    {
        get
        {
            const int ReviveVip = 5;
            var level = DecodeData.Get(GAMESTATE.LEVEL, 1);
            foreach (var (from, revives) in revivesByLevel)
                if (level >= from)
                    return revives;
            return ItemManager.vip < ReviveVip ? 2 : 3;
        }
    }

    /// <summary>The ship comes back, and the battle goes on.</summary>
    public void Relife(float invulDur)
    {
        if (uiGameplayController != null)
        {
            uiGameplayController.ShowUiObj();
            uiGameplayController.PlayMusicBackground();
        }
        state = State.Playing;
        Time.Scale = 1;
        if (Player.Instance is { } ship)
        {
            ship.Host.SetActive(true);
            ship.Relife(invulDur);
        }
        if (Mode.IsEndless)
        {
            endlessLife = 1;
            SaveLife();
        }
        QorTimer.Instance.Resume();
        checkDelay = checkGameOver = false;
        lostFor = 0;
        ApplyExpertItems([ExpertItem_ConditionId.OnRevived]);
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Revived2);
        UIPvpMatchSummary.UpdateLocalPlayer();
        BossCampain.CheckWon();
    }

    public void LoseLife() => endlessLife--;

    /// <summary>Shows the lives that are left, and keeps them for a run that is continued later. A tournament is over when it is left.</summary>
    public void SaveLife()
    {
        if (groupLife != null)
            groupLife.UpdateLife(endlessLife);
        if (!Mode.KeepsRun)
            return;
        WKEncryptedData.SetInt("SaveLife", endlessLife);
        WKEncryptedData.SetInt("CountSaveMe", countSave);
    }

    /// <summary>Settles the defeat and shows it.</summary>
    public void ShowLose()
    {
        BattleFare.Use();
        if (IsAffectDiffiult())
            LevelDifficultController.Instance.Lose();
        checkGameOver = true;
        if (!Mode.ShowOwnResult(Display, isWon: false) && !IsShown(Display?.dialogLose))
        {
            goldMake = 0;
            Time.Scale = 1;
            Display?.HideUiObj();
            if (!Mode.SettleLoss(this))
                return;
            Show(Display?.fxLose);
            Show(Display?.dialogLose);
        }
        if (!string.IsNullOrEmpty(recordBossId))
            WKBossController.AddBossLosses(recordBossId, 1);
    }

    /// <summary>The battle had a time limit, or the player has had enough of it. The ship leaves, and what it has done counts.</summary>
    public void OutOfTime()
    {
        const float Away = 1500, Leaving = 2;
        if (checkDelay || IsWon)
            return;
        Time.Scale = 1;
        HidePauseButton();
        checkDelay = true;
        if (player == null)
        {
            ShowOutOfTime();
            return;
        }
        Player.Instance?.SetInvul(Leaving);
        player.Transform.LocalMoveYTo(Away, Leaving).With(Ease.InQuad).Then(ShowOutOfTime);
    }

    public void ShowOutOfTime()
    {
        if (IsWon) // by the last shots of the ship, as everybody has seen
        {
            checkDelay = false;
            return;
        }
        Time.Scale = 1;
        state = State.GameOver; // nobody fights on behind the result
        if (!Mode.EndsItself(isWon: false))
            ShowLose();
    }

    void OfferRevive(bool isLast)
    {
        if (uiGameplayController == null)
        {
            ShowLose();
            return;
        }
        if (isLast && Mode.IsLevel && !uiGameplayController.isShowReviveBoss)
        {
            if (NameBossView.instanceExists && NameBossView.Instance.levelBossNow != 0)
            {
                dieByBossCampaign = NameBossView.Instance.levelBossNow;
                Log.Info("dieByBossCampaign:" + dieByBossCampaign);
            }
            uiGameplayController.isShowReviveBoss = true;
        }
        uiGameplayController.ShowSaveMe();
    }

    internal bool LoseCampaignLevel()
    {
        var wave = LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
        if (levelScene % LevelManager.BossEvery == 0 && (wave == 10 || wave == 9 && levelScene == 4) && ItemManager.lvBoss < levelScene)
        {
            DecodeData.Set(GAMESTATE.LEVEL_BOSS, levelScene);
            ItemManager.UpdateValueBoss();
        }
        goldMake = GoldOfLoss(wave);
        Run(ShowGold(goldMake, CollectGold.Campaign));
        DailyTaskManager.UpdateData(goldMake, 0, 0, 0);
        AnalysticManager.LoseCamPaign((LevelCaimpaign)difficultLevelCampaign, levelScene, wave);
        if (DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + levelScene, 1) == difficultLevelCampaign)
            Stored.AddInt("TotalTurn" + difficultLevelCampaign, 1);
        GAMESTATE.lastLoseLevel = levelScene;
        UpdateProfileBehaviour.OnLevelTry(levelScene, difficultLevelCampaign, UpdateProfileMessageId.PlayCampaign);
        return true;
    }

    /// <summary>A hundredth of the level for each wave that was cleared.</summary>
    public int GoldOfLoss(int wave)
    {
        var amount = WithItemBonus(gold.LevelToGoldReward(levelScene, difficultLevelCampaign, WaveShare) * Math.Max(0, wave - 1));
        if (IsGoldDoubled)
            amount *= 2;
        if (HasGoldenSubscription)
            amount = (int)(amount * (1 + SubscriptionBonus));
        return WithMonthlyBonus(amount);
    }
}
