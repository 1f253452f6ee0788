namespace Torvane;

/// <summary>A skill of the roguelite mode.</summary>
[StandIn]
public abstract partial class RaduvizoZSkill : Component
{
    public CardData CardData { get; protected set; }
}
