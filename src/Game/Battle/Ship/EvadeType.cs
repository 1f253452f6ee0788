namespace Torvane;

/// <summary>Why the ship cannot be grasped: a hit that it evaded, or a cloak.</summary>
public enum EvadeType { Ethereal, Cloak }
