namespace Torvane;

/// <summary>What a pilot brings to a level: the upgrades that an average player has by then, and what his outfit adds to them.</summary>
static class PilotShips
{
    const int FreeShips = 3;

    /// <param name="ship">Another one, as far upgraded as the free ones.</param>
    /// <param name="isLent">He flies a mission, whose ship comes without an outfit.</param>
    public static void Equip(int level, int ship = 1, bool isLent = false)
    {
        var curve = DifficultyCurve.Of(level);
        ExtraConfig.instance.anddm = isLent ? 1 : curve.Outfit;
        foreach (var owned in Enumerable.Range(1, FreeShips).Append(ship))
        {
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + owned, curve.Power);
            DecodeData.Set(GAMESTATE.LIMIT_POWER2 + owned, curve.Cap - SyncDataUtil.START_BULLET);
        }
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
    }
}
