/*
 * Gathers the bombs that a shot lays and sets them off in random order. OnUbhSpawnBomb fills the
 * list, and DetonateAll starts a routine that empties it, running one Detonate for each bomb that
 * is still there. Detonate holds a laser on its bomb for one gap, with Zap testing the way for the
 * ship and extra targets on each frame, and then explodes the bomb. isFiring is cleared here at
 * the end, just before the callback, but is set by whoever fires.
 */
namespace Torvane;

/// <summary>Sets the bombs off that its shot has laid, one after the other, each by a zap that harms the ship on its way.</summary>
public class WKBombDetonator : Component
{
    static readonly List<Hit> hits = [];

    public Action<Hit> onLaserHitExtra;    // what else a zap crosses
    public int extraMask;
    public bool laserCanKill = true, laserHalvePower, laserZapStun;
    public QorBaseShot bombLauncher;
    public bool isFiring;
    public List<WKBomb> bombs = [];
    public float gap = 0.05f;              // seconds of a zap
    public float gapMult = 1;
    public Sound acShot;
    public AudioSource aSrcShot;
    public Particles fxMuzzle, fxImpact;
    public LineRenderer lrLaser;
    public float laserRadius = 0.1f;
    public WKLiteExplosion liteExp;
    public Animator anim;
    public string endAnimId = "";

    protected override void OnDisabled() => ShowLaser(false);

    /// <summary>For its shot: remembers the bomb in a bullet.</summary>
    public void OnUbhSpawnBomb(QorBullet bullet)
    {
        if (bullet.InChildren<WKBomb>(inactive: true) is { } bomb)
            bombs.AddDistinct(bomb);
    }

    public void DetonateAll() => DetonateAll(null);

    public void DetonateAll(Action callback) => Run(_DetonateAll(callback));

    /// <summary>Shot, or swept away with all other bullets.</summary>
    static bool IsGone(WKBomb bomb) => bomb is not { Host.Active: true };

    IEnumerator<Wait> _DetonateAll(Action callback)
    {
        var between = gap * gapMult;
        bombs.Shuffle();
        Routine last = null;
        while (bombs.Count > 0)
        {
            var bomb = bombs[0];
            bombs.RemoveAt(0);
            // Skipped before the wait, so bombs that are already gone leave no pause in the chain.
            if (IsGone(bomb))
                continue;
            last = Run(Detonate(bomb));
            // As long as one zap lasts, 0.05 seconds by default, so the next zap starts about when
            // this one ends.
            yield return between;
        }
        // When there was no bomb to zap, last is still null and this passes at once, so the
        // callback comes in that case too.
        yield return Wait.Until(() => last is not { Ended: false }); // whoever hears of the end may put this away
        if (anim != null && !string.IsNullOrEmpty(endAnimId))
            anim.Play(endAnimId, 0);
        isFiring = false;
        callback?.Invoke();
    }

    IEnumerator<Wait> Detonate(WKBomb bomb)
    {
        if (aSrcShot != null)
            aSrcShot.Play();
        else if (acShot != null)
            SoundManager.instance.PlaySoundFx(acShot);
        if (fxMuzzle != null)
            fxMuzzle.Play();
        // The bomb is tested on each frame because it may be shot during the zap. The laser then
        // goes out early and nothing explodes.
        for (var end = Time.Now + gap * gapMult; Time.Now < end && !IsGone(bomb);)
        {
            Zap(bomb.Transform.Position);
            yield return Wait.Frame;
        }
        ShowLaser(false);
        if (IsGone(bomb))
            yield break;
        if (fxImpact != null)
        {
            fxImpact.Transform.Position = bomb.Transform.Position;
            fxImpact.Play();
        }
        if (liteExp != null)
            liteExp.ExplodeAt(bomb.Transform.Position);
        bomb.Explode();
    }

    void Zap(Vector2 to)
    {
        var (from, way) = (Transform.Position, to - Transform.Position);
        if (GameManager.RayCastCheckPlayer(from, laserRadius, way, way.Length()))
            HarmShip();
        if (extraMask != 0 && onLaserHitExtra != null)
        {
            Physics.CastCircle(from, laserRadius, way, way.Length(), extraMask, hits);
            // Walks a copy, because hits is shared by all detonators and a listener may cause
            // another cast that refills it.
            foreach (var hit in hits.ToArray())
                onLaserHitExtra(hit);
        }
        if (lrLaser != null)
            lrLaser.Set(from, to);
        ShowLaser(true);
    }

    void HarmShip()
    {
        // A laser that can kill does nothing else: a ship with SafeLife is spared, and its power
        // is not halved nor is it stunned.
        if (laserCanKill)
        {
            if (!Player.Instance.SafeLife)
                Player.Instance.Die(false, "BombDetonator " + Host.Name);
            return;
        }
        if (laserHalvePower)
            Player.Instance.HalvePower();
        if (laserZapStun)
            PlayerController.Instance.ApplyDebuff(PlayerDebuff.Disrupted, GameplayConfig.Get(GameplayConfigId.DDurS1K7), canStack: true);
    }

    void ShowLaser(bool isShown)
    {
        if (lrLaser != null)
            lrLaser.On = isShown;
    }
}
