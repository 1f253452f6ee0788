namespace Torvane;

/// <summary>One run of the roguelite mode.</summary>
[StandIn]
public partial class RaduvizoZGameplay : Component
{
    /// <summary>Raised when the player has taken his last card of a level-up.</summary>
    public static event Action _OnEndChooseCard;

    void EndChooseCard() => _OnEndChooseCard?.Invoke();
}
