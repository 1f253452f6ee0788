namespace Torvane;

/// <summary>A slot for a part of an augment.</summary>
public class AugmentSlotType(int require)
{
    public Picture sprite;

    /// <summary>What must be there before it opens.</summary>
    public int require = require;
}
