namespace Torvane;

/// <summary>What can trouble the player's ship for a while.</summary>
public enum PlayerDebuff { NONE, Disoriented, Jammed, Corroded, Disrupted, Fear, Slow, Stun }
