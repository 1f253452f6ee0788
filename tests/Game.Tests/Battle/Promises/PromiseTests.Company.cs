/*
 * Lists one promise: talent SUPER_TIME at level 12, judged by the seconds Flown.Gun.super holds
 * after SuperPower, against 1.8.
 */
namespace Torvane;

/// <summary>Drones, wings, pilots, gear and items.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Company =>
    [
        new("Talent of the super power", Battle.Campaign, static () => DecodeData.Set(GAMESTATE.TALENT_LEVEL + TalentID.SUPER_TIME, 12),
            static flown => flown.Seconds(static () => Flown.Ship.SuperPower(true, 0, 0), static () => Flown.Gun.super), 1.8),
    ];
}
