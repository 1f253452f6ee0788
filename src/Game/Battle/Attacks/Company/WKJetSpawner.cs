/*
 * Sends out pooled jets at random intervals, as long as fewer than maxPlanes are listed and the
 * player lives. Spawn either plays the clip or calls ActualSpawn, which sets the plane up and
 * starts it. Planes leave the list when they are disabled, which frees their place, and
 * WKJetTarget enters its marks in jetTargets through instance.
 */
namespace Torvane;

/// <summary>Launches small planes, a few at a time.</summary>
public class WKJetSpawner : Component
{
    const string SpawnState = "Spawn";

    /// <summary>The one that woke last.</summary>
    public static WKJetSpawner instance;

    public float startDelay = 1.5f;
    public float[] spawnInterval = [3, 5];
    public int maxPlanes = 4;
    public Template prefabJetPlane;
    public Transform spawnPoint;           // nothing: its own place
    public float rotOffset = 180;
    public Animator anim;                  // its clip "Spawn" launches the plane, where there is one

    // What each plane gets.
    public float maxHp = 50, normalTurnRate = 1, snapTurnRate = 60;

    public List<WKJetTarget> jetTargets = [];
    public List<WKJetPlane> planes = [];

    protected override void OnWake() => instance = this;

    protected override void OnEnabled() => Run(SpawnAll(startDelay));

    protected override void OnDestroyed()
    {
        // A spawner that woke later may have taken over instance, and must keep it.
        if (instance == this)
            instance = null;
    }

    public void StartSpawn() => Run(SpawnAll(0));

    public void Spawn()
    {
        if (planes.Count >= maxPlanes || Player.Instance is not { isDie: false })
            return;
        if (anim != null)
            anim.Play(SpawnState, 0);
        else
            ActualSpawn();
    }

    public void ActualSpawn()
    {
        var plane = PoolUtils.Spawn<WKJetPlane>(prefabJetPlane, (spawnPoint ?? Transform).Position, Transform.Rotation + rotOffset);
        plane.enemy.maxHp = maxHp;
        plane.enemy.health = maxHp;
        (plane.spawner, plane.snapTurnRate, plane.normalTurnRate) = (this, snapTurnRate, normalTurnRate);
        planes.Add(plane);
        // Comes after spawner is set, because the plane looks through its jetTargets here and
        // keeps the player as target only if no mark with a priority is on the screen.
        plane.Spawn(Player.Instance.Transform, false);
    }

    IEnumerator<Wait> SpawnAll(float delay)
    {
        if (delay > 0)
            yield return delay;
        while (true)
        {
            Spawn();
            yield return spawnInterval.GetRandomWithin();
        }
    }
}
