/*
 * Jitters the camera about the position it had on waking. StartShake lists an owner's ShakingData,
 * OnFrame sums the listed intensities, and StopShake takes the entry off again, which needs the
 * same object that was listed.
 */
namespace Torvane;

/// <summary>Jitters the camera for as long as somebody's shake is in its list; the intensities add up.</summary>
public sealed class CameraShaking : Component
{
    /// <summary>One owner's shake.</summary>
    public class ShakingData(object id, bool isShake, float intensity)
    {
        public object id = id;
        public bool isShake = isShake;
        public float intensity = intensity;
    }

    const float Reach = 10;

    static CameraShaking instance;

    public Transform cameraTF;
    public Vector2 ORIGIN_CAMERA_POS;
    public List<ShakingData> Datas = [];
    public float shakingValue;

    public static CameraShaking Inst => instance;

    protected override void OnWake()
    {
        if (instance != null)
            Host.Destroy();
        else
            instance = this;
        ORIGIN_CAMERA_POS = cameraTF.Position;
    }

    protected override void OnFrame()
    {
        if (Datas.Count == 0)
            return;
        shakingValue = 0;
        // An entry with isShake off stays listed but adds 0.
        foreach (var data in Datas)
            shakingValue += data.isShake ? data.intensity : 0;
        // The offset starts from the stored origin, not from the last position, so it cannot build
        // up: a sum of 3 in a frame of 0.02 s gives a factor of 3 * 0.02 * 10 = 0.6.
        cameraTF.Position = ORIGIN_CAMERA_POS + Rand.Looks.InDisc() * (shakingValue * Time.Delta * Reach);
    }

    public void StartShake(ShakingData data)
    {
        if (data != null)
            Datas.AddDistinct(data);
    }

    public void StartShake(ShakingData data, float time)
    {
        StartShake(data);
        TimerManager.inst.WaitForTime(time, () => StopShake(data));
    }

    public void StopShake(ShakingData data)
    {
        Datas.Remove(data);
        if (this != null)
            Transform.Position = ORIGIN_CAMERA_POS;
    }
}
