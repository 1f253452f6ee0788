/*
 * Runs an enemy's attacks as coroutines. The dive, teleport and flight loops are each started by
 * their own Start method, while BigEnemyAtack picks a repeated throw by typeBigEnemy. The three
 * loops clear isCheckReturn before they take the enemy out of its slot and set it again once it is
 * back at posReturn. Their moves go through MoveBy, which keeps the running one in twnMove, so
 * that a loop can wait for it and slowing or holding reaches it.
 */
namespace Torvane;

/// <summary>The moves that begin when it has flown in: dives, teleports, flights with a weapon, and what big enemies throw.</summary>
public partial class Enemy
{
    const float DiveBottom = -8, SlotLimit = 4;
    const float BigFirst = 3, BigPause = 8, SpiderPause = 9;

    static readonly Color diveWarning = new(1, 235 / 255f, 4 / 255f);

    public Color red = Color.Hex("#FF4A5C");

    public bool isFast;                    // dives at the ship or through its row
    public float delayFastAttack = 1;
    public float loopFastAttack;
    public Vector2 posReFastAttack = new(0, 8);
    public float rateTargetPlayer;         // percent of its dives that aim at the ship
    public bool isTargetPlayer;
    public Transform posPlayer;
    public Vector2 targetPlayer;
    public float rotToPlayer;

    public bool isTeleAttack;
    public bool isTeleporting;             // nobody can aim at it
    public Vector2 newPosTele;

    public bool isFrozenAttack;            // freezes the ship's weapon when it dies

    public bool isFlyAttack;
    public float delayFly;
    public Vector2[] posRandomFly;
    public QorShotCtrl flyWeapon;
    public QorLinearLockOnShot qorShotFly;

    public QorShotCtrl qorAimFire;
    public QorLinearLockOnShot linearShot;

    protected Wait waitFastAttack, waitStartFastAttack, waitFlyAttack;
    protected Routine waitFastAttackCouroutine, waitTeleCouroutine, waitFlyAttCouroutine;

    bool isStill;                          // has only just teleported to the ship's side, and gives the player time to see it

    public void StartFastAttack()
    {
        if (isFast && Host.Active)
            waitFastAttackCouroutine = Run(WaitFastAttack());
    }

    public void StartTeleAttack()
    {
        if (isTeleAttack && Host.Active)
            waitTeleCouroutine = Run(WaitAttackTele());
    }

    public void StartFlyAttack()
    {
        // The match's mode is asked here, but isFlyAttack is not, so the caller has to decide
        // whether this enemy flies at all.
        if (Host.Active && !IsGalagaDisable())
            waitFlyAttCouroutine = Run(WaitFlyAttack());
    }

    /// <summary>Whether its next dive aims at the ship.</summary>
    public bool CheckFastAttackPlayer() => isTargetPlayer = rateTargetPlayer >= Rand.Range(0, 101);

    /// <summary>Matches of beginners have no flights.</summary>
    public bool IsGalagaDisable() => !BattleMode.Current.May(EnemyTrick.Dive);

    public void BigEnemyAtack()
    {
        if (!Host.Active || bigEnemy == 0)
            return;
        // Types 0 to 4 repeat through Every, with a first wait of 3 seconds; type 5 keeps time in
        // its own loop. Other types throw nothing.
        switch (typeBigEnemy)
        {
            case 0: Every(BigFirst, BigPause, RandomDynamiteAttack); break;
            case 1 or 2: Every(BigFirst, BigPause, RandomFireAttack); break;
            case 3: Every(BigFirst, BigPause, BulletBombFire); break;
            case 4: Every(BigFirst, SpiderPause, BulletSprider); break;
            case 5: Run(FlashGun()); break;
        }
    }

    public void RandomDynamiteAttack()
    {
        // Asked once for the whole series: an enemy that becomes helpless after the first stick
        // still drops the other two.
        if (!isHelpless)
            Run(DropDynamiite());
    }

    public void RandomFireAttack()
    {
        if (linearShot != null)
            linearShot.Shot();
    }

    public void BulletBombFire() => ThrowBomb()?.Fire();

    public void BulletSprider() => ThrowBomb()?.FireSprider();

    public void FireAimAttack()
    {
        if (Host.Active && qorAimFire != null)
            qorAimFire.StartShotRoutine();
    }

    /// <summary>
    /// Null while the enemy is helpless or when the pool yields no bomb, so callers use it with
    /// "?.".
    /// </summary>
    BulletBomb ThrowBomb() => isHelpless ? null : PoolUtils.Spawn<BulletBomb>("BulletBomb", VisualTransform.Position);

