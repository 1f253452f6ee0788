/*
 * Settles a rematch with a boss and shows its result. Settle fills the texts and the portrait,
 * then SettleWin pays out a victory, while a defeat shows what the boss had left. Stars are stored
 * by level, and rests by boss and difficulty. ReadyIn and Wake use those same rests, so all three
 * must build the key alike.
 */
namespace Torvane;

/// <summary>The result of a boss that was fought again: a star for each difficulty, full gold with it, and a rest until it can be fought once more.</summary>
public sealed class DialogBossCampaign : ShortResult
{
    const int Replay = 10, PlaysCooldown = 1800;

    /// <summary>
    /// Indexed by difficulty less one, and the boss number is added to make the key.
    /// </summary>
    static readonly string[] cooldowns = [GAMESTATE.TIME_BOSS_PLAY_EASY, GAMESTATE.TIME_BOSS_PLAY_MEDIUM, GAMESTATE.TIME_BOSS_PLAY_HARD];

    /// <summary>The boss, from 1.</summary>
    static int TypeBoss => GameManager.levelScene / LevelManager.BossEvery;

    /// <summary>Until it may be fought again at this difficulty, from 1, without a video.</summary>
    public static TimeSpan ReadyIn(int boss, int difficulty) => ItemManager.PauseLeft(cooldowns[difficulty - 1] + boss, PlaysCooldown);

    /// <summary>
    /// Stores the present moment where a victory stores one 1800 seconds ahead, so no rest is left.
    /// </summary>
    public static void Wake(int boss, int difficulty) => ItemManager.WriteTimestamp(cooldowns[difficulty - 1] + boss, ItemManager.Now);

    protected override void OnDisabled()
    {
        CrossAdsManager.HideFloatAds();
        base.OnDisabled();
    }

    protected override void Settle()
    {
        const int LastLevelWithoutAds = 9;
        if (ItemManager.PlayerLevel > LastLevelWithoutAds)
            CrossAdsManager.ShowFloatAds();
        var (boss, difficulty) = (TypeBoss, GameManager.difficultLevelBoss);
        txtHead.Text = Text("txt_boss_name" + boss);
        txtBelow.Text = Text(() => $"{Text("txt_level_x", GameManager.levelScene)} · {Text(BossMode.Strengths[difficulty - 1])}");
        Portray(Portrait.OfBoss($"{LevelManager.Bosses}{GameManager.levelScene}-1", 420, 190));
        if (isWin)
            SettleWin(boss, difficulty);
        else
        {
            if (BossHealthBar.Percent is { } left) // he may have fallen after the ship
                Tell(Text("txt_boss_left", left));
            AnalysticManager.LoseBossMode(GameManager.levelScene, difficulty);
        }
        NewQuestManager.CountBattle(GamePlayMode.BossCampaign);
        var report = $"Android{GameManager.levelScene}-{difficulty}";
        if (isWin)
            AnalysticManager.LogEvent("Boss_W", report);
        AnalysticManager.LogEvent("Boss_L", report);
    }

    void SettleWin(int boss, int difficulty)
    {
        var stars = WKEncryptedData.GetInt("StarBoss" + GameManager.levelScene);
        // With 1 star, difficulty 2 is new and brings the second star, while difficulty 1 counts
        // as a replay.
        var isNew = stars < difficulty;
        if (isNew)
        {
            WKEncryptedData.SetInt("StarBoss" + GameManager.levelScene, stars + 1);
            ShowStars(stars + 1, cooldowns.Length);
        }
        // isNew was fixed before the star was saved, so the first victory is not paid as a replay.
        var gold = GameManager.Instance.GoldOfBoss(boss, difficulty, isNew ? 1 : Replay);
        GoldInapp.UpdateGold(gold, CollectGold.BossReward, PVPType.PvP1vs1);
        Show(TypeRewardAll.GOLD, gold);
        // Give may return nothing, and then no item is shown.
        if (BossTreasure.Give(boss, BossTreasure.OfRematch, GameManager.Instance.BindingToken) is { } item)
            Show(item);
        DailyTaskManager.UpdateData(0, 0, gold, 0);
        // Only a victory starts the half hour of rest; a defeat writes none.
        ItemManager.WriteTimestamp(cooldowns[difficulty - 1] + boss, ItemManager.Now.AddSeconds(PlaysCooldown));
        GiveMedals(() => ItemManager.GetMedalByBoss(boss, difficulty - 1));
        AnalysticManager.WinBossMode(GameManager.levelScene, difficulty);
    }
}
