namespace Torvane;

/// <summary>The kind of a hit. Final passes the multipliers by, Pure the enemies that block normal damage.</summary>
public enum DamageType { _NONE, Beam, Projectile, Homing, Final, Chain, Pure, Explosion, Melee }
