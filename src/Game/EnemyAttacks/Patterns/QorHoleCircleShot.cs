namespace Torvane;

/// <summary>A ring with a gap to slip through.</summary>
public class QorHoleCircleShot : QorBaseShot
{
    public float _HoleCenterAngle = 180, _HoleSize = 20;
}
