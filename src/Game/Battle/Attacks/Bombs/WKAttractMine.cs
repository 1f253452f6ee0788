/*
 * Takes one mine from its intro through following, trigger and blast to its return to the pool.
 * OnEnabled resets the state and starts two routines, the intro and the lifetime. OnFrame then
 * moves the mine and calls Trigger at contactRange, which leads to Explode after explosionDelay.
 * Explode and ActualExpire both end in GoOut, which starts the despawn. The flags decide which
 * step may still run, and the manager reads isAlive before it pulls or merges mines through
 * newPos, born and level.
 */
namespace Torvane;

/// <summary>
/// A mine that drifts to the ship, faster once it has tied itself to it, and goes off a moment after it has reached it. Mines pull each other,
/// too, and melt into larger ones: <see cref="WKAttractMine_Manager"/>.
/// </summary>
public class WKAttractMine : Component
{
    const float BlastTime = 0.25f, ShrinkTime = 0.3f, SwellTime = 0.5f, MergeTime = 0.4f;

    public Sound acSpawn, acMerge, acTrigger, acExplosion;
    public Transform spriteContainer, scaleContainer; // what is seen, and what is hit
    public bool targetPlayer = true;
    public float lifeTime = 10;
    public BulletController playerBC;      // the harm of the player's own
    public float bcDmgLevelBonus = 1;      // more for each level above the first
    public float baseBcDmg, baseBcStunDur;
    public SceneObject colExplosion;
    public Particles psExplosion;
    public float disableDelay = 2;

    // How it follows.
    public Transform target;
    public float attractSpeed = 1, tetherSpeed = 2;
    public float attractRange = 4, tetherRange = 2, contactRange = 0.4f;

    // Its light tells its state.
    public Color cNormal = new(0, 0, 1), cFollow = new(1, 0.92f, 0.016f), cTether = new(1, 0, 0), cTriggered = Color.White;
    public LineRenderer tetherLine;
    public Particles psCore, psGlow, psTrigger;
    public float textureLengthScale = 2, linkAnimSpeed = 2;

    public float introTime = 1, explosionDelay = 1;
    public int level = 1;
    public float levelRate = 0.5f, levelRateSprite = 0.2f;

    // Its present life.
    public Vector2 newPos;                 // where the others pull it
    /// <summary>
    /// Set in OnWake and not in OnEnabled, so a new level or state does not change which of two
    /// mines counts as the older.
    /// </summary>
    public double born;
    public float dist;
    public bool addedToAliveMines, isIntro = true, triggered, exploded, expired;

    Tween twnScaleFade;

    /// <summary>
    /// Leaves isIntro out, so a mine can be pulled and merged during its intro although OnFrame
    /// does not yet move it.
    /// </summary>
    public bool isAlive => Host.Active && !triggered && !exploded && !expired;

    protected override void OnWake()
    {
        born = Time.Real;
        Host.Name = "AttractMine " + born.ToString(System.Globalization.CultureInfo.InvariantCulture);
        // Kept before ApplyLevel overwrites the controller's values. Each level is worked out from
        // these, so repeated merges do not multiply harm that was already raised.
        if (playerBC != null)
            (baseBcDmg, baseBcStunDur) = (playerBC.dmg, playerBC.stunDuration);
    }

    protected override void OnEnabled()
    {
        level = 1;
        isIntro = true;
        // The flag stays set when the mine is enabled again, which keeps it from entering the list
        // twice.
        if (!addedToAliveMines)
        {
            WKAttractMine_Manager.instance.aliveAtoms.Add(this);
            addedToAliveMines = true;
        }
        if (targetPlayer)
            target = PlayerController.Instance != null ? PlayerController.Instance.Transform : null;
        exploded = expired = triggered = false;
        ShowBlast(false);
        Shine(cNormal);
        Play(psCore);
        Play(psGlow);
        ShowTether(false);
        twnScaleFade.Stop();
        if (spriteContainer != null)
            spriteContainer.LocalScale = new(0.1f);
        if (scaleContainer != null)
            scaleContainer.LocalScale = new(1);
        // Counts from here, so the intro uses up part of lifeTime.
        Run(DelayExpire());
        Run(PlayIntro());
    }

    protected override void OnFrame()
    {
        if (!isAlive || isIntro || target == null)
            return;
        dist = Vector2.Distance(Transform.Position, target.Position);
        var isTethered = dist <= tetherRange;
        // With the default ranges a mine 3 away moves at attractSpeed, one 1.5 away at
        // tetherSpeed, and one 5 away stays where it is.
        if (dist <= attractRange)
            Transform.Position = Toward(Transform.Position, target.Position, (isTethered ? tetherSpeed : attractSpeed) * Time.Delta);
        ShowTether(isTethered);
        if (isTethered && dist <= contactRange)
        {
            Shine(cTriggered);
            // A mine that is still swelling or growing from a merge holds back. The test comes
            // again each frame, so it triggers once the tween is over if the ship is still in
            // reach.
            if (!twnScaleFade.Running)
                Trigger();
        }
        else
            Shine(isTethered ? cTether : dist <= attractRange ? cFollow : cNormal);
    }

