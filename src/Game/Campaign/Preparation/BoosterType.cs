namespace Torvane;

/// <summary>What the player can set off in a battle.</summary>
public enum BoosterType { _NONE, Bomb, Shield, SloMo, Support }
