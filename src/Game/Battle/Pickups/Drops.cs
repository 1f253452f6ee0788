namespace Torvane;

/// <summary>What enemies and rocks leave alike. Whether they do is up to them.</summary>
static class Drops
{
    static GameManager Battle => GameManager.Instance;

    /// <param name="kind">One of the constants of <see cref="BonusController"/>.</param>
    public static BonusController Pickup(Vector2 at, int kind)
    {
        var pickup = PoolUtils.Spawn<BonusController>("Bonus", at);
        pickup?.SetType(kind, false, -1);
        return pickup;
    }

    /// <summary>Some power-ups come to the ship by themselves.</summary>
    public static void Arm()
    {
        const int Gifts = 3;
        const float Top = 6.6f, Between = 0.9f, Seen = 3;
        for (var i = 0; i < Gifts; i++)
            if (Pickup(new(0, Top + i * Between), BonusController.BULLET_ITEM_INDEX) is { } gift)
                gift.forceAttractY = Seen;
    }

    /// <summary>Unless the last one came a moment ago.</summary>
    public static void Help(Vector2 at, bool isSuper)
    {
        var kind = isSuper ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX;
        if (BonusController.IsDropBonusTimePass(kind, false))
            Pickup(at, kind);
    }

    public static void SuperPower(Vector2 at) => PoolUtils.Spawn<BonusController>("Bonus", at)?.SuperPower();

    /// <summary>The battle's only one by chance, for the ship that is flown.</summary>
    public static void EvolveStone(Vector2 at, int ship, float turn = 0)
    {
        Battle.typeEvolveDrop = ItemManager.GetTypeStoneDrop(ship);
        if (Battle.CheckCappingStone(Battle.typeEvolveDrop))
            PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", at, turn)?.SetInfoStone(false);
        Battle.stateDropStone = 2;
    }

    /// <summary>In all kinds of battles, while the player collects them.</summary>
    public static void EventStone(Vector2 at)
    {
        const float Chance = 0.02f;
        if (UIEventStone.Wanted() > 0 && Rand.Value < Chance)
            PoolUtils.Spawn("BonusEventStone", at);
    }

    /// <param name="drone">From 0.</param>
    public static void Drone(Vector2 at, int drone)
    {
        PoolUtils.Spawn<BonusMiniController>("BonusMini", at)?.SetType(drone);
        Battle.isDropMini = true;
        Battle.ReCheckDropMini();
    }

    public static void ShowScavenger(Vector2 at) => Battle.PlayEIPopUpEffect(at, ExpertItemId.Scavenger, 0.6f);
}
