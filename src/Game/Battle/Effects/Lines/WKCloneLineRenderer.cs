namespace Torvane;

/// <summary>Makes a line follow another: a glow round a beam, a core in it.</summary>
public sealed class WKCloneLineRenderer : Component
{
    public LineRenderer from, to;
    public float widthMult = 1, scrollMult = 1, texScaleMultX = 1;

    protected override void OnLateFrame()
    {
        if (from == null || to == null || from.Count < 2)
            return;
        to.Set(from[0], from[1]);
        to.Width = from.Width * widthMult;
        to.ScrollSpeed = from.ScrollSpeed * scrollMult;
        to.TextureOffset = from.TextureOffset * scrollMult;
        to.TextureScale = from.TextureScale * texScaleMultX;
        to.TextureLength = from.TextureLength / texScaleMultX;
    }
}
