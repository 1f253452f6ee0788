namespace Torvane;

/// <summary>Several sprays, spread around, that turn together.</summary>
public class QorRandomSpiralMultiShot : QorBaseShot
{
    public int _SpiralWayNum = 4;
    public float _StartAngle = 180, _ShiftAngle = 5, _RandomRangeSize = 30;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;
}
