using Torvane.BrisaEvent.Model;

namespace Torvane;

// Where the squares lie: a ring with a short road through its middle. All steps are as long.
sealed partial class PopupLuckyDrawControl
{
    const float Side = 80, Half = Side * 3.5f, Corner = 120;

    static Vector2 PlaceOf(int square) => square switch
    {
        >= LuckyDrawAssetData.Short and < LuckyDrawAssetData.Golden => new(-Half + (square - LuckyDrawAssetData.Fork) * Side, 0),
        >= LuckyDrawAssetData.Golden and < LuckyDrawAssetData.Joined => Around(square - 11, 12, 1),
        >= LuckyDrawAssetData.Joined => Around(37 - square, 14, -1),
        _ => Around(LuckyDrawAssetData.Fork - square, 14, -1),
    };

    /// <summary>So many steps from the left end of the short road, over or under its middle, by a way with round corners.</summary>
    static Vector2 Around(float step, int steps, int side)
    {
        const float Bend = Corner * MathF.PI / 2;
        var (way, rise) = (step * Side, (steps * Side - Half * 2 + Corner * 2 - Bend * 2) / 2);
        var isBack = way > steps * Side / 2;
        if (isBack)
            way = steps * Side - way;
        var (sin, cos) = MathF.SinCos(Math.Clamp((way - rise) / Corner, 0, MathF.PI / 2));
        Vector2 at = way < rise
            ? new(-Half, way)
            : way < rise + Bend ? new(-Half + Corner - cos * Corner, rise + sin * Corner)
            : new(-Half + Corner + way - rise - Bend, rise + Corner);
        return new(isBack ? -at.X : at.X, at.Y * side);
    }
}
