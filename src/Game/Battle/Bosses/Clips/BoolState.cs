namespace Torvane;

/// <summary>Says yes, says no, or leaves a thing as it is.</summary>
public enum BoolState { Default, True, False }
