namespace Torvane;

/// <summary>One laser rocket: its column, and seconds until it fires.</summary>
public readonly record struct DataBombLaser(float positionX, float timeDelayStart);
