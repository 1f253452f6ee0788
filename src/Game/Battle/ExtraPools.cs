namespace Torvane;

/// <summary>What some battles spawn often, made ahead. Only what is silent and harmless when it first appears belongs here.</summary>
static class ExtraPools
{
    /// <summary>Ship 6 marks its targets, and the missiles of ship 4 burst the same way.</summary>
    [Template("ExtraPool/XP_Bull6InjExp")]
    static SceneObject InjectedExplosions() => Pool(MayFly(6) || MayFly(4), ("EnemyInjExpEffect", 6), ("FxBull6InjExp", 4));

    [Template("ExtraPool/XP_ExpertItems")]
    static SceneObject ExpertItems() => Pool(true,
        ("FxEIPopUp", 1), ("FxPowerSaver", 1), ("FxEvade", 2), ("FxShieldPierce", 2), ("FxRupture", 2), ("FxHeadshot", 2), ("FxCrit", 4));

    [Template("ExtraPool/XP_Ship14")]
    static SceneObject Ship14() => Pool(MayFly(14), ("DrakeScale", 2), ("Wisp", 12), ("Fang", 24));

    [Template("ExtraPool/XP_Misc")]
    static SceneObject Misc() => Pool(true, ("EnemyBurnedEffect", 2), ("EnemyChilledEffect", 2), ("PSChainHit", 4), ("Bolt", 4), ("HitMark", 1));

    /// <summary>From the start, or once it has caught the ship.</summary>
    static bool MayFly(int ship) => ItemManager.OwnsShip(ship) || ItemManager.shipTryNow == ship || ItemManager.startShip == ship - 1;

    static SceneObject Pool(bool isWanted, params (string Name, int Count)[] things) => new("Pool")
    {
        new WKExtraPool { objsToPool = isWanted ? [.. things.Select(static thing => new PoolEntry(Content.Load("Pools/" + thing.Name), thing.Count))] : [] },
    };
}
