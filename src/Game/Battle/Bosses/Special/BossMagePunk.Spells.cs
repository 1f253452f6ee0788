/*
 * Holds what the second phase casts. The CastSpell methods do little more than pull an animator
 * trigger; the clips then reach the other methods through MagePunkAnimEvent. The fourth spell is
 * the long one: MarkZone marks places, CountCast decides when the casting ends, and
 * StartSpell4Explosion blows up what activeExplosionIndex holds.
 */
namespace Torvane;

/// <summary>The four spells of the second shape.</summary>
public partial class BossMagePunk
{
    const int MostCasts = 20;
    const float HandsFade = 0.25f, ZoneDelay = 0.5f, ZoneLasts = 2;

    public List<QorLinearShot> linearShot = [];
    public QorRandomShot randomShot;
    public QorSinWaveBulletNwayShot sinShot;
    public List<SceneObject> trailHand = [];
    public List<Particles> hornMuzzle = [];
    public Particles redCharge, greenShield, fearExplosion;
    public int curCastCount, finalCastCount = 3;
    public List<Transform> explosionZone = [];           // their objects mark them
    public List<int> activeExplosionIndex = [];
    public float explodeRadius = 1.5f;

    public void CastSpell1() => TriggerAnim("Spell1");

    public void CastSpell2() => TriggerAnim("Spell2");

    public void CastSpell3() => TriggerAnim("Spell3");

    public void CastSpell4()
    {
        StopMoving();
        // Kept in curMove, as the other moves of this boss are, so that a later one can stop it.
        curMove = bossTf.MoveTo(startPoint.Position, WayToMiddle).With(Ease.OutQuint);
        curCastCount = 0;
        TriggerAnim("Spell4");
    }

    public void TriggerAnim(string trigger) => animPhase2.Pull(trigger);

    public void BurstFear()
    {
        fearExplosion.Restart();
        PlaySound(12);
        foreach (var zone in activeExplosionIndex)
            explosionZone[zone].Host.SetActive(false);
    }

    public void EnableTrailHand(bool isOn) => trailHand.ForEach(trail => trail.SetActive(isOn));

    public void HideHandsSoon() => After(HandsFade, () => EnableTrailHand(false));

    public void FireAtRandom()
    {
        QorBaseShot shot = Rand.Value < 0.5f ? randomShot : sinShot;
        shot.Shot();
    }

    public void Shield(bool isOn)
    {
        // Damage is off while the shield is up, and the colliders are swapped just as they are for
        // a spin.
        enemy.enableDamage = !isOn;
        if (isOn)
            greenShield.Play();
        else
            greenShield.Stop();
        Switch(isSpinning: isOn);
    }

    public void MarkZone()
    {
        foreach (var muzzle in hornMuzzle)
            muzzle.Restart();
        // When no zone is free this gets 0, and switches on a mark that the list already holds.
        ActiveRandomDangerZone(AddRandomDangerZone());
        PlaySound(10, 2);
        if (canHeal)
            enemy.health = Math.Min(enemy.hp + enemy.maxHp / 100, enemy.maxHp);
    }

    /// <summary>One that is not marked yet; the first once all are.</summary>
    public int AddRandomDangerZone()
    {
        // Without this the loop below would never end once all zones are in the list.
        if (activeExplosionIndex.Count == explosionZone.Count)
            return 0;
        int zone;
        do
            zone = Rand.Range(0, explosionZone.Count);
        while (activeExplosionIndex.Contains(zone));
        activeExplosionIndex.Add(zone);
        return zone;
    }

    public void ActiveRandomDangerZone(int zone) => explosionZone[zone].Host.SetActive(true);

    /// <summary>The blasts are seen a moment before they hurt.</summary>
    public void StartSpell4Explosion()
    {
        PlaySound(11);
        foreach (var index in activeExplosionIndex)
        {
            var zone = explosionZone[index];
            var blast = localPool.Pop(0);
            blast.Tf.Position = zone.Position;
            blast.Tf.Host.SetActive(true);
            localPool.Push(0, blast);
            // Takes the zone itself and not its index, so the blast doesn't depend on the list
            // afterwards.
            After(ZoneDelay, () => Explode(zone));
            After(ZoneLasts, () => blast.Tf.Host.SetActive(false));
        }
        // Until the list is emptied, AddRandomDangerZone still counts these zones as taken.
        After(ZoneLasts, activeExplosionIndex.Clear);
    }

    /// <summary>Each time it casts once more than the last.</summary>
    public void CountCast()
    {
        // With finalCastCount at 3, three calls count up and the fourth ends the spell; the next
        // time it is the fifth.
        if (curCastCount < finalCastCount)
        {
            curCastCount++;
            return;
        }
        // The last raise is from 20 to 21, after which the number stays.
        if (finalCastCount <= MostCasts)
            finalCastCount++;
        curCastCount = 0;
        TriggerAnim("Spell4ToIdle");
    }

    void Explode(Transform zone)
    {
        zone.Host.SetActive(false);
        // Looks for targets at the moment of the blast, so a ship that has left the radius by then
        // isn't hit.
        playerDetection.CheckTargets(zone.Position, explodeRadius, targets);
        if (targets.Count > 0)
            targets[0].TakeHit(null, size: 0, "Zone"); // it can be evaded
    }
}
