namespace Torvane;

/// <summary>Which half of a row of bars the other one repeats.</summary>
public enum MirrorSource { None, LeftToRight, RightToLeft }
