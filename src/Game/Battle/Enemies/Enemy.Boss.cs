/*
 * Handles what sets a boss apart: its wrapper, its health at the start, drones, shrinking and the
 * timed tutorial fight. WakeBoss finds the controllers, and later steps branch on whether they
 * exist, so it has to run first. Drones come in two ways: AllowMiniShipByBoss arms isAllowSpawn
 * for the next hit, which ShakeMiniShipOut uses up, while a boss with a WKBossController tries on
 * a timer. Shrinking ties IsHasSmallerDebuff, originBossScale and dmgRecvMult together, and they
 * have to be set and undone as one.
 */
namespace Torvane;

/// <summary>What only bosses do.</summary>
public partial class Enemy
{
    const float ShrinkTime = 0.3f, ShrunkSize = 0.7f;

    public BossContainer bossCon;
    public SceneObject parentDes;          // what goes in the boss's place
    public bool carriesTutorialShip;       // the one boss that drops a ship in the tutorial
    public bool dropShipTutorial;
    public QorShotCtrl QorShotCtrl;        // what it shoots with in a tutorial

    public float maxRandomMiniByBoss;
    public float randomMini;               // seconds until the next drone; at a kill, the roll for one
    public int bonusMini;
    public bool isAllowSpawn;              // the next hit shakes a drone out of it

    public bool IsHasSmallerDebuff;
    public Vector2 originBossScale;
    public Tween emberstarBosstween;

    float shrinkDamage = 1;

    /// <summary>Puts something between a boss with a mover and its pictures, so that it can be pulled and shrunk.</summary>
    public void CreateBossWrapper()
    {
        // Needs a mover and works once; a second call finds bossWrapper set and changes nothing.
        if (bossMove == null || bossWrapper != null)
            return;
        var moved = bossMove.Host;
        var made = new SceneObject("BossWrapper", moved.Layer, tag: moved.Tag);
        made.Place(Transform);
        var children = moved.Transform.GetChildren();
        bossWrapper = wrapper = made.Transform;
        if (center == null)
            center = bossWrapper;
        // The wrapper was placed before the children were listed and may be among them, so it is
        // left out: it cannot become its own parent.
        foreach (var child in children)
            if (child != bossWrapper)
                child.SetParent(bossWrapper);
        // The colliders go with the pictures, so that what can be hit is pulled and shrunk along
        // with what is seen.
        WKUtils.CopyAllColliders(moved, made, destroyOriginal: true);
        if (moved.Get<Body>() == null)
            moved.Add(new Body { Kinematic = true });
    }

    /// <summary>Makes a boss smaller, and softer.</summary>
    /// <param name="level">The stars of the wing that does it.</param>
    public virtual void ApplyShrink(int level, float invincibleDur)
    {
        // Only the first shrink notes the size and raises the damage. A repeat would otherwise
        // take the shrunken size as the original, 0.7 * 0.7 = 0.49 of it, and multiply the damage
        // twice. It still restarts the tween and the invincible time.
        if (!IsHasSmallerDebuff)
        {
            originBossScale = Transform.LocalScale;
            // Kept in a field because EndShrink has to divide by exactly this factor.
            shrinkDamage = level * Player.WEAKEN_RATE + 1;
            MultiplyDamageTaken(shrinkDamage);
        }
        emberstarBosstween.Stop();
        IsHasSmallerDebuff = true;
        emberstarBosstween = Transform.ScaleTo(originBossScale * ShrunkSize, ShrinkTime);
        var effect = PoolUtils.Spawn<WKEffectAttacher>("BossSmallerExplosion", Transform.Position);
        if (effect != null)
            effect.target = Transform;
        if (invincibleDur > 0)
            SetInvincible(invincibleDur);
        Log.Info($"Boss {Host.Name} size and HP reduced.");
    }

    public virtual void RemoveShrink(int level)
    {
        if (!IsHasSmallerDebuff)
            return;
        emberstarBosstween.Stop();
        // The mark goes only when the boss has grown back. An ApplyShrink during these 0.3 seconds
        // therefore counts as a repeat and keeps the noted size.
        emberstarBosstween = Transform.ScaleTo(originBossScale, ShrinkTime).Then(() =>
        {
            IsHasSmallerDebuff = false;
            MultiplyDamageTaken(1 / (level * 0.1f + 1));
        });
    }

