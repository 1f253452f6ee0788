namespace Torvane;

/// <summary>What some battles spawn often, and most not at all.</summary>
[StandIn]
static class ExtraPools
{
    [Template("ExtraPool/XP_Bull6InjExp")]
    static SceneObject InjectedExplosions() => Pool();

    [Template("ExtraPool/XP_ExpertItems")]
    static SceneObject ExpertItems() => Pool();

    [Template("ExtraPool/XP_Ship14")]
    static SceneObject Ship14() => Pool();

    [Template("ExtraPool/XP_Misc")]
    static SceneObject Misc() => Pool();

    static SceneObject Pool(params List<PoolEntry> entries) => new("Pool") { new WKExtraPool { objsToPool = entries } };
}
