namespace Torvane;

/// <summary>What kind of battle it is. Its <see cref="Mode"/> says so once; whatever else tells of the kind follows from that.</summary>
public partial class GameManager
{
    /// <summary>All by which this kind of battle differs from others.</summary>
    internal BattleMode Mode = BattleMode.Of(GamePlayMode.Campaign);

    public GamePlayMode kind { get => Mode.Kind; set => Mode = BattleMode.Of(value); }

    public bool isCampaign => kind == GamePlayMode.Campaign;
    public bool bossCampaign => kind == GamePlayMode.BossCampaign;
    public bool miniBossMode => kind == GamePlayMode.MiniBoss;
    public bool bossRush => kind == GamePlayMode.BossRush;
    public bool isHellMode => kind == GamePlayMode.HellMode;
    public bool isTerra => kind == GamePlayMode.Terra;
    public bool isRaduvizoZ => kind == GamePlayMode.RaduvizoZ;
    public bool isVideo => kind == GamePlayMode.Video;
    public bool isDailyChallenge => kind == GamePlayMode.DailyChallenge;
    public bool isEvent => kind == GamePlayMode.Event;
    public bool isBossWorld => kind == GamePlayMode.BossWorld;
    public bool isClanBoss => kind == GamePlayMode.ClanBoss;
    public bool survival => kind == GamePlayMode.Survival;
    public bool isTournament => kind == GamePlayMode.Tournament;

    /// <summary>Flies on until nothing is left to fly with, alone or against others.</summary>
    public bool endless => Mode is StreamMode;

    public bool isPvP => kind == GamePlayMode.PVP;

    /// <summary>One against one.</summary>
    public bool multiPlayer => isPvP && !fourPvP;

    /// <summary>Four players, each for himself or two and two.</summary>
    public bool fourPvP => Mode is FourMode;

    public bool pvpTeam => Mode is TeamMode;

    public bool multiClanTour => Mode is ClanTourMode;

    public bool isHeroMode => Mode is HeroMode;

    public bool isPvpBoostersAllowed
    {
        get
        {
            if (fourPvP)
                return true;
            if (!multiPlayer)
                return false;
            var type = PvPGameFlowHandler.Instance.Config?.pvpType;
            return type != PVPType.PVP1vs1ClanTour && (type != PVPType.PVPArena || PvpConfig.instance.boosterArena);
        }
    }

    /// <summary>Whether the display offers boosters.</summary>
    public bool canShowInGameItem => (isEvent || !ItemManager.isSpecialDrone) && Mode.HasBoosters;

    /// <summary>The view of testers whom the remote configuration names.</summary>
    public static bool isInspector => pxc is { i: > 0 } && WKEncryptedData.GetBool("Inspector");

    public GamePlayMode GetGameMode() => WKDebugHotkey.instance != null && WKDebugHotkey.waitingBossLoad ? GamePlayMode.Event : kind;

    public virtual bool IsValidMatch() => true;

    public virtual bool IsPVPGameStarted() => false;

    public virtual void RegisterGoChat() { }

    public virtual void RegisterReplay() { }

    public virtual void SendShortChat(int chatCode) { }
}