    /// <summary>Drops a drone, seldom enough: one in two seconds from all bosses together.</summary>
    public void SpawnMiniByBoss()
    {
        // The pattern also fails when there is no Battle, so the lines below can use it freely.
        if (Battle is not { Mode.DropsDrones: true } || IsAdditionalWave)
            return;
        if (isSentFromOpp || !boss || mWKBaseModule != null || ItemManager.countAvaiableMini == 0)
            return;
        // This flag belongs to the battle and not to the boss, so a drone from one boss holds back
        // the others.
        if (Battle.isDropMini)
            return;
        bonusMini = ItemManager.GetRandomDroneIndex();
        Drops.Drone(VisualTransform.Position, bonusMini);
    }

    /// <summary>Flies out at the top, and is gone.</summary>
    public void MoveBossOut()
    {
        const float Seconds = 4, Height = 12;
        // The old move has to stop first, or two tweens would pull at the same position.
        twnMove.Stop();
        twnMove = VisualTransform.MoveTo(VisualTransform.Position + new Vector2(0, Height), Seconds).With(Ease.InQuint).Rate(currentSpeedMult)
            .Then(OnCompleteMove);
    }

    public void OnCompleteMove() => InstantDestroy();

    public void EnableDropShipTutorial() => dropShipTutorial = true;

    public void EnableHitDamageTutorial() => mWKBossController.canTakeDamage = true;

    public void StartTutorialShoot()
    {
        AnalysticManager.SetGameStateProperties(6);
        mWKBossController.actionsEnabled = true;
    }

    public void StartShotTutorial() => QorShotCtrl.StartShotRoutine();

    /// <summary>No clip should lead there.</summary>
    public void GoToMainScreen() => Log.Error("GoToMainScreen...........");

    /// <summary>The name of the template that a boss comes from, or nothing.</summary>
    public string GetBossPrefabName()
    {
        // A WKBossVariant above it is preferred to a BossCampain. "Abc(Clone)" gives "Abc";
        // without either holder the answer is an empty string.
        var holder = InParents<WKBossVariant>() ?? (Component)InParents<BossCampain>();
        return holder?.Host.Name.Replace("(Clone)", "") ?? "";
    }

    void WakeBoss()
    {
        mWKBaseModule = Get<WKBaseModule>();
        mWKBossController = Get<WKBossController>();
        hpTransform = hpBoss != null ? hpBoss.Transform : null;
        // A world boss without a controller takes its health here, straight into the fields; one
        // with a controller gets it in BeginBoss through SetHP_BossWorld.
        if (!BossWorld || mWKBossController != null)
            return;
        hp = GAMESTATE.bossWorld.currHp;
        maxHp = GAMESTATE.bossWorld.startHp;
    }

    void ScheduleBossDrops()
    {
        // "And" binds first: it leaves if this is no boss, or if it has a base module but no boss
        // controller.
        if (!boss || mWKBaseModule != null && mWKBossController == null)
            return;
        // Both times are rolled once, here, so a boss keeps the same pause between its drops for
        // the whole fight.
        Every(Rand.Range(5, 10), BossWorld ? Rand.Range(5, 8) : Rand.Range(10, 15), CheckDropBonusForBoss);
    }

    void BeginBoss()
    {
        if (!boss)
            return;
        if (BossWorld && mWKBossController != null)
            mWKBossController.SetHP_BossWorld(GAMESTATE.bossWorld.currHp, GAMESTATE.bossWorld.startHp);
        if (GameContext.Instance.isTutorial)
            BeginTutorialBoss();
        if (isBoss)
            MeetBoss();
    }

    void BeginTutorialBoss()
    {
        if (!GameContext.Instance.enableDropShipTutorial && carriesTutorialShip)
        {
            // Set at once, not after the half second, so that another boss starting meanwhile does
            // not prepare the drop too.
            GameContext.Instance.enableDropShipTutorial = true;
            After(0.5f, EnableDropShipTutorial);
        }
        if (mWKBossController == null)
            return;
        // Nothing hurts it through the controller for 4 seconds; at 10 seconds its actions are
        // switched on.
        mWKBossController.canTakeDamage = false;
        After(4, EnableHitDamageTutorial);
        After(10, StartTutorialShoot);
    }

