namespace Torvane;

/// <summary>A wheel of beams: hidden, with lines that show where they will burn, or burning.</summary>
public class WKLaserWheel : Component
{
    const string Painter = "LaserPainter";

    public Transform root;                        // has all of it below; this object where none is set
    public SceneObject charge;
    public SceneObject[] lasers = [], pointers = [];

    public void HideAll() => Show(false, false, false);

    public void StartAnim() => Show(null, false, false);

    public void ShowCharges() => Show(true, true, false);

    public void HideCharges() => SwitchCharges(false);

    public void SwitchCharges(bool isOn) => charge?.SetActive(isOn);

    public void ShowPointers() => Show(false, true, false);

    public void HidePointers() => SwitchPointers(false);

    public void SwitchPointers(bool isOn) => Switch(pointers, isOn);

    public void ShowLasers() => Show(false, false, true);

    public void HideLasers() => SwitchLasers(false);

    public void SwitchLasers(bool isOn) => Switch(lasers, isOn);

    protected override void OnWake()
    {
        root ??= Transform;
        lasers = [.. root.Host.AllInChildren<BoxCollider>(inactive: true).Select(static box => box.Host).Where(static laser => laser.Name != Painter)];
        pointers = Array.ConvertAll(lasers, static laser => laser.Transform.Parent.Find(Painter)?.Host);
        HideAll();
    }

    /// <param name="isCharging">Nothing leaves the charge as it is.</param>
    void Show(bool? isCharging, bool isPointing, bool isFiring)
    {
        if (isCharging is { } isOn)
            SwitchCharges(isOn);
        SwitchPointers(isPointing);
        SwitchLasers(isFiring);
    }

    static void Switch(SceneObject[] things, bool isOn)
    {
        foreach (var thing in things)
            thing?.SetActive(isOn);
    }
}
