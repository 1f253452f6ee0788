/*
 * Runs the boss through two phases. OnInit lists the attacks of the first; each starts a clip,
 * whose events come back through MagePunkAnimEvent to methods such as StartSpin and StopSpin.
 * OnFrame watches the health and calls ChangePhase, which lists the spells instead and sends the
 * boss to the middle. There Burst plays the explosions and the "EndPhase" clip, and
 * TakeSecondShape swaps the bodies. The flag phaseChanged keeps leftovers of the first phase from
 * disturbing the second.
 */
namespace Torvane;

/// <summary>
/// A magician in two shapes. The first fires, sends seekers, and spins through the field after the ship; with three tenths of its health gone it
/// bursts into the second, which casts four spells in turn.
/// </summary>
public partial class BossMagePunk : BaseBoss
{
    const float DashTime = 0.85f, SpinSoundAfter = 0.75f, WayBack = 0.8f, WayToMiddle = 1.5f;

    public float PHASE_EXPLOSION_TIMING = 0.4f;
    public List<Particles> SpreadCharge = [];
    public List<QorSpreadNwayShot> spreadShot = [];
    public List<QorHomingShot> homingShot = [];
    public QorWavingNwayShot wavingShot;
    public int curSpreadShot;
    public List<SceneObject> trailBlade = [];
    public SceneObject bigExplosion;
    public Collider spinCollider, normalCollider;
    public SceneObject bossObj1, bossObj2;
    public SceneObject dashMark;              // lies where it dashes to

    /// <summary>
    /// Null without a gameplay UI, and then the callers skip the shake.
    /// </summary>
    static CameraFollow Camera => UIGameplay.instance != null ? CameraFollow.Instance.OrNull() : null;

    public override void OnInit()
    {
        base.OnInit();
        // Holds until TakeSecondShape, so the first shape can't be killed before the second has
        // come.
        enemy.canDie = false;
        enemy.TakePaint(new(enemy.sprBody.Look)); // a hit would else show it undressed for a moment
        enemy.onRefillHp += ChangeAtOnce;
        actionList = [ChargeShoot, HomingShoot, SpinAttack];
    }

    protected override void OnFrame()
    {
        if (phaseChanged || enemy.hp / enemy.maxHp > changePhaseRatio)
            return;
        // Set before the call, so that the change happens once.
        phaseChanged = true;
        ChangePhase();
    }

    protected override void OnDisabled() => dashMark?.SetActive(false);

    public void ChargeShoot() => PlayAnim("ChargeShoot");

    public void HomingShoot() => PlayAnim("HomingShoot");

    public void SpinAttack()
    {
        StopMoving();
        // Stays off until StopSpin, or TakeSecondShape if the phase changes meanwhile, turns it on
        // again.
        enemy.enableDamage = false;
        anim.Pull("SpinForm");
        After(SpinSoundAfter, () => PlaySound(2, 1.2f));
    }

    public void PlayVFXCharge(int gun) => SpreadCharge[gun].Restart();

    public void EnableTrailBlade(bool isOn) => trailBlade.ForEach(trail => trail.SetActive(isOn));

    /// <summary>Through the place where the ship is now.</summary>
    public void ChaseAndShoot()
    {
        // A dash that comes due after the change would drag the boss off its way to the middle.
        if (phaseChanged || Player.Instance == null)
            return;
        var target = Player.Instance.Transform.Position;
        if (dashMark != null)
        {
            dashMark.Transform.Position = target;
            dashMark.SetActive(true);
        }
        curMove.Stop();
        curMove = bossTf.MoveTo(target, DashTime).With(Ease.InQuint).Then(() => dashMark?.SetActive(false));
        After(DashTime / 2, () => PlaySound(3, 0.8f));
    }

    public void StartSpin()
    {
        EnableTrailBlade(true);
        ChaseAndShoot();
        Switch(isSpinning: true);
        wavingShot.Shot();
        // The dashes start at 0, 1 and 2 seconds and take 0.85 each, which leaves 0.15 between
        // them; each aims anew.
        After(1, ChaseAndShoot);
        After(2, ChaseAndShoot);
    }

    public void StopSpin()
    {
        EnableTrailBlade(false);
        anim.Unpull("SpinForm");
        // From here on ChangePhase has already set the colliders, and the next moves belong to the
        // second phase.
        if (phaseChanged)
            return;
        // Nobody is swept up by it on its way back.
        spinCollider.On = false;
        // Until then both colliders are off, since StartSpin switched the normal one off.
        After(WayBack, () => Switch(isSpinning: false));
        enemy.enableDamage = true;
        PlayAnim("SpinToIdle");
        NextMove();
        StartPatternMoving();
    }

    public override void ChangePhase()
    {
        base.ChangePhase();
        // Removes the dashes that StartSpin has put off.
        Cancel(ChaseAndShoot);
        dashMark?.SetActive(false);
        EnableTrailBlade(false);
        // StopSpin returns early from now on, so the colliders are put right here.
        Switch(isSpinning: false);
        curMove = bossTf.MoveTo(startPoint.Position, WayToMiddle).With(Ease.OutQuint).Then(Burst);
        // The index belongs to the old list; the spells begin with the first.
        curAction = 0;
        actionList = [CastSpell1, CastSpell2, CastSpell3, CastSpell4];
        // Both times are shortened relative to their present values, so a second call would
        // shorten them again.
        TIME_BEETWEEN_MOVE -= 1;
        PATTERN_MOVE_TIME -= 0.5f;
    }

    /// <summary>From now on it can be beaten.</summary>
    public void TakeSecondShape()
    {
        bossObj1.SetActive(false);
        bossObj2.SetActive(true);
        enemy.enableDamage = enemy.canDie = true;
        StartPatternMoving();
    }

    public void SpawnSmallExplosion()
    {
        var blast = pool.Pop(0).Tf;
        blast.LocalPosition = new(Rand.Range(-1f, 1), Rand.Range(-1f, 1));
        blast.Host.SetActive(true);
        Camera?.ShakeCamera(true, 1, 0.5f, 10, 90, false, true);
        PlaySound(4, 2);
    }

    void Burst()
    {
        SpawnSmallExplosion();
        // With the timing at 0.4, small blasts come at 0, 0.4 and 0.8 seconds and the big one at
        // 1.2, which is 2.7 after the phase change began.
        After(PHASE_EXPLOSION_TIMING, SpawnSmallExplosion);
        After(2 * PHASE_EXPLOSION_TIMING, SpawnSmallExplosion);
        After(3 * PHASE_EXPLOSION_TIMING, () =>
        {
            bigExplosion.SetActive(true);
            Camera?.ShakeCamera();
            PlaySound(5, 3);
            PlayAnim("EndPhase");
        });
    }

    /// <summary>A blow that would have killed it outright.</summary>
    void ChangeAtOnce()
    {
        if (!phaseChanged)
            enemy.hp = enemy.maxHp * changePhaseRatio;
    }

    void Switch(bool isSpinning)
    {
        spinCollider.On = isSpinning;
        normalCollider.On = !isSpinning;
    }
}
