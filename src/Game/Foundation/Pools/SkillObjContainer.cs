namespace Torvane;

/// <summary>One object of an <see cref="ObjectContainer"/>, with the components its users reach for.</summary>
public sealed class SkillObjContainer
{
    public int Id;
    public Transform Tf;
    public Body RgBody;
    public AOEDamage AOEDamage;
    public Collide2DModule Col2D;
    public Particles Particle;
    public Component Script; // kept here by the user at first use

    public SkillObjContainer(int id, SceneObject thing)
    {
        Id = id;
        Tf = thing.Transform;
        RgBody = thing.Get<Body>();
        AOEDamage = thing.Get<AOEDamage>();
        Col2D = thing.Get<Collide2DModule>();
        Particle = thing.Get<Particles>();
    }

    public T GetScript<T>() where T : class => Script as T;
}
