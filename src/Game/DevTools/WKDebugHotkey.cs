namespace Torvane;

/// <summary>The developers' panel. It exists in development runs only.</summary>
[StandIn]
public partial class WKDebugHotkey : Component
{
    public static WKDebugHotkey instance;

    /// <summary>A boss that the panel asked for is on its way.</summary>
    public static bool waitingBossLoad;

    public bool infiniteBoosters;

    public int startShip;            // the ship that the panel wants, or 0

    public int tasPower;             // the weapon level that the panel wants, or 0
    public bool isShooting = true;
    public string dcTestWave = "";   // plays in place of every wave of a daily challenge

    /// <summary>The boss that the panel wants in place of the battle's own.</summary>
    public string ChooseBossId(string bossId) => bossId;

    public void OnFinishBossLoad(SceneObject boss) { }
    public void OnClickToggleAI(bool on) => WKPlayerAI.Switch(on);

    protected override void OnWake() => instance = this;

    public void ShowText(string text) { }

    /// <summary>The deaths of a ship that cannot die.</summary>
    public void CountDeath() { }
}
