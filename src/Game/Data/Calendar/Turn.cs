namespace Torvane;

/// <summary>
/// When something begins anew: at midnight, in the night to Sunday or on 1 January, and on the first of a month. Before a day begins for the first time comes its
/// date: what that counts or gives stays, wherever the clock goes. And when the clock goes back, what it had ended too early goes on.
/// </summary>
public enum Turn { Date, Day, Week, Season, Back }
