namespace Torvane;

/// <summary>The talents of the tech tree.</summary>
public enum TechID
{
    SHIP_DAMAGE, DRONE_DAMAGE, MAX_ENERGY, POWER_OF_REVIVAL, CRITICAL_RATE, CRITICAL_DAMAGE, REFLECTION, EXP_BUFFER, CALL_OF_CAPTAIN,
    MAINTAIN_ATTACK,
}
