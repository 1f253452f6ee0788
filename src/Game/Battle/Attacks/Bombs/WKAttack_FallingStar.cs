namespace Torvane;

/// <summary>Calls stars onto marked places of a grid, one after the other.</summary>
public class WKAttack_FallingStar : Component
{
    const float Warning = 1, Above = 1;

    public WKGridRandomPoints grid;
    public float[] callInGap = [0.8f, 1.2f];
    public int numCallIn = 10;
    public Template prefabOrb;
    public Particles fxWarn;                      // goes to each place in turn

    /// <summary>Told of a volley before the first one falls: its places fill as they land.</summary>
    public Action<SceneObject[]> onCreateOrbArray;
    public Action onSpawn;

    public SceneObject[] orbs = [];

    public void CallIn() => Run(CorCallIn());

    IEnumerator<Wait> CorCallIn()
    {
        var points = grid.GetRandomPoints(numCallIn);
        var volley = orbs = new SceneObject[points.Count];
        onCreateOrbArray?.Invoke(volley);
        for (var i = 0; i < points.Count; i++)
        {
            Run(CorSpawn(points[i], volley, i));
            for (var end = Time.Now + callInGap.GetRandomWithin(); Time.Now < end;)
                yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> CorSpawn(Vector2 landing, SceneObject[] volley, int index)
    {
        if (fxWarn != null)
        {
            fxWarn.Transform.Position = landing;
            fxWarn.Restart();
        }
        yield return Warning;
        var orb = PoolUtils.Spawn<WKAttack_FallingStar_Projectile>(prefabOrb, new(landing.X, GameManager.screenHalfHeight + Above));
        volley[index] = orb.Host;
        orb.landingPos = landing;
        onSpawn?.Invoke();
    }
}
