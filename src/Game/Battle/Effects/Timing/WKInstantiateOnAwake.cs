namespace Torvane;

/// <summary>Brings a child from a template when it wakes, and may change how the effects in it are drawn.</summary>
public class WKInstantiateOnAwake : Component
{
    public enum SimulationSpace { Local, World, Custom }

    public Template prefab;
    public bool activateChildOnEnabled;

    /// <summary>Whether its particles move on with the object. Custom leaves that as it is.</summary>
    public SimulationSpace psSimSpace = SimulationSpace.Custom;
    public bool disablePSOnAwake;
    public bool setOrder;                         // drawn where this object is; only together with one of the above
    public SceneObject go;

    protected override void OnWake()
    {
        if (prefab == null)
            return;
        go = prefab.Make(parent: Transform);
        go.Transform.ZeroToParent(true, true, true);
        if (psSimSpace == SimulationSpace.Custom && !disablePSOnAwake)
            return;
        var own = Get<Drawable>();
        foreach (var particles in go.AllInChildren<Particles>(inactive: true))
        {
            if (psSimSpace != SimulationSpace.Custom)
                particles.InWorld = psSimSpace == SimulationSpace.World;
            if (setOrder && own != null)
                (particles.SortingLayer, particles.Order) = (own.SortingLayer, own.Order);
            if (disablePSOnAwake)
                particles.PlayOnEnable = false;
        }
    }

    protected override void OnEnabled()
    {
        if (activateChildOnEnabled && go != null)
            go.SetActive(true);
    }
}
