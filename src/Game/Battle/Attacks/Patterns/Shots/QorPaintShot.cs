namespace Torvane;

/// <summary>Draws a picture in bullets, row by row; it stands upright for a gun that fires down.</summary>
public class QorPaintShot : QorBaseShot
{
    static readonly string[] SPLIT_VAL = ["\r\n", "\r", "\n"];

    /// <summary>One row a line, a bullet at each "*"; a line that begins with "#" is a comment.</summary>
    public string _PaintDataText;
    public float _PaintCenterAngle = 180, _BetweenAngle = 3;
    public float _NextLineDelay = 0.1f;

    List<string> rows = [];

    protected override string Missing => _BulletSpeed <= 0 || _PaintDataText == null ? "BulletSpeed or PaintDataText" : null;

    protected override int Count => rows.Count;

    /// <summary>The rows, the last line of the text first.</summary>
    public List<string> LoadPaintData()
    {
        if (string.IsNullOrEmpty(_PaintDataText))
        {
            Log.Warn("Cannot load paint data because PaintDataText file is empty.");
            return [];
        }
        var read = _PaintDataText.Split(SPLIT_VAL, StringSplitOptions.RemoveEmptyEntries).Where(static line => !line.StartsWith('#')).ToList();
        read.Reverse();
        return read;
    }

    protected override void Begin() => rows = LoadPaintData();

    protected override float PauseBefore(int row) => _NextLineDelay;

    protected override bool Launch(int row)
    {
        // An even row begins half a step further round than one in the middle would.
        var width = rows[0].Length;
        var start = _PaintCenterAngle - _BetweenAngle * (width % 2 == 0 ? (width + 1) / 2f : width / 2);
        for (var cell = 0; cell < rows[row].Length; cell++)
            if (rows[row][cell] == '*' && !Send(start + _BetweenAngle * cell, _BulletSpeed))
                break;
        return true;
    }
}
