/*
 * Builds and sends the two messages that frame a battle. UpdatePlayingGameProfile makes a new
 * BindingToken and sends it with what was chosen; UpdateEndingGameProfile sends the same token
 * with the outcome, so the first has to run before it. Both take their fields from a switch over
 * the mode, where null means that the mode adds none.
 */
using static Torvane.GamePlayMode;

namespace Torvane;

/// <summary>What the profile service hears of a battle: its beginning, and how it ended.</summary>
public partial class GameManager
{
    /// <summary>Ties all that this battle grants together.</summary>
    public string BindingToken;

    static string Today => TimeFromToGoogle.Now.Date.ToString();

    /// <summary>Seconds for each wave; the time before the first does not count.</summary>
    int[] SecondsOfWaves => [.. waveTimes.Skip(1)];

    public void UpdatePlayingGameProfile()
    {
        BindingToken = WKUtils.NewId_FromRandomLong();
        var mode = Mode.Kind;
        UpdateProfileBehaviour.OnPlayingConfirmation(mode, Today, BattleChosen(mode), BindingToken);
    }

    /// <summary>Once, with what the battle has brought.</summary>
    public void UpdateEndingGameProfile(bool isWin)
    {
        // Has to precede BattleFought, which reads the wave times.
        OnWaveSpawn(); // the last wave has ended, too
        var mode = Mode.Kind;
        // For this mode only the beginning is told from here.
        if (mode == GamePlayMode.RaduvizoZ)
            return;
        var fought = BattleFought(mode, isWin);
        // The damage figures go behind the mode's own fields. A mode without fields stays null and
        // sends none of them, even with a meter present.
        if (fought != null && DPSMeter.instanceExists)
            fought = [.. fought, DPSMeter.Instance.maxDPS, DPSMeter.Instance.averageDPS, DPSMeter.Instance.maxAlpha];
        UpdateProfileBehaviour.OnEndingConfirmation(mode, Today, fought, BindingToken);
    }

    /// <summary>Null where the mode says all.</summary>
    static object[] BattleChosen(GamePlayMode mode) => mode switch
    {
        PVP => [ItemManager.pvpMode.ToString(), PvPGameManager.matchId],
        Event or GamePlayMode.DailyChallenge or (>= Terra and <= Hellion) => [levelScene],
        Campaign => [levelScene, difficultLevelCampaign, difficultLevelBoss],
        BossCampaign => [levelScene, difficultLevelBoss],
        MiniBoss => [ItemManager.stageMiniSelect],
        BossRush => [NewbieEventManager.bossRushLevel, NewbieEventManager.bossRushType, NewbieEventManager.bossRushNum],
        GamePlayMode.RaduvizoZ => [RaduvizoZManager.Instance.CurrentChapter, ShipStatsManager.Instance.Weapon.ToString()],
        _ => null,
    };

    /// <summary>
    /// The fields carry no names, so their order matters. Campaign sends the wave index plus one,
    /// the modes from Terra to Hellion the bare index. BossCampaign and BossRush send only the last
    /// entry of waveTimes, which must not be empty. The range depends on the order of the enum's
    /// values.
    /// </summary>
    object[] BattleFought(GamePlayMode mode, bool isWin) => mode switch
    {
        PVP => [ItemManager.pvpMode.ToString(), PvPGameManager.matchId],
        Event => [levelScene],
        Campaign => [isWin, levelScene, difficultLevelCampaign, difficultLevelBoss, LevelManager.GetWaveIndex() + 1, SecondsOfWaves],
        BossCampaign => [isWin, levelScene, difficultLevelBoss, waveTimes[^1]],
        GamePlayMode.DailyChallenge => [isWin, ItemManager.typeChallengeNew, LevelManager.dailyChStage, LevelManager.dailyChWave, dailyChWaveTimes.ToArray()],
        >= Terra and <= Hellion => [isWin, levelScene, LevelManager.GetWaveIndex(), SecondsOfWaves],
        MiniBoss => [isWin, ItemManager.stageMiniSelect, SecondsOfWaves],
        BossRush => [isWin, NewbieEventManager.bossRushLevel, NewbieEventManager.bossRushType, NewbieEventManager.bossRushNum, waveTimes[^1]],
        _ => null,
    };
}
