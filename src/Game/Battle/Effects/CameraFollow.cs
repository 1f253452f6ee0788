namespace Torvane;

/// <summary>Holds the battle's camera, shakes it and zooms. The camera itself hangs below.</summary>
public sealed class CameraFollow : SimpleSingleton<CameraFollow>
{
    /// <summary>A shake as a component's settings hold it.</summary>
    public class CameraShakeParams
    {
        public bool active, invulnerable = true;
        public float duration = 1, strength = 0.5f;
        public int vibrato = 10;
        public float randomness = 90;
        public bool snapping, resetOnStart = true;
    }

    const string FirstBattle = "FirstBattleCamera";
    const float BackTime = 0.3f, LeastSlimness = 1.4f;

    public Camera cam;
    public float defaultCamSize;

    /// <summary>Carries this object. The container and the object shake apart from each other.</summary>
    public Transform container;
    public Transform mTransform;

    /// <summary>Off, every shake does nothing at all.</summary>
    public bool allowShake = true;

    /// <summary>What is bright shines on what lies round it.</summary>
    public bool requirePostEffect = true;

    public Vector2 oriPos, oriPosC;

    Tween twnShake, twnShakeC, twnZoom;

    protected override void OnWake()
    {
        base.OnWake();
        mTransform = Transform;
        cam = InChildren<Camera>(inactive: true);
        defaultCamSize = cam != null ? cam.HalfHeight : 0;
        container = new SceneObject("CameraContainer", at: mTransform.Position).Place().Transform;
        mTransform.SetParent(container);
        oriPosC = container.Position;
        oriPos = mTransform.LocalPosition;
    }

    protected override void OnEnabled() => WKPostProcess.instance.bloom.On = requirePostEffect;

    protected override void OnDisabled() => WKPostProcess.instance.bloom.On = false;

    protected override void OnBegin()
    {
        Time.Scale = 1;
        if (WKEncryptedData.GetInt(FirstBattle) == 0)
            WKEncryptedData.SetInt(FirstBattle, 1);
        if (Renderer.Screen.Y / Renderer.Screen.X < LeastSlimness)
            allowShake = false;
    }

    /// <param name="invulnerable">Nothing hurts the ship until a second after the shake.</param>
    public void ShakeCamera(bool invulnerable = true, float duration = 1, float strength = 0.5f, int vibrato = 10, float randomness = 90,
        bool snapping = false, bool resetOnStart = true)
    {
        if (!allowShake)
            return;
        if (invulnerable && Player.Instance != null)
            Player.Instance.SetInvul(duration + 1);
        if (resetOnStart)
            mTransform.LocalPosition = oriPos;
        twnShake.Stop();
        twnShake = mTransform.ShakePlace(duration, strength, vibrato, randomness).Snap(snapping)
            .Then(() => twnShake = mTransform.LocalMoveTo(oriPos, BackTime));
    }

    public void ShakeCamera(CameraShakeParams shake) =>
        ShakeCamera(shake.invulnerable, shake.duration, shake.strength, shake.vibrato, shake.randomness, shake.snapping, shake.resetOnStart);

    /// <summary>A shake by one number: 1 is a heavy hit.</summary>
    public void ShakeCamera(float power) => ShakeCamera(false, power, power * 0.5f, (int)MathF.Round(power * 10), power * 90);

    public void ShakeContainer(float duration = 1, float strength = 0.5f, int vibrato = 10, float randomness = 90, bool snapping = false,
        bool resetOnStart = true)
    {
        if (!allowShake)
            return;
        if (resetOnStart)
            mTransform.LocalPosition = oriPos;
        twnShakeC.Stop();
        twnShakeC = container.ShakePlace(duration, strength, vibrato, randomness).Snap(snapping)
            .Then(() => twnShakeC = container.MoveTo(oriPosC, BackTime));
    }

    /// <summary>It glides back: a battle that goes on must not stay askew.</summary>
    public void StopShakeContainer()
    {
        twnShakeC.Stop();
        twnShakeC = container.MoveTo(oriPosC, BackTime);
    }

    public void Zoom(float mult, float dur = 0.3f, bool ignoreTimescale = true)
    {
        twnZoom.Stop();
        twnZoom = Tweens.Drive(cam, cam.HalfHeight, defaultCamSize * mult, dur, size => cam.HalfHeight = size).Unscaled(ignoreTimescale);
    }
}
