namespace Torvane;

/// <summary>What kind of battle is played.</summary>
public enum GamePlayMode
{
    Endless, PVP, Event, Campaign, Tournament, BossCampaign, BossWorld, ClanBoss, Survival, HellMode, DailyChallenge, Terra, Biotox,
    Hydron, Void, Hellion, MiniBoss, BossRush, RaduvizoZ, Guardian, Video,
}