    IEnumerator<Wait> WaitFastAttack()
    {
        do
        {
            // Both waits are served again on each round, so the pause between two dives is
            // waitStartFastAttack plus loopFastAttack, and isCheckReturn is already off during the
            // second one.
            yield return waitStartFastAttack;
            isCheckReturn = false;
            yield return loopFastAttack;
            while (checkFrozen)
                yield return Wait.Frame;

            // The warning: it swells and takes a colour, red when the dive will aim at the ship,
            // yellow when it will go straight down. The roll has to come before the tint for the
            // colour to be true. With a rateTargetPlayer of 30, rolls from 0 to 30 aim.
            mTransform.ScaleTo(1.2f, 1);
            CheckFastAttackPlayer();
            TintTo(isTargetPlayer ? red : diveWarning, 1);
            yield return waitFastAttack;
            // Asked a second time, since a freeze may have come during the warning; the dive then
            // starts only after the thaw.
            while (checkFrozen)
                yield return Wait.Frame;

            TintTo(white, 0.2f);
            mTransform.ScaleTo(1, 0.2f);
            if (MayShield)
                ShowShield(true);
            // The ship can be gone since the roll, and then even a red enemy dives straight down.
            if (isTargetPlayer && Player.Instance != null)
            {
                // The target is fixed before the half second of turning, so a ship that moves away
                // in that time is not followed.
                AimDive();
                yield return 0.5f;
                MoveBy(mTransform.MoveTo(targetPlayer, 1.5f).With(Ease.Linear));
            }
            else
                MoveBy(mTransform.MoveYTo(DiveBottom, 1).With(Ease.InQuad));
            while (twnMove.Running)
                yield return Wait.Frame;

            // From below it jumps to its re-entry point, by default (0, 8), and loses the turn
            // that AimDive gave it, before it flies down to its slot.
            mTransform.LocalPosition = posReFastAttack;
            mTransform.LocalRotation = 0;
            MoveBy(mTransform.MoveTo(posReturn.Position, 1.5f).With(Ease.Linear));
            while (twnMove.Running)
                yield return Wait.Frame;
            isCheckReturn = true;
            ShowShield(false);
        }
        while (MathF.Abs(posReturn.Position.X) <= SlotLimit);
        // Reached when, after a dive, its slot lies more than 4 units from the middle: at X = 4 it
        // dives again, at X = -4.5 it ends here.
        Des();
    }

    void TintTo(Color color, float seconds)
    {
        foreach (var part in parts)
            part.ColorTo(color, seconds);
    }

    /// <summary>Turns its front to the ship, and aims a third of the way beyond it.</summary>
    void AimDive()
    {
        SoundManager.instance.PlaySoundFx("Dash", 0.5f, 0.3f);
        posPlayer = Player.Instance.Transform;
        // The same as ship + (ship - enemy) / 3. From (0, 6) with the ship at (3, -3) this is (12
        // / 3, -18 / 3) = (4, -6), so the dive passes through the ship instead of stopping on it.
        targetPlayer = (4 * posPlayer.Position - mTransform.Position) / 3;
        rotToPlayer = WKUtils.Get2DRotationToward(mTransform.Position, posPlayer.Position);
        mTransform.TurnTo(rotToPlayer, 0.5f);
    }

    IEnumerator<Wait> WaitAttackTele()
    {
        while (true)
        {
            yield return 3;
            while (checkFrozen)
                yield return Wait.Frame;
            isCheckReturn = false;
            SetPose(2, isHidden: true);
            isTeleporting = true;
            yield return 1;

            Teleport(VisualTransform.Position, "FxEnemyTele WaitAttackTele");
            // Hit boxes stay off from here until it arrives, so nothing strikes it while it is
            // hidden and being moved.
            DisableHitBoxes();
            newPosTele = new(Rand.Range(-3f, 3f), Rand.Range(-6f, -2f));
            ShowFrost(false);
            yield return 0.6f;
            VisualTransform.Position = newPosTele;
            yield return 1.5f;
            // The place was rolled 1.5 seconds ago and more, so it is checked against where the
            // ship is now, before the notice shows it to the player.
            newPosTele = BesideShip(newPosTele);
            PoolUtils.Spawn("FxNotiTele", newPosTele);
            // The flicker has to end just as the enemy appears, so its length is taken out of the
            // one second between notice and arrival.
            yield return 1 - Flicker.Length;
            PoolUtils.Spawn<Flicker>("EnemyFlicker", newPosTele).Show(this);
            yield return Flicker.Length;

            boxCollider.On = true;
            Teleport(newPosTele, "FxEnemyTele WaitAttackTele2");
            // Needed again, as the enemy was put at the first place and BesideShip may have
            // changed it since.
            VisualTransform.Position = newPosTele;
            if (mAnimatior != null)
                mAnimatior.Set("isShow", true);
            ShowFrost(true);
            (isTeleporting, isStill) = (false, true);
            yield return 0.6f;
            isStill = false;
            SetPose(1, isHidden: false);
            yield return 1;
            // The loop does not wait for this move. Its next pause of 3 seconds begins at once,
            // and at normal rate the enemy is home after the first of them.
            MoveBy(VisualTransform.MoveTo(posReturn.Position, 1).With(Ease.Linear).Then(() => isCheckReturn = true));
        }
    }

