namespace Torvane;

/// <summary>The developers' panel. It exists in development runs only.</summary>
[StandIn]
public partial class WKDebugHotkey : Component
{
    public static WKDebugHotkey instance;

    /// <summary>A boss that the panel asked for is on its way.</summary>
    public static bool waitingBossLoad;

    /// <summary>The boss that the panel wants in place of the battle's own.</summary>
    public string ChooseBossId(string bossId) => bossId;

    public void OnFinishBossLoad(SceneObject boss) { }

    public void OnClickToggleAI(bool on) => WKPlayerAI.Switch(on);

    protected override void OnWake() => instance = this;
}
