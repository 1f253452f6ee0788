namespace Torvane;

/// <summary>The ship's own shots grow a little louder with its weapon's level.</summary>
public sealed partial class SoundManager
{
    const float Special = 0.8f, Scalable = 0.7f;

    static readonly float[] loudness = ShipModel.Each(static model => model.Loudness, missing: 1);

    public const float isiMax = 1;

    /// <summary>How loud a battle is at the moment; the power of the ship raises it.</summary>
    public float ingameSfxIntensity;

    /// <summary>In its evolved form, or while it fires at full power.</summary>
    public static bool isInGameSpecial =>
        Player.Instance != null && Player.Instance.evolve_currentActiveTime > 0 || PlayerController.Instance != null && PlayerController.Instance.super;

    static void UpdateIsi()
    {
        var guns = PlayerController.Instance;
        if (guns == null || guns.mAudioSource == null)
            return;
        var level = 0.012f * guns.levelBull;
        var (least, most) = (0.5f + level, isInGameSpecial ? Special : 0.6f + level);
        guns.mAudioSource.Volume = (least + (most - least) * Scalable) * (guns.typeBull < loudness.Length ? loudness[guns.typeBull] : 1);
    }
}
