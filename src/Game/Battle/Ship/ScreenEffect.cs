namespace Torvane;

/// <summary>What can lie over the whole battle.</summary>
public enum ScreenEffect { Blind, Frozen, Slowed, Super, Corroded, Disrupted, Jammed, Stun }
