namespace Torvane;

/// <summary>How a pull changes with the distance.</summary>
public enum PullType
{
    linear,       // always the same
    additive,     // stronger up close
    elastic,      // stronger far away
}
