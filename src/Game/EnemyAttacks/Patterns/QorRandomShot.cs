namespace Torvane;

/// <summary>A spray: headings, speeds and pauses by chance.</summary>
public class QorRandomShot : QorBaseShot
{
    public float _RandomCenterAngle = 180, _RandomRangeSize = 360;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;
    public float[] _RandomAccelTurn = [];         // [least, most]
    public bool _EvenlyDistribute = true;
    public bool useLocalAngle;
}
