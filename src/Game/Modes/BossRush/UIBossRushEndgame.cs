using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>The result of a fight of the boss rush. A lost one pays as much as was shot away of the boss.</summary>
public sealed class UIBossRushEndgame : ShortResult
{
    static BossRushSO.BossInfo Boss => bossRushSO.BossOf(bossRushLevel);

    protected override bool CanRepeat => false;

    /// <summary>Pays a fight and tells the league. Answers the coins.</summary>
    /// <param name="lost">How much of the boss was shot away, 0 to 1.</param>
    public static int Settle(bool isWin, float lost, float seconds)
    {
        var (league, level, token) = (GAMESTATE.raidLeague.league, bossRushLevel, WKUtils.NewId_FromRandomLong());
        var isFirst = isWin && level == GetBossRushLevel();
        var coins = (int)(GetRaidCoinByLeague(league, level) * lost);
        if (coins > 0)
            SetBossRushCoin(coins);
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnPlayBossRush(league, isFirst ? WinType.FirstWin : isWin ? WinType.Win : WinType.Lose, level, lost, seconds, token);
        if (!isWin)
            AnalysticManager.BossRushLose(level);
        else
            AnalysticManager.BossRushWin(level);
        if (isFirst)
            AnalysticManager.BossRushFirstWin(level);
        BossRushRequests.DamageBossRush(level, Percent(lost));
        return coins;
    }

    /// <summary>What the league gives for it: it counts whole percents.</summary>
    public static int PointsFor(float lost) => GetRaidPointByBossLv(bossRushLevel) * Percent(lost) / 100;

    static int Percent(float lost) => (int)(lost * 100);

    protected override void Settle()
    {
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
        var clock = BossRushGameManager.Instance;
        var seconds = clock.MAX_TIME - clock.totalTime;
        txtHead.Text = Boss.Name;
        txtBelow.Text = Text("txt_level_x", bossRushLevel);
        if (!isWin && BossHealthBar.Percent is { } left)
            txtBelow.Text += " · " + Text("txt_boss_left", left) + (clock.totalTime > 0 ? "" : " · " + Text("txt_end_time"));
        txtTime.Text = ((int)seconds).ToStringMMSS();
        Portray(Portrait.OfBoss(Boss.Path, 280, 190));
        SetInfoShipDrone();
        NewQuestManager.CountBattle(GamePlayMode.BossRush);
        var lost = isWin ? 1 : 1 - (Scenes.Find<BossHealthBar>()?.Share ?? 1);
        Present(TypeRewardAll.BOSS_RUSH_COIN, Settle(isWin, lost, seconds));
        if (GAMESTATE.raidLeague.Left > TimeSpan.Zero) // a season that has ended meanwhile counts it no more
            Present(TypeRewardAll.BOSS_RUSH_POINT, PointsFor(lost));
        if (isWin)
            GiveMedals(static () => ItemManager.GetMedalByBoss(Boss.index, 0));
    }

    /// <summary>Who fought: the ship on one side of the boss, its drones on the other.</summary>
    void SetInfoShipDrone()
    {
        const float Aside = 210, Apart = 46;
        if (GetBossRushShip() is > 0 and var ship)
            Portray(new ShipPicture(ship, ItemManager.GetSkinActive(ship), 110).Resting().At(-Aside, 0));
        for (var slot = 0; slot < 2; slot++)
            if (GetBossRushDrone(slot) is > 0 and var drone)
                Portray(new DronePicture(84, drone, ItemManager.indexSkinDrone[drone - 1]).Resting().At(Aside, slot == 0 ? Apart : -Apart));
    }

    void Present(TypeRewardAll kind, int amount)
    {
        if (amount > 0)
            Show(kind, amount);
    }
}
