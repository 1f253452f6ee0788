namespace Torvane;

/// <summary>The boosters of the battle's display.</summary>
public enum BoosterType { _NONE, Bomb, Shield, SloMo, Support }
