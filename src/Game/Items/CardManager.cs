/*
 * Gives access to the card screen's button and canvas through an instance set on waking.
 */
namespace Torvane;

/// <summary>The screen of the cards.</summary>
[StandIn]
public partial class CardManager : Component
{
    public static CardManager instance;

    public Button btnFree;
    public Transform canvasCard;

    protected override void OnWake() => instance = this;
}