    void BeginBossFight()
    {
        if (isShield)
            StartShieldCycle();
        spaceShip = Get<QorSpaceship>();
        // Full health is taken from hp once only, as a later call could find it already hurt. A
        // world boss is left out because it may start with currHp below startHp.
        if (!isMaxHPInitted && !BossWorld)
        {
            isMaxHPInitted = true;
            maxHp = hp;
        }
        // With a controller, drones are tried on a timer; without one, time only arms the next
        // hit.
        Run(mWKBossController != null ? WaitSpawnMiniBossSibrel() : AllowMiniShipByBoss());
    }

    /// <summary>What the player's pilots do when a boss comes.</summary>
    void MeetBoss()
    {
        if (Battle == null)
            return;
        Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnBossMeet);
        switch (UIGameplay.Squad)
        {
            case PilotSquad.Magic:
                Player.Instance.ActiveSafeZone(10);
                break;
            case PilotSquad.Power when ShipIndex <= Ship9 && Battle.Mode.HasPickups && Battle.Mode.May(ShipTrick.Change) && !IsAdditionalWave:
                DropOwnedShip();
                break;
            case PilotSquad.Beard when ItemManager.countAvaiableMini >= 1 && Battle.Mode is { HasPickups: true, HasRivals: false } && !IsAdditionalWave:
                Log.Info($"PilotSquad Beard spawn mini start: {Host.Name}");
                foreach (var side in (ReadOnlySpan<float>)[-2, 2])
                    PoolUtils.Spawn<BonusMiniController>("BonusMini", new(side, 8))?.SetType(ItemManager.GetRandomDroneIndex());
                Log.Info("Spawn Mini");
                break;
        }
    }

    /// <summary>The first ship beyond the present one that the player owns.</summary>
    void DropOwnedShip()
    {
        // ShipIndex counts from 0 but ships here from 1. At index 3 the present ship is number 4,
        // so the search starts at 5, and SpawnBonus gets the number less one again. If the player
        // owns none up to 10, nothing drops.
        for (var ship = Math.Min(ShipIndex + 2, 10); ship <= 10; ship++)
        {
            if (!ItemManager.OwnsShip(ship))
                continue;
            SpawnBonus(ship - 1);
            return;
        }
    }

    void ShakeMiniShipOut()
    {
        if (!isAllowSpawn)
            return;
        SpawnMiniByBoss();
        // The chance is used up even if SpawnMiniByBoss dropped nothing, and a new wait has to run
        // before another hit can try.
        isAllowSpawn = false;
        Run(AllowMiniShipByBoss());
    }

    void MultiplyDamageTaken(float factor)
    {
        // Factors are multiplied in, so each is taken back by its reciprocal and others in force
        // stay. The controller has to be told the new product each time.
        dmgRecvMult *= factor;
        if (mWKBossController != null)
            mWKBossController.SetDmgTakenMult(dmgRecvMult);
    }

    /// <summary>A boss that comes back has its full size again.</summary>
    void EndShrink()
    {
        if (!IsHasSmallerDebuff)
            return;
        // The tween is stopped before the size is set, as it would otherwise go on shrinking the
        // boss.
        emberstarBosstween.Stop();
        Transform.LocalScale = originBossScale;
        IsHasSmallerDebuff = false;
        MultiplyDamageTaken(1 / shrinkDamage);
    }

    IEnumerator<Wait> AllowMiniShipByBoss()
    {
        randomMini = Rand.Range(1, maxRandomMiniByBoss);
        yield return randomMini;
        isAllowSpawn = true;
    }

    IEnumerator<Wait> WaitSpawnMiniBossSibrel()
    {
        while (true)
        {
            randomMini = Rand.Range(1, maxRandomMiniByBoss);
            yield return randomMini;
            SpawnMiniByBoss();
        }
    }

    /// <summary>Tells the display that a boss fight starts; it may come a frame later than the boss.</summary>
    IEnumerator<Wait> AnnounceBoss()
    {
        if (UIGameplay.instance == null)
            yield return Wait.Frame;
        if (UIGameplay.instance != null)
            UIGameplay.instance.StartFightingBoss();
        Log.Info($"isBoss: true {Host.Name}");
        // If the wing's super is already running when this boss comes, the boss missed its start,
        // so the shrinking is asked for again a frame later.
        if (Player.Instance == null || !mPlayerController.super || ItemManager.indexSuperWing != SuperWings.EmberstarHawk)
            yield break;
        yield return Wait.Frame;
        Player.Instance.ShrinkBosses();
    }
}
