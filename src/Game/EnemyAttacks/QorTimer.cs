/*
 * Gives access to one shared clock, which is looked for in the scene before a new one is created.
 */
namespace Torvane;

/// <summary>The clock of the enemies' bullet patterns.</summary>
[StandIn]
public partial class QorTimer : Component
{
    static QorTimer _Instance;

    public static QorTimer Instance => _Instance != null ? _Instance : _Instance = Scenes.Find<QorTimer>() ?? Singletons.Create<QorTimer>(nameof(QorTimer));

    public void Pause() { }

    public void Resume() { }
}
