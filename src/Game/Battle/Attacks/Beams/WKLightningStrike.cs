namespace Torvane;

/// <summary>A bolt of lightning at a drawn angle. The field shakes.</summary>
public sealed class WKLightningStrike : Component
{
    const float Strength = 0.3f;

    public float[] angleRange = [];               // [least, most]
    public Transform tRot;                        // where it starts
    public Template prefabBeam;
    public Sound ac = "Thunder Strike";
    public float shakeMult = 1;

    public void Fire()
    {
        tRot.LocalRotation = angleRange.GetRandomWithin();
        SoundManager.Instance.PlaySoundFx(ac);
        PoolUtils.Spawn(prefabBeam, tRot.Position, tRot.Rotation);
        CameraFollow.Instance?.ShakeCamera(invulnerable: false, strength: Strength * shakeMult);
    }
}
