/*
 * Shows how a boss-rush fight ended and pays for it. Build creates the sheet along with the time
 * label and the reward row that the overriding Settle fills, so it has to come first. That Settle
 * derives the time and the share of the boss shot away, lets the static Settle pay the coins and
 * send the reports, and then adds a cell for each reward.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>The result of a fight of the boss rush. A lost one pays as much as was shot away of the boss.</summary>
public sealed class UIBossRushEndgame : ModeResult
{
    const float CellSize = 118;

    public Label txtRaidTime;
    public Row rewards;

    static BossRushSO.BossInfo Boss => bossRushSO.BossOf(bossRushLevel);

    /// <summary>
    /// The stars start again with each run of Strengths levels: if that were 3, levels 1 to 4 would
    /// show 1, 2, 3 and 1 stars.
    /// </summary>
    public Sheet Build(bool isWin) => Frame(isWin, Portrait.OfBoss(Boss.Path, 300, 220).At(0, 250),
        new Label(Boss.Name, 38, Ink.Ice, Inner, 50),
        new Row(14) { new Label(Text("txt_level_x", bossRushLevel), 28), new StarRow((bossRushLevel - 1) % BossRushSO.Strengths + 1, BossRushSO.Strengths, 32) },
        new Row(14) { new Icon("clock", 40), new Label("", 32).Out(out txtRaidTime) },
        new Row(14).Out(out rewards));

    /// <summary>Pays a fight and tells the league. Answers the coins.</summary>
    /// <param name="lost">How much of the boss was shot away, 0 to 1.</param>
    public static int Settle(bool isWin, float lost, float seconds)
    {
        var (league, level, token) = (GAMESTATE.raidLeague.league, bossRushLevel, WKUtils.NewId_FromRandomLong());
        // A first win is one at exactly the level that GetBossRushLevel gives; replaying another
        // level counts as a plain win.
        var isFirst = isWin && level == GetBossRushLevel();
        // The cast drops fractions: 50 coins at a share of 0.35 pay 17.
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
        BossRushRequests.DamageBossRush(level, (int)(lost * 100));
        return coins;
    }

    protected override void Settle()
    {
        var clock = BossRushGameManager.Instance;
        // totalTime is what remains on the clock, so the difference is the time spent.
        var seconds = clock.MAX_TIME - clock.totalTime;
        txtRaidTime.Text = ChallengePlanet.Clock((int)seconds);
        // Without a health bar the share left counts as 1, so a lost fight then pays nothing.
        var lost = isWin ? 1 : 1 - (Scenes.Find<BossHealthBar>()?.Share ?? 1);
        var coins = Settle(isWin, lost, seconds);
        Show(TypeRewardAll.BOSS_RUSH_COIN, coins);
        // The points are only worked out for display here; unlike the coins and medals, they are
        // not stored by this method.
        Show(TypeRewardAll.BOSS_RUSH_POINT, (int)(GetRaidPointByBossLv(bossRushLevel) * lost));
        if (!isWin || Boss.typeBoss != BossRushSO.BossRushType.BigBoss || !ItemManager.CheckMiniEvent(MiniEvent.BOSS_HUNTER))
            return;
        var medals = ItemManager.GetMedalByBoss(Boss.index, 0);
        ItemManager.SetBossMedal(medals);
        Show(TypeRewardAll.BOSS_MEDAL, medals);
    }

    void Show(TypeRewardAll kind, int amount)
    {
        // Amounts of zero get no cell, so the row can stay empty after a defeat.
        if (amount > 0)
            rewards.Add(RewardLook.Cell(kind, amount, CellSize));
    }
}
