namespace Torvane;

/// <summary>What an impact effect counts as, for the cap on how many may live.</summary>
public enum ImpactType { BulletImpact, DeadExplosion, Unlimited = 1000 }
