namespace Torvane;

/// <summary>What kind of battle the scene is for. Each battle scene sets its own flags, and nothing changes them.</summary>
public partial class GameManager
{
    public bool isCampaign, bossCampaign, miniBossMode, bossRush;
    public bool multiPlayer, fourPvP, pvpTeam, multiClanTour; // one against one, four players, teams, the clans' tournament
    public bool survival, isTournament, endless;              // the first two run as endless battles
    public bool isHellMode, isTerra, isBiotox, isHydron, isVoid, isHellion;
    public bool isRaduvizoZ, isGuardian, isVideo, isDailyChallenge, isEvent, isBossWorld, isClanBoss;
    public bool bossWorld;

    /// <summary>What the battle is where no flag says more.</summary>
    public GamePlayMode kind = GamePlayMode.Campaign;

    public bool isPvP => multiPlayer || fourPvP || pvpTeam || multiClanTour;

    public bool isHeroMode => isTerra || isBiotox || isHydron || isVoid || isHellion;

    public bool isPvpBoostersAllowed
    {
        get
        {
            if (fourPvP || pvpTeam)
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

    /// <summary>All by which this kind of battle differs from others.</summary>
    internal BattleMode Mode => BattleMode.Of(GetGameMode());

    public GamePlayMode GetGameMode() => this switch
    {
        _ when WKDebugHotkey.instance != null && WKDebugHotkey.waitingBossLoad => GamePlayMode.Event,
        { survival: true } => GamePlayMode.Survival,
        { fourPvP: true } or { multiPlayer: true } => GamePlayMode.PVP,
        { bossCampaign: true } => GamePlayMode.BossCampaign,
        { miniBossMode: true } => GamePlayMode.MiniBoss,
        { bossRush: true } => GamePlayMode.BossRush,
        { isEvent: true } => GamePlayMode.Event,
        { isTournament: true } => GamePlayMode.Tournament,
        { isBossWorld: true } => GamePlayMode.BossWorld,
        { isClanBoss: true } => GamePlayMode.ClanBoss,
        { isHellMode: true } => GamePlayMode.HellMode,
        { isTerra: true } => GamePlayMode.Terra,
        { isBiotox: true } => GamePlayMode.Biotox,
        { isVoid: true } => GamePlayMode.Void,
        { isHydron: true } => GamePlayMode.Hydron,
        { isHellion: true } => GamePlayMode.Hellion,
        { isDailyChallenge: true } => GamePlayMode.DailyChallenge,
        { isRaduvizoZ: true } => GamePlayMode.RaduvizoZ,
        { isGuardian: true } => GamePlayMode.Guardian,
        { isVideo: true } => GamePlayMode.Video,
        { endless: true } => GamePlayMode.Endless,
        _ => kind,
    };

    public virtual bool IsValidMatch() => true;

    public virtual bool IsPVPGameStarted() => false;

    public virtual void RegisterGoChat() { }

    public virtual void RegisterReplay() { }

    public virtual void SendShortChat(int chatCode) { }
}
