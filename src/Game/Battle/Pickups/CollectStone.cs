/*
 * Numbers the sources of evolve stones by their order; inserting one shifts those after it.
 */
namespace Torvane;

/// <summary>Where players get evolve stones.</summary>
public enum CollectStone
{
    Spin, SpinEndgame, ChestNormal, ChestEpic, ChestMythical, Campaign, SpecialMode, PVP, Fusion, FreeToday, Endless, HeroMode, Tournament,
    DailyChallenge, VideoRecord,
}
