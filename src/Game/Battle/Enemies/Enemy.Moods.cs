/*
 * Changes an enemy in place with SetAngry, or replaces it with another through Morph. Anger
 * multiplies the speeds and delays of its child components and calm applies the inverse, so
 * nothing is stored to restore. Morph spawns the successor first, then despawns this one and hands
 * over what has to live on.
 */
namespace Torvane;

/// <summary>Anger, and growing into something else.</summary>
public partial class Enemy
{
    public bool isAngry;
    public float angryAnimSpeedMult = 2, angryRateOfFireMult = 2, angryBullSpeedMult = 2, angryMoveSpeedMult = 2;
    public Particles fxAngry;
    public Sound[] acAngry = [];

    public Template morphPrefab;
    public float morphLifeTime = 10;
    public Particles morphFx;
    public bool morphIntoLarva, morphPassSpawn;
    public Action<Transform> onMorph;              // told what it has grown into

    public void SetAngry(bool isOn)
    {
        // A repeated call would multiply twice. The factors must be non-zero and stay the same
        // until calm: at 2, a shot delay of 1 becomes 0.5 and then 1 again.
        if (isAngry == isOn)
            return;
        isAngry = isOn;
        SetAnimSpeedMult(isOn ? angryAnimSpeedMult : 1 / angryAnimSpeedMult);
        foreach (var control in Host.AllInChildren<QorShotCtrl>(inactive: true))
            control.shotDelayMult *= isOn ? 1 / angryRateOfFireMult : angryRateOfFireMult;
        foreach (var shot in Host.AllInChildren<QorBaseShot>(inactive: true))
            shot._BulletSpeed *= isOn ? angryBullSpeedMult : 1 / angryBullSpeedMult;
        foreach (var mover in Host.AllInChildren<BossMove>(inactive: true))
            mover.speed *= isOn ? angryMoveSpeedMult : 1 / angryMoveSpeedMult;
        if (isOn && acAngry.Length > 0)
            SoundManager.instance.PlaySoundFx(acAngry);
        if (fxAngry == null)
            return;
        if (isOn)
            fxAngry.Play();
        else
            fxAngry.Stop();
    }

    /// <summary>Another takes its place, at its very spot.</summary>
    public void Morph()
    {
        var at = VisualTransform.Position;
        var grown = PoolUtils.Spawn(morphPrefab, at, VisualTransform.Rotation);
        grown.SetParent(Transform.Parent);
        grown.Host.SetActive(true);
        onMorph?.Invoke(grown);
        var enemy = grown.Host.InChildren<Enemy>();
        if (enemy != null && enemy.morphFx != null)
            enemy.morphFx.Play();
        PoolUtils.Despawn(Transform, true);
        if (morphIntoLarva && grown.Host.InChildren<WKBossController>(inactive: true) is { } larva)
        {
            // The square root spreads the distance evenly over a disc of radius 2: a roll of 0.25
            // gives 1. The root moves first, because moving it later would drag a child larva away
            // from the old spot.
            grown.Position = WKUtils.GetRandomPointOnCircle(default, 2 * MathF.Sqrt(Rand.Value));
            larva.Transform.Position = at;
            larva.SetLarva();
        }
        if (morphPassSpawn && Get<WKEggSpawn>() is { } egg)
        {
            // The successor takes over the id before it is added, and the old spawn is removed
            // first.
            var next = grown.Host.GetOrAddComponent<WKEggSpawn>();
            next.id = egg.id;
            WKEggSpawnManager.RemoveSpawn(egg);
            WKEggSpawnManager.AddSpawn(next);
        }
    }

    IEnumerator<Wait> WaitMorph()
    {
        yield return morphLifeTime;
        Morph();
    }
}
