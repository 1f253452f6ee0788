namespace Torvane;

/// <summary>For a moment the ship is half there, and small hits pass through it.</summary>
public partial class Player
{
    public float defaultEvadeDur = 1;
    public bool isEvading;

    /// <summary>1 is there, 0 gone.</summary>
    [StandIn]
    public float cloakAlpha { get; set; } = 1;

    [StandIn]
    public void Evade(float dur, bool showText) { }

    [StandIn]
    public void EvadeFixedDuration(float duration, EvadeType type) { }

    [StandIn]
    public void TweenStopEvade(float dur) { }

    [StandIn]
    public void StopEvade() => isEvading = false;

    [StandIn]
    public void InitEvadeMat() { }

    [StandIn]
    public void SwapEvadeMats(SceneObject ship) { }
}
