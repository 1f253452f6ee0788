/*
 * Runs a column of fire by two timers that start each time it is enabled. The sign shows first,
 * the line widens after AttackDelay, and after ExistTime it narrows and goes back to the pool. It
 * hurts only while main is set, which its spawner does after the spawn, since enabling clears it.
 * The search for the ship borrows that enemy's detector.
 */
namespace Torvane;

/// <summary>A column of fire where an enemy has died. It burns only while it knows whose it is.</summary>
public class FirePillar : Component
{
    const float GoneAfter = 1.5f;

    public FirePillarSO AtkData;
    public V2Enemy main;
    public Vector2 Range;
    public LineRenderer lr;
    public float initWidth = 0.6f, endWidth, scaleTime = 0.4f;
    public SceneObject noti;

    readonly List<Player> targets = [];

    protected override void OnEnabled()
    {
        main = null;
        lr.Width = 0;
        noti.SetActive(true);
        After(AtkData.ExistTime, Stop);
        After(AtkData.AttackDelay, Burn);
    }

    protected override void OnDisabled() => CancelAll();

    protected override void OnFrame()
    {
        if (main == null)
            return;
        main.playerDetection.CheckTargets(Transform.Position, Range, 0, targets);
        if (targets.Count > 0 && !targets[0].IsDeath)
            targets[0].TakeHit(null, Player.LargeHit, "FirePillar " + Host.Name);
    }

    void Burn()
    {
        SoundManager.instance.PlaySoundFx("fire11", 0.7f, 0.2f);
        lr.DOWidthMultiplier(initWidth, scaleTime);
        noti.SetActive(false);
    }

    void Stop()
    {
        // It still hurts while it narrows: with the defaults it stops burning at 4.4 seconds and
        // leaves at 5.5.
        lr.DOWidthMultiplier(endWidth, scaleTime).Then(() => main = null);
        After(GoneAfter, () => PoolUtils.Despawn(Transform, false));
    }
}
