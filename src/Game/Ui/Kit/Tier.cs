namespace Torvane;

/// <summary>How precious a thing looks.</summary>
public enum Tier { Common, Rare, Epic, Legend, Mythic }
