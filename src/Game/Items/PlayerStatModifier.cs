namespace Torvane;

/// <summary>A chance or a bonus of the player's side, the sum of named shares.</summary>
[StandIn]
public partial class PlayerStatModifier(ExpertItemId defaultExpertItemId = ExpertItemId.NONE)
{
    public ExpertItemId defaultExpertItemId = defaultExpertItemId;
    public float total;
    public float checkInterval, lastCheck;
    public float cooldown, curCooldown;
    public readonly Dictionary<string, float> modifiers = [];

    public bool Check(float mult = 1) => false;
}
