namespace Torvane;

/// <summary>When something begins anew: at midnight, in the night to Sunday or on 1 January, and on the first of a month.</summary>
public enum Turn { Day, Week, Season }
