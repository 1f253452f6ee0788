/*
 * Offers the calls by which battle code shakes or zooms the camera, or shakes a container. The
 * bodies are empty, so each call returns at once and moves nothing. CameraShakeParams carries the
 * seven settings of the long ShakeCamera, with the same defaults.
 */
namespace Torvane;

/// <summary>Holds the battle's camera, and shakes it.</summary>
[StandIn]
public partial class CameraFollow : SimpleSingleton<CameraFollow>
{
    /// <summary>A shake as a component's settings hold it.</summary>
    public class CameraShakeParams
    {
        /// <summary>
        /// active has no counterpart among ShakeCamera's arguments, and starts as false.
        /// </summary>
        public bool active, invulnerable = true;
        public float duration = 1, strength = 0.5f;
        public int vibrato = 10;
        public float randomness = 90;
        public bool snapping, resetOnStart = true;
    }

    public void ShakeCamera(bool invulnerable = true, float duration = 1, float strength = 0.5f, int vibrato = 10, float randomness = 90,
        bool snapping = false, bool resetOnStart = true) { }

    public void ShakeCamera(CameraShakeParams shakeParams) { }

    public void ShakeCamera(float power) { }

    public void ShakeContainer(float duration = 1, float strength = 0.5f, int vibrato = 10, float randomness = 90, bool snapping = false,
        bool resetOnStart = true) { }

    public void StopShakeContainer() { }

    public void Zoom(float mult, float dur = 0.3f, bool ignoreTimescale = true) { }
}
