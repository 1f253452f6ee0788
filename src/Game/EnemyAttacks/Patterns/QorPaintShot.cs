namespace Torvane;

/// <summary>Draws a picture in bullets.</summary>
public class QorPaintShot : QorBaseShot
{
    /// <summary>One row a line, a bullet at each "*"; a line that begins with "#" is a comment.</summary>
    public string _PaintDataText;
    public float _PaintCenterAngle = 180, _BetweenAngle = 3;
    public float _NextLineDelay = 0.1f;
}