    public void Trigger()
    {
        // Ends the lifetime routine, so the mine cannot expire while it waits to explode. It has
        // to come before Run, or it would end the new routine too.
        HaltAll();
        triggered = true;
        Play(psTrigger);
        Sound(acTrigger);
        Run(DelayExplode());
    }

    public void Explode()
    {
        if (exploded)
            return;
        exploded = true;
        if (spriteContainer != null)
            spriteContainer.Host.SetActive(false);
        Play(psExplosion);
        ShowBlast(true);
        Sound(acExplosion);
        GoOut();
    }

    /// <summary>Its time is over, or another one has taken it in.</summary>
    public void ActualExpire()
    {
        expired = true;
        GoOut();
        if (spriteContainer == null)
            return;
        twnScaleFade.Stop();
        // ShrinkTime is far shorter than the default disableDelay, so the shrinking is over before
        // the mine is despawned. PlayIntro shows the container again in the next life.
        twnScaleFade = spriteContainer.ScaleTo(0.001f, ShrinkTime).Then(() => spriteContainer.Host.SetActive(false));
    }

    /// <summary>
    /// Adds the levels up: 2 and 1 make 3. The other mine is marked expired at once, so the
    /// manager's running loops pass it over from then on.
    /// </summary>
    public void Merge(WKAttractMine other)
    {
        other.ActualExpire();
        level += other.level;
        ApplyLevel(false, MergeTime);
        Sound(acMerge);
    }

    /// <summary>
    /// At level 3 with the default rates the sprite grows to 1.4 and the hit area to 2, while
    /// damage is 5 times and stun 3 times the base. Only the sprite is tweened; the hit area and
    /// the harm change at once.
    /// </summary>
    public void ApplyLevel(bool instant, float duration)
    {
        var size = 1 + levelRateSprite * (level - 1);
        if (spriteContainer != null)
        {
            twnScaleFade.Stop();
            if (instant)
                spriteContainer.LocalScale = new(size);
            else
                twnScaleFade = spriteContainer.ScaleTo(size, duration).With(Ease.OutElastic);
        }
        if (scaleContainer != null)
            scaleContainer.LocalScale = new(1 + levelRate * (level - 1));
        if (playerBC == null)
            return;
        playerBC.dmg = baseBcDmg * (level + bcDmgLevelBonus * (level - 1));
        playerBC.stunDuration = baseBcStunDur * level;
    }

    /// <summary>
    /// Goes no further than most and never past the goal: from (0, 0) to (3, 4) with 1 gives (0.6,
    /// 0.8). The first case also catches equal points, where there is no direction to normalize.
    /// </summary>
    internal static Vector2 Toward(Vector2 from, Vector2 to, float most)
    {
        var way = to - from;
        return way.LengthSquared() <= most * most ? to : from + Vector2.Normalize(way) * most;
    }

    static void Play(Particles effect)
    {
        if (effect != null)
            effect.Play();
    }

    static void Sound(Sound clip)
    {
        if (clip != null)
            SoundManager.instance.PlaySoundFx(clip);
    }

    void GoOut()
    {
        if (psCore != null)
            psCore.Stop();
        ShowTether(false);
        // Must come before Run, or the despawn routine would be halted with the others.
        HaltAll();
        Run(DelayDisable());
    }

    void Shine(Color color)
    {
        if (psCore != null)
            psCore.StartColor = color;
        if (psGlow != null)
            psGlow.StartColor = color;
    }

    void ShowBlast(bool isShown)
    {
        if (colExplosion != null)
            colExplosion.SetActive(isShown);
    }

    void ShowTether(bool isShown)
    {
        if (tetherLine == null)
            return;
        tetherLine.On = isShown;
        // Hiding returns before target is read, so it also works when there is no ship.
        if (!isShown)
            return;
        tetherLine.Set(Transform.Position, target.Position);
        tetherLine.TextureScale = dist / textureLengthScale;
        tetherLine.TextureOffset -= linkAnimSpeed * Time.Delta;
    }

    IEnumerator<Wait> PlayIntro()
    {
        // Between 0.5 and 1.5 seconds by default, so mines spawned together do not all appear at
        // once.
        yield return introTime * Rand.Range(0.5f, 1.5f);
        Sound(acSpawn);
        if (spriteContainer != null)
            spriteContainer.Host.SetActive(true);
        ApplyLevel(false, SwellTime);
        isIntro = false;
    }

    IEnumerator<Wait> DelayExpire()
    {
        yield return lifeTime;
        ActualExpire();
    }

    IEnumerator<Wait> DelayExplode()
    {
        yield return explosionDelay;
        Explode();
    }

    IEnumerator<Wait> DelayDisable()
    {
        // The blast area hurts for BlastTime only. The mine then stays for disableDelay, which
        // leaves its effects time to fade.
        if (colExplosion != null)
        {
            yield return BlastTime;
            colExplosion.SetActive(false);
        }
        yield return disableDelay;
        PoolUtils.Despawn(Transform, false);
    }
}
