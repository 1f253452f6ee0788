namespace Torvane;

/// <summary>Where a slot stands on the augment screen.</summary>
public class AugmentSlotPos
{
    public AugmentSlotType type;
    public Vector2 position;
    public string targetPath;
    public int owned;
}
