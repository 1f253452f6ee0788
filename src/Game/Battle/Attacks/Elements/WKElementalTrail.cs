namespace Torvane;

/// <summary>Particles in the colours of an element, behind who belongs to it.</summary>
public class WKElementalTrail : Component
{
    public const string TRAIL_NAME_PREFIX = "ElemTrail_";

    public ElementType elemType;
    public Particles psElemTrail;
    public bool activateOnEnabled;
    public float duration;                        // seconds; 0 or less until somebody stops it

    Routine ending;

    /// <summary>Makes that of its element, and leaves the right one alone.</summary>
    public void InitTrail()
    {
        var name = TRAIL_NAME_PREFIX + elemType;
        if (psElemTrail != null && psElemTrail.Host.Name == name)
            return;
        psElemTrail?.Host.Destroy();
        psElemTrail = null;
        if (elemType == ElementType.None)
            return;
        psElemTrail = Content.Load("WK/" + name).Make<Particles>(parent: Transform);
        psElemTrail.Host.Name = name;
        psElemTrail.Transform.LocalPosition = default;
    }

    /// <param name="duration">Below 0 the one that was set.</param>
    public void ActivateTrail(bool isOn, float duration)
    {
        if (psElemTrail == null)
            InitTrail();
        if (duration >= 0)
            this.duration = duration;
        if (psElemTrail == null)
            return;
        Halt(ending);
        psElemTrail.PlayOnEnable = isOn; // its bearer may be hidden and shown again
        if (!isOn)
        {
            psElemTrail.Stop();
            return;
        }
        psElemTrail.Play();
        if (this.duration > 0)
            ending = Run(StopLater());
    }

    public void Clear() => psElemTrail?.Clear();

    protected override void OnEnabled()
    {
        if (activateOnEnabled)
            ActivateTrail(true, -1);
    }

    IEnumerator<Wait> StopLater()
    {
        yield return duration;
        psElemTrail.Stop();
    }
}
