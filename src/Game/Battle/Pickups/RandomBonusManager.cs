namespace Torvane;

/// <summary>
/// Draws the ship of a ship pickup among the ships 1 to 10, anew for each pickup. The player's best ship is favoured; what he does not own
/// passes its weight on to the ships below it. A ship that was drawn may still be refused: it is flown already, or dropped too soon or too often.
/// </summary>
public class RandomBonusManager
{
    public const int None = -1;

    const int Ships = 10, SameShipGap = 100;

    readonly float[] randomShipPercentages1 = [100, 100, 100, 90, 80, 70, 60, 50, 40, 30];
    readonly float[] randomShipPercentages2 = [100, 100, 100, 100, 90, 90, 90, 80, 80, 70];
    readonly float[] randomShipPercentages3 = [100, 100, 100, 100, 100, 110, 110, 120, 120, 120];
    readonly float[] randomShipPercentages = [100, 100, 100, 110, 120, 130, 140, 150, 160, 170];

    readonly List<int> mUnlockedShips;
    readonly List<BonusShipInfo> mSortedShipList = [], mOwnedShipList = [];
    float mTotalPercent;

    /// <param name="unlockedShips">1 for each ship that the player owns.</param>
    public RandomBonusManager(List<int> unlockedShips)
    {
        mUnlockedShips = unlockedShips;
        var wealth = Math.Clamp(Mode.Ships.Wealth / 20, 0, 1);
        if (wealth == 0)
            return;
        for (var i = 0; i < Ships; i++)
        {
            randomShipPercentages1[i] -= 2 * wealth * (i + 1);
            randomShipPercentages2[i] -= 4 * wealth * (i + 1);
            randomShipPercentages3[i] -= 6 * wealth * (i + 1);
            randomShipPercentages[i] -= 8 * wealth * (i + 1);
        }
    }

    static BattleMode Mode => BattleMode.Current;

    static float Now => (float)Time.SinceLoad;

    static float SinceLastDrop => Now - GAMESTATE.timePreriousDropShip;

    /// <summary>The number of the ship that drops, or -1. A ship that is granted counts as dropped.</summary>
    public int GetRandomShip(int currentShip)
    {
        GetSortedOwnedShipList();
        if (mSortedShipList.Count == 0)
            return None;
        GetTotalNotOwnedShipPercent();
        RecalculateOwnedShipsPercentage();
        var ship = RandomShip();
        if (ship == None || ship == currentShip || LimitPercentSpaceShip(ship) || !CheckTwoTimeDropSpaceShip(ship))
            return None;
        GAMESTATE.timePreriousDropShip = GAMESTATE.listTimeDropShip[ship - 1] = Now;
        GAMESTATE.turnPercentDropSpaceShip++;
        return ship;
    }

    public float GetShipPercentConfig(int shipIndex) => (Mode.Ships.BeginsEarly ? GAMESTATE.turnPercentDropSpaceShip switch
    {
        0 => randomShipPercentages1,
        1 => randomShipPercentages2,
        2 => randomShipPercentages3,
        _ => randomShipPercentages,
    } : randomShipPercentages)[shipIndex];

    /// <summary>The best ship that the player owns and all below it, best first.</summary>
    void GetSortedOwnedShipList()
    {
        for (var ship = Ships; ship >= 1; ship--)
        {
            var isOwned = mUnlockedShips[ship - 1] == 1;
            if (mSortedShipList.Count == 0 && !isOwned)
                continue;
            var percent = GetShipPercentConfig(ship - 1);
            mSortedShipList.Add(new()
            {
                id = ship,
                isOwned = isOwned,
                percentBonus = mSortedShipList.Count == 0 ? (int)percent * GAMESTATE.percentLuckyShip : percent,
            });
        }
    }

    /// <summary>Ships that are not owned hand their weight down in equal parts.</summary>
    void GetTotalNotOwnedShipPercent()
    {
        for (var i = 0; i < mSortedShipList.Count - 1; i++)
        {
            if (mSortedShipList[i].isOwned)
                continue;
            var share = mSortedShipList[i].percentBonus / (mSortedShipList.Count - 1 - i);
            foreach (var below in mSortedShipList.Skip(i + 1))
                below.percentBonus += share;
        }
    }

    void RecalculateOwnedShipsPercentage()
    {
        mOwnedShipList.AddRange(mSortedShipList.Skip(1).Where(ship => ship.isOwned));
        mOwnedShipList.Add(mSortedShipList[0]);
        mTotalPercent = GetTotalPercentFromStartToIndex(mOwnedShipList.Count);
        foreach (var ship in mOwnedShipList)
            ship.percent = ship.percentBonus / mTotalPercent * 100;
    }

    float GetTotalPercentFromStartToIndex(int index) => mOwnedShipList.Take(index).Sum(ship => ship.percentBonus);

    int RandomShip()
    {
        var draw = Rand.Range(1, mTotalPercent - 1);
        var drawn = None;
        for (var i = 0; i < mOwnedShipList.Count; i++)
            if (draw >= GetTotalPercentFromStartToIndex(i) && draw <= GetTotalPercentFromStartToIndex(i + 1))
                drawn = mOwnedShipList[i].id;
        WKDebug.Log(DevId.Lestrel, "Random SpaceShip: Percent: " + string.Concat(mOwnedShipList.Select(ship => $"{ship.id}:{ship.percentBonus} ")));
        WKDebug.Log(DevId.Lestrel, "Random SpaceShip: " + drawn);
        return drawn;
    }

    /// <summary>Whether this battle has dropped the ship often enough.</summary>
    static bool LimitPercentSpaceShip(int ship) =>
        GAMESTATE.turnDropSpaceShip[ship - 1] >= Math.Max(2, CrossAdsManager.config.bonusShipLimitMax);

    static bool CheckTwoTimeDropSpaceShip(int ship) => CapingDropShip20() && CapingDeopShip100(ship);

    /// <summary>Within a window after the last ship, the chance of another one grows with time.</summary>
    static bool CapingDropShip20()
    {
        const int LongerForFirst = 10;
        var window = Mode.Ships.Pause + (GAMESTATE.turnPercentDropSpaceShip == 0 ? LongerForFirst : 0);
        return GAMESTATE.timePreriousDropShip < 0 || SinceLastDrop > window || SinceLastDrop >= Rand.Range(0, window);
    }

    /// <summary>The same ship again is rarer for longer.</summary>
    static bool CapingDeopShip100(int ship)
    {
        var last = GAMESTATE.listTimeDropShip[ship - 1];
        return last <= 0 || Now - last > SameShipGap || SinceLastDrop >= Rand.Range(0, 100);
    }
}
