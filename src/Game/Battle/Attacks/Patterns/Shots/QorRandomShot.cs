/*
 * Draws a heading, a speed and a pause for each bullet. Begin fixes the number of bullets and
 * fills a list with their numbers; Launch takes one out at random, and that number picks the part
 * of the range its heading is drawn from. Begin must therefore run before each round of launches,
 * and Launch no more often than Count.
 */
namespace Torvane;

/// <summary>A spray: headings, speeds and pauses by chance.</summary>
public class QorRandomShot : QorBaseShot
{
    public float _RandomCenterAngle = 180, _RandomRangeSize = 360;
    public float _RandomSpeedMin = 1, _RandomSpeedMax = 3;
    public float _RandomDelayMin = 0.01f, _RandomDelayMax = 0.1f;
    public float[] _RandomAccelTurn = [];         // [least, most]
    public bool _EvenlyDistribute = true;         // as many to each quarter of the range
    public bool useLocalAngle;

    readonly List<int> left = [];
    int bullets;

    protected override string Missing => _BulletNum < 1 || _RandomSpeedMin <= 0 || _RandomSpeedMax <= 0
        ? "BulletNum or RandomSpeedMin or RandomSpeedMax" : null;

    protected override int Count => bullets;

    protected override void Begin()
    {
        bullets = _BulletNum;
        left.Clear();
        for (var i = 0; i < bullets; i++)
            left.Add(i);
        if (useLocalAngle)
            _RandomCenterAngle = Transform.Angle + 180;
    }

    /// <summary>
    /// A negative least delay or a greatest of 0 turns the pauses off.
    /// </summary>
    protected override float PauseBefore(int bullet) => _RandomDelayMin >= 0 && _RandomDelayMax > 0 ? Rand.Range(_RandomDelayMin, _RandomDelayMax) : 0;

    protected override bool Launch(int bullet)
    {
        var drawn = Rand.Range(0, left.Count);
        var number = left[drawn];
        left.RemoveAt(drawn);
        if (_RandomAccelTurn.Length == 2)
            _AccelerationTurn = _RandomAccelTurn.GetRandomWithin();
        var speed = Rand.Range(_RandomSpeedMin, _RandomSpeedMax);
        var bands = _EvenlyDistribute ? Math.Min(4, bullets) : 1;
        var band = _RandomRangeSize / bands;
        // Whole-number division shares the bullets out: 10 of them put 3, 2, 3 and 2 in the four
        // quarters. With fewer than 4 bullets each has a band of its own.
        var low = _RandomCenterAngle - _RandomRangeSize / 2 + band * (number * bands / bullets);
        return Send(Rand.Range(low, low + band), speed);
    }
}
