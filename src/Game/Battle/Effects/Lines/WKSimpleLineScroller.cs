namespace Torvane;

/// <summary>Lets the picture of a line run along it, at the same size however long the line is.</summary>
public class WKSimpleLineScroller : Component
{
    public Look mat;
    public float textureScrollSpeed = 8;          // pictures a second
    public float textureLengthScale = 3;          // the length of one picture
    public float distance = 4;                    // the length of the line
    public bool scrollY;

    /// <summary>This line gets a look of its own, so that others with the same one stay as they are.</summary>
    public bool useMatInstance;
    public LineRenderer ren;

    public void UpdateMat()
    {
        if (mat == null)
            return;
        if (textureLengthScale > 0)
            mat.TextureScale = new(distance / textureLengthScale, 1);
        mat.TextureOffset -= Time.Delta * textureScrollSpeed * (scrollY ? Vector2.UnitY : Vector2.UnitX);
    }

    protected override void OnWake()
    {
        if (useMatInstance && mat != null)
            ren.Look = mat = mat.Copy();
    }

    protected override void OnFrame() => UpdateMat();
}
