/*
 * Holds the settings of a turning spray: starting angle, shift, random spread, and the limits for
 * speed, delay and turning.
 */
namespace Torvane;

/// <summary>A spray that turns.</summary>
public class QorRandomSpiralShot : QorBaseShot
{
    public float _StartAngle = 180, _ShiftAngle = 5, _RandomRangeSize = 30;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;
    public float[] _RandomAccelTurn = [];         // [least, most]
    public bool useLocalAngle;
}
