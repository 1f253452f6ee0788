namespace Torvane;

/// <summary>
/// One shot of a volley: where it leaves the ship, its angle (positive to the left), its weight in damage, and whether it is a big one.
/// </summary>
/// <param name="Row">Of shots beside one another, the first is drawn in front.</param>
public readonly record struct Barrel(float X, float Y, float Angle, float Weight = 1, bool Big = false, int Row = 0);
