namespace Torvane;

public sealed partial class SoundManager
{
    public static float isiMax = 1;

    /// <summary>How loud a battle is at the moment; the power of the ship raises it.</summary>
    public float ingameSfxIntensity;
}
