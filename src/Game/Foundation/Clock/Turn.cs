namespace Torvane;

/// <summary>
/// When something begins anew: at midnight, in the night to Sunday or on 1 January, and on the first of a month. And when the clock goes back: what it had ended
/// too early goes on.
/// </summary>
public enum Turn { Day, Week, Season, Back }