    /// <summary>Nobody is to appear in the face of the player: then rather on the wider side of the ship.</summary>
    static Vector2 BesideShip(Vector2 place)
    {
        const float Near = 1.8f;
        if (PlayerController.Instance is not { } ship || Vector2.Distance(ship.Transform.Position, place) >= Near)
            return place;
        // Only X changes, and by the full 1.8, so the distance is then never below it. A ship at X
        // = 1 puts the enemy at -0.8, one at X = -1 at 0.8; a ship exactly in the middle sends it
        // right.
        var x = ship.Transform.Position.X;
        return place with { X = x > 0 ? x - Near : x + Near };
    }

    /// <summary>
    /// Each pose also clears isShow, which WaitAttackTele sets on arrival, between the hidden pose
    /// 2 and pose 1.
    /// </summary>
    void SetPose(int state, bool isHidden)
    {
        if (mAnimatior == null)
            return;
        mAnimatior.Set("state", state);
        mAnimatior.Set("isHide", isHidden);
        mAnimatior.Set("isShow", false);
    }

    void ShowFrost(bool isOn)
    {
        if (isFrozenAttack && fxFrozenAtt != null)
            fxFrozenAtt.SetActive(isOn);
    }

    /// <summary>
    /// Gives only the sound and the effect; the caller moves the enemy. The name tells the effects
    /// of departure and arrival apart.
    /// </summary>
    static void Teleport(Vector2 at, string name)
    {
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_TELEPORT);
        if (BulletController.SpawnImpact("FxEnemyTele", at, 0, ImpactType.BulletImpact, false, 1) is { } effect)
            effect.Host.Name = name;
    }

    IEnumerator<Wait> WaitFlyAttack()
    {
        while (true)
        {
            isCheckReturn = false;
            yield return delayFly;
            var design = EnemyAttackDesign.instance;
            if (flyWeapon != null)
            {
                flyWeapon.Host.SetActive(true);
                flyWeapon.StartShotRoutine();
            }
            MoveBy(VisualTransform.MoveAlong(posRandomFly, design.timeFly, smooth: true).With(Ease.Linear).Then(FlyBack));
            // Time alone is not enough, because a slowed flight takes longer than timeFly. With
            // timeFly 4 and a pause of 2, this ends after 6 seconds, while at half rate way out
            // and way back need 8 + 3 = 11; the loop below waits for the rest.
            yield return design.timeFly + design.timeWaitNextFly;
            while (!isCheckReturn)
                yield return Wait.Frame;
        }
    }

    void FlyBack() => MoveBy(VisualTransform.MoveTo(posReturn.Position, 1.5f).With(Ease.Linear).Then(() =>
    {
        isCheckReturn = true;
        if (flyWeapon != null)
            flyWeapon.Host.SetActive(false);
    }));

    /// <summary>Whatever slows or holds it slows or holds this move.</summary>
    void MoveBy(Tween move)
    {
        twnMove = move.Rate(currentSpeedMult);
        // A move that begins while the enemy is held has to start paused, or it would slip out of
        // the hold.
        if (eFly is { isHeld: true })
            twnMove.Pause();
    }

    IEnumerator<Wait> DropDynamiite()
    {
        for (var i = 0; i < 3; i++)
        {
            PoolUtils.Spawn<Ebomb>("DynamiteEnemy", VisualTransform.Position)?.DynamiteFire();
            yield return 0.25f;
        }
    }

    IEnumerator<Wait> FlashGun()
    {
        while (true)
        {
            // The first shot comes after 3 seconds, later ones every 2 + 3 = 5. A turn without a
            // ship, or while helpless, is skipped and not made up for.
            yield return 3;
            if (Player.Instance != null && !isHelpless)
                PoolUtils.Spawn<BulletFlashGun>("BulletFlashGun", VisualTransform.Position)?.Fire(Player.Instance.Transform.Position);
            yield return 2;
        }
    }
}
